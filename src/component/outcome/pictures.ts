import { picture } from '../../engine';
import { rightMark as rightPicture, wrongMark as wrongPicture } from '../../look';

/** The right mark of every level: hidden until the win. */
export const rightMark = picture('imgRight', rightPicture, { active: false, zIndex: 100 });

/** The wrong mark of every level. */
export const wrongMark = picture('errorNode', wrongPicture, { width: 130, active: false, zIndex: 100 });

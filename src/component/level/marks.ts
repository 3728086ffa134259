import rightPicture from 'noto:check-mark-button';
import wrongPicture from 'noto:cross-mark';
import { picture } from '../../engine';

/** The right mark of every level: hidden until the win. */
export const rightMark = picture('imgRight', rightPicture, { width: 260, active: false, zIndex: 100 });

/** The wrong mark of every level. */
export const wrongMark = picture('errorNode', wrongPicture, { width: 150, active: false, zIndex: 100 });

import razorPicture from 'noto:razor';
import { CircleCollider, picture, use, vec } from '../../engine';

/** The blade, from the middle of the razor as it stands: here the brush paints. */
export const BLADE = vec(0, 50);

/** The razor, upright. Its blade meets what it must not touch. */
export const razor = (x: number, y: number) =>
  picture('razor', razorPicture, {
    x,
    y,
    width: 150,
    angle: 45,
    with: [use(CircleCollider, { offset: vec(36, 36), radius: 20 })],
  });

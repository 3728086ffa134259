import { type Point, scaled, vec } from '../../engine';

/** How far the trunk reaches from its root, which is the scene's middle. */
export const TRUNK = 165;
/** Units per second with which the water leaves it, and by which its fall grows. */
const [SPEED, GRAVITY] = [648, 2000];
/** The glass: its left and right wall, its rim and its floor. */
export const GLASS = { left: 178, right: 346, rim: 30, floor: -420 };
/** The trunk's angle from which the water falls into the glass, and the play on either side, as wide as its opening. */
export const INTO_GLASS = vec(65, 9.5);

const direction = (degrees: number): Point => {
  const angle = (degrees * Math.PI) / 180;
  return { x: Math.cos(angle), y: Math.sin(angle) };
};

/** Where water is, some seconds after it left the trunk. */
export function flight(degrees: number, seconds: number): Point {
  const way = scaled(direction(degrees), TRUNK + SPEED * seconds);
  return { x: way.x, y: way.y - (GRAVITY * seconds ** 2) / 2 };
}

/** Whether a drop has met the ground or the glass from outside. */
export const hasLanded = ({ x, y }: Point): boolean =>
  y < GLASS.floor || (y < GLASS.rim && x > GLASS.left - 6 && x < GLASS.right);

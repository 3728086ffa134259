/*
 * Draws a cockroach in separate parts and assembles them into a node, so that one clip can swing
 * legs and body against each other. `cockroach` hands the parts to the rules class it is given,
 * which does the moving.
 */
import { clip, Figure, type NodeData, node, type Picture, picture, prefab, Sprite, use } from '../../engine';
import { circle, colours, drawn, line, mirrored, oval, shade, shape, splat, tint } from '../../look';
import { Cockroach2, type NoTouchCockroach } from './wanderer';

const [BACK, LEG, INK] = ['#c9763f', '#8a4a2c', '#3a1f1a'];
const WIDTH = 120;

/**
 * Only the right half is drawn; the left is its mirror image about x = 60, so a leg starting at 84
 * has its twin at 36.
 */
const pair = (side: string): string => side + mirrored(WIDTH / 2, side);
const legs = (name: string, ways: string[]): Picture =>
  drawn(name, WIDTH, 170, pair(ways.map((way) => line(way, LEG, 7)).join('')));

/** Three legs on each side: the first and the last go together, and against the middle one. */
const outerLegs = legs('outer-legs', ['M84 74L106 58L112 40', 'M80 118L104 134L106 158']);
const middleLegs = legs('middle-legs', ['M84 96L110 96L118 108']);

/** Seen from above, running up. It has no idea what is coming. */
const body = drawn(
  'cockroach',
  WIDTH,
  170,
  pair(line('M70 30Q78 8 102 8', LEG, 6) + circle(102, 8, 7, colours.warm)),
  shape('M60 56C96 56 98 96 92 126Q80 162 60 164Q40 162 28 126C22 96 24 56 60 56Z', shade(BACK)),
  shape('M60 56C92 56 94 92 88 122Q78 155 60 156Q42 155 32 122C26 92 28 56 60 56Z', BACK),
  line('M60 84V152M60 84Q44 72 32 90M60 84Q76 72 88 90', shade(BACK), 5),
  oval(44, 114, 6, 17, 'rgba(255,255,255,.35)'),
  circle(60, 52, 33, tint(BACK, 0.18)),
  pair(circle(77, 38, 18, '#ffffff') + circle(77, 33, 9, INK) + circle(80, 29, 3.2, '#ffffff')),
  line('M46 64Q60 76 74 64', INK, 5),
);

/**
 * Tracks are matched to the runner's children by name. Outer and middle legs turn in opposite
 * directions, and the last pose equals the first, so that rounds join without a jump.
 */
const scurries = clip(
  'run',
  0.16,
  {
    outer: { angle: { 0: -9, 0.08: 9, 0.16: -9 } },
    middle: { angle: { 0: 12, 0.08: -12, 0.16: 12 } },
    body: { angle: { 0: 3, 0.08: -3, 0.16: 3 } },
  },
  0,
);

const ground = drawn('shade', 80, 120, oval(40, 60, 34, 50, 'rgba(0,0,0,.12)'));

/** Paint, not more. */
const splats = [colours.fresh, colours.pink, colours.cool].map((colour) => splat(colour));

/** A cockroach that runs about in its parent. */
export function cockroach(
  name: string,
  type: typeof Cockroach2 | typeof NoTouchCockroach = Cockroach2,
): NodeData {
  // Hidden at first, and wired to the rules as `dieSprite` along with all three colours.
  const dieSprite = picture('splat', splats[0], { width: 78, active: false });
  const runner = node('runner', { with: [use(Figure, { clips: [scurries] })] }, [
    picture('outer', outerLegs, { width: 96 }),
    picture('middle', middleLegs, { width: 96 }),
    picture('body', body, { width: 96 }),
  ]);
  // These names are fields of the rules, and one object serves either class.
  const values = {
    dieSpriteFrame: splats,
    dieSprite: dieSprite.get(Sprite),
    itemDragonBones: runner.get(Figure),
  };
  // The body is the third child: rules count on it.
  return node(name, { width: 90, height: 116, with: [use(type, values)] }, [
    picture('shade', ground, { y: -8 }),
    dieSprite,
    runner,
  ]);
}

/**
 * Built with the default rules, `Cockroach2`; for the other class one calls `cockroach` directly.
 */
export const cockroachItem = prefab(cockroach('CockroachItem'));

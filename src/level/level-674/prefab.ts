/*
 * Builds the sofa level and hands its nodes to Level_674. The cushions are only pictures; two
 * separate areas, last in the scene, take the pulls. The rule ties them together by passing item1
 * with the left cushions and item2 with the right ones.
 */
import dog from 'noto:dog';
import heart from 'noto:red-heart';
import { StaysPut } from '../../component/action-utils';
import { level } from '../../component/level';
import { Tessivo3_LevelCommon } from '../../component/tessivo3';
import { clip, Figure, node, type Picture, picture, use } from '../../engine';
import { box, circle, colours, drawn, room, row, shade, sofa, tint } from '../../look';
import { Level_674 } from './level';
import words from './words';

const cushion = (name: string, colour: string): Picture =>
  drawn(
    name,
    170,
    170,
    box(4, 12, 162, 154, shade(colour), 40) + box(4, 4, 162, 152, colour, 40),
    row(4, (i) => circle(50 + (i % 2) * 70, 46 + Math.floor(i / 2) * 66, 13, tint(colour, 0.5))),
  );
const SEAT = -70;
/** The one in front is pulled first. */
const side = (name: string, colours: readonly [string, string]) => {
  // The order is the order of pulling, and the level reads its distances by the same index: 60 to
  // pull and 500 to fall for the first, 80 and 480 for the second.
  const items = [
    picture(`${name}0`, cushion(`${name}-front`, colours[0]), { x: -60, y: SEAT - 14 }),
    picture(`${name}1`, cushion(`${name}-back`, colours[1]), { x: -150, y: SEAT + 20 }),
  ];
  // The second cushion has to be drawn first, to lie behind. The copy matters, as reverse works in
  // place and would turn the pulling order round, too. Mirrored, the right side shows its cushion
  // from x -60 at 60.
  return { items, node: node(name, { scaleX: name === 'right' ? -1 : 1 }, [...items].reverse()) };
};
const left = side('left', [colours.red, colours.yellow]);
const right = side('right', [colours.purple, colours.orange]);
const area = (name: string, x: number) => node(name, { x, y: SEAT, width: 280, height: 260 });
const seat = node('seat', { y: SEAT, width: 450, height: 120 });
const item1 = area('leftSide', -150);
const item2 = area('rightSide', 150);

const waits = clip('a', 1, { dog: { angle: { 0: -2, 0.5: [2, 'sineInOut'], 1: [-2, 'sineInOut'] } } }, 0);
/**
 * With role at y -330, a dog at 275 lies at -55 in the scene and hops 25 above that. The keys are
 * names of nodes inside role, so renaming one means changing its clips as well.
 */
const lies = clip(
  'b',
  0.8,
  {
    dog: { x: { 0: 0 }, y: { 0: 275, 0.4: [300, 'quadOut'], 0.8: [275, 'quadIn'] } },
    heart: { scale: { 0: 0.8, 0.4: 1.1, 0.8: 0.8 }, opacity: { 0: 255 } },
  },
  0,
);
const dogNode = picture('dog', dog, { width: 210, with: [use(StaysPut)] });
const role = node('role', { y: -330, with: [use(Figure, { clips: [waits, lies], defaultClip: 'a' })] }, [
  dogNode,
  picture('heart', heart, { x: 120, y: 430, width: 80, opacity: 0 }),
]);

export default level({
  words,
  scene: [
    room({ wall: '#cfe0f2', floor: '#c98d5e', window: 'none', horizon: -190, rug: '#e8b04b' }),
    picture('sofa', sofa(colours.mint, 620), { y: -110, height: 300 }),
    left.node,
    right.node,
    seat,
    role,
    item1,
    item2,
  ],
  mark: { x: 0, y: 230 },
  severalFingers: true,
  with: [use(Tessivo3_LevelCommon)],
  rules: [
    Level_674,
    {
      role: role.get(Figure),
      item1,
      item2,
      leftItems: left.items,
      rightItems: right.items,
    },
  ],
});

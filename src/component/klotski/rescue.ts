import little from 'noto:mouse';
import { audio, clip, component, type NodeData, type Picture, picture, type Track } from '../../engine';
import type { LevelWords } from '../../language/text';
import { at, bubble, circle, drawn, line, placed, shade } from '../../look';
import { mouse, swish } from '../../sound';
import { hearts } from '../hearts';
import { level } from '../level';
import { type BoardLook, board } from './board';
import { Klotski } from './klotski';

/** The upper edge of the field: the wall and the question stand above it. */
const TOP = 268;
/** Where the mother waits, and where her child comes to rest. */
const [MOTHER, CHILD] = [
  { x: -225, y: -492 },
  { x: -50, y: -516 },
];

/** A little mouse is locked in among things that slide. Out of the board it runs to its mother. */
@component('kvorm_qev_level-133')
export class MouseRescue extends Klotski {
  protected override gameRight(): void {
    this.solve({ start: 0.2, solved: 0.7, finished: 1 }, true);
    audio.playEffect(mouse);
  }
}

/** The mouse on what it travels on, as it wants to go: to the right. */
export const rider = (vehicle: string): Picture =>
  drawn('rider', 200, 100, vehicle, at(104, 41, placed(little, 0, 0, 110), '-1 1'));

export const skateboard = (colour: string): string =>
  circle(44, 88, 10, '#3b4352') +
  circle(156, 88, 10, '#3b4352') +
  line('M14 70Q24 80 40 80H160Q176 80 186 70', shade(colour), 14) +
  line('M14 66Q24 76 40 76H160Q176 76 186 66', colour, 12);

const hops: Track<number> = {
  0.75: MOTHER.y,
  0.9: [MOTHER.y + 26, 'quadOut'],
  1.05: [MOTHER.y, 'quadIn'],
};

const reunion = clip('reunion', 1.05, {
  child: { x: { 0: 520, 0.75: [CHILD.x, 'quadOut'] } },
  worry: { scale: { 0: 1, 0.25: [0, 'backIn'] } },
  mother: { y: hops },
  love: { active: { 0: false, 0.75: true } },
});

interface Rescue {
  words: LevelWords;
  /** The place, whose foreground is seen below the board. */
  place: NodeData;
  /** Six rows of six letters: one letter for each piece, `m` for the mouse. */
  layout: readonly string[];
  look: Omit<BoardLook, 'prisoner'>;
  /** What the mouse travels on, 200 x 100 with the ground at the bottom. */
  vehicle?: string;
  /** What else stands below the board. */
  decor?: readonly NodeData[];
}

/** A level in which a little mouse has to get out. */
export function rescue({ words, place, layout, look, vehicle = skateboard('#e8635c'), decor = [] }: Rescue) {
  const prisoner = rider(vehicle);
  const { ground, touchNode } = board(layout, { ...look, prisoner }, TOP);
  const worry = picture('worry', bubble(150, 96, 'left'), { x: MOTHER.x + 160, y: MOTHER.y + 34 }, [
    picture('thought', little, { y: 16, width: 84 }),
  ]);
  return level({
    words,
    scene: [
      place,
      ground,
      touchNode,
      ...decor,
      worry,
      picture('mother', little, { ...MOTHER, width: 176, scaleX: -1 }),
      picture('child', prisoner, { ...CHILD, x: 520, scaleX: -1 }),
      hearts('love', { width: 120, rise: 150, size: 60 }, { x: -130, y: -440, active: false }),
    ],
    mark: { x: 0, y: -40 },
    rules: [MouseRescue, { touchNode, xiu: swish }],
    atTheWin: reunion,
  });
}

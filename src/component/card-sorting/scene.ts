import {
  ClipPlayer,
  clip,
  label,
  type NodeData,
  node,
  type PartMotion,
  type Picture,
  type Point,
  picture,
  use,
} from '../../engine';
import type { LevelWords, Text } from '../../language/text';
import { colours, drawn, line, panel, shade, shape } from '../../look';
import { level } from '../level';
import { Level_145, type Side } from './rules';

/** Where each thing appears, and in the end the right mark. */
const SPAWN = { x: 0, y: 204 };
const DISC = 190;

/** One half of the screen, and what belongs there. */
export interface Half {
  word: Text;
  /** The colour of the board that says it. */
  colour: string;
  things: readonly Picture[];
  /** The places of its things, in the order in which they are taken. */
  seats: readonly NodeData[];
  /**
   * What its things do when all are sorted, with their parts `thing`, `under` and `over`. The last two
   * are unseen until then and have no picture of their own.
   */
  joy?: Record<string, PartMotion>;
}

interface Sorting {
  words: LevelWords;
  /** The backdrop, and what stands on it. */
  place: readonly NodeData[];
  left: Half;
  right: Half;
  /** How wide things are drawn; at rest they are a tenth smaller. */
  size?: number;
}

/** A level whose things come one after the other, to be dragged to the half of the screen where they belong. */
export function sorting({ words, place, left, right, size = 140 }: Sorting) {
  const actionNode = picture('spawn', panel(DISC, DISC, 'rgba(255,255,255,.72)', DISC / 2), SPAWN);
  const thing = thingOf(size, left, right);
  return level({
    words,
    scene: [...place, ...left.seats, ...right.seats, boardOf(left, -1), boardOf(right, 1), actionNode, thing],
    rules: [
      Level_145,
      {
        actionNode,
        card: thing,
        boardSpriteFrame: [...left.things, ...right.things],
        cardType: [...left.things.map((): Side => -1), ...right.things.map((): Side => 1)],
        leftNodes: right.seats,
        rightNodes: left.seats,
      },
    ],
    mark: SPAWN,
  });
}

const boardOf = ({ word, colour }: Half, side: Side): NodeData =>
  picture('board', signpost(colour, side), { x: side * 186, y: 44 }, [
    label('word', word.zh, { x: side * -12, y: 4, width: 272, height: 76, size: 44, color: colours.ink }),
  ]);

/** A board that points to its side of the screen. */
function signpost(colour: string, side: Side): Picture {
  const [far, near] = side < 0 ? [6, 330] : [330, 6];
  const neck = far - side * 44;
  const outline = (y: number) =>
    `M${near} ${y + 6}L${neck} ${y + 6}L${far} ${y + 42}L${neck} ${y + 78}L${near} ${y + 78}Z`;
  return drawn(
    `signpost${side}`,
    336,
    94,
    line(outline(8), shade(colour), 12) + shape(outline(8), shade(colour)),
    line(outline(0), colour, 12) + shape(outline(0), colour),
  );
}

/** What all things are copies of. */
function thingOf(size: number, left: Half, right: Half): NodeData {
  const [frame] = left.things;
  const clips = [clip('-1', 1.2, left.joy), clip('1', 1.2, right.joy)];
  const options = { active: false, width: size, height: size, with: [use(ClipPlayer, { clips })] as const };
  return node('card', options, [
    picture('under', frame, { active: false }),
    picture('thing', frame, { width: size }),
    picture('over', frame, { active: false }),
  ]);
}

/** A place for a thing: a cloud, a nest, a plate, whose middle lies a little lower than that of the thing. */
export const seat = (frame: Picture, { x, y }: Point, width: number, lower = 50): NodeData =>
  node('seat', { x, y }, [picture('ground', frame, { y: -lower, width })]);

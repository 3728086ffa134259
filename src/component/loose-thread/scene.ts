import {
  clip,
  Figure,
  type NodeData,
  node,
  type PartMotion,
  type Picture,
  type Point,
  picture,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { level } from '../level';
import { alert, bookCover, FACE, sittingBody, yarnBall } from './pictures';
import { Level_435, WITH_HEADGEAR } from './rules';
import { type Unravelling, unravelling } from './unravel';

/** Where the thief sits, and from there to his chest, his ball of yarn and his book. */
const SEAT = { x: -238, y: -434 };
const PAW = { x: SEAT.x + 44, y: SEAT.y + 20 };
const BALL = { x: SEAT.x + 176, y: SEAT.y - 54, width: 176 };
const BOOK = { x: SEAT.x + 8, y: SEAT.y + 36, width: 216 };

/** Who pulls, and what he pretends to read. */
interface Thief {
  fur: string;
  belly: string;
  face: Picture;
  /** His face when nothing is left to pull. */
  done?: Picture;
  book: string;
  /** On the cover's right half: its middle is at (148, 74). */
  emblem: string;
}

interface LooseThread extends Pick<Unravelling, 'rows' | 'colour' | 'thickness' | 'seconds'> {
  words: LevelWords;
  /** The place with all that stands in it, from the rear to the front. */
  place: readonly NodeData[];
  /** Who must not see it, busy and looking round, and where the warning shows. */
  busy: NodeData;
  looking: NodeData;
  alert: Point;
  thief: Thief;
  /** What comes to light at the end. */
  found?: readonly NodeData[];
  /** How the rest of the scene takes it. */
  end: Record<string, PartMotion>;
  /** In level -549: what is left of the thing while she looks, in one piece that gets lower. */
  headgear?: NodeData;
}

/** A scene in which somebody small undoes something large behind somebody's back. */
export function looseThread(options: LooseThread) {
  const { words, place, busy, looking, thief, found = [], end, headgear = null, ...knitted } = options;
  const sitting = (face: Picture) => [
    picture('thief', sittingBody(thief.fur, thief.belly), { ...SEAT, width: 190 }),
    picture('face', face, { x: SEAT.x, y: SEAT.y + FACE, width: 166 }),
  ];
  const thread = unravelling({
    ...knitted,
    paw: PAW,
    fur: thief.fur,
    ball: BALL,
    thief: sitting(thief.face),
  });
  const surprised = picture('alert', alert, { ...options.alert, width: 56, opacity: 0 });
  const book = picture('book', bookCover(thief.book, thief.emblem), BOOK);
  // The edge of the screen is left to the thumb that holds the phone.
  const touchArea = node('thread-end', { x: -137, y: -210, width: 384, height: 740 });
  const finale = node('finale', { active: false }, [
    ...found,
    picture('allOfIt', yarnBall(options.colour), BALL),
    ...sitting(thief.done ?? thief.face),
  ]);
  const undone = clip('undone', 0.8, {
    finale: { active: { 0: true } },
    book: { opacity: { 0: 0 } },
    ...end,
  });
  return level({
    words,
    scene: [
      ...place,
      busy,
      looking,
      // The thief stays when the thread is hidden from her.
      ...(headgear ? [headgear, ...sitting(thief.face)] : []),
      thread,
      finale,
      book,
      surprised,
      touchArea,
    ],
    mark: { x: 226, y: -480 },
    rules: [
      Level_435,
      {
        touchNode: touchArea,
        girl0Node: busy,
        girl1Node: looking,
        surprised,
        sp: thread.get(Figure),
        bookNode: book,
        ...(headgear && { headgear, levelID: WITH_HEADGEAR }),
      },
    ],
    atTheWin: undone,
  });
}

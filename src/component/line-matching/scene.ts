import pointing from 'noto:backhand-index-pointing-up';
import {
  ClipPlayer,
  clip,
  Drawing,
  Layout,
  type NodeData,
  node,
  type PartMotion,
  type Picture,
  picture,
  type Sprite,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, card, colours, drawn } from '../../look';
import { click, pop } from '../../sound';
import { level } from '../level';
import { LineMatching2 } from './chains';
import { LineMatchingLevel } from './level';
import { LineMatching } from './sides';

/** Narrow enough for a line to pass between two cards. */
const SIZE = 150;
/** Between the rows, and between the cards of one. */
const [GAP, STEP] = [91, 230];

/** Shines round a card that is chosen or joined, in the colour of its line. */
const halo = drawn(
  'halo',
  SIZE + 30,
  SIZE + 38,
  box(0, 0, SIZE + 30, SIZE + 38, 'rgba(255,255,255,.4)', 46),
  box(7, 7, SIZE + 16, SIZE + 24, colours.white, 40),
);

/** What lies at the foot of its picture is lifted to the middle of the card, by so much of its width. */
const LIFTS: Readonly<Record<string, number>> = {
  automobile: 0.17,
  bed: 0.2,
  bicycle: 0.13,
  bus: 0.14,
  hole: 0.19,
  'racing-car': 0.24,
  'running-shoe': 0.16,
  tent: 0.16,
};

/** A card with a picture; its own frame is the halo. */
const item = (name: string, frame: Picture, place: { x?: number; y?: number }, size = SIZE): NodeData =>
  picture(name, halo, { ...place, width: size + 30, sprite: { enabled: false } }, [
    picture('card', card(SIZE, SIZE, colours.white, 34), { width: size }, [
      picture('picture', frame, {
        y: 4 + 116 * (LIFTS[frame.name] ?? 0),
        ...(frame.width > frame.height ? { width: 116 } : { height: 116 }),
      }),
    ]),
  ]);

/** The right mark leaves the board to be looked at. */
const BELOW = { x: 0, y: -460 };

/** The question keeps clear of the tray. */
const PROMPT = { y: 406 };

/** Cards and lines lie on a tray that hides the place behind them, from side to side and up to the question. */
const TOP = 332;
const tray = (bottom: number): NodeData =>
  picture('tray', card(850, TOP - bottom, '#fdf1dc'), { y: (TOP + bottom) / 2 });

type Three<T> = readonly [T, T, T];
type Four<T> = readonly [T, T, T, T];

interface Sheet {
  words: LevelWords;
  ground: NodeData<Sprite>;
  /** What pictures do once all are joined, by the keys of their cards: "02" is the third of the first row, "o2" the third on the right. */
  joy?: Record<string, PartMotion>;
}

/** The clip of a sheet's joy, for the node that holds its rows. */
const joyful = (joy: Sheet['joy'], pathOf: (key: string) => string) => {
  const parts = Object.entries(joy ?? {}).map(([key, motion]) => [`${pathOf(key)}/card/picture`, motion]);
  return use(ClipPlayer, { clips: [clip('joy', 1.2, Object.fromEntries(parts))] });
};

/** Three rows of three pictures each; those in the same place of their rows belong together. */
export function chainSheet({ words, ground, joy, rows }: Sheet & { rows: Three<Three<Picture>> }) {
  const subjectRootNode = node(
    'rows',
    { y: -26, height: 3 * SIZE + 2 * GAP, with: [use(Layout, { kind: 'column', spacingY: GAP })] },
    rows.map((pictures, row) =>
      node(
        String(row),
        { width: 3 * SIZE, height: SIZE },
        pictures.map((frame, index) => item(String(index), frame, { x: (index - 1) * STEP })),
      ),
    ),
  );
  const resultRootNode = node('lines');
  const rules = { subjectRootNode, resultRootNode, matchSound: pop, clickSound: click };
  const board = node(
    'board',
    { with: [use(LineMatching2, rules), joyful(joy, ([row, name]) => `rows/${row}/${name}`)] },
    [resultRootNode, subjectRootNode],
  );
  return level({
    words,
    scene: [ground, tray(-388), board],
    mark: BELOW,
    prompt: PROMPT,
    rules: [LineMatchingLevel],
  });
}

/** Two columns of four pictures; each on the left belongs to the one at its place on the right. */
export function pairSheet({
  words,
  ground,
  joy,
  pairs,
  isFirst = false,
}: Sheet & {
  pairs: Four<readonly [Picture, Picture]>;
  /** A finger shows how it is done. */
  isFirst?: boolean;
}) {
  const side = (name: string, x: number, which: 0 | 1) =>
    node(
      name,
      { x },
      pairs.map((pair, index) => item(`${name[0]}${index}`, pair[which], { y: 230 - index * 186 }, 136)),
    );
  const [subjectRootNode, optionRootNode] = [side('subject', -235, 0), side('option', 235, 1)];
  const resultRootNode = node('lines');
  const guide = isFirst && {
    xuxianNode: node('dotted', { with: [use(Drawing, { fillColor: colours.blue })] }),
    fingerNode: picture('finger', pointing, { width: 100, anchorX: 0.4, anchorY: 0.93 }),
  };
  const rules = { subjectRootNode, optionRootNode, resultRootNode, matchSound: pop, clickSound: click };
  const board = node(
    'board',
    {
      with: [
        use(LineMatching, { ...rules, ...guide }),
        joyful(joy, (key) => `${key[0] === 's' ? 'subject' : 'option'}/${key}`),
      ],
    },
    [
      resultRootNode,
      ...(guide ? [guide.xuxianNode] : []),
      subjectRootNode,
      optionRootNode,
      ...(guide ? [guide.fingerNode] : []),
    ],
  );
  return level({
    words,
    scene: [ground, tray(-434), board],
    mark: BELOW,
    prompt: PROMPT,
    rules: [LineMatchingLevel],
  });
}

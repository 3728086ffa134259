import { Layout, type NodeData, node, type Picture, picture, type Sprite, use } from '../../engine';
import type { LevelWords } from '../../language/text';
import { box, card, colours, drawn, panel } from '../../look';
import { click, pop } from '../../sound';
import { level } from '../level';
import { LineMatching2 } from './chains';
import { LineMatchingLevel } from './level';
import { LineMatching } from './sides';

/** Narrow enough for a line to pass between two cards. */
const SIZE = 150;
/** Between the rows, and between the cards of one. */
const [GAP, STEP] = [91, 230];

/** Shines round a card that is chosen or joined. */
const halo = drawn(
  'halo',
  SIZE + 30,
  SIZE + 38,
  box(0, 0, SIZE + 30, SIZE + 38, 'rgba(126,220,90,.45)', 46),
  box(7, 7, SIZE + 16, SIZE + 24, '#7edc5a', 40),
);

/** A card with a picture; its own frame is the halo. */
const item = (name: string, frame: Picture, place: { x?: number; y?: number }, size = SIZE): NodeData =>
  picture(name, halo, { ...place, width: size + 30, sprite: { enabled: false } }, [
    picture('card', card(SIZE, SIZE, colours.white, 34), { width: size }, [
      picture('picture', frame, frame.width > frame.height ? { y: 4, width: 116 } : { y: 4, height: 116 }),
    ]),
  ]);

/** The right mark leaves the board to be looked at. */
const BELOW = { x: 0, y: -460 };

/** A pale tray keeps cards and lines apart from the place behind them. */
const tray = (y: number, height: number): NodeData =>
  picture('tray', panel(706, height, 'rgba(255,250,238,.86)', 48), { y });

interface Sheet {
  words: LevelWords;
  ground: NodeData<Sprite>;
}

/** Three rows of three pictures each; those in the same place of their rows belong together. */
export function chainSheet({
  words,
  ground,
  rows,
}: Sheet & { rows: readonly (readonly [Picture, Picture, Picture])[] }) {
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
  const board = node(
    'board',
    { with: [use(LineMatching2, { subjectRootNode, resultRootNode, matchSound: pop, clickSound: click })] },
    [resultRootNode, subjectRootNode],
  );
  return level({ words, scene: [ground, tray(-28, 690), board], mark: BELOW, rules: [LineMatchingLevel] });
}

/** Two columns of four pictures; each on the left belongs to the one at its place on the right. */
export function pairSheet({
  words,
  ground,
  pairs,
}: Sheet & { pairs: readonly (readonly [Picture, Picture])[] }) {
  const side = (name: string, letter: string, x: number, which: 0 | 1) =>
    node(
      name,
      { x },
      pairs.map((pair, index) => item(`${letter}${index}`, pair[which], { y: 230 - index * 186 }, 136)),
    );
  const subjectRootNode = side('subject', 's', -235, 0);
  const optionRootNode = side('option', 'o', 235, 1);
  const resultRootNode = node('lines');
  const rules = { subjectRootNode, optionRootNode, resultRootNode, matchSound: pop, clickSound: click };
  const board = node('board', { with: [use(LineMatching, rules)] }, [
    resultRootNode,
    subjectRootNode,
    optionRootNode,
  ]);
  return level({ words, scene: [ground, tray(-51, 736), board], mark: BELOW, rules: [LineMatchingLevel] });
}

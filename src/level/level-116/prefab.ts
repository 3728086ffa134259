/*
 * Builds a level in which nine pieces of clothing lie mixed in three baskets, with a fourth one
 * empty. The pieces are made once and shared by the stacks, the scene and the rules, so all of
 * them mean the same nodes.
 */
import chicken from 'noto:chicken';
import egg from 'noto:egg';
import { StaysPut } from '../../component/action-utils';
import { clothes, FoldingLevel, laundryBasket } from '../../component/folding';
import { level } from '../../component/level';
import { picture, use } from '../../engine';
import { bush, colours, drawn, meadow, placed } from '../../look';
import { cluck } from '../../sound';
import { clothesline } from './clothesline';
import words from './words';

const KINDS = ['shirt', 'jumper', 'trousers'] as const;

/** Three pieces of a colour, each of another kind. */
const three = (name: string, colour: string, first: number) =>
  KINDS.map((_, index) => clothes(`${name}${index + 1}`, KINDS[(first + index) % 3], colour));

/**
 * The start index shifts the kinds: lan1 is a shirt, fen1 a jumper and lv1 trousers.
 */
const lan = three('lan', colours.blue, 0);
const fen = three('fen', colours.pink, 1);
const lv = three('lv', colours.green, 2);
const blocks = [...lan, ...fen, ...lv];

/**
 * Names each piece exactly once; the last in a list is the one on top.
 */
const stacks = [[fen[0], fen[1], lan[0]], [lan[1], lv[0], lan[2]], [lv[1], lv[2], fen[2]], []];
const baskets = stacks.map((holds, index) =>
  laundryBasket(`box${index + 1}`, {
    x: index % 2 ? 205 : -205,
    y: index < 2 ? -40 : -425,
    holds,
    width: 170,
    colour: '#c98d5c',
  }),
);

const guest = picture('hen', chicken, { x: 0, y: -205, width: 140 });
/** She has been sitting here for want of something better. */
const nest = picture('nest', bush(), { x: 0, y: -262, width: 150 });
const layer = drawn('hen-with-egg', 128, 128, placed(egg, 104, 92, 48, 12), placed(chicken, 54, 76));

/**
 * Basket backs come before the clothes and fronts after them, so that pieces look as if they lie
 * inside.
 */
export default level({
  words,
  scene: [
    meadow({ sky: '#ffe9c9', grass: '#b5cf62', sun: 'none', trees: 'none' }),
    picture('line', clothesline, { y: 172, with: [use(StaysPut)] }),
    ...baskets.flatMap(({ back, boxNode }) => [back, boxNode]),
    guest,
    nest,
    ...blocks,
    ...baskets.map(({ front }) => front),
  ],
  mark: { x: 0, y: 80 },
  rules: [
    FoldingLevel,
    { blocks, boxes: baskets.map(({ boxNode }) => boxNode), guest, guestHappy: layer, guestSound: cluck },
  ],
});

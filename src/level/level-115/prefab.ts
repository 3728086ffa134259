/*
 * Sets up a sorting level with two colours of clothes, three baskets and a cat that waits on the
 * washing machine. Pieces and baskets are made first, then handed to FoldingLevel, which gets the
 * baskets' `boxNode` but not their back and front. Both use the same `thickness`.
 */
import cat from 'noto:cat';
import catHappy from 'noto:smiling-cat-with-heart-eyes';
import { StaysPut } from '../../component/action-utils';
import { clothes, FoldingLevel, laundryBasket } from '../../component/folding';
import { level } from '../../component/level';
import { picture, use } from '../../engine';
import { bathroom, colours } from '../../look';
import { meow } from '../../sound';
import { washingMachine } from './washing-machine';
import words from './words';

/** The height of a folded piece's front edge. */
const thickness = 50;

const [lan1, lan2, lan3] = (['shirt', 'trousers', 'jumper'] as const).map((kind, index) =>
  clothes(`lan${index + 1}`, kind, colours.blue, thickness),
);
const [fen1, fen2, fen3] = (['jumper', 'shirt', 'trousers'] as const).map((kind, index) =>
  clothes(`fen${index + 1}`, kind, colours.pink, thickness),
);
/**
 * All six pieces, the same ones that the baskets hold between them.
 */
const blocks = [lan1, lan2, lan3, fen1, fen2, fen3];

// From one basket to the next it is further than a piece is wide.
const baskets = [[lan1, lan2, fen1], [lan3, fen2, fen3], []].map((holds, index) =>
  laundryBasket(`box${index + 1}`, { x: (index - 1) * 246, y: -400, holds, width: 50, thickness }),
);

const machine = picture('machine', washingMachine, { y: -80, with: [use(StaysPut)] });
const guest = picture('cat', cat, { x: 30, y: 138, width: 150 });

/**
 * The order gives depth: the backs of the baskets come before the pieces and the fronts after
 * them, so the clothes appear to lie inside.
 */
export default level({
  words,
  scene: [
    bathroom({ tiles: '#fbe3b4', floor: '#fff3dc' }),
    machine,
    ...baskets.flatMap(({ back, boxNode }) => [back, boxNode]),
    guest,
    ...blocks,
    ...baskets.map(({ front }) => front),
  ],
  clicks: { onBtnSound: machine },
  mark: { x: 262, y: -50 },
  rules: [
    FoldingLevel,
    { blocks, boxes: baskets.map(({ boxNode }) => boxNode), guest, guestHappy: catHappy, guestSound: meow },
  ],
});

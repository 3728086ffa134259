import { drag, type Move } from '../../engine';
import { Level_145, type Side } from './rules';

/** Where a card is let go, from the middle of the screen. */
const DROP = { x: 180, y: -60 };

/** Waits for the next card and takes it to its own side, or to the other one. */
const sortNext =
  (isRight = true): Move =>
  async (hands) => {
    const isLoose = ({ bag, scale }: (typeof hands.root.children)[number]) =>
      bag.idx && !bag.cardTpye && scale > 0.5;
    await hands.until(() => hands.root.children.some(isLoose));
    const card = hands.root.children.find(isLoose)!;
    const side: Side = isRight ? card.bag.idx : -card.bag.idx;
    await drag(card, { x: DROP.x * side, y: DROP.y }, 0.3)(hands);
  };

/** All cards, as long as there are any. */
const sortAll: Move = async (hands) => {
  const rules = hands.root.getComponent(Level_145);
  for (let left = (rules?.boardSpriteFrame.length ?? 0) + 1; left > 0; left--) await sortNext()(hands);
};

export const sortingAnswer = {
  unshown: 'cards come one after the other',
  anyhow: 'a card goes to the side on which it is let go',
  solve: [sortAll],
  tempting: [sortNext(false)],
};

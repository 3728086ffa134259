import { type Hands, type Move, stroke, tap, wait } from '../../engine';

/** Moves the sight onto something, with a finger that is somewhere else. */
const aimAt =
  (name: string): Move =>
  async (hands: Hands) => {
    const [from, into] = ['sight', name].map((place) => hands.root.toLocal(hands.at(place)));
    const start = { x: 0, y: -250 };
    await stroke([start, { x: start.x + into.x - from.x, y: start.y + into.y - from.y }], 0.5)(hands);
  };

export default {
  solve: [aimAt('bomb'), wait(0.2), tap('fire')],
  tempting: [aimAt('monster2'), wait(0.2), tap('fire', 2), wait(2.5), tap('fire')],
};

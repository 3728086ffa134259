import { drag, type Move, tap } from '../../engine';

/** The biggest one goes to another, if that is still there. */
const feedWith =
  (name: string): Move =>
  async (hands) => {
    const meal = hands.find(name);
    if (meal.active) await drag('fish3', meal)(hands);
  };

export default {
  tapTells: 'a tap says that this fish is the biggest',
  solve: ['fish0', 'fish1', 'fish2'].map(feedWith),
  alsoOneByOne: [drag('fish1', 'fish0'), drag('fish2', 'fish1'), drag('fish3', 'fish2')],
  /** Into the open mouth. */
  also: [drag('fish0', { x: 15, y: -305 }), drag('fish1', 'fish3'), drag('fish2', 'fish3')],
  tempting: [drag('fish0', { x: -60, y: -335 })],
  wrongNow: [tap('fish3')],
};

import { drag, type Move } from '../../engine';

/** Takes a thing to a place. What lies there comes to where it was. */
const put =
  (name: string, slot: string): Move =>
  async (hands) => {
    const [thing, place, ...all] = [name, slot, 'cat', 'bulb', 'camera'].map((each) => hands.find(each));
    const from = thing.position;
    const other = all.find(({ x, y }) => x === place.x && y === place.y);
    await drag(name, slot)(hands);
    if (other && other !== thing) await hands.changes(other, from);
  };

export default {
  solve: [put('cat', 'slot1'), put('bulb', 'slot2')],
  tempting: [drag('bulb', 'camera'), drag('cat', { x: 0, y: -480 })],
  /** Light that nothing holds. */
  wrongInTheAir: [drag('cat', 'bulb'), drag('bulb', { x: 120, y: 130 })],
};

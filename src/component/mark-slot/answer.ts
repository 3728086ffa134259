import { drag, type Move } from '../../engine';
import { MarkLevel } from './level';

/** Takes a mark to a slot. What lies there comes to where the mark was. */
export const put =
  (name: string, slot: string): Move =>
  async (hands) => {
    const [mark, place] = [hands.find(name), hands.find(slot)];
    const from = mark.position;
    const others = hands.root.get(MarkLevel).marks.map((each) => hands.find(each.name));
    const other = others.find((each) => each !== mark && place.holds(each.worldPosition));
    await drag(name, slot)(hands);
    if (other) await hands.changes(other, from);
  };

/** Sport, animals, marbles, fruit and sweets for five levels each, and at the end once more each. */
const KINDS = [0, 3, 2, 1, 4];

/** The skin of a level's balls. */
export function kindOf(id: string): number {
  const index = -id - 502;
  return index < 25 ? KINDS[Math.floor(index / 5)] : index - 25;
}

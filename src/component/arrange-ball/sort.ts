/** Tubes with their ball types, the lowest first, without gaps. */
type Tubes = readonly (readonly number[])[];

/** One ball from a tube to another. */
type Pour = readonly [from: number, to: number];

interface Position {
  tubes: Tubes;
  before: Position | null;
  pour: Pour | null;
  moves: number;
}

/** How many balls don't lie on their own kind: each has to be moved at least once. */
const disorder = (tubes: Tubes): number =>
  tubes.reduce(
    (sum, tube) => sum + tube.filter((type, place) => place > 0 && type !== tube[place - 1]).length,
    0,
  );

const isSorted = (tubes: Tubes, full: number): boolean =>
  tubes.every((tube) => tube.length === 0 || (tube.length === full && new Set(tube).size === 1));

/** Only onto the same kind, or into an empty tube where that helps; onto others only where nothing else is left. */
function* pours(tubes: Tubes, full: number, isFree: boolean): Generator<Pour> {
  const firstEmpty = tubes.findIndex((tube) => tube.length === 0);
  for (const [from, tube] of tubes.entries()) {
    if (tube.length === 0) continue;
    const isUniform = new Set(tube).size === 1;
    for (const [to, other] of tubes.entries()) {
      if (from === to || other.length === full) continue;
      const fits =
        other.length === 0 ? to === firstEmpty && !isUniform : isFree || other.at(-1) === tube.at(-1);
      if (fits) yield [from, to];
    }
  }
}

/** How much the search prefers order to a short way. */
const GREED = 4;

/** A way to sort balls, or nothing if there is none. A tube holds all of a kind. */
export const sorting = (start: Tubes): Pour[] | null => search(start, false) ?? search(start, true);

function search(start: Tubes, isFree: boolean): Pour[] | null {
  const balls = start.flat();
  const full = balls.length / new Set(balls).size;
  // Positions by what is still to be done: the least first.
  const waiting: Position[][] = [];
  const seen = new Set<string>();
  const add = (position: Position) => {
    const key = position.tubes
      .map((tube) => tube.join(''))
      .sort()
      .join();
    if (seen.has(key)) return;
    seen.add(key);
    const rank = position.moves + GREED * disorder(position.tubes);
    waiting[rank] ??= [];
    waiting[rank].push(position);
  };
  add({ tubes: start, before: null, pour: null, moves: 0 });
  for (;;) {
    const position = waiting.find((rank) => rank?.length)?.pop();
    if (!position) return null;
    if (isSorted(position.tubes, full)) return wayTo(position);
    for (const pour of pours(position.tubes, full, isFree)) {
      const [from, to] = pour;
      const tubes = position.tubes.map((tube, index) => {
        if (index === from) return tube.slice(0, -1);
        return index === to ? [...tube, position.tubes[from].at(-1)!] : tube;
      });
      add({ tubes, before: position, pour, moves: position.moves + 1 });
    }
  }
}

function wayTo(position: Position): Pour[] {
  const way: Pour[] = [];
  for (let at: Position | null = position; at?.pour; at = at.before) way.unshift(at.pour);
  return way;
}

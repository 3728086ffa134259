import type { Lines } from './boards';

/** The number of lines on the shortest way from one spot to another. */
function wayLength(lines: Lines, from: number, to: number): number {
  const seen = new Set([from]);
  let spots = [from];
  for (let length = 0; spots.length > 0; length++) {
    if (spots.includes(to)) return length;
    spots = [...new Set(spots.flatMap((spot) => lines[spot]))].filter((spot) => !seen.has(spot));
    for (const spot of spots) seen.add(spot);
  }
  return Number.POSITIVE_INFINITY;
}

/** Where the thief runs: as far from the police as one line allows, and of equal spots to the lowest. */
export function flight(lines: Lines, thief: number, police: number): number {
  const free = lines[thief].filter((spot) => spot !== police).sort((a, b) => a - b);
  const lengths = free.map((spot) => wayLength(lines, spot, police));
  return free[lengths.indexOf(Math.max(...lengths))];
}

interface Position {
  police: number;
  thief: number;
  /** The spots that the police went to. */
  way: readonly number[];
}

/** The fewest moves with which the police catch the thief, or nothing if the thief always gets away. */
export function shortestCatch(lines: Lines, police: number, thief: number): readonly number[] | null {
  const seen = new Set<string>();
  const queue: Position[] = [{ police, thief, way: [] }];
  for (const position of queue) {
    for (const spot of lines[position.police]) {
      const way = [...position.way, spot];
      if (spot === position.thief) return way;
      const next = { police: spot, thief: flight(lines, position.thief, spot), way };
      const key = `${next.police} ${next.thief}`;
      if (seen.has(key)) continue;
      seen.add(key);
      queue.push(next);
    }
  }
  return null;
}

import type { CellPlace } from './cell';

declare global {
  interface GameEvents {
    changeMap: [cells: readonly CellPlace[], value: number];
    updateMapView: [];
    nextPerson: [];
    hideHand: [];
  }
}

/** What a passenger covers, row by row from the top; 1 is filled. */
export type Posture = readonly (readonly number[])[];

/** A carriage has so many rows and columns. */
export const SIDE = 7;
/** From one cell to the next, in units. */
export const CELL = 86;

const postures = (...texts: readonly string[]): Posture[] =>
  texts.map((text) => text.split('/').map((row) => [...row].map(Number)));

/** The two postures of each type of passenger, the one in which it arrives first. */
export const passengerData: Readonly<Record<number, readonly Posture[]>> = {
  1: postures('111/101', '1111'),
  2: postures('11/11', '11/10/10'),
  3: postures('10/11/01', '01/11/10'),
  4: postures('111/101', '100/111'),
  5: postures('11/10/10', '11/01/01'),
  6: postures('10/11/10', '1111'),
  7: postures('11/01/01', '10/11'),
  8: postures('10/10/11', '111/010/010'),
  9: postures('10/11/10', '010/010/111'),
  10: postures('111/010/010', '11/10/10'),
  11: postures('110/011', '01/11/01'),
};

/** Which cells of the carriage are taken, by row and column: 1 is, all else is free. */
export const mapData_607: number[][] = Array.from({ length: SIDE }, () => new Array(SIDE).fill(0));

export function clearMap(): void {
  for (const row of mapData_607) row.fill(0);
}

/** What passengers and carriage tell each other. */
export const SubwayEvent = {
  /** Some cells are taken (1) or free again (-1). */
  ChangeMap: 'changeMap',
  /** All cells show what the map says. */
  UpdateMapView: 'updateMapView',
  /** The passenger at the door has got in. */
  NextPerson: 'nextPerson',
  HideHand: 'hideHand',
} as const;

import { EXIT_ROW, emptyMap, MAP_WIDTH } from './map';

/** A piece on the map: its upper left cell, and its width and height in cells. */
export interface Place {
  leftX: number;
  leftY: number;
  lengthX: number;
  lengthY: number;
}

/** One pull at a piece: right and down are positive. */
export interface Slide {
  piece: number;
  cells: number;
}

/** One arrangement of the pieces, and how it came about. */
interface Position {
  places: readonly Place[];
  before: Position | null;
  slide: Slide | null;
}

const isFlat = ({ lengthY }: Place): boolean => lengthY === 1;

const moved = (place: Place, cells: number): Place =>
  isFlat(place) ? { ...place, leftX: place.leftX + cells } : { ...place, leftY: place.leftY + cells };

/** What walls and pieces cover. */
function mapOf(places: readonly Place[]): number[][] {
  const map = emptyMap();
  for (const { leftX, leftY, lengthX, lengthY } of places) {
    for (let row = leftY; row < leftY + lengthY; row++) map[row].fill(1, leftX, leftX + lengthX);
  }
  return map;
}

/** All pulls that the pieces allow. Nobody but the last pull's piece leaves the board, so all stay inside. */
function* slides(places: readonly Place[]): Generator<Slide> {
  const map = mapOf(places);
  for (const [piece, { leftX, leftY, lengthX, lengthY }] of places.entries()) {
    const isFree = (offset: number) =>
      isFlat(places[piece])
        ? leftX + offset < MAP_WIDTH - 1 && !map[leftY][leftX + offset]
        : !map[leftY + offset][leftX];
    const length = Math.max(lengthX, lengthY);
    for (let cells = 1; isFree(length - 1 + cells); cells++) yield { piece, cells };
    for (let cells = 1; isFree(-cells); cells++) yield { piece, cells: -cells };
  }
}

/** How far a piece has to be pulled to leave the board, or nothing while something stands in its way. */
function exit(places: readonly Place[]): Slide | null {
  const row = mapOf(places)[EXIT_ROW];
  const piece = places.findIndex(
    (place) =>
      isFlat(place) &&
      place.leftY === EXIT_ROW &&
      row.slice(place.leftX + place.lengthX).every((cell) => cell === 0),
  );
  return piece < 0 ? null : { piece, cells: MAP_WIDTH - 2 - places[piece].leftX };
}

/** The shortest way to bring a piece out of the board, or nothing if there is none. */
export function wayOut(start: readonly Place[]): Slide[] | null {
  const keyOf = (places: readonly Place[]) => places.map(({ leftX, leftY }) => `${leftX}${leftY}`).join();
  const seen = new Set([keyOf(start)]);
  const queue: Position[] = [{ places: start, before: null, slide: null }];
  for (const position of queue) {
    const last = exit(position.places);
    if (last) return [...wayTo(position), last];
    for (const slide of slides(position.places)) {
      const places = position.places.map((place, piece) =>
        piece === slide.piece ? moved(place, slide.cells) : place,
      );
      const key = keyOf(places);
      if (seen.has(key)) continue;
      seen.add(key);
      queue.push({ places, before: position, slide });
    }
  }
  return null;
}

function wayTo(position: Position): Slide[] {
  const way: Slide[] = [];
  for (let at: Position | null = position; at?.slide; at = at.before) way.unshift(at.slide);
  return way;
}

/*
 * Lists the underground stations in compact tuples and turns them into the rows that the game's
 * configuration takes.
 */
import { type CrowdSubwayRow, numbered, type Rows } from '../../config';

/**
 * Line numbers alternate between 1 and 2, as the prefab alternates red and green trains by index;
 * an inserted station would break that match.
 */
type Station = readonly [name: string, line: number, carriages: number, passengers: number, types: number];

/** Queues grow, and so does the number of figures in them. */
const STATIONS: readonly Station[] = [
  ['体育西路', 1, 1, 6, 4],
  ['新街口', 2, 1, 7, 5],
  ['人民广场', 1, 1, 7, 6],
  ['小寨', 2, 1, 9, 6],
  ['五一广场', 1, 1, 9, 6],
  ['深圳北站', 2, 2, 12, 7],
  ['春熙路', 1, 2, 15, 7],
  ['西直门', 2, 2, 15, 7],
  ['汉江路', 1, 2, 17, 7],
  ['小什字', 2, 2, 17, 8],
  ['火车东站', 1, 2, 17, 8],
  ['青年大街', 2, 2, 17, 9],
  ['地铁大厦', 1, 2, 20, 9],
  ['天津站', 2, 2, 20, 10],
  ['长风街', 1, 2, 20, 10],
  ['大东门', 2, 3, 22, 10],
  ['东方广场', 1, 3, 24, 10],
  ['鼓楼', 2, 3, 24, 11],
  ['西安路', 1, 3, 25, 11],
  ['南门兜', 2, 3, 25, 11],
];

/**
 * The last number becomes a list of figures counted from 1: 4 gives [1, 2, 3, 4].
 */
export const stations: Rows<CrowdSubwayRow> = numbered(
  STATIONS.map(([Subname, Subline, Cabin, Passengers, types]) => ({
    Subname,
    Subline,
    Cabin,
    Passengers,
    Rolenum: Array.from({ length: types }, (_, index) => index + 1),
  })),
);

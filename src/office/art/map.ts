/*
 * Supplies the pictures of the map: a house by its number, and for a page a ground made of a
 * colour gradient, scattered things and the way on top. The share page / pages, 0 for the lowest
 * page, decides both the colours and the kind of things. Finished grounds are kept by page and
 * page count, so a repeated call returns the same Picture.
 */
import bank from 'noto:bank';
import castle from 'noto:castle';
import tent from 'noto:circus-tent';
import shop from 'noto:convenience-store';
import wheel from 'noto:ferris-wheel';
import fountain from 'noto:fountain';
import hospital from 'noto:hospital';
import hotel from 'noto:hotel';
import house from 'noto:house';
import garden from 'noto:house-with-garden';
import school from 'noto:school';
import stadium from 'noto:stadium';
import type { Picture } from '../../engine';
import { blend, circle, colours, drawn, line, row, scattered, shade, tint } from '../../look';
import { cloud, flower, tuft } from '../../look/backdrops/scenery';

const houses = [house, shop, garden, school, fountain, bank, wheel, hospital, tent, hotel, stadium, castle];

/** A house along the way, by its number from 1. */
export const mapHouse = (id: string): Picture | undefined => houses[Number(id) - 1];

/**
 * The way is written for this height: its point 346,107 lies 1334 above its start at 346,1441, so
 * the ways of neighbouring pages join.
 */
const [WIDTH, HEIGHT] = [750, 1334];

/** The way leads through meadows, over sand and snow, into the clouds and out among the stars. */
const grounds = [
  '#a5dc72',
  '#8fcf5a',
  '#cfe08a',
  '#f7dfa5',
  '#f3ead2',
  '#e4f3fa',
  '#c4e6fa',
  '#9ccdf4',
  '#8aa5ea',
  '#6a6fc4',
  '#3c4488',
  '#28315f',
];

/**
 * Share 0.25 gives place 2.75, so the colours at index 2 and 3 are blended by 0.75. At share 1 the
 * place is 11, and the second index is held at 11 because there is no 12.
 */
const groundAt = (share: number): string => {
  const place = Math.min(1, share) * (grounds.length - 1);
  const from = Math.floor(place);
  return blend(grounds[from], grounds[Math.min(from + 1, grounds.length - 1)], place - from);
};

/** Through the points of a page, from the page below to the one above. */
const WAY =
  'M346 1441C349 1390 349 1290 349 1234S507 1150 507 1055S206 950 206 836S300 760 356 727S510 690 510 581S278 500 278 397S427 380 427 280S346 200 346 107S349 -40 349 -100';

const made = new Map<string, Picture>();

/** The ground of a page, counted from the lowest. */
export function mapGround(page: number, pages: number): Picture {
  const name = `map-${page}-${pages}`;
  // The upper colour of a page equals the lower one of the next, so the ground runs on without a
  // seam.
  const [low, high] = [groundAt(page / pages), groundAt((page + 1) / pages)];
  const height = page / pages;
  const things = row(16, (i) => {
    const [x, y] = [
      Math.round(scattered(i, page + 2) * WIDTH),
      Math.round(60 + scattered(i, page + 9) * (HEIGHT - 120)),
    ];
    // The limits are tried from the highest down and are strict: of 10 pages, page 9 gets stars, 6
    // to 8 clouds, 3 to 5 discs, and 0 to 2 grass and flowers.
    if (height > 0.8) return circle(x, y, 2 + (i % 3) * 1.5, colours.white);
    if (height > 0.5) return i % 4 ? '' : cloud(x, y, 0.7);
    if (height > 0.28) return i % 2 ? circle(x, y, 5, shade(low)) : '';
    return i % 3
      ? tuft(x, y, shade(low))
      : flower(x, y, [colours.white, colours.pink, colours.yellow][i % 2]);
  });
  const ground =
    `<linearGradient id="${name}" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient>` +
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#${name})"/>`;
  const picture =
    made.get(name) ??
    drawn(
      name,
      WIDTH,
      HEIGHT,
      ground,
      things,
      line(WAY, 'rgba(0,0,0,.1)', 64),
      line(WAY, tint(blend(low, '#e8c690', 0.6), 0.35), 54),
    );
  made.set(name, picture);
  return picture;
}

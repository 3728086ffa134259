/*
 * Describes two mouse hunts, one on a beach and one on a stage, and lets `mouseHunt` make a level
 * of the one that belongs to the id. Each has a background, two ornaments, a spot and a way to
 * draw the tracks. The spots are drawn around the point 0, 0, not from a corner.
 */
import anchor from 'noto:anchor';
import crab from 'noto:crab';
import drum from 'noto:drum';
import trumpet from 'noto:trumpet';
import type { LevelScene } from '../../component/level';
import { dots, type Hunt, mouseHunt, spotOf, track } from '../../component/pursuit';
import { picture } from '../../engine';
import { beach, colours, line, oval, shade, shape, stage, tint } from '../../look';
import wordsOf from './words';

/** The top of a barrel. */
const barrel = spotOf(
  shape('M-60 0Q-72 26 -54 46Q0 62 54 46Q72 26 60 0Z', '#9a6236'),
  line('M-66 22Q0 44 66 22', '#5d6873', 8),
  oval(0, 0, 60, 30, '#c98f55'),
  line('M-30 -24V24M0 -28V28M30 -24V24', '#a8743d', 4),
);
/** A drum to leap on. */
const snare = spotOf(
  shape('M-64 0V24Q-64 50 0 50T64 24V0Z', colours.cool),
  line('M-60 8L-36 44L-12 14L12 46L38 12L60 34', '#ffffff', 5),
  oval(0, 0, 64, 32, shade(colours.warm)),
  oval(0, -3, 58, 27, tint(colours.paper, 0.4)),
);

const hunts: readonly Hunt[] = [
  {
    place: beach(),
    things: [
      picture('anchor', anchor, { x: -290, y: -520, width: 110 }),
      picture('crab', crab, { x: 290, y: -510, width: 100 }),
    ],
    spot: barrel,
    // Receives the path only when called; the dots come second and so lie on the track.
    lines: (d) => track('#c9985c', 24)(d) + dots(d, '#8a5a33', 6, 32),
  },
  {
    place: stage(),
    things: [
      picture('drum', drum, { x: -290, y: -500, width: 110 }),
      picture('trumpet', trumpet, { x: 290, y: -510, width: 120 }),
    ],
    spot: snare,
    lines: (d) => line(d, '#6d2b45', 16) + dots(d, '#ffd25e', 12, 36),
  },
];

/**
 * The minus turns the text '-1308' into the number 1308, giving index 0, and '-1309' gives 1. The
 * order of `hunts` therefore has to follow the ids.
 */
export default (id: string): LevelScene => mouseHunt(Number(id), wordsOf(id), hunts[-id - 1308]);

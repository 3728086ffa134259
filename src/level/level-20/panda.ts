/*
 * Draws a colourful party around a panda, the same picture in grey, and a rope barrier. The two
 * versions share one drawing, so they match point for point when one is laid over the other. Only
 * the middle is without colour, and the level's four panes leave their hole there.
 */
import balloon from 'noto:balloon';
import blossom from 'noto:blossom';
import butterfly from 'noto:butterfly';
import flamingo from 'noto:flamingo';
import frog from 'noto:frog';
import hibiscus from 'noto:hibiscus';
import beetle from 'noto:lady-beetle';
import pandaFace from 'noto:panda';
import parrot from 'noto:parrot';
import strawberry from 'noto:strawberry';
import tiger from 'noto:tiger-face';
import watermelon from 'noto:watermelon';
import type { Picture } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  greyed,
  line,
  oval,
  placed,
  row,
  SHADOW,
  shade,
  shape,
} from '../../look';

/** The picture's side. */
export const SIDE = 480;
const MIDDLE = SIDE / 2;

/** All who came in colour, from the upper left: place and width. */
const friends: readonly [Picture, x: number, y: number, width: number][] = [
  [parrot, 82, 92, 124],
  [balloon, 196, 70, 92],
  [flamingo, 330, 84, 134],
  [hibiscus, 430, 74, 76],
  [frog, 412, 196, 108],
  [strawberry, 430, 306, 84],
  [tiger, 392, 408, 118],
  [butterfly, 276, 408, 96],
  [watermelon, 166, 416, 104],
  [blossom, 60, 422, 86],
  [beetle, 70, 312, 84],
  [hibiscus, 66, 214, 72],
];

/**
 * Six colours for twelve rays: i % 6 goes round twice, so opposite rays are alike.
 */
const RAYS = ['#ffd45e', '#ff9f6b', '#f58bb0', '#8ad7c0', '#7cc4f2', '#b79bea'];
/**
 * Each wedge is 92 to either side at a length of 344, about 15 degrees each way, so twelve of them
 * at steps of 30 close the circle. They also reach the corners, which are about 339 from the
 * middle.
 */
const rays = row(12, (i) => at(MIDDLE, MIDDLE, shape('M0 0L-92 -344H92Z', RAYS[i % RAYS.length]), 1, i * 30));

/** A party picture. The guest in the middle is black and white, and so is the ground he sits on. */
export const party = drawn(
  'party',
  SIDE,
  SIDE,
  box(0, 0, SIDE, SIDE, '#ffd45e'),
  rays,
  circle(MIDDLE, MIDDLE, 128, 'rgba(255,255,255,.5)'),
  ...friends.map(([friend, x, y, width]) => placed(friend, x, y, width)),
  circle(MIDDLE, MIDDLE, 104, '#fafafa'),
  placed(pandaFace, MIDDLE, MIDDLE + 2, 172),
);
/**
 * Made from party itself, so a change to the party changes both.
 */
export const pale = greyed(party);

/**
 * Everything is centred on x. The posts stand at 50, 320 and 590, where the cord's arcs begin and
 * end, and are drawn after it, so they cover its joints.
 */
const post = (x: number): string =>
  oval(x, 214, 40, 10, SHADOW) +
  box(x - 30, 196, 60, 16, shade(colours.warm), 8) +
  box(x - 8, 30, 16, 174, colours.warm, 8) +
  circle(x, 24, 17, colours.warm) +
  circle(x - 5, 19, 5, '#fff3d0');

/** Keeps visitors from the pictures. */
export const rope = drawn(
  'rope',
  640,
  230,
  line('M50 52Q185 150 320 52Q455 150 590 52', shade(colours.red), 18),
  line('M50 48Q185 146 320 48Q455 146 590 48', colours.red, 13),
  post(50) + post(320) + post(590),
);

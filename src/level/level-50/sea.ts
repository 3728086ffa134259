/*
 * Draws one sea bed twice: still, in grey, with rocks, wood, a shell and a boot, and alive, in
 * colour, with the animals they turn out to be. Both come from water, which keeps the ground and
 * the weeds the same and lets isAwake choose the rest. Since each pair in inhabitants shares one
 * position, laying one picture over the other changes the things in place.
 */
import puffer from 'noto:blowfish';
import coral from 'noto:coral';
import crab from 'noto:crab';
import boot from 'noto:hiking-boot';
import lobster from 'noto:lobster';
import octopus from 'noto:octopus';
import rock from 'noto:rock';
import shell from 'noto:spiral-shell';
import fish from 'noto:tropical-fish';
import turtle from 'noto:turtle';
import wood from 'noto:wood';
import type { Picture } from '../../engine';
import { at, box, circle, drawn, greyed, line, placed, row, scattered, shape } from '../../look';

/**
 * The paths below spell out 600 and 400 themselves, so changing these two alone would leave waves
 * and sand at the old size.
 */
const [WIDTH, HEIGHT] = [600, 400];

/** What lies on the ground, and who it is when one looks closely. */
const inhabitants: readonly [seems: Picture, is: Picture, x: number, y: number, width: number][] = [
  [rock, octopus, 292, 226, 168],
  [rock, turtle, 96, 312, 150],
  [wood, lobster, 494, 316, 132],
  [shell, crab, 330, 346, 84],
  [boot, puffer, 500, 130, 116],
  [rock, fish, 106, 120, 108],
];

const weed = (x: number, colour: string): string =>
  line(`M${x} 400q-22 -34 0 -66t0 -66t0 -60`, colour, 13) +
  line(`M${x + 24} 400q18 -28 0 -52t0 -48`, colour, 10);

/**
 * Asleep, things are drawn at 0.86 of their width: the rock is about 144 wide where the octopus
 * has 168. Coral and bubbles are added for the waking sea.
 */
const water = (name: string, isAwake: boolean): Picture =>
  drawn(
    name,
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, '#38b6dd'),
    row(3, (i) => at(90 + i * 200, -20, shape('M0 0H70L-60 460H-220Z', 'rgba(255,255,255,.13)'))),
    shape('M0 260Q130 200 280 270T600 236V400H0Z', '#2a93c4'),
    weed(210, '#2fae74'),
    weed(408, '#57c46b'),
    weed(566, '#2fae74'),
    shape('M0 350Q150 316 320 350T600 340V400H0Z', '#f6d68b'),
    isAwake ? placed(coral, 196, 350, 76) + placed(coral, 420, 362, 58) : '',
    isAwake
      ? row(16, (i) =>
          circle(
            scattered(i) * WIDTH,
            20 + scattered(i, 7) * 250,
            4 + scattered(i, 3) * 8,
            'rgba(255,255,255,.55)',
          ),
        )
      : '',
    ...inhabitants.map(([seems, is, x, y, width]) =>
      placed(isAwake ? is : seems, x, y, isAwake ? width : width * 0.86),
    ),
  );

export const still = greyed(water('still', false));
export const alive = water('alive', true);

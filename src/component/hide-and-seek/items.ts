import basket from 'noto:basket';
import bubbles from 'noto:bubbles';
import bucket from 'noto:bucket';
import candle from 'noto:candle';
import forkAndKnife from 'noto:fork-and-knife';
import ice from 'noto:ice';
import pumpkin from 'noto:jack-o-lantern';
import parcel from 'noto:package';
import pin from 'noto:safety-pin';
import antenna from 'noto:satellite-antenna';
import toolbox from 'noto:toolbox';
import tulip from 'noto:tulip';
import gift from 'noto:wrapped-gift';
import type { Picture } from '../../engine';
import { bathtub, bus, bush, drawn, faded, glass, kennel, oval, placed, rock, SHADOW } from '../../look';
import { itemCoverWidths } from './hide-and-seek';

/** A thing that stands on the ground. */
const standing = (frame: Picture, width: number, opacity = 1): Picture => {
  const height = (width * frame.height) / frame.width;
  return drawn(
    `hide-${frame.name}`,
    width,
    height,
    oval(width / 2, height - 7, width * 0.46, 7, SHADOW),
    faded(opacity, placed(frame, width / 2, height / 2, width)),
  );
};

/** What tempts and hides nothing: too small, or to be looked through. */
const decoys = [
  standing(pin, 80),
  standing(candle, 84),
  standing(glass(0), 84, 0.7),
  standing(forkAndKnife, 92),
  standing(ice, 120, 0.4),
  standing(bubbles, 130, 0.5),
  standing(tulip, 92),
];

/** Slanting sides show more of the mouse: such a picture is wider by this much. */
const SLANTING = 44;

const covers: [frame: Picture, more?: number][] = [
  [gift],
  [toolbox],
  [bathtub(), SLANTING],
  [basket],
  [parcel],
  [pumpkin],
  [bus()],
  [bucket],
  [antenna],
  [kennel()],
  [bush('#4f9d69'), SLANTING],
  [rock(), SLANTING],
];

/** The pictures of all objects by their id. Where they hide the mouse, little of it shows. */
export const itemFrames: Picture[] = [
  ...decoys,
  ...covers.map(([frame, more = 0], index) =>
    standing(frame, 2 * itemCoverWidths[index + decoys.length] + more),
  ),
];

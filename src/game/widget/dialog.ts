import { FloatEffect } from '../../component/float-effect';
import {
  blocker,
  type ComponentData,
  label,
  type NodeData,
  node,
  type Picture,
  type Prefab,
  picture,
  prefab,
  use,
} from '../../engine';
import { box, card, closeIcon, colours, drawn, onButton, pill, shape, small } from '../../look';
import { discButton } from './buttons';

/** The root of every screen takes the whole screen's size when it opens. */
const SCREEN = { width: 750, height: 1334 };
const WIDTH = 630;

interface DialogStyle {
  /** The screen's view. */
  view: ComponentData;
  title: string;
  /** The name of the title's label. */
  titleName?: string;
  height: number;
  /** The colour of the ribbon. */
  colour?: string;
}

/** A dialog: a card with a ribbon for its title, in the middle of the screen. */
export const dialog = (
  name: string,
  { view, title, titleName = 'lblTitle', height, colour = colours.warm }: DialogStyle,
  children: readonly NodeData[],
): Prefab =>
  prefab(
    node(name, { ...SCREEN, with: [view, blocker()] }, [
      picture('ground', card(WIDTH, height)),
      picture('ribbon', pill(380, 96, colour), { y: height / 2 }, [
        label(titleName, title, { y: 4, width: 330, height: 64, size: 46, ...onButton }),
      ]),
      ...children,
    ]),
  );

/** The way out of a dialog, on the card's upper right corner. */
export const closeButton = (height: number, { name = 'btnClose', silent = false } = {}): NodeData =>
  discButton(
    name,
    { icon: closeIcon, colour: colours.go, silent },
    { x: WIDTH / 2 - 22, y: height / 2 - 10 },
  );

/** A paragraph in a dialog. */
export const paragraph = (name: string, text: string, y: number, size = 40): NodeData =>
  label(name, text, { ...small, y, width: 530, height: 130, size });

/** What a dialog is about, in one picture that floats a little. */
export const emblem = (frame: Picture, y: number, width = 170): NodeData =>
  picture('emblem', frame, { y, width, with: [use(FloatEffect, { delayRand: 0 })] });

/** Says that a video is to be watched. */
export const videoSign: Picture = drawn(
  'video',
  46,
  36,
  box(0, 0, 46, 36, colours.go, 10),
  shape('M17 9L32 18L17 27Z', colours.white),
);

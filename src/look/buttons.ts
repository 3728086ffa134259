import {
  type Has,
  label,
  lettering,
  type NodeData,
  type NodeOptions,
  type Parts,
  type Picture,
  picture,
  type Sprite,
} from '../engine';
import { colours, shade, tint } from './colours';
import { onButton } from './lettering';
import { bubble, card, RISE, TAIL, type Tail } from './panels';
import { box, drawn } from './shapes';

/** The pictures of a raised button: as high as asked, plus its shade. Pressed, it lies on its shade. */
function raised(
  name: string,
  width: number,
  height: number,
  colour: string,
  radius: number,
  pressed: boolean,
): Picture {
  const top = pressed ? RISE - 2 : 0;
  const band = Math.min(height * 0.3, 26);
  // The ends of the light band follow the corner that they lie in.
  const corner = radius - band / 2;
  const inset = Math.max(
    Math.min(radius * 0.5, 18),
    corner - Math.sqrt(Math.max(0, (corner - 3) ** 2 - (corner - 7) ** 2)),
  );
  return drawn(
    name,
    width,
    height + RISE,
    box(0, RISE, width, height, shade(colour), radius),
    box(0, top, width, height, colour, radius),
    box(inset, top + 7, width - 2 * inset, band, tint(colour, 0.28), band / 2),
  );
}

/** A button with round ends. */
export const pill = (width = 200, height = 84, colour: string = colours.go, pressed = false): Picture =>
  raised('pill', width, height, colour, height / 2, pressed);

/** A rounded square, for numbers and icons. */
export const tile = (size = 132, colour: string = colours.warm, pressed = false): Picture =>
  raised('tile', size, size, colour, size * 0.2, pressed);

/** A round button for an icon. */
export const disc = (size = 84, colour: string = colours.warm, pressed = false): Picture =>
  raised('disc', size, size, colour, size / 2, pressed);

interface Face {
  text?: string;
  /** The size of the letters. */
  size?: number;
  /** The colour of the letters. */
  ink?: string;
  icon?: Picture;
  iconWidth?: number;
}

/**
 * A button as it stands in a scene: a `pill`, `tile` or `disc` with a text, an icon or both on it.
 * The clicks come with it: `buttonOf('next', pill(300), { text: '下一关' }, { y: -400, with: [button()] })`.
 */
export function buttonOf<const P extends Parts = []>(
  name: string,
  frame: Picture,
  { text, size = 40, ink = colours.white, icon, iconWidth = 52 }: Face,
  options: NodeOptions<P> = {},
): NodeData<Sprite | Has<P>> {
  const children: NodeData[] = [];
  const both = text !== undefined && icon !== undefined;
  const middle = RISE / 2;
  if (icon)
    children.push(
      picture('icon', icon, {
        x: both ? -frame.width / 2 + iconWidth * 0.5 + 28 : 0,
        y: middle,
        width: iconWidth,
      }),
    );
  if (text !== undefined) {
    const room = frame.width - 40 - (both ? iconWidth + 16 : 0);
    children.push(
      label('label', text, {
        x: both ? iconWidth / 2 + 6 : 0,
        y: middle,
        width: room,
        height: size * 1.4,
        size,
        ...(ink === colours.white ? onButton : { color: ink }),
      }),
    );
  }
  return picture(name, frame, options, children);
}

/** A card with a word, wide enough for it: to be dragged, sorted or chosen. */
export function wordCard<const P extends Parts = []>(
  name: string,
  text: string,
  options: NodeOptions<P> = {},
  { size = 46, colour = colours.paper as string, width = 0 } = {},
): NodeData<Sprite | Has<P>> {
  const room = width || Math.max(96, Math.ceil(lettering.width(text, size)) + 56);
  return buttonOf(name, card(room, size * 2, colour, 24), { text, size, ink: colours.ink }, options);
}

/** A speech bubble with its text. */
export function says<const P extends Parts = []>(
  name: string,
  text: string,
  options: NodeOptions<P> = {},
  { width = 300, height = 130, tail = 'left' as Tail, size = 38 } = {},
): NodeData<Sprite | Has<P>> {
  const room = { width: width - 48, height: height - 24 };
  const words = label('label', text, { ...room, y: TAIL / 2, size, color: colours.ink });
  return picture(name, bubble(width, height, tail), options, [words]);
}

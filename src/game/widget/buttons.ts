import {
  Button,
  type ComponentData,
  label,
  NodeData,
  type NodeValues,
  type Picture,
  picture,
  type Sprite,
  use,
} from '../../engine';
import { buttonOf, colours, disc, onButton, pill, videoIcon } from '../../look';
import { Press } from './press';

/** What stands on a button. */
interface Face {
  text?: string;
  /** The size of the letters. */
  size?: number;
  icon?: Picture;
  iconWidth?: number;
  /** For a button whose screen plays the click itself. */
  silent?: boolean;
}

interface Options extends Omit<NodeValues, 'width' | 'height'> {
  with?: readonly ComponentData[];
}

type Pressable = NodeData<Sprite | Button>;

/** A button that sinks and clicks when it is pressed, in a shape that is drawn raised and pressed. */
function pressable(
  name: string,
  shape: (pressed: boolean) => Picture,
  face: Face,
  { with: others = [], ...values }: Options,
  children: readonly NodeData[],
): Pressable {
  const press = use(Press, { pressed: shape(true), ...(face.silent ? { sound: null } : {}) });
  const parts = [press, use(Button), ...others];
  const made = buttonOf(name, shape(false), face, { ...values, with: parts });
  return new NodeData(name, made.values, made.components, [...made.children, ...children]);
}

/** A wide button for a word: `pillButton('btnOK', { text: '确定', width: 300 }, { y: -200 })`. */
export const pillButton = (
  name: string,
  {
    width = 240,
    height = 92,
    colour = colours.go,
    ...face
  }: Face & { width?: number; height?: number; colour?: string },
  options: Options = {},
  children: readonly NodeData[] = [],
): Pressable => pressable(name, (pressed) => pill(width, height, colour, pressed), face, options, children);

/** A round button for a sign. */
export const discButton = (
  name: string,
  {
    width = 84,
    colour = colours.warm,
    iconWidth = width * 0.6,
    ...face
  }: Face & { width?: number; colour?: string },
  options: Options = {},
): Pressable =>
  pressable(name, (pressed) => disc(width, colour, pressed), { ...face, iconWidth }, options, []);

/** A dialog's answer, whose text the view may change by the label's name. One that a video pays for says so. */
export const wordButton = (
  name: string,
  labelName: string,
  text: string,
  {
    colour = colours.go,
    width = 250,
    isVideo = false,
    silent = false,
    ...values
  }: Options & { colour?: string; width?: number; isVideo?: boolean; silent?: boolean } = {},
): Pressable =>
  pillButton(name, { width, colour, silent }, values, [
    ...(isVideo ? [picture('imgVideo', videoIcon, { x: 52 - width / 2, y: 4, width: 56 })] : []),
    label(labelName, text, {
      x: isVideo ? 28 : 0,
      y: 4,
      width: width - (isVideo ? 110 : 40),
      height: 60,
      size: 42,
      ...onButton,
    }),
  ]);

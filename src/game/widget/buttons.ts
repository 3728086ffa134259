import {
  Button,
  type ComponentData,
  NodeData,
  type NodeValues,
  type Picture,
  type Sprite,
  use,
} from '../../engine';
import { buttonOf, colours, disc, pill } from '../../look';
import { Press } from './press';

/** What stands on a button. */
interface Face {
  text?: string;
  /** The size of the letters. */
  size?: number;
  icon?: Picture;
  iconWidth?: number;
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
  const parts = [use(Press, { pressed: shape(true) }), use(Button), ...others];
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

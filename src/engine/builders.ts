import { Button, InputBlocker } from './button';
import { type Clip, ClipPlayer } from './clip';
import { Label } from './label';
import { Mask } from './mask';
import type { Picture } from './picture';
import {
  type ComponentData,
  type Has,
  type NodeData,
  type NodeOptions,
  node,
  type Parts,
  type Properties,
  use,
} from './prefab';
import { Sprite } from './sprite';

/** A node that shows a picture. With only one side given, the other follows the picture's shape. */
export function picture<const P extends Parts = []>(
  name: string,
  frame: Picture,
  options: NodeOptions<P> & { sprite?: Properties<Sprite> } = {},
  children: readonly NodeData[] = [],
): NodeData<Sprite | Has<P>> {
  const { sprite = {}, with: others = [], ...values } = options;
  const { width, height } = values;
  const size = {
    width: width ?? (height === undefined ? frame.width : (height * frame.width) / frame.height),
    height: height ?? (width === undefined ? frame.height : (width * frame.height) / frame.width),
  };
  const components: Parts = [use(Sprite, { frame, ...sprite }), ...others];
  return node(name, { ...values, ...size, with: components }, children);
}

/** A node that shows a text. The style is that of `Label`, with `size` for the letters. */
export function label<const P extends Parts = []>(
  name: string,
  text: string,
  options: NodeOptions<P> & { size?: number; style?: Properties<Label> } = {},
  children: readonly NodeData[] = [],
): NodeData<Label | Has<P>> {
  const { size = 34, style = {}, with: others = [], ...values } = options;
  const overflow = values.width === undefined ? 'none' : values.height === undefined ? 'grow' : 'shrink';
  const properties = {
    fontSize: size,
    overflow,
    wraps: values.width !== undefined,
    ...style,
    source: text,
  } as const;
  const components: Parts = [use(Label, properties), ...others];
  return node(name, { color: '#4a2c17', ...values, with: components }, children);
}

/** Keeps touches from what lies behind. */
export const blocker = (): ComponentData<InputBlocker> => use(InputBlocker);
export const button = (values: Properties<Button> = {}): ComponentData<Button> => use(Button, values);
export const mask = (values: Properties<Mask> = {}): ComponentData<Mask> => use(Mask, values);
/** Plays the first clip from the moment its node is there. The others wait for the rules. */
export const playing = (...clips: Clip[]): ComponentData<ClipPlayer> =>
  use(ClipPlayer, { clips, playOnLoad: true });

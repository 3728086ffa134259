import { ownRiseOf } from '../../config';
import {
  Clicks,
  type Clip,
  type Component,
  type ComponentClass,
  type ComponentData,
  type Filled,
  type Label,
  label,
  type Node,
  NodeData,
  node,
  Prefab,
  type Properties,
  use,
} from '../../engine';
import type { LevelWords } from '../../language/text';
import { inkOn } from '../../look';
import { Handling, Response } from '../gesture';
import { LevelBase, LevelRules, LevelTemplate } from '../level-base';
import { rightMark, WinMoment, wrongMark } from '../outcome';
import { Beginning } from './beginning';

/** A level's root hears touches on the whole of a tall phone's screen. */
const ROOT = { width: 750, height: 2000 };

/** The id at the end of a level's name. */
const idIn = (name: string): string => /-*\d+$/.exec(name)?.[0] ?? '';

/** Where the question stands: above the scene, below the bar. */
const PROMPT_Y = 400;

/** The names of a component's methods. */
type Method<C> = { [K in keyof C]: C[K] extends (...args: any[]) => unknown ? K : never }[keyof C] & string;

/** Nodes whose click calls a method: alone, in a list (the method hears the place as "0", "1" ...), or by text. */
type Clicked = NodeData | readonly NodeData[] | { readonly [text: string]: NodeData };

interface LevelOptions<C extends Component> {
  words: LevelWords;
  /** What the player sees, from the rear to the front. */
  scene: readonly NodeData[];
  /** The component that holds the rules, and what of the scene it works with. */
  rules: Filled<C>;
  /** What the level base besides its marks and sounds works with: background nodes, decoys. */
  base?: Properties<LevelBase>;
  /** Which clicks call which methods. */
  clicks?: { readonly [K in Method<C> | Method<LevelBase>]?: Clicked };
  /** The level's own moment: plays as soon as the rules call `gameRight`, whose seconds give it time. */
  atTheWin?: Clip;
  /** Further components on the level's root. */
  with?: readonly ComponentData[];
  /** The answer takes several fingers at once. Elsewhere one plays at a time, and others may rest on the glass. */
  severalFingers?: boolean;
  /** Where the right mark stands when the middle has to be seen. */
  mark?: { x: number; y: number };
  /** Moves the question, or changes its look. */
  prompt?: { x?: number; y?: number; size?: number; color?: string; style?: Properties<Label> } | null;
}

/** A component with what its class shows and plays unless the level names something else. */
const filled = (type: ComponentClass, ...values: (object | undefined | false)[]): ComponentData => ({
  type,
  values: Object.assign({}, type.usual, ...values),
});

const isKindOf = (type: ComponentClass, parent: typeof Component | ComponentClass<any>) =>
  type === parent || type.prototype instanceof parent;

/** The scene of a level with its rules. Its root takes the level's name when the level is found. */
export interface LevelScene {
  named(name: string): Prefab;
}

export function level<C extends Component>(options: LevelOptions<C>): LevelScene {
  return { named: (name) => new Prefab(rootOf(name, options)) };
}

/** For scenes that turn to night or to day: the question gets a colour in which it can still be read. */
export function colourQuestion(level: Node, colour: string): void {
  const question = level.child('lblTitle');
  if (question) question.color = colour;
}

function rootOf<C extends Component>(name: string, options: LevelOptions<C>): NodeData {
  const { words, scene, prompt = {}, severalFingers = false } = options;
  const question =
    prompt &&
    label('lblTitle', words.prompt.zh, {
      x: prompt.x ?? 0,
      y: prompt.y ?? PROMPT_Y,
      width: 690,
      height: 130,
      color: prompt.color ?? inkOn(scene[0]),
      size: prompt.size ?? 50,
      style: prompt.style,
    });
  // Marks and question stand behind the scene's own children in the list: rules count those.
  const right = options.mark ? node('mark', { ...options.mark, zIndex: 100 }, [rightMark]) : rightMark;
  const children = [...scene, ...(question ? [question] : []), wrongMark, right];
  return new NodeData(
    name,
    { ...ROOT, y: ownRiseOf(idIn(name)) },
    [...components(options), use(Handling, { severalFingers }), use(Response), use(Beginning)],
    children,
  );
}

function components<C extends Component>(options: LevelOptions<C>): ComponentData[] {
  const { rules, base, clicks, atTheWin, with: others = [] } = options;
  const [type, values] = rules;
  const isBase = isKindOf(type, LevelBase);
  const needsBase = !isBase && (base || isKindOf(type, LevelRules));
  return [
    ...(needsBase ? [filled(LevelTemplate, base)] : []),
    filled(type, isBase && base, values),
    ...(clicks ? [wires(clicks)] : []),
    ...(atTheWin ? [use(WinMoment, { clips: [atTheWin] })] : []),
    ...others.map((other) => filled(other.type, other.values)),
  ];
}

function wires(clicks: { readonly [method: string]: Clicked | undefined }): ComponentData {
  const rows = Object.entries(clicks).flatMap(([method, clicked]) =>
    named(clicked!).map(([text, node]) => ({ method, text, node })),
  );
  return use(Clicks, {
    nodes: rows.map((row) => row.node),
    methods: rows.map((row) => row.method),
    texts: rows.map((row) => row.text),
  });
}

function named(clicked: Clicked): [text: string, node: NodeData][] {
  return clicked instanceof NodeData ? [['', clicked]] : (Object.entries(clicked) as [string, NodeData][]);
}

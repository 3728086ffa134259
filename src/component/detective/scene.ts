import magnifyingGlass from 'noto:magnifying-glass-tilted-left';
import {
  button,
  Label,
  label,
  type NodeData,
  type NodeOptions,
  node,
  picture,
  type Sprite,
  use,
} from '../../engine';
import { TypewriterDialogue } from '../../frame';
import { bubble, buttonOf, card, colours, drawn, line, panel, pill, TAIL, type Tail } from '../../look';
import { Dialogue } from '../dialogue';
import words from './words';

interface Speech {
  width?: number;
  height?: number;
  tail?: Tail;
  size?: number;
}

const lineIn = (text: string, { width = 310, height = 120, size = 36 }: Speech) =>
  label('line', text, { y: TAIL / 2, width: width - 40, height: height - 20, size, color: colours.ink });

const bubbleOf = ({ width = 310, height = 120, tail = 'left' }: Speech) => bubble(width, height, tail);

/** A speech bubble that waits for its turn. */
export function spoken(name: string, text: string, place: NodeOptions, looks: Speech = {}): NodeData {
  const line = lineIn(text, looks);
  return picture(name, bubbleOf(looks), { ...place, with: [use(Dialogue, { label: line.get(Label) })] }, [
    line,
  ]);
}

/** A speech bubble that begins by itself after some seconds. */
export function typed(
  name: string,
  text: string,
  place: NodeOptions,
  { delayTime = 0.2, ...looks }: Speech & { delayTime?: number } = {},
): NodeData {
  const line = lineIn(text, looks);
  const speech = use(TypewriterDialogue, {
    label: line.get(Label),
    beginShow: true,
    incrementScale: 0.1,
    delayTime,
  });
  return picture(name, bubbleOf(looks), { ...place, with: [speech] }, [line]);
}

/** Says that evidence comes first. */
export const evidenceTip = picture(
  'tip',
  card(470, 130, colours.yellow),
  { y: 20, active: false, zIndex: 90 },
  [
    picture('glass', magnifyingGlass, { x: -170, y: 4, width: 84 }),
    label('words', words.tip.zh, { x: 40, y: 4, width: 320, height: 90, size: 42, color: colours.ink }),
  ],
);

/** Tells how much of the evidence has been found, and the label that says so. */
export function evidenceCount(total: number, place: NodeOptions) {
  const amount = label('amount', `0/${total}`, { x: 22, size: 34, style: { plain: true } });
  const count = picture('found', panel(136, 64, colours.white, 32), place, [
    picture('glass', magnifyingGlass, { x: -36, width: 44 }),
    amount,
  ]);
  return { count, amountLabel: amount.get(Label) };
}

/** An answer of paper: the right one is tinted. */
export const choice = (name: string, text: string, place: NodeOptions, width = 180): NodeData =>
  buttonOf(name, card(width, 96, colours.white, 30), { text, size: 50, ink: colours.ink }, place);

/** An answer that is a button. Only the right one has a blue ground, which can turn green. */
export function answer(
  name: string,
  text: string,
  place: NodeOptions,
  isRight = false,
  width = 180,
): NodeData {
  const ground = pill(width, 96, colours.blue);
  return node(name, { width, height: 104, ...place, with: [button()] }, [
    picture(isRight ? 'imgBlue' : 'ground', ground),
    ...(isRight ? [picture('imgGreen', pill(width, 96, colours.green), { active: false })] : []),
    label('letter', text, { y: 4, width: width - 30, height: 70, size: 50, color: colours.white }),
  ]);
}

/** A red circle, as a detective draws it round what counts. */
const ROUND = 'M92 22Q68 2 38 12Q4 28 8 62Q16 102 58 102Q102 98 102 56Q100 26 74 12';
const ring = drawn('ring', 114, 114, line(ROUND, colours.white, 15), line(ROUND, colours.red, 9));

/** A place where evidence is to be seen: a finger on it draws a circle round it. */
export const spot = (name: string, place: NodeOptions, size = 110): NodeData =>
  node(name, { width: size, height: size, ...place }, [
    picture('redCirle', ring, { width: size, active: false }),
  ]);

/** A circle that is drawn bit by bit, as it fills. */
export const ringToDraw = (name: string, place: NodeOptions, size = 110): NodeData<Sprite> =>
  picture(name, ring, {
    ...place,
    width: size,
    sprite: { kind: 'filled', fill: 'radial', fillStart: 0.25, fillRange: 0 },
  });

/** Evidence that is a button: a circle is drawn round it bit by bit, as its first child fills. */
export const circled = (name: string, place: NodeOptions, size = 110): NodeData =>
  node(name, { width: size, height: size, ...place, with: [button()] }, [ringToDraw('circle', {}, size)]);

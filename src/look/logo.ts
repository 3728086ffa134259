import brain from 'noto:brain';
import idea from 'noto:light-bulb';
import {
  Component,
  component,
  delay,
  label,
  lettering,
  type NodeData,
  type NodeValues,
  node,
  type Picture,
  picture,
  to,
  tween,
  use,
} from '../engine';
import { colours } from './colours';
import { bigWords } from './lettering';
import { DANCE, DEPTH, NAME, roomOf, SIZE, WIDTH } from './nameShape';
import { box, circle, drawn, line, oval, shape } from './shapes';

/** Puts the letters of the name side by side, whichever font they come in, and lets them drop in. */
@component('NameLetters')
export class NameLetters extends Component {
  override onLoad(): void {
    const widths = [...NAME].map((letter) => roomOf(letter, lettering.width(letter, SIZE)));
    const total = widths.reduce((sum, width) => sum + width, 0);
    this.node.scale *= Math.min(1, WIDTH / total);
    let left = -total / 2;
    for (const [index, letter] of this.node.children.entries()) {
      letter.x = left + widths[index] / 2;
      left += widths[index];
    }
  }

  override start(): void {
    for (const [index, letter] of this.node.children.entries()) {
      const { y } = letter;
      letter.put({ y: y + 60, scale: 0 });
      tween(letter, delay(0.05 + index * 0.05), to(0.4, { y, scale: 1 }, 'backOut'));
    }
  }
}

const letter = (text: string, index: number): NodeData => {
  const [y, angle] = DANCE[index];
  const style = bigWords(SIZE);
  const dark = bigWords(SIZE, '#8f3010');
  return node(`letter${index}`, { y, angle }, [
    label('shade', text, { ...dark, y: -DEPTH, style: { ...dark.style, plain: true } }),
    label('face', text, {
      ...style,
      color: index === NAME.length - 1 ? colours.yellow : colours.white,
      style: { ...style.style, plain: true },
    }),
  ]);
};

/** The game's own name, 600 wide and 170 high. */
export const gameName = (values: NodeValues = {}): NodeData =>
  node('name', { width: 600, height: 170, ...values, with: [use(NameLetters)] }, [...NAME].map(letter));

const LIMB = '#e5739c';
const limb = (d: string): string => line(d, LIMB, 20);
const shoe = (x: number): string =>
  shape(`M${x - 26} 290q-4 -30 22 -30q30 0 40 22q4 10 -6 10h-50q-6 0 -6 -2z`, colours.cool) +
  box(x - 28, 288, 64, 10, colours.white, 5);

const body: Picture = drawn(
  'mascot-body',
  360,
  310,
  oval(184, 298, 112, 11, 'rgba(0,0,0,.13)'),
  limb('M150 160V272M214 160V272'),
  shoe(148),
  shoe(212),
  // One arm on the hip, the other one points up: it has got it.
  limb('M104 150Q34 156 30 200Q34 230 84 210'),
  limb('M256 160Q338 150 324 84'),
  circle(324, 76, 17, LIMB),
  line('M324 76V44', LIMB, 13),
);

const eye = (x: number): string =>
  oval(x, 50, 31, 37, colours.white) +
  circle(x + 3, 54, 17, colours.ink) +
  circle(x + 9, 46, 6, colours.white);
const smile =
  shape('M62 104Q92 116 124 104Q120 140 92 140Q66 140 62 104Z', colours.ink) +
  oval(94, 132, 15, 9, '#ff7f8e');

/** The mascot's face, with both eyes open and with one closed. */
export const mascotFaces = {
  open: drawn('mascot-open', 186, 150, eye(56), eye(130), smile),
  wink: drawn('mascot-wink', 186, 150, eye(56), line('M104 56Q130 30 156 56', colours.ink, 11), smile),
};

/** A brain on two legs that is about to have an idea. 360 wide, 400 high; it winks with `mascotFaces`. */
export const mascot = (values: NodeValues = {}): NodeData =>
  node('mascot', { width: 360, height: 400, ...values }, [
    picture('idea', idea, { width: 96, x: 128, y: 196, angle: -14 }),
    picture('body', body, { y: -10 }),
    picture('brain', brain, { width: 280, y: 44 }),
    picture('face', mascotFaces.open, { x: -6, y: 26, width: 172 }),
  ]);

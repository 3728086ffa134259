/*
 * Draws the containers, as pairs of an empty and a filled look, and the teapot. Shapes are strings
 * joined in painting order, so a filled look can put its contents between two layers, such as the
 * heart between envelope and pocket. Both looks of a pair share one canvas and therefore line up
 * when one fades in over the other.
 */
import cookie from 'noto:cookie';
import heart from 'noto:red-heart';
import rose from 'noto:rose';
import { box, circle, colours, drawn, line, oval, placed, shade, shape, tint } from '../../look';

const [WIDTH, HEIGHT] = [170, 230];
/**
 * The height on which things stand, counted downwards. The mug's shade meets it with its own
 * numbers: 124 + 90 = 214.
 */
const GROUND = 214;

/**
 * Painted after the rose, whose picture reaches from 2 to 142. The rim begins at 102, so the
 * lowest 40 units of the stem vanish behind it.
 */
const vase =
  shape(
    `M50 110H120Q112 134 132 164Q140 ${GROUND} 85 ${GROUND}Q30 ${GROUND} 38 164Q58 134 50 110Z`,
    colours.cool,
  ) + box(46, 102, 78, 16, tint(colours.cool, 0.4), 8);
const plate =
  oval(85, 198, 82, 18, '#b9c3cd') + oval(85, 192, 82, 18, '#ffffff') + oval(85, 192, 52, 10, '#e3e9ee');
/**
 * Comes before the body in the mug, which hides its two ends.
 */
const handle = line('M128 142Q164 146 158 172Q152 194 122 190', shade(colours.warm), 14);
const mug = `${handle}${box(34, 124, 100, 90, shade(colours.warm), 18)}${box(34, 120, 100, 86, colours.warm, 18)}`;
/**
 * The inner oval is smaller, 42 by 8 in 50 by 12, and leaves a light ring. Its colour alone tells
 * an empty mug from a full one.
 */
const rim = (inside: string) => oval(84, 126, 50, 12, tint(colours.warm, 0.5)) + oval(84, 127, 42, 8, inside);
const steam = line('M64 96Q52 78 64 60M88 96Q76 78 88 60M112 96Q100 78 112 60', '#ffffff', 8);
const envelope = box(8, 118, 154, 96, '#e8d3ae', 8) + shape('M10 118L85 176L160 118L85 70Z', '#d9bf92');
const pocket = shape('M8 126L85 182L162 126V206Q162 214 154 214H16Q8 214 8 206Z', '#f5e6c8');

const thing = (name: string, ...shapes: string[]) => drawn(name, WIDTH, HEIGHT, ...shapes);

/** What takes something, and how it looks then. */
export const containers = {
  vr: [thing('vase', vase), thing('rose-in-vase', placed(rose, 85, 72, 140), vase)],
  eh: [thing('envelope', envelope, pocket), thing('letter', envelope, placed(heart, 85, 104, 84), pocket)],
  pc: [
    thing('plate', plate),
    thing('treat', plate, placed(cookie, 64, 160, 76), placed(cookie, 108, 164, 70)),
  ],
  mt: [thing('mug', mug, rim('#b5653a')), thing('tea', mug, rim('#d98a3d'), steam)],
} as const;

export const pot = drawn(
  'pot',
  190,
  160,
  line('M40 90Q6 86 14 52', colours.purple, 18),
  line('M150 66Q186 62 180 96Q174 122 146 116', shade(colours.purple), 14),
  oval(95, 100, 66, 52, shade(colours.purple)),
  oval(95, 95, 66, 50, colours.purple),
  oval(95, 52, 34, 10, tint(colours.purple, 0.4)),
  circle(95, 36, 10, colours.yellow),
  oval(70, 80, 12, 18, tint(colours.purple, 0.4)),
);

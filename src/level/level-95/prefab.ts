/*
 * Draws a lioness whose mane is a layer to be rubbed away with the scissors, and wires it to
 * Level_95. Mane and both faces share one place, so the rules can swap the proud face for the
 * crying one without moving anything.
 */
import proud from 'noto:cat-with-wry-smile';
import crying from 'noto:crying-cat';
import scissorsPicture from 'noto:scissors';
import { Daub, ovalOutline, wiped } from '../../component/daub';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { circle, drawn, line, meadow, oval, row, shade, tint } from '../../look';
import { scissors } from '../../sound';
import { Level_95 } from './level';
import words from './words';

const [FUR, MANE] = ['#fcc21b', '#b5652f'];
const SIZE = 430;
const MIDDLE = SIZE / 2;
/**
 * Sets circles evenly round the middle. With count 12 and far 128 they stand 30 degrees apart, the
 * first at (343, 215).
 */
const locks = (count: number, far: number, size: number, colour: string): string =>
  row(count, (i) => {
    const angle = (i / count) * 2 * Math.PI;
    return circle(MIDDLE + far * Math.cos(angle), MIDDLE + far * Math.sin(angle), size, colour);
  });
/**
 * Later shapes cover earlier ones, so the dark outer locks come first and the light inner ones
 * last. The outermost reach 162 + 46 = 208 from the middle, just inside the picture's 215.
 */
const mane = drawn(
  'mane',
  SIZE,
  SIZE,
  circle(MIDDLE, MIDDLE, 168, MANE),
  locks(14, 162, 46, shade(MANE)),
  locks(12, 128, 46, MANE),
  locks(10, 108, 30, tint(MANE, 0.2)),
);
const body = drawn(
  'body',
  420,
  380,
  line('M330 300Q410 270 384 170', FUR, 26) + circle(384, 160, 26, FUR),
  oval(205, 210, 130, 150, shade(FUR)) + oval(205, 204, 126, 146, FUR),
  oval(205, 240, 74, 96, tint(FUR, 0.5)),
  oval(130, 344, 54, 30, FUR) + oval(280, 344, 54, 30, FUR),
  line('M116 338v18M138 338v18M268 338v18M290 338v18', shade(FUR), 6),
);

const HEAD = { x: 0, y: 34 };
const layer = wiped('mane', mane, HEAD, ovalOutline(MIDDLE, MIDDLE, 200, 200));
const smileNode = picture('proud', proud, { ...HEAD, width: 270 });
/**
 * Hidden until gameRight in the rules switches the faces.
 */
const cryNode = picture('crying', crying, { ...HEAD, width: 270, active: false });
const clipperNode = picture('scissors', scissorsPicture, { x: 260, y: -420, width: 150 });

export default level({
  words,
  scene: [
    meadow({ horizon: -120 }),
    picture('body', body, { y: -182 }),
    layer,
    smileNode,
    cryNode,
    clipperNode,
  ],
  rules: [Level_95, { daubCom: layer.get(Daub), clipperNode, smileNode, cryNode, rubSound: scissors }],
  mark: { x: -240, y: -400 },
});

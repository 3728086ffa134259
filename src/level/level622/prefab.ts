/*
 * Sets out a classroom with a pile of cubes on a desk, a pupil, a number display and the buttons
 * that change or confirm the count. Clicks go to Level622, which writes the number into the label
 * and compares it when OK is pressed. The carrier waits inactive behind the pile until the answer
 * is right.
 */
import amazed from 'noto:astonished-face';
import thinking from 'noto:thinking-face';
import { level } from '../../component/level';
import { button, Label, label, picture } from '../../engine';
import {
  box,
  buttonOf,
  card,
  classroom,
  colours,
  disc,
  drawn,
  line,
  partOf,
  pill,
  RISE,
  shade,
  student,
  tint,
} from '../../look';
import { pop } from '../../sound';
import { carrier as carrierPicture, pile } from './cubes';
import { Level622 } from './level';
import words from './words';

const DESK = '#7cc4b4';
const desk = drawn(
  'desk',
  750,
  1000,
  box(0, 0, 750, 1000, DESK),
  box(0, 0, 750, 150, tint(DESK, 0.3)),
  box(0, 150, 750, 14, shade(DESK)),
);

const press = [button({ pressScale: 1.08 })];
const sign = (name: string, d: string, colour: string, x: number) =>
  buttonOf(
    name,
    disc(120, colour),
    { icon: drawn(name, 60, 60, line(d, colours.white, 13)), iconWidth: 60 },
    { x, y: -345, with: press },
  );
const minusBtn = sign('minusBtn', 'M10 30H50', colours.cool, -210);
const addBtn = sign('addBtn', 'M10 30H50M30 10V50', colours.cool, 210);
const clearBtn = buttonOf(
  'clearBtn',
  pill(260, 96, colours.warm),
  { text: words.clear.zh },
  { x: -150, y: -505, with: press },
);
const okBtn = buttonOf(
  'okBtn',
  pill(260, 96, colours.go),
  { text: words.confirm.zh },
  { x: 150, y: -505, with: press },
);

const count = label('count', '0', { y: RISE / 2, size: 96, style: { plain: true } });
/**
 * The count has to be a child of the display: Level622 finds the display as the label's parent and
 * puts the cross for a wrong answer there.
 */
const display = picture('display', card(210, 150), { y: -345 }, [count]);

const question = picture('question', pile, { x: -75, y: 40, with: press });
/**
 * At -35 it lies wholly behind the pile. On success it drops by 72 while the pile rises by 100,
 * which brings it into view.
 */
const carrier = picture('carrier', carrierPicture, { x: -80, y: -35, active: false });
const pupil = student('pupil', { face: thinking, arms: 'chin' }, { x: 245, y: -30, scale: 1.15 });

/**
 * The keys of touchBtn arrive as its data: '-1' takes one away, 1 adds one and 0 clears the count.
 */
export default level({
  words,
  scene: [
    classroom(),
    pupil,
    picture('desk', desk, { y: -85, anchorY: 1 }),
    carrier,
    question,
    minusBtn,
    addBtn,
    clearBtn,
    okBtn,
    display,
  ],
  mark: { x: 145, y: -157 },
  rules: [
    Level622,
    {
      questionNode: question,
      carrier,
      resultLabel: count.get(Label),
      pupil: partOf(pupil),
      amazed,
      heave: pop,
    },
  ],
  clicks: { clickMusic: question, touchBtn: { '-1': minusBtn, 0: clearBtn, 1: addBtn }, sureBtn: okBtn },
});

/*
 * Sets a ballroom with five swaying princesses under a clock that stands just before twelve. A tap
 * on a princess runs onClick, which rocks the clock if she is the fifth. The clock isn't among the
 * clicks: Level_73 listens for its "end" event, turns the minute hand up to twelve and then lets
 * the cloud cover the fifth princess while her looks are changed.
 */
import blushing from 'noto:flushed-face';
import laughing from 'noto:grinning-face-with-smiling-eyes';
import pumpkin from 'noto:jack-o-lantern';
import mouse from 'noto:mouse';
import notes from 'noto:musical-notes';
import happy from 'noto:smiling-face-with-smiling-eyes';
import winking from 'noto:winking-face';
import { typed } from '../../component/detective';
import { FloatEffect } from '../../component/float-effect';
import { level } from '../../component/level';
import { button, clip, Figure, node, type Picture, picture, use } from '../../engine';
import { clock, colours, drawn, hall, type Looks, line, puff, queen, shade, woman } from '../../look';
import { gong } from '../../sound';
import { Level_73 } from './level';
import words from './words';

/** They sway in time, every second one the other way. */
const sway = (side: number) =>
  clip(
    'sway',
    1.2,
    { person: { angle: { 0: -4 * side, 0.6: [4 * side, 'sineInOut'], 1.2: [-4 * side, 'sineInOut'] } } },
    0,
  );

/**
 * The outer node takes the tap and carries the clip, and the child must be called "person" because
 * the clip turns it by that name. Odd numbers start leaning one way and even ones the other.
 */
const princess = (index: number, x: number, y: number, looks: Looks) =>
  node(
    `princess${index}`,
    { x, y, width: 150, height: 300, with: [use(Figure, { clips: [sway(index % 2 ? 1 : -1)] }), button()] },
    [queen('person', looks)],
  );

/**
 * The extra looks are spread last, so they win over the heart and anything else set here.
 */
const gown = (colour: string, hairColour: string, face: Picture, more: Looks = {}): Looks => ({
  shirt: colour,
  skirt: colour,
  detail: 'heart',
  hairColour,
  face,
  ...more,
});

/**
 * The order matters: the rules take the fifth by index 4, and the scene splits the list after the
 * third to put the pumpkin and the mouse in between.
 */
const princesses = [
  princess(1, -265, -110, gown(colours.pink, '#3d2a22', happy, { arms: 'wave' })),
  princess(2, 0, -80, gown(colours.purple, '#d98b1f', winking, { arms: 'heart', hair: 'bun' })),
  princess(3, 265, -110, gown(colours.green, '#7a4a2e', laughing, { arms: 'up' })),
  princess(4, -160, -350, gown(colours.go, '#2f2a2c', winking, { arms: 'hips', hair: 'bob' })),
  princess(5, 150, -350, gown(colours.cool, '#e9b34c', happy, { arms: ['hang', 'wave'] })),
];

/** What the fairy found in the morning: an apron, a bow, and no crown. */
const everyday: Looks = {
  ...woman.looks,
  ...gown('#a08a78', '#e9b34c', blushing, { arms: ['hang', 'wave'] }),
  detail: 'apron',
  detailColour: '#d8cbb4',
  hat: 'bow',
  hair: 'long',
};

/**
 * The anchor lies at 0.92 × 70, about 64 across, which is the right end of the line. The hand
 * therefore points left at angle 0, a quarter to, and straight up at the -90 to which the level
 * turns it.
 */
const imgMin = picture('minute', drawn('minute', 70, 14, line('M7 7H63', colours.ink, 11)), {
  anchorX: 0.92,
});
/**
 * The hour hand and the holder of the minute hand both sit at y 3, so the two hands turn about one
 * point. The hour hand leans 6 degrees to the left, just short of twelve, and the level doesn't
 * move it.
 */
const clockNode = picture('clock', clock(undefined, 0, colours.warm), { x: 0, y: 215, width: 210 }, [
  picture('hour', drawn('hour', 16, 54, line('M8 8V46', shade(colours.ink), 14)), {
    y: 3,
    anchorY: 0.1,
    angle: 6,
  }),
  picture('minute-place', drawn('pin', 22, 22, ''), { y: 3 }, [imgMin]),
]);

/**
 * Has the same place as the fifth princess and must move with her. It is at full size 0.2 seconds
 * after it appears, and that is when her looks change behind it.
 */
const puffNode = picture('puff', puff(), { x: 150, y: -350, width: 340, active: false });
const float = use(FloatEffect, { duration: 1.4 });

/**
 * The level gets the "person" inside the fifth princess, since the looks belong to that node,
 * while the clicks go to the outer ones. That is why onClick asks whether the one is inside the
 * other.
 */
export default level({
  words,
  scene: [
    hall({ horizon: -190 }),
    clockNode,
    picture('notes', notes, { x: -120, y: 85, width: 64, with: [float] }),
    ...princesses.slice(0, 3),
    picture('pumpkin', pumpkin, { x: 300, y: -455, width: 120 }),
    picture('mouse', mouse, { x: 240, y: -500, width: 84 }),
    ...princesses.slice(3),
    puffNode,
    typed('dance', words.dance.zh, { x: -235, y: 155 }, { width: 260, height: 150, size: 32 }),
    typed(
      'sing',
      words.sing.zh,
      { x: 240, y: 155 },
      { width: 240, height: 110, size: 34, tail: 'right', delayTime: 2 },
    ),
  ],
  mark: { x: 0, y: -530 },
  rules: [
    Level_73,
    { clockNode, imgMin, woman5: princesses[4].children[0], puffNode, strike: gong, everyday },
  ],
  clicks: { onClick: princesses },
});

/*
 * Builds a robot hanging from rings, with two legs that turn about screws, and hands the parts to
 * `Level_883`. Each moving leg sits with its screw in a joint node, and the joint's position is
 * the point round which the rules measure the finger. The right leg turns as a whole, the left one
 * only below the knee. Both start far from flat, so that the level isn't won as it opens.
 */
import { level } from '../../component/level';
import { node, picture, Sprite } from '../../engine';
import { box, buttonOf, circle, colours, drawn, hall, line, pill, row, shade, tint } from '../../look';
import { Level_883 } from './level';
import words from './words';

const PAINT = colours.cool;
/**
 * The middle between the legs; each hip lies 44 to one side of it.
 */
const HIP = { x: 0, y: -150 };

/**
 * The face is painted last, over the screen, so one head serves both moods.
 */
const head = (name: string, ...face: string[]) =>
  drawn(
    name,
    220,
    200,
    line('M110 44V16', colours.grey, 9) + circle(110, 14, 13, colours.red),
    box(10, 50, 200, 146, shade(PAINT), 40),
    box(10, 42, 200, 146, PAINT, 40),
    box(34, 66, 152, 100, '#25304a', 26),
    ...face,
  );
const trying = head(
  'trying',
  circle(80, 108, 13, '#8ff0d0') + circle(140, 108, 13, '#8ff0d0'),
  line('M86 144L98 136L110 144L122 136L134 144', '#8ff0d0', 6),
);
const proud = head(
  'proud',
  line('M64 112Q80 88 96 112M124 112Q140 88 156 112', '#8ff0d0', 9),
  line('M82 134Q110 160 138 134', '#8ff0d0', 9),
);

/** She hangs on two rings. */
const body = drawn(
  'robot-body',
  400,
  560,
  row(
    2,
    (i) =>
      `<circle cx="${i ? 330 : 70}" cy="150" r="32" fill="none" stroke="${colours.wood}" stroke-width="14"/>`,
  ),
  line('M150 330Q70 300 70 180M250 330Q330 300 330 180', shade(PAINT), 30),
  circle(70, 178, 24, PAINT) + circle(330, 178, 24, PAINT),
  box(124, 290, 152, 190, shade(PAINT), 34),
  box(124, 284, 152, 188, PAINT, 34),
  box(130, 440, 140, 60, colours.pink, 26),
);
/** From a beam below the question. */
const ropes = drawn('ropes', 270, 80, line('M5 0V80M265 0V80', '#8c7a6b', 8));
const beam = drawn('beam', 1000, 30, box(0, 6, 1000, 24, '#7d5f45') + box(0, 0, 1000, 20, '#a9835f'));
const LENGTH = 280;
/**
 * A foot takes 20 off the bar but still overlaps it: at length 280 the bar ends at 260 and the
 * foot covers 234 to 278.
 */
const limb = (name: string, length: number, foot: boolean) =>
  drawn(
    name,
    length,
    80,
    box(0, 18, length - (foot ? 20 : 0), 46, shade(PAINT), 22),
    box(0, 14, length - (foot ? 20 : 0), 44, tint(PAINT, 0.25), 22),
    foot ? box(length - 46, 2, 44, 72, colours.pink, 18) : '',
  );
const screw = (name: string, colour: string) =>
  drawn(
    name,
    64,
    64,
    circle(32, 34, 28, shade(colour)),
    circle(32, 30, 28, colour),
    line('M18 30H46M32 16V44', shade(shade(colour)), 7),
  );
/**
 * The level picks these by index: 0 at rest, 1 while the leg is held.
 */
const colorSfs = [screw('screw', colours.grey), screw('screw-held', colours.yellow)];

/** Her other leg has a knee, and is as long in all. */
const THIGH = 130;
/**
 * 280 - 130 = 150, so both legs reach equally far when flat.
 */
const SHIN = LENGTH - THIGH;
/**
 * `anchorX: 0` puts the pivot at the hip end. The angle has to start between the level's limits
 * for this leg, -48.503 and 0.
 */
const right = picture('rightLeg', limb('leg', LENGTH, true), {
  anchorX: 0,
  width: LENGTH,
  height: 92,
  angle: -46,
});
/**
 * Mirrored by `scaleX`, so that at angle 0 it points to the left. Its 128 lies within the level's
 * range of 0 to 160.
 */
const leftDown = picture('leftShin', limb('shin', SHIN, true), {
  anchorX: 0,
  width: SHIN,
  height: 92,
  scaleX: -1,
  angle: 128,
});
const rightScrew = picture('rightScrew', colorSfs[0], { width: 60 });
const leftScrew = picture('leftScrew', colorSfs[0], { width: 60 });
/**
 * `turns` takes the parent's position as the centre of the circle, so the leg must stay at the
 * joint's origin. The screw comes second and covers the pivot.
 */
const rightJoint = node('rightJoint', { x: HIP.x + 44, y: HIP.y }, [right, rightScrew]);
/**
 * The knee: 0 - 44 - 130 = -174.
 */
const leftJoint = node('leftJoint', { x: HIP.x - 44 - THIGH, y: HIP.y }, [leftDown, leftScrew]);
/**
 * Drawn 30 longer than the thigh is, so it runs from -189 to -29 and reaches 15 past both knee and
 * hip, which hides the seams.
 */
const thigh = picture('thigh', limb('thigh', THIGH + 30, false), { x: HIP.x - 44 - THIGH / 2, y: HIP.y });
const face = picture('head', trying, { y: 128, width: 176 });
const btnSure = buttonOf(
  'button',
  pill(120, 58, colours.red),
  { text: words.button.zh, size: 30 },
  { y: -38, width: 100, height: 56 },
);
/**
 * The whole backdrop takes the wrong touches, and it comes first in the scene so that legs and
 * button lie in front of it.
 */
const wrongArea = hall({ wall: '#fbe3a8', floor: '#7fb3a8', horizon: -250 });
const mat = drawn(
  'mat',
  640,
  90,
  box(0, 14, 640, 72, shade(colours.blue), 20),
  box(0, 0, 640, 70, colours.blue, 20),
);

/**
 * `severalFingers` lets both legs be turned at once. The fields of type `Sprite` get the
 * component, not its node, since the rules only change the frame.
 */
export default level({
  words,
  scene: [
    wrongArea,
    picture('mat', mat, { y: -480 }),
    thigh,
    picture('ropes', ropes, { y: 250, anchorY: 0 }),
    picture('beam', beam, { y: 336 }),
    picture('body', body, { y: 90 }),
    leftJoint,
    rightJoint,
    face,
    btnSure,
  ],
  severalFingers: true,
  mark: { x: 0, y: -470 },
  rules: [
    Level_883,
    {
      right,
      leftDown,
      wrongArea,
      face: face.get(Sprite),
      btnSure,
      rightCircleSp: rightScrew.get(Sprite),
      leftCircleSp: leftScrew.get(Sprite),
      sf: proud,
      colorSfs,
    },
  ],
});

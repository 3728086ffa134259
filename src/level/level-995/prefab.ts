/*
 * Sets out four snowballs of different sizes before a swaying penguin. Level_995 gets their parent
 * and works on its children, merging those that overlap.
 */
import penguin from 'noto:penguin';
import { level } from '../../component/level';
import { ClipPlayer, clip, node, picture, use } from '../../engine';
import { circle, drawn, fir, groundShadow, oval, snow } from '../../look';
import { stretch } from '../../sound';
import { Level_995 } from './level';
import words from './words';

/**
 * One drawing serves the four balls, scaled by their width and height.
 */
const ball = drawn(
  'ball',
  200,
  200,
  circle(100, 100, 99, '#b9d5e8'),
  circle(100, 94, 93, '#eef7fd'),
  oval(66, 58, 30, 20, '#ffffff'),
  circle(140, 120, 9, '#d6e8f4'),
  circle(108, 152, 7, '#d6e8f4'),
  circle(60, 128, 6, '#d6e8f4'),
);

/**
 * The balls must start clear of one another, or they would merge unasked. Width and height are
 * both given because a merge adds half of each: ball1 into ball0 makes 130 + 118 / 2 = 189, more
 * than the 168 of ball3.
 */
const m1 = node(
  'balls',
  { y: -110 },
  [
    [-235, 130, 130],
    [70, 190, 118],
    [-120, -190, 146],
    [210, -120, 168],
  ].map(([x, y, size], index) => picture(`ball${index}`, ball, { x, y, width: size, height: size })),
);

export default level({
  words,
  scene: [
    snow({ horizon: 110 }),
    picture('fir', fir(), { x: -300, y: 200, width: 130 }),
    picture('shade', groundShadow(110), { x: -75, y: 102 }),
    picture('penguin', penguin, {
      x: -75,
      y: 160,
      width: 120,
      with: [
        use(ClipPlayer, {
          clips: [
            clip(
              'wait',
              1.6,
              { '.': { angle: { 0: -4, 0.8: [4, 'sineInOut'], 1.6: [-4, 'sineInOut'] } } },
              0,
            ),
          ],
          playOnLoad: true,
        }),
      ],
    }),
    m1,
  ],
  mark: { x: 0, y: -420 },
  rules: [Level_995, { m1, kvorm_qev_scale: stretch }],
});

/*
 * Builds a night race of four animals under a floodlight, which is the real winner. The light is
 * the button: a tap on it calls onPeople in Level_996, which reports the win, and the clip
 * 'honoured' is handed over for that moment. The clip finds the medal and the beam by their node
 * names.
 */
import medal from 'noto:1st-place-medal';
import flag from 'noto:chequered-flag';
import dog from 'noto:dog';
import horse from 'noto:horse';
import leopard from 'noto:leopard';
import rabbit from 'noto:rabbit';
import { level } from '../../component/level';
import { button, ClipPlayer, clip, node, picture, use } from '../../engine';
import { beam, box, circle, colours, drawn, night, row, shade, tint } from '../../look';
import { Level_996 } from './level';
import words from './words';

const LANE = 130;
/**
 * The runners are set from top: lane 0 is at 60 - 40 = 20, lane 3 at 20 - 3 * 130 = -370.
 */
const TRACK = { top: 60, lanes: 4 };

/**
 * The height is 4 * 130 + 20 = 540, which the first box repeats as a plain number. Four lanes need
 * five lines; the last starts at 524 and still fits.
 */
const track = drawn(
  'track',
  750,
  TRACK.lanes * LANE + 20,
  box(0, 0, 750, 540, '#b9573f'),
  row(5, (i) => box(0, 4 + i * LANE, 750, 8, '#f3d9c6')),
  row(TRACK.lanes * 2, (i) => box(70 + (i % 2) * 20, 12 + Math.floor(i / 2) * LANE, 20, 61, '#fff')),
  row(TRACK.lanes * 2, (i) => box(90 - (i % 2) * 20, 73 + Math.floor(i / 2) * LANE, 20, 61, '#fff')),
);
/** It lights the whole way to the finish. */
const cone = drawn('beam', 750, 760, beam('M538 14L0 270V700H640L702 14Z', '#fff3b0', 0.5));
const floodlight = drawn(
  'floodlight',
  210,
  330,
  // Its pole stands behind the track.
  box(110, 120, 20, 142, colours.grey),
  box(20, 20, 180, 120, shade(colours.steel), 18),
  box(20, 14, 180, 116, colours.steel, 18),
  row(6, (i) => circle(56 + (i % 3) * 52, 46 + Math.floor(i / 3) * 52, 22, '#fff6c9')),
  row(6, (i) => circle(56 + (i % 3) * 52, 46 + Math.floor(i / 3) * 52, 14, tint(colours.yellow, 0.3))),
);

/**
 * The outer node holds the lane and the inner picture does the running. The clip sets y outright,
 * from -6 to 16, so on the outer node it would pull the runners out of their lanes. With the flag
 * at x -290, the horse at -20 is nearest to it.
 */
const runners = (
  [
    ['cheetah', leopard, 40],
    ['horse', horse, -20],
    ['rabbit', rabbit, 130],
    ['dog', dog, 70],
  ] as const
).map(([name, frame, x], index) =>
  node(name, { x, y: TRACK.top - 40 - index * LANE, width: 170, height: 116 }, [
    picture('runner', frame, {
      width: 136,
      with: [
        use(ClipPlayer, {
          clips: [
            clip(
              'run',
              0.4,
              {
                '.': {
                  y: { 0: -6, 0.2: [16, 'sineOut'], 0.4: [-6, 'sineIn'] },
                  angle: { 0: 5, 0.2: -5, 0.4: 5 },
                },
              },
              0,
            ),
          ],
          playOnLoad: true,
        }),
      ],
    }),
  ]),
);
const finish = picture('flag', flag, { x: -290, y: 115, width: 120 });
/**
 * No other node here has a button, so tapping a runner or the flag doesn't call onPeople.
 */
const light = picture('light', floodlight, { x: 245, y: 180, width: 240, with: [button()] });
/**
 * Called beamNode because beam is the imported drawing function; the clip goes by the node name
 * 'beam'.
 */
const beamNode = picture('beam', cone, { y: -150 });

/** The light takes its medal; the others look on. */
const honoured = clip('honoured', 0.9, {
  medal: { scale: { 0.1: 0, 0.5: [1, 'backOut'] } },
  beam: { opacity: { 0: 255, 0.1: 90, 0.2: 255, 0.3: 90, 0.4: 255 } },
});

/**
 * The beam comes after the track and before the runners, so it lights the lanes without covering
 * the animals. The medal starts at scale 0 and stays unseen until the clip makes it grow.
 */
export default level({
  words,
  scene: [
    night({ moon: false }),
    picture('track', track, { y: TRACK.top - 240 }),
    finish,
    beamNode,
    ...runners,
    light,
    picture('medal', medal, { x: 250, y: 150, width: 130, scale: 0 }),
  ],
  mark: { x: 0, y: -530 },
  rules: [Level_996, {}],
  clicks: { onPeople: light },
  atTheWin: honoured,
});

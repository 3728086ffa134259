/*
 * Builds a consultation with a giraffe: she stands outside in a meadow, and the same place inside
 * holds her silhouette and skeleton. Both views share PLACE and WIDTH, so bones and body stay in
 * register. The sore spot is worked out from the bone that is out of line.
 */
import giraffe from 'noto:giraffe';
import { BONE, consultation, GLOW, Level_37, ouch, sheet } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { circle, colours, drawn, line, meadow, oval, row, silhouette } from '../../look';
import words from './words';

const PLACE = { x: 10, y: -80 };
const WIDTH = 560;
/**
 * Both clips move the child called 'body', so the patient node itself stays at PLACE, where the
 * inside view expects her. The swing ends at the angle it began with.
 */
const clips = [
  clip('waits', 2, { body: { angle: { 0: -2, 1: [2, 'sineInOut'], 2: [-2, 'sineInOut'] } } }, 0),
  clip('relief', 0.5, { body: { y: { 0: 0, 0.25: [36, 'sineOut'], 0.5: [0, 'sineIn'] } } }),
];
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips })] }, [
  picture('body', giraffe, { width: WIDTH }),
]);

/** Her long spine: the fourth bone of her neck is out of line. Drawn on the ground of her own picture. */
const STIFF = { x: 55, y: 43 };
/**
 * The gap at index 3 is filled by the bone at STIFF. In line it would sit at x 50.7, y 43; it is
 * drawn at x 55.
 */
const neck = row(7, (i) => (i === 3 ? '' : circle(43.5 + i * 2.4, 28 + i * 5, 3, BONE)));
const back = row(6, (i) => circle(64 + i * 5.4, 61.5 + i * i * 0.26, 3, BONE));
const leg = (d: string) => line(d, BONE, 3);
const skeleton = drawn(
  'skeleton',
  128,
  128,
  oval(38, 19, 8, 7, BONE) + line('M36 23L24 27', BONE, 5) + circle(37, 20, 2.6, GLOW),
  neck,
  circle(STIFF.x, STIFF.y, 3, BONE),
  back,
  leg('M61 68L58 84L62 100L63 118') + leg('M90 70L85 84L84 100L79 118'),
);

/**
 * Turns drawing units into scene units; y is flipped because it grows downwards in the drawing.
 * This gives x 10 - 9 * 4.375 = -29.375 and y -80 + 21 * 4.375 = 11.875.
 */
const spot = {
  x: PLACE.x + ((STIFF.x - 64) * WIDTH) / 128,
  y: PLACE.y + ((64 - STIFF.y) * WIDTH) / 128,
  size: 60,
};
const { scene, parts } = consultation({
  outside: [meadow({ horizon: -60, trees: 'round' }), patient],
  inside: [
    sheet(),
    picture('shape', silhouette(giraffe, GLOW), { ...PLACE, width: WIDTH }),
    ouch(spot.x, spot.y, 60),
    picture('skeleton', skeleton, { ...PLACE, width: WIDTH }),
  ],
  spot,
  glass: { colour: colours.red },
});

export default level({
  words,
  scene,
  mark: { x: -190, y: -470 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

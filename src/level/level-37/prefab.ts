import giraffe from 'noto:giraffe';
import { consultation, GLOW, Level_37, ouch, sheet } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { at, circle, colours, drawn, line, meadow, row, silhouette } from '../../look';
import words from './words';

const PLACE = { x: 10, y: -80 };
/** Where the scarf was tied too tight. */
const spot = { x: -52, y: 62, size: 60 };

const clips = [
  clip('waits', 2, { body: { angle: { 0: -2, 1: [2, 'sineInOut'], 2: [-2, 'sineInOut'] } } }, 0),
  clip('relief', 0.5, { body: { y: { 0: 0, 0.25: [36, 'sineOut'], 0.5: [0, 'sineIn'] } } }),
];
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips })] }, [
  picture('body', giraffe, { width: 560 }),
]);

/** Her long spine: one bone of it is out of line. */
const spine = drawn(
  'spine',
  220,
  420,
  row(7, (i) => at(72 + i * 9 + (i === 3 ? 22 : 0), 60 + i * 32, circle(0, 0, 15, '#e6f6ff'))),
  line('M136 290Q190 290 200 340M150 296V400M196 340V400', '#e6f6ff', 12),
);

const { scene, parts } = consultation({
  outside: [meadow({ horizon: -60, trees: 'round' }), patient],
  inside: [
    sheet(),
    picture('shape', silhouette(giraffe, GLOW), { ...PLACE, width: 560 }),
    picture('spine', spine, { x: -20, y: -10 }),
    ouch(spot.x, spot.y, 60),
  ],
  spot,
  glass: { x: 210, y: -440, colour: colours.red },
});

export default level({
  words,
  scene,
  mark: { x: -190, y: -470 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

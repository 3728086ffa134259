/*
 * Sets up a consultation with the lovesick knight: armour and castle outside, skeleton and sore
 * spot inside. Both views use the same place, so the bones lie exactly behind the armour.
 */
import castle from 'noto:castle';
import { consultation, Level_37, ouch, sheet } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { colours, meadow } from '../../look';
import { gladKnight, HEART, sadKnight, skeleton } from './knight';
import words from './words';

const PLACE = { x: -30, y: -160 };
/**
 * HEART is measured from the middle of the picture, so adding PLACE gives scene coordinates: x 4,
 * y -146.
 */
const spot = { x: PLACE.x + HEART.x, y: PLACE.y + HEART.y, size: 60 };

const clips = [
  clip('sighs', 2.4, { body: { scaleY: { 0: 1, 1: [1.012, 'sineInOut'], 2.4: [1, 'sineInOut'] } } }, 0),
  clip('relief', 0.3, { body: { frame: { 0: gladKnight } } }),
];
/**
 * The foot of the picture sits half its height below the node, which centres it there and keeps
 * the feet still while the sigh stretches the body.
 */
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips })] }, [
  picture('body', sadKnight, { y: -370, anchorY: 0 }),
]);

const { scene, parts } = consultation({
  outside: [
    meadow({ sky: '#ffd3c4', grass: '#8fb878', horizon: 20, sun: 'none', trees: 'firs' }),
    picture('castle', castle, { x: 232, y: 150, width: 230 }),
    patient,
  ],
  inside: [sheet('#2b2350'), picture('skeleton', skeleton, PLACE), ouch(spot.x + 34, spot.y + 30, 40)],
  spot,
  glass: { colour: colours.purple },
});

export default level({
  words,
  scene,
  mark: { x: 190, y: -470 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

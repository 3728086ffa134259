/*
 * Builds the consultation from two sights of one patient, outside on a meadow and inside on a
 * sheet, and passes the parts it gets back on to the shared rules together with the patient's
 * figure.
 */
import { consultation, Level_37, ouch, sheet } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { colours, meadow } from '../../look';
import { centipede, gladFace, insides, SPOT, sadFace } from './centipede';
import words from './words';

const PLACE = { x: 0, y: -105 };
/**
 * The spot in the scene, at 13 and -322. It follows PLACE, as do the body and the insides, so the
 * three can't drift apart.
 */
const spot = { x: PLACE.x + SPOT.x, y: PLACE.y + SPOT.y, size: 46 };

const waits = clip(
  'waits',
  1.6,
  { face: { angle: { 0: -4, 0.8: [4, 'sineInOut'], 1.6: [-4, 'sineInOut'] } } },
  0,
);
const relief = clip('relief', 0.3, { face: { frame: { 0: gladFace } } });
/**
 * The face lies over the head: 112 - 365 = -253 across, and 3 below the head's middle at 325 - 128
 * = 197.
 */
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips: [waits, relief] })] }, [
  picture('body', centipede),
  picture('face', sadFace, { x: -253, y: 194, width: 150 }),
]);

const { scene, parts } = consultation({
  outside: [meadow({ grass: '#b4dd86', horizon: 110, sky: '#d4f0f7', trees: 'none' }), patient],
  inside: [sheet(), picture('insides', insides, PLACE), ouch(spot.x, spot.y, 58)],
  spot,
  glass: { colour: colours.pink, x: 176, y: -470 },
});

export default level({
  words,
  scene,
  mark: { x: -200, y: -500 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

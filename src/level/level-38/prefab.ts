/*
 * Sets up a consultation with a robot. The patient stands in the workshop, and the inner scene
 * lays the drawing of his works on a blue sheet. Both take PLACE, so that each part shows where it
 * sits in him.
 */
import { consultation, Level_37, ouch, sheet } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { colours } from '../../look';
import { BREAK, gladRobot, sadRobot, works } from './robot';
import words from './words';
import { workshop } from './workshop';

const PLACE = { x: -20, y: -135 };
/**
 * BREAK counts from the picture's middle, so the spot is at x -20 + 72 = 52 and y -135 - 240 =
 * -375.
 */
const spot = { x: PLACE.x + BREAK.x, y: PLACE.y + BREAK.y, size: 60 };

const clips = [
  clip('waits', 1.8, { body: { angle: { 0: -1.5, 0.9: [1.5, 'sineInOut'], 1.8: [-1.5, 'sineInOut'] } } }, 0),
  clip('relief', 0.3, { body: { frame: { 0: gladRobot } } }),
];
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips })] }, [picture('body', sadRobot)]);

/**
 * The sheet has the same #1c3d70 that robot.ts paints over the toothless gear. Change both
 * together, or the patch shows.
 */
const { scene, parts } = consultation({
  outside: [workshop, patient],
  inside: [sheet('#1c3d70'), picture('works', works, PLACE), ouch(spot.x + 26, spot.y, 50)],
  spot,
  glass: { colour: colours.yellow },
});

export default level({
  words,
  scene,
  mark: { x: -190, y: -500 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

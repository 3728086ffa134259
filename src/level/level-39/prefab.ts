/*
 * Sets up a consultation with a mummy in a museum. The same room is built twice, by day and in
 * darker colours for the view through the glass, where the case stands open and the patient is in
 * his pyjamas. Everything keeps its place in both, so the edge of the glass joins up.
 */
import amphora from 'noto:amphora';
import { consultation, Level_37, ouch } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, type NodeData, node, type Picture, picture, use } from '../../engine';
import { colours, hall, pedestal } from '../../look';
import { BITE, bedroom, gladMummy, pyjamas, sadMummy, sarcophagus } from './mummy';
import words from './words';

const PLACE = { x: -30, y: -150 };
/**
 * BITE is measured from the picture's middle: -30 - 150 = -180 and -150 + 24 = -126.
 */
const spot = { x: PLACE.x + BITE.x, y: PLACE.y + BITE.y, size: 46 };

/** The museum by day, or as it shows through the glass. */
const museum = (walls: NodeData, guest: Picture): NodeData[] => [
  walls,
  picture('case', guest, { x: 258, y: -20, width: 180 }),
  picture('pedestal', pedestal(150, 120), { x: -290, y: -190 }),
  picture('vase', amphora, { x: -290, y: -64, width: 140 }),
];

/**
 * 'waits' swings back to the angle it began with. Both clips name the picture 'body', which has to
 * be a child of the patient.
 */
const clips = [
  clip('waits', 2, { body: { angle: { 0: -2, 1: [2, 'sineInOut'], 2: [-2, 'sineInOut'] } } }, 0),
  clip('relief', 0.3, { body: { frame: { 0: gladMummy } } }),
];
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips })] }, [picture('body', sadMummy)]);

/**
 * The pyjamas take PLACE like the patient, which puts the sore spot at the same point in both
 * scenes.
 */
const { scene, parts } = consultation({
  outside: [...museum(hall({ wall: '#eadcf0', floor: '#c4a9c9' }), sarcophagus), patient],
  inside: [
    ...museum(hall({ wall: '#a98fc0', floor: '#8d74a6' }), bedroom),
    picture('pyjamas', pyjamas, PLACE),
    ouch(spot.x, spot.y, 52),
  ],
  spot,
  glass: { colour: colours.cool },
});

export default level({
  words,
  scene,
  mark: { x: 60, y: -420 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

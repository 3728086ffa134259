/*
 * Puts a pig's aeroplane above a gear machine, whose fan is the propeller. The sky starts unseen
 * and goes to Machine as rightImg, the dream of a bird as maskNode.
 */
import bird from 'noto:bird';
import { housing, Machine, trainOf } from '../../component/gears';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { colours, meadow, thought } from '../../look';
import { snap } from '../../sound';
import { heights, NOSE, plane, propeller } from './plane';
import { train } from './train';
import words from './words';

/**
 * Built once and used twice: the scene shows these nodes and the rule is handed the same ones.
 */
const gears = trainOf(train);
const PLANE = { x: 0, y: 130 };

const dream = picture('dream', thought(216, 140, 'left'), { x: 246, y: 240 }, [
  picture('bird', bird, { y: 22, width: 92 }),
]);
/**
 * Listed after meadow, housing and fixed gears but before the plane, so that it can cover the
 * ground without hiding the flyer.
 */
const sky = picture('heights', heights, { opacity: 0 });
/**
 * Sits on the plane's nose: y = 130 - 47 = 83.
 */
const blades = picture('propeller', propeller, { x: PLANE.x, y: PLANE.y - NOSE });

export default level({
  words,
  scene: [
    meadow({ horizon: 40, sun: 'left', cloud: false }),
    picture('housing', housing(690, 280, colours.fresh), { y: -195 }),
    gears.containerRootNode,
    gears.drivingGearNode,
    gears.drivenGearNode,
    sky,
    picture('plane', plane, PLANE),
    blades,
    dream,
    gears.gearRootNode,
  ],
  mark: { x: 0, y: -330 },
  rules: [Machine, { ...gears, matchSound: snap, rightImg: [sky], maskNode: [dream], fanNode: blades }],
});

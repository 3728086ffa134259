/*
 * Sets up a beach with a sweating man, a fan and a machine with gears. The gears' nodes come from
 * the train and go both into the scene and to Machine, which also gets the fan, the freezing man
 * and the lid.
 */
import frozen from 'noto:cold-face';
import hot from 'noto:hot-face';
import snowflake from 'noto:snowflake';
import { closedHousing, housing, Machine, trainOf } from '../../component/gears';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { beach, colours, man } from '../../look';
import { snap } from '../../sound';
import { blades, stand } from './fan';
import { train } from './train';
import words from './words';

const gears = trainOf(train);
/**
 * A fixed tuple, so it can be spread into both housings; at equal size and place the lid covers
 * the open one exactly.
 */
const MACHINE = [560, 280, colours.red] as const;
const HIM = { x: -150, y: 90, scale: 1.15 };

const sweating = man('hot', { face: hot, arms: 'hips', shirt: colours.yellow, sleeves: 'short' }, HIM);
/**
 * He stands exactly where the sweating man does and starts unseen, so one can give way to the
 * other without a jump.
 */
const freezing = node('cold', { opacity: 0 }, [
  man('frozen', { face: frozen, arms: 'hips', shirt: colours.yellow, sleeves: 'short' }, HIM),
  ...[-310, -20, -265].map((x, i) => picture(`flake${i}`, snowflake, { x, y: [210, 250, 40][i], width: 60 })),
]);
/**
 * Last in the scene, it lies over the gears once it shows.
 */
const lid = picture('lid', closedHousing(...MACHINE), { y: -195, opacity: 0 });
const fan = picture('blades', blades, { x: 179, y: 155 });

export default level({
  words,
  scene: [
    beach({ horizon: 60, palm: false }),
    sweating,
    freezing,
    picture('stand', stand, { x: 179, y: 110 }),
    fan,
    picture('housing', housing(...MACHINE), { y: -195 }),
    gears.containerRootNode,
    gears.drivingGearNode,
    gears.drivenGearNode,
    gears.gearRootNode,
    lid,
  ],
  mark: { x: 0, y: -480 },
  rules: [
    Machine,
    { ...gears, matchSound: snap, rightImg: [freezing, lid], maskNode: [sweating], fanNode: fan },
  ],
});

/*
 * Builds a sleeping robot that a gear machine wakes. The grey head and the loading dots go to
 * Machine as maskNode; the coloured head, with its wish for the beach, and the lid start unseen
 * and go as rightImg. The pinwheel is the fan and belongs to neither group, so it stays on the
 * head in both states.
 */
import beach from 'noto:beach-with-umbrella';
import robot from 'noto:robot';
import { closedHousing, housing, Machine, trainOf } from '../../component/gears';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { bubble, colours, greyed, room } from '../../look';
import { snap } from '../../sound';
import { pinwheel, spinner } from './robot';
import { train } from './train';
import words from './words';

const gears = trainOf(train);
const MACHINE = [620, 350, colours.cool] as const;
/**
 * Shared by the grey and the coloured head, so that the robot wakes without jumping.
 */
const HEAD = { y: 92, width: 232 };

const asleep = picture('asleep', greyed(robot), HEAD);
const loading = picture('loading', spinner, { x: -235, y: 150 });
/**
 * Has no place of its own, which keeps HEAD meaning the same inside it as in the scene.
 */
const awake = node('awake', { opacity: 0 }, [
  picture('robot', robot, HEAD),
  picture('wish', bubble(180, 130, 'left'), { x: 240, y: 190 }, [
    picture('beach', beach, { y: 16, width: 100 }),
  ]),
]);
const wheel = picture('pinwheel', pinwheel, { y: 262, width: 130 });
/**
 * Matches the open housing in size and place, and comes last in the scene to cover the gears.
 */
const lid = picture('lid', closedHousing(...MACHINE), { y: -196, opacity: 0 });

export default level({
  words,
  scene: [
    room({ horizon: -60, wall: '#e3daf3', pattern: 'tiles', floor: '#a99bc4', window: 'none' }),
    asleep,
    awake,
    loading,
    wheel,
    picture('housing', housing(...MACHINE), { y: -196 }),
    gears.containerRootNode,
    gears.drivingGearNode,
    gears.drivenGearNode,
    gears.gearRootNode,
    lid,
  ],
  mark: { x: 0, y: -490 },
  rules: [
    Machine,
    { ...gears, matchSound: snap, rightImg: [awake, lid], maskNode: [asleep, loading], fanNode: wheel },
  ],
});

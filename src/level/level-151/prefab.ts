/*
 * Builds a fairground wheel driven by a gear machine. The wheel is one node holding two pictures,
 * a dull one and a lit one that starts unseen. Machine gets the node as its fan, the lit picture
 * and the lid as rightImg, and the dull picture as maskNode.
 */
import expressionless from 'noto:expressionless-face';
import spiral from 'noto:face-with-spiral-eyes';
import nauseated from 'noto:nauseated-face';
import sleeping from 'noto:sleeping-face';
import starStruck from 'noto:star-struck';
import unamused from 'noto:unamused-face';
import woozy from 'noto:woozy-face';
import yawning from 'noto:yawning-face';
import zany from 'noto:zany-face';
import { closedHousing, housing, Machine, trainOf } from '../../component/gears';
import { level } from '../../component/level';
import { node, picture } from '../../engine';
import { colours, night } from '../../look';
import { snap } from '../../sound';
import { train } from './train';
import { bigWheel, legs } from './wheel';
import words from './words';

const gears = trainOf(train);
/**
 * Without "as const" this would be a plain array, which TypeScript refuses to spread into the
 * parameters of housing and closedHousing.
 */
const MACHINE = [520, 350, colours.purple] as const;

const waiting = bigWheel('waiting', [yawning, unamused, sleeping, expressionless, sleeping, unamused], false);
const running = bigWheel('running', [starStruck, spiral, zany, nauseated, woozy, spiral], true);

const still = picture('still', waiting);
const turning = picture('turning', running, { opacity: 0 });
/**
 * Both pictures share this node's place and turn, so one can stand in for the other. The tip of
 * the legs, at y = 70 + 81 = 151, lies behind the hub, whose middle is at 162.
 */
const wheel = node('wheel', { y: 162 }, [still, turning]);
/**
 * Same size and place as the open housing, and last in the scene, so that it covers the gears
 * exactly.
 */
const lid = picture('lid', closedHousing(...MACHINE), { y: -196, opacity: 0 });

export default level({
  words,
  scene: [
    night({ horizon: -60 }),
    picture('legs', legs, { y: 70 }),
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
    { ...gears, matchSound: snap, rightImg: [turning, lid], maskNode: [still], fanNode: wheel },
  ],
});

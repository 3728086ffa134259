/*
 * Builds the cave in which lights are dragged over a worn painting until its missing parts are
 * found. For each name in PARTS there is a light, a piece inside that light, a target node and a
 * 'found' node, all in the same order, and Level_11 receives them as parallel lists. Only the
 * first light and the first gap show at the start.
 */
import firePicture from 'noto:fire';
import amazed from 'noto:star-struck';
import puzzled from 'noto:thinking-face';
import log from 'noto:wood';
import { hops } from '../../component/cheer';
import { level } from '../../component/level';
import { Level_11 } from '../../component/peephole';
import { clip, Figure, mask, node, picture, use } from '../../engine';
import { caveman, colours } from '../../look';
import { cave, gap, PARTS, type PartName, painting, part, photo, rim, SPOT, spot, WALL } from './pictures';
import words from './words';

const ROCK = { x: 0, y: 88 };
/** Where each light appears. */
const START = { x: -40, y: -420 };

/**
 * This order decides which light looks for which part, and in which order the gaps appear.
 */
const names = Object.keys(PARTS) as PartName[];
/** From the wall's upper left corner into the scene. */
const places = names.map((name) => ({
  x: ROCK.x - WALL.width / 2 + PARTS[name].x,
  y: ROCK.y + WALL.height / 2 - PARTS[name].y,
}));

/**
 * A child's position counts from its light, so START is taken off. 'smile' lies at -109, 112 in
 * the scene and gets -69, 532 here, which puts it over its gap while the light is at START.
 */
const thingNode = names.map((name, index) =>
  picture('part', part(name), { x: places[index].x - START.x, y: places[index].y - START.y }),
);
/**
 * The mask cuts the light's children to its ellipse: the piece shows only where it is within the
 * light, and the rim just fits.
 */
const maskNode = names.map((_, index) =>
  picture(`light${index}`, spot, { ...START, active: index === 0, with: [mask({ kind: 'ellipse' })] }, [
    thingNode[index],
    picture('rim', rim),
  ]),
);
/** Only the one that the light is for shows: the next one comes with the part that fills it. */
const [firstGap, ...nextGaps] = places.map((place) => picture('gap', gap, place));
/**
 * `nextGaps` lacks the first gap, so index 0 brings the gap of 'trunk' and index 1 that of
 * 'phone'. For the last part the slice is empty.
 */
const thingReplaceNode = names.map((name, index) =>
  node('found', { active: false }, [
    picture('part', part(name), places[index]),
    ...nextGaps.slice(index, index + 1),
  ]),
);
/**
 * Same place and size as the painting, so it can take its place by opacity alone.
 */
const endNode = picture('photo', photo, { ...ROCK, opacity: 0 });

const FEET = -372;
/**
 * The hops start from FEET because the clip sets y itself; another value would make the visitor
 * jump off his spot.
 */
const jump = hops(FEET, 40);
const cheer = clip('cheer', 0.6, { '.': { y: jump }, face: { frame: { 0: amazed } } });
const visitor = caveman(
  'visitor',
  { face: puzzled },
  { x: 236, y: FEET, with: [use(Figure, { clips: [clip('wonder', 1), cheer] })] },
);

/**
 * The flame ends at the scale it began with, so one round joins the next without a jerk.
 */
const burns = clip(
  'burns',
  0.9,
  { flame: { scaleY: { 0: 1, 0.3: [1.1, 'sineInOut'], 0.6: [0.94, 'sineInOut'], 0.9: [1, 'sineInOut'] } } },
  0,
);
const fire = node('fire', { x: -246, y: -430, with: [use(Figure, { clips: [burns] })] }, [
  picture('log0', log, { x: -34, y: -8, width: 90, angle: 70 }),
  picture('log1', log, { x: 34, y: -8, width: 90, angle: -70 }),
  picture('flame', firePicture, { y: -10, width: 150, anchorY: 0 }),
]);

/**
 * The lights come last and so lie over everything else. The nodes named after the parts have a
 * size but no picture; they mark where a light belongs.
 */
export default level({
  words,
  scene: [
    cave,
    picture('wall', painting, ROCK),
    firstGap,
    ...names.map((name, index) => node(name, { ...places[index], width: 2 * SPOT, height: 2 * SPOT })),
    ...thingReplaceNode,
    endNode,
    fire,
    visitor,
    ...maskNode,
  ],
  prompt: { color: colours.paper },
  mark: { x: -20, y: -420 },
  rules: [Level_11, { maskNode, thingNode, thingReplaceNode, endNode, onlooker: visitor.get(Figure) }],
});

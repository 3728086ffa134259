/*
 * Sets out four couples in two rows of a meadow and passes them to `Level_127`, which pairs v1
 * with v2, v3 with v4 and so on. Each guest is a draggable node around a drawn figure. Partners
 * stand in different rows and two columns apart, so nobody starts beside the right one.
 */
import smitten from 'noto:smiling-face-with-smiling-eyes';
import { level } from '../../component/level';
import { TouchDraggerBounded } from '../../component/touch-dragger';
import { type NodeData, node, Particles, use } from '../../engine';
import { colours, grandpa, granny, king, meadow, pirate, queen, star, wizard } from '../../look';
import { star as chime } from '../../sound';
import { Level_127 } from './level';
import words from './words';

const [BACK, FRONT] = [40, -330];
const COLUMNS = [-270, -90, 90, 270];

/** One of each couple has room round her: whoever is led there stands with her, and not only at her side. */
const ROOM = { width: 250, height: 480 };
/**
 * Without `room` the node is given no size of its own; only the second of each couple gets one.
 */
const guest = (name: string, column: number, y: number, look: NodeData, room = {}) =>
  node(name, { x: COLUMNS[column], y, ...room, with: [use(TouchDraggerBounded)] }, [look]);
const face = smitten;
/**
 * Scales the figure inside the node and not the node itself, so `ROOM` stays 250 by 480 in scene
 * units.
 */
const size = { scale: 0.86 };

const pairs = {
  v1: guest('king', 0, BACK, king('him', { face }, size)),
  v2: guest('queen', 2, FRONT, queen('her', { face }, size), ROOM),
  v3: guest('pirate', 1, FRONT, pirate('him', { face }, size)),
  v4: guest(
    'buccaneer',
    3,
    BACK,
    pirate('her', { face, hair: 'long', hairColour: '#b5652f', skirt: colours.red }, size),
    ROOM,
  ),
  v5: guest('wizard', 2, BACK, wizard('him', { face }, size)),
  v6: guest(
    'witch',
    0,
    FRONT,
    wizard('her', { face, hair: 'long', hairColour: '#2f2a2c', skirt: colours.purple, wears: [] }, size),
    ROOM,
  ),
  v7: guest('grandpa', 3, FRONT, grandpa('him', { face }, size)),
  v8: guest('granny', 1, BACK, granny('her', { face }, size), ROOM),
};
const stars = node('stars', {
  active: false,
  with: [use(Particles, { frame: star, count: 14, size: [24, 44], speed: [160, 380], removesNode: true })],
});

const { v1, v2, v3, v4, v5, v6, v7, v8 } = pairs;
/**
 * The back row (v1, v4, v5, v8) comes before the front row, so that those in front cover those
 * behind. Whoever moves a guest to the other row has to move the entry here too.
 */
export default level({
  words,
  scene: [meadow({ horizon: 120 }), v1, v4, v5, v8, v2, v3, v6, v7, stars],
  rules: [Level_127, { ...pairs, star: stars, starAudio: chime }],
});

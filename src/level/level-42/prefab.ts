/*
 * Builds a level in which three coloured panes have to cover a faded winter picture, after which
 * its spring version can appear. The painting helper turns the two pictures, the panes and the
 * finished node into scene nodes and a kind, which are handed on to the level. The painter stands
 * in front twice, sad in the scene and beaming inside the finished node.
 */
import palette from 'noto:artist-palette';
import beaming from 'noto:grinning-face-with-smiling-eyes';
import sad from 'noto:pensive-face';
import { ColoringLevel, painting } from '../../component/coloring';
import { level } from '../../component/level';
import { node, type Picture, picture } from '../../engine';
import { boy, colours, framedPicture, room } from '../../look';
import { chirp } from '../../sound';
import { spring, winter } from './spring';
import words from './words';

/**
 * The finished node sits here and its picture is anchored at 0, 0, so 600 by 400 units cover x
 * from -300 to 300 and y from -98 to 302. The child called now is moved by 300 and 98, which
 * cancels the offset and lets both painters use the same coordinates.
 */
const CORNER = { x: -300, y: -98 };

/**
 * A function, because two separate nodes are needed that differ in nothing but the face.
 */
const painter = (face: Picture) =>
  boy(
    'painter',
    {
      face,
      hat: 'beret',
      hatColour: colours.plum,
      shirt: '#f4efe6',
      detail: 'plain',
      arms: ['hang', 'carry'],
      holds: palette,
      holdsWidth: 96,
    },
    { x: 62, y: -430 },
  );
/** He stands on the same spot, and cheers up. */
const finished = node('finished', { ...CORNER, opacity: 0 }, [
  picture('spring', spring, { anchorX: 0, anchorY: 0 }),
  node('now', { x: -CORNER.x, y: -CORNER.y }, [painter(beaming)]),
]);
/**
 * The panes tile the picture exactly: the two of 400 by 200 stacked on the left, the one of 200 by
 * 400 on the right. With the tall one centred at x 200 it covers 100 to 300 and leaves 400 for the
 * others; centred at 0 it leaves only 200 on each side.
 */
const { scene, kind } = painting({
  ...CORNER,
  coloured: spring,
  faded: winter,
  finished,
  panes: [
    { x: -158, y: -244, width: 400, height: 200, colour: colours.red },
    { x: 208, y: -270, width: 200, height: 400, colour: colours.blue },
    { x: -158, y: -464, width: 400, height: 200, colour: colours.green },
  ],
  rules: { debugDistance: 60 },
});

export default level({
  words,
  scene: [
    room({ horizon: -170, wall: '#ffe3c4', pattern: 'dots', floor: '#c98f62', window: 'none' }),
    picture('frame', framedPicture(winter, '#e0a04e'), { x: 0, y: 98 }),
    painter(sad),
    ...scene,
  ],
  mark: { x: -180, y: -360 },
  rules: [ColoringLevel, { endWordNode: finished, doneSound: chirp, opensBoards: true }],
  with: [kind],
});

/*
 * Sets up a grey picture in a frame, to be coloured by four panes that are dragged over it. The
 * panes lie around an empty square in the middle, and the area to be covered leaves that square
 * out. Positions and sizes derive from SIDE, CORNER and the panes' two lengths.
 */
import { ColoringLevel, painting, rectangle, together } from '../../component/coloring';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { colours, framedPicture, hall } from '../../look';
import { camera } from '../../sound';
import { pale, party, rope, SIDE } from './panda';
import words from './words';

/**
 * The picture's lower left corner, hence the anchors of 0 for finished. The frame is placed by its
 * middle instead, at -186 + 240 = 54.
 */
const CORNER = { x: -SIDE / 2, y: -186 };
/** Four panes go round a hole: they are longer than wide by its side. */
const [LONG, SHORT] = [300, 180];
/**
 * 300 - 180 = 120. LONG and SHORT together have to make SIDE, 480, or the panes would not fill the
 * picture around the hole.
 */
const HOLE = LONG - SHORT;
/** The area ends so far from the picture's edge and from the hole. */
const EDGE = 12;

const finished = picture('finished', party, { ...CORNER, anchorX: 0, anchorY: 0, opacity: 0 });
/**
 * The square left out is 120 + 24 = 144 wide. Its corners are about 102 from the middle, still
 * within the white disc of radius 104, so no colour is left out.
 */
const { scene, kind } = painting({
  ...CORNER,
  coloured: party,
  faded: pale,
  finished,
  area: together(
    rectangle(EDGE, EDGE, SIDE - 2 * EDGE, SIDE - 2 * EDGE),
    rectangle(SHORT - EDGE, SHORT - EDGE, HOLE + 2 * EDGE, HOLE + 2 * EDGE),
  ),
  panes: [
    { x: -268, y: -440, width: SHORT, height: LONG, colour: colours.pink },
    { x: 0, y: -318, width: LONG, height: SHORT, colour: colours.go },
    { x: 0, y: -506, width: LONG, height: SHORT, colour: colours.green },
    { x: 268, y: -440, width: SHORT, height: LONG, colour: colours.purple },
  ],
});

export default level({
  words,
  scene: [
    hall({ horizon: -230, wall: '#cfe3ea', floor: '#9fb6c4', light: false }),
    picture('frame', framedPicture(pale, colours.white), { x: 0, y: CORNER.y + SIDE / 2 }),
    picture('rope', rope, { y: -408 }),
    ...scene,
  ],
  mark: { x: 0, y: -300 },
  rules: [ColoringLevel, { endWordNode: finished, doneSound: camera }],
  with: [kind],
});

/*
 * Sets a surfer on a breaker without his board and asks for a line under his feet. The scene has
 * two states: he is scared above a hungry shark, or he rides a real board while the shark looks on
 * in sunglasses. Both states share their positions, so the change doesn't make anybody jump.
 */
import scared from 'noto:anguished-face';
import cutlery from 'noto:fork-and-knife';
import happy from 'noto:grinning-face-with-big-eyes';
import sharkPicture from 'noto:shark';
import sunglasses from 'noto:sunglasses';
import { drawable } from '../../component/draw-answer';
import { level } from '../../component/level';
import { picture } from '../../engine';
import { boy, colours, type Looks } from '../../look';
import { splash } from '../../sound';
import { breaker, spray, surfboard } from './wave';
import words from './words';

/**
 * The given looks are spread last, so a caller can override the suit as well as choose face and
 * arms.
 */
const surfer = (name: string, looks: Looks) =>
  boy(
    name,
    { shirt: colours.steel, detail: 'plain', trousers: colours.steel, shoes: colours.skin, ...looks },
    { x: -70, y: 66, scale: 1.6, angle: 6 },
  );

/** Just below his soles. */
const BOARD = { x: -50, y: -152 };

const shark = { x: -200, y: -415, width: 260, scaleX: -1 };

/**
 * The places follow the tilted board: (-150, -162), (-50, -152) and (50, -142). A rise of 0.1 for
 * each unit is close to the 6 degrees by which board and surfer lean.
 */
const { scene, rules } = drawable({
  before: [surfer('falling', { face: scared, arms: 'up' })],
  decoys: [
    picture('shark', sharkPicture, shark),
    picture('cutlery', cutlery, { x: -15, y: -400, width: 110 }),
  ],
  after: [
    picture('spray', spray, { x: 175, y: -75, width: 200 }),
    picture('board', surfboard, { ...BOARD, angle: 6 }),
    surfer('surfing', { face: happy, arms: 'out' }),
    picture('admirer', sharkPicture, shark),
    picture('glasses', sunglasses, { x: -165, y: -352, width: 112, angle: -6 }),
  ],
  places: [-100, 0, 100].map((x) => ({ x: BOARD.x + x, y: BOARD.y + x * 0.1 })),
  reach: 90,
  pencil: { x: 250, y: -330 },
  moment: { place: BOARD, sound: splash },
});

export default level({ words, scene: [breaker, ...scene], rules, mark: { x: 180, y: -300 } });

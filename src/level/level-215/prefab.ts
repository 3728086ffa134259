/*
 * Sets up the ewe's room and leaves the play to the shared Shaving rules. The smooth legs are a
 * brush layer exactly over the woolly ones, and the razor uncovers them through its blade offset.
 * At the win, the clip changes her face, lets her hop and brings up the socks; it finds its nodes
 * by name, so the names in the scene and in the clip have to agree.
 */
import { brush, Daub } from '../../component/daub';
import { level } from '../../component/level';
import { BLADE, razor, Shaving } from '../../component/shaving';
import { clip, node, picture } from '../../engine';
import { room } from '../../look';
import { shaver } from '../../sound';
import { boots, faces, fleece, lampMirror, legs, sock, WALL, WOOLLY } from './ewe';
import words from './words';

/** The middle of her legs, and how large they stand there. */
const PLACE = { x: 0, y: -105 };
const SIZE = 1.42;

/**
 * Place and SIZE have to be those of the woolly legs, or the uncovered part would not line up with
 * what lies beneath. WOOLLY limits what counts to the area with wool on it.
 */
const shaved = brush('wool', legs.smooth, { ...PLACE, scale: SIZE }, WOOLLY);
const tool = razor(235, -480);

/** What is left over keeps warm, too. */
const dressed = clip('dressed', 0.9, {
  'ewe/face': { frame: { 0: faces.glad } },
  ewe: { y: { 0: 0, 0.2: [18, 'quadOut'], 0.4: [0, 'quadIn'] } },
  left: { y: { 0: -330, 0.7: [-220, 'backOut'] }, opacity: { 0: 0, 0.15: 255 } },
  right: { y: { 0: -330, 0.2: -330, 0.9: [-220, 'backOut'] }, opacity: { 0: 0, 0.2: 0, 0.35: 255 } },
});

export default level({
  words,
  scene: [
    room({ horizon: -330, wall: WALL, pattern: 'plain', floor: '#c98f7a', window: 'none' }),
    picture('mirror', lampMirror, { x: -275, y: 20 }),
    picture('legs', legs.woolly, { ...PLACE, width: legs.woolly.width * SIZE }),
    shaved,
    ...[-75, 75].map((x, i) => picture(['left', 'right'][i], sock, { x, y: -330, width: 100, opacity: 0 })),
    picture('boots', boots, { y: -355 }),
    node('ewe', {}, [
      picture('fleece', fleece, { y: 170 }),
      picture('face', faces.shy, { y: 185, width: 210 }),
    ]),
    tool,
  ],
  mark: { x: 230, y: -120 },
  rules: [
    Shaving,
    { daubs: [shaved.get(Daub)], daubOffset: [BLADE], items: [tool], cutHairSound: shaver, enough: 0.75 },
  ],
  atTheWin: dressed,
});

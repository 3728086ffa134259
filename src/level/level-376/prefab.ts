/*
 * Dresses up the two players of a rock, paper, scissors game and leaves the play to the shared
 * handGame, with no level class of its own. The girl's side is a granny under cape, belt, crown
 * and dragon mask. Each garment is a separate node, listed once among the things to draw and again
 * among the things worn.
 */
import surprised from 'noto:astonished-face';
import dragon from 'noto:dragon-face';
import grin from 'noto:grinning-face';
import loving from 'noto:smiling-face-with-heart-eyes';
import wink from 'noto:winking-face';
import { belt, cape, handGame } from '../../component/hand-game';
import { node, picture } from '../../engine';
import { boy, colours, drawn, granny, hatPicture, shade, shape, stage } from '../../look';
import words from './words';

/**
 * Scales the two figures alone. The garments have their own widths and heights, so they need
 * adjusting by hand if this changes.
 */
const SIZE = 1.45;
const champion = granny('granny', { face: wink }, { scale: SIZE });
const robe = picture('cape', cape(colours.red), { y: -42, width: 300 });
const title = picture('belt', belt(colours.red), { y: -88, width: 172 });
const crown = picture('crown', hatPicture('crown'), { y: 190, width: 190 });
/** Nothing of her may be seen. */
const hood = drawn(
  'hood',
  230,
  290,
  shape(
    'M115 0C150 0 158 40 172 60C215 85 228 130 222 180C216 240 180 285 115 285C50 285 14 240 8 180C2 130 15 85 58 60C72 40 80 0 115 0Z',
    shade(colours.red),
  ),
);
/**
 * Hood and dragon form one node, so they come and go together as a single garment.
 */
const mask = node('mask', { y: 70 }, [
  picture('hood', hood, { y: 26 }),
  picture('dragon', dragon, { width: 250 }),
]);
const cap = picture('cap', hatPicture('cap', colours.blue), { y: 138, width: 270 });

/**
 * The girl's list runs from back to front, with the cape behind her and the mask over her face.
 * The wears lists must hold the same nodes as the drawn ones, not copies. The ending finds the
 * boy's face by path, so renaming 'player' would break it; the face is surprised at 0 and loving
 * from 0.8.
 */
export default handGame({
  words,
  ground: stage({ horizon: -210, curtain: '#7a4fb0', wall: '#3d2a5e' }),
  boy: [boy('player', { face: grin, hair: 'spiky' }, { y: -20, scale: SIZE }), cap],
  boyWears: cap,
  girl: [robe, champion, title, mask, crown],
  girlWears: [robe, title, crown, mask],
  ending: { 'boy/player/face': { frame: { 0: surprised, 0.8: loving } } },
});

import surprised from 'noto:astonished-face';
import dragon from 'noto:dragon-face';
import grin from 'noto:grinning-face';
import loving from 'noto:smiling-face-with-heart-eyes';
import wink from 'noto:winking-face';
import { boots, cape, handGame } from '../../component/hand-game';
import { clip, picture } from '../../engine';
import { boy, colours, granny, hatPicture, stage } from '../../look';
import words from './words';

const SIZE = 1.45;
const champion = granny('granny', { face: wink }, { scale: SIZE });
const robe = picture('cape', cape(colours.red), { y: -42, width: 300 });
const high = picture('boots', boots(colours.steel), { y: -142, width: 140 });
const crown = picture('crown', hatPicture('crown'), { y: 190, width: 190 });
const mask = picture('mask', dragon, { y: 70, width: 250 });
const cap = picture('cap', hatPicture('cap', colours.blue), { y: 105, width: 205 });

export default handGame({
  words,
  ground: stage({ horizon: -210, curtain: '#7a4fb0', wall: '#3d2a5e' }),
  boy: [boy('player', { face: grin, hair: 'spiky' }, { y: -20, scale: SIZE }), cap],
  boyWears: cap,
  girl: [robe, champion, high, mask, crown],
  girlWears: [robe, high, crown, mask],
  ending: clip('reveals', 1, { 'boy/player/face': { frame: { 0: surprised, 0.8: loving } } }),
});

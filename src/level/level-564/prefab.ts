/*
 * Sets up a hand game between a boy in a pirate cap and an octopus in a top hat, and leaves the
 * course of play to handGame.
 */
import grin from 'noto:grinning-face';
import octopus from 'noto:octopus';
import starry from 'noto:star-struck';
import { handGame } from '../../component/hand-game';
import { picture } from '../../engine';
import { boy, colours, hatPicture, sea } from '../../look';
import words from './words';

const cap = picture('cap', hatPicture('pirate'), { y: 128, width: 250 });
const topHat = picture('top-hat', hatPicture('top'), { x: 48, y: 108, width: 180, angle: -6 });

/**
 * Each hat appears twice, as part of its player and as what that player wears, and both must be
 * the same node. The ending finds the face by path, so it depends on the name player.
 */
export default handGame({
  words,
  ground: sea({ horizon: -260, water: '#3fb0b5' }),
  boy: [boy('player', { face: grin, shirt: colours.red, detail: 'stripes' }, { y: -20, scale: 1.45 }), cap],
  boyWears: cap,
  girl: [picture('octopus', octopus, { width: 300 }), topHat],
  girlWears: [topHat],
  isShort: true,
  ending: { 'boy/player/face': { frame: { 0: starry } } },
});

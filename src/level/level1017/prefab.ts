/*
 * Lists the four solutions as pairs, the thing first and its face second: lemon and sour face,
 * gift and starry eyes, ghost and scream, sheep and sleep. Exchanging two faces changes the
 * answer.
 */
import confoundedFace from 'noto:confounded-face';
import ewe from 'noto:ewe';
import faceScreamingInFear from 'noto:face-screaming-in-fear';
import ghost from 'noto:ghost';
import lemon from 'noto:lemon';
import sleepingFace from 'noto:sleeping-face';
import starStruck from 'noto:star-struck';
import wrappedGift from 'noto:wrapped-gift';
import { pairSheet } from '../../component/line-matching';
import { bedroom } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: bedroom({ window: false }),
  pairs: [
    [lemon, confoundedFace],
    [wrappedGift, starStruck],
    [ghost, faceScreamingInFear],
    [ewe, sleepingFace],
  ],
});

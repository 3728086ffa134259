/*
 * Builds a matching level about medical care: the first picture in each pair is the complaint, the
 * second is what helps with it.
 */
import adhesiveBandage from 'noto:adhesive-bandage';
import bone from 'noto:bone';
import dropOfBlood from 'noto:drop-of-blood';
import eye from 'noto:eye';
import glasses from 'noto:glasses';
import hotFace from 'noto:hot-face';
import thermometer from 'noto:thermometer';
import xRay from 'noto:x-ray';
import { pairSheet } from '../../component/line-matching';
import { room } from '../../look';
import words from './words';

/**
 * The order of the pairs is also the order of the clues in the hint, so a changed pair needs new
 * words.
 */
export default pairSheet({
  words,
  ground: room({ window: 'none', wall: '#d8f1ea', pattern: 'tiles', floor: '#cfe3e2' }),
  pairs: [
    [bone, xRay],
    [eye, glasses],
    [hotFace, thermometer],
    [dropOfBlood, adhesiveBandage],
  ],
});

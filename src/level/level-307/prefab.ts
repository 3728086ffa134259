/*
 * Builds a matching level about cause and effect, with the cause first in each pair and what
 * follows from it second.
 */
import cloudWithRain from 'noto:cloud-with-rain';
import hotFace from 'noto:hot-face';
import hotPepper from 'noto:hot-pepper';
import loudlyCryingFace from 'noto:loudly-crying-face';
import nightWithStars from 'noto:night-with-stars';
import onion from 'noto:onion';
import rainbow from 'noto:rainbow';
import sunrise from 'noto:sunrise';
import { pairSheet } from '../../component/line-matching';
import { kitchen } from '../../look';
import words from './words';

/**
 * Order within a pair carries the meaning here: the onion leads to the tears, the night to the
 * sunrise.
 */
export default pairSheet({
  words,
  ground: kitchen(),
  pairs: [
    [cloudWithRain, rainbow],
    [onion, loudlyCryingFace],
    [hotPepper, hotFace],
    [nightWithStars, sunrise],
  ],
});

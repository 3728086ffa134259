/*
 * Matches four homes with those who live in them, in a forest, through the line matching sheet.
 * The home comes first in each pair, as with the web and the spider.
 */
import bird from 'noto:bird';
import castle from 'noto:castle';
import derelictHouse from 'noto:derelict-house';
import emptyNest from 'noto:empty-nest';
import ghost from 'noto:ghost';
import prince from 'noto:prince';
import spider from 'noto:spider';
import spiderWeb from 'noto:spider-web';
import { pairSheet } from '../../component/line-matching';
import { forest } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: forest(),
  pairs: [
    [spiderWeb, spider],
    [derelictHouse, ghost],
    [castle, prince],
    [emptyNest, bird],
  ],
});

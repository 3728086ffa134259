/*
 * Builds a matching level that joins a vehicle to the thing it stops at or stops with.
 */
import anchor from 'noto:anchor';
import bus from 'noto:bus';
import busStop from 'noto:bus-stop';
import cow from 'noto:cow';
import ferry from 'noto:ferry';
import flyingSaucer from 'noto:flying-saucer';
import station from 'noto:station';
import train from 'noto:train';
import { pairSheet } from '../../component/line-matching';
import { street } from '../../look';
import words from './words';

/**
 * The last pair is the joke among the ordinary ones: the flying saucer stops for a cow.
 */
export default pairSheet({
  words,
  ground: street({ road: false, storeys: 1 }),
  pairs: [
    [bus, busStop],
    [train, station],
    [ferry, anchor],
    [flyingSaucer, cow],
  ],
});

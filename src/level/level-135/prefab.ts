/*
 * Sets up a sliding-piece board in a street, with vehicles as pieces.
 */
import busStop from 'noto:bus-stop';
import { StaysPut } from '../../component/action-utils';
import { rescue, skateboard } from '../../component/klotski';
import { picture, use } from '../../engine';
import { street } from '../../look';
import { vehicle } from './cars';
import words from './words';

/**
 * g stands directly behind mm and e crosses its row; e needs the three cells below, where a and b
 * are in the way.
 */
export default rescue({
  words,
  place: street({ horizon: -360, road: false }),
  layout: ['....ef', '....ef', 'gmm.e.', 'g.c.aa', '.dc...', '.dcbb.'],
  look: { ground: '#8e97a5', wall: '#dfe3e8', piece: vehicle },
  vehicle: skateboard('#ffb84d'),
  decor: [picture('stop', busStop, { x: 300, y: -455, width: 150, with: [use(StaysPut)] })],
});

/*
 * Describes a cow and three things to friskingWithTwo, which makes the whole level from that; no
 * rules of its own are added here.
 */
import bell from 'noto:bell';
import cow from 'noto:cow';
import glassOfMilk from 'noto:glass-of-milk';
import guitar from 'noto:guitar';
import { friskingWithTwo } from '../../component/frisking';
import { meadow } from '../../look';
import words from './words';

/**
 * Of the three things just the guitar sets a width; the others leave it to the component.
 */
export default friskingWithTwo({
  words,
  ground: meadow({ sky: '#ffe3c9', grass: '#9ccf73' }),
  suspect: { frame: cow, width: 580, y: -90 },
  things: [
    { frame: glassOfMilk, x: 140, y: -150 },
    { frame: bell, x: -150, y: 30 },
    { frame: guitar, x: 60, y: -108, width: 300 },
  ],
});

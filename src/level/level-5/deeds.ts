/*
 * Starting at -225, 200 to the right reaches -25, past OPEN; pulling up changes no x.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the picture is pulled up by 120': [shift('portrait', 0, 120), 'not won'],
  'the picture is pulled right by 200': [shift('portrait', 200), 'won'],
} satisfies Deeds;

/*
 * A shift of 230 and 60 is about 238 units long; the rules ask for at least 150 between grass and
 * man on release.
 */
import { type Deeds, shift } from '../deeds';

export default {
  'the grass is pulled 240 aside': [shift('grass', -230, -60), 'won'],
} satisfies Deeds;

/*
 * Builds a chain level about travel, going from the way through the vehicle to the thing one takes
 * along.
 */
import cloud from 'noto:cloud';
import locomotive from 'noto:locomotive';
import parachute from 'noto:parachute';
import railwayTrack from 'noto:railway-track';
import ringBuoy from 'noto:ring-buoy';
import sailboat from 'noto:sailboat';
import smallAirplane from 'noto:small-airplane';
import ticket from 'noto:ticket';
import waterWave from 'noto:water-wave';
import { chainSheet } from '../../component/line-matching';
import { beach } from '../../look';
import words from './words';

/**
 * Each column is one way to travel: index 1 runs from the wave over the sailboat to the ring buoy.
 */
export default chainSheet({
  words,
  ground: beach({ horizon: 60 }),
  rows: [
    [cloud, waterWave, railwayTrack],
    [smallAirplane, sailboat, locomotive],
    [parachute, ringBuoy, ticket],
  ],
});

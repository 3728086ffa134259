/*
 * Describes a birthday jigsaw: a windowless pink room with a cake and three party things, cut by
 * shards from seven pairs.
 */
import balloon from 'noto:balloon';
import birthdayCake from 'noto:birthday-cake';
import partyPopper from 'noto:party-popper';
import wrappedGift from 'noto:wrapped-gift';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper, room } from '../../look';
import words from './words';

/**
 * The cake spans x -100 to 100 and the gift 75 to 185. The gift is listed later, so it stands in
 * front of the cake's edge.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#f7dcc4', pattern: 'waves' }),
  scene: [
    room({ window: 'none', horizon: -90, wall: '#f9d1dc' }),
    picture('birthday-cake', birthdayCake, { x: 0, y: -80, width: 200 }),
    picture('balloon', balloon, { x: -130, y: 90, width: 110 }),
    picture('wrapped-gift', wrappedGift, { x: 130, y: -110, width: 110 }),
    picture('party-popper', partyPopper, { x: 120, y: 90, width: 100 }),
  ],
  cut: shards([14, 18], [50, 20], [86, 18], [30, 52], [72, 54], [20, 86], [68, 88]),
});

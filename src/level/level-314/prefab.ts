/*
 * Builds a matching level at night that brings each sleeper to its bed.
 */
import astronaut from 'noto:astronaut';
import blackBird from 'noto:black-bird';
import coffin from 'noto:coffin';
import fallenLeaf from 'noto:fallen-leaf';
import hedgehog from 'noto:hedgehog';
import nestWithEggs from 'noto:nest-with-eggs';
import rocket from 'noto:rocket';
import vampire from 'noto:vampire';
import { pairSheet } from '../../component/line-matching';
import { night } from '../../look';
import words from './words';

/**
 * The sleeper comes first and the place second, so the hedgehog goes to the fallen leaf and the
 * astronaut to the rocket.
 */
export default pairSheet({
  words,
  ground: night({ moon: false }),
  pairs: [
    [vampire, coffin],
    [blackBird, nestWithEggs],
    [hedgehog, fallenLeaf],
    [astronaut, rocket],
  ],
});

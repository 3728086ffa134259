/*
 * Builds a sheet of four pairs, each with the lost thing first and its owner second, such as
 * feather and owl. Swapping the two within one pair would mix things and owners.
 */
import deciduousTree from 'noto:deciduous-tree';
import ewe from 'noto:ewe';
import feather from 'noto:feather';
import mapleLeaf from 'noto:maple-leaf';
import owl from 'noto:owl';
import shark from 'noto:shark';
import tooth from 'noto:tooth';
import yarn from 'noto:yarn';
import { pairSheet } from '../../component/line-matching';
import { forest } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: forest({ light: '#fbe7c0' }),
  pairs: [
    [feather, owl],
    [tooth, shark],
    [yarn, ewe],
    [mapleLeaf, deciduousTree],
  ],
});

/*
 * Builds a bathroom sheet on which four animals are each matched with one present.
 */
import crocodile from 'noto:crocodile';
import ewe from 'noto:ewe';
import giraffe from 'noto:giraffe';
import gloves from 'noto:gloves';
import octopus from 'noto:octopus';
import razor from 'noto:razor';
import scarf from 'noto:scarf';
import toothbrush from 'noto:toothbrush';
import { pairSheet } from '../../component/line-matching';
import { bathroom } from '../../look';
import words from './words';

/**
 * The animal comes first in each pair and its present second: long neck, scarf.
 */
export default pairSheet({
  words,
  ground: bathroom(),
  pairs: [
    [giraffe, scarf],
    [octopus, gloves],
    [crocodile, toothbrush],
    [ewe, razor],
  ],
});

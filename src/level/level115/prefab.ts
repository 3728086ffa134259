/*
 * Builds a sheet of three animal families, each a chain that grows from the top row to the bottom
 * one.
 */
import blackCat from 'noto:black-cat';
import crocodile from 'noto:crocodile';
import dolphin from 'noto:dolphin';
import leopard from 'noto:leopard';
import tRex from 'noto:t-rex';
import tiger from 'noto:tiger';
import tropicalFish from 'noto:tropical-fish';
import whale from 'noto:whale';
import { chainSheet } from '../../component/line-matching';
import { lizard, paper } from '../../look';
import words from './words';

/**
 * Cats, reptiles and sea animals keep to their own columns: lizard, crocodile, T. rex.
 */
export default chainSheet({
  words,
  ground: paper({ colour: '#f6d9c0', pattern: 'waves' }),
  rows: [
    [blackCat, lizard(), tropicalFish],
    [leopard, crocodile, dolphin],
    [tiger, tRex, whale],
  ],
});

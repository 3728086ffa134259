/*
 * Sets out four pairs in a bedroom for the line matching sheet, which takes over all the play.
 * Each pair names the owner first and the lost thing second.
 */
import bone from 'noto:bone';
import hen from 'noto:chicken';
import dog from 'noto:dog';
import egg from 'noto:egg';
import highHeeledShoe from 'noto:high-heeled-shoe';
import mage from 'noto:mage';
import magicWand from 'noto:magic-wand';
import princess from 'noto:princess';
import { pairSheet } from '../../component/line-matching';
import { bedroom } from '../../look';
import words from './words';

export default pairSheet({
  words,
  ground: bedroom(),
  pairs: [
    [princess, highHeeledShoe],
    [mage, magicWand],
    [dog, bone],
    [hen, egg],
  ],
});

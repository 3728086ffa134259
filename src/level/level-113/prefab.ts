/*
 * Describes a line matching sheet that joins four things to what they came from, set in a
 * classroom.
 */
import beverageBox from 'noto:beverage-box';
import droplet from 'noto:droplet';
import evergreenTree from 'noto:evergreen-tree';
import ice from 'noto:ice';
import openBook from 'noto:open-book';
import rooster from 'noto:rooster';
import tRex from 'noto:t-rex';
import tangerine from 'noto:tangerine';
import { pairSheet } from '../../component/line-matching';
import { classroom } from '../../look';
import words from './words';

/**
 * Today's thing stands first and its origin second, as the prompt asks.
 */
export default pairSheet({
  words,
  ground: classroom({ wall: '#f6cdb8' }),
  pairs: [
    [rooster, tRex],
    [openBook, evergreenTree],
    [ice, droplet],
    [beverageBox, tangerine],
  ],
});

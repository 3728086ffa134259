/*
 * Tempts the player with a notice of a friend request, made of a title, a text and a time.
 */
import bustInSilhouette from 'noto:bust-in-silhouette';
import { handsOff, notice } from '../../component/sky-ladder';
import words from './words';

export default handsOff({
  words,
  sky: '#e6dcf5',

  temptation: [notice(bustInSilhouette, words.title.zh, words.text.zh, words.when.zh)],
});

/*
 * Tempts the player to answer a call, which is pictured on the screen and rings as well.
 */
import oldMan from 'noto:old-man';
import { handsOff, incomingCall } from '../../component/sky-ladder';
import { ring } from '../../sound';
import words from './words';

export default handsOff({
  words,
  sky: '#d9e9c9',
  isStop: true,
  actionAudio: ring,
  temptation: [incomingCall(oldMan, words.caller.zh, words.calling.zh)],
});

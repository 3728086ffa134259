/*
 * Makes a ringing telephone the temptation: incomingCall gets picture and texts, handsOff gets the
 * sound.
 */
import telephone from 'noto:telephone';
import { handsOff, incomingCall } from '../../component/sky-ladder';
import { ring } from '../../sound';
import words from './words';

export default handsOff({
  words,
  sky: '#e9e4f7',
  isStop: true,
  actionAudio: ring,
  temptation: [incomingCall(telephone, words.caller.zh, words.calling.zh)],
});

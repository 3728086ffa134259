/*
 * Configures a puzzle for 想 with two glyphs above a third.
 */
import thinkingFace from 'noto:thinking-face';
import { composed } from '../../component/character-composer';
import words from './words';

/**
 * The upper pair ends at y -6 and 心 starts at -8, so a gap of 2 remains.
 */
export default composed({
  words,
  character: '想',
  parts: [
    ['木', -25, 22, 50, 56],
    ['目', 26, 22, 46, 56],
    ['心', 0, -29, 100, 42],
  ],
  clue: thinkingFace,
  ground: '#d8dff2',
});

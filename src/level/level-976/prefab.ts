/*
 * Describes a jigsaw that shows a puzzle piece and a paintbrush, cut by shards.
 */
import paintbrush from 'noto:paintbrush';
import puzzlePiece from 'noto:puzzle-piece';
import { jigsaw, shards } from '../../component/jigsaw';
import { picture } from '../../engine';
import { paper } from '../../look';
import words from './words';

/**
 * Two papers are needed: ground is separate from the picture, while the one in the scene is the
 * picture's own backdrop.
 */
export default jigsaw({
  words,
  ground: paper({ colour: '#f3cfc6', pattern: 'waves' }),
  scene: [
    paper({ colour: '#ffd98a', pattern: 'dots' }),
    picture('puzzle-piece', puzzlePiece, { x: 0, y: 0, width: 260 }),
    picture('paintbrush', paintbrush, { x: 130, y: -120, width: 120 }),
  ],
  cut: shards([12, 12], [50, 16], [88, 14], [26, 50], [76, 48], [22, 88], [74, 86]),
});

import idea from 'noto:light-bulb';
import puzzled from 'noto:thinking-face';
import { label, type NodeData, type NodeValues, node, picture } from '../engine';
import { bigWords } from './lettering';

/** The game's own name, under a face that is about to get it. 560 wide, 380 high. */
export const logo = (values: NodeValues = {}): NodeData =>
  node('logo', { width: 560, height: 380, ...values }, [
    picture('face', puzzled, { width: 220, y: 60, angle: 8 }),
    picture('idea', idea, { width: 104, x: 118, y: 168, angle: -18 }),
    label('name', 'Quarzel3', { y: -110, ...bigWords(112) }),
  ]);

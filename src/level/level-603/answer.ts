/*
 * Lists the tap that solves the level, three tempting ones and a wrong one.
 */
import { tap } from '../../engine';

export default {
  solve: [tap('chameleon')],
  tempting: [tap('peacock'), tap('parrot'), tap('butterfly')],
  wrong: [tap({ x: -290, y: 130 })],
};

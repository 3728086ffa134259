/*
 * Hands four pairs and a street as background to pairSheet, which makes the whole level from them.
 */
import circus from 'noto:circus-tent';
import envelope from 'noto:envelope';
import goalNet from 'noto:goal-net';
import postbox from 'noto:postbox';
import rollOfPaper from 'noto:roll-of-paper';
import soccerBall from 'noto:soccer-ball';
import ticket from 'noto:ticket';
import toilet from 'noto:toilet';
import { pairSheet } from '../../component/line-matching';
import { street } from '../../look';
import words from './words';

/**
 * In each pair the thing comes first and the place it belongs to second, the order on which the
 * hint's question rests.
 */
export default pairSheet({
  words,
  ground: street({ road: false, storeys: 1 }),
  pairs: [
    [envelope, postbox],
    [soccerBall, goalNet],
    [rollOfPaper, toilet],
    [ticket, circus],
  ],
});

/*
 * Builds a matching level in a forest, where each pair brings together two things from one
 * well-known fairy tale.
 */
import crown from 'noto:crown';
import diyaLamp from 'noto:diya-lamp';
import frog from 'noto:frog';
import genie from 'noto:genie';
import mirror from 'noto:mirror';
import oldWoman from 'noto:old-woman';
import redApple from 'noto:red-apple';
import wolf from 'noto:wolf';
import { pairSheet } from '../../component/line-matching';
import { forest } from '../../look';
import words from './words';

/**
 * Wolf and grandmother stand for Little Red Riding Hood, apple and mirror for Snow White.
 */
export default pairSheet({
  words,
  ground: forest(),
  pairs: [
    [wolf, oldWoman],
    [frog, crown],
    [redApple, mirror],
    [genie, diyaLamp],
  ],
});

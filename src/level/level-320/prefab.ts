/*
 * Configures a matching puzzle about repairs, with three rows of three pictures handed to the
 * shared chain sheet.
 */
import bubbles from 'noto:bubbles';
import jeans from 'noto:jeans';
import nutAndBolt from 'noto:nut-and-bolt';
import sewingNeedle from 'noto:sewing-needle';
import thread from 'noto:thread';
import toolbox from 'noto:toolbox';
import tooth from 'noto:tooth';
import toothbrush from 'noto:toothbrush';
import wrench from 'noto:wrench';
import { chainSheet } from '../../component/line-matching';
import { room } from '../../look';
import words from './words';

/**
 * Each column read downward is one chain: jeans, needle, thread. Moving a picture within its row
 * therefore breaks two links.
 */
export default chainSheet({
  words,
  ground: room({ window: 'none' }),
  rows: [
    [jeans, tooth, nutAndBolt],
    [sewingNeedle, toothbrush, wrench],
    [thread, bubbles, toolbox],
  ],
});

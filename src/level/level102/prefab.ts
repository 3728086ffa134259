/*
 * Lays out one chain for each sense, column by column: eye, rainbow, framed picture; ear, trumpet,
 * megaphone; nose, rose, skunk. A card's place in its row decides which chain it belongs to.
 */
import ear from 'noto:ear';
import eye from 'noto:eye';
import framedPicture from 'noto:framed-picture';
import megaphone from 'noto:megaphone';
import nose from 'noto:nose';
import rainbow from 'noto:rainbow';
import rose from 'noto:rose';
import skunk from 'noto:skunk';
import trumpet from 'noto:trumpet';
import { chainSheet } from '../../component/line-matching';
import { room } from '../../look';
import words from './words';

export default chainSheet({
  words,
  ground: room({ wall: '#d9ecd0', window: 'none' }),
  rows: [
    [eye, ear, nose],
    [rainbow, trumpet, rose],
    [framedPicture, megaphone, skunk],
  ],
});

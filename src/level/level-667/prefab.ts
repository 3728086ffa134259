/*
 * Builds a board 5 across and 6 down, where the muted speaker is odd.
 */
import odd from 'noto:muted-speaker';
import same from 'noto:speaker-high-volume';
import { oddCards } from '../../component/odd-one-out';
import { stage } from '../../look';
import words from './words';

export default oddCards({ words, ground: stage(), same, odd, across: 5, down: 6 });

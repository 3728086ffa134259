/*
 * Lays out nine cards on a meadow, where a monkey covering its eyes hides among bare faces.
 */
import same from 'noto:monkey-face';
import odd from 'noto:see-no-evil-monkey';
import { oddCards } from '../../component/odd-one-out';
import { meadow } from '../../look';
import words from './words';

export default oddCards({ words, ground: meadow({ horizon: 200 }), same, odd, across: 3, down: 3 });

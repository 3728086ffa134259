import { numbered } from '../../config';
import words from './words';

/** What any adviser says now and then. */
export const dialog = numbered(words.dialog.map(({ zh }) => ({ weight: 1, dialog: zh })));

import { numbered, type Row } from '../../config';
import words from './words';

export interface DialogRow extends Row {
  weight: number;
  dialog: string;
}

/** What any adviser says now and then. */
export const dialog = numbered(words.dialog.map(({ zh }) => ({ weight: 1, dialog: zh })));

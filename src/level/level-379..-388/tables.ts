/*
 * Flattens the talks into two tables: one row per line of text, and one row per talk with its
 * steps, opening and names. Both take the zh texts.
 */
import { type ChatLibraryRow, type ChatModeRow, numbered, type Rows } from '../../config';
import { linesIn, talks } from './talks';

/** Options that call themselves a lie or the truth. Which one is right, the talk decides. */
const [LIES, TRUTHS] = [
  [6003, 6007, 8007, 10009, 10015, 10020],
  [6006, 8006, 10011, 10016, 10019],
];
const [LIE, TRUTH, NEITHER] = [0, 1, 2];

const tagOf = (line: number): number => (LIES.includes(line) ? LIE : TRUTHS.includes(line) ? TRUTH : NEITHER);

export const library: Rows<ChatLibraryRow> = numbered(
  talks.flatMap((talk) =>
    [...linesIn(talk)].map(([dialogID, { zh }]) => ({ dialogID, chatContent: zh, istrue: tagOf(dialogID) })),
  ),
);

/**
 * A talk's position sets its level: index 0 is -379, index 1 is -380, so reordering talks moves
 * them between levels.
 */
export const chats: Rows<ChatModeRow> = numbered(
  talks.map(({ goal, partner, faces, opening = [], steps, more = {} }, index) => ({
    levelID: -379 - index,
    target: goal.zh,
    dialog: { ...steps },
    startID: opening.length > 0 ? 0 : 1,
    startDialog: opening,
    playerReply: JSON.stringify(more),
    playerName: '我',
    NPCName: partner.zh,
    avatarName: faces.join('|'),
  })),
);

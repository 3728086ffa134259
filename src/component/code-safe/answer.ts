/*
 * Plays a code on the keypad as moves: an earlier entry is reset first, then each digit's key is
 * tapped in order, then confirm.
 */
import { type Hands, Label, type Move, type Node, tap } from '../../engine';

const placesOf = (hands: Hands): Node[] => hands.find('digits').children.map(({ children }) => children[0]);

/** Clears what somebody has typed there. */
const clear: Move = async (hands) => {
  const places = placesOf(hands);
  // Entries fill from the left, so an empty first place means nothing was typed.
  if (!places[0].get(Label).string) return;
  await tap('reset')(hands);
  for (const place of places) hands.writes(place, '');
};

/** Types a code, and confirms it. */
export const enter = (code: string): Move[] => [
  clear,
  ...[...code].map(
    (digit, index): Move =>
      async (hands) => {
        await tap(`keys/${digit}`)(hands);
        hands.writes(placesOf(hands)[index], digit);
      },
  ),
  tap('confirm'),
];

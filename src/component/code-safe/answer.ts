import { Label, type Move, tap } from '../../engine';

/** Clears what somebody has typed there. */
const clear: Move = async (hands) => {
  const [first] = hands.find('digits').children;
  if (first.children[0].get(Label).string) await tap('reset')(hands);
};

/** Types a code, and confirms it. */
export const enter = (code: string): Move[] => [
  clear,
  ...[...code].map((digit) => tap(`keys/${digit}`)),
  tap('confirm'),
];

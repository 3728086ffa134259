import { type Move, tap } from '../../engine';

/** Types a code, and confirms it. */
export const enter = (code: string): Move[] => [
  ...[...code].map((digit) => tap(`keys/${digit}`)),
  tap('confirm'),
];

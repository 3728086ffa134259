import { tap } from '../../engine';

const enter = (code: string) => [...[...code].map((digit) => tap(`keys/${digit}`)), tap('confirm')];

export default {
  solve: enter('953'),
  /** As it seems to stand in the picture. */
  tempting: enter('356'),
};

import sparkles from 'noto:sparkles';
import { picture, Sprite } from '../../engine';
import { barFilling, barGround, panel } from '../../look';

/** Tells on a card how far the work has come: `progBar` fills towards a sparkle. */
export function progressCard(y: number) {
  const filling = picture('filling', barFilling(420), { sprite: { kind: 'filled', fillRange: 0 } });
  const card = picture('progress', panel(560, 72), { y }, [
    picture('bar', barGround(420), { x: -40 }, [filling]),
    picture('goal', sparkles, { x: 218, y: 3, width: 64 }),
  ]);
  return { card, progBar: filling.get(Sprite) };
}

import type { Picture } from '../../engine/picture';
import { circle, drawn, line, oval, shape, symmetric } from '../shapes';

const INK = '#422b0d';

/** The empty disc of a Noto smiley. */
const DISC =
  '<radialGradient id="smiley" cx="64" cy="64" r="57" gradientUnits="userSpaceOnUse"><stop offset=".5" stop-color="#fde030"/><stop offset=".92" stop-color="#f7c02b"/><stop offset="1" stop-color="#f4a223"/></radialGradient>' +
  circle(64, 64, 57, 'url(#smiley)') +
  shape(
    'M111.9 30.8A57 57 0 0 1 120 61c0 16.9-6.1 31.2-17.6 41.4c-10.6 9.3-25 14.5-40.4 14.5c-18 0-37-7.3-48.2-22.9A57 57 0 0 0 64 121c32 0 57-25 57-57c0-12.7-3-24-9.1-33.2',
    '#eb8f00',
  );

const bothSides = symmetric(64);

/** What a face of one's own is made of, besides shapes drawn for it. */
export const features = {
  /** Open eyes. */
  eyes: bothSides(oval(45, 56, 8, 9.5, INK) + oval(43.5, 52.5, 2.4, 3, '#896024')),
  /** Eyes shut for joy. */
  joy: bothSides(line('M34 58Q43 43 52 58', INK, 6)),
  /** Eyes pressed shut, in pain or with laughter. */
  squeezed: bothSides(line('M33 45L52 55L33 66', INK, 6)),
  /** Brows of somebody who is sorry. */
  sorry: bothSides(line('M31 45Q40 42 48 34', INK, 4.5)),
  blush: bothSides(circle(27, 76, 10, 'rgba(255,90,70,.28)')),
  /** A tear under the left eye. */
  tear: shape('M38 70Q48 84 44 91Q38 98 32 91Q28 84 38 70Z', '#29b6f6') + oval(35.5, 88, 2.5, 4, '#9be0ff'),
  /** Tears that spurt to both sides. */
  spurts: bothSides(
    shape('M29 62Q3 66 1 82Q2 95 13 94Q23 92 24 78Z', '#29b6f6') + oval(8, 83, 3, 6, '#9be0ff'),
  ),
  /** Eyes shut in sleep. */
  asleep: line('M32 56Q43 67 54 56M74 56Q85 67 96 56', INK, 6),
  laugh:
    shape('M34 76Q64 84 94 76Q98 77 96 84Q88 109 64 109Q40 109 32 84Q30 77 34 76Z', INK) +
    shape('M37 79Q64 86 91 79L89 86Q64 93 39 86Z', '#ffffff') +
    shape('M48 103Q64 90 80 103Q64 111 48 103Z', '#ed7770'),
} as const;

/** A smiley with features of one's own, for faces that Noto lacks: its mouth belongs round (64, 86). */
export const smiley = (name: string, ...shapes: string[]): Picture => drawn(name, 128, 128, DISC, ...shapes);

/** Fast asleep, without the letters that rise from Noto's sleeper: hair and hats would cover half of them. */
export const asleep = smiley(
  'asleep',
  features.asleep,
  oval(64, 90, 13, 11, INK),
  oval(64, 94, 7, 5, '#ed7770'),
);

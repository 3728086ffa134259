import type { Picture, Point } from '../../engine';
import {
  at,
  box,
  circle,
  colours,
  drawn,
  inside,
  line,
  mirrored,
  oval,
  row,
  shade,
  shadow,
  shape,
  tint,
} from '../../look';

const WIDTH = 250;
const HEIGHT = 330;

/** Where the eyes are, from the middle of a monster's picture, y up. */
export const SOCKETS: readonly Point[] = [-50, 50].map((x) => ({ x, y: 47 }));
const SOCKET = 44;

interface Monster {
  name: string;
  skin: string;
  /** The colour of its eyes, and of the rims where they belong. */
  iris: string;
  /** What is on the head: drawn behind it and over it. */
  behind?: string;
  over?: string;
  clothes: string;
  mouth: string;
}

const head = 'M125 22C50 22 22 66 22 118C22 180 60 212 125 212C190 212 228 180 228 118C228 66 200 22 125 22Z';

const horn = shape('M60 50C30 40 18 14 26 2C40 8 66 16 84 34Z', '#fff1cf');

const looks = {
  zombie: {
    name: 'zombie',
    skin: '#a9d46f',
    iris: '#3f9b2f',
    over:
      shape(
        'M46 62C48 24 84 4 128 10C176 8 202 34 206 64L182 46L168 64L146 42L122 62L100 42L78 62L64 46Z',
        '#b0623f',
      ) + line('M176 78L212 92M184 72L178 92M198 78L192 98', '#6f9a45', 5),
    clothes: '#8a6fc0',
    mouth: line('M92 182Q125 204 158 182', '#4f7034', 7) + box(104, 187, 15, 14, colours.white, 3),
  },
  mummy: {
    name: 'mummy',
    skin: '#f4e6c8',
    iris: '#2f9fd8',
    over: inside(
      'mummy-head',
      shape(head, '#000'),
      line('M10 50Q125 76 240 34M10 180Q125 160 240 190M20 22L130 58M120 214L240 168', '#d9c59c', 6),
    ),
    clothes: '#e3d2ac',
    mouth: oval(125, 187, 19, 12, '#7b5a4c') + oval(125, 193, 12, 6, colours.pink),
  },
  fiend: {
    name: 'fiend',
    skin: '#f08a6c',
    iris: '#d8322f',
    behind: horn + mirrored(WIDTH / 2, horn),
    over: row(3, (i) => circle(98 + i * 27, 36 - (i % 2) * 4, 7, shade('#f08a6c'))),
    clothes: '#4d74b8',
    mouth:
      shape('M84 176Q125 190 166 176Q160 208 125 208Q90 208 84 176Z', '#7b2f3f') +
      shape('M92 179L104 194L114 182ZM136 182L146 194L158 179Z', colours.white),
  },
} satisfies Record<string, Monster>;

/** A dark hollow, with a rim in the colour of the eye that is missing. */
const socket = (x: number, { iris }: Monster): string =>
  circle(x, 118, SOCKET, iris) + circle(x, 118, SOCKET - 8, '#3b2a3f') + oval(x, 128, 24, 20, '#55405a');

const lid = (x: number, { skin }: Monster): string =>
  circle(x, 118, SOCKET - 4, tint(skin, 0.28)) + line(`M${x - 28} 120Q${x} 144 ${x + 28} 120`, '#4a2c3a', 7);

/** A friendly monster: with empty sockets, or with its eyes shut. */
export function monster(kind: keyof typeof looks, eye: 'missing' | 'shut' = 'missing'): Picture {
  const looked: Monster = looks[kind];
  const { name, skin, behind = '', over = '', clothes, mouth } = looked;
  const limb = (y: number, d: string, colour: string) => at(0, y, line(d, colour, 30));
  const arm = limb(0, 'M78 232Q44 238 34 268', shade(clothes)) + circle(33, 274, 17, skin);
  const leg = limb(0, 'M100 284V304', shade(skin)) + oval(95, 314, 24, 12, shade(skin));
  const eyes = [75, 175].map((x) => (eye === 'shut' ? lid : socket)(x, looked)).join('');
  return drawn(
    name,
    WIDTH,
    HEIGHT,
    shadow(125, 318, 84),
    behind,
    arm + mirrored(125, arm),
    leg + mirrored(125, leg),
    box(72, 190, 106, 108, clothes, 34),
    circle(125, 268, 6, tint(clothes, 0.5)),
    shape(head, skin),
    over,
    eyes,
    mouth,
  );
}

const lashes = line('M20 24L8 14M34 16L28 4M62 16L68 4M76 24L88 14', '#4a2c3a', 6);

/** A loose eye without its pupil. The mummy is a lady. */
export const eyeball = (kind: keyof typeof looks): Picture =>
  drawn(
    `${kind}-ball`,
    96,
    108,
    kind === 'mummy' ? lashes : '',
    circle(48, 58, 46, '#cfd6ea'),
    circle(48, 54, 46, '#ffffff'),
  );

/** It has its owner's colour, and the fiend's is a cat's. */
export const pupil = (kind: keyof typeof looks): Picture =>
  drawn(
    `${kind}-pupil`,
    52,
    52,
    circle(26, 26, 25, shade(looks[kind].iris)),
    circle(26, 26, 21, looks[kind].iris),
    kind === 'fiend' ? oval(26, 26, 7, 19, '#2d2430') : circle(26, 26, 12, '#2d2430'),
    circle(34, 17, 6, '#ffffff'),
  );

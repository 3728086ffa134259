/*
 * Draws a waving cow as a single picture, whose mood picks the eyes, the mouth and the pose of one
 * arm. Parts are painted in order, later ones over earlier ones, so the arms come before the body
 * and the horns before the face. One-sided parts are drawn once and mirrored about x = 170, the
 * middle of the 340 wide sheet.
 */
import type { Picture } from '../../engine';
import { circle, colours, drawn, line, mirrored, oval, shadow, shape } from '../../look';

const [WHITE, DIM, BROWN, PINK, HOOF] = ['#fdf8f2', '#e6dcd3', '#a9714b', '#ffc2a6', '#5b4438'];

type Mood = 'hopeful' | 'blinking' | 'glad';

const open = (x: number): string => oval(x, 118, 12, 16, '#3a2a2a') + circle(x + 4, 111, 4.5, colours.white);
/**
 * An arch, since y grows downwards: for x = 133 it runs from 120 to 146 at height 121 and is
 * pulled up towards 104.
 */
const closed = (x: number): string => line(`M${x - 13} 121Q${x} 104 ${x + 13} 121`, '#3a2a2a', 7);

/**
 * Hopeful and blinking share one mouth, so that switching between the two pictures moves nothing
 * but the eyes.
 */
const mouths: Record<Mood, string> = {
  hopeful: line('M150 196Q170 210 190 196', '#8c4a3c', 7),
  blinking: line('M150 196Q170 210 190 196', '#8c4a3c', 7),
  glad:
    shape('M142 190Q170 198 198 190Q194 226 170 226Q146 226 142 190Z', '#8c3b3b') +
    oval(170, 216, 14, 8, '#ff8a80'),
};

/** An arm with its hoof, from the right shoulder. */
const arm = (isUp: boolean): string => {
  const way = isUp ? 'M232 272Q282 262 296 206' : 'M228 276Q268 300 262 346';
  // The hoof has to sit at the end of the matching path above, so the two choices change together.
  const [x, y] = isUp ? [297, 196] : [262, 354];
  return line(way, DIM, 38) + circle(x, y, 22, HOOF);
};

const head = (mood: Mood): string => {
  // Glad uses the closed eyes as well; with the open mouth they read as laughing.
  const eye = mood === 'hopeful' ? open : closed;
  const ear =
    shape('M92 84Q40 54 22 90Q30 126 88 118Z', BROWN) + shape('M84 92Q52 74 38 92Q46 110 82 108Z', PINK);
  // The same ear in the pale colour: only the near one matches the brown patch on its side of the
  // face.
  const farEar =
    shape('M92 84Q40 54 22 90Q30 126 88 118Z', DIM) + shape('M84 92Q52 74 38 92Q46 110 82 108Z', PINK);
  const horn = shape('M112 62Q92 48 96 20Q122 26 138 52Z', colours.yellow);
  return (
    ear +
    mirrored(170, farEar) +
    horn +
    mirrored(170, horn) +
    shape(
      'M170 44C226 44 248 76 246 124C244 176 226 214 170 214C114 214 96 176 94 124C92 76 114 44 170 44Z',
      WHITE,
    ) +
    shape(
      'M162 44C116 46 92 76 94 124C95 146 100 160 108 166C140 160 160 130 152 92C150 74 156 56 162 44Z',
      BROWN,
    ) +
    oval(170, 184, 74, 48, '#f5a98b') +
    oval(170, 180, 74, 48, PINK) +
    oval(142, 166, 9, 7, '#8c4a3c') +
    oval(198, 166, 9, 7, '#8c4a3c') +
    eye(133) +
    eye(207) +
    mouths[mood]
  );
};

/** A cow on two legs, who waves. */
export const cow = (mood: Mood): Picture =>
  drawn(
    `cow-${mood}`,
    340,
    470,
    shadow(170, 456, 110),
    line('M132 400V440M208 400V440', DIM, 42),
    line('M126 448H138M202 448H214', HOOF, 30),
    arm(true),
    mirrored(170, arm(mood === 'glad')),
    shape(
      'M170 206C236 206 252 262 252 330C252 394 226 424 170 424C114 424 88 394 88 330C88 262 104 206 170 206Z',
      WHITE,
    ),
    shape('M214 246C252 262 254 340 250 358C226 362 206 338 210 308C212 286 200 262 214 246Z', BROWN),
    oval(166, 366, 46, 40, PINK),
    line('M112 236Q170 268 228 236', colours.red, 14),
    circle(170, 268, 21, '#d98b1f'),
    circle(170, 264, 21, colours.yellow),
    line('M160 268H180', '#8a5a33', 5),
    head(mood),
  );

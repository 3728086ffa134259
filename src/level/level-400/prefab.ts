import hen from 'noto:chicken';
import lion from 'noto:lion';
import pig from 'noto:pig-face';
import rabbit from 'noto:rabbit-face';
import { ball, drawLineLevel, solid } from '../../component/line-game';
import { ClipPlayer, clip, node, type Picture, picture, use } from '../../engine';
import { box, drawn, meadow, oval, placed, row, shade, shape } from '../../look';
import { Level_400 } from './level';
import words from './words';

const [GROUND, LEFT, RIGHT] = [-220, -40, 120];

const cliff = (name: string) =>
  drawn(
    name,
    420,
    600,
    box(0, 0, 420, 600, '#b98a64', 20),
    row(8, (i) => oval(60 + ((i * 137) % 320), 110 + i * 56, 34, 14, '#a87852')),
    box(0, 0, 420, 46, shade('#8fcf58'), 20) + box(0, 0, 420, 36, '#8fcf58', 18),
  );
const ground = (name: string, x: number) =>
  solid(name, { x, y: GROUND - 300, width: 420, height: 600 }, { friction: 0.1 }, [
    picture('look', cliff(name)),
  ]);

/** He has been waiting for somebody to fall in. */
const jaws = drawn(
  'jaws',
  260,
  260,
  placed(lion, 130, 130, 250),
  oval(130, 196, 52, 44, '#7a2630') + oval(130, 216, 32, 20, '#f08a8a'),
  row(2, (i) => shape(`M${96 + i * 54} 158l8 26l8 -26Z`, '#ffffff')) +
    row(2, (i) => shape(`M${100 + i * 46} 236l8 -22l8 22Z`, '#ffffff')),
);

const trot = clip(
  'trot',
  0.4,
  { look: { y: { 0: 0, 0.2: [12, 'sineOut'], 0.4: [0, 'sineIn'] }, angle: { 0: -6, 0.2: 6, 0.4: -6 } } },
  0,
);
const runner = (name: string, look: Picture, x: number) =>
  ball(
    name,
    { x, y: GROUND + 36, width: 68 },
    { type: 'dynamic', fixedRotation: true, friction: 0, density: 0.4 },
    [picture('look', look, { width: 84 })],
    [use(ClipPlayer, { clips: [trot] })],
  );
const characters = [runner('rabbit', rabbit, -70), runner('hen', hen, -150), runner('pig', pig, -230)];
const shore = node('shore', { x: RIGHT, y: GROUND });

export default drawLineLevel({
  words,
  scene: [
    meadow({ horizon: -80 }),
    picture(
      'pit',
      drawn(
        'pit',
        200,
        600,
        box(0, 0, 200, 600, '#5b3d2e'),
        box(0, 240, 200, 360, '#b98a64'),
        box(0, 240, 200, 12, '#a87852'),
      ),
      {
        x: (LEFT + RIGHT) / 2,
        y: GROUND - 306,
      },
    ),
    picture('jaws', jaws, { x: (LEFT + RIGHT) / 2, y: GROUND - 170, width: RIGHT - LEFT }),
    ground('near', LEFT - 210),
    ground('far', RIGHT + 210),
    ...characters,
    shore,
  ],
  watch: { x: -290, y: 250 },
  rules: [Level_400, { characters, shore }],
  lines: { bodyType: 'static', friction: 0 },
  mark: { x: 40, y: 140 },
});

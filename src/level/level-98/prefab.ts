/*
 * Shows a cool hero from outside and, under the glass, his silhouette with a mouse and a racing
 * heart. The hero and the silhouette share position, scale and pose, so that the two views
 * coincide; change them together. The heart is drawn at the same spot that consultation gets as
 * the place to find.
 */
import heart from 'noto:beating-heart';
import mouse from 'noto:mouse';
import cool from 'noto:smiling-face-with-sunglasses';
import { consultation, GLOW, Level_37, sheet } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, playing, use } from '../../engine';
import { colours, drawn, line, silhouette, stage, superhero } from '../../look';
import words from './words';

const hero = superhero('hero', { face: cool, arms: 'hips' }, { x: 0, y: -70, scale: 1.5 });
/** His heart isn't where it should be. */
const spot = { x: 40, y: -250, size: 64 };

const clips = [
  clip('waits', 1, {}),
  clip('relief', 0.6, { '.': { x: { 0: 0, 0.1: -8, 0.3: 8, 0.5: -8, 0.6: 0 } } }),
];
/**
 * The clips move this wrapper and not the hero, so the shake runs around x = 0 and leaves his own
 * placement alone.
 */
const patient = node('patient', { with: [use(Figure, { clips })] }, [hero]);

/**
 * Starts and ends at 0.8, so that one beat can follow another without a jump.
 */
const racing = clip(
  'racing',
  0.35,
  { '.': { scale: { 0: 0.8, 0.1: [1.15, 'sineOut'], 0.35: [0.8, 'sineIn'] } } },
  0,
);
/**
 * The middle stays empty: the two zigzags lie about 100 to either side, and the heart fits between
 * them.
 */
const shivers = drawn(
  'shivers',
  220,
  90,
  line('M20 10L6 30L20 50L6 80M200 10L214 30L200 50L214 80', colours.warm, 8),
);

const { scene, parts } = consultation({
  outside: [stage(), patient],
  inside: [
    sheet(),
    superhero(
      'shape',
      { face: silhouette(cool, GLOW), arms: 'hips' },
      { x: 0, y: -70, scale: 1.5, opacity: 90 },
    ),
    picture('mouse', mouse, { x: 0, y: 16, width: 70 }),
    picture('shivers', shivers, { x: 0, y: -245 }),
    picture('heart', heart, {
      ...spot,
      width: 80,
      with: [playing(racing)],
    }),
  ],
  spot,
  glass: { colour: colours.purple },
});

/**
 * The patient comes after the spread parts, so this Figure wins over an entry of the same name.
 */
export default level({
  words,
  scene,
  mark: { x: -200, y: -470 },
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

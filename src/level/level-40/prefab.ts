/*
 * Sets up a consultation with a shell on the beach: outside the patient hides, and through the
 * glass one sees the home within. Both views share PLACE, so the lens lines up with the shell. On
 * the win, the relief clip and the win clip have to agree on when the tenant leaves.
 */
import { consultation, Level_37, ouch } from '../../component/consultation';
import { level } from '../../component/level';
import { clip, Figure, node, picture, use } from '../../engine';
import { beach, colours } from '../../look';
import { BUMP, emptyHome, foot, home, outHead, shell } from './turtle';
import words from './words';

const PLACE = { x: -66, y: -190, scale: 0.82 };
/**
 * Scales the bump along with the home: -66 - 122 × 0.82 is about -166, and -190 + 62 × 0.82 about
 * -139.
 */
const spot = { x: PLACE.x + BUMP.x * PLACE.scale, y: PLACE.y + BUMP.y * PLACE.scale, size: 50 };

/** For so many seconds one sees whom it hurts, and where. Then he comes out. */
const SEEN = 1.2;
/** The moment of the win begins when the ring has been put round the spot: so much later. */
const RINGED = 0.3;
const away = { scale: { 0: 0 } };
/**
 * While waiting, the shell trembles in the last 0.4 of each 1.7. Relief holds head and feet at 0
 * until SEEN, and sets the angle to 0 so that no tilt is left over.
 */
const clips = [
  clip(
    'waits',
    1.7,
    {
      head: away,
      left: away,
      right: away,
      shell: { angle: { 0: 0, 1.3: 0, 1.4: 1.2, 1.5: -1.2, 1.6: 1.2, 1.7: 0 } },
    },
    0,
  ),
  clip('relief', SEEN + 0.5, {
    head: { scale: { [SEEN]: 0, [SEEN + 0.4]: [1, 'backOut'] } },
    left: { scale: { [SEEN]: 0, [SEEN + 0.3]: [1, 'backOut'] } },
    right: { scale: { [SEEN]: 0, [SEEN + 0.3]: [1, 'backOut'] } },
    shell: { y: { [SEEN]: 0, [SEEN + 0.4]: [26, 'backOut'] }, angle: { 0: 0 } },
  }),
];
/**
 * Head and feet come before the shell, so they grow out from behind it; their names are the keys
 * used in the clips.
 */
const patient = node('patient', { ...PLACE, with: [use(Figure, { clips })] }, [
  picture('left', foot, { x: -215, y: -186, scale: 0 }),
  picture('right', foot, { x: 215, y: -186, scale: 0 }),
  picture('head', outHead, { x: 304, y: -116, anchorX: 0, anchorY: 0.3, scale: 0 }),
  picture('shell', shell),
]);

const { scene, parts } = consultation({
  outside: [beach({ horizon: 40, palm: false }), patient],
  inside: [
    beach({ horizon: 40, palm: false, sky: '#7fb0cf' }),
    picture('home', home, PLACE),
    ouch(spot.x, spot.y - 2, 48),
  ],
  spot,
  glass: { colour: colours.green, y: -440 },
});

/**
 * The win clip starts 0.3 after relief, so its switch at 0.9 falls on relief's 1.2: the home
 * empties as the head appears.
 */
export default level({
  words,
  scene,
  mark: { x: -60, y: -480 },
  atTheWin: clip('out', SEEN - RINGED, {
    'glass/lens/seen/home': { frame: { [SEEN - RINGED]: emptyHome } },
    'glass/lens/seen/ouch': { active: { [SEEN - RINGED]: false } },
    ring: { active: { [SEEN - RINGED]: false } },
  }),
  rules: [Level_37, { ...parts, patient: patient.get(Figure) }],
});

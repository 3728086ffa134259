/*
 * Builds the scene of the fingerprint toy and hands its changing parts to `Level_553` by name.
 * Heights on the toy are counted from `TOY.y`, so body, screen lines, lamps and button move up or
 * down together. The lamps, the second screen line, the glow and the dark disc with its scanning
 * bar start inactive.
 */
import print from 'noto:fingerprint';
import { breath } from '../../component/breath';
import { level } from '../../component/level';
import { ClipPlayer, clip, Label, label, picture, use } from '../../engine';
import { colours, room, table } from '../../look';
import { tick } from '../../sound';
import { Level_553 } from './level';
import { button, device, glow, lamp, lens, pressed, scan } from './pictures';
import words from './words';

/** The middle of the toy. */
const TOY = { x: 0, y: -150 };
const BUTTON = { x: 0, y: TOY.y - 174 };
const LAMPS = TOY.y + 64;

const shown = { width: 430, color: '#a9f5c9' };
const explain = label('explain', words.ready.zh, { ...shown, y: TOY.y + 222, height: 66, size: 50 });
const explain1 = label('explain1', '', { ...shown, y: TOY.y + 190, height: 54, size: 38, active: false });

/**
 * The index ties text, colour and lamp together: 0 is yes, 1 maybe, 2 no, at x -170, 0 and 170.
 * Reorder one list and the others have to follow.
 */
const says = [words.yes, words.maybe, words.no];
const colour = [colours.fresh, colours.yellow, '#ff6b5e'];
const captions = says.map((text, index) =>
  label(`caption${index}`, text.zh, {
    x: (index - 1) * 170,
    y: LAMPS - 70,
    width: 160,
    height: 44,
    size: 34,
    color: colours.white,
  }),
);
const openArr = says.map((_, index) =>
  picture(`lamp${index}`, lamp(colour[index]), { x: (index - 1) * 170, y: LAMPS, active: false }),
);

/** A line of light goes up and down over the finger. */
const scans = clip(
  'scans',
  1.2,
  {
    'pressed/scan': {
      y: { 0: 70, 0.6: [-70, 'sineInOut'], 1.2: [70, 'sineInOut'] },
      scaleX: { 0: 0.7, 0.3: 1, 0.6: 0.7, 0.9: 1, 1.2: 0.7 },
    },
  },
  0,
);
/**
 * The clip finds the bar by the path `pressed/scan`, so both names and their nesting must stay. At
 * y 70 the disc is about 159 wide, and the bar, shrunk to 0.7 of 200, takes 140.
 */
const fingerprintShadow = picture('pressed', pressed, { active: false }, [picture('scan', scan)]);
const fingerprint = picture(
  'fingerprint',
  button,
  { ...BUTTON, with: [use(ClipPlayer, { clips: [scans] })] },
  [picture('print', print, { width: 160 }), fingerprintShadow],
);
/**
 * Listed before the button in the scene, so the button covers its middle and 50 units show on
 * either side.
 */
const light = picture('light', glow, { ...BUTTON, active: false });

export default level({
  words,
  scene: [
    room({ horizon: -330, wall: '#ffd0bd', floor: '#b5745a', window: 'none' }),
    picture('table', table(730, 170), { y: -592 }),
    ...([-1, 1] as const).map((side) =>
      picture(`lens${side}`, lens(side), {
        x: side * 120,
        y: TOY.y + 386,
        with: [breath(3 + side * 0.4, 0.05)],
      }),
    ),
    picture('toy', device, TOY),
    explain,
    explain1,
    ...captions,
    ...openArr,
    light,
    fingerprint,
  ],
  mark: { x: 230, y: -470 },
  rules: [
    Level_553,
    {
      fingerprint: fingerprint.get(ClipPlayer),
      explain: explain.get(Label),
      explain1: explain1.get(Label),
      openArr,
      fingerprintShadow,
      light,
      lampSound: tick,
    },
  ],
});

/*
 * Builds a level where a misted windscreen is wiped until the two passengers can be seen. The mist
 * is a `wiped` layer over the car, its `Daub` goes to `DaubGame`, and `meeting` plays at the win.
 */
import astonished from 'noto:astonished-face';
import suspicious from 'noto:face-with-monocle';
import { Daub, wiped } from '../../component/daub';
import { DaubGame, Uncover } from '../../component/daub-game';
import { level } from '../../component/level';
import { clip, picture, use } from '../../engine';
import { officer, street } from '../../look';
import { car, mist, PANE_OUTLINE } from './car';
import words from './words';

const CAR = { x: 50, y: -215 };

/**
 * The mist is 300 high and the car 600, so raising it by 150 puts both top edges at 85 and lays
 * the mist on the pane.
 */
const layer = wiped('mist', mist, { x: CAR.x, y: CAR.y + (car.height - mist.height) / 2 }, PANE_OUTLINE);

// Both have seen each other.
const meeting = clip('meeting', 0.9, {
  'officer/face': { frame: { 0: astonished } },
  officer: { y: { 0: 20, 0.15: [60, 'quadOut'], 0.3: [20, 'quadIn'] } },
  car: { angle: { 0: 0, 0.2: 1.5, 0.4: -1.5, 0.6: 1.5, 0.8: 0 } },
});

export default level({
  words,
  scene: [
    street({
      horizon: -90,
      storeys: 1,
      sky: '#c3cede',
      houses: ['#d9a58c', '#9fb7c9', '#c9a3b8', '#b7c79a'],
    }),
    officer('officer', { face: suspicious, arms: ['hips', 'chin'] }, { x: -245, y: 20, scale: 1.4 }),
    picture('car', car, CAR),
    layer,
  ],
  rules: [Uncover, { levelID: -551 }],
  atTheWin: meeting,
  with: [use(DaubGame, { daubs: [layer.get(Daub)] })],
  mark: { x: 215, y: 225 },
});

/*
 * Builds the tips with both of their faces: Unlock celebrates a mode that has opened, Lock tells
 * the condition and offers a video. Both start inactive, and the view shows one of them below the
 * shared picture of the mode. The buttons are silent because the view plays the click sound
 * itself.
 */
import { confettiBurst } from '../../component/cheer';
import { label, node, picture, RichText, Sprite, use } from '../../engine';
import { colours, lock, onButton, videoIcon } from '../../look';
import { Arrival } from '../after-win';
import shared from '../after-win/words';
import { closeButton, dialog, GameModeDisplay, pillButton } from '../widget';
import { UIGameModeUnlockTipsView } from './view';
import words from './words';

const HEIGHT = 760;
/**
 * The base height from which both faces place their buttons: btnGo at -280 + 50 = -230, the video
 * buttons at -280 + 24 = -256.
 */
const BUTTONS = -280;

const mode = node('ImgGameMode', { y: 150, with: [use(GameModeDisplay)] }, [
  node('ImgGameModeChild', { width: 360, height: 240, with: [use(Sprite)] }),
  label('lblGameModeTitle', '', { y: -156, width: 480, height: 60, size: 46 }),
]);

const unlocked = node('Unlock', { active: false }, [
  confettiBurst('burst', { y: 60 }, { spread: 150, speed: [500, 1100], count: 7 }),
  label('lblUnlockDesc', '', { y: -72, width: 520, height: 90, size: 64, color: colours.go }),
  pillButton(
    'btnGo',
    { width: 400, height: 116, text: shared.next.zh, size: 54, silent: true },
    { y: BUTTONS + 50, with: [use(Arrival, { after: 0.3, breath: 0.04 })] },
  ),
]);

/**
 * Functions, since the single button and the row each need nodes of their own.
 */
const film = (x: number) => picture('_img', videoIcon, { x, y: 4, width: 60 });
const text = (caption: string, x: number, width: number) =>
  label('lblVideo', caption, { x, y: 4, width, height: 64, size: 44, ...onButton });

/**
 * btnVideo and the row tt stand at the same height and are alternatives, of which the view shows
 * at most one. In the row the decline button ends at -158 + 120 = -38 and the video button begins
 * at 134 - 150 = -16, so 22 lie between them.
 */
const locked = node('Lock', { active: false }, [
  picture('imgLock', lock, { x: 176, y: 62, width: 84 }),
  node('lblDesc', { y: -116, with: [use(RichText, { fontSize: 38, horizontal: 'center' })] }),
  pillButton('btnVideo', { width: 400, height: 116, silent: true }, { y: BUTTONS + 24 }, [
    node('VideoButtonLayout', {}, [film(-132), text(words.openNow.zh, 34, 240)]),
  ]),
  node('tt', { y: BUTTONS + 24, active: false }, [
    pillButton(
      'btnVideo_tt',
      { width: 300, height: 108, silent: true },
      { x: 134, with: [use(Arrival, { from: 1, breath: 0.05 })] },
      [film(-100), text(words.openNow.zh, 30, 180)],
    ),
    pillButton(
      'btnClose_tt',
      { width: 240, height: 92, text: words.notInterested.zh, colour: colours.cool, silent: true },
      { x: -158 },
    ),
  ]),
]);

export default dialog(
  'UIGameModeUnlockTips',
  { view: use(UIGameModeUnlockTipsView), title: words.locked.zh, height: HEIGHT },
  [mode, unlocked, locked, closeButton(HEIGHT, { silent: true })],
);

/*
 * Checks the settings in a running game through taps, a reload, a change in storage and events.
 * The results are read from the knobs, the audio and the platform's settings. `open` has to come
 * first in a test, as it makes the game that is ended afterwards.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { audio, events, host } from '../../engine';
import { Manager, ResPath } from '../../frame';
import { Platform } from '../../platform';
import type { HostName } from '../../platform/doubles';
import { UISettingCtrl } from './ctrl';

let game: Game;
afterEach(() => game.end());

const open = (host: HostName = 'android') => {
  game = new Game(host);
  return game.open(ResPath.UISetting);
};

test('what is switched off stays off after a restart', async () => {
  const { dict } = await open();
  // Both settings are on by default, so both knobs stand on the right.
  expect([dict.swSound.x, dict.swVibrate.x]).toEqual([45, 45]);
  await game.tap(ResPath.UISetting, 'btnSound');
  await game.tap(ResPath.UISetting, 'btnVibrate');
  // A knob slides for 0.15 seconds after a tap; 0.3 lets it arrive.
  await game.run(0.3);
  expect([dict.swSound.x, dict.swVibrate.x]).toEqual([-45, -45]);
  // Set to true by hand, so that the false after the reload must come from the stored settings.
  audio.hasMusic = true;
  Platform.instance.setting.isVibrate = true;
  game.reload();
  await game.run(0.1);
  expect([audio.hasMusic, audio.hasEffects, Platform.instance.setting.isVibrate]).toEqual([
    false,
    false,
    false,
  ]);
  // The audio belongs to a module and outlives the game, so the sound is switched on again for the
  // tests that follow.
  UISettingCtrl.data.setIsSound(true);
  UISettingCtrl.instance.updateSetting();
});

test('what another page switches off is off here, also before the eyes of whoever has them open', async () => {
  const { dict } = await open();
  await UISettingCtrl.data.saveData();
  // Written past the game's own record, as another page would do it; 'onshow' then makes the game
  // take it over.
  host.storage.set('ls_vipra3_UISettingData', '{"isVibrate":true,"isSound":false,"isRemoveAd":false}');
  events.emit('onshow');
  expect([audio.hasMusic, dict.swSound.x, dict.swVibrate.x]).toEqual([false, -45, 45]);
});

test('outside the Chinese edition, iOS sells the removal of advertisements once', async () => {
  const { dict } = await open('ios');
  const offers = () => ['gouw', 'btnBuy', 'btnRestore', 'btnIsBuy'].filter((name) => dict[name].active);
  // `active` is a node's own flag, so btnBuy can be in the list although its parent is hidden.
  // Only the parent counts here.
  expect(offers()).not.toContain('gouw');
  vi.spyOn(Platform.instance, 'getIsCN').mockReturnValue(false);
  UISettingCtrl.data.setIsRestore(true);
  events.emit(ResPath.UISetting);
  expect(offers()).toEqual(['gouw', 'btnRestore']);
  // The controller and the view both listen to this: the purchase must be in the record by the
  // time the view redraws.
  events.emit('buy-removeAdSuc');
  expect(offers()).toEqual(['gouw', 'btnIsBuy']);
});

test('they go with a level that is won meanwhile', async () => {
  await open();
  await game.run(0.5);
  events.emit('game_success1');
  await game.run(0.5);
  expect(Manager.UI.isOpen(ResPath.UISetting)).toBe(false);
});

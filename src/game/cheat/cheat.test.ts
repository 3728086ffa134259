/*
 * Drives the cheat panel the way a tester does: a Game is started, the view opened and its buttons
 * tapped by node name. Results are read from the player's record, from a stub in place of the idle
 * mode, and from the logged float texts. Both tests share one game variable, which is ended after
 * each.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Game } from '../../../test/game';
import { Cfg } from '../../config';
import { Label } from '../../engine';
import { Data, ResPath } from '../../frame';
import { Language } from '../../language';
import { GameData } from '../record';
import { InputField } from './inputField';

let game: Game;
// Language and Data.allData outlive a game, so the switch to English and the idle stub would leak
// into the next test.
afterEach(() => {
  Language.instance.lan = 'zh';
  Data.allData.delete('IdleGameData');
  game.end();
});

const press = async (...names: string[]) => {
  for (const name of names) await game.tap(ResPath.UICheatView, name);
};
const toasts = () =>
  game.log
    .filter(({ name }) => name === ResPath.UIFloatText)
    .map(({ args }) => (args[0] as { text: string }).text);

test('testers open levels, take coins and stamina, and change the language', async () => {
  game = new Game('android', { record: { power: 3 } });
  const { dict } = await game.open(ResPath.UICheatView);
  await press('btnOpenAllLevel', 'btnKey1', 'btnAddPower', 'btnChangeLanguage');
  const player = GameData.instance;
  // The stamina is the 3 of the record plus the 100 of one tap.
  expect([player.getTopLevel(), player.getKey(), player.getPower()]).toEqual([
    Cfg.LevelMap1001.count - 1,
    50,
    103,
  ]);
  expect(dict.lblLanguage.get(Label).source).toBe('语言: 英文');
});

test('the idle mode is changed only while it runs, and only where it knows the id', async () => {
  game = new Game('android');
  const { dict } = await game.open(ResPath.UICheatView);
  // Tapped before the stub exists, this yields the first toast.
  await press('btnSetAdviserLevel');
  const idle = { setOfficeLevelByID: vi.fn(), setOfficeCanUnlock: vi.fn(), addIdleGold: vi.fn() };
  Data.allData.set('IdleGameData', idle as unknown as Data);
  await press('btnSetOfficeCanUnlock');
  // With nothing written, the id falls back to 2 and the value to 1, which becomes true.
  expect(idle.setOfficeCanUnlock).toHaveBeenCalledWith(2, true);
  const write = (id: string, value: string) => {
    dict.eID.get(InputField).string = id;
    dict.eValue.get(InputField).string = value;
  };
  write('3', '4');
  await press('btnSetGold');
  expect(idle.addIdleGold).toHaveBeenCalledWith(expect.objectContaining({ _num: 3, _unit: 4 }));
  // Offices end at 8, so 9 is refused before the mode is called.
  write('9', '1');
  await press('btnSetOfficeLevel');
  expect(idle.setOfficeLevelByID).not.toHaveBeenCalled();
  expect(toasts()).toEqual(['放置玩法没有开启', '设置办公室可解锁', '没有这个编号']);
});

import { afterEach, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { ResPath } from '../../frame';

let game: Game;
afterEach(() => game.end());

test.each([
  [false, true, '添加桌面图标成功'],
  [false, false, '添加桌面图标失败'],
])('a shortcut on the desktop: %s before, %s after', async (before, after, told) => {
  game = new Game('oppo');
  game.host.answers.hasShortcutInstalled = before;
  const { dict } = await game.open(ResPath.UIOppoAddDesktopIcon);
  expect(dict.btnAddDesktopIcon.active).toBe(true);
  await game.tap(ResPath.UIOppoAddDesktopIcon, 'btnAddDesktopIcon');
  game.host.answers.hasShortcutInstalled = after;
  await game.run(1.5);
  const toasts = game.log.filter(({ name }) => name === ResPath.UIFloatText);
  expect(toasts.map(({ args }) => (args[0] as { text: string }).text)).toEqual([told]);
  expect(dict.btnAddDesktopIcon.active).toBe(!after);
});

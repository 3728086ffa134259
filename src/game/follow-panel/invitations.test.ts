/*
 * Opens the invitation on two simulated hosts and reads its labels by node name. The first test
 * checks the Douyin texts, the second plays two trips to the Kuaishou account and back.
 */
import { afterEach, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import { Label } from '../../engine';
import { ResPath, type View } from '../../frame';
import type { KuaishouDouble } from '../../platform/doubles/kuaishou';

let game: Game;
afterEach(() => game.end());

const text = ({ dict }: View, name: string) => dict[name].get(Label).string;

test('each host invites to its own account', async () => {
  game = new Game('tt');
  const panel = await game.open(ResPath.UIFollowPanel);
  expect(['titleLabel', 'tipTextLabel', 'tipTextLabel2', 'btnText'].map((name) => text(panel, name))).toEqual(
    ['关注抖音号', '关注官方抖音号\n获取最新动态', '', '前往'],
  );
});

test('who follows on Kuaishou is not asked again', async () => {
  game = new Game('ks');
  await game.open(ResPath.UIFollow);
  await game.open(ResPath.UIFollowPanel);
  expect(text(game.view(ResPath.UIFollowPanel), 'titleLabel')).toBe('关注快手号');
  // One trip: the host's answer is set before the tap, then the player comes back and a second
  // passes for the callback to take effect.
  const visit = async (hasFollow: boolean) => {
    game.host.answers.checkFollowState = { errorCode: 1, hasFollow };
    await game.tap(ResPath.UIFollowPanel, 'btnConfirm');
    (game.host as KuaishouDouble).comeBack();
    await game.run(1);
    return [ResPath.UIFollow, ResPath.UIFollowPanel].map((path) => game.isOpen(path));
  };
  // Coming back without having followed leaves the badge and the panel open; only a confirmed
  // follow closes both.
  expect(await visit(false)).toEqual([true, true]);
  expect(await visit(true)).toEqual([false, false]);
});

/*
 * Runs the gallery inside a whole game whose record is set beforehand: fans 1 and 10 are there,
 * and fan 1 is on stage. The tests call the cells' handlers directly and compare the cells' flags
 * and nodes with the record. Each test opens the gallery itself, because the game is made anew
 * before it and ended after it.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Game } from '../../../test/game';
import type { Node } from '../../engine';
import { ResPath } from '../../frame';
import type { UIItemInfoTipsView } from '../item-info-tips/view';
import { GameData } from '../record';
import { UIRoleScrollSubItem } from './cell';
import type { UIRoleView } from './view';

let game: Game;
let gallery: UIRoleView;

// The fans' pictures load in real time, which the game's own would outrun.
beforeAll(() => import('../fans/pictures'));
beforeEach(() => {
  game = new Game('android', {
    record: { fansRole: { 1: 1, 10: 1 }, fansPlaceIDs: [1], fansRecruitList: [2] },
  });
});
afterEach(() => game.end());

const cells = () => gallery.itemLayer!.getComponentsInChildren(UIRoleScrollSubItem);
const cellOf = (id: number) => cells().find(({ itemData }) => itemData!.id === id)!;
const seen = (...nodes: (Node | null)[]) => nodes.map((node) => node!.activeInHierarchy);

test('seventeen fans stand in three groups; those who still wait are shadows', async () => {
  gallery = await game.open(ResPath.UIRole);
  // 6 + 5 + 6 makes the seventeen; the outer list is one entry for each group, in the order of
  // displayType.
  expect(gallery.itemLayer!.children.map((group) => group.child('itemLayer')!.children.length)).toEqual([
    6, 5, 6,
  ]);
  expect(
    cells()
      .filter(({ isUnlock }) => isUnlock)
      .map(({ itemData }) => itemData!.id),
  ).toEqual([1, 10]);
  expect(cellOf(1).isChoose).toBe(true);
  const { lockNormalNode, lockVideoNode } = cellOf(2);
  // Fan 2 isn't won by level, so the video sign shows and the plain note doesn't.
  expect(seen(lockNormalNode, lockVideoNode)).toEqual([false, true]);
  expect(gallery.dict.lblNextFansDesc.active).toBe(false);
});

test('a tick puts a fan on stage, where fifteen have room', async () => {
  gallery = await game.open(ResPath.UIRole);
  const player = GameData.instance;
  cellOf(10).onCheckBoxClick();
  expect(player._vo.fansPlaceIDs).toEqual([1, 10]);
  // Fan 1 came on stage through the record, so this click takes it off.
  cellOf(1).onCheckBoxClick();
  expect(player._vo.fansPlaceIDs).toEqual([10]);
  // Places are counted by entries, not by different fans: fifteen times fan 3 fills the stage.
  player._vo.fansPlaceIDs = Array.from({ length: 15 }, () => 3);
  // Fan 1 has been off stage since the click before, so this would be the sixteenth and is
  // refused.
  cellOf(1).onCheckBoxClick();
  expect(player.getFansPlaceLen()).toBe(15);
  expect(cellOf(1).isChoose).toBe(false);
});

test.each([
  ['watched', true],
  ['closed early', false],
] as const)('a video that was %s brings a fan: %s', async (course, isThere) => {
  game.host.playVideo = () => course;
  gallery = await game.open(ResPath.UIRole);
  cellOf(7).onBtnShowItemInfoClick();
  await game.until(() => game.isOpen(ResPath.UIItemInfoTips));
  const popup = game.view(ResPath.UIItemInfoTips) as UIItemInfoTipsView;
  expect(seen(popup.getPage, popup.recruitPage, popup.videoPage)).toEqual([false, false, true]);
  popup.onBtnVideoUnlock();
  await game.run(1);
  expect(seen(popup.getPage, popup.videoPage)).toEqual([isThere, !isThere]);
  expect(cellOf(7).isUnlock).toBe(isThere);
  // A fan won by video goes on stage at once: 7 joins 1.
  expect(GameData.instance._vo.fansPlaceIDs).toEqual(isThere ? [1, 7] : [1]);
});

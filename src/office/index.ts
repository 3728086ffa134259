/**
 * The idle office: a game of its own inside the game. Advisers earn gold order by order, are trained, and move
 * from a garage into ever grander offices; gold grows while the player is away. Nothing else imports this room:
 * a build with the setting `VITE_OFFICE` opens it from the launch.
 *
 * | | |
 * | --- | --- |
 * | `tables/` | advisers, milestones, offices, items, rivals, the steps of the guide, and all their names |
 * | `model/` | the economy, one class above the other: gold, advisers, offices, and in `idleGameData.ts` the passing of time |
 * | `home/` | the map of the levels, which hands out advisers, offices and luck for puzzles solved |
 * | `idle-game/` | the office itself; its controller pays what was earned in the player's absence |
 * | `idle-common/` | the bar over all pages: gold above, tabs below |
 * | `adviser/`, `aim/`, `office/`, `rank/` | the pages: advisers, their milestones, offices, the list of the rich |
 * | `offline-reward/`, `item-reward/`, `global-mult-tips/` | the popups |
 * | `guide/` | Mr Clever, who leads a newcomer through it all |
 * | `parts.ts`, `officeView.ts`, `selectView.ts`, `openedVO.ts`, `item.ts` | what the screens share |
 * | `art/` | everybody and everything, drawn |
 *
 * Each screen's folder has its controller with the record in `ctrl.ts`, its layout in `prefab.ts`, what it does in `view.ts`.
 */
import './screens';
import { UIAdviserCtrl } from './adviser/ctrl';
import { UIAimCtrl } from './aim/ctrl';
import { UIGlobalMultTipsCtrl } from './global-mult-tips/ctrl';
import { UIGuideCtrl } from './guide/ctrl';
import { UIHomeCtrl } from './home/ctrl';
import { UIIdleGameCommonCtrl } from './idle-common/ctrl';
import { IdleGameCtrl } from './idle-game/ctrl';
import { UIItemRewardCtrl } from './item-reward/ctrl';
import { UIOfficeCtrl } from './office/ctrl';
import { UIOfflineRewardCtrl } from './offline-reward/ctrl';
import { UIRankCtrl } from './rank/ctrl';

/** In the order in which they come up: the economy before all that read it, the guide last, as the others hear it. */
export const officeControllers = [
  IdleGameCtrl,
  UIRankCtrl,
  UIAdviserCtrl,
  UIAimCtrl,
  UIOfficeCtrl,
  UIOfflineRewardCtrl,
  UIItemRewardCtrl,
  UIGlobalMultTipsCtrl,
  UIIdleGameCommonCtrl,
  UIHomeCtrl,
  UIGuideCtrl,
];

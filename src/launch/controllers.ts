/*
 * Gathers the controller classes that the screens' folders export and brings them into one fixed
 * order. The list and the folders are held against each other in both directions while the module
 * loads: an exported name ending in `Ctrl` that has no place throws, and so does a place without a
 * class. So a new controller needs its entry in `order` before the game can start.
 */
import { type Ctrl, FloatTextCtrl } from '../frame';

type CtrlClass = new () => Ctrl;

/** The controllers of all screens, in the order in which they come up and hear events. */
const order = [
  'LevelGameCtrl',
  'UITipsCtrl',
  'UIResultCtrl',
  'UISkipCtrl',
  'UICheatCtrl',
  'FloatTextCtrl',
  'UIEffectCtrl',
  'UIGameModeUnlockTipsCtrl',
  'UISettingCtrl',
  'PowerCtrl',
  'UILevelVideoTipCtrl',
  'UIPowerNoEnoughCtrl',
  'UIChallengeLevelConfirmCtrl',
  'UIChallengeLevelCtrl',
  'AddDesktopIconCtrl',
  'UIShareQqCtrl',
  'UILevelSelectCtrl',
  'UIAddKeyCtrl',
  'UIFollowCtrl',
  'UIFollowPanelCtrl',
  'UIGetFansCtrl',
  'UIRoleCtrl',
  'UIItemInfoTipsCtrl',
  'UICurrencyCtrl',
  'UIHomeBtnCtrl',
  'UIRoleInfoCtrl',
  'UIResultView_ttCtrl',
  'UIBeforeVideoTipCtrl',
  'UIGameModeSelectCtrl',
  'UIOppoResultCtrl',
  'UIGiveUpCurrentLevelCtrl',
  'UIPigResultCtrl',
  'UIPigRewardCtrl',
];

/** Each screen's folder has its controller in `ctrl.ts`. */
const modules = import.meta.glob<Record<string, unknown>>('../game/*/ctrl.ts', { eager: true });

/**
 * Exports are keyed by their bare names, so of two modules that export the same name the later one
 * wins.
 */
const known: Record<string, unknown> = Object.assign({ FloatTextCtrl }, ...Object.values(modules));

const isCtrl = (name: string) => name.endsWith('Ctrl');
const unlisted = Object.keys(known).filter((name) => isCtrl(name) && !order.includes(name));
if (unlisted.length > 0) throw new Error(`No place in the order of controllers: ${unlisted.join(', ')}.`);

export const controllers = order.map((name) => {
  const found = known[name];
  if (!found) throw new Error(`No screen's folder has a ${name}.`);
  return found as CtrlClass;
});

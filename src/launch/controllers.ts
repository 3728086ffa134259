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

const known: Record<string, unknown> = Object.assign({ FloatTextCtrl }, ...Object.values(modules));

export const controllers = order.flatMap((name) => (known[name] ? [known[name] as CtrlClass] : []));

import { audio, events, host } from '../../engine';
import { PlatformConfig } from '../config';
import { Overlay } from '../overlay';
import { RewardedVideo } from '../rewardedVideo';
import { settings } from '../settings';
import { VideoPlayer } from '../videoPlayer';
import { callStatic } from './shellCall';

const TEXT = '(Ljava/lang/String;)V';
const TWO_TEXTS = '(Ljava/lang/String;Ljava/lang/String;)V';
const NOTHING = '()V';

const tag = '[AndroidSDK]';

/** Milliseconds after which a word about a rewarded video acts. */
const REPLY_DELAY = 100;

/** Runs in a later turn of the game loop, never inside the shell's call. */
const later = (call: () => void, milliseconds = 0) => void host.setTimeout(call, milliseconds);

/** The wire to the Android shell: static methods there, global callbacks here. */
export const AndroidBridge = {
  defaultClass: settings.androidActivity,
  /** A video was asked for and the game has not come back to the foreground since. */
  isRewardVideo: false,
  /** The shell has told that the present video was played to its end. */
  isGetReward: false,
  onRewardFaiFunc: () => {},

  send(method: string, signature = NOTHING, ...values: unknown[]): void {
    callStatic(AndroidBridge.defaultClass, method, signature, ...values);
  },

  sendText: (method: string, text: string): void => AndroidBridge.send(method, TEXT, text),

  /** Counts an event in the shell's analytics. */
  sendMsg(event: string, value: string | number): void {
    AndroidBridge.send('sendMsg', TWO_TEXTS, event, String(value));
  },

  initSDK(): void {
    player = VideoPlayer.ofShell();
    host.globals.unionSdkCallback = unionSdkCallback;
    host.globals.onVideoCallBack = onVideoCallBack;
    host.globals.onFullAdCallBack = onFullAdCallBack;
    host.globals.onBtnPrivacy = () => later(() => events.emit('BtnPrivacyClick'));
    interstitial = null;
    hearMessages(player.isExpecting ? AndroidBridge.onRewardAdCallBack : AndroidBridge.onFullAdCallBack);
  },

  /** Settles by whichever way the shell answers first: its handlers, a message, or a code. */
  showRewardVideo(): Promise<void> {
    AndroidBridge.onRewardFaiFunc();
    if (!AndroidBridge.isRewardVideo) AndroidBridge.sendMsg('TotalADS_click', 1);
    AndroidBridge.isRewardVideo = true;
    AndroidBridge.isGetReward = false;
    AndroidBridge.sendText('showVideo', PlatformConfig.getAppConfig().adConfig.rewardAd);
    const video = player.expect(new RewardedVideo());
    AndroidBridge.onRewardFaiFunc = video.fail;
    if (!interstitial) hearMessages(AndroidBridge.onRewardAdCallBack);
    return video.done;
  },

  onRewardAdCallBack(message: string): void {
    if (message === 'insetVideoSuccess') AndroidBridge.onFullAdCallBack(message);
    if (message === 'rewardVideoSuccess') {
      hearMessages(AndroidBridge.onRewardAdCallBack);
      player.begin();
    }
    if (message === 'adCompleted') player.end(true, REPLY_DELAY);
    if (message === 'adSkipped' || message === 'adsVideoFail') player.end(false, REPLY_DELAY);
    note(message);
  },

  showFullAd(): void {
    AndroidBridge.sendMsg('ad_success_video_count', 1);
    AndroidBridge.sendText('showInsert', PlatformConfig.getAppConfig().adConfig.fullAd);
    hearMessages(AndroidBridge.onFullAdCallBack);
  },

  onFullAdCallBack(message: string): void {
    fullAdReplies[message]?.();
  },
};

/** Messages are about what has begun last, or else about what was asked for last. */
const hearMessages = (reply: (message: string) => void) => {
  host.globals.iOSSendMsg = reply;
};

const resumeSound = () => audio.resumeAll(AndroidBridge);

/** The shell plays all videos, and tells of them in three ways. */
let player = new VideoPlayer(true);

/** The interstitial that is on. */
let interstitial: Overlay | null = null;

const beginInterstitial = () => {
  hearMessages(AndroidBridge.onFullAdCallBack);
  interstitial?.fail();
  interstitial = new Overlay(() => {
    interstitial = null;
    resumeSound();
  });
  audio.pauseAll(AndroidBridge);
};
const endInterstitial = () => {
  interstitial?.fail();
  resumeSound();
  // A video may have been asked for meanwhile.
  hearMessages(AndroidBridge.onRewardAdCallBack);
  player.expectEcho();
};
const say = (text: string) => host.log('log', text);

/** How the shell tells of a rewarded video. */
const rewardReplies: Record<string, () => void> = {
  adCompleted() {
    say(`${tag}视频观看完毕`);
    AndroidBridge.sendMsg('TotalADS_end', 1);
  },
  adSkipped() {
    say(`${tag}中途关闭广告`);
  },
  adsVideoFail() {
    say(`${tag}视频正在加载中，请稍后`);
    say('[AndroidAdCtrler][rewardCallBack][adsVideoFail]');
  },
  rewardVideoSuccess() {
    say('[AndroidAdCtrler][rewardCallBack][rewardVideoSuccess]');
    AndroidBridge.sendMsg('TotalADS_play', 1);
  },
};

const note = (message: string) => later(() => rewardReplies[message]?.(), REPLY_DELAY);

/** Each video is judged by its own completion, however it ends. */
function endVideo(otherwise: string): void {
  if (AndroidBridge.isGetReward) {
    player.leave();
    note('adCompleted');
  } else AndroidBridge.onRewardAdCallBack(otherwise);
  AndroidBridge.isGetReward = false;
}

const fullAdReplies: Record<string, () => void> = {
  rewardVideoSuccess: () => AndroidBridge.onRewardAdCallBack('rewardVideoSuccess'),
  adCompleted() {
    say('[AndroidAdCtrler][insertCallBack][adCompleted]');
    endInterstitial();
  },
  adSkipped() {
    say('[AndroidAdCtrler][insertCallBack][adSkipped]');
    say('中途播放');
    endInterstitial();
  },
  adsVideoFail() {
    say('[AndroidAdCtrler][insertCallBack][adsVideoFail]');
    resumeSound();
    player.end(false, REPLY_DELAY);
  },
  insetVideoSuccess() {
    say('[AndroidAdCtrler][insertCallBack][insetVideoSuccess]');
    beginInterstitial();
  },
};

const unionSdkCallback = {
  onRequestPermissionsSuccess() {
    say(`${tag}权限获取成功----`);
    AndroidBridge.isRewardVideo = false;
  },
  onRequestPermissionsFail: () => say(`${tag}权限获取失败----`),
  onRequestFailAndNeverAsk: () => say(`${tag}权限获取失败且用户点选不再询问----`),
  onPrivacyAccept: () => say(`${tag}同意隐私协议----`),
  onPrivacyReject: () => say(`${tag}拒绝隐私协议----`),
  onRewardVideoComplete() {
    say(`${tag}激励视频播放完成----`);
    AndroidBridge.isGetReward = true;
    player.reward(REPLY_DELAY);
  },
  onRewardVideoClose() {
    host.log('log', `${tag}激励视频关闭 是否发放奖励----`, AndroidBridge.isGetReward);
    endVideo('adSkipped');
  },
  onRewardVideoFail() {
    say(`${tag}激励视频播放失败----`);
    endVideo('adsVideoFail');
  },
  onInterstitialShow() {
    say(`${tag}插屏展示----`);
    beginInterstitial();
  },
  onInterstitialClose() {
    say(`${tag}插屏跳过----`);
    endInterstitial();
  },
  onFeedRenderSuccess: () => say(`${tag}信息流渲染成功----`),
  onFeedRenderFail: () => say(`${tag}信息流渲染失败----`),
  onSplashShow: () => say(`${tag}onSplashShow----`),
  onSplashClose: () => say(`${tag}onSplashClose----`),
  onUnionSdkInitSuccess: () => say(`${tag}聚合sdk初始化成功----`),
};

/** 1: played to the end; 0: not. */
const onVideoCallBack = (code: number) =>
  later(() => {
    AndroidBridge.isRewardVideo = false;
    if (code === 0) player.end(false);
    if (code !== 1) return;
    player.end(true);
    AndroidBridge.sendMsg('TotalADS_end', 1);
  });

const onFullAdCallBack = (code: number) =>
  later(() => {
    if (code === 2) AndroidBridge.sendMsg('out_video_count', 1);
  });

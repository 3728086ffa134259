/*
 * Passes the login to `quickLogin` and refuses every rewarded video; whatever isn't overridden
 * here behaves as in `BaseSDK`.
 */
import { host } from '../../engine';
import { refused } from '../promises';
import { BaseSDK } from './baseSdk';
import { quickLogin } from './quickGame';

/** vivo offers a login and no advertisements. */
export class VIVO extends BaseSDK {
  override hasVideos = false;

  override silentLogin(): Promise<string> {
    return quickLogin('VIVO');
  }

  override showRewardVideo(): Promise<void> {
    host.log('log', '[VIVO][showRewardVideo]');
    return refused();
  }
}

import { WeChatPlatform } from './WeChatPlatform';

/** The WeChat mini-game host on every system but iOS. */
export class WeChatAndroid extends WeChatPlatform {
  override readonly platformName: string = 'NQWeChatAndroid';

  isWeChatAndroid(): boolean {
    return true;
  }

  getLeftActActive(): boolean {
    return true;
  }
}

import { MiniGamePlatform } from './MiniGamePlatform';

/** The Baidu mini-game host. */
export class BaiDuPlatform extends MiniGamePlatform {
  override readonly platformName: string = 'NQBaidu';
}

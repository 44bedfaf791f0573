import { MiniGamePlatform } from './MiniGamePlatform';

/** The Huawei quick-game host. */
export class HuaWeiPlatform extends MiniGamePlatform {
  override readonly platformName: string = 'NQHuaWei';
}

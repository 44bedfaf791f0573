/*
 * Shows the account name that the platform supplies, and copies it on a click.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label } from '@game/engine';

/** Names the public account that helps a player whose code doesn't arrive. */
export class PublicWeChatView extends ResourceKeepComponent {
  gzhLabel = bind(Label);

  override onLoad(): void {
    this.gzhLabel.string = `官方公众号:${PlatformAPI.instance.getGongZhongHao()}`;
  }

  /**
   * The view closes at once, without waiting for the copy or looking at its result. The name is
   * asked for anew and not cut out of the label.
   */
  click(): void {
    void GameUtil.copyStr(PlatformAPI.instance.getGongZhongHao());
    this.close();
  }

  close(): void {
    PopDataLayer.of(this).close();
  }
}

/*
 * Asks for the upgrade page on load, lists its awards and keeps its download address for the
 * button. The listener is set before the request goes out, and each reply replaces both the awards
 * and the address, so the button follows the latest page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { openWebPage } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type Award, buildProto, type ClientUpgradePageResp, CmdCode } from '@game/common/proto';
import { bind, Label, Node, Prefab } from '@game/engine';

/** Shows what a new version of the client brings, and leads to its download. */
export class Activity_337 extends WebsocketComponent {
  awardLayout = bind(Node);
  award = bind(Prefab);

  /**
   * Empty until a page arrives, and while it is empty `clickUpdateCb` opens nothing.
   */
  private _downloadUrl = '';

  override onLoad(): void {
    this.listen(CmdCode.CLIENT_UPGRADE_PAGE, buildProto.ClientUpgradePageResp, this.show);
    this.sendLoginMsg(CmdCode.CLIENT_UPGRADE_PAGE);
  }

  clickUpdateCb(): void {
    if (this._downloadUrl) openWebPage(this._downloadUrl);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private show({ awards, downloadUrl }: ClientUpgradePageResp): void {
    this.setAwardContent(awards);
    this._downloadUrl = downloadUrl;
  }

  private setAwardContent(awards: readonly Award[]): void {
    // Old cells go first, so a second reply replaces the list instead of adding to it.
    this.awardLayout.destroyAllChildren();
    for (const { id, count } of awards) {
      const cell = this.awardLayout.addChild(this.award.instantiate());
      cell.component(AwardIconComponent).setIcon(id, count);
      cell.get('name', Label).string = BackpackManager.getPropNameForId(id);
    }
  }
}

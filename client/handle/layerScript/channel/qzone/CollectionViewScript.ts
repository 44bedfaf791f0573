/*
 * Shows the reward for a desktop shortcut and claims it once the host has added the icon. The page
 * request made on loading fills the shelf; a press goes to the host's SDK, whose callback sends
 * the claim, and the reply to that credits the awards and closes the view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Node, ScrollView } from '@game/engine';
import { fillShelf, GRANTED } from './gifts';
import { takeAwards } from '../../award/credit';

/** Offers a gift for putting the game on the phone's desktop. */
export class CollectionViewScript extends WebsocketComponent {
  p_layout = bind(Node);
  p_scrollview = bind(ScrollView);

  override onLoad(): void {
    const shelf = {
      cell: 'fish/qzone/collection/collectionItemView',
      layout: this.p_layout,
      scrollView: this.p_scrollview,
    };
    // Both listeners are registered before the request at the end of this method, so no reply can
    // come too early.
    this.listen(CmdCode.QZONE_COLLECT_PAGE, buildProto.QQzoneCollectPageResp, page =>
      fillShelf(this, shelf, page.awards),
    );
    this.listen(CmdCode.QZONE_COLLECT_AWARD, buildProto.QQzoneCollectAwardResp, ({ success, awards }) => {
      // Only a granted claim is credited, but the view closes after a refusal as well.
      if (success === GRANTED) takeAwards(awards, false);
      this.closeClick();
    });
    this.sendLoginMsg(CmdCode.QZONE_COLLECT_PAGE);
  }

  addDesktopClick(): void {
    MySdk.ins.qzoneAddIconToDeskTop(() => this.sendLoginMsg(CmdCode.QZONE_COLLECT_AWARD));
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}

/*
 * Shows a web questionnaire in a web view, for the logged-in user named in the address. The page
 * stays invisible until it has loaded. It can ask to be closed by calling an address with the shop
 * marker in it, and leaving the view refreshes the activity icons.
 */
import { HttpUtil } from '@game/client/net/HttpUtil';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { md5 } from '@game/common/md5';
import { WebView, bind } from '@game/engine';

const SHOP_MARKER = 'item:shop';
const CLOSE_AFTER_SECONDS = 0.1;

/** The web site's questionnaire. Its address carries a sign, and is never logged. */
export class WenJuanCheckScript extends ResourceKeepComponent {
  wenjuan_webview = bind(WebView);

  override onLoad(): void {
    const page = this.wenjuan_webview;
    const { dwUserID } = GameUtil.userInfo;
    // The sign is the MD5 of the user id with the salt directly after it, so the server must join
    // them in the same order.
    const query = HttpUtil.parseData({
      userid: dwUserID,
      sign: md5(`${dwUserID}${settings.surveySalt}`),
      channelid: ConstantVals.channelId,
      version: ConstantVals.version,
    });
    page.node.opacity = 0;
    page.node.on('webLoaded', () => (page.node.opacity = 255), this);
    page.node.on('webCall', this.onWebViewLoadEvent, this);
    // Set after both listeners are in place, so that neither a quick load nor an early call is
    // missed.
    page.url = `${GameUtil.getValForKey(ConstantVals.WWWAPI)}/index.php/Api/Survey/index?${query}`;
  }

  override start(): void {
    GameUtil.onFitWebviewPos(this.wenjuan_webview.node);
  }

  override onDestroy(): void {
    // Runs however the view is closed, by the button or by the page's own call.
    GameUtil.queryActIconList(false);
  }

  onWebViewLoadEvent(address: string): void {
    if (address.includes(SHOP_MARKER)) this.scheduleOnce(this.onClickBtnClose, CLOSE_AFTER_SECONDS);
  }

  onClickBtnClose(): void {
    closeViews(ViewConstantVals.WENJUANCHECKVIEW);
  }
}

/*
 * Opens a web chat page and hands it a summary of the player in its address. If no address is
 * configured, the view closes itself and a message says that the service isn't available. The same
 * closing method also answers a global event, so other code can take the page away.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { WebView, bind, events, host } from '@game/engine';

const PLATFORM_CODES = { windows: 0, mac: 2, android: 3, ios: 4, other: -1 };
const BROWSER_CODES = { mobile: 100, desktop: 101 };

/**
 * An Android app gives 3, while a browser on the same phone gives 100: outside a native app only
 * the shell counts, and any shell but desktopBrowser is taken as mobile.
 */
function platformCode(): number {
  const { native, os, shell } = host.device;
  return native ? PLATFORM_CODES[os] : BROWSER_CODES[shell === 'desktopBrowser' ? 'desktop' : 'mobile'];
}

/** Tells the service agent who is asking. */
function visitorText(): string {
  const user = GameUtil.userInfo;
  const facts = {
    game: '捕鱼1',
    区服: ConstantVals.SERVERDES,
    gameID: user.dwGameID,
    昵称: user.szNickName,
    渠道ID: ConstantVals.channelId,
    VIP: user.newUserMemberOrder,
    版本: ConstantVals.version,
    幸运豆: user.lUserScore,
    银行积分: user.lUserInsure,
    水晶礼券: user.crystalNum,
    设备类型: platformCode(),
  };
  // Gives one line such as [game:捕鱼1][VIP:2], in the order of the facts above.
  return Object.entries(facts)
    .map(([label, value]) => `[${label}:${value}]`)
    .join('');
}

/** The service desk's chat page. */
export class CustomerService800Script extends ResourceKeepComponent {
  webView = bind(WebView);

  override onLoad(): void {
    const page = GameUtil.getValForKey(ConstantVals.LIVE800URL);
    // The configured address must already have a query, since the text is joined on with "&".
    // Encoding keeps a "&" or "#" in a nickname from cutting the text short.
    if (page) this.webView.url = `${page}&enterurl=${encodeURIComponent(visitorText())}`;
    else this.refuse();
    events.on(ConstantVals.GAMEFIRECUTDOWNCLOSE, this.closeEvent, this);
  }

  override start(): void {
    GameUtil.onFitWebviewPos(this.webView.node);
  }

  closeEvent(): void {
    closeViews(ViewConstantVals.CUSTOMSERVICE800VIEW);
  }

  private refuse(): void {
    this.closeEvent();
    tell('暂未开通在线客服');
  }
}

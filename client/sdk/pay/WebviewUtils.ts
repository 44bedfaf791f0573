/*
 * Leads a payment through up to two kinds of page. Links of the first close the view, open an
 * address outside, or load a second page, whose own links go out to the system. Each call of show
 * sets the page together with its scheme and link handler. A close link, the server's GAMEPAYOK
 * push, or going to the background after a hand-over ends the view.
 */
import { isWebAddress } from '@game/common/isWebAddress';
import { appState, bind, WebView } from '@game/engine';
import { CmdCode } from '@game/common/proto';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { readParam } from '../form';
import { decodeAddress, openOutside } from './payLinks';

const SCHEME = 'item';
const CLOSE_LINK = 'item://action=close';

/** Shows a pay page that talks back through "item://" links, and passes its payment on to the pay app. */
export class WebviewUtils extends WebsocketComponent {
  webView = bind(WebView);
  /** The pay app has been opened: the page has done its work once the game goes to the background. */
  private _isHandedOver = false;
  private _onLink?: (link: string) => void;

  override onLoad(): void {
    this.listen(CmdCode.GAMEPAYOK, null, this.close);
    // Subscribed once: the handler is looked up for each link, so show can exchange it without a
    // new listener.
    this.webView.node.on('webCall', link => this._onLink?.(link), this);
    appState.on('hide', this.onHide, this);
  }

  override start(): void {
    this.show(PopDataLayer.of(this, ViewConstantVals.PAYWEBVIEWNEW).data, SCHEME, link => this.onItemLink(link));
  }

  close(): void {
    PopDataLayer.of(this).close();
  }

  private show(url: string, scheme: string, onLink: (link: string) => void): void {
    this._onLink = onLink;
    this.webView.scheme = scheme;
    this.webView.url = url;
  }

  private onItemLink(link: string): void {
    const param = (name: string) => readParam(link.replace(`${SCHEME}://`, ''), name);
    const action = param('action');
    if (action === 'close') return this.close();
    if (action !== 'openUrl' && action !== 'openScheme') return;

    const target = decodeAddress(param('url') ?? '');
    // readParam turns the text "null" into undefined, so enableToBroswer=null keeps a web page
    // inside the view, while 1 sends it outside.
    if (param('enableToBroswer') === undefined && isWebAddress(target)) {
      return this.show(target, param('scheme') ?? SCHEME, appLink => this.onAppLink(appLink));
    }
    openOutside(target);
    this.close();
  }

  private onAppLink(link: string): void {
    if (link === CLOSE_LINK) return this.close();
    this._isHandedOver = true;
    openOutside(link);
  }

  private onHide(): void {
    if (this._isHandedOver) this.close();
  }
}

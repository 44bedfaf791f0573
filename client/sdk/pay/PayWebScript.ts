import { bind, Component, WebView } from '@game/engine';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Shows the pay page that it was opened with. The server's pay pushes close it. */
export class PayWebScript extends Component {
  webView = bind(WebView);

  override onLoad(): void {
    this.webView.url = PopDataLayer.of<string>(this).data;
  }

  closeEvent(): void {
    PopDataLayer.of(this).close();
  }
}

import { bind, Component, WebView } from '@game/engine';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/** Shows the pay page that it was opened with. The server's pay pushes close it. */
export class PayWebScript extends Component {
  webView = bind(WebView);

  override onLoad(): void {
    this.webView.url = PopDataLayer.of(this, ViewConstantVals.PAYWEBVIEW).data;
  }

  closeEvent(): void {
    PopDataLayer.of(this).close();
  }
}

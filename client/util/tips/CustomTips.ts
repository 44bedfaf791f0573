import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { bind, Label } from '@game/engine';
import { PopDataLayer } from '../views/PopDataLayer';

/** A text tip that is opened as a view, with its text as the data. */
export class CustomTips extends WebsocketComponent {
  tipContent = bind(Label);

  override start(): void {
    this.initTipContent();
  }

  initTipContent(): void {
    const text = PopDataLayer.of(this).data;
    if (text && typeof text === 'string') this.setTipContent(text);
  }

  setTipContent(text: string): void {
    this.tipContent.string = text;
  }

  clickSure(): void {
    this.clickCloseCb();
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}

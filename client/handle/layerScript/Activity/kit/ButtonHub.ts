import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';

interface ButtonMain {
  actTime: string;
  rule: string;
  rpList: readonly number[];
}

/** A hub without tabs: each of its buttons opens a view of its own. */
export abstract class ButtonHub<Main extends ButtonMain> extends WebsocketComponent {
  p_lb = bind(Label);

  protected abstract readonly type: number;
  /** The buttons' red points, in the order of the main page's flags. */
  protected abstract readonly dotKeys: readonly string[];
  protected abstract readonly mainPage: PageReply<Main>;
  protected abstract readonly ruleView: ViewDescriptor;

  /** The last main page. Some buttons rest until the first has come. */
  protected main?: Main;

  override onLoad(): void {
    this.listen(this.mainPage.cmdCode, this.mainPage.resp ?? null, main => this.initView((this.main = main)));
    this.sendLoginMsg(this.mainPage.cmdCode);
  }

  onClickRule(): void {
    open(this.ruleView, { str: this.main?.rule ?? '' });
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  protected initView({ actTime, rpList }: Main): void {
    this.p_lb.string = actTime;
    lightActivityPages(this.type, this.dotKeys, rpList);
  }
}

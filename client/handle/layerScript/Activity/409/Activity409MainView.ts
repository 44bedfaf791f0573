/*
 * The hub of event 409. It asks for its page on loading, and every page that arrives goes through
 * refreshData, which keeps it for the rule text and sets the time, the red dots and the event's
 * icon. A card opens its view by number through viewList.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type JinQiu0MainPage } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { Activity409ConstantVals } from './Activity409ConstantVals';

type Card = keyof typeof Activity409ConstantVals.viewList;

/** The golden autumn: six cards, each of which opens a view of its own. */
export class Activity409MainView extends WebsocketComponent {
  p_leftTime = bind(Label);
  /** In the order of the cards. */
  p_redPointAry = bindAll(Node);

  private main?: JinQiu0MainPage;

  override onLoad(): void {
    // Listening starts before the request is sent, so the reply can't arrive unheard. The views
    // behind the cards name this same command in afterClose.
    this.listen(CmdCode.JIN_QIU0_PAGE, buildProto.JinQiu0MainPage, this.refreshData);
    this.sendLoginMsg(CmdCode.JIN_QIU0_PAGE);
  }

  onClickCard(_event: unknown, card: `${Card}`): void {
    // The card's number comes as text: '3' becomes 3, then 'yqldzView', then the view itself.
    open(Activity409ConstantVals[Activity409ConstantVals.viewList[Number(card) as Card]]);
  }

  onClickRule(): void {
    open(ViewConstantVals.ACTIVITY_409RULE, { str: this.main?.playRule ?? '' });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private refreshData(main: JinQiu0MainPage): void {
    this.main = main;
    this.p_leftTime.string = main.actTime;
    // Positions start at 0 and card numbers at 1, so entry 0 belongs to card 1. A missing entry
    // puts its dot out.
    this.p_redPointAry.forEach((dot, card) => (dot.active = Boolean(main.rpList[card])));
    // Must come after the loop, as it reads the dots just set: one lit dot is enough to light the
    // icon.
    lightActivityIcon(
      Activity409ConstantVals.ACTIVITY_CODE,
      this.p_redPointAry.some(({ active }) => active),
    );
  }
}

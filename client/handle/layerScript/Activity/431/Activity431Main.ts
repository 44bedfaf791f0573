import { loadFish } from '@game/client/handle/layerScript/Activity/kit/loadFish';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type CmMainPage } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { Activity431Config, Activity431RedType, Activity431Texts } from './Act431Data';

const { ViewConfig, ACTIVITY_CODE } = Activity431Config;

/** The hub of the cricket fights. Each of its buttons opens a view of its own. */
export class Activity431Main extends WebsocketComponent {
  p_lb = bind(Label);
  p_heroNode = bind(Node);

  private _data?: CmMainPage;

  override onLoad(): void {
    this.listen(CmdCode.JQCZ_MAIN_PAGE, buildProto.CmMainPage, this.refreshInfo);
    this.sendLoginMsg(CmdCode.JQCZ_MAIN_PAGE);
  }

  override start(): void {
    loadFish(this, this.p_heroNode, FISHNAMETYPE.CZXR);
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  onClickRule(): void {
    if (this._data) open(ViewConfig.RULE, { str: this._data.rule });
  }

  onTask(): void {
    if (this._data) open(ViewConfig.TASK, this._data.actTime);
  }

  onRank(): void {
    if (this._data) open(ViewConfig.RANK);
  }

  onHero(): void {
    open(ViewConfig.MyHero);
  }

  onMatch(): void {
    open(ViewConfig.MATCH);
  }

  onChallenge(): void {
    this.onMatch();
  }

  onTrials(): void {
    open(ViewConfig.TRIALS);
  }

  onExchange(): void {
    open(ViewConfig.EXCHANGE);
  }

  onBattlePass(): void {
    open(ViewConfig.BATTLEPASS);
  }

  onGift(): void {
    open(ViewConfig.GIFT);
  }

  onSign(): void {
    open(ViewConfig.SIGN);
  }

  private refreshInfo(data: CmMainPage): void {
    this._data = data;
    Activity431RedType.forEach((key, index) => RedPointManager.setNodeVisibleByKey(key, Boolean(data.rpList[index])));
    lightActivityIcon(ACTIVITY_CODE, data.rpList.some(Boolean));
    Activity431Texts.Activity431Time = data.actTime;
    Activity431Texts.Activity431Rule = data.rule;
    this.p_lb.string = data.actTime;
  }
}

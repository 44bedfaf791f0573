/*
 * Leads from the hub's buttons to the event's views. The main page's reply also leaves its time
 * and rule in the shared Activity431Texts, from where Activity431Frame takes them. Tasks and ranks
 * wait for the main page, while the other buttons open their views without it.
 */
import { ButtonHub } from '@game/client/handle/layerScript/Activity/kit/ButtonHub';
import { loadFish } from '@game/client/handle/layerScript/Activity/kit/loadFish';
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type CmMainPage } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { Activity431Config, Activity431RedType, Activity431Texts } from './Act431Data';

const { ViewConfig, ACTIVITY_CODE } = Activity431Config;

/** The hub of the cricket fights. */
export class Activity431Main extends ButtonHub<CmMainPage> {
  p_heroNode = bind(Node);

  protected type = ACTIVITY_CODE;
  protected dotKeys = Activity431RedType;
  protected mainPage = { cmdCode: CmdCode.JQCZ_MAIN_PAGE, resp: buildProto.CmMainPage };
  protected ruleView = ViewConfig.RULE;

  override start(): void {
    loadFish(this, this.p_heroNode, FISHNAMETYPE.CZXR);
  }

  onTask(): void {
    // The task view is handed actTime, which comes with the main page.
    if (this.main) open(ViewConfig.TASK, this.main.actTime);
  }

  onRank(): void {
    if (this.main) open(ViewConfig.RANK);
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

  protected override initView(main: CmMainPage): void {
    super.initView(main);
    // Activity431Frame copies the time once, when it loads, so a frame that is already open keeps
    // its old text. The rule is read at each click.
    Activity431Texts.Activity431Time = main.actTime;
    Activity431Texts.Activity431Rule = main.rule;
  }
}

import { SeasonHallRoom } from '@game/client/handle/Season/hall/SeasonHallRoom';
import { SeasonActConfig, SeasonRedPointNameConfig } from '@game/client/handle/Season/season_1/SeasonOneData';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type SeasonPageResp, type SeasonRoomInfoResp } from '@game/common/proto';
import { bindAll, type ClickEvent, events, Node } from '@game/engine';
import { Season1007Config } from './Season1007Config';
import { showRule } from './seasonRules';

const { TOKEN, TASK, GIFT, EXCHANGE, RANK, SKY } = Season1007Config.SubViewConfig;
/** By button, from 1. The last one leads into the junior room. */
const VIEWS = [TOKEN, TASK, GIFT, EXCHANGE, RANK, SKY];
const JUNIOR_ROOM = VIEWS.length + 1;
const ON = 1;

/** The season's page in the hall, with the ways to all of its views. */
export class Season1007HallRoom extends SeasonHallRoom {
  /** In the order of the server's list. */
  rps = bindAll(Node);

  override onLoad(): void {
    super.onLoad();
    events.on(Season1007Config.Event.CHECK_RULE, this.checkRule, this);
    this.listen(CmdCode.SEASON_PAGE, buildProto.SeasonPageResp, this.initRps);
    this.sendLoginMsg(CmdCode.SEASON_PAGE);
  }

  clickRule(): void {
    this.checkRule('RULE');
  }

  checkRule(about?: string): void {
    void showRule(this, about);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    const number = Number(button);
    if (number === JUNIOR_ROOM) this.onClickCjc();
    else if (VIEWS[number - 1]) open(VIEWS[number - 1]);
  }

  protected initView({ end }: SeasonRoomInfoResp): void {
    SeasonActConfig.SEASON_OPEN_TIME = end;
  }

  private initRps({ end, rpList }: SeasonPageResp): void {
    SeasonActConfig.SEASON_OPEN_TIME = end;
    this.rps.forEach((dot, index) => (dot.active = rpList[index] === ON));
    for (const key of SeasonRedPointNameConfig) RedPointManager.setNodeVisibleByKey(key, rpList.includes(ON));
  }
}

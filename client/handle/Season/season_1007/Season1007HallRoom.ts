import { SeasonHallRoom } from '@game/client/handle/Season/hall/SeasonHallRoom';
import {
  SeasonActConfig,
  SeasonOneActEnum,
  SeasonRedPointNameConfig,
} from '@game/client/handle/Season/season_1/SeasonOneData';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type SeasonPageResp, type SeasonRoomInfoResp } from '@game/common/proto';
import { bindAll, type ClickEvent, events, Node } from '@game/engine';
import { Season1007Config } from './Season1007Config';
import { showRule } from './seasonRules';

const { TOKEN, TASK, GIFT, EXCHANGE, RANK, SKY } = Season1007Config.SubViewConfig;

/** The buttons' custom data. */
export const ClimbButton = {
  pass: '1',
  tasks: '2',
  gift: '3',
  exchange: '4',
  rank: '5',
  climb: '6',
  sea: '7',
} as const;
const VIEWS: Partial<Record<string, typeof TOKEN>> = {
  [ClimbButton.pass]: TOKEN,
  [ClimbButton.tasks]: TASK,
  [ClimbButton.gift]: GIFT,
  [ClimbButton.exchange]: EXCHANGE,
  [ClimbButton.rank]: RANK,
  [ClimbButton.climb]: SKY,
};
const ON = 1;
/** The point of the centre's gifts. The hall's season button beside this page leads there, with a point of its own. */
const CENTRE_POINT = SeasonOneActEnum.SEASON_GIFT;
/** The server tells by itself when these change, as at midnight. The page's other marks may have changed then, too. */
const TOLD_MARKS = [SeasonActConfig.SEASON_ZHANLING_RP, SeasonActConfig.SEASON_CHALLENGE_RP];

/** The season's page in the hall, with the ways to all of its views. */
export class Season1007HallRoom extends SeasonHallRoom {
  /** In the order of the server's list. */
  rps = bindAll(Node);

  override onLoad(): void {
    super.onLoad();
    events.on(Season1007Config.Event.CHECK_RULE, this.checkRule, this);
    this.listen(CmdCode.SEASON_PAGE, buildProto.SeasonPageResp, this.initRps);
    this.askMarks();
    events.on(ConstantVals.CHANGEACTRP, ({ type }) => TOLD_MARKS.includes(`ACT_${type}`) && this.askMarks(), this);
  }

  clickRule(): void {
    this.checkRule('RULE');
  }

  checkRule(about?: string): void {
    void showRule(this, about);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    const view = VIEWS[button];
    if (view) open(view);
    if (button === ClimbButton.sea) this.onClickCjc();
  }

  protected initView({ end }: SeasonRoomInfoResp): void {
    SeasonActConfig.SEASON_OPEN_TIME = end;
  }

  private askMarks(): void {
    this.sendLoginMsg(CmdCode.SEASON_PAGE);
  }

  private initRps({ end, rpList }: SeasonPageResp): void {
    SeasonActConfig.SEASON_OPEN_TIME = end;
    this.rps.forEach((dot, index) => (dot.active = rpList[index] === ON && index !== CENTRE_POINT));
    for (const key of SeasonRedPointNameConfig) RedPointManager.setNodeVisibleByKey(key, rpList.includes(ON));
  }
}

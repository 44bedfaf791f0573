/*
 * Adapts the shared boat match to this festival with its commands, team names, views and
 * confirmation questions. The player's team is mirrored in Activity441Config.MY_TEAM, from the
 * page and from a chosen cheer. Awards can arrive by a reply or with the next page, and hasTold
 * links `present` and initView so that they are not shown twice.
 */
import { amountText } from '@game/client/util/amountText';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { showLateAwards } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { type Award, CmdCode, type MatchPage } from '@game/common/proto';
import { BoatMatchPage } from '../dragonBoats/BoatMatchPage';
import {
  Activity441Config,
  Activity441RedType,
  Activity441SubMsgMap,
  Activity441SubViewConfig,
  Activity441ViewEnum,
} from './Activity441Data';

const { ACT441_ZW, ACT441_ZWCOST, ACT441_ZWGIFT, ACT441_ZWLOGIN } = Activity441SubViewConfig;

export class Activit441Yyzb extends BoatMatchPage {
  protected page = Activity441SubMsgMap[Activity441ViewEnum.YYZB];
  protected commands = { join: CmdCode.DWZB_MATCH_JOIN, cheer: CmdCode.DWZB_MATCH_CHEER };
  protected teamNames = ['绿翡翠号', '红玛瑙号', '蓝宝石号'];
  protected heights = [-115, -135] as const;
  protected ownedPrefix = 'x';
  protected views = { packs: ACT441_ZWGIFT, count: ACT441_ZW };
  protected cheerEvent = Activity441Config.NOTIFY_441ZW;
  protected override hintOptions = { time: 1, isShielding: false, pos1: { x: 651, y: 320 } };

  /** The next page may repeat what a reply has told. */
  private hasTold = false;

  protected override present = (awards: readonly Award[]): void => {
    // An empty reply tells nothing, so awards on the next page are still shown.
    this.hasTold = awards.length > 0;
    GameUtil.showAward(awards);
  };

  /**
   * Numbers become text here: an addup of 10 is shown as "10%".
   */
  protected confirmSeat({ ticket, addup, score }: MatchPage, okCb: () => void): void {
    open(ACT441_ZWCOST, {
      title: `是否花费${ticket}${ConstantVals.MONEY_NAME_GIFT}抢占座位?`,
      scoreUp: `${addup}%`,
      scoreCount: amountText(score),
      okCb,
    });
  }

  protected confirmTeam(title: string, okCb: () => void): void {
    open(ACT441_ZWLOGIN, { title, okCb });
  }

  protected override chooseCount(team: number): void {
    // Without a cheering item the choice leads to no cheer, so the noted team stays as it was.
    if (this.data?.item?.count) Activity441Config.MY_TEAM = team;
    super.chooseCount(team);
  }

  protected override initView(data: MatchPage): void {
    if (data.awards.length > 0 && !this.hasTold) showLateAwards(data.awards);
    // Cleared with each page, so a reply silences one page only and later awards are shown again.
    this.hasTold = false;
    // Set before the base class draws, so that whatever reads MY_TEAM during drawing finds the new
    // team.
    Activity441Config.MY_TEAM = data.myTeam;
    super.initView(data);
    RedPointManager.setNodeVisibleByKey(Activity441RedType[Activity441ViewEnum.YYZB], data.rp > 0);
  }
}

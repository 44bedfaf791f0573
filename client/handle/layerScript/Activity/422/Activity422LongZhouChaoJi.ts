/*
 * Fits the shared boat match page to this activity with its commands, team names, popups and
 * texts. The two confirmations put the choice to the player in a tip and hand `okCall` on to it,
 * without acting themselves. Each new page of data also sets the tab's red dot.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { SEAT_HOURS } from '@game/common/data/dragonBoats';
import { CmdCode, type MatchPage } from '@game/common/proto';
import { BoatMatchPage } from '../dragonBoats/BoatMatchPage';
import {
  Activity422Config,
  Activity422RedType,
  Activity422SubMsgMap,
  Activity422SubViewConfig,
  Activity422ViewEnum,
} from './Activity422Data';

const { ACT422_RANK, ACT422_ZW, ACT422_ZWGIFT } = Activity422SubViewConfig;

export class Activity422LongZhouChaoJi extends BoatMatchPage {
  protected page = Activity422SubMsgMap[Activity422ViewEnum.MATCH];
  protected commands = { join: CmdCode.DW23_MATCH_JOIN, cheer: CmdCode.DW23_MATCH_CHEER };
  protected teamNames = ['绿队', '红队', '蓝队'];
  protected heights = [-70, -115] as const;
  protected ownedPrefix = '拥有';
  protected views = { packs: ACT422_ZWGIFT, count: ACT422_ZW };
  /**
   * The count popup names the same event; the two must stay equal for the popup and this page to
   * meet.
   */
  protected cheerEvent = Activity422Config.NOTIFY_422ZW;

  onRank(): void {
    // The popup needs the player's team, which is unknown until the first page has come.
    if (this.data) open(ACT422_RANK, this.data.myTeam);
  }

  protected confirmSeat({ ticket, addup }: MatchPage, okCall: () => void): void {
    const lines = [
      `是否花费${ticket}${ConstantVals.MONEY_NAME_GIFT}抢占座位?`,
      `(坐下后每次助威积分+${addup}%)`,
      `(座位最多保留${SEAT_HOURS}小时)`,
      '(抢座即支持该队，确定后无法更改)',
    ];
    void ResourceLoadUtil.openTips({ str: lines.join('\n'), okCall });
  }

  protected confirmTeam(name: string, okCall: () => void): void {
    void ResourceLoadUtil.openTips({ str: `当前选择支持${name}\n(确定后无法更改支持队伍)`, okCall });
  }

  protected override initView(data: MatchPage): void {
    super.initView(data);
    // The dot shows from an `rp` of 1 and goes out at 0.
    RedPointManager.setNodeVisibleByKey(Activity422RedType[Activity422ViewEnum.MATCH], data.rp > 0);
  }
}

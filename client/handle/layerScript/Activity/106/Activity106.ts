/*
 * Switches between a main panel, which leads on to the treasure view, and a rank panel filled from
 * the server. Opening the rank panel sends a request, and the listener registered in onLoad draws
 * the reply, both the rows and the player's own line.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { isInRoom, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DOVARankResp } from '@game/common/proto';
import { bind, Label, Node, Prefab } from '@game/engine';
import { addRow } from '../centre/addRow';
import { CentrePage } from '../centre/CentrePage';
import { Activity106RankItem } from './Activity106RankItem';

const UNRANKED = -1;

/** The way to the dragon's treasure, and its rank. */
export class Activity106 extends CentrePage {
  mainBG = bind(Node);
  rankBG = bind(Node);
  rankLay = bind(Node);
  rankItemPre = bind(Prefab);
  selfRank = bind(Label);
  selfName = bind(Label);
  selfScore = bind(Label);

  override onLoad(): void {
    this.listen(CmdCode.LOGIN_SERVER_DOVA_RANK, buildProto.DOVARankResp, this.showRank);
  }

  onClickRank(): void {
    this.mainBG.active = false;
    this.rankBG.active = true;
    // Empties the list before asking, so rows from an earlier visit don't show while the reply is
    // under way.
    this.rankLay.destroyAllChildren();
    const day = { day: 1 };
    void this.askLoginData(CmdCode.LOGIN_SERVER_DOVA_RANK, buildProto.DOVARankResp, buildProto.DayReq, day);
  }

  onClickBack(): void {
    this.mainBG.active = true;
    this.rankBG.active = false;
  }

  onClickJoinActivity(): void {
    if (isInRoom()) tell('该活动无法在游戏内参加，请前往大厅操作！');
    else open(ViewConstantVals.DRAGONTREASURE);
  }

  private showRank({ items, rank, score }: DOVARankResp): void {
    // Each reply carries the whole list, so a second one in a row would otherwise append its rows
    // below the first.
    this.rankLay.destroyAllChildren();
    items.forEach((item, position) => addRow(this.rankLay, this.rankItemPre, Activity106RankItem).show(item, position));
    this.selfName.string = GameUtil.userInfo.szNickName;
    // A rank of -1 shows as 未上榜; a rank of 12 shows as 12.
    this.selfRank.string = rank === UNRANKED ? '未上榜' : `${rank}`;
    this.selfScore.string = `${score}`;
  }
}

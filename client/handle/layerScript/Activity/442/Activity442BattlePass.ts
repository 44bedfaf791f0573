/*
 * Shows the battle pass of activity 442 with its lines of awards. The base page handles the data
 * and the turns, and this class supplies the claim request, the level titles and the look of each
 * cell. A cell can show a bonus text beside its award icons, and a cell with a single award is
 * drawn larger. The unlock button stays in sight as long as some line is locked.
 */
import { request } from '@game/client/util/Components/turn/request';
import { type Award, buildProto, CmdCode, type CmTxz2Info, type CmTxzLevel } from '@game/common/proto';
import { bind, events, Node } from '@game/engine';
import { LinePassPage } from '../kit/LinePassPage';
import { PassLineCell } from '../kit/rows/PassLineCell';
import { Activity442Config, Activity442SubMsgMap, Activity442ViewEnum, bonusText } from './Activity442Data';
import { presentWithBonuses } from './presentWithBonuses';

/** An award that has a cell of the pass to itself is shown larger. */
const SCALE_OF_ONE = 1.55;

export class Activity442BattlePass extends LinePassPage {
  unlockBtn = bind(Node);

  protected page = Activity442SubMsgMap[Activity442ViewEnum.BATTLEPASS];
  protected unlockView = Activity442Config.SubView.BATTLEPASSGIFT;
  protected tipsView = Activity442Config.SubView.TIPS;
  protected override afterTurn = [CmdCode.XLZL_TOKEN_PAGE, CmdCode.XLZL_MAIN_PAGE];
  protected override afterClose = [CmdCode.XLZL_MAIN_PAGE];
  protected override present = presentWithBonuses;

  /**
   * Sends the player to the challenge tab through the hub's event.
   */
  onAdd(): void {
    events.emit(Activity442Config.CHANGE_VIEW, Activity442ViewEnum.CHALLENGE);
  }

  /**
   * The request carries no level, so one call covers whatever can be claimed.
   */
  protected claimAll() {
    return request(CmdCode.XLZL_TOKEN_AWARD, buildProto.CmGetAwardsResp);
  }

  protected override titleOf(level: number) {
    return String(level);
  }

  protected override initView(data: CmTxz2Info): void {
    super.initView(data);
    // Comes after the base has taken in the data, since hasLockedLine depends on it.
    this.unlockBtn.active = this.hasLockedLine;
  }

  protected override showLine(cell: PassLineCell, state: number, awards: readonly Award[]): void {
    // The first award alone decides the bonus text. An empty text hides the bonus node.
    const bonus = bonusText(awards[0]);
    cell.show(state, awards, bonus);
    cell.node.get('bonus').active = bonus !== '';
    // Two awards keep scale 1, while one is drawn at 1.55.
    cell.node.get('slots').scale = awards.length > 1 ? 1 : SCALE_OF_ONE;
  }

  /**
   * Keeps just the first award of each paid line, so these cells take the larger scale: [[a, b],
   * [c]] becomes [[a], [c]].
   */
  protected override paidAwardsOf(level: CmTxzLevel) {
    return super.paidAwardsOf(level).map(awards => awards.slice(0, 1));
  }
}

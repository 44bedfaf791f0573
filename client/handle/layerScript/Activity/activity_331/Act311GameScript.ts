/*
 * Asks for the event's detail on start and rebuilds the view from each reply. Choosing a cell only
 * changes selectIndex; a claim sends that index, and its refresh asks for the detail again, so
 * that the prizes and the button follow the server's answer. Meanwhile the info messages keep the
 * missing points current and bring a new detail when a prize becomes claimable.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countMinutes } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { getNum2Str } from '@game/client/util/math/amounts';
import { converMinTime } from '@game/client/util/math/time';
import { closeViews, open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type FireWinPrizeDetailResp, type FireWinPrizeInfoResp } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab } from '@game/engine';
import { Act311AwardScript } from './Act311AwardScript';

const NONE = -1;

/** The prizes for firing: one of those on offer may be chosen for each stage. */
export class Act311GameScript extends WebsocketComponent {
  timelabel = bind(Label);
  awardContent = bind(Node);
  awardPrefab = bind(Prefab);
  ljPrefab = bind(Button);
  ljjf = bind(Label);
  jfNode = bind(Node);
  allDoneNode = bind(Node);

  /** The selection keeps its place when the prizes change. */
  selectIndex = NONE;
  gzdes = '';

  override onLoad(): void {
    this.awardContent.destroyAllChildren();
    // Stays hidden until the first detail tells whether there is something to claim.
    this.ljPrefab.node.active = false;
    this.listen(CmdCode.FIRE_WIN_PRIZE_DETAIL, buildProto.FireWinPrizeDetailResp, this.showDetail);
    this.listen(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, this.followFire);
  }

  override start(): void {
    this.askForDetail();
  }

  setSelectAward(index: number): void {
    // An index of -1 matches no cell and leaves them all pressable. The cells compare it with
    // their own index, so they need their setInfo before this runs.
    for (const cell of this.awardContent.children) cell.component(Act311AwardScript).isCheck(index);
    this.selectIndex = index;
  }

  clickLQEvent(): void {
    const index = this.selectIndex;
    // Index 0 is a valid choice, the first prize. Only the initial -1 ends here, before a request
    // is built.
    if (index < 0) return briefTip('请先选择一份奖品');
    const claim = request(
      CmdCode.FIRE_WIN_PRIZE_RECV_REWARD,
      buildProto.FireWinPrizeRecvRewardResp,
      buildProto.FireWinPrizeRecvRewardReq,
      { index },
      { onGameChannel: true },
    );
    void playTurn(this, claim, { refresh: () => this.askForDetail() });
  }

  clickCloseEvent(): void {
    closeViews(ViewConstantVals.KPLJVIEW);
  }

  clickGzEvent(): void {
    open(ViewConstantVals.KPLJVIEW_GZ, this.gzdes);
  }

  private askForDetail(): void {
    this.sendGameMsg(CmdCode.FIRE_WIN_PRIZE_DETAIL);
  }

  /** Auto fire goes on under the view. The prizes are only drawn anew when one has been earned. */
  private followFire({ currentShift, currentPoints, canReceiveAwardCount }: FireWinPrizeInfoResp): void {
    // With a currentShift of 2000 and currentPoints of 50, the label gets the text for 1950.
    this.ljjf.string = getNum2Str(currentShift - currentPoints, 2);
    // An enabled button already stands for a claimable prize. Further messages with a count above
    // 0 then ask for nothing, and the cells aren't rebuilt while the player chooses.
    if (canReceiveAwardCount > 0 && !this.ljPrefab.interactable) this.askForDetail();
  }

  private showDetail({ allDone, rewards, leftMinus, rules, status, diffPoints }: FireWinPrizeDetailResp): void {
    const canClaim = status === 1;
    this.jfNode.active = allDone !== 1;
    this.allDoneNode.active = allDone === 1;
    countMinutes(this.timelabel, leftMinus, converMinTime);
    this.gzdes = rules;
    this.ljjf.string = getNum2Str(diffPoints, 2);
    this.ljPrefab.node.active = true;
    this.ljPrefab.interactable = canClaim;
    this.ljPrefab.node.get('lqNode').active = canClaim;
    this.ljPrefab.node.get('wlqLayout').active = !canClaim;

    this.awardContent.destroyAllChildren();
    rewards.forEach((reward, index) => {
      const cell = this.awardPrefab.instantiate();
      // The data goes in before the cell joins the tree, because its start reads the item and
      // draws nothing without one.
      cell.component(Act311AwardScript).setInfo(reward, index, this);
      this.awardContent.addChild(cell);
    });
    // The new cells don't know the earlier choice, so it is applied again: with a selectIndex of 1
    // the second cell is disabled, whichever prize stands there now.
    this.setSelectAward(this.selectIndex);
  }
}

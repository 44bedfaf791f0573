/*
 * Runs the treasure hunt: tasks are claimed for chances, a hunt uses the chances, and the number
 * of hunts leads to stage awards. The base class gets the counter, the texts and the claim
 * requests from the small methods here. Each page reply goes through `initView`, which redraws
 * prizes, counters, locks and the pack on offer. `lbState` decides there whether the stages are
 * locked and the offer is shown.
 */
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM, SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { buildProto, CmdCode, type QiXiQueQiaoXunBaoPage, type StageAward } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { type CountedTask, MilestonePage } from '../kit/MilestonePage';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { Activity429Config, Activity429RedType, Activity429SubMsgMap, Activity429ViewEnum } from './Act429Data';

const { PROPDATA_429ACT_XY, PROPDATA_LUCKYSCORE } = ConstantVals;
const { AWARDANIM } = POPVIEW_MESSAGE_LIST_ENUM;
const DECORATION = '429birdNode';

/** Tasks give chances to hunt for treasure, and a pack unlocks the awards of many hunts. */
export class Activity429Lottery extends MilestonePage<QiXiQueQiaoXunBaoPage> {
  p_buyBtn = bind(Node);
  /** The cells of what a hunt may find, and of what the pack holds. */
  p_leftNode = bind(Node);
  p_unLockAwardNode = bind(Node);
  p_lotteryLb = bind(Label);
  p_lfetlotteryLb = bind(Label);
  p_animNode = bind(Node);
  /** Says what the pack unlocks, until it is bought. */
  p_offer = bind(Node);

  protected page = Activity429SubMsgMap[Activity429ViewEnum.Lottery];
  protected track = { start: -255, length: 398, margin: 31 };
  protected override unit = '次';
  protected override playTab = Activity429ViewEnum.QueQiao;

  override onLoad(): void {
    super.onLoad();
    // The loaded node is recognised by its name, DECORATION. A child of that name already in place
    // means that nothing is loaded again.
    if (!this.p_animNode.child(DECORATION)) void this.loadPreToNode('fish/activity/429/birdNode', this.p_animNode);
  }

  onClikLottery(): void {
    void this.play(request(CmdCode.QXQQH_XUN_BAO_OPT, buildProto.QiXiQueQiaoCommonAwardResp));
  }

  protected counterOf({ lotTimes }: QiXiQueQiaoXunBaoPage) {
    return lotTimes;
  }

  protected infoOf({ other }: CountedTask) {
    return `${Activity429Config.XUNBAOYUPROP.NAME}x${other}`;
  }

  protected showState(button: Node, status: number): void {
    // States count from 1 and the button's pictures from 0, so status 1 picks picture 0.
    button.component(TaskStateButton).setTaskSpirteFrame(status - 1);
  }

  protected claimTask({ taskId }: CountedTask) {
    const reply = buildProto.QiXiQueQiaoXunBaoTaskResp;
    return request(CmdCode.QXQQH_XUN_BAO_TASK, reply, buildProto.QiXiQueQiaoXunBaoTaskReq, { taskId });
  }

  /**
   * A stage has no id in the request: the number of hunts it needs, sent as `sch`, says which one
   * is meant.
   */
  protected claimStage({ need: sch }: StageAward) {
    const reply = buildProto.QiXiQueQiaoCommonAwardResp;
    return request(CmdCode.QXQQH_XUN_BAO_SCH, reply, buildProto.QiXiQueQiaoXunBaoSchReq, { sch });
  }

  /** The chances are no prop, so they are announced by themselves, before the awards. */
  protected override onTaskDone(task: CountedTask): void {
    const { ICON: img, NAME: name } = Activity429Config.XUNBAOYUPROP;
    void this.play(this.claimTask(task), {
      present(awards, { time }) {
        // `time` in the reply is the number of chances won. Picture and name travel with the
        // entry.
        const chances = [{ id: String(PROPDATA_429ACT_XY), cnt: time, img, name }];
        // Queued ahead of the showAward call below; swapping the two would change the order in
        // which the pop-ups are asked for.
        GameUtil.pushViewToList(AWARDANIM, () => GameUtil.onShowAwardLayer(chances, null, true));
        GameUtil.showAward(awards);
      },
    });
  }

  protected override initView(data: QiXiQueQiaoXunBaoPage): void {
    super.initView(data);
    const { lotteries, lotTimes, leftTimes, lbState, rp } = data;
    // A prize cell has room for one award, so the first of each entry represents it.
    const prizes = lotteries.map(({ awards }) => awards[0]);
    GameUtil.setAwardIconComponent(this.p_leftNode.children, prizes);
    this.p_lotteryLb.string = String(lotTimes);
    this.p_lfetlotteryLb.string = `剩余:${leftTimes}次`;
    // Until the pack is bought, each stage wears its lock and the offer stays visible; both go
    // away with the first reply in which `lbState` is set.
    for (const stage of this.p_rightAwardNode) stage.node.get('lock').active = !lbState;
    this.p_offer.active = !lbState;
    RedPointManager.setNodeVisibleByKey(Activity429RedType[Activity429ViewEnum.Lottery], rp > 0);
    this.showPack(data);
  }

  private showPack({ lbId, lbState }: QiXiQueQiaoXunBaoPage): void {
    const pack = GameUtil.getGiftPackPropInfo(lbId);
    // An `lbId` without pack data hides the buy button and ends here, which leaves the award cells
    // as they were.
    this.p_buyBtn.active = Boolean(pack);
    if (!pack) return;
    // The pack can be bought once: it counts as 0 of 1 before the purchase and as 1 of 1 after it.
    const offer = { currentBuyCnt: Number(lbState), maxBuyCnt: 1, img: SPECIALSHOPICONPATH.activity429 };
    GameUtil.setBuyPackgeGiftBtnB(this.p_buyBtn, lbId, offer);
    const score = GameUtil.getAwardAllScore(pack.awards);
    // A pack whose awards have a score shows one cell with the total: a score of 5000 gives a
    // single entry with count 5000. With a score of 0 the awards are listed one by one.
    const awards = score > 0 ? [{ id: PROPDATA_LUCKYSCORE, count: score }] : pack.awards;
    GameUtil.setAwardIconComponent(this.p_unLockAwardNode.children, awards);
  }
}

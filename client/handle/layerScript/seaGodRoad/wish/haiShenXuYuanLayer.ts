/*
 * Shows a page with two blocks of wishes and a row of boxes along a progress bar. A page reply
 * reaches initView, which fills the blocks, sets the bar and builds the boxes anew. The wish
 * buttons and the slots of collectable boxes all end in the same request, and differ only in the
 * option type and value they send. Statuses come from the reply alone: a click changes nothing on
 * the page by itself.
 */
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { percentText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { TaskState } from '@game/common/data/claims';
import { HeartWishes, WishOption } from '@game/common/data/seaGodRoad';
import {
  type Award,
  buildProto,
  CmdCode,
  type HaiShenHeartWish,
  type HaiShenWishBox,
  type HaiShenWishPageResp,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, Prefab, ProgressBar, scenes, Sprite } from '@game/engine';
import { EventPage } from '../../Activity/kit/EventPage';
import { SeaGodRoadMsgMap, SeaGodSubContentIndex } from '../SeaGodRoadConstanVals';
import { showRule } from '../SeaGodRoadRule';

/** What each button asks for. */
const WISHES = {
  purple: { optType: WishOption.HEARTS, optVal: HeartWishes.ONE },
  yellow: { optType: WishOption.HEARTS, optVal: HeartWishes.TEN },
  green: { optType: WishOption.DIAMONDS, optVal: 0 },
} as const;
/**
 * onClickBtnEvent looks the option up by this key, so a button has to pass one of these names, or
 * 'rule' for the rules.
 */
type WishButton = keyof typeof WISHES;

/**
 * Shared by the places of the boxes and the stages of the bar, which must agree for the fill to
 * meet the boxes.
 */
const TRACK_LENGTH = 450;

/** What both kinds of wish have in common. */
type Wish = Pick<HaiShenHeartWish, 'desc' | 'wish1Cost' | 'wishPropId'>;

/** Wishes for sea hearts and for diamonds, and the boxes along their progress. */
export class haiShenXuYuanLayer extends EventPage<HaiShenWishPageResp> {
  /** The sea-heart wish and the diamond wish. */
  midNodeArr = bindAll(Node);
  progressLab = bind(Label);
  progressBar = bind(ProgressBar);
  boxNode = bind(Node);
  progressBoxPre = bind(Prefab);
  override subIndex = SeaGodSubContentIndex.HaiShenXuYuan;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.HaiShenXuYuan];
  protected override afterTurn = [CmdCode.HAI_SHEN_MAIN_PAGE, CmdCode.HAI_SHEN_WISH_PAGE];
  protected override present = GameUtil.GetReward;

  onClickBtnEvent(_event: ClickEvent, button: WishButton | 'rule'): void {
    if (button === 'rule') showRule(this.data?.playRule);
    else this.wish(WISHES[button]);
  }

  protected initView({ haiXinWish, zuanShiWish, itemList, userProcess }: HaiShenWishPageResp): void {
    const [hearts, diamonds] = this.midNodeArr;
    // Either wish may be absent from a reply, and its block then keeps the texts it had.
    if (haiXinWish)
      this.showWish(hearts, haiXinWish, {
        tenCostCntLab: String(haiXinWish.wish10Cost),
        totalCnt: `${haiXinWish.userPropCount} `,
      });
    if (zuanShiWish)
      this.showWish(diamonds, zuanShiWish, {
        descLab: `限购次数: ${zuanShiWish.doneWishCount} /${zuanShiWish.wishLimit} `,
      });
    this.showProgress(itemList, userProcess);
    for (const box of this.boxNode.children) box.destroy();
    // Spacing is even, whatever the process values are: three boxes stand at 150, 300 and 450, so
    // the last lies at the end of the track.
    itemList.forEach((box, index) => this.showBox(box, (TRACK_LENGTH / itemList.length) * (index + 1)));
  }

  /** Writes the texts on the block's labels of these names, and its prop on every "jifen". */
  private showWish(block: Node, { desc, wish1Cost, wishPropId }: Wish, more: Record<string, string>): void {
    const range = desc.split(',');
    const texts: Record<string, string> = { oneCostCntLab: String(wish1Cost), ...more };
    // A desc of "5,10" becomes "5~10 ". One without a comma, or with more than one, leaves the
    // label's text untouched.
    if (range.length === 2) texts.desc = `${range.join('~')} `;
    for (const node of block.subtree()) {
      // Labels are matched by node name alone, so renaming a node leaves its old text standing
      // without an error.
      if (node.name in texts) node.component(Label).string = texts[node.name];
      if (node.name === 'jifen') void BackpackManager.setSpriteFrameForItemId(this, wishPropId, node.component(Sprite));
    }
  }

  /**
   * The label and the bar measure differently. With boxes at 10, 50 and 100 and a progress of 30,
   * the label gets 30/100, while the bar gets stage 1, which runs from 10 to 50 over a spacing of
   * 150. The boxes must come in ascending order of process, as the last is taken for the highest.
   */
  private showProgress(boxes: readonly HaiShenWishBox[], progress: number): void {
    const last = boxes.at(-1)?.process ?? 0;
    // A missing or zero last process is replaced by 1 to avoid dividing by zero, and progress
    // beyond the last box is capped at 1.
    this.progressLab.string = percentText(Math.min(progress / (last || 1), 1));
    const next = boxes.findIndex(({ process }) => process > progress);
    const spacing = TRACK_LENGTH / Math.max(1, boxes.length);
    // Before the first box next is 0, so the lookup finds nothing and the stage starts from 0.
    const reached = boxes[next - 1]?.process ?? 0;
    // No box lies ahead when next is negative: the bar then fills up to the track's length, or
    // stays empty if there are no boxes.
    if (next < 0) this.progressBar.progress = boxes.length > 0 ? TRACK_LENGTH / this.progressBar.node.width : 0;
    else GameUtil.setStageProgress(spacing, next, reached, boxes[next].process, progress, this.progressBar);
  }

  private showBox({ process, status, awards }: HaiShenWishBox, x: number): void {
    const box = this.boxNode.addChild(this.progressBoxPre.instantiate());
    box.x = x;
    box.get('process', Label).string = String(process);
    awards.forEach((award, index) => {
      const slot = box.find(`slots/prop_${index}`);
      // Awards beyond the slots of the prefab are left out.
      if (!slot) return;
      slot.active = true;
      this.showSlot(slot, award, status);
      slot.on('click', () => this.onClickSlot(award, process, status), this);
    });
  }

  private showSlot(slot: Node, { id, count }: Award, status: number): void {
    void BackpackManager.setSpriteFrameForItemId(this, id, slot.get('sp', Sprite));
    slot.get('cnt', Label).string = getNumStrToInteger(shownCount({ id, count }));
    slot.get('ylq').active = status === TaskState.Collected;
    slot.get('l1').active = status === TaskState.Collectable;
  }

  private onClickSlot({ id }: Award, optVal: number, status: number): void {
    // The request names the box by its process and not the award, so every slot of a collectable
    // box asks for the same thing.
    if (status === TaskState.Collectable) this.wish({ optType: WishOption.BOX, optVal });
    else if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, id);
  }

  private wish(body: { optType: number; optVal: number }): void {
    void this.play(
      request(CmdCode.HAI_SHEN_WISH_OPT, buildProto.HaiShenWishOptResp, buildProto.HaiShenWishOptReq, body),
    );
  }
}

import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type QyyInfoResp, type QyyResp, type QyySlot } from '@game/common/proto';
import { Animation, bind, Node } from '@game/engine';
import type { Edition } from './Edition';

const OFFERED = 1;

/** The panel in which up to three things a day are offered to the pools. */
export abstract class WorshipTribute extends WebsocketComponent {
  /** Its children are the slots, each with "award", "state" and "choose". */
  view = bind(Node);
  animateMask = bind(Node);
  animate = bind(Animation);

  protected abstract readonly edition: Edition;

  private slots: readonly QyySlot[] = [];

  private get chosen(): QyySlot[] {
    return this.slots.filter((_, place) => this.markOf(place).active);
  }

  override onLoad(): void {
    // A new day takes everything again, also while the panel is open.
    this.listen(CmdCode.AISHEN_QYY_INFO, buildProto.QyyInfoResp, this.showSlots);
    // The last day takes nothing any more.
    this.listen(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, ({ cmd }) => {
      if (cmd === CmdCode.AISHEN_QYY_INFO) this.hide();
    });
  }

  initView(slots: QyyInfoResp): void {
    this.animateMask.active = false;
    for (const slot of this.view.children) slot.get('choose').active = false;
    this.showSlots(slots);
  }

  clickWorShipCb(_event: unknown, place: string): void {
    const mark = this.markOf(Number(place));
    if (this.slots.at(Number(place))?.status === 0) mark.active = !mark.active;
  }

  async clickPutCb(): Promise<void> {
    const index = this.chosen.map(slot => slot.index).sort((a, b) => a - b);
    if (index.length === 0) {
      const isDone = this.slots.every(({ status }) => status !== 0);
      return tell(
        isDone
          ? '您今日已参与全部求姻缘,无法再次求姻缘,明日23点50分前请记得来瓜分奖励哦!'
          : '您还未选择任意道具,无法参与求姻缘',
      );
    }
    const reply = await playTurn(this, request(CmdCode.AISHEN_QYY, buildProto.QyyResp, buildProto.QyyReq, { index }), {
      show: ({ state }) => state === OFFERED && this.celebrate(),
      present: () => GameUtil.queryUserScore(),
      refresh: () => this.sendLoginMsg(CmdCode.AISHEN_PAGE),
      // What is marked here may have been taken by now; the panel is filled anew when it opens.
      onLost: () => this.hide(),
    });
    if (!reply) return;
    if (reply.state !== OFFERED) return this.tellShortage(reply);
    const str = reply.tips || '恭喜您今日求缘成功! 明日23点50分之前请记得来瓜分奖励哦!';
    void ResourceLoadUtil.openTips({ str, hideClose: true, okCall: () => this.hide() });
  }

  hide(): void {
    this.node.active = false;
  }

  /** What the player has chosen stays chosen while it can still be offered. */
  private showSlots({ qyy }: QyyInfoResp): void {
    this.slots = qyy.slice(0, this.view.children.length);
    this.slots.forEach(({ award, status }, place) => {
      const slot = this.view.children[place];
      slot.get('award', AwardIconComponent).setIcon(award?.id, award?.count);
      slot.get('state').active = status !== 0;
      slot.get('choose').active &&= status === 0;
    });
  }

  private markOf(place: number): Node {
    return this.view.children[place].get('choose');
  }

  /** The first chosen thing that the backpack lacks. Otherwise it is beans. */
  private lackedProp(): number {
    const isLacking = ({ award }: QyySlot) =>
      award && award.id !== PropId.SCORE && BackpackManager.getUserItemCount(award.id) < award.count;
    return this.chosen.find(isLacking)?.award?.id ?? PropId.SCORE;
  }

  private celebrate(): Promise<void> {
    this.animateMask.active = true;
    return this.animate.perform();
  }

  private tellShortage({ tips, bagId }: QyyResp): void {
    const { config, smallGiftView } = this.edition;
    const offerBag = () => {
      Object.assign(config, { AiShenFuDaiType: 0, FUDAI_ID: bagId });
      open(smallGiftView!);
      this.hide();
    };
    void ResourceLoadUtil.openTips({
      str: tips || '您的道具不足,无法求缘!',
      okCall: bagId ? offerBag : () => GameUtil.openMallFor(this.lackedProp()),
    });
  }
}

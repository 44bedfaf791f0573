import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { GiftType } from '@game/common/data/linkGifts';
import { type Award, buildProto, CmdCode, type QQzoneDailyGiftResp } from '@game/common/proto';
import { bind, events, Node, ScrollView } from '@game/engine';
import { fillShelf, GRANTED, type Shelf } from './gifts';
import { takeAwards } from '../../award/credit';

/** The hall waits for this before it goes on to its own pop-ups. */
export const releaseHall = () => events.emit(ConstantVals.AWARDANIMPLAYOVER);

export const refusalTip = (str: string) => void ResourceLoadUtil.openTips({ str, okCall: releaseHall, cannel: true });

/** The gift of the link by which the player came. It claims by itself, and shows only what was granted. */
export abstract class LinkGiftView extends WebsocketComponent {
  p_layout = bind(Node);
  p_scrollview = bind(ScrollView);

  private granted: readonly Award[] = [];

  protected abstract get shelf(): Omit<Shelf, 'layout'>;
  protected abstract begin(): Promise<void>;
  /** Tells the player why the server gave nothing. */
  protected abstract explainRefusal(tips: string): void;

  override onLoad(): void {
    this.node.active = false;
    void this.begin();
  }

  /** Not in the buttons' handler, since the back key closes the view too. */
  override onDestroy(): void {
    if (this.granted.length > 0) takeAwards(this.granted, true);
  }

  getClick(): void {
    this.close();
  }

  closeClick(): void {
    this.getClick();
  }

  protected async claim(giftType: GiftType): Promise<void> {
    const qzoneGiftId = Number(await MySdk.ins.getQzoneGiftId());
    if (!this.isValid) return;
    const [Req, Resp] = [buildProto.QQzoneDailyGiftReq, buildProto.QQzoneDailyGiftResp];
    const reply = await this.askLoginData(CmdCode.QZONE_DAILY_GIFT, Resp, Req, { giftType, qzoneGiftId });
    if (reply?.success === GRANTED) return this.show(reply);
    // Without an answer too the view must go: unseen, it covers the hall.
    if (reply) this.explainRefusal(reply.tips);
    else releaseHall();
    this.close();
  }

  /** Asks the host's gift exchange first. `explain` gets the code with which that refuses. */
  protected async claimIfHostAgrees(giftType: GiftType, explain: (code: number) => void): Promise<void> {
    const code = Number((await MySdk.ins.qzoneCheckGiftId())?.code ?? 0);
    if (!this.isValid) return;
    if (code === 0) return this.claim(giftType);
    explain(code);
    this.close();
  }

  protected async show({ awards }: QQzoneDailyGiftResp): Promise<void> {
    this.granted = awards;
    await fillShelf(this, { ...this.shelf, layout: this.p_layout }, awards);
    if (this.isValid) this.node.active = true;
  }

  private close(): void {
    PopDataLayer.of(this).close();
  }
}

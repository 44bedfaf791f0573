/*
 * Shows one slot of the wishes, either with the wishes left or with a pack for sale, and handles
 * its button. `setData` decides between the two through `needBuy` and has to run before a click,
 * since the handlers read `data`. A wish raises the flag `runAnimation`, which all slots share,
 * then shows the shaking lots, the reward and a refreshed page. The flag is lowered outside this
 * class, when `ShanHaiWishLayer` shows a page.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { buildProto, CmdCode, type ShanHaiWish } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node, RichText } from '@game/engine';
import { payWithMoney } from '../../../coupons/goods';
import { showTip } from '../../notices';
import { ShanHaiViewConstantVals } from '../../ShanHaiConstanVals';

/**
 * A kind that is not listed here gets an empty name in the texts.
 */
const KIND_NAMES: Partial<Record<number, string>> = { 1: '突破', 2: '功法', 3: '经验' };

/** Whether a pack stands in the place of the wish. */
export const needBuy = ({ liBaoId }: ShanHaiWish): boolean => liBaoId !== '' && liBaoId !== '0';

/** One kind of wish, or the pack that is offered in its place. */
export class ShanHaiWishItem extends WebsocketComponent {
  /** A wish is under way in one of the slots, until the next page shows what is left. */
  static runAnimation = false;

  wishNode = bind(Node);
  wishLabel = bind(RichText);
  buyNode = bind(Node);
  buyLabel = bind(Label);
  buyLayout = bind(Node);

  private data!: ShanHaiWish;
  private refreshPage?: () => void;

  /**
   * With 3 wishes in all and 1 done, 2 are left.
   */
  private get left(): number {
    return this.data.totalCount - this.data.doneCont;
  }

  setData(wish: ShanHaiWish, refreshPage: () => void): void {
    this.data = wish;
    this.refreshPage = refreshPage;
    // Exactly one of the two nodes is active, as both follow the same test.
    this.buyNode.active = needBuy(wish);
    this.wishNode.active = !needBuy(wish);
    const kind = KIND_NAMES[wish.qiFuType] ?? '';
    if (needBuy(wish)) return this.showPack(kind);
    // The number gets a colour of its own once a wish is used: 3 of 3 stays plain, 2 of 3 is
    // coloured.
    const left = this.left === wish.totalCount ? this.left : `<color=#6698f1>${this.left}</c>`;
    this.wishLabel.string = `<color=#fef4ce>祈愿${kind} ( ${left} / ${wish.totalCount} )</c>`;
  }

  onClickWish(): void {
    // The flag is static, so a wish in one slot also holds back the others.
    if (ShanHaiWishItem.runAnimation) return;
    if (this.left <= 0) return void showTip('您今日剩余祈愿次数不足，请明日再来！');
    const wish = request(
      CmdCode.SHAN_HAI_QI_FU_QIYUAN,
      buildProto.ShanHaiQiFuQiYuanResp,
      buildProto.ShanHaiQiFuQiYuanReq,
      { qiFuType: this.data.qiFuType },
    );
    void playTurn(this, wish, {
      prelude() {
        // Raised before the view opens, so that a second press during the shaking does nothing. It
        // stays up until a new page is shown, so `refresh` must lead to one.
        ShanHaiWishItem.runAnimation = true;
        return PopLayerManger.popView(ShanHaiViewConstantVals.Wish_DrawAnimation);
      },
      present: GameUtil.GetReward,
      refresh: this.refreshPage,
    });
  }

  onClickBuy({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const { liBaoId: cid, liBaoName, price } = this.data;
    // The payment is passed as a function, so that `buyShop` decides when it starts.
    GameUtil.buyShop(() => payWithMoney(liBaoName, price, cid), {
      cid,
      propName: this.buyLabel.string,
      propCount: 1,
      image: SPECIALSHOPICONPATH.tongzi,
    });
  }

  private showPack(kind: string): void {
    const { liBaoId, price, awards } = this.data;
    const shown = PlatformAPI.instance.conversionMoney(price, liBaoId, this.buyNode.get('btn/ly/q'));
    // A pack for which `getIsGiftCharge` holds shows its price without the suffix.
    this.buyNode.get('btn/ly/label', Label).string = `${shown}${GameUtil.getIsGiftCharge(liBaoId) ? '' : 'ygm'}`;
    this.buyLabel.string = `${kind}礼包`;
    GameUtil.setAwardIconComponent(this.buyLayout.children, awards, true);
  }
}

/*
 * Draws a page on which each tab stands for a tier, and a tier offers up to two packs, left and
 * right. Opening it asks the server for the page; the reply is kept in _data, from which both the
 * tabs and the two blocks are drawn. Picking another tab redraws from that kept reply without
 * asking again. _currentIndex is the shared choice: it decides which tab looks selected and which
 * tier fills the blocks.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { SHENQI_GAINS_EVENT } from '@game/client/handle/layerScript/shenQi/ShenQiBonusInfoViewV2';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type MeiRiLiBaoPack,
  type MeiRiLiBaoTier,
  type MeiRiLiBaoV2Resp,
} from '@game/common/proto';
import {
  bind,
  bindAll,
  Button,
  type ClickEvent,
  events,
  Label,
  List,
  Node,
  rgb,
  Sprite,
  SpriteFrame,
} from '@game/engine';

const BADGE_AT = { x: 392, y: 220 };

/** The nodes of one of the two packs. */
interface Block {
  rebate: Label;
  awards: Node;
  button: Node;
  oldPrice: Label;
}

/** Two packs a day at each price, which a row of tabs names. */
export class Activity349Main extends WebsocketComponent {
  p_list = bind(List);
  p_fanliLeft = bind(Label);
  p_fanliRight = bind(Label);
  p_lyLeft = bind(Node);
  p_lyRight = bind(Node);
  p_buyBtnLeft = bind(Node);
  p_buyBtnRight = bind(Node);
  p_unlockTips = bind(Node);
  p_oldPriceLeft = bind(Label);
  p_oldPriceRight = bind(Label);
  /** The pictures of the selected tab, and of the others. */
  p_btnSpf = bindAll(SpriteFrame);
  p_ySpf = bindAll(SpriteFrame);

  /**
   * Index 0 is for the selected tab and 1 for the others, the same order as in p_btnSpf and
   * p_ySpf.
   */
  private readonly _lbColor = [rgb(152, 50, 27), rgb(16, 68, 117)];
  private _currentIndex = 0;
  private _data: MeiRiLiBaoV2Resp | null = null;

  override onLoad(): void {
    this.listen(CmdCode.MEI_RI_LI_BAO_V2_PAGE, buildProto.MeiRiLiBaoV2Resp, this.showPage);
    this.askPage();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_349);
  }

  /** Tabs are used again for other tiers, so each is drawn by its tier. */
  listCall(tab: Node, index: number): void {
    tab.get('ly/label', Label).string = `${this._data?.itemList[index].price ?? ''}`;
    // The index travels as text in the click data, and tagBtnClick turns it back: tab 2 sends "2".
    GameUtil.setButtonClickEvent<Activity349Main>(tab.component(Button), this, 'tagBtnClick', `${index}`);
    this.setTagBtn(tab, index === this._currentIndex);
  }

  tagBtnClick(_event: ClickEvent, tier: string): void {
    const index = Number(tier);
    if (index === this._currentIndex) return;
    const former = this._currentIndex;
    this._currentIndex = index;
    // Only the tab that loses the selection and the one that gains it need drawing, so going from
    // 0 to 2 redraws 0 and 2. _currentIndex has to be changed by then, since listCall compares
    // against it.
    this.p_list.updateItem([former, index]);
    const chosen = this._data?.itemList.at(index);
    if (!chosen) return;
    this.setData(chosen);
    events.emit(SHENQI_GAINS_EVENT, chosen.b1?.liBaoId ?? '', true);
  }

  private setTagBtn(tab: Node, isSelected: boolean): void {
    const look = isSelected ? 0 : 1;
    tab.component(Sprite).spriteFrame = this.p_btnSpf[look];
    tab.get('ly/label').color = this._lbColor[look];
    if (GameUtil.getTicketIsOpen()) tab.get('ly/yuan', Sprite).spriteFrame = this.p_ySpf[look];
    tab.get('mask_yellow').active = isSelected;
    tab.get('mask_blue').active = !isSelected;
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.MEI_RI_LI_BAO_V2_PAGE);
  }

  private showPage(page: MeiRiLiBaoV2Resp): void {
    this._data = page;
    // A later reply keeps the player on the chosen tab instead of going back to the first.
    const tier = page.itemList.at(this._currentIndex);
    if (tier) this.setData(tier);
    this.p_list.numItems = page.itemList.length;
    // The badge takes its id from the first tier, whichever tab is chosen; without one no badge is
    // added.
    const dj = page.itemList.at(0)?.b1?.liBaoId;
    const { viewType } = SQConstanVals;
    if (dj)
      void GameUtil.addShenQiBonusInfoViewV2(this, {
        childNode: this.node,
        dj,
        viewType: viewType.MRLB,
        pos: BADGE_AT,
      });
  }

  private setData({ b1, b2, b2NeedB1 }: MeiRiLiBaoTier): void {
    // With b2NeedB1 set, the second pack stays locked until the first is bought; a tier that has
    // no b1 counts as not bought.
    const isLocked = b2NeedB1 && !b1?.isBuy;
    // Passed on as the buy condition of the right block only; when it answers false it also tells
    // the player why.
    const mayBuySecond = () => {
      if (isLocked) briefTip('需购买前置礼包');
      return !isLocked;
    };
    const left = {
      rebate: this.p_fanliLeft,
      awards: this.p_lyLeft,
      button: this.p_buyBtnLeft,
      oldPrice: this.p_oldPriceLeft,
    };
    const right = {
      rebate: this.p_fanliRight,
      awards: this.p_lyRight,
      button: this.p_buyBtnRight,
      oldPrice: this.p_oldPriceRight,
    };
    this.p_unlockTips.active = isLocked;
    if (b1) this.setBlockInfo(left, b1);
    if (b2) this.setBlockInfo(right, b2, mayBuySecond);
  }

  private setBlockInfo(
    block: Block,
    { liBaoId, oldPrice, fanLi, isBuy }: MeiRiLiBaoPack,
    buyCondition?: () => boolean,
  ) {
    const pack = GameUtil.getGiftPackPropInfo(liBaoId);
    if (!pack) return;
    GameUtil.setAwardIconComponent(block.awards.children, pack.awards);
    block.oldPrice.string = `原价:${oldPrice}`;
    // The old price is of use only while the pack can still be bought.
    block.oldPrice.node.active = !isBuy;
    block.rebate.string = `${fanLi}%`;
    // A pack sells once, so isBuy is turned into a count: 1 of 1 when bought, otherwise 0 of 1.
    GameUtil.setBuyPackgeGiftBtnB(block.button, liBaoId, {
      currentBuyCnt: isBuy ? 1 : 0,
      maxBuyCnt: 1,
      img: SPECIALSHOPICONPATH.meiri,
      buyCondition,
    });
  }
}

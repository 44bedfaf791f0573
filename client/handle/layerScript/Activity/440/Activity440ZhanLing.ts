/*
 * Presents the festival's pass: the base page gets its labels, bar, locks and claim request from
 * the hooks here, and this class adds the pack that is sold with the pass and a wing on show. The
 * pack is looked up by libaoId both for drawing and for buying.
 */
import { WingUtil } from '@game/client/handle/Game/wing/WingUtil';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type CmTxz1Info } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node, ProgressBar } from '@game/engine';
import { PassPage } from '../kit/PassPage';
import { PackSlot } from '../kit/rows/PackSlot';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

const WING_KIND = 25;

export class Activity440ZhanLing extends PassPage<CmTxz1Info> {
  curLv = bind(Label);
  expBar = bind(ProgressBar);
  expText = bind(Label);
  previewAward = bind(Node);
  superLock = bind(Node);
  wingGiftNode = bind(PackSlot);
  wing = bind(Node);

  protected page = Activity440SubMsgMap[Activity440ViewEnum.ZHANLING];
  protected override afterTurn = [CmdCode.SMSH_TOKEN_PAGE, CmdCode.SMSH_MAIN_PAGE];

  clickBuyGift({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const pack = this.data && GameUtil.getGiftPackPropInfo(this.data.libaoId);
    // Covers both a page that has not arrived and an id without a pack.
    if (!pack) return;
    // The balance matters only for packs that getIsGiftCharge picks out. Holding exactly the price
    // is enough.
    if (GameUtil.getIsGiftCharge(pack.cid) && GameUtil.userInfo.giftCount < pack.price)
      GameUtil.ticketInsufficientTips();
    else GameUtil.buyTicketPackage(pack.cid, '');
  }

  protected get parts() {
    return {
      level: this.curLv,
      bar: this.expBar,
      barText: this.expText,
      preview: this.previewAward,
      locks: [this.superLock],
    };
  }

  protected passOf(data: CmTxz1Info) {
    return data;
  }

  protected claimAll() {
    return request(CmdCode.SMSH_TOKEN_AWARD, buildProto.CmGetAwardsResp);
  }

  protected override scrollToLevel(level: number): void {
    // Levels 1 and 2 leave the list where it is. Level 5 points out index 4, as rows count from 0.
    if (level > 2) this.list.pointOut(level - 1, 0);
  }

  protected override initView(data: CmTxz1Info): void {
    super.initView(data);
    const pack = GameUtil.getGiftPackPropInfo(data.libaoId);
    // An unknown pack leaves the slot untouched, while the wing is still shown.
    if (pack) this.wingGiftNode.show(pack, '', data.lb1State > 0);
    void WingUtil.getNewShowWingNodeInMall(this, WING_KIND, this.wing, this, true);
  }
}

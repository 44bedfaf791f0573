/*
 * Lists bags that have to be bought in order: one stays locked until the bag before it is sold
 * out. The page's reply is stored first and then drives the list, whose rows listCall draws by
 * index from that stored page. Sold-out and locked states are worked out from the purchase counts
 * on each use. A purchase passes through `buy`, which checks the lock again before the shop is
 * called.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type LianGouLiBao, type LianGouLiBaoPage } from '@game/common/proto';
import { bind, Label, List, type Node, Sprite } from '@game/engine';

const PICTURES = 'fish/activity/347/res/';
const SCROLL_SECONDS = 0.2;
const BADGE_AT = { x: 396, y: 222 };
const WIDE_REBATE = 999;

const isSoldOut = ({ buyTimes, maxBuyTimes }: LianGouLiBao): boolean => buyTimes >= maxBuyTimes;

/** Lucky bags, of which each opens the next. */
export class Activity347Main extends WebsocketComponent {
  p_list = bind(List);

  /**
   * Prefixes for the purchase count by reset type. Types that are missing here, such as 0, get no
   * prefix.
   */
  private readonly _resetTypeName: Partial<Record<number, string>> = { 1: '每日', 2: '每周', 3: '每月' };
  private _data: LianGouLiBaoPage | null = null;

  /**
   * Empty until the first reply.
   */
  private get bags(): readonly LianGouLiBao[] {
    return this._data?.itemList ?? [];
  }

  override onLoad(): void {
    this.listen(CmdCode.LIAN_GOU_LI_BAO_PAGE, buildProto.LianGouLiBaoPage, this.showPage);
    this.askPage();
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_347);
  }

  listCall(row: Node, index: number): void {
    const bag = this.bags[index];
    const { liBaoId, icon, color, fanLi, buyTimes: currentBuyCnt, maxBuyTimes: maxBuyCnt } = bag;
    const pack = GameUtil.getGiftPackPropInfo(liBaoId);
    const rebate = row.get('fanli/fanliLb', Label);
    void this.loadSpriteFrame(PICTURES + liBaoId, row.get('name', Sprite));
    void this.loadSpriteFrame(PICTURES + icon, row.get('libaoIcon', Sprite));
    void this.loadSpriteFrame(`${PICTURES}fanli_${color}`, row.get('fanli', Sprite));
    rebate.string = `${fanLi}%`;
    // A rebate of 999% keeps its full size, while one of 1000% or more is shrunk to fit.
    rebate.node.scale = fanLi > WIDE_REBATE ? 0.9 : 1;
    const period = this._resetTypeName[this._data?.resetType ?? 0] ?? '';
    row.get('zhezhao/weekLb', Label).string = `${period}${currentBuyCnt}/${maxBuyCnt}次`;
    row.get('ygmMask').active = isSoldOut(bag);
    row.get('wjsMask').active = this.isLocked(index);
    row.get('awardLy').active = pack !== null;
    // The mark and the button start out hidden, so a row drawn again for a bag without a known
    // pack shows neither. Otherwise the helper below takes over.
    row.get('ygm').active = false;
    row.get('buyBtn').active = false;
    if (!pack) return;
    GameUtil.setAwardIconComponent(row.get('awardLy').children, pack.awards);
    GameUtil.setBuyPackgeGiftBtn(row.get('buyBtn'), liBaoId, {
      currentBuyCnt,
      maxBuyCnt,
      ygm: row.get('ygm'),
      img: PICTURES + icon,
      // Puts the lock check between click and purchase. The bag's own index is used, not the one
      // the helper passes, and the defaults apply if it gives no id or picture.
      call: (_index, id = liBaoId, img = '') => this.buy(index, id, img),
    });
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.LIAN_GOU_LI_BAO_PAGE);
  }

  private isLocked(index: number): boolean {
    // The first bag has none before it and is never locked. If the first allows 2 purchases and
    // has 1, the second remains locked.
    return index > 0 && !isSoldOut(this.bags[index - 1]);
  }

  private buy(index: number, packId: string, image: string): void {
    if (this.isLocked(index)) briefTip('需购买前置福袋');
    else GameUtil.buyTicketPackage(packId, image);
  }

  private showPage(page: LianGouLiBaoPage): void {
    // Must be stored before numItems is set, because listCall reads the bags from it.
    this._data = page;
    this.p_list.numItems = page.itemList.length;
    // The first bag that is still on sale.
    this.p_list.pointOut(
      page.itemList.findIndex(bag => !isSoldOut(bag)),
      SCROLL_SECONDS,
    );
    // The badge goes by the first bag's id, and an empty page gets none.
    const dj = page.itemList.at(0)?.liBaoId;
    const { viewType } = SQConstanVals;
    if (dj)
      void GameUtil.addShenQiBonusInfoViewV2(this, {
        childNode: this.node,
        dj,
        viewType: viewType.MZCZFD,
        pos: BADGE_AT,
      });
  }
}

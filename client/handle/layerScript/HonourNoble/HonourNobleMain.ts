/*
 * Runs the frame around the noble pages: the player's rank, progress, assets and red points.
 * switchTagDelegate asks for the main page, and initView draws the reply and keeps it in page,
 * where the help text, the rank button and the currency query look later. Assets can change
 * between two such replies, so a user info event or a prop count reply redraws the cells alone.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ask, open } from '@game/client/util/shorthands';
import { HonourNobleEnum, NobleOpt } from '@game/common/data/nobles';
import type { Award } from '@game/common/proto';
import { buildProto, CmdCode, type NobleMainPageRes } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, ProgressBar, Sprite } from '@game/engine';
import { HonourNobleConfig, HonourNobleSubMsgMap, HonourNobleSubViewEnum as Tab } from './HonourNobleConfig';
import { HonourNobleUtil } from './HonourNobleData';
import { rest } from './nobleNodes';

const AT_THE_TOP = '已升至最高爵位';
/**
 * A reply to one of these makes the centre query the count of the exchange currency again.
 * FREE_GIFT isn't among them, so claiming it sends no such query.
 */
const EXCHANGES = [NobleOpt.MEDAL_GOODS, NobleOpt.MEDAL_PACK, NobleOpt.SCORE_GOODS];

/** The noble centre: the player's rank and assets above four pages. */
export class HonourNobleMain extends ActivityBaseLayerComponent {
  myInfo = bind(Node);
  myLv = bind(Node);
  rps = bindAll(Node);
  tips = bind(Label);
  override defaultTag = Tab.WELFARE;
  protected override msgMap = HonourNobleSubMsgMap;

  private page?: NobleMainPageRes;

  override onLoad(): void {
    super.onLoad();
    events.on(ConstantVals.UPDATEUSERINFO, this.initPlayerAssets, this);
    this.listen(CmdCode.NOBLE_MAIN_PAGE, buildProto.NobleMainPageRes, this.initView);
    this.listen(CmdCode.NOBLE_OPT, buildProto.NobleOptRes, ({ opt }) => {
      if (EXCHANGES.includes(opt)) this.reqActCostProp();
    });
    // Replies about other props can arrive here too, so the id is checked against the currency of
    // the current page.
    this.listen(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountRes, ({ itemId: id, count }) => {
      if (id === this.page?.media?.id) this.initMedalCount({ id, count });
    });
  }

  override onDestroy(): void {
    ask(CmdCode.NOBLE_QUERY_INFO);
  }

  initView(page: NobleMainPageRes): void {
    const { rp, lv, exp, needExp, upNeedMedia, media } = (this.page = page);
    // At lv 3 this is the name of rank 4. The floor keeps the tip from naming anything below the
    // knight. Above the highest rank the name is empty, which does no harm where needExp is 0, as
    // the tip then leaves it out.
    const nextRank = HonourNobleUtil.getNobleInfoByLv(Math.max(lv + 1, HonourNobleEnum.QISHI)).name;
    this.rps.forEach((dot, tab) => (dot.active = Boolean(rp[tab])));
    // Lets HonourNobleEntrance buttons elsewhere follow: their point is lit as soon as one entry
    // of rp is 1.
    events.emit(HonourNobleConfig.Event.NOBLE_RP, rp.includes(1));
    void this.loadSpriteFrame(HonourNobleUtil.getNobleInfoByLv(lv).icon, this.myLv.get('myLv', Sprite));
    // A needExp of 0 stands for the top rank, and testing it here and below also avoids a division
    // by zero. With exp 30 and needExp 120 the label reads "30/120" and the bar stands at 0.25.
    this.myLv.get('value', Label).string = needExp ? `${exp}/${needExp}` : AT_THE_TOP;
    this.myLv.get('ProgressBar', ProgressBar).progress = needExp ? exp / needExp : 1;
    this.tips.string = needExp ? `再获得${upNeedMedia}荣耀勋章可升级${nextRank}` : AT_THE_TOP;
    this.initPlayerAssets();
    if (media) this.initMedalCount(media);
  }

  /**
   * Reads only GameUtil.userInfo, not page, so the user info event may call it before the first
   * main page has come.
   */
  initPlayerAssets(): void {
    const { lUserScore, giftCount } = GameUtil.userInfo;
    this.cell('bean').AwardName = MathUtil.addComma(lUserScore);
    this.cell('medal').setIconCustomCount(ConstantVals.PROPDATA_GIFTID, String(giftCount));
  }

  /**
   * The prop's multiplier is applied before the commas are added: a count of 5 with a multiplier
   * of 1000 reads 5,000.
   */
  initMedalCount({ id, count }: Award): void {
    this.cell('score').setIconCustomCount(id, MathUtil.addComma(count * PropmultManager.getPropMultByID(id)));
  }

  /**
   * Sends nothing until a page with a currency has arrived. The answer comes back through the
   * QUERY_PROP_COUNT listener set in onLoad.
   */
  reqActCostProp(): void {
    const itemId = this.page?.media?.id;
    if (itemId) this.sendLoginMsg(CmdCode.QUERY_PROP_COUNT, buildProto.QueryItemCountReq, { itemId });
  }

  clickAddAssetsCb(event: ClickEvent, propId: string): void {
    rest(event);
    GameUtil.openMallFor(Number(propId));
  }

  clickAddNobleCb(event: ClickEvent): void {
    rest(event);
    if (!this.page) return;
    const isCivilian = this.page.lv === HonourNobleEnum.CIVILIAN;
    // Cleared before the view changes, so that the welfare page finds the rank cards marked as not
    // yet offered. Players with a rank go to the packs and leave the mark alone.
    if (isCivilian) HonourNobleConfig.Value.cardPopState = false;
    this.changeView(isCivilian ? Tab.WELFARE : Tab.GIFT);
  }

  clickHelpCb(event: ClickEvent): void {
    rest(event);
    open(HonourNobleConfig.SubView.RULE, this.page?.rule ?? '');
  }

  protected override switchTagDelegate(): void {
    this.sendLoginMsg(CmdCode.NOBLE_MAIN_PAGE);
  }

  private cell(asset: string): AwardIconComponent {
    return this.myInfo.get(`${asset}/award`, AwardIconComponent);
  }
}

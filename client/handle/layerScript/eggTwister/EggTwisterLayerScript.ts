/*
 * Shows the prizes of each VIP level on its own page and plays the draws of the capsule machine.
 * The page reply is the one source of the remaining draws and the probability text; the first
 * reply also builds the pages, whose cells are filled when a page is first turned to. Both draw
 * buttons end in draw, which sends the request, runs the animation, hands out the reply and asks
 * for the page again. The number of draws is not counted down locally, so it changes when that
 * next page reply arrives.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type VipDrawAwards, type VipDrawPageResp, type VipDrawResp } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  Label,
  Node,
  PageView,
  type Point,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { PropFrameScript } from '../bag/PropFrameScript';

const TOP_ROW_Y = 75;
const BESIDE_ONE_DRAW = { x: 260, y: -135 };

/**
 * An error in the reply ends the turn with its message and no awards. Otherwise each award is
 * added to the backpack by its count, while totalScore is passed on as the new total and not as a
 * gain.
 */
function handOut({ errorMsg, awards, totalScore }: VipDrawResp): void {
  if (errorMsg) return void ResourceLoadUtil.openTipsTwo({ str: errorMsg });
  for (const { id, count } of awards) BackpackManager.addBackPackCountAndRefresh(id, count);
  BackpackManager.refreshHallAllScore(totalScore);
  GameUtil.onShowAwardLayerByTooolItem(awards);
}

/** Activity 246: a capsule machine, with a page of prizes for each VIP level. */
export class EggTwisterLayerScript extends WebsocketComponent {
  p_pageView = bind(PageView);
  /** A page, whose layout "prizes" takes the cells. */
  p_windowPre = bind(Prefab);
  p_awardItemPre = bind(Prefab);
  p_twisterOneBtn = bind(Button);
  p_twisterAllBtn = bind(Button);
  p_lastTswiterLb = bind(Label);
  p_anim = bind(Animation);
  p_resetNodeAry = bindAll(Node);
  p_vipSp = bind(Sprite);
  p_vipSpriteFrame = bindAll(SpriteFrame);
  p_leftBtn = bind(Node);
  p_rightBtn = bind(Node);

  private readonly _onePageMaxAwardCnt = 8;
  private levels: VipDrawAwards[] = [];
  private probDesc?: string;
  private leftTimes = 0;

  override onLoad(): void {
    this.listen(CmdCode.VIP_DRAW_PAGE, buildProto.VipDrawPageResp, this.showPage);
    this.sendLoginMsg(CmdCode.VIP_DRAW_PAGE);
  }

  twisterOneClick(): void {
    void this.draw(1, 'eggTwister_once', BESIDE_ONE_DRAW);
  }

  twisterAllClick(): void {
    void this.draw(this.leftTimes, 'eggTwister_all');
  }

  leftClick(): void {
    this.p_pageView.scrollToPage(this.p_pageView.currentPage - 1);
  }

  rightClick(): void {
    this.p_pageView.scrollToPage(this.p_pageView.currentPage + 1);
  }

  /**
   * Brings the arrows, the VIP picture and the prizes in line with the current page. Page 0 stands
   * for VIP 1, hence the index + 1: page 2 takes picture 3. The arrows hide at either end, which
   * keeps leftClick and rightClick within the pages.
   */
  pageViewCallBack(): void {
    const { currentPage: index, pages } = this.p_pageView;
    this.p_leftBtn.active = index > 0;
    this.p_rightBtn.active = index < pages.length - 1;
    this.p_vipSp.spriteFrame = this.p_vipSpriteFrame[index + 1] ?? null;
    if (pages[index]) this.showPrizes(pages[index].get('prizes'), this.levels[index]);
  }

  lotteryProbability(): void {
    // Compared with undefined, so nothing opens before the first page reply, while an empty text
    // still counts as loaded.
    if (this.probDesc !== undefined) open(ViewConstantVals.LOTTERYPROBABILITY, this.probDesc);
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }

  private showPage({ vipAwards, leftTimes, probDesc }: VipDrawPageResp): void {
    this.probDesc = probDesc;
    this.leftTimes = leftTimes;
    this.p_lastTswiterLb.string = `${leftTimes} `;
    // Later replies, such as the one after a draw, stop here: the pages exist already, and
    // building them again would double them.
    if (this.levels.length > 0) return;
    // A leading entry for VIP 0 gets no page. Dropping it keeps levels[0] at VIP 1, on which the
    // picture index and turnToOwnLevel both rely.
    this.levels = vipAwards.slice(vipAwards[0]?.vip === 0 ? 1 : 0);
    this.levels.forEach(() => this.p_pageView.addPage(this.p_windowPre.instantiate()));
    this.turnToOwnLevel();
    this.pageViewCallBack();
  }

  private showPrizes(grid: Node, { items }: VipDrawAwards): void {
    // Cells are added once for a page; turning back to it finds them in place.
    if (grid.children.length > 0) return;
    for (const { id, count } of items) {
      const cell = grid.addChild(this.p_awardItemPre.instantiate()).get('propFrame', PropFrameScript);
      cell.bGet = true;
      cell.onSetPropShowW(id, count, 0.75);
    }
    // With at most 4 prizes, half of the 8 a page holds, the grid is placed at TOP_ROW_Y.
    if (items.length <= this._onePageMaxAwardCnt / 2) grid.y = TOP_ROW_Y;
  }

  private turnToOwnLevel(): void {
    // Order 3 gives page 2, and order 0 is raised from -1 to page 0. An order beyond the last page
    // leaves the view where it is.
    const index = Math.max(0, GameUtil.userInfo.newUserMemberOrder - 1);
    if (index < this.levels.length) this.p_pageView.scrollToPage(index, 0);
  }

  private async draw(drawTimes: number, clip: string, tipAt?: Point): Promise<void> {
    // Without draws left no request goes out. The tip for a single draw is placed relative to this
    // layer; for drawing all, both position and parent are left undefined.
    if (this.leftTimes < 1) {
      return ResourceLoadUtil.openTipsTransparent('抽奖次数不足！', {
        time: 2,
        pos: tipAt,
        addNode: tipAt && this.node,
      });
    }
    // Both buttons go off together, so neither can start a second draw while this one is being
    // played.
    this.enableDraws(false);
    this.turnToOwnLevel();
    const raffle = request(CmdCode.VIP_DRAW_RAFFLE, buildProto.VipDrawResp, buildProto.VipDrawReq, { drawTimes });
    await playTurn(this, raffle, {
      show: () => {
        this.showCapsules(true);
        return this.p_anim.perform(clip);
      },
      present: (_, reply) => handOut(reply),
      refresh: () => this.sendLoginMsg(CmdCode.VIP_DRAW_PAGE),
    });
    this.enableDraws(true);
    // The next draw may have begun within this half second. Its animation needs the capsules, so
    // they are hidden only if nothing is playing.
    this.scheduleOnce(() => this.p_anim.isPlaying() || this.showCapsules(false), 0.5);
  }

  private enableDraws(isEnabled: boolean): void {
    this.p_twisterOneBtn.interactable = this.p_twisterAllBtn.interactable = isEnabled;
  }

  private showCapsules(isShown: boolean): void {
    for (const node of this.p_resetNodeAry) node.active = isShown;
  }
}

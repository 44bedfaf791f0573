/*
 * Shows the star upgrade of one cannon: its chance, costs, stars and descriptions beside a list of
 * cannons to choose from. Enabling the tab requests the page of the cannon in
 * `WingCommonConfig.curSelectCannonID`, and each answer goes through `initView`, which keeps it in
 * `_data` and redraws from it. Choosing another cannon or finishing an upgrade only sends a new
 * request, so the page changes when the answer comes. Disabling the tab forgets the chosen cannon,
 * and the next page then counts as the first of a new visit.
 */
import { percentText } from '@game/client/util/amountText';
import { showCosts } from '@game/client/util/Components/awards/showCosts';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, type CannonWingCost, type CannonWingUpgradePageResp, CmdCode } from '@game/common/proto';
import {
  bind,
  Button,
  type ClickEvent,
  events,
  Label,
  List,
  Node,
  Prefab,
  RichText,
  Skeleton,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { loadCannon } from '../../cannon/loadCannon';
import { WingCommonConfig, WingDataMap, WingMainSubContentIndex } from '../WingConstanVals';
import { CannonStarDescItem } from './CannonStarDescItem';
import { CannonStarRow, showCannon } from './CannonStarRow';
import { WingCannonConfig } from './WingCannonConfig';

/** The places of the material cells, by their number. */
// oxfmt-ignore
const _materPosConfig: Partial<Record<number, [x: number, y: number][]>> = {
  1: [[0, 70]],
  2: [[-100, 50], [100, 50]],
  3: [[-230, -80], [0, 70], [230, -80]],
  4: [[-230, -80], [-100, 50], [100, 50], [230, -80]],
};

/** The buttons' custom data. */
export const StarButton = { close: '1', packs: '2', upgrade: '3' } as const;

/** The shop's star tab. It asks for its own data. */
export class CannonUpLevel extends ActivitySubContentBaseComponent {
  override subIndex = WingMainSubContentIndex.UPLEVEL;

  cannonIcon = bind(loadCannon);
  cannonList = bind(List);
  stars = bind(Node);
  starSp = bind(SpriteFrame);
  unStarSp = bind(SpriteFrame);
  /** Its children are `CostCell`s. */
  needMater = bind(Node);
  successPro = bind(Label);
  risk = bind(Node);
  curLv = bind(Label);
  curDesc = bind(RichText);
  nextDesc = bind(RichText);
  nextDescTitle = bind(Node);
  upLvBtn = bind(Button);
  /** Holds the skeleton "eff". */
  effNode = bind(Node);
  /** The effects of the stars, as the lines of its "layout". */
  stageDescNode = bind(Node);
  cannonStarDescPre = bind(Prefab);

  /**
   * The cannon of the last page that came. It is empty until the first page of a visit, and
   * `initView` tells a first page by that.
   */
  private _cannonId = '';
  private _data?: CannonWingUpgradePageResp;

  set UpLvBtn(isEnabled: boolean) {
    this.upLvBtn.interactable = this.upLvBtn.node.get('mask').active = isEnabled;
  }

  override onLoad(): void {
    this.listen(CmdCode.CANNON_WING_UPGRADE_PAGE, buildProto.CannonWingUpgradePageResp, this.initView);
  }

  override onEnable(): void {
    this.requestCannonInfo(WingCommonConfig.curSelectCannonID);
  }

  /**
   * Clears the shared choice along with the own one, so a cannon picked for this visit is not
   * asked for again on the next. The effect is hidden here too, as the tab can close while its
   * clip still plays.
   */
  override onDisable(): void {
    this._cannonId = WingCommonConfig.curSelectCannonID = '';
    this.effNode.active = false;
  }

  setData(): void {}

  /**
   * Without an argument it asks again for the cannon that is shown, which is how a page is
   * refreshed.
   */
  requestCannonInfo(id = this._cannonId): void {
    this.sendLoginMsg(CmdCode.CANNON_WING_UPGRADE_PAGE, buildProto.CannonWingIdReq, { id });
  }

  initView(data: CannonWingUpgradePageResp): void {
    const { id, star, totalStar, pts } = data;
    const cannon = pts.find(it => it.id === id);
    const isFull = star === totalStar;
    // Has to be read before `_cannonId` takes the new id below, or no page would count as the
    // first.
    const isFirstOfVisit = this._cannonId === '';
    // Stored before `numItems` is set, because `listCall` fills the rows from `_data`.
    this._data = data;
    this._cannonId = id;
    this.successPro.string = isFull
      ? '已满级'
      : `当前成功概率:${percentText(data.prop)}(神器加成+${percentText(data.addup)})`;
    this.risk.active = !isFull;
    this.curLv.string = `当前等级: ${star}级`;
    this.initCannonDesc(data);
    this.setUpLvBtnState(data);
    this.cannonList.numItems = pts.length;
    // Scrolls only on the first page, so that a later click or upgrade leaves the list where the
    // player put it. One row is kept above the chosen one: index 5 scrolls to row 4, and index 0
    // stays at 0.
    if (isFirstOfVisit && cannon) this.cannonList.scrollTo(Math.max(0, pts.indexOf(cannon) - 1), 0);
    // An id that is not among `pts` is shown at stage 1.
    showCannon(this.cannonIcon, id, cannon?.stage ?? 1);
    this.setCannonStarDesc(id, star);
    this.initStar(totalStar, star);
    this.initNeedMater(data.costInfo);
  }

  listCall(row: Node, index: number): void {
    const cannon = this._data?.pts[index];
    if (!cannon) return;
    row.component(CannonStarRow).show(cannon, cannon.id === this._data?.id);
    GameUtil.setButtonClickEvent<CannonUpLevel>(row.component(Button), this, 'clickCannonIconCb', cannon.id);
  }

  clickCannonIconCb({ target }: ClickEvent, id: string): void {
    GameUtil.unMadClick(target);
    // A click on the cannon that is already shown sends nothing.
    if (id !== this._data?.id) this.requestCannonInfo(id);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === StarButton.close) closeViews(WingCannonConfig.view.UP_LV_VIEW);
    if (button === StarButton.packs) open(WingCannonConfig.view.GIFT_VIEW);
    if (button === StarButton.upgrade) this.upgrade();
  }

  /**
   * Plays one of two clips of the same skeleton, with a sound to match, and hides the effect when
   * the clip is over. The promise ends with the clip, so a caller can wait for it.
   */
  async showCannonUpResult(isSuccess: boolean): Promise<void> {
    this.effNode.active = true;
    MusicManger.playEffectAt(`fish/game/wing/res/sound/${isSuccess ? 'starGained' : 'starLost'}`);
    await this.effNode.get('eff', Skeleton).perform(isSuccess ? 'animation1' : 'animation2');
    this.effNode.active = false;
  }

  private upgrade(): void {
    // One material that falls short is enough to stop here, before anything is sent. Having
    // exactly the needed count passes.
    if (this._data?.costInfo.some(({ count, myCount }) => myCount < count)) return tell('材料不足');
    const asked = request(CmdCode.CANNON_WING_UPGRADE, buildProto.CannonWingUpgradeResp, buildProto.CannonWingIdReq, {
      id: this._cannonId,
    });
    void playTurn(this, asked, {
      show: ({ id, success, currentStage }) => {
        // Asked for before the clip starts, so the new star and costs can arrive while it plays. A
        // failed try needs the new page as well, and only a success is announced to the other
        // listeners.
        this.requestCannonInfo(id);
        if (success) events.emit(WingCommonConfig.cannon_up_level, id, currentStage);
        return this.showCannonUpResult(success);
      },
      refresh: () => this.requestCannonInfo(),
    });
  }

  private initCannonDesc({ currentAddDesc, nextAddDesc, star, totalStar }: CannonWingUpgradePageResp): void {
    this.curDesc.string = GameUtil.onGetRichText(currentAddDesc);
    this.nextDesc.string = GameUtil.onGetRichText(nextAddDesc);
    this.nextDescTitle.active = star !== totalStar;
  }

  private setUpLvBtnState({ id, pts, star, totalStar }: CannonWingUpgradePageResp): void {
    // Needs both a star left to gain and an unlocked entry for this cannon in `pts`. A cannon that
    // is missing from the list counts as locked.
    this.UpLvBtn = totalStar > star && pts.some(cannon => cannon.id === id && cannon.unlock);
  }

  private initStar(total: number, current: number): void {
    // With a total of 5 and a current star of 3, the first five nodes are shown, three of them
    // lit, and any further nodes are hidden.
    this.stars.children.forEach((star, index) => {
      star.active = index < total;
      star.component(Sprite).spriteFrame = index < current ? this.starSp : this.unStarSp;
    });
  }

  private initNeedMater(costs: readonly CannonWingCost[]): void {
    showCosts(this.needMater, costs);
    // Runs after `showCosts` has been given the cells. Only one to four costs have places; with
    // another number the cells stay where they are.
    _materPosConfig[costs.length]?.forEach((place, index) => this.needMater.children[index]?.setPosition(...place));
  }

  private setCannonStarDesc(id: string, curStar: number): void {
    // Each line starts with one digit, the star that brings the effect: "3abc" gives star 3 and
    // the text "abc". A line without a leading digit gets star 0, which counts as reached. A
    // cannon without a text hides the whole box.
    const text = WingDataMap.cannonWing[id]?.previewDesc;
    this.stageDescNode.active = Boolean(text);
    if (!text) return;
    const layout = this.stageDescNode.get('layout');
    const lines = text.split('\n');
    // This runs for each page, so the old lines have to go before the new ones are added.
    layout.destroyAllChildren();
    let height = lines.length > 2 ? 30 : 25;
    for (const line of lines) {
      const item = layout.addChild(this.cannonStarDescPre.instantiate()).component(CannonStarDescItem);
      item.CannonStarLv = { showStar: Number(line.charAt(0)) || 0, curStar };
      item.CannonStarDesc = line.slice(1);
      height += item.node.height;
    }
    // The width follows the longest line at 16 a character, its digit included: 20 characters give
    // 370. The height is the margin chosen above plus the heights of the items.
    this.stageDescNode.setSize(16 * Math.max(...lines.map(({ length }) => length)) + 50, height);
  }
}

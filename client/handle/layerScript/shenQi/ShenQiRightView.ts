/*
 * Holds the last artifact page from the server and draws the whole panel from it. Each page reply
 * replaces that state and redraws. A touch on a slot picks a stone, and the buttons turn the pick,
 * or the wish for a star, into an upgrade turn whose refresh asks for the page again. The upgrade
 * reply is compared with the page still held, so the tip relies on the fresh page not having been
 * stored yet. Without a held page neither a page nor an upgrade is asked for.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { PropSlot } from '@game/client/util/Components/awards/PropSlot';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Upgrade } from '@game/common/data/artifacts';
import { buildProto, CmdCode, type ShenQiPageResp, type ShenQiUpgradeResp } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, ProgressBar, RichText, scenes } from '@game/engine';
import { SQConstanVals } from './ShenQiConstanvals';
import type { UpgradeResult } from './ShenQiTipsView';
import { StarRow } from './StarRow';

const COUNT_COLOURS = { red: '#ff7a6a', gree: '#8be95a' };
const { viewIndexList, tipsTypeList } = SQConstanVals;

/** What an upgrade has changed, if that is worth a tip. */
export function resultOf(
  before: ShenQiPageResp,
  { propId, nowStars, nowLevel }: ShenQiUpgradeResp,
): UpgradeResult | null {
  // Stars are compared first because a star can change the level too: from star 0, level 10 to
  // star 1, level 5 announces the star alone.
  if (nowStars !== before.currStar) return { type: tipsTypeList.upStars, star: nowStars };
  if (nowLevel !== before.currLevel)
    return { type: tipsTypeList.strengthen, lastLv: before.currLevel, currentLv: nowLevel };
  // An activation changes neither number, so only the propId tells it. A stone that fills the bar
  // without reaching a new level gives null, and no tip opens.
  return propId === Upgrade.activate ? { type: tipsTypeList.activeSucess, star: 0 } : null;
}

/** The panel in which an artifact is fed with stones and, at its top level, given a star. */
export class ShenQiRightView extends WebsocketComponent {
  /** Each is a `PropSlot` with its mark "xuanzhong". */
  slots = bindAll(Node);
  level = bind(Label);
  stars = bind(StarRow);
  /** By `viewIndexList`, without its first. Each button has its "rp". */
  p_rightShowNodeAry = bindAll(Node);
  p_rightBtnAry = bindAll(Node);
  /** The present bonus and the next. */
  p_upStarLbAry = bindAll(RichText);
  p_maxStarHideNode = bindAll(Node);
  p_maxLevelTips = bind(Node);
  p_progressBar = bind(ProgressBar);
  p_progressLb = bind(Label);
  p_sqNode = bind(Node);

  private _data?: ShenQiPageResp;
  /**
   * An index into the page's props, undefined until a slot is touched. A new page doesn't clear
   * it, so the same stone can be fed repeatedly.
   */
  private _selectStengthenIndex?: number;
  /**
   * Ids of the stones whose info panel this view has already opened, so that picking one again
   * only selects it.
   */
  private readonly explained = new Set<number>();

  override onLoad(): void {
    events.on(ConstantVals.NOTIFY_SHENQIREFRESHRIGHTINFO, this.askPage, this);
    this.listen(CmdCode.SHEN_QI_PAGE, buildProto.ShenQiPageResp, this.refreshRightInfo);
    this.listen(CmdCode.SHEN_QI_UPGRADE, buildProto.ShenQiUpgradeResp, reply => {
      // This handler must not store anything in _data: the comparison needs the numbers from
      // before the upgrade.
      const result = this._data && resultOf(this._data, reply);
      if (result) open(ViewConstantVals.SHENQITIPSVIEW, result);
    });
  }

  onClickSelectProp(_event: unknown, slot: string): void {
    this._selectStengthenIndex = Number(slot);
    this.slots.forEach((node, index) => (node.get('xuanzhong').active = index === this._selectStengthenIndex));
    const id = this._data?.props.at(Number(slot))?.itemId;
    // The slot is already marked by now; only the info panel is skipped. Without a canvas the id
    // isn't recorded, so a later touch tries again.
    if (!id || this.explained.has(id) || !scenes.canvas) return;
    this.explained.add(id);
    void GameUtil.addPropInfoPanel(this, scenes.canvas, id);
  }

  onClickStrengthen(): void {
    if (this._selectStengthenIndex === undefined) {
      return void ResourceLoadUtil.openTipsSml('请选择经验道具', { time: 1, isShielding: false });
    }
    const chosen = this._data?.props.at(this._selectStengthenIndex);
    if (!chosen) return;
    // One stone is enough to feed; needCount plays no part here.
    if (chosen.userCount < 1) GameUtil.propInsufficientTips(chosen.itemId);
    else this.upgrade(chosen.itemId);
  }

  onClickUpStar(): void {
    if (this._data && this._data.currLevel >= this._data.maxLevel) this.upgrade(Upgrade.star);
  }

  onClickBuyGift(): void {
    open(ViewConstantVals.SHENQIGIFTVIEW);
  }

  private upgrade(propId: number): void {
    // The propId carries either the item id of a stone or an Upgrade constant, so one request
    // serves both feeding and starring.
    const body = { sqId: this._data?.sqId, propId };
    void playTurn(
      this,
      request(CmdCode.SHEN_QI_UPGRADE, buildProto.ShenQiUpgradeResp, buildProto.ShenQiUpgradeReq, body),
      { refresh: () => this.askPage() },
    );
  }

  private askPage(): void {
    if (this._data) this.sendLoginMsg(CmdCode.SHEN_QI_PAGE, buildProto.ShenQiPageReq, { sqId: this._data.sqId });
  }

  private refreshRightInfo(page: ShenQiPageResp): void {
    this._data = page;
    const isTop = page.currLevel >= page.maxLevel;
    const isFull = isTop && page.currStar >= page.maxStar;
    const shown = (isTop ? viewIndexList.levelStarts : viewIndexList.strengthen) - 1;
    this.p_rightShowNodeAry.forEach((node, index) => (node.active = index === shown));
    // At full stars and level the panel for stars stays, but its button goes.
    this.p_rightBtnAry.forEach((node, index) => (node.active = index === shown && !isFull));
    for (const node of this.p_maxStarHideNode) node.active = !isFull;
    this.p_maxLevelTips.active = isFull;

    // Any one sufficient stone lights the dot for feeding, while a star needs all of them. Counts
    // of 3/1 and 0/1 light the first dot and not the second.
    const held = page.props.map(({ userCount, needCount }) => userCount >= needCount);
    this.p_rightBtnAry[shown].get('rp').active = isTop ? !held.includes(false) : held.includes(true);
    this.slots.forEach((node, index) => {
      // A slot without an entry in props gets zeros, and the test of needCount then hides it.
      const { itemId = 0, needCount = 0, userCount = 0 } = page.props.at(index) ?? {};
      node.active = !isFull && needCount >= 1;
      if (!node.active) return;
      const slot = node.component(PropSlot);
      slot.show(itemId, isTop ? `${userCount}/${needCount}` : `${userCount}`);
      slot.count.node.color = held[index] ? COUNT_COLOURS.gree : COUNT_COLOURS.red;
    });

    // Only opening tags are replaced, so the closing ones still match. The next bonus keeps its
    // own colours.
    this.p_upStarLbAry[0].string = page.currBuffDesc.replace(/<color=#[^>]*>/g, '<color=#87B7D8>');
    this.p_upStarLbAry[1].string = page.nextBuffDesc;
    // The divisor is at least 1, since a nextExp of 0 would give NaN or Infinity. The label below
    // still shows the raw numbers.
    this.p_progressBar.progress = page.currExp / Math.max(1, page.nextExp);
    this.p_progressLb.string = `${page.currExp}/${page.nextExp}`;
    this.level.string = `${page.currLevel}`;
    this.stars.show(page.currStar);
    void SQConstanVals.addSqPreToNode(this, this.p_sqNode, page.sqId);
  }
}

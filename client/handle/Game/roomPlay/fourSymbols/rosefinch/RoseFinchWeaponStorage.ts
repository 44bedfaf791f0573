/*
 * Lets the player add feathers to the bombs, shows the chance this gives and orders the thunder
 * after a confirmation. Each page from the server passes through `setData`, which redraws the
 * counts and writes them to the backpack; the clicks are then checked against that same page in
 * `_data`. The chosen number of feathers outlives a new page, but is lowered to what is still
 * owned.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText, awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import { THUNDER_MOST_SCORE } from '@game/common/data/roseFinch';
import { type ZhuQueWuKuResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Sprite } from '@game/engine';
import { compose, showMaterial } from './composing';
import { RoseFinchComposeType, RoseFinchConstanVals, RoseFinchSubContentIndex } from './RoseFinchConstanVals';

const FAILED = '真遗憾，本次合成没有成功，再接再厉哦~火羽添加的越多，合成成功的几率越大哦~';
const [PLAIN, COUNT, NAME] = ['#ffefc8', '#00ff00', '#ffea00'];

const inked = (colour: string, text: string) => `<size=24 color=${colour}>${text}</size>`;
const hint = (text: string) => void ResourceLoadUtil.openTipsSml(text, { time: 1, isShielding: false });
const nameOf = (propId: number) => BackpackManager.getPropNameForId(propId);
const amount = (count: number, propId: number) =>
  inked(COUNT, `${awardCountText(propId, count)}个`) + inked(NAME, nameOf(propId));

/** The page on which god bombs and up to three fire feathers become a god thunder. */
export class RoseFinchWeaponStorage extends ActivitySubContentBaseComponent<ZhuQueWuKuResp> {
  p_godThunderIcon = bind(Sprite);
  p_godThunderLb = bind(Label);
  p_godBomTotalLb = bind(Label);
  p_godBomNeedLb = bind(Label);
  p_featherLb = bind(Label);
  p_probabilityLb = bind(Label);
  p_myGodNum = bind(Label);
  p_myFeatherNum = bind(Label);
  p_synthesisRuleTips = bind(Label);
  /** In each of these the bomb comes first, and then the feather. */
  p_synthesisPropIconAry = bindAll(Sprite);
  p_synthesisPropNameAry = bindAll(Label);
  p_myPropIconAry = bindAll(Sprite);

  override subIndex = RoseFinchSubContentIndex.WeaponStorage;

  /** The hub shows the page only with its data. */
  private _data!: ZhuQueWuKuResp;
  private _maxFeatherNum = 3;
  /**
   * Runs from 0 to the lesser of `_maxFeatherNum` and the feathers owned. `setFeatherLb` writes it
   * without a check, so its callers keep the range.
   */
  private _currentSelectFeatherNum = 0;

  setData(page: ZhuQueWuKuResp): void {
    // Stored first, because `refreshInfo` ends in `setFeatherLb`, which reads the chances from
    // `_data`.
    this._data = page;
    this.refreshInfo(page);
    this.refreshUserProp(page);
  }

  refreshInfo(page: ZhuQueWuKuResp): void {
    this.p_godThunderLb.string = `最高可炸${amountText(THUNDER_MOST_SCORE)}豆`;
    this.p_godBomTotalLb.string = String(page.mt1UserCount);
    this.p_godBomNeedLb.string = String(page.mt1NeedCount);
    this.p_myGodNum.string = `已拥有:${page.mt1UserCount} `;
    this.p_myFeatherNum.string = `已拥有:${page.mt2UserCount} `;
    this.p_synthesisRuleTips.string = page.composeDesc;
    showMaterial(this, ConstantVals.PROPDATA_THUNDER, this.p_godThunderIcon);
    // `forEach` passes the place of each id as the slot, so the order bomb, feather must match
    // that of the bound arrays. The second argument keeps `this` for the method.
    [page.mt1ItemId, page.mt2ItemId].forEach(this.setIconAndName, this);
    // With 3 chosen and 4 owned, a thunder uses up three, and the choice falls to the 1 that is
    // left.
    this.setFeatherLb(Math.min(this._currentSelectFeatherNum, page.mt2UserCount));
  }

  setIconAndName(propId: number, slot: number): void {
    showMaterial(this, propId, this.p_synthesisPropIconAry[slot], this.p_synthesisPropNameAry[slot]);
    showMaterial(this, propId, this.p_myPropIconAry[slot]);
  }

  refreshUserProp(page: ZhuQueWuKuResp): void {
    // The backpack takes over the server's counts before the events go out, so that a listener
    // that reads it finds the new ones.
    BackpackManager.setUserItemInfo(page.mt1ItemId, page.mt1UserCount);
    BackpackManager.setUserItemInfo(page.mt2ItemId, page.mt2UserCount);
    BackpackManager.setUserItemInfo(page.mt3ItemId, page.mt3Usercount);
    events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
    events.emit(ConstantVals.SKILL_REFRESH_COUNT);
  }

  setFeatherLb(added: number): void {
    // The number of added feathers is the index, so entry 0 is the chance without any. If the page
    // has no entry for it, the former text stays.
    const rate = this._data.mt2ProbArr[added];
    this._currentSelectFeatherNum = added;
    this.p_featherLb.string = ` ${added} / ${this._maxFeatherNum} `;
    if (rate !== undefined) this.p_probabilityLb.string = `成功率:${rate}%`;
  }

  onClickAddFeather(): void {
    const added = this._currentSelectFeatherNum + 1;
    // What is owned is checked before the limit. With 2 owned and 2 added, the next tap tells that
    // no more are owned; with 4 owned and 3 added, 4 passes this check and the limit of three is
    // told.
    if (added > this._data.mt2UserCount) hint('暂无法增加,已达所拥有最大上限。');
    else if (added > this._maxFeatherNum) hint('亲,已加到最大上限喽~');
    else this.setFeatherLb(added);
  }

  onClickReduceFeather(): void {
    if (this._currentSelectFeatherNum === 0) hint('亲,已减到最少了~');
    else this.setFeatherLb(this._currentSelectFeatherNum - 1);
  }

  onClickSynthesisRoseFinch(): void {
    const { _data: page, _currentSelectFeatherNum: added } = this;
    // The bombs come first, so when both materials are short only the bombs are named. Either lack
    // ends the click before the dialog opens.
    if (page.mt1UserCount < page.mt1NeedCount) return this.propLackTips(page.mt1ItemId);
    if (page.mt2UserCount < page.mt2NeedCount) return this.propLackTips(page.mt2ItemId);
    const materials = amount(page.mt1NeedCount, page.mt1ItemId) + inked(PLAIN, ',\n') + amount(added, page.mt2ItemId);
    void ResourceLoadUtil.openTipsTwo({
      str: inked(PLAIN, '是否消耗') + materials + inked(PLAIN, '合成朱雀神雷?'),
      // Orders the number that was read when the dialog opened. It therefore matches the sentence
      // that the player confirmed, even if a new page has changed the choice meanwhile.
      okCall: () => compose(this, RoseFinchComposeType.ThunderGod, added, () => tell(FAILED)),
    });
  }

  onClickGodBomSynthesis({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The view gets the present page as its data and can draw itself without asking the server
    // first.
    open(RoseFinchConstanVals.BomTips, this._data);
  }

  propLackTips(propId: number): void {
    hint(`您的${nameOf(propId)}不足~`);
  }
}

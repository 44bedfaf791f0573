/*
 * Builds a column of rows under a tab, slides it open and shut, and reports choices as global
 * events. The rows have to be added before the first unfolding, because their height and resting
 * places are noted then. A click on the tab toggles it through `unfold`, which sets look, row
 * positions and tab size in that order; on opening, a row is then chosen as though it had been
 * clicked. Listeners therefore hear the row's event before the tab's, while `flodMultBtn` emits
 * neither.
 */
import { SubTagState } from '@game/client/handle/layerScript/giftShop/NewGiftExchange/GiftExchangeData';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PureUtils } from '@game/client/util/PureUtils';
import {
  act,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  type Color,
  events,
  Label,
  log,
  Node,
  type Point,
  Prefab,
  type Size,
  Sprite,
  SpriteFrame,
} from '@game/engine';

/** Emitted when a row is chosen, with that row's custom data. */
export const MULT_SUBTAG_CLICK_EVENT = 'mult_subtag_click_event';
/** Emitted when the tab is clicked, with whether it is unfolded now. */
export const MULT_MAINTAG_CLICK_EVENT = 'mult_maintag_click_event';

export interface SubTag {
  title: string;
  /** A picture's path. */
  icon?: string;
  /**
   * Turned into text when the row is made, so 5 reaches listeners as "5". Rows need distinct
   * values, as a click whose value equals the current one is ignored.
   */
  customData: string | number;
  offsetX?: number;
}

const SECONDS_PER_ROW = 0.12;
const STATE_WORDS = { [SubTagState.NORMAL]: '普通', [SubTagState.FOLD]: '折叠', [SubTagState.UNFOLD]: '展开' };

/** A tab that unfolds a column of sub tabs below itself. */
export class MultFuncBtn extends ResourceKeepComponent {
  /** Holds "bg" and "title". */
  mainTag = bind(Node);
  subTag = bind(Node);
  /** A row with "bg", "title", "icon" and "btn". */
  subTagPre = bind(Prefab);
  arrow = bind(Node);
  /** Between the main tab and the first row. */
  distanceY = 0;
  /** Each of these pairs is: not chosen, chosen. */
  mainIconArray = bindAll(SpriteFrame);
  subIconArray = bindAll(SpriteFrame);
  titleColors: readonly Color[] = ['#2061A4', '#793619'];

  private _mainTagState = false;
  private _subTagListState = SubTagState.FOLD;
  private _curSubTagCustomData = '';
  private _originSize: Size = { width: 0, height: 0 };
  /** The size of one row. */
  private _rectSize: Size = { width: 0, height: 0 };
  /**
   * Runs parallel to `_subTagPosArray`: `addRow` pushes to both, and `openSubTagList` pairs them
   * by index.
   */
  private readonly _subTagIndexArray: { node: Node; customData: string }[] = [];
  /** Where the rows rest while they are folded. */
  private readonly _subTagPosArray: Point[] = [];

  /** Adds a row for each entry. */
  set SubTagArray(entries: readonly SubTag[]) {
    for (const entry of entries) this.addRow(entry);
    // The first row's size stands for every row, so rows of unequal height would overlap or leave
    // gaps.
    const { width, height } = this._subTagIndexArray[0]?.node ?? this._rectSize;
    this._rectSize = { width, height };
  }

  get MainTagState(): boolean {
    return this._mainTagState;
  }

  set MainTagState(isUnfolded: boolean) {
    this._mainTagState = this.MainIcon = isUnfolded;
  }

  set MainIcon(isUnfolded: boolean) {
    this.dress(this.mainTag, this.mainIconArray, isUnfolded);
    this.arrow.active = isUnfolded;
  }

  set SubTagListState(state: SubTagState) {
    this._subTagListState = state;
    log.info('设置子页签的状态:', STATE_WORDS[state]);
    this.openSubTagList(state);
  }

  override onLoad(): void {
    // Has to be noted before the tab grows, as this is the height that folding restores.
    this._originSize = { width: this.node.width, height: this.node.height };
  }

  /** `index` names the row to choose on unfolding; by default the first. */
  clickMainTagCb(event?: ClickEvent | null, index = ''): void {
    if (event) GameUtil.unMadClick(event.target);
    // Without this, reopening would find the last row's data still current, and `clickSubTagCb`
    // would return before emitting.
    this._curSubTagCustomData = '';
    this.unfold(!this.MainTagState);
    // An index with no row, such as "7" among three, falls back to the first.
    const row = this._subTagIndexArray[Number(index)] ?? this._subTagIndexArray[0];
    if (this.MainTagState && row) this.clickSubTagCb({ target: row.node.get('btn') }, row.customData);
    events.emit(MULT_MAINTAG_CLICK_EVENT, this.MainTagState);
  }

  clickSubTagCb({ target }: ClickEvent, customData: string): void {
    if (!target.isValid) return;
    GameUtil.unMadClick(target);
    log.info('点击的子标签:', customData);
    if (customData === this._curSubTagCustomData) return;
    this._curSubTagCustomData = customData;
    // The chosen row is found by the identity of its "btn" node, so a click made in code must pass
    // that very node.
    for (const { node } of this._subTagIndexArray) this.dress(node, this.subIconArray, node.child('btn') === target);
    events.emit(MULT_SUBTAG_CLICK_EVENT, customData);
  }

  flodMultBtn(): void {
    this.unfold(false);
  }

  setMainTagSize(state: SubTagState): void {
    if (state === SubTagState.NORMAL) return;
    const { width, height } = this._originSize;
    // With a height of 80, three rows of 50 and a distance of 10, unfolding gives 80 + 160 = 240.
    this.mainTag.setSize(
      width,
      height + (state === SubTagState.UNFOLD ? this.depthOf(this._subTagIndexArray.length) : 0),
    );
  }

  /** `NORMAL` lays the rows out at once. */
  openSubTagList(state: SubTagState): void {
    log.info('子页签的状态:', STATE_WORDS[state]);
    this._subTagIndexArray.forEach(({ node }, index) => {
      const { x, y } = this._subTagPosArray[index];
      // Counted from the resting place, not the current one, so an interrupted slide causes no
      // drift. With rows of 50 and a distance of 10, the first two drop by 60 and 110.
      const place = { x, y: state === SubTagState.FOLD ? y : y - this.depthOf(index + 1) };
      // Ends a slide still under way, which would otherwise compete with the new one.
      node.stopAllActions();
      if (state === SubTagState.NORMAL) node.position = place;
      else node.run(act.moveTo(SECONDS_PER_ROW * (index + 1), place));
    });
  }

  private unfold(isUnfolded: boolean): void {
    this.MainTagState = isUnfolded;
    this.SubTagListState = isUnfolded ? SubTagState.UNFOLD : SubTagState.FOLD;
    this.setMainTagSize(this._subTagListState);
  }

  private depthOf(rowCount: number): number {
    return rowCount * this._rectSize.height + this.distanceY;
  }

  private addRow({ title, icon, offsetX = 0, ...entry }: SubTag): void {
    const node = this.subTag.addChild(this.subTagPre.instantiate());
    const customData = String(entry.customData);
    node.setPosition(offsetX, 0);
    if (title) node.get('title', Label).string = title;
    if (icon) void PureUtils.setTargetByUrl({ url: icon, target: node.get('icon') }, this);
    GameUtil.setButtonClickEvent<MultFuncBtn>(node.get('btn', Button), this, 'clickSubTagCb', customData);
    this._subTagIndexArray.push({ node, customData });
    this._subTagPosArray.push(node.position);
  }

  private dress(tag: Node, frames: readonly SpriteFrame[], isChosen: boolean): void {
    // As a number, `false` is 0 and `true` is 1, which fits the order of the pairs.
    tag.get('bg', Sprite).spriteFrame = frames[Number(isChosen)];
    tag.get('title').color = this.titleColors[Number(isChosen)];
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    MultFuncBtn: MultFuncBtn;
  }
  interface GlobalEvents {
    [MULT_MAINTAG_CLICK_EVENT]: [isOpen: boolean];
    [MULT_SUBTAG_CLICK_EVENT]: [customData: unknown];
  }
}

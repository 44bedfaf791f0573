import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, bindAll, events, Label, log, Node, Sprite, SpriteFrame } from '@game/engine';
import {
  CLICK_TAG_EVENT,
  MOVE_TIME,
  SUBTAG_HEIGHT_LIGHT,
  SubTagState,
  UPDATA_CONTENT_HEIGHT,
} from './GiftExchangeData';

/** Between a tag and what follows it. */
export const TAG_GAP = 10;

const TITLE_COLORS = ['#2061A4', '#793619'];
const STATE_WORDS = { [SubTagState.NORMAL]: '普通', [SubTagState.FOLD]: '折叠', [SubTagState.UNFOLD]: '展开' };

/** A main tag of the exchange shop, with the sub-tags that slide out from under it. */
export class GiftExchangeOptionItem2 extends ResourceKeepComponent {
  /** Each of these buttons holds a "bg" and a "title". The sub-tags rest behind the main one. */
  mainBtn = bind(Node);
  subBtns = bindAll(Node);
  arrow = bind(Node);
  /** Each of these pairs is: not chosen, chosen. */
  mainFrames = bindAll(SpriteFrame);
  subFrames = bindAll(SpriteFrame);

  MainTag = 0;
  private isUnfolded = false;
  private subTags: readonly number[] = [];

  set Content(name: string) {
    this.mainBtn.get('title', Label).string = name;
  }

  set MainIcon(isChosen: boolean) {
    dress(this.mainBtn, this.mainFrames, isChosen);
    this.arrow.active = isChosen;
  }

  set MainTagState(isUnfolded: boolean) {
    this.isUnfolded = this.MainIcon = isUnfolded;
  }

  /** The indices of the sub-tags that have goods. */
  set SubTagArray(indices: readonly number[]) {
    this.subTags = indices;
    this.subBtns.forEach((button, index) => (button.active = indices.includes(index)));
  }

  set SubTagListState(state: SubTagState) {
    log.info('设置子页签的状态:', STATE_WORDS[state]);
    this.openSubTagList(state);
  }

  set SubTagItemState(chosen: number) {
    this.subBtns.forEach((button, index) => dress(button, this.subFrames, index === chosen));
  }

  get SubFirstTag(): number {
    return this.subTags[0] ?? 0;
  }

  showPropByTag(mainTag: number, subTag: number): void {
    events.emit(CLICK_TAG_EVENT, { mainTag, subTag });
  }

  clickMainTagCb(): void {
    GameUtil.unMadClick(this.mainBtn);
    this.MainTagState = !this.isUnfolded;
    const state = this.isUnfolded ? SubTagState.UNFOLD : SubTagState.FOLD;
    this.SubTagListState = state;
    if (this.isUnfolded) this.clickSubTagCb(null, `${this.SubFirstTag}`);
    this.setMainTagSize(state);
  }

  clickSubTagCb(_event: unknown, index: string): void {
    this.showPropByTag(this.MainTag, Number(index) + 1);
    events.emit(SUBTAG_HEIGHT_LIGHT, { mainTag: this.MainTag, index: Number(index) });
  }

  private openSubTagList(state: SubTagState): void {
    log.info('子页签的状态:', STATE_WORDS[state]);
    this.subTags.forEach((index, place) => {
      const y = this.mainBtn.y - (state === SubTagState.FOLD ? 0 : this.depthOf(place + 1));
      slide(this.subBtns[index], y, state, place + 1);
    });
    if (state === SubTagState.NORMAL) this.setMainTagSize(state);
  }

  private setMainTagSize(state: SubTagState): void {
    const len = this.subTags.length;
    events.emit(UPDATA_CONTENT_HEIGHT, { state, mainTag: this.MainTag, distance: this.depthOf(len), len });
  }

  private depthOf(subTagCount: number): number {
    return subTagCount * this.subBtns[0].height + TAG_GAP;
  }
}

/** Takes a node to its height in so many steps of the fold; in the state `NORMAL`, at once. */
export function slide(node: Node, y: number, state: SubTagState, steps: number): void {
  node.stopAllActions();
  if (state === SubTagState.NORMAL) node.y = y;
  else node.run(act.moveTo(MOVE_TIME * steps, { x: node.x, y }));
}

function dress(button: Node, frames: readonly SpriteFrame[], isChosen: boolean): void {
  button.get('bg', Sprite).spriteFrame = frames[Number(isChosen)];
  button.get('title').color = TITLE_COLORS[Number(isChosen)];
}

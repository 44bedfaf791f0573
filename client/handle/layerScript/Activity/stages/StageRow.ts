/*
 * Draws one stage of a `StagePage` and reports a click on its button. The page sets `index` and
 * `stage`, then calls `show` for the goods and the button, then `refresh` for the strip, whose
 * cells `list` fills. The row sends no claim itself: it emits the event that its page listens for.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { NestableScrollView_Inner } from '@game/client/util/Components/scroll/NestableScrollView_Inner';
import type { NestableScrollView_Outer } from '@game/client/util/Components/scroll/NestableScrollView_Outer';
import { GameUtil } from '@game/client/util/GameUtil';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow, Award } from '@game/common/proto';
import { bind, Button, events, List, type Node, SpriteFrame } from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import type { ClaimEvent } from './events';
import { goodsOf } from './stageClaims';

/** What a row needs to know of its page. */
export interface Progress {
  actType: number;
  totalVal: number;
}

const GOODS_SCALE = 0.65;
const GOODS_IN_SIGHT = 4;

/** One stage: its goods in a strip, and its button. */
export abstract class StageRow extends ResourceKeepComponent {
  getAwardBtn = bind(Button);
  p_list = bind(List);
  p_scrollView = bind(NestableScrollView_Inner);
  /** The button's pictures for "claimed" and "not yet". */
  p_ylqSpf = bind(SpriteFrame);
  p_wwcSpf = bind(SpriteFrame);
  index = 0;
  stage = 0;

  protected _goodsArray: Award[] = [];
  protected abstract readonly claimEvent: ClaimEvent;

  show(award: ActivityAwardRow, _progress: Progress): void {
    this._goodsArray = GameUtil.propSortByQuality(goodsOf(award));
    // The picture is chosen for a claimable stage too, but it is for the disabled state, which the
    // next line sets for the others.
    this.getAwardBtn.disabledSprite = award.allow === Allow.CLAIMED ? this.p_ylqSpf : this.p_wwcSpf;
    this.getAwardBtn.interactable = award.allow === Allow.CLAIMABLE;
  }

  refresh(outer: NestableScrollView_Outer): void {
    this.p_scrollView.setOuterScrollView(outer);
    // Four goods stand still, and a fifth makes the strip scroll sideways.
    this.p_scrollView.horizontal = this._goodsArray.length > GOODS_IN_SIGHT;
    this.p_list.numItems = this._goodsArray.length;
    // Brings the strip back to its first goods, wherever it was scrolled before.
    this.p_scrollView.scrollToLeft();
  }

  list(cell: Node, position: number): void {
    const { id, count } = this._goodsArray[position];
    cell.get('propFrame', PropFrameScript).onSetProp(id, count, GOODS_SCALE);
  }

  onClickGewAward(): void {
    events.emit(this.claimEvent, { index: this.index, stage: this.stage });
  }
}

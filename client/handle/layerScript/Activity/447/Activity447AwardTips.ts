/*
 * Shows a notice filled from the data with which its view was opened. The buttons do no more than
 * close the view.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { Award } from '@game/common/proto';
import { bind, Component, Label, List, Node } from '@game/engine';
import { Activity447Config } from './Activity447Data';

/** A headline over awards, with an action that runs however the notice goes away. */
export class Activity447AwardTips extends Component {
  p_lb = bind(Label);
  p_list = bind(List);

  private _award: readonly Award[] = [];

  override onLoad(): void {
    const { str, award, okCall, call } = PopDataLayer.of(this, Activity447Config.SubView.AWARDTIPS).data;
    this.p_lb.string = str;
    // onList reads the awards by index, so they are stored before the list learns its length.
    this._award = award;
    this.p_list.numItems = award.length;
    // If both are given, okCall runs and call does not; with neither, nothing runs.
    this.whenDestroyed(() => (okCall ?? call)?.());
  }

  onList(cell: Node, index: number): void {
    GameUtil.setAwardIconPrefixComponent([cell], [this._award[index]], { showTips: false });
  }

  onOk(): void {
    this.onClose();
  }

  onCancel(): void {
    this.onClose();
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }
}

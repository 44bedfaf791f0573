/*
 * Lists what each level brings, from data handed to the layer when it opened. The number of levels
 * sets the length of the list, and listCall fills the row at an index from the level at the same
 * index.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { Award } from '@game/common/proto';
import { bind, Label, List, type Node, RichText } from '@game/engine';
import { BingXueViewConstantVals } from './BingXueConstanVals';

/**
 * Ends with its own semicolon, because the awards of a level are joined without a separator.
 */
const textOf = ({ id, count }: Award) => `${BackpackManager.getPropNameForId(id)}*${awardCountText(id, count)};`;

/** What each level of the snowman brings. */
export class BingXuePkLevelLayer extends WebsocketComponent {
  p_list = bind(List);

  override onLoad(): void {
    this.p_list.numItems = this.levels.length;
  }

  listCall(row: Node, index: number): void {
    // The index fits as long as the list's length comes from this same array, as onLoad sees to.
    const { level, awards } = this.levels[index];
    row.get('richText1', RichText).string = `达到<color=#ffff00>${level}级</color>`;
    row.get('richText2', Label).string = awards.map(textOf).join('');
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private get levels() {
    return PopDataLayer.of(this, BingXueViewConstantVals.PKLevelLayer).data;
  }
}

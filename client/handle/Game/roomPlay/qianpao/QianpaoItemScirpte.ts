/*
 * Fills one row of a rank list and opens the details of an award when its slot is clicked.
 * refreshItemInfo sets each part of the row anew, so a row can be filled again, and keeps the
 * awards for awardClick.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, scenes, Sprite, SpriteFrame } from '@game/engine';

/** A row of the cave's rank panel. */
export class QianpaoItemScirpte extends WebsocketComponent {
  p_rankIcon = bind(Sprite);
  /** The mark "not ranked". */
  p_rankWsb = bind(Node);
  p_rankLb = bind(Label);
  p_nickName = bind(Label);
  p_scoreLb = bind(Label);
  /** The icon and the count of each award slot, which is the icon's parent. */
  p_award = bindAll(Sprite);
  p_awardCnt = bindAll(Label);
  p_rankIconSpf = bindAll(SpriteFrame);
  p_awardEmpty = bind(Node);

  private _awardData: readonly Award[] = [];

  refreshItemInfo(rank: number, nickname: string, value: number, awards: readonly Award[]): void {
    // Ranks count from 1. With three medals, rank 2 shows the second one, rank 4 shows its number,
    // and rank 0 finds no medal and shows only the "not ranked" mark.
    const medal = this.p_rankIconSpf[rank - 1] ?? null;
    this.p_rankIcon.spriteFrame = medal;
    this.p_rankIcon.node.active = medal !== null;
    this.p_rankLb.node.active = rank > this.p_rankIconSpf.length;
    this.p_rankWsb.active = rank < 1;
    this.p_rankLb.string = String(rank);
    this.p_nickName.string = nickname;
    this.p_scoreLb.string = String(value);

    this._awardData = awards;
    this.p_awardEmpty.active = awards.length === 0;
    this.p_award.forEach((icon, slot) => {
      const award = awards.at(slot);
      // The parent is switched, so an unused slot loses its icon and its count together.
      if (icon.node.parent) icon.node.parent.active = award !== undefined;
      if (award)
        GameUtil.setPropSpAndCount(this, icon, this.p_awardCnt[slot], award.id, awardCountText(award.id, award.count));
    });
  }

  awardClick(_event: ClickEvent, slot: string): void {
    // The slot's number is the award's index, as in refreshItemInfo.
    const award = this._awardData.at(Number(slot));
    if (award && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, award.id);
  }
}

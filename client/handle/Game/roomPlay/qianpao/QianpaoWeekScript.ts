import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { awardCountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { type Award, buildProto, CmdCode, type YaoKuWeekPageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node, scenes, Sprite } from '@game/engine';

/** Who leads the week, and what the first place wins. */
export class QianpaoWeekScript extends WebsocketComponent {
  p_nickName = bind(Label);
  /** Cells with "sp" and "lb". The last shows the first award. */
  p_awardNode = bindAll(Node);

  private _awardData: readonly Award[] = [];

  /** It listens before it is first shown: after the tower's ranks have asked for the week's, nobody asks again. */
  override onBuilt(): void {
    this.listen(CmdCode.YAO_KU_DAO_BAO_DAMAGE_RANK, buildProto.YaoKuWeekPageResp, this.loadData);
  }

  loadData({ rankList, rank1Awards }: YaoKuWeekPageResp): void {
    this.p_nickName.string = rankList.at(0)?.nickname ?? '无人上榜';
    this._awardData = rank1Awards;
    this.p_awardNode.toReversed().forEach((cell, index) => {
      const award = rank1Awards.at(index);
      cell.active = award !== undefined;
      if (award)
        GameUtil.setPropSpAndCount(
          this,
          cell.get('sp', Sprite),
          cell.get('lb', Label),
          award.id,
          awardCountText(award.id, award.count),
        );
    });
  }

  onAwardClick({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    const award = this._awardData.at(Number(index));
    if (award && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, award.id);
  }
}

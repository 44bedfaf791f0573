import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import type { LeagueFightRankRow } from '@game/common/proto';
import { bind, Component } from '@game/engine';

/** The events' rank row, with every digit of the merit. */
export class FightRankItem extends Component {
  row = bind(RankListItem);

  updateRankItem({ rank, nickname, score, avatar, awards }: LeagueFightRankRow): void {
    this.row.setInfo(nickname, score, rank, avatar, awards);
    this.row.p_score.string = `${score}`;
  }
}

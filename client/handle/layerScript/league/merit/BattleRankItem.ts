import type { LeagueRankPlace } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { FightRankItem } from '../battle/FightRankItem';

/** A place of a stage's rank with its holder, or else what it takes to get there. */
export class BattleRankItem extends FightRankItem {
  head = bind(Node);

  updateItemInfo({ minRank, maxRank, userList, scoreLimit, award }: LeagueRankPlace): void {
    const isSingle = minRank === maxRank;
    const holder = isSingle ? userList.at(0) : undefined;
    const shown = holder ?? { nickname: '上榜所需', score: scoreLimit, avatar: '' };
    this.updateRankItem({ ...shown, rank: minRank, awards: award });
    this.head.active = holder !== undefined;
    if (isSingle) return;
    this.row.setRankIconAndLb(false);
    this.row.setToRank(minRank, maxRank);
  }
}

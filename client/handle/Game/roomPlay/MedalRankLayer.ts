import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import type { Award } from '@game/common/proto';
import { bindAll, Label, type Node, Sprite, SpriteFrame } from '@game/engine';
import { Utils } from './wanpao/WanPaoConfig';

interface RankLine {
  rank: number;
  nickname: string;
  points: number;
  awards: readonly Award[];
}

const LAST_MEDAL = 3;

/** A rank view whose first three places have a medal, a ground and an ink of their own. */
export abstract class MedalRankLayer extends WebsocketComponent {
  /** The mark of a player who is not ranked, then the medals. */
  rankSf = bindAll(SpriteFrame);
  /** The ground and the ink of an ordinary row, then those of the medallists. */
  rankBg = bindAll(SpriteFrame);
  rankColor = ['#1C5E93', '#931C1C', '#126E00', '#93491C'];

  setRankItem(row: Node, line: RankLine): void {
    const medal = line.rank > 0 && line.rank <= LAST_MEDAL ? line.rank : 0;
    this.fillRow(row, line);
    this.showPlace(row, medal ? this.rankSf[medal] : String(line.rank));
    row.component(Sprite).spriteFrame = this.rankBg[medal];
    row.get('name').color = row.get('score').color = this.rankColor[medal];
  }

  /** The player's own row. Below the last place it shows him as not ranked. */
  protected showOwn(row: Node, line: RankLine, lastPlace = Infinity): void {
    const isRanked = line.rank > 0 && line.rank <= lastPlace;
    this.fillRow(row, line);
    this.showPlace(row, isRanked ? `第${line.rank}名` : this.rankSf[0]);
    row.get('noRewardTag').active = line.awards.length === 0;
  }

  private fillRow(row: Node, { nickname, points, awards }: RankLine): void {
    row.get('name', Label).string = nickname;
    row.get('score', Label).string = String(points);
    Utils.setRewardItem(this, row.get('rankRewardLayout'), awards);
  }

  private showPlace(row: Node, place: string | SpriteFrame): void {
    const [label, picture] = [row.get('rankLabel', Label), row.get('rankSf', Sprite)];
    label.node.active = typeof place === 'string';
    picture.node.active = !label.node.active;
    if (typeof place === 'string') label.string = place;
    else picture.spriteFrame = place;
  }
}

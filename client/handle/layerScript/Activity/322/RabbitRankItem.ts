import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import { buildProto, type DefendRabbitRankRow } from '@game/common/proto';
import { bindAll, events, Label, type Node, Sprite, SpriteFrame } from '@game/engine';
import { RabbitEvent, type Robber, tellProtection } from './RabbitConfig';
import { RabbitSecUpdater } from './RabbitTimer';

/** Gives a row's "rankSp" the medal of its place, which covers "rankLabel". */
export function showMedal(row: Node, medals: readonly SpriteFrame[], place: number): void {
  const medal = row.get('rankSp', Sprite);
  medal.spriteFrame = medals[place - 1] ?? null;
  medal.node.active = medal.spriteFrame !== null;
}

/** An owner in the main page's list: his rabbit can be robbed, or is protected for a time. */
export class RabbitRankItem extends ResourceKeepComponent {
  rankSf = bindAll(SpriteFrame);

  private row = buildProto.DefendRabbitRankRow.create({});
  private page?: Robber;

  setData(row: DefendRabbitRankRow, page: Robber): void {
    this.row = row;
    this.page = page;
    this.node.get('name', Label).string = ` ${row.nickname} `;
    this.node.get('level', Label).string = ` ${row.level} `;
    this.node.get('rankLabel', Label).string = ` ${row.rank} `;
    showMedal(this.node, this.rankSf, row.rank);
    RabbitSecUpdater.removeForTarget(this);
    RabbitSecUpdater.put(this.showProtection, this);
    this.showProtection();
  }

  cRob(): void {
    const { userId, nickname } = this.row;
    this.page?.rob(userId, seconds => {
      tellProtection(nickname, seconds);
      events.emit(RabbitEvent.BackFromRobScene);
    });
  }

  /** The page counts the seconds of all rows down, since most of them are out of sight. */
  private showProtection(): void {
    const { leftSec, userId } = this.row;
    const label = this.node.get('protectedLabel', Label);
    label.node.active = leftSec > 0;
    label.string = `${waitText(leftSec)} \n保护中.. `;
    this.node.get('robBtn').active = leftSec <= 0 && userId !== GameUtil.userInfo.dwUserID;
    if (leftSec <= 0) RabbitSecUpdater.removeForTarget(this);
  }
}

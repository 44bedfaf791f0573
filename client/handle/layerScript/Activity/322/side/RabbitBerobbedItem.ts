import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { amountText } from '@game/client/util/amountText';
import { waitText } from '@game/client/util/math/time';
import { buildProto, type DefendRabbitRobRecord } from '@game/common/proto';
import { Label, RichText } from '@game/engine';
import { ink, red } from '../RabbitConfig';
import { RabbitSecUpdater } from '../RabbitTimer';

interface Avenger {
  rob(userId: number, nickname: string): void;
}

const plain = ink('#7a00a1');

/** One line of either list of robs: `before` the other player's name, and `after` it up to the beans. */
export const recordText = ({ nickname, score }: DefendRabbitRobRecord, before: string, after: string): string =>
  plain(before) + ink('#ff6026')(` ${nickname} `) + plain(after) + red(` ${amountText(score)} `) + plain('幸运豆');

/** A rob that the player has suffered. He can take revenge unless the robber is protected. */
export class RabbitBerobbedItem extends ResourceKeepComponent {
  private record = buildProto.DefendRabbitRobRecord.create({});
  private tab?: Avenger;

  setData(record: DefendRabbitRobRecord, index: number, tab: Avenger): void {
    this.record = record;
    this.tab = tab;
    this.node.get('infoLabel', RichText).string = recordText(record, `${index + 1}. 玉兔被玩家`, '抢夺, 丢失');
    RabbitSecUpdater.removeForTarget(this);
    RabbitSecUpdater.put(this.showProtection, this);
    this.showProtection();
  }

  cRevenge(): void {
    this.tab?.rob(this.record.userId, this.record.nickname);
  }

  /** The tab counts the record's seconds down. */
  private showProtection(): void {
    const { leftSec } = this.record;
    const label = this.node.get('protectTime', Label);
    label.string = `保护中..\n${waitText(leftSec)} 后失效`;
    label.node.active = leftSec > 0;
    this.node.get('revenge').active = leftSec <= 0;
    if (leftSec <= 0) RabbitSecUpdater.removeForTarget(this);
  }
}

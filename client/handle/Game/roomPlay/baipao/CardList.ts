import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { FlopWinPoker } from '@game/common/proto';
import { bind, bindAll, type Node, Sprite, SpriteFrame } from '@game/engine';
import { CardValue } from './BaiPaoConfig';

const HAND_SIZE = 3;

/** Three cards, which are its node's first children. */
export class CardList extends ResourceKeepComponent {
  /** The faces, by `CardValue`. */
  valueList = bindAll(SpriteFrame);
  cardBack = bind(SpriteFrame);

  get cards(): Node[] {
    return this.node.children.slice(0, HAND_SIZE);
  }

  /** What the hand lacks lies face down. */
  setCards(hand: readonly FlopWinPoker[] = []): void {
    this.cards.forEach((node, index) => this.setCard(node, hand[index]));
  }

  setCard(node: Node, card?: FlopWinPoker): void {
    node.component(Sprite).spriteFrame = this.valueList[card?.num ?? CardValue.None] ?? this.cardBack;
  }
}

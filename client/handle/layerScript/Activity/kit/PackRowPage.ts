import { bind, Node } from '@game/engine';
import { PackPage } from './PackPage';

/** Packs as the children of `gifts`, sold for tickets. */
export abstract class PackRowPage<Data> extends PackPage<Data> {
  gifts = bind(Node);

  protected get slots() {
    return this.gifts.children;
  }
}

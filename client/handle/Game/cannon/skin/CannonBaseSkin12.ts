import { bind, Node } from '@game/engine';
import { CannonBaseSkin11 } from './CannonBaseSkin11';

/** A base with two decorations for the bond buff. */
export class CannonBaseSkin12 extends CannonBaseSkin11 {
  jiban_buff2 = bind(Node);

  protected override showBuff(isShown: boolean): void {
    super.showBuff(isShown);
    this.jiban_buff2.active = isShown;
  }
}

import { type Action, act, bind, Component, Label, type Node, type Point, Prefab, Skeleton } from '@game/engine';

export const NUMBER_RISE = act.sequence(
  act.parallel(act.moveBy(0.35, { x: 0, y: 80 }), act.scaleTo(0.35, 1.2)),
  act.fadeOut(0.5),
);

interface Strike {
  attacker: Node;
  /** The attacker's likeness, which flies in its place. */
  copy: Node;
  /** Where it strikes. */
  to: Point;
  /** Begins beside the attacker and ends with the hit. */
  lunge(to: Point): Action;
  hit(): void;
  withdraw(home: Point): Action;
}

/** Plays the blows of a fight between cards, on a layer above both sides. */
export class Strikes extends Component {
  /** A label. */
  hpPre = bind(Prefab);
  /** A skeleton with the clip "animation". */
  fightEff = bind(Prefab);

  /** Where something else stands, on this layer. */
  placeOf({ worldPosition }: Node): Point {
    return this.node.fromWorld(worldPosition);
  }

  /** The attacker is away until its likeness has come home. */
  async play({ attacker, copy, to, lunge, hit, withdraw }: Strike): Promise<void> {
    const home = this.placeOf(attacker);
    copy.position = home;
    this.node.addChild(copy);
    attacker.opacity = 0;
    await copy.perform(lunge(to));
    hit();
    await copy.perform(withdraw(home));
    attacker.opacity = 255;
    copy.destroy();
  }

  showDamage(damage: number, at: Point): void {
    // The number lies above the flash.
    void this.showEffect(at);
    void this.showNumber(damage, at);
  }

  private async showNumber(damage: number, at: Point): Promise<void> {
    const number = this.node.addChild(this.hpPre.instantiate());
    number.position = at;
    number.component(Label).string = `-${damage}`;
    await number.perform(NUMBER_RISE);
    number.destroy();
  }

  private async showEffect(at: Point): Promise<void> {
    const effect = this.node.addChild(this.fightEff.instantiate());
    effect.position = at;
    await effect.component(Skeleton).perform('animation');
    effect.destroy();
  }
}

/*
 * Plays the exchange of blows by chaining walks, skeleton animations and a floating damage text. A
 * blow first waits for the previous `reaction`, then walks the hero over and starts the monster's
 * answer beside the hero's own attack. The blow therefore ends before the answer does, and a
 * caller that needs the whole exchange has to await `reaction` as well.
 */
import { Struck } from '@game/client/util/Components/animation/Struck';
import { act, type Component, type Node, type Point, type Skeleton } from '@game/engine';

const _pos = { idel: -251, move: 53, y: 14, hp: { x: 298, y: 110 } };
const _animaConfig = { mT: 0.7, normalScale: 0.75, attackScale: 0.65, playHitDelay: 0.25, attackShowHpT: 0.3 };
const _spineAnim = { idle: 'idle', move: 'walk', attack: 'attack', die: 'die', hit: 'hit' };

/**
 * Move and scale share one duration, so place and size are reached together.
 */
const walkTo = (x: number, scale: number) =>
  act.parallel(act.moveTo(_animaConfig.mT, { x, y: _pos.y }), act.scaleTo(_animaConfig.mT, scale));
const TO_MONSTER = walkTo(_pos.move, _animaConfig.attackScale);
const TO_REST = walkTo(_pos.idel, _animaConfig.normalScale);

const RISE: Point = { x: 0, y: 80 };
const FLOAT = act.sequence(act.parallel(act.moveBy(0.35, RISE), act.scaleTo(0.35, 1.2)), act.fadeOut(0.5));

interface Parts {
  /** Its pauses rest and end with it. */
  screen: Component;
  hero: Skeleton;
  monster: Skeleton;
  /** The damage, as a text that floats up. */
  damage: { node: Node; string: string };
}

/** The hero and the monster, who take turns with their blows. */
export class DungeonFight {
  /** Settled once the monster has answered the last blow, or fallen to it. */
  reaction: Promise<void> = Promise.resolve();

  constructor(private readonly parts: Parts) {
    const { node } = parts.hero;
    node.stopAllActions();
    node.setPosition(_pos.idel, _pos.y);
    node.scale = _animaConfig.normalScale;
    parts.hero.setAnimation(0, _spineAnim.idle, true);
  }

  /** Ends with the hero's blow. */
  async heroAttack(damage: number, isLast: boolean): Promise<void> {
    // Damage of 0 shows no blow and leaves `reaction` as it was.
    if (damage < 1) return;
    const { hero } = this.parts;
    await this.reaction;
    hero.setAnimation(0, _spineAnim.move, true);
    await hero.node.perform(TO_MONSTER);
    // Not awaited, so that the hit delay of 0.25 seconds counts from the start of the attack
    // animation.
    this.reaction = this.react(damage, isLast);
    await hero.perform(_spineAnim.attack);
    hero.setAnimation(0, _spineAnim.idle, true);
  }

  private async react(damage: number, isLast: boolean): Promise<void> {
    const { screen, monster } = this.parts;
    await screen.wait(_animaConfig.playHitDelay);
    monster.node.getComponentInParents(Struck)?.take(screen.node);
    // Runs beside the hit animation; the text appears 0.25 + 0.3 = 0.55 seconds after the blow
    // began.
    screen.scheduleOnce(() => this.showDamage(damage), _animaConfig.attackShowHpT);
    // After the last blow there is no strike back and no walk home.
    if (isLast) return monster.perform(_spineAnim.die);
    await monster.perform(_spineAnim.hit);
    await monster.perform(_spineAnim.attack);
    monster.setAnimation(0, _spineAnim.idle, true);
    // Not awaited: `reaction` settles when the hero sets off, not when he is back.
    void this.goBack();
  }

  private async goBack(): Promise<void> {
    const { hero } = this.parts;
    hero.node.stopAllActions();
    hero.setAnimation(0, _spineAnim.move, true);
    await hero.node.perform(TO_REST);
    hero.setAnimation(0, _spineAnim.idle, true);
  }

  private showDamage(damage: number): void {
    const { damage: text } = this.parts;
    text.string = `-${damage}`;
    text.node.stopAllActions();
    // FLOAT moves by an offset, grows and fades the text. Without this reset the next damage would
    // start 80 higher and invisible.
    Object.assign(text.node, { position: _pos.hp, opacity: 255, scale: 1, active: true });
    text.node.run(FLOAT);
  }
}

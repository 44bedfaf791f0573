/*
 * Freezes the room's fish and covers the room with ice. Two causes can hold the ice, the skill and
 * a show, and they share one set: the first to enter lays the ice, the last to leave releases the
 * fish and clears it. Ice loads asynchronously, so a counter of thaws tells a late load that its
 * ice is no longer wanted.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals, PauseFishRunType } from '@game/client/util/ConstantVals';
import { rnd } from '@game/client/util/math/draws';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { act, Animation, bind, DESIGN, events, Node, Prefab } from '@game/engine';
import { followSkills } from '../skill/skillPushes';

const FLOWERS = 5;
const FLOWER_MARGIN = 100;
const FADE_SECONDS = 1;

const holdFish = (value: boolean) =>
  events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value, type: PauseFishRunType.FROZEN });

/**
 * Gives a place relative to the centre that stays the margin away from both edges. For a length of
 * 1000 the draw runs from 0 to 800, and adding 100 and taking 500 gives -400 to 400.
 */
const across = (length: number) => rnd(0, length - 2 * FLOWER_MARGIN) + FLOWER_MARGIN - length / 2;
const randomPosition = () => ({ x: across(DESIGN.width), y: across(DESIGN.height), scale: rnd(60, 120) / 100 });

/** Holds the fish and lays ice over the room, whichever seat has frozen it. */
export class SkillFroZen extends WebsocketComponent {
  froZenNode = bind(Node);

  /** Ice that loads slowly must not come after its thaw. */
  private thaws = 0;
  /** The skill, and a show that has borrowed the ice. The last to end thaws the sea. */
  private readonly freezers = new Set<'skill' | 'show'>();

  override onLoad(): void {
    const stop = () => this.stopSkill('skill');
    followSkills(this, [ConstantVals.SKILL_LOCKSCREEN], { begin: () => this.showFroZenEff('skill'), end: stop, stop });
    events.on(ConstantVals.SKILL_LOCKSCREEN_NOTIFY, this.notifyLockScreen, this);
    events.on(ConstantVals.SHOW_FROZEN_EFF, () => this.showFroZenEff('show'), this);
    events.on(ConstantVals.HIDE_FROZEN_EFF, () => this.stopSkill('show'), this);
  }

  private showFroZenEff(freezer: 'skill' | 'show'): void {
    // This must be read before the freezer is added, or the set would never look empty and no ice
    // would be laid. A second freezer plays the sound but adds no second cover.
    const isFrozen = this.freezers.size > 0;
    this.freezers.add(freezer);
    holdFish(true);
    if (!isFrozen) void this.createAnimation();
    MusicManger.playEffectById(Effect.skillFroZen);
  }

  private stopSkill(freezer: 'skill' | 'show'): void {
    this.freezers.delete(freezer);
    if (this.freezers.size > 0) return;
    holdFish(false);
    this.removeAnimation();
  }

  /**
   * Fades the ice out without touching the freezers, so the fish stay held until the skill or show
   * itself ends.
   */
  private notifyLockScreen(): void {
    const clear = act.call(() => this.removeAnimation());
    this.froZenNode.run(act.sequence(act.fadeOut(FADE_SECONDS), clear));
  }

  private async createAnimation(): Promise<void> {
    const cover = await this.addIce('ice_cover');
    cover?.play('ice_cover');
    const flower = cover && (await this.addIce('ice_flower'));
    // One flower node serves all five blooms, moved and rescaled before each. A thaw destroys it,
    // which ends the loop through `isValid`.
    for (let i = 0; i < FLOWERS && flower?.isValid; i++) {
      Object.assign(flower.node, randomPosition());
      await flower.perform('ice_flower');
    }
  }

  private async addIce(name: string): Promise<Animation | null> {
    const { thaws } = this;
    const prefab = await this.load(`/fish/skill/bingdong/${name}`, Prefab);
    // If the count was 2 when loading began and a thaw has made it 3, the prefab is dropped
    // instead of icing a thawed room.
    if (!prefab || !this.isValid || thaws !== this.thaws) return null;
    return this.froZenNode.addChild(prefab.instantiate()).component(Animation);
  }

  private removeAnimation(): void {
    this.thaws++;
    // The fade is stopped before the opacity is restored, or it would go on dimming the node that
    // the next ice needs fully visible.
    this.froZenNode.stopAllActions();
    this.froZenNode.opacity = 255;
    this.froZenNode.destroyAllChildren();
  }
}

/*
 * Draws one row of the calendar. `show` sets the red point, name and opening day at once and
 * leaves the dragon to a load that may end later. `dragonPath` holds the dragon that was asked for
 * last, by which a load that comes too late is told apart and dropped.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { DragonPartyPlay } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab, Skeleton, Sprite, type SpriteFrame } from '@game/engine';
import { Act447DragonSpineConfig } from './Activity447Data';

/** One play on the party's calendar, and the dragon of its row. */
export class PartyRow extends ResourceKeepComponent {
  btn = bind(Button);
  rp = bind(Node);
  playName = bind(Sprite);
  time = bind(Label);
  icon = bind(Skeleton);

  private dragonPath?: string;

  show({ rp, status }: DragonPartyPlay, name: SpriteFrame | null, index: number): void {
    this.rp.active = rp;
    this.playName.spriteFrame = name;
    this.time.string = status > 0 ? `第${status}天开启` : '已开启';
    void this.showDragon(index);
  }

  private async showDragon(index: number): Promise<void> {
    const dragon = Act447DragonSpineConfig.at(index);
    // The same dragon is neither loaded again nor has its animation restarted when the page is
    // renewed.
    if (this.dragonPath === dragon?.path) return;
    this.dragonPath = dragon?.path;
    const figure = dragon ? await this.load(dragon.path, Prefab) : null;
    // A row is used again for another play when the list scrolls.
    if (!this.isValid || this.dragonPath !== dragon?.path) return;
    // Null takes away the figure of the dragon that the row had before.
    this.icon.skeletonData = figure;
    if (!dragon || !figure) return;
    this.icon.node.position = { x: dragon.x, y: dragon.y };
    this.icon.setAnimation(0, 'animation', true);
  }
}

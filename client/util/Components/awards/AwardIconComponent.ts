import { awardCountText } from '@game/client/util/amountText';
import type { CountOptions } from '../../gameutil/awardCells';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { forgetShownProp, stopDescribingOnTap } from '@game/client/util/backpack/propIcons';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award } from '@game/common/proto';
import { Label, Sprite, type SpriteFrame } from '@game/engine';

/** An award cell: a prop's "icon" and its count, "cnt" or "count". It is hidden while it has nothing to show. */
export class AwardIconComponent extends ResourceKeepComponent {
  /** A cell that is filled, or says so, doesn't hide when it loads. */
  AwardBreak = false;
  /** A price on a button leaves the touch to it. Any other prop is described on a tap. */
  isPrice = false;

  /** Counts the fills, so that one which waited for its icon knows whether it was overtaken. */
  private fills = 0;

  get AwardName(): Label | null {
    this.node.active = true;
    return this.countLabel;
  }

  set AwardName(text: string) {
    this.showWith(text);
  }

  get AwardIcon(): Sprite {
    this.node.active = true;
    return this.icon;
  }

  set AwardIcon(picture: SpriteFrame | null) {
    forgetShownProp(this.icon);
    this.AwardIcon.spriteFrame = picture;
  }

  override onLoad(): void {
    if (!this.AwardBreak) this.node.active = false;
  }

  setIcon(id?: number, count = 0, letters?: boolean): void {
    if (id) this.AwardBreak = true;
    this.setIconCustomCountPrefix(id, count, { bw: letters });
  }

  /** Shows the cell only once its icon is there. */
  async awatiSetIcon(id?: number, count = 0, letters?: boolean, beforeCount?: () => void): Promise<void> {
    const fill = this.hide();
    if (!id) return;
    await this.loadIcon(id, true);
    if (!this.isValid || fill !== this.fills) return;
    beforeCount?.();
    this.AwardBreak = true;
    this.showWith(awardCountText(id, count, letters));
  }

  setIconCustomCountPrefix(id?: number, count = 0, options: CountOptions = {}): void {
    const { prefix = '', bw, showTips = true, showPropName } = options;
    if (!id) return void this.hide();
    if (!showTips) stopDescribingOnTap(this.icon);
    const name = showPropName ? BackpackManager.getPropNameForId(id) : '';
    this.fill(id, prefix + awardCountText(id, count, bw) + name, showTips);
  }

  setIconCustomCount(id: number | undefined, text: string): void {
    if (id) this.fill(id, text, true);
    else this.hide();
  }

  /** Shows a picture that is not a prop's, with any text. */
  setIconCustomIdCount(path: string | undefined, text: string): void {
    this.hide();
    if (!path) return;
    forgetShownProp(this.icon);
    void this.loadSpriteFrame(path, this.icon);
    this.showWith(text);
  }

  /** Writes every digit of the count. */
  setIconNoLimit({ id, count = 0 }: Partial<Award>, prefix = ''): void {
    if (id) this.fill(id, `${prefix}${PropmultManager.getPropMultByID(id) * count}`, false);
  }

  private get icon(): Sprite {
    return this.node.get('icon', Sprite);
  }

  private get countLabel(): Label | null {
    return (this.node.child('cnt') ?? this.node.child('count'))?.getComponent(Label) ?? null;
  }

  private fill(id: number, text: string, describesOnTap: boolean): void {
    this.fills++;
    void this.loadIcon(id, describesOnTap);
    this.showWith(text);
  }

  private hide(): number {
    this.node.active = false;
    return ++this.fills;
  }

  private loadIcon(id: number, describesOnTap: boolean): Promise<void> {
    return BackpackManager.setSpriteFrameForItemId(this, id, this.icon, describesOnTap && !this.isPrice);
  }

  private showWith(text: string): void {
    const label = this.countLabel;
    if (label) label.string = text;
    this.node.active = true;
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    AwardIconComponent: AwardIconComponent;
  }
}

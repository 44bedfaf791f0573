/*
 * Shows one prize with its icon, name, count and rarity flag, and describes the prop on a click.
 * The ring's page sets the public fields on the new cell before adding it, and onLoad reads them
 * once, so a later change of a field doesn't redraw the cell.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { Rarity } from '@game/common/data/demonHunt';
import { bind, bindAll, type ClickEvent, Label, Node, Sprite } from '@game/engine';
import { describeProp } from '../../notices';

/** The flag of each rarity. */
const _falgType: Partial<Record<number, number>> = { [Rarity.RARE]: 0, [Rarity.SUPREME]: 1 };

/** A prize on the ring. */
export class ShanHaiLotteryLayerItem extends ResourceKeepComponent {
  p_iconSp = bind(Sprite);
  p_propName = bind(Label);
  p_propCount = bind(Label);
  p_falgIcon = bindAll(Node);

  index = 0;
  propId = 0;
  propCount = 0;
  /** The rarity. */
  iconFalg = 0;

  override onLoad(): void {
    void BackpackManager.setSpriteFrameForItemId(this, this.propId, this.p_iconSp);
    this.p_propCount.string = `x${awardCountText(this.propId, this.propCount)}`;
    this.p_propName.string = BackpackManager.getPropNameForId(this.propId);
    // The table turns the rarity into a flag's position: RARE shows flag 0 and hides flag 1. A
    // rarity that isn't in the table gives undefined, which equals no index, so no flag is shown.
    this.p_falgIcon.forEach((flag, index) => (flag.active = index === _falgType[this.iconFalg]));
  }

  onAwardClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    describeProp(this, this.propId);
  }
}

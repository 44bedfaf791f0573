import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind, Label } from '@game/engine';

/** The count on a voucher that flies. It is set before the view enters the scene. */
export class Fish90AnimView extends ResourceKeepComponent {
  p_label = bind(Label);
  count = '';

  override onLoad(): void {
    this.p_label.string = this.count;
  }
}

/** The same on a voucher that lies still. */
export class Fish90ItemView extends Fish90AnimView {}

/** A wheel with a count of crystals. When it has played it rests, named "true", until it is used again. */
export class CrystalZhuanPanView extends ResourceKeepComponent {
  p_crystalCount = bind(Label);
  crystalCount = '';

  async run(): Promise<void> {
    this.p_crystalCount.string = this.crystalCount;
    await this.node.component(Animation).perform();
    this.node.name = 'true';
    this.node.active = false;
  }
}

/*
 * Fills the notice of a conquest with the new owner's picture and the province's name, then waits
 * to be closed by its button or by a touch outside the panel. Its data is read once, on load.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, bindAll, contains, Label, Node, Sprite, SpriteFrame, type TouchEvent } from '@game/engine';
import { Season5PreConfig } from './Season5PreData';

/** Announces that a province has a new owner. */
export class Season5PreNotify extends ResourceKeepComponent {
  camps = bindAll(Node);
  places = bindAll(Label);
  /** By camp, the first for Wei. */
  placeSps = bindAll(SpriteFrame);
  mask = bind(Node);
  bg = bind(Node);

  override onLoad(): void {
    this.mask.on('touchEnd', this.closeOutside, this);
    const notice = PopDataLayer.of(this, Season5PreConfig.subViewConfig.NOTIFY).data;
    if (!notice) return;
    // Camps count from 1 and pictures from 0, so camp 3 takes index 2. Camp 0 finds none and the
    // pictures stay as they are.
    const picture = this.placeSps[notice.camp - 1];
    if (picture) for (const camp of this.camps) camp.component(Sprite).spriteFrame = picture;
    const { cityName } = Season5PreConfig.getPlaceInfoByID(notice.place);
    if (cityName) for (const place of this.places) place.string = cityName;
  }

  clickSure(): void {
    PopDataLayer.of(this).close();
  }

  private closeOutside({ point }: TouchEvent): void {
    // The mask receives the touch, so one on the panel itself has to be sorted out here.
    if (!contains(this.bg.worldBox, point)) this.clickSure();
  }
}

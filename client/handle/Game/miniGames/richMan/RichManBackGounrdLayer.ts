/*
 * Loads the background picture for the board on show into one sprite, and skips the load when the
 * same board is opened again.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Sprite } from '@game/engine';

/** The island beneath a board. */
export class RichManBackGounrdLayer extends ResourceKeepComponent {
  p_background = bind(Sprite);

  private mapId = 0;

  setBackGroundLayer(mapId: number): void {
    if (mapId === this.mapId) return;
    this.mapId = mapId;
    void this.loadSpriteFrame(`/fish/activity/240/dafuweng/mapBg/map_${mapId}bg`, this.p_background);
  }
}

import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bindAll, Sprite } from '@game/engine';

/** What lies on a room's floor, by the first character of its name. */
const SHORES: Readonly<Partial<Record<string, string>>> = {
  新: 'shells',
  百: 'wreck',
  千: 'crystals',
  万: 'palace',
  青: 'jade',
  天: 'nest',
  赛: 'prizes',
  诸: 'arms',
  机: 'scrap',
  B: 'fair',
};

/** The treasures of the room. They stay when a wave brings other water. */
export class Shore extends ResourceKeepComponent {
  heaps = bindAll(Sprite);

  override onLoad(): void {
    const shore = SHORES[GameUtil._gameRoomName ?? ''];
    if (!shore) return;
    for (const heap of this.heaps) void this.loadSpriteFrame(`fish/game/shore/${shore}`, heap);
  }
}

import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import type { FruitAward } from '@game/common/proto';
import { bind, RichText, Sprite } from '@game/engine';
import { awardText, pictureOfKind } from './rules';

/** One award of a spin: the symbol, how many of it stood in a row, and what they pay. */
export class SGJResultAwardItemScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  countRich = bind(RichText);

  show(win: FruitAward, bottom: number): void {
    void this.loadSpriteFrame(pictureOfKind(win.fruitType), this.iconSp);
    this.countRich.string = `<color=#ffffff>${win.count} </c><color=#ffff00>${awardText(win, bottom)}</c>`;
  }
}

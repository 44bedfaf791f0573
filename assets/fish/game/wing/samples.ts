/*
 * Lists the scenes to sample: shop tabs by number, the gift view, and the wing effects, which
 * lineUp loads and freezes.
 */
import type { Samples } from '@game/assets/Sample';
import { WingCannonConfig } from '@game/client/handle/Game/wing/stars/WingCannonConfig';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { Animation, type Node } from '@game/engine';

const shop = (tab: number, scenario: string) => ({ view: ViewConstantVals.CANNONSELECT, data: () => tab, scenario });

/** Each piece of the skills' shows, held in the middle of its clip. */
async function lineUp(canvas: Node): Promise<void> {
  // IceFireQueen stands here twice because each copy loses one element: index 5 drops child 1 and
  // keeps ice, index 6 drops child 0 and keeps fire.
  const names = [
    'AssistSkill',
    'AssistBullet',
    'TaigerSkill',
    'LotusTips',
    'LotusSkill',
    'IceFireQueen',
    'IceFireQueen',
  ];
  for (const [index, name] of names.entries()) {
    const piece = await ResourceLoadUtil.loadPreToNode(`fish/game/wing/res/skill/wing${name}`, canvas);
    // Four to a row, 280 apart: index 5 lands at -140, -170.
    piece?.setPosition(280 * (index % 4) - 420, index < 4 ? 150 : -170);
    if (name === 'IceFireQueen') piece?.children[index % 2].destroy();
    for (const animation of piece?.getComponentsInChildren(Animation) ?? []) {
      animation.play(0);
      // Speed 0 holds the clip at the time set. At 0.55 the inner lotus has just reached full size
      // and the lotus tip has not yet begun to fade.
      Object.assign(animation, { time: 0.55, speed: 0 });
    }
  }
}

export const samples: Samples = {
  shopCannons: shop(0, 'gearShop'),
  shopWings: shop(1, 'gearShop'),
  shopExchange: shop(2, 'gearShop'),
  shopStars: shop(4, 'cannonStars'),
  shopBuild: shop(5, 'customCannon'),
  shopNobles: shop(-1, 'nobleGear'),
  wingShows: { show: lineUp },
  starPacks: { view: WingCannonConfig.view.GIFT_VIEW, scenario: 'cannonStars' },
};

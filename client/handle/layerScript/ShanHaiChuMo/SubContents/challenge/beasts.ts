import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import type { ShanHaiAwardRange } from '@game/common/proto';
import type { Node } from '@game/engine';

const _bossPath = '/fish/common3/boss/';

/** Makes the figure of that number the holder's only child, unless it is already. */
export async function showBeast(keeper: ResourceKeepComponent, holder: Node, image: number): Promise<void> {
  if (holder.child(`${image}`)) return;
  const figure = await keeper.spawn(_bossPath + image, { parent: holder });
  for (const child of holder.children) if (child !== figure) child.destroy();
}

/** Such as "1.23w-5w". */
export const rangeText = ({ itemId, min, max }: ShanHaiAwardRange): string =>
  [...new Set([min, max])].map(count => awardCountText(itemId, count, true)).join('-');

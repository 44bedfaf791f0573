/*
 * Gives the challenge views a boss's figure by its number and the text of an award range. A range
 * whose bounds are equal is written as a single count without a dash, because the set drops the
 * repeated one.
 */
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { showIn } from '@game/client/res/showIn';
import { awardCountText } from '@game/client/util/amountText';
import type { ShanHaiAwardRange } from '@game/common/proto';
import type { Node } from '@game/engine';

const _bossPath = '/fish/common3/boss/';

/** Makes the figure of that number the holder's only child. */
export const showBeast = (keeper: ResourceKeepComponent, holder: Node, image: number) =>
  showIn(keeper, holder, _bossPath + image);

/** Such as "1.23w-5w". */
export const rangeText = ({ itemId, min, max }: ShanHaiAwardRange): string =>
  [...new Set([min, max])].map(count => awardCountText(itemId, count, true)).join('-');

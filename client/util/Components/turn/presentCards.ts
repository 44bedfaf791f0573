import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import type { Award } from '@game/common/proto';

/**
 * The `present` of a turn that may have brought cards, which no backpack holds: first their own view tells of them, and
 * then come the props.
 */
export function presentCards<Card>(
  view: ViewDescriptor<{ cards: readonly Card[] }>,
  cards: readonly Card[],
  awards: readonly Award[] = [],
): void {
  const deal = async () => {
    await PopLayerManger.popView(view, { cards });
    GameUtil.setPopViewListUnLock();
  };
  if (cards.length > 0) GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, deal);
  GameUtil.showAward(awards);
}

/*
 * Turns the offers of a page into the rows BarterPage shows, and puts the size of the prize pool
 * beside them. An exchange goes back to the server as a claim with the offer's id. What a row's
 * button looks like is decided by faceOf alone, from the counts the server sent.
 */
import { AwardPool } from '@game/client/util/Components/awards/AwardPool';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type JinQiu2ExchangePage, type JinQiuExchange } from '@game/common/proto';
import { bind } from '@game/engine';
import { BarterPage } from '../kit/BarterPage';
import type { Barter } from '../kit/rows/BarterRow';
import { Activity409ConstantVals, claim } from './Activity409ConstantVals';

/**
 * The purchases left are checked first, so a used-up offer is 'already' even when the player could
 * pay. After that each cost must be covered: three pears against costs of 2 and 4 give 'short'.
 */
function faceOf({ costs, leftCount }: JinQiuExchange): Barter['face'] {
  if (leftCount < 1) return 'already';
  return costs.every(({ myCount, count }) => myCount >= count) ? 'exchange' : 'short';
}

/** Exchanges the tree's fruits, and shows the prize pool. */
export class Activity409FtysView extends BarterPage<JinQiu2ExchangePage> {
  p_numNode = bind(AwardPool);

  protected page = { cmdCode: CmdCode.JIN_QIU2_EXCHANGE_PAGE, resp: buildProto.JinQiu2ExchangePage };
  protected override afterClose = [CmdCode.JIN_QIU0_PAGE];

  onClickRule(): void {
    // Until the first page has come there is no data, and the rule opens with an empty text.
    open(ViewConstantVals.ACTIVITY_409RULE, { str: this.data?.playRule ?? '' });
  }

  protected override initView(data: JinQiu2ExchangePage): void {
    super.initView(data);
    this.p_numNode.showBeans(data.poolVal);
  }

  protected rowsOf({ itemList }: JinQiu2ExchangePage): Barter[] {
    // The id is kept as it came, because exchangeOf sends it back. Two of five exchanges left read
    // '2/5'.
    return itemList.map(offer => ({
      id: offer.exId,
      costs: offer.costs.map(({ id, count, myCount }) => ({ id, have: myCount, need: count })),
      awards: offer.gets,
      times: `${offer.leftCount}/${offer.maxCount}`,
      face: faceOf(offer),
    }));
  }

  protected exchangeOf({ id }: Barter) {
    return claim(Activity409ConstantVals.getAwardOptIndex.exchange, id);
  }
}

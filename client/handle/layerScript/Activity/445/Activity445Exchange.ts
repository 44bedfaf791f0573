/*
 * Fills four lists with the goods of the exchange, one list for each kind of part. `initView` sets
 * the lengths, and each list callback finds its good through `goodsOf`, so lengths and rows come
 * from the same filter. A click reads the offer from the row around the button and sends the
 * exchange, and the part received is then shown with the choice to use it.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Award, DddzzExchangePageRes, DddzzGood } from '@game/common/proto';
import { bind, type ClickEvent, events, List, Node } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { type Offer, OfferRow } from '../kit/rows/OfferRow';
import { Act445DiyEnum, Activity445Config, Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';
import { option, Option } from './option';

const { PT, PZ, PD, NET } = Act445DiyEnum;

/** Sells the parts of the custom cannon, in a list for each kind. */
export class Activity445Exchange extends EventPage<DddzzExchangePageRes> {
  ptList = bind(List);
  pzList = bind(List);
  pdList = bind(List);
  netList = bind(List);
  myAssets = bind(AwardIconComponent);

  protected page = Activity445SubMsgMap[Activity445ViewEnum.EXCHANGE];

  listCallPt(row: Node, index: number): void {
    this.listCall(row, this.goodsOf(PT)[index]);
  }

  listCallPz(row: Node, index: number): void {
    this.listCall(row, this.goodsOf(PZ)[index]);
  }

  listCallPd(row: Node, index: number): void {
    this.listCall(row, this.goodsOf(PD)[index]);
  }

  listCallNet(row: Node, index: number): void {
    this.listCall(row, this.goodsOf(NET)[index]);
  }

  clickExCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The button knows no id of its own; the offer was stored in the row by `listCall`. Without an
    // offer nothing is sent.
    const offer = target.getComponentInParents(OfferRow)?.offer;
    if (offer) void this.play(option(Option.EXCHANGE, offer.id), { present: showPart });
  }

  clickGoto({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    events.emit(Activity445Config.Event.CHANGE_VIEW, Activity445ViewEnum.MAKE);
  }

  protected initView({ cost }: DddzzExchangePageRes): void {
    const lists = [
      [PT, this.ptList],
      [PZ, this.pzList],
      [PD, this.pdList],
      [NET, this.netList],
    ] as const;
    // The goods are read from `this.data` and not from the argument, so the page must be stored
    // before this method runs.
    for (const [kind, list] of lists) list.numItems = this.goodsOf(kind).length;
    this.myAssets.setIconCustomCountPrefix(cost?.id, cost?.count, { prefix: 'x' });
  }

  /**
   * An index counts within one kind, not within the whole page. Before the page has come the
   * result is empty.
   */
  private goodsOf(kind: Act445DiyEnum): DddzzGood[] {
    return this.data?.items.filter(({ type }) => type === kind) ?? [];
  }

  private listCall(row: Node, { id, award, cost, buyTimes, limit }: DddzzGood): void {
    if (!award || !cost) return;
    // The row shows a list of awards, so the single one is wrapped. A part not yet bought with a
    // limit of 1 reads 0/1.
    const offer: Offer = { id, awards: [award], cost, bought: buyTimes, limit };
    row.component(OfferRow).show(offer, `${buyTimes}/${limit}`);
  }
}

/**
 * Takes the place of the usual award display and looks at the first award alone; an empty list
 * opens nothing. The layer names its amount `cnt`, hence the new object.
 */
function showPart([part]: readonly Award[]): void {
  if (!part) return;
  const items = [{ id: part.id, cnt: part.count }];
  open(ViewConstantVals.OPENAWARDLAYER, { items, use: '1', bLock: true, bOpenUse: true });
}

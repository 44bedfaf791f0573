/*
 * Shows the two description texts of the wing page and opens the exchange view with that page's
 * offers. The `exchange` type sent along makes that view refresh from this same wing page and draw
 * its materials as items, not cards.
 */
import { open } from '@game/client/util/shorthands';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import type { YouMingWingPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import {
  YouMiingShengDiSubMsgMap,
  YouMingShengDiConstanVals,
  YouMingShengDiSubContentIndex,
} from './YouMingShengDiConstanVals';

/** The event's wing, and the way to the offers for it. */
export class YouMingExchangeWing extends EventPage<YouMingWingPageResp> {
  p_infoLb = bind(Label);
  p_skillLb = bind(Label);

  protected page = YouMiingShengDiSubMsgMap[YouMingShengDiSubContentIndex.Exchange];

  onClick(): void {
    // Before the first reply there are no offers to hand over.
    if (!this.data) return;
    const { exList: data } = this.data;
    open(YouMingShengDiConstanVals.ExchangeLayer, { data, type: YouMingAwardGetType.exchange });
  }

  protected initView({ attributeDesc, skillDesc }: YouMingWingPageResp): void {
    this.p_infoLb.string = attributeDesc;
    this.p_skillLb.string = skillDesc;
  }
}

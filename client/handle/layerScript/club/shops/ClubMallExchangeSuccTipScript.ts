import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, Label } from '@game/engine';
import { ClubNotice } from '../ClubNotice';

/** Tells that an exchange went through, and what contribution is left. */
export class ClubMallExchangeSuccTipScript extends ClubNotice {
  leftCnt = bind(Label);

  override start(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.CLUBMALLEXCHANGESUCCTIP);
    if (data) this.leftCnt.string = `(剩余贡献度:${data})`;
  }
}

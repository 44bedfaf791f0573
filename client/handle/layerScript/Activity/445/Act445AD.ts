/*
 * Ties the advert view of activity 445 to the event view it announces.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GalaAdvert } from '../kit/GalaAdvert';

export class Act445AD extends GalaAdvert {
  protected advert = ViewConstantVals.ACTIVITY_445AD;
  protected event = ViewConstantVals.ACTIVITY_445;
}

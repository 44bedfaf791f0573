/*
 * Gives the shared advert page this event's advert view and the event's own view.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { GalaAdvert } from '../kit/GalaAdvert';

export class Activity446AD extends GalaAdvert {
  protected advert = ViewConstantVals.ACTIVITY_446AD;
  protected event = ViewConstantVals.ACTIVITY_446;
}

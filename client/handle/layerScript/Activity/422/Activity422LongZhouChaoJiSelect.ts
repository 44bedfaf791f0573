/*
 * Ties the shared cheer count to this activity's popup and to its cheer event.
 */
import { CheerCount } from '../dragonBoats/CheerCount';
import { Activity422Config, Activity422SubViewConfig } from './Activity422Data';

export class Activity422LongZhouChaoJiSelect extends CheerCount {
  protected view = Activity422SubViewConfig.ACT422_ZW;
  protected cheerEvent = Activity422Config.NOTIFY_422ZW;
}

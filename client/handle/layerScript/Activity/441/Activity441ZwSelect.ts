/*
 * Fits the shared cheer counter to activity 441 by naming its view and the event for a cheer.
 */
import { CheerCount } from '../dragonBoats/CheerCount';
import { Activity441Config, Activity441SubViewConfig } from './Activity441Data';

export class Activity441ZwSelect extends CheerCount {
  protected view = Activity441SubViewConfig.ACT441_ZW;
  protected cheerEvent = Activity441Config.NOTIFY_441ZW;
}

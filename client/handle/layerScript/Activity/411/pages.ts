/*
 * Ties the shared bazaar pages to activity 411. The behaviour is all in the base classes: each
 * subclass only supplies the edition, and since it is the same object everywhere, the pages agree
 * on config and tabs.
 */
import { BazaarDesc } from '../bazaar/BazaarDesc';
import { BazaarGift } from '../bazaar/BazaarGift';
import { BazaarHub } from '../bazaar/BazaarHub';
import { BazaarMarket } from '../bazaar/BazaarMarket';
import { BazaarTask } from '../bazaar/BazaarTask';
import { edition } from './Activity_411_data';

export class Activity_411_MainView extends BazaarHub {
  protected readonly edition = edition;
}

export class Activity_411_desc extends BazaarDesc {
  protected readonly edition = edition;
}

export class Activity_411_bazaar extends BazaarMarket {
  protected readonly edition = edition;
}

export class Activity_411_task extends BazaarTask {
  protected readonly edition = edition;
}

export class Activity_411_gift extends BazaarGift {
  protected readonly edition = edition;
}

/*
 * Ties the five shared bazaar views to edition 406. The behaviour is inherited; a subclass here
 * supplies only the edition object, the same one for all five, so a change made in a base class
 * reaches other editions too.
 */
import { BazaarDesc } from '../bazaar/BazaarDesc';
import { BazaarGift } from '../bazaar/BazaarGift';
import { BazaarHub } from '../bazaar/BazaarHub';
import { BazaarMarket } from '../bazaar/BazaarMarket';
import { BazaarTask } from '../bazaar/BazaarTask';
import { edition } from './Activity_406_data';

export class Activity_406_MainView extends BazaarHub {
  protected readonly edition = edition;
}

export class Activity_406_desc extends BazaarDesc {
  protected readonly edition = edition;
}

export class Activity_406_bazaar extends BazaarMarket {
  protected readonly edition = edition;
}

export class Activity_406_task extends BazaarTask {
  protected readonly edition = edition;
}

export class Activity_406_gift extends BazaarGift {
  protected readonly edition = edition;
}

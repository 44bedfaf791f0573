/*
 * Ties the five shared bazaar views to edition 401. The behaviour is inherited; a subclass here
 * supplies only the edition object, the same one for all five, so a change meant for one activity
 * belongs in the edition.
 */
import { BazaarDesc } from '../bazaar/BazaarDesc';
import { BazaarGift } from '../bazaar/BazaarGift';
import { BazaarHub } from '../bazaar/BazaarHub';
import { BazaarMarket } from '../bazaar/BazaarMarket';
import { BazaarTask } from '../bazaar/BazaarTask';
import { edition } from './Activity_401_data';

export class Activity_401_MainView extends BazaarHub {
  protected readonly edition = edition;
}

export class Activity_401_desc extends BazaarDesc {
  protected readonly edition = edition;
}

export class Activity_401_bazaar extends BazaarMarket {
  protected readonly edition = edition;
}

export class Activity_401_task extends BazaarTask {
  protected readonly edition = edition;
}

export class Activity_401_gift extends BazaarGift {
  protected readonly edition = edition;
}

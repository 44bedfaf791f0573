/*
 * Fits the shared pack page to activity 441 by naming its page entry, its slots and the text of
 * its purchase limit.
 */
import { type CmLibao } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { CartPackPage } from '../dragonBoats/CartPackPage';
import { Activity441SubMsgMap, Activity441ViewEnum } from './Activity441Data';

export class Activity441Gift extends CartPackPage {
  gifts = bind(Node);

  protected page = Activity441SubMsgMap[Activity441ViewEnum.YGHL];

  /**
   * One slot for each child of the gifts node, in child order.
   */
  protected get slots() {
    return this.gifts.children;
  }

  /**
   * Shows what is left, not the limit: with a limit of 5 and 2 bought it reads "3 次".
   */
  protected limitText({ limit, bought }: CmLibao) {
    return `${limit - bought} 次`;
  }
}

/*
 * Binds the shared bazaar pages to event 413: each class hands its base the same edition object
 * and inherits the rest. Only the main view adds behaviour, for the titles of its tabs.
 */
import { BazaarDesc } from '../bazaar/BazaarDesc';
import { BazaarGift } from '../bazaar/BazaarGift';
import { BazaarHub } from '../bazaar/BazaarHub';
import { BazaarMarket } from '../bazaar/BazaarMarket';
import { BazaarTask } from '../bazaar/BazaarTask';
import { bindAll, type Node, Sprite, SpriteFrame } from '@game/engine';
import { edition } from './Activity_413_data';

export class Activity_413_MainView extends BazaarHub {
  /** The name of each tab, and then the same for a chosen tab. */
  titles = bindAll(SpriteFrame);

  protected readonly edition = edition;

  protected override switchTagDelegate(chosen: Node, index: number): void {
    super.switchTagDelegate(chosen, index);
    // The titles hold two frames for each tab, the plain ones first. With 4 tabs and tab 1 chosen,
    // that tab takes titles[5] and the others take titles[0], titles[2] and titles[3].
    const tabs = this.tags.getTagNodes();
    tabs.forEach((tab, place) => {
      tab.get('title', Sprite).spriteFrame = this.titles[tab === chosen ? place + tabs.length : place];
    });
  }
}

export class Activity_413_desc extends BazaarDesc {
  protected readonly edition = edition;
}

export class Activity_413_bazaar extends BazaarMarket {
  protected readonly edition = edition;
}

export class Activity_413_task extends BazaarTask {
  protected readonly edition = edition;
}

export class Activity_413_gift extends BazaarGift {
  protected readonly edition = edition;
}

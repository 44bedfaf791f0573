/*
 * Puts the plays of the sea-god event together on one kit and answers its main page with the time
 * left and the red dots. Setting up a play registers its handlers, and some plays return functions
 * that others need, so the order of the calls matters. Credit earned is the shared measure that
 * both the manual and the gifts read.
 */
import { props } from '@game/common/props/seaGodRoad';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { servesOnly } from '../../families/ofUse';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { diamonds } from '../../families/goods';
import { gifts } from './seaGodRoad/gifts';
import { compasses, credit, hearts, sails } from './seaGodRoad/goods';
import { hunts } from './seaGodRoad/hunts';
import { lottery } from './seaGodRoad/lottery';
import { manual } from './seaGodRoad/manual';
import { voyage } from './seaGodRoad/voyage';
import { wishes } from './seaGodRoad/wishes';

/** The sea-god road. Its plays lie in `server/features/campaigns/seaGodRoad/`. */
export const seaGodRoad = event(
  {
    type: 321,
    name: '海神之路',
    side: 'left',
    overText: '该活动已结束!',
    scenario: { props: [compasses(12), hearts(25), sails(4), diamonds(300)] },
  },
  kit => {
    servesOnly(kit, ...Object.values(props));
    // Counts the credit gained during this occasion, not what the wallet holds.
    const creditOf = (player: Player) =>
      kit.world.tally.count(player, kit.occasion, 'gained', { kinds: [props.CREDIT.id] });
    const book = manual(kit, creditOf);
    // Has to come before the lottery, which takes `madeToday` from it.
    const wishing = wishes(kit);
    lottery(kit, wishing.madeToday);
    gifts(kit, creditOf);
    // The list goes by position, with null where a place has no check. `hunts` and `voyage` are
    // also set up by being called here.
    const dots = kit.dots([null, book.isDue, hunts(kit), voyage(kit, book.isUnlocked), wishing.isDue, null, null]);

    kit.drop(
      { chance: byWorth(0.001, 0.2), awards: [compasses(1)] },
      { chance: byWorth(0.002, 0.3), awards: [hearts(1)] },
    );

    kit.page(CmdCode.HAI_SHEN_MAIN_PAGE, buildProto.HaiShenMainPageResp, player => ({
      actLeftSeconds: kit.occasion.secondsLeft(player),
      rpList: dots(player),
    }));

    // From nothing, the default of 450 reaches the gifts that need 100 and 300, but not the one at
    // 600.
    kit.cue(
      'earn sea-god credit',
      (player, count = 450) => {
        player.wallet.give(credit(count));
        player.pushBackpack();
      },
      'how much',
    );
  },
);

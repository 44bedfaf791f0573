/*
 * Deals a game of fifteen cards, four of them dragons, where each flip costs a CARD prop. Nothing
 * is laid out beforehand: a card is decided when it is flipped, from what is already open. An
 * ordinary find is paid at once, while dragons stay on the table as a stake. The fourth dragon
 * pays the prize and clears the table, and a set left unfinished pays a share of a prize through
 * the leftovers.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { chances } from '../../../families/chances';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { mailLeftovers, partOf } from '../../../families/leftovers';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

const CARDS = 15;
const DRAGONS = 4;
/** Stands for a card with a dragon. It is no prop, and never enters a wallet. */
const DRAGON: Award = { id: -100, count: 1 };

const FINDS = chances([30, score(500)], [20, score(1000)], [20, locks(1)], [20, freezes(1)], [15, diamonds(2)]);
const SUPER = chances([1, goldMissiles(1)], [4, silverMissiles(1)], [4, score(30_000)]);
const NORMAL = chances(
  [20, brassMissiles(1)],
  [40, score(5000)],
  [60, score(3000)],
  [60, diamonds(10)],
  [60, lamps(2)],
  [60, freezes(5)],
);
const SET_PRIZE = score(4000);

interface OpenCard {
  pos: number;
  award: Award;
}

const dragonsIn = (open: readonly OpenCard[]): number => open.filter(({ award }) => award.id === DRAGON.id).length;

/** Fifteen cards face down. A player who has found all dragons among them wins a prize, and gets new cards. */
export function cardSets(kit: EventKit): Play {
  const { state, page, cue } = kit;
  const { dice } = kit.world;
  const tableOf = state(() => ({ open: [] as OpenCard[] }), { key: 'cardSets' });
  const held = (player: Player) => player.wallet.count(props.CARD.id);

  function drawCard(open: readonly OpenCard[]): Award {
    // The chance is hidden dragons over hidden cards: 4/15 at the start, and 2/6 with nine cards
    // open and two dragons among them. It reaches 1 when as many dragons as cards are left, so the
    // set is complete by the fifteenth card at the latest.
    if (dice.chance((DRAGONS - dragonsIn(open)) / (CARDS - open.length))) return DRAGON;
    const { id, count } = dice.weighted(FINDS);
    // Copies the id and count alone, so that the weight doesn't end up in the player's state.
    return { id, count };
  }

  function flip(player: Player, pos: number): Award[] {
    const table = tableOf(player);
    // The checks come before the card is taken from the wallet, so a refused flip costs nothing.
    if (pos < 0 || pos >= CARDS) throw new Refusal(Refusal.INVALID);
    if (table.open.some(card => card.pos === pos)) throw new Refusal('该福牌已翻开');
    player.wallet.take(amountOf(props.CARD.id)(1));
    const found = drawCard(table.open);
    table.open.push({ pos, award: found });
    // The card is already on the table here, so the count includes it. The dragon goes into the
    // reply for display and is not given to the wallet.
    if (found === DRAGON) return dragonsIn(table.open) < DRAGONS ? [DRAGON] : [DRAGON, ...finishSet(player)];
    player.wallet.give(found);
    return [found];
  }

  // By the weights listed above, the SUPER prizes hold 9 parts of 309, or about 3%. The fixed
  // score comes on top of either kind.
  const drawPrize = () => merged([dice.weighted([...SUPER, ...NORMAL]), SET_PRIZE]);

  function finishSet(player: Player): Award[] {
    const won = drawPrize();
    player.wallet.give(...won);
    tableOf(player).open = [];
    return won;
  }

  /** Pays for the dragons that were found in an unfinished set. */
  function takeStakes(player: Player): Award[] {
    // The dragons are counted before the table is cleared, or there would be none to pay for.
    // Three dragons bring 3/4 of a freshly drawn prize, and none bring nothing.
    const found = dragonsIn(tableOf(player).open);
    tableOf(player).open = [];
    return found > 0 ? partOf(drawPrize(), found / DRAGONS) : [];
  }

  mailLeftovers(kit, undefined, takeStakes);

  page(CmdCode.DRAGON_COLLECT_PAGE, buildProto.DragonNewYearCollectPageRes, player => ({
    open: tableOf(player).open,
    poolAward: { superAward: SUPER, normalAward: NORMAL },
    cost: { id: props.CARD.id, count: 1, myCount: held(player) },
    finalAward: SET_PRIZE,
  }));

  // Opens positions 0 to 13 with three dragons among them. One card and one dragon remain, so the
  // next flip has a chance of 1/1.
  cue('leave only the last dragon hidden', player => {
    tableOf(player).open = Array.from({ length: CARDS - 1 }, (_, pos) => ({
      pos,
      award: pos < DRAGONS - 1 ? DRAGON : score(500),
    }));
  });

  return { isDue: (player: Player) => held(player) > 0, turns: { [Option.CollectLottery]: flip } };
}

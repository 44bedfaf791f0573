/*
 * Sets up a pass whose progress is the food that the player has spent during the event. Feeding
 * goes through the pass, which turns food into exp and score, and the claim turn then collects the
 * awards of the levels reached. Two of the three award lines need a pack, and a bundle covers
 * both. The props of the other plays serve as level awards, so the list in plays feeds this one.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { diamonds, goldMissiles } from '../../../families/goods';
import { pass } from '../../../families/pass';
import { Refusal } from '../../../feature';
import type { Play } from './Play';
import { PLAY_PROPS } from './plays';

const food = amountOf(props.FOOD.id);

const METRES = 40;
const FOOD_A_METRE = 10;
const STAGES = 3;
/**
 * The bundle costs 880 where the two packs cost 980. It brings the score of both, 430,000, but 80
 * food where they bring 60 together.
 */
const PASS_PACKS = [
  { id: 44711, name: '祥龙战令', price: 300, awards: [score(130_000), food(20)] },
  { id: 44712, name: '神龙战令', price: 680, awards: [score(300_000), food(40)] },
  { id: 44713, name: '双令合购', price: 880, awards: [score(430_000), food(80)] },
];
/**
 * The packs are picked by position, so a new order above would put them on the wrong lines.
 */
const [ONE_LINE, OTHER_LINE, BOTH_LINES] = PASS_PACKS;

/** A pass whose levels are the metres of a dragon that grows by what it is fed. */
export function growingDragon(kit: EventKit): Play {
  // Progress is counted from food spent, not food held, so it doesn't rise until the player feeds.
  // The full 40 metres take 400 food.
  const fed = (player: Player) => kit.world.tally.count(player, kit.occasion, 'spent', { kinds: [props.FOOD.id] });
  const held = (player: Player) => player.wallet.count(props.FOOD.id);
  const track = pass(kit, {
    levels: METRES,
    expPerLevel: FOOD_A_METRE,
    exp: fed,
    fuel: { id: props.FOOD.id, exp: 1, onUsed: (_player, count) => [score(500 * count)] },
    lines: [
      { awardsAt: level => [[score(1000), { id: PLAY_PROPS[level % PLAY_PROPS.length], count: 1 }][level % 2]] },
      {
        // Even levels step through all seven play props in 14 levels: level 2 gives the prop at
        // index 2, level 8 the one at 1, and level 14 the one at 0.
        awardsAt: level => [level % 2 ? score(20_000) : { id: PLAY_PROPS[level % PLAY_PROPS.length], count: 3 }],
        pack: ONE_LINE,
      },
      { awardsAt: level => [level % 10 ? score(20_000) : goldMissiles(1), diamonds(5)], pack: OTHER_LINE },
    ],
    bundle: BOTH_LINES,
  });

  kit.page(CmdCode.DRAGON_TOKEN_PAGE, buildProto.DragonNewYearTokenPage, player => {
    const txz = track.info(player);
    // The stage splits 40 levels into three parts, counted from 0: levels 1 to 14 give 0, 15 to 27
    // give 1, and 28 to 40 give 2.
    return {
      txz,
      toLevel: track.levelAhead(player),
      exp: food(held(player)),
      stage: Math.floor(((txz.curLevel - 1) * STAGES) / METRES),
    };
  });
  kit.page(CmdCode.DRAGON_TOKEN_LIBAO_PAGE, buildProto.CmTokenLibaoPage, track.packPage);
  return {
    isDue: player => track.isDue(player) || track.usable(player) > 0,
    turns: {
      /** Feeds the dragon all the food that the player has, or as much as the dragon can still eat. */
      [Option.BATTLEPASSSHENLONG](player) {
        // Nothing usable has two reasons: a player who still holds food has a full-grown dragon,
        // and one without any has run out.
        if (track.usable(player) === 0) throw new Refusal(held(player) ? '神龙已长成' : '龙粮不足');
        const thanks = track.use(player);
        player.wallet.give(...thanks);
        return thanks;
      },
      [Option.BATTLEPASSGETAWARD]: player => track.claim(player),
    },
  };
}

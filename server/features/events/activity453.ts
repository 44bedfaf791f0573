/*
 * Runs a wheel that is paid for with pearls, and a seven-day sign-in calendar beside it. Sectors
 * already hit are out until the round is full, so a round of twelve turns pays out the whole pool.
 * Pearls come from drops and from the calendar, which also hands out goods. Both plays share one
 * command, and an option in the request picks between them.
 */
import { Option } from '@game/common/data/activity453';
import { SignState } from '@game/common/data/claims';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity453';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { event } from '../../families/event';
import { brassMissiles, diamonds, lamps, locks } from '../../families/goods';
import { signIn } from '../../families/signIn';
import { Refusal } from '../../feature';

const pearls = amountOf(props.PEARL.id);

const POOL = 60_000;
const COST = 1;
/** The sectors in percent of the pool, clockwise. Together they make up all of it. */
const SECTORS = [25, 3, 8, 1, 12, 5, 17, 2, 10, 4, 7, 6];

/** The dragon prince's wheel, whose sectors share out one pool. */
export const activity453 = event(
  { type: 453, name: '龙宫转盘', runs: 'turns', side: 'right', scenario: { props: [pearls(20)] } },
  kit => {
    const { dice, tally } = kit.world;
    // `taken` holds the sector indices of the current round. `won` runs on over the rounds and is
    // the total on the sign-in page.
    const roundOf = kit.state(() => ({ taken: [] as number[], won: 0 }));
    const calendar = signIn(kit, {
      days: [pearls(1), pearls(1), pearls(2), pearls(1), pearls(2), pearls(2), pearls(3)].map((award, day) => [
        award,
        [locks(2), diamonds(5), lamps(1), diamonds(10), lamps(2), diamonds(15), brassMissiles(1)][day],
      ]),
      makeUp: { chances: player => tally.count(player, kit.occasion, 'payments') },
    });
    const held = (player: Player) => player.wallet.count(props.PEARL.id);

    function turn(player: Player) {
      const round = roundOf(player);
      player.wallet.take(pearls(COST));
      // Emptied on the next turn and not after the twelfth, so the page can show a finished round
      // with all sectors taken. It also keeps `open` from being empty.
      if (round.taken.length === SECTORS.length) round.taken = [];
      const open = SECTORS.flatMap((_, sector) => (round.taken.includes(sector) ? [] : [sector]));
      const i1 = dice.pick(open);
      // The sector with 25 gives 60,000 * 25 / 100 = 15,000 and the one with 1 gives 600.
      const prize = score((POOL * SECTORS[i1]) / 100);
      round.taken.push(i1);
      round.won += prize.count;
      player.wallet.give(prize);
      return { i1, awards: [prize] };
    }

    /** A player without chances gets an empty reply: the view tells him how to earn some. A refusal would close it. */
    function sign(player: Player, day: number, kind: number) {
      const state = calendar.rows(player).find(row => row.day === day)?.state;
      // Only a missed day or one ahead needs a chance here; in other states the request goes on to
      // `calendar.sign` even without any.
      const isOutOfTurn = state === SignState.MISSED || state === SignState.AHEAD;
      return { awards: isOutOfTurn && calendar.chancesOf(player) <= 0 ? [] : calendar.sign(player, day, kind) };
    }

    kit.dots([calendar.isDue, player => held(player) >= COST]);
    kit.drop({ chance: byWorth(0.0002), awards: [pearls(1)] });

    kit.page(CmdCode.AOBING_PAN_PAGE, buildProto.AoBingPanPage, player => {
      const { taken } = roundOf(player);
      // `got` is a share from 0 to 1: with the sectors of 25 and 3 percent taken it is 0.28.
      return {
        page: { actTime: kit.occasion.timeLeftText(player) },
        total: POOL,
        got: taken.reduce((sum, sector) => sum + SECTORS[sector], 0) / 100,
        itemId: props.PEARL.id,
        cost: COST,
        have: held(player),
        info: SECTORS.map((rate, sector) => ({ state: Number(taken.includes(sector)), rate: `${rate}%` })),
      };
    });
    kit.page(CmdCode.AOBING_SIGN_PAGE, buildProto.AoBingSignPage, player => ({
      signInfo: calendar.rows(player),
      freeCount: calendar.chancesOf(player),
      totalScore: roundOf(player).won,
    }));
    // There is nothing on sale.
    kit.page(CmdCode.AOBING_LIBAO_PAGE, buildProto.AoBingLibaoPage, () => ({ infos: [] }));
    // An option that isn't listed finds no play and is refused. `turn` ignores the day and kind it
    // is passed, and only `turn` returns `i1`, the index of the sector hit.
    const plays: Partial<
      Record<number, (player: Player, day: number, kind: number) => { i1?: number; awards: readonly Award[] }>
    > = {
      [Option.TURN]: turn,
      [Option.SIGN]: sign,
    };
    kit.onPlayer(
      CmdCode.AOBING_OPT,
      { request: buildProto.AoBingParamOptReq, reply: buildProto.CmTwoIntAwards },
      ({ player, request: { optType, p1, p2 }, reply }) => {
        const play = plays[optType];
        if (!play) throw new Refusal(Refusal.INVALID);
        reply({ type: optType, ...play(player, p1, p2) });
      },
    );
  },
);

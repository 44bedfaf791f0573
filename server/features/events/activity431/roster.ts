/*
 * Keeps each player's crickets and line-up, and serves the requests to page through them, catch,
 * level, retire and line up. The state stores the line-up as ids alone, and `teamOf` resolves them
 * through `find`, which throws for an unknown id. So a cricket must leave the line-up before it
 * leaves the roster, and every path that removes crickets sees to that. Retired crickets turn into
 * souls, which upgrades spend again. The returned functions let the other parts of the event read
 * the same line-up.
 */
import { WHOLE_ROSTER } from '@game/common/data/activity431';
import { CRICKETS, TEAM_SIZE } from '@game/common/data/crickets';
import { amountOf, type Award, USE_OPERATION } from '@game/common/data/props';
import { Times } from '@game/common/data/times';
import { props } from '@game/common/props/activity431';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { useReply } from '../../../families/propUse';
import { mailLeftovers } from '../../../families/leftovers';
import { servesOnly } from '../../../families/ofUse';
import { Refusal } from '../../../feature';
import { type Cricket, describe, drawKind, powerOf, soulsOf, upgradeCost } from './breeds';

const [nets, souls, potions] = [props.NET, props.SOUL, props.POTION].map(({ id }) => amountOf(id));

const PAGE_SIZE = 12;
export const MOST_KEPT = 200;
const BATCH = 50;
/**
 * A lower number is a better quality. As `isAtMost` matches nothing for a threshold below 2,
 * crickets of quality 1 can't go in bulk and leave only by a single retirement or with the
 * leftovers.
 */
const BEST_AUTO_RETIREMENT = 2;
/** The client doesn't show this message. */
const UNKNOWN = '不存在对应战将';
const POTION_QUALITY = 6;

/** The crickets that a player keeps, and the three of them that fight. */
export function roster(kit: EventKit) {
  const { world } = kit;
  const stateOf = kit.state(() => ({ crickets: [] as Cricket[], team: [] as number[], lastId: 0 }), {
    key: 'crickets',
  });
  const isInTeam = (player: Player, { id }: Cricket) => stateOf(player).team.includes(id);

  function find(player: Player, id: number): Cricket {
    const cricket = stateOf(player).crickets.find(one => one.id === id);
    if (!cricket) throw new Refusal(UNKNOWN);
    return cricket;
  }

  const teamOf = (player: Player) => stateOf(player).team.map(id => describe(find(player, id), true));

  /** The crickets of the line-up, and then the others from the strongest. */
  function all(player: Player) {
    const rest = stateOf(player).crickets.filter(cricket => !isInTeam(player, cricket));
    // Equal power falls back to the older id, so the order is the same on every request and no
    // cricket shows up on two pages.
    const others = rest.map(cricket => describe(cricket)).sort((a, b) => b.power - a.power || a.id - b.id);
    return [...teamOf(player), ...others];
  }

  function add(player: Player, cid: number): Cricket {
    const state = stateOf(player);
    // The counter only goes up, so the id of a retired cricket isn't given to a later one. The
    // first cricket gets id 1.
    const cricket = { id: ++state.lastId, cid, level: 1, caughtAt: Math.floor(world.clock.now()) };
    state.crickets.push(cricket);
    return cricket;
  }

  /** Removes the crickets, and returns what they leave. The caller hands it to the player. */
  function release(player: Player, retired: readonly Cricket[]): Award {
    const state = stateOf(player);
    // Compares by identity: the callers must pass the very objects from the state, as `find` and
    // `add` return them, not the results of `describe`.
    state.crickets = state.crickets.filter(cricket => !retired.includes(cricket));
    return souls(retired.reduce((sum, cricket) => sum + soulsOf(cricket), 0));
  }

  function retire(player: Player, retired: readonly Cricket[]): Award {
    const gain = release(player, retired);
    player.wallet.give(gain);
    return gain;
  }

  mailLeftovers(kit, undefined, player => {
    const { crickets } = stateOf(player);
    // The line-up goes first, or its ids would outlive their crickets and the next `teamOf` would
    // throw. An empty roster yields no award instead of zero souls.
    stateOf(player).team = [];
    return crickets.length > 0 ? [release(player, crickets)] : [];
  });

  function checkRoom(player: Player): void {
    if (stateOf(player).crickets.length >= MOST_KEPT) throw new Refusal('蟋蟀已满，请先退役部分蟋蟀');
  }

  // With `best` at 5, crickets of quality 5, 6 and beyond match, and those from 1 to 4 stay.
  const isAtMost = (best: number) => (cricket: Cricket) =>
    best >= BEST_AUTO_RETIREMENT && CRICKETS[cricket.cid].quality >= best;

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_PAGE,
    { request: buildProto.JqczCuZhiPageReq, reply: buildProto.JqczCuZhiPage },
    ({ player, request: { index }, reply }) => {
      const crickets = all(player);
      // Pages count from 1, and a smaller index is read as 1. Page 2 starts at 12 and holds the
      // entries 12 to 23. A roster without crickets still reports one page.
      const start = (Math.max(1, index) - 1) * PAGE_SIZE;
      reply({
        datas: index === WHOLE_ROSTER ? crickets : crickets.slice(start, start + PAGE_SIZE),
        index,
        maxPage: Math.max(1, Math.ceil(crickets.length / PAGE_SIZE)),
        hunCount: player.wallet.count(props.SOUL.id),
        wangCount: player.wallet.count(props.NET.id),
        totalPower: powerOf(teamOf(player)),
      });
    },
  );

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_CATCH,
    { request: buildProto.JqczCatchQuQuReq, reply: buildProto.JqczCatchQuQuResp },
    ({ player, request: { type, autoRetire }, reply }) => {
      checkRoom(player);
      const count = type === Times.ALL ? BATCH : 1;
      player.wallet.take(nets(count));
      const caught = Array.from({ length: count }, () => add(player, drawKind(world.dice)));
      const retired = caught.filter(isAtMost(autoRetire));
      // Fresh crickets can't be in the line-up yet, so they need no check for it here. Without any
      // retirement, `hunCount` stays undefined.
      const hunCount = retired.length > 0 ? retire(player, retired) : undefined;
      reply({ datas: caught.filter(cricket => !retired.includes(cricket)).map(it => describe(it)), hunCount });
    },
  );

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_UPGRADE,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.JqczUpgradeQuQuResp },
    ({ player, request, reply }) => {
      const cricket = find(player, request.param);
      // Despite its name, `maxPower` limits the level. The price below is worked out before the
      // level rises, so it depends on the level the cricket has now.
      if (cricket.level >= CRICKETS[cricket.cid].maxPower) throw new Refusal('已达到最大等级');
      player.wallet.take(souls(upgradeCost(cricket)));
      cricket.level++;
      reply({ refresh: describe(cricket, isInTeam(player, cricket)) });
    },
  );

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_RETIRE,
    { request: buildProto.CmOneIntParamReq, reply: buildProto.CmGetAwardsResp },
    ({ player, request: { param }, reply }) => {
      const cricket = find(player, param);
      if (isInTeam(player, cricket)) throw new Refusal('出战中的蟋蟀不能退役');
      reply({ awards: [retire(player, [cricket])], i1: param });
    },
  );

  kit.onPlayer(
    CmdCode.JQCZ_CUZHI_RETIRE_ALL,
    { request: buildProto.JqczRetireAllReq, reply: buildProto.JqczRetireAllResp },
    ({ player, request: { cid }, reply }) => {
      // The `cid` of this request is a quality threshold, not a kind of cricket. Members of the
      // line-up are passed over silently, where a single retirement refuses them.
      const retired = stateOf(player).crickets.filter(it => !isInTeam(player, it) && isAtMost(cid)(it));
      if (retired.length === 0) throw new Refusal('没有可退役的蟋蟀');
      reply({ hun: retire(player, retired), ids: retired.map(({ id }) => id) });
    },
  );

  kit.onPlayer(CmdCode.JQCZ_CUZHI_UPDATE_TEAM, { request: buildProto.JqczUpdateTeamReq }, ({ player, request }) => {
    // Both tests are needed: 1, 1, 2 has the right length but repeats an id, and 1, 1, 2, 3 has
    // three different ids but is too long. An unknown id throws in `find` before the assignment,
    // which leaves the old line-up in place.
    if (new Set(request.id).size !== TEAM_SIZE || request.id.length !== TEAM_SIZE) throw new Refusal(UNKNOWN);
    stateOf(player).team = request.id.map(id => find(player, id).id);
  });

  servesOnly(kit, props.POTION);
  kit.onPlayer(
    CmdCode.LOGIN_PACK_ITEM_OPT,
    {
      request: buildProto.LoginServerPackageReq,
      reply: buildProto.LoginServerPackageResp,
      // The command is shared by other items and operations, so this handler takes only the use of
      // a potion.
      only: ({ itemid, operation }) => itemid === props.POTION.id && operation === USE_OPERATION,
    },
    ({ player, request: { count }, reply }) => {
      checkRoom(player);
      if (count < 1) throw new Refusal('数量有误');
      player.wallet.take(potions(count));
      const lured = Array.from({ length: count }, () => describe(add(player, drawKind(world.dice, POTION_QUALITY))));
      reply(useReply(player, props.POTION.id));
      player.push(CmdCode.JQCZ_OPEN_QUQU_PUSH, buildProto.JqczOpenQuQuResult, { data: lured });
    },
  );

  /** The line-up. For a player who has never chosen one, these are his three strongest. */
  const fightersOf = (player: Player) => all(player).slice(0, TEAM_SIZE);

  return {
    add,
    teamOf,
    fightersOf,
    // Counts the crickets kept, not those lined up, because `fightersOf` can fill a line-up that
    // was never chosen.
    hasTeam: (player: Player) => stateOf(player).crickets.length >= TEAM_SIZE,
    /** Puts the player's best crickets into the line-up. A scenario calls this. */
    lineUp(player: Player): void {
      stateOf(player).team = fightersOf(player).map(({ id }) => id);
    },
  };
}

export type Roster = ReturnType<typeof roster>;

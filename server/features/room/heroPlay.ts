import type { Award } from '@game/common/data/props';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { CellEnum, Match3Award, objectFormOf, type Round } from '@game/common/match3';
import { buildProto, CmdCode, type Draft, type SnLinChongPageResp, type SnLinChongRound } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature, Refusal } from '../../feature';
import { freezes, lamps, locks } from '../../families/goods';
import { dealMatch3 } from '../../families/match3';
import { payPlayWin } from '../../families/playWin';
import { mayBeginPlay } from '../../room/Haul';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const BOARD = { rows: 5, columns: 12, kinds: [CellEnum.BEAR, CellEnum.HORSE], rounds: [7, 12] } as const;
const { LINCHONG } = FISHNAMETYPE;
const { BOSS_DEAD, PLAY_OVER } = Match3Award;
/** Each removed cell brings a point of rage, and a full rage is a blow. */
const FULL_RAGE = 12;
const DAMAGE_PER_RAGE = 25;
const BLOOD = 700;
const MULTIPLE_PER_CELL = { whileHeStands: 3, afterwards: 6 };
const BOWL = [locks(3), freezes(2), lamps(1)];
/** The latest end: the longest game, and some time to look at the bowl. */
const DEADLINE_MS = 60_000;
const RULE = [
  '1. 三个及以上相同的图案连成一线即被消除，每消除一个都会增加倍数和林冲的怒气。',
  '2. 怒气蓄满时林冲出枪；击败高衙内可开启聚宝盆，此后每次消除获得双倍倍数。',
  '3. 消除结束后按累计倍数乘以炮倍结算。中途离开，奖励照常发放。',
].join('\n');

function fightOf(rounds: readonly Round[]): SnLinChongRound[] {
  let [blood, rage] = [BLOOD, 0];
  return rounds.map(({ removed: { size } }) => {
    if (blood === 0) return { gaoBlood: 0, damage: 0, nowRage: 0, fishMulti: size * MULTIPLE_PER_CELL.afterwards };
    const risen = rage + size;
    const damage = risen >= FULL_RAGE ? risen * DAMAGE_PER_RAGE : 0;
    [blood, rage] = [Math.max(0, blood - damage), damage > 0 ? 0 : risen];
    return {
      gaoBlood: blood,
      damage,
      nowRage: Math.min(risen, FULL_RAGE),
      fishMulti: size * MULTIPLE_PER_CELL.whileHeStands,
    };
  });
}

interface Play {
  seat: Seat;
  page: Draft<SnLinChongPageResp>;
  won: number;
  /** What the client has still to claim, by the request's type. The last claim brings the win, too. */
  owed: Map<number, Award[]>;
  /** Whether the player was paid already, since he was away for too long. */
  isPaid: boolean;
}

/** The hero's catch pays through a match-3 game in which he fights a boss. What no client claims is paid, too. */
export const heroPlay = feature('heroPlay', ({ world, when, onPlayer, state, scenario, cue }) => {
  const luckOf = state(() => ({ nextCatchPlays: false }));
  const plays = new WeakMap<Player, Play>();

  function claim({ seat, won, owed, isPaid }: Play, type: number): Award[] {
    const awards = owed.get(type) ?? [];
    owed.delete(type);
    if (type === PLAY_OVER) seat.holds.release('table');
    if (isPaid) return awards;
    if (type === PLAY_OVER) payPlayWin(seat, won, LINCHONG);
    seat.player.wallet.give(...awards);
    return awards;
  }

  function payRest(player: Player, play = plays.get(player)): void {
    if (!play?.owed.size || play.isPaid) return;
    play.isPaid = true;
    play.seat.holds.release('table');
    payPlayWin(play.seat, play.won, LINCHONG);
    player.wallet.give(...[...play.owed.values()].flat());
    player.pushBelongings();
  }

  function show(seat: Seat): void {
    const play = plays.get(seat.player);
    if (play?.owed.has(PLAY_OVER)) seat.push(CmdCode.LIN_CHONG_PAGE_DATA, buildProto.SnLinChongPageResp, play.page);
  }

  function begin(seat: Seat, multiple: number): void {
    const { player } = seat;
    payRest(player);
    seat.holds.take('table');
    const { grid, rounds } = dealMatch3(world.dice, BOARD);
    const itemList = fightOf(rounds);
    const won = multiple * itemList.reduce((sum, { fishMulti }) => sum + fishMulti, 0);
    const page = {
      mapData: JSON.stringify(objectFormOf(grid, rounds)),
      itemList,
      gaoMaxBlood: BLOOD,
      linMaxRage: FULL_RAGE,
      playRule: RULE,
    };
    const play: Play = { seat, page, won, owed: new Map([[PLAY_OVER, []]]), isPaid: false };
    if (itemList.some(({ gaoBlood }) => gaoBlood === 0)) play.owed.set(BOSS_DEAD, BOWL);
    plays.set(player, play);
    world.timers.after(DEADLINE_MS, () => payRest(player, play));
    show(seat);
  }

  when('catching', (seat, haul) => {
    const [caught] = haul.fish;
    const luck = luckOf(seat.player);
    if (!mayBeginPlay(seat, haul)) return;
    if (caught.fish.species.kind !== LINCHONG && !luck.nextCatchPlays) return;
    luck.nextCatchPlays = false;
    caught.score = 0;
    begin(seat, haul.bullet.multiple);
  });
  when('leaveRoom', ({ player }) => {
    payRest(player);
    // Another room doesn't show the game again.
    plays.get(player)?.owed.clear();
  });
  // The client may have lost the game with its line. One that still plays ignores the second call.
  when('enterRoom', show);

  onPlayer(
    CmdCode.LIN_CHONG_AWARD,
    { request: buildProto.SnLingChongAwardReq, reply: buildProto.SnLinChongAwardResp },
    ({ player, request: { awardType }, reply }) => {
      const play = plays.get(player);
      if (!play) throw new Refusal('玩法已结束');
      // If the player leaves early, the last claim also brings the bowl.
      const due = [...play.owed.keys()].filter(type => type === awardType || awardType === PLAY_OVER);
      const awards = due.flatMap(type => claim(play, type));
      reply({ awardType, awards, totalScore: player.wallet.score, catchFishScore: play.won });
    },
  );

  scenario('heroPlay', {
    ...VETERAN,
    about: 'The next catch starts the hero’s match-3 fight',
    arrange: player => (luckOf(player).nextCatchPlays = true),
  });
  cue('start the hero’s match-3', player => {
    const seat = seatForCue(world, player);
    begin(seat, seat.multiple);
  });
});

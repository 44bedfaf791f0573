/*
 * Counts shots from one cannon skin towards a bar and lets a full bar be spent on three match-3
 * games. Each game adds its win to a pot, which can be collected only after the third, either as
 * it is or doubled for tickets. Shots, stakes, games played and pot sit in one record for each
 * player, and the bar, the hearts and the price are worked out from it at each request. Collecting
 * resets the games and the pot, which opens the way for the next bar.
 */
import { skinIdOf } from '@game/common/data/cannons';
import { PotClaim } from '@game/common/data/godOfWealth';
import { amountOf, PropId, score } from '@game/common/data/props';
import { textFormOf } from '@game/common/match3';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { feature, Refusal } from '../../feature';
import { takeFullBar } from '../../families/fullBar';
import { dealMatch3 } from '../../families/match3';
import { isWorn, setStar, starOf } from '../../families/wardrobe';
import { withhold } from '../../room/catches';
import { stakeOf } from '../../room/Magazine';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const SKIN = skinIdOf(10);
const BOARD = { rows: 5, columns: 6, kinds: [1, 6], rounds: [2, 6] } as const;
const STARS_NEEDED = 2;
const FULL = 100;
const SHOTS_TO_FILL = 3000;
/** The games of a full bar pay back about 64 of the shots that have filled it, and their hits pay so much less. */
const GAMES_SHARE = 0.021;
const HEARTS = 3;
const POT_PER_TICKET = 1500;
const RULE = [
  `1. 欢喜财神达到${STARS_NEEDED}星后即可参与。使用它开炮可积累进度，进度满后获得${HEARTS}颗红心。`,
  '2. 每颗红心可翻一次牌，三个及以上相同的图案连成一线即被消除，奖励存入奖池。',
  '3. 连消越多，每个图案的奖励越高；积累进度时所用的炮倍越高，奖励也越高。',
  '4. 红心用完后可领取奖池，也可消耗点券领取双倍。',
].join('\n');

const tickets = amountOf(PropId.TICKET);

/** Shots from the god of wealth's cannon fill a bar, which gives match-3 games at the average stake of those shots. */
export const godOfWealth = feature('godOfWealth', ({ world, when, onSeat, state, scenario, cue }) => {
  // The stakes are the sum over the counted shots, so stakes divided by shots give the average
  // stake that the games are played at.
  const playOf = state(() => ({ shots: 0, stakes: 0, played: 0, pot: 0 }));
  /** How full the bar is. Each game uses up a part of a full bar, which shows as full until the pot is collected. */
  function scheduleOf(player: Player): number {
    const { shots, played } = playOf(player);
    // Rounding down makes 30 shots one step: 29 show 0, 2999 show 99. Shots past 3000 are still
    // counted, though the bar stays at 100.
    return played > 0 ? FULL : Math.min(FULL, Math.floor((FULL * shots) / SHOTS_TO_FILL));
  }
  // After the third game the bar still shows full but no heart is left, so a fourth game has to
  // wait until the pot is collected.
  const heartsOf = (player: Player) => (scheduleOf(player) < FULL ? 0 : HEARTS - playOf(player).played);
  const isReady = (player: Player) => playOf(player).played === HEARTS;
  const lacksStars = (player: Player) => starOf(player, SKIN) < STARS_NEEDED;
  /** Whether the player's shots fill the bar. His hits pay less for the games only if he can play them. */
  const fills = (player: Player) => isWorn(player, SKIN) && !lacksStars(player);
  // Rounded up, so a pot of 1501 costs two tickets and an empty one none.
  const priceOf = (player: Player) => Math.ceil(playOf(player).pot / POT_PER_TICKET);
  // Sets the sum of stakes to match the shots, so that the average is exactly the given stake.
  const fill = (player: Player, stake: number) =>
    Object.assign(playOf(player), { shots: SHOTS_TO_FILL, stakes: SHOTS_TO_FILL * stake });
  const pushSchedule = (seat: Seat) =>
    seat.push(CmdCode.CAI_SHEN_XXL_SCORE, buildProto.PushXiaoXiaoLeScore, { schedule: scheduleOf(seat.player) });

  when('hitting', ({ player }, hit) => fills(player) && withhold(hit, GAMES_SHARE));
  when('fire', (seat, shot) => {
    const { player } = seat;
    if (!fills(player)) return;
    const before = scheduleOf(player);
    playOf(player).shots++;
    playOf(player).stakes += stakeOf(shot);
    // Pushes only when the shown percentage rises, not at each shot. Once a game is played the bar
    // is held at 100, so shots are counted without a push.
    if (scheduleOf(player) > before) pushSchedule(seat);
  });

  onSeat(CmdCode.CANNON_PLAY_STATE, { reply: buildProto.CannonPlayStateResp }, ({ player, reply }) =>
    reply({ state: isWorn(player, SKIN) ? 0 : -1, cannon: player.record.cannonSkin }),
  );
  onSeat(CmdCode.CAI_SHEN_XXL_SCORE, {}, ({ seat }) => pushSchedule(seat));

  // The field starOk is 0 when the cannon has enough stars, and otherwise the number of stars
  // needed.
  onSeat(CmdCode.CAI_SHEN_XXL_MAIN_PAGE, { reply: buildProto.XiaoXiaoLeMainPageResp }, ({ player, reply }) =>
    reply({
      schedule: scheduleOf(player),
      score: playOf(player).pot,
      ticketNeed: priceOf(player),
      ticketHave: player.wallet.count(PropId.TICKET),
      count: heartsOf(player),
      state: Number(isReady(player)),
      starOk: lacksStars(player) ? STARS_NEEDED : 0,
      rule: RULE,
    }),
  );

  onSeat(CmdCode.CAI_SHEN_XXL_PLAY, { reply: buildProto.XiaoXiaoLePlayResp }, ({ player, reply }) => {
    if (lacksStars(player)) throw new Refusal('炮台星级不足');
    if (heartsOf(player) === 0) throw new Refusal('次数不足');
    const play = playOf(player);
    const { grid, rounds } = dealMatch3(world.dice, BOARD);
    // Later rounds of a chain count more. Rounds that remove 3, 4 and 3 cells give 3 * 1 + 4 * 2 +
    // 3 * 3 = 20.
    const multiple = rounds.reduce((sum, { removed }, chain) => sum + removed.size * (1 + chain), 0);
    play.played++;
    // Each game uses a third of the bar, 1000 shots. At an average stake of 1000, a multiple of 20
    // adds 20,000 to the pot.
    play.pot += multiple * takeFullBar(play, 'shots', SHOTS_TO_FILL / HEARTS);
    reply({ mapData: JSON.stringify(textFormOf(grid, rounds)) });
  });

  onSeat(
    CmdCode.CAI_SHEN_XXL_AWARD,
    { request: buildProto.XiaoXiaoLeAwardReq, reply: buildProto.XiaoXiaoLeAwardResp },
    ({ player, request, reply }) => {
      if (!isReady(player)) throw new Refusal('暂无可领取的奖励');
      const isDoubled = request.type === PotClaim.DOUBLED;
      // The price depends on the pot, so the tickets must be taken before the reset below.
      // Doubling a pot of 20,000 costs 14 tickets and brings 40,000.
      if (isDoubled) player.wallet.take(tickets(priceOf(player)));
      const won = playOf(player).pot * (isDoubled ? 2 : 1);
      // The shots are left alone, so those fired beyond the full bar count towards the next one.
      Object.assign(playOf(player), { played: 0, pot: 0 });
      player.wallet.give(score(won));
      reply({ score: won });
    },
  );

  scenario('godOfWealth', {
    ...VETERAN,
    about: 'The god of wealth’s cannon, with its bar full',
    skin: SKIN,
    arrange(player) {
      setStar(player, SKIN, STARS_NEEDED);
      fill(player, 1000);
    },
  });
  cue('fill the god of wealth’s bar', player => {
    const seat = seatForCue(world, player);
    fill(player, seat.multiple);
    // Without this push the client would show the old bar until it asks or a shot moves it.
    pushSchedule(seat);
  });
});

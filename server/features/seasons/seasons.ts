import { PropId } from '@game/common/data/props';
import { CENTRE_TABS, SEASONS, type SeasonRow } from '@game/common/data/seasons';
import { dateTimeText, startOfDay } from '@game/common/days';
import { SPECIES } from '@game/common/fish/species';
import { props } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { powerOf } from '../../families/power';
import { isSeasonRoom, SEASON_ROOM_IDS, SEASON_ROOMS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { turnedAway } from '../../room/RoomRules';
import type { Seat } from '../../room/Seat';

const State = { CLOSED: 0, OPEN: 1 };
const CLOSED_TIPS = '赛季渔场休整中，请稍后再来';
const NO_ICON = -1;
/** How many fish of the season each of these props calls into its rooms. */
const CALLS = [
  { id: props.DRUM.id, fish: 2 },
  { id: props.HORN.id, fish: 1 },
];
const LEAST_POWER = [0, 200];
const CODE = /^SEASON(\d+)$/;

const seasonOfCode = (typed: string): SeasonRow | undefined => {
  const [, id] = CODE.exec(typed.trim().toUpperCase()) ?? [];
  return SEASONS.find(season => season.id === Number(id));
};

/** The notice from which players learn that they may choose. */
const NOTICE = {
  theme: '赛季选择',
  content: `想玩其他赛季？在大厅的“礼包码”中输入赛季码，重新登录后即可进入：\n${SEASONS.map(({ id, name }) => `SEASON${id}：${name}`).join('\n')}`,
};

/** Tells clients which season runs, and keeps its two rooms and the head of its centre. */
export const seasons = feature('seasons', kit => {
  const { world, when, onPlayer, onSeat, cue } = kit;
  const rest = kit.shared(() => ({ isClosed: false }));
  const running = seasonKit(kit);
  /** The season that a player has asked for by its code. It begins at his next login, if that is in this turn. */
  const wishOf = running.state(() => ({ season: 0 }), { key: 'wish' });
  when('listNotices', notices => notices.push(NOTICE));
  const rowOf = (player: Player) => SEASONS.find(({ id }) => id === running.occasion.seasonOf(player)?.id);

  function dotsOf(player: Player): Record<string, boolean> {
    const dots: Record<string, boolean> = {};
    world.hooks.emit('seasonDots', dots, player);
    return dots;
  }

  const endOf = (player: Player) => dateTimeText(running.occasion.endsAt(player)).slice(0, 16);

  for (const { id, name, fish } of SEASONS) {
    const season = kit.season({ id, name: `赛季·${name}`, scenario: { props: [{ id: props.COIN.id, count: 2000 }] } });
    const kinds = fish.filter(kind => SPECIES.has(kind));
    if (kinds.length > 0)
      world.rooms.guests.add({
        kinds,
        // The next season may begin while players sit there.
        isHome: room => isSeasonRoom(room) && room.humans.some(({ player }) => season.isOpen(player)),
      });
  }

  SEASON_ROOMS.forEach((room, index) =>
    world.rooms.open({
      ...room,
      partyOf: player => rowOf(player)?.id ?? 0,
      admit(player) {
        if (!rowOf(player) || rest().isClosed) throw turnedAway(CLOSED_TIPS);
        if (powerOf(world, player) < LEAST_POWER[index])
          throw turnedAway(`战力达到${LEAST_POWER[index]}才能进入${room.name}`);
      },
    }),
  );

  when('configure', (config, player) => {
    config.feature_season = Number(rowOf(player) !== undefined);
  });
  when('redPoints', (points, player) => {
    if (!rowOf(player)) return;
    const dots = dotsOf(player);
    points.ACT_4080 = dots.pass ?? false;
    points.ACT_4082 = dots.tasks ?? false;
    points.Season = CENTRE_TABS.some(tab => dots[tab]);
  });

  onPlayer(CmdCode.SEASON_ROOM_INFO, { reply: buildProto.SeasonRoomInfoResp }, ({ player, reply }) => {
    const season = rowOf(player);
    if (!season) return;
    reply({
      seasonId: season.id,
      state: rest().isClosed ? State.CLOSED : State.OPEN,
      tips: CLOSED_TIPS,
      openTime: running.occasion.timeText(player),
      end: endOf(player),
      rooms: SEASON_ROOMS.map((room, index) => ({
        serverId: room.serverId,
        minScore: world.rooms.scoreAsked(player, room),
        zhanli: LEAST_POWER[index],
      })),
    });
  });

  running.page(CmdCode.SEASON_PAGE, buildProto.SeasonPageResp, player => {
    const dots = dotsOf(player);
    return {
      end: endOf(player),
      rpList: CENTRE_TABS.map(tab => Number(dots[tab] ?? false)),
      openFunction: [...(rowOf(player)?.openFunction ?? [])],
    };
  });
  running.page(CmdCode.SEASON_TREASURE_INFO, buildProto.TreasureInfo, ({ wallet }) => ({
    tickets: wallet.tickets,
    score: wallet.score,
    diamonds: wallet.count(PropId.DIAMOND),
    tb: wallet.count(props.COIN.id),
  }));

  // Every room asks these two, but a season's plays show only in the season's own rooms.
  onSeat(CmdCode.SEASON_FUNCTION_STATUS, { reply: buildProto.SeasonFunctionStatus }, ({ seat, player, reply }) => {
    const season = isSeasonRoom(seat.room) ? rowOf(player) : undefined;
    const dots = season && dotsOf(player);
    const data = season?.entrances.map(({ id, place, play }) => ({ id, pos: place, rp: dots?.[play] ?? false }));
    reply({ seasonId: season?.id, data });
  });
  onSeat(CmdCode.SEASON_BAGUA_ROOM_RP, { reply: buildProto.BaGuaRpResp }, ({ seat, player, reply }) => {
    const dot = isSeasonRoom(seat.room) ? dotsOf(player).bagua : undefined;
    reply({ rp: dot === undefined ? NO_ICON : Number(dot) });
  });

  /** Uses up a drum or a horn, and returns the kinds of fish that it calls. */
  function callFish(player: Player): number[] {
    const call = CALLS.find(({ id }) => player.wallet.count(id) > 0);
    if (!call) return [];
    const kinds = (rowOf(player)?.fish ?? []).filter(kind => SPECIES.has(kind));
    if (kinds.length === 0) return [];
    player.wallet.take({ id: call.id, count: 1 });
    player.pushBackpack();
    return world.dice.shuffled(kinds).slice(0, call.fish);
  }

  /** The kinds that a player has called and not caught yet. They are paid for, so they follow him to a new seat. */
  const callsOf = running.state(() => ({ kinds: [] as number[] }), { key: 'calls' });
  const present = new WeakSet<Seat>();
  /** The seats that have called already. A player whose line breaks needs no second horn. */
  const served = new WeakSet<Seat>();

  function releaseCalled({ player, room }: Seat): void {
    for (const kind of callsOf(player).kinds) if (!room.sea.has(kind)) world.rooms.guests.release(room, kind);
  }

  // The wave would sweep away fish that the player has paid for.
  when('sceneEnding', (room, ending) => {
    ending.waits ||=
      isSeasonRoom(room) && room.humans.some(({ player }) => callsOf(player).kinds.some(kind => room.sea.has(kind)));
  });
  function arrive(seat: Seat): void {
    if (!running.isAtSea(seat)) return;
    if (callsOf(seat.player).kinds.length > 0) served.add(seat);
    releaseCalled(seat);
    present.add(seat);
  }

  // A player who leaves without a shot keeps his horn.
  when('fire', seat => {
    if (served.has(seat) || !running.isAtSea(seat) || seat.room.director.isSweeping) return;
    const kinds = callFish(seat.player);
    if (kinds.length === 0) return;
    served.add(seat);
    callsOf(seat.player).kinds = kinds;
    releaseCalled(seat);
  });

  /** Removes the called fish that have swum past the player while he was there. */
  function part(seat?: Seat): void {
    if (!seat || !present.delete(seat)) return;
    const calls = callsOf(seat.player);
    calls.kinds = calls.kinds.filter(kind => seat.room.sea.hasHad(kind, seat.playedAt));
  }

  when('enterRoom', arrive);
  when('logout', player => part(world.rooms.seatOf(player)));
  when('leaveRoom', part);
  when('pageShows', seat => {
    part(seat);
    arrive(seat);
  });
  when('caught', (seat, { fish }) => {
    if (!running.isAtSea(seat)) return;
    const calls = callsOf(seat.player);
    calls.kinds = calls.kinds.filter(kind => !fish.some(it => it.fish.species.kind === kind));
  });
  running.drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.002), awards: [{ id: props.COIN.id, count: 10 }] });

  onPlayer(
    CmdCode.EXCHANGE_CODE,
    {
      request: buildProto.GetRadPacketReq,
      reply: buildProto.GetRadPacketResp,
      only: ({ radPacketCoding }) => seasonOfCode(radPacketCoding) !== undefined,
    },
    ({ player, request, reply }) => {
      const season = seasonOfCode(request.radPacketCoding);
      if (season?.id === rowOf(player)?.id) throw new Refusal('您正在参与该赛季');
      if (season?.id === wishOf(player).season) throw new Refusal('重新登录后即可进入该赛季');
      wishOf(player).season = season?.id ?? 0;
      // The client tells of a success without props only when it gets this.
      player.push(CmdCode.USERINVITEDSCORECMD, buildProto.UserInvitedResp, { score: player.wallet.score });
      reply({ score: player.wallet.score, props: [] });
      const { firstDay, days } = world.calendar.seasonTurn();
      world.post.send(player, {
        title: '赛季变更',
        content: [`重新登录后，您将进入赛季“${season?.name}”，本期赛季结束后恢复为当期赛季。`],
        endsAt: startOfDay(firstDay + days),
      });
    },
  );
  when('newVisit', player => {
    const wish = wishOf(player);
    if (wish.season) world.calendar.changeSeason(player, wish.season);
    wish.season = 0;
  });

  cue('close or open the season rooms', () => (rest().isClosed = !rest().isClosed));
});

/*
 * Runs two rooms in which catching one of four beasts drops a random element into the player's
 * row. A drop is broadcast first, and the one that fills the row then smelts it into an elixir,
 * which empties the row and pays its score. The row belongs to the player and not to the seat, so
 * it has to be shown again whenever somebody enters. The remaining handlers describe the rooms and
 * let a player in.
 */
import { ELEMENTS_PER_ELIXIR, elixirOf, ELIXIRS } from '@game/common/data/elixirs';
import { PropId } from '@game/common/data/props';
import { priceInWords } from '@game/common/data/rooms';
import { markedBeans } from '@game/common/markedBeans';
import { props } from '@game/common/props/fourSymbols';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { payPlayWin } from '../../families/playWin';
import { AZURE_ROOM, FINCH_ROOM } from '../../families/symbolRooms';
import { feature } from '../../feature';
import type { Seat } from '../../room/Seat';
import { seatForCue, VETERAN } from '../../scenarios/Scenario';

const ROOMS = [AZURE_ROOM, FINCH_ROOM];
const BEASTS = range(203, 206);
/** The props in the order of the elements' numbers. */
const ELEMENT_PROPS = [props.JIN, props.MU, props.SHUI, props.HUO].map(({ id }) => id);
/**
 * Zero is already the number of an element, so the absence of a new one needs a value outside the
 * range.
 */
const NO_NEW_ELEMENT = -1;
/** A quarter of what an elixir of four chance elements pays on average. */
const SCORE_PER_ELEMENT = 131_250;

const SMELTING = `捕获四圣兽可随机获得金、木、水、火元素，集齐四个即炼成丹药，最高可得${markedBeans(ELIXIRS[5].score)}幸运豆。`;
const RULES = {
  azure: `${priceInWords(AZURE_ROOM)}。${SMELTING}\n东海龙王定时现身，捕获后可转一次转盘，赢取青龙勋章，勋章可开启宝箱。`,
  finch: `${priceInWords(FINCH_ROOM)}。${SMELTING}\n朱雀定时降临，击败后可得火羽，用于合成神雷。`,
};

/** Opens the two rooms, whose beasts drop elements. A player's row of elements goes with him from room to room. */
export const fourSymbols = feature('fourSymbols', ({ world, onPlayer, onSeat, when, state, scenario, cue }) => {
  const rowOf = state((): number[] => []);
  // Rooms are compared by identity, so a room counts only if its kind is the very object listed in
  // ROOMS.
  const holdsBeast = ({ room }: Seat, kind: number) => BEASTS.includes(kind) && ROOMS.some(it => it === room.kind);
  const listOf = ({ chair, player }: Seat) => ({ chairId: chair, elements: rowOf(player), newElement: NO_NEW_ELEMENT });

  // Either seat may be empty. Without an owner or a viewer nothing is sent, so callers can pass
  // the opposite seat unchecked.
  function showRow(owner: Seat | undefined, viewer: Seat | undefined): void {
    if (owner) viewer?.push(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, buildProto.ElementListResp, listOf(owner));
  }

  function smelt(seat: Seat): void {
    const { room, chair, player, isRobot } = seat;
    // Taking the elements out with splice empties the stored row itself, so the next drop starts a
    // new one.
    const composeType = elixirOf(rowOf(player).splice(0));
    const winScore = ELIXIRS[composeType].score;
    // The win is paid before the broadcast, so that the total score sent there already includes
    // it.
    payPlayWin(seat, winScore);
    room.broadcast(CmdCode.ELEMENT_COMPOSE_RESULT, buildProto.ElementComposeElixirResp, {
      chairId: chair,
      composeType,
      winScore,
      totalScore: player.wallet.score,
    });
    if (isRobot) return;
    world.tally.add(player, 'fourSymbols.elixirs');
    player.pushBelongings();
  }

  /** Drops an element, whichever beast it was. Otherwise everybody would pick four different beasts. */
  function dropElement(seat: Seat, fishId: number): void {
    const newElement = world.dice.integer(0, ELEMENT_PROPS.length - 1);
    // The push returns the new length, which tells below whether the row is full.
    const held = rowOf(seat.player).push(newElement);
    // The list is read after the push and so contains the new element. The later fields replace
    // the mark for no new element.
    const news = { ...listOf(seat), newElement, fishId };
    seat.room.broadcast(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, buildProto.ElementListResp, news);
    // Smelting comes after the broadcast, since it clears the row: the room sees the last element
    // arrive before it hears of the elixir.
    if (held === ELEMENTS_PER_ELIXIR) smelt(seat);
  }

  for (const room of ROOMS) {
    world.rooms.open(room);
    world.rooms.guests.settle(room.serverId, { weight: 6, least: 2, most: 3, kinds: BEASTS });
  }
  when('configure', config => (config.feature_ssc = 1));
  when('dropsShown', (seat, fish) => holdsBeast(seat, fish.species.kind) && dropElement(seat, fish.id), {
    robots: true,
  });
  // An element is worth the same score at any bet, but worth is counted in shots, so it is divided
  // by the multiple. At multiple 1000 it adds 131.25, at 10,000 only 13.125.
  when('pricing', (seat, cost, kind, multiple) => {
    if (holdsBeast(seat, kind)) cost.worth += SCORE_PER_ELEMENT / multiple;
  });
  when(
    'enterRoom',
    seat => {
      if (!ROOMS.some(room => room === seat.room.kind)) return;
      // The newcomer gets his own row, the player opposite gets the newcomer's, and the newcomer
      // gets that of the player opposite.
      showRow(seat, seat);
      showRow(seat, seat.opposite);
      showRow(seat.opposite, seat);
    },
    { robots: true },
  );

  onPlayer(CmdCode.QING_LONG_GET_ROOM_RULES, { reply: buildProto.QingLongRoomRulesResp }, ({ player, reply }) =>
    reply({
      minEnterVip: AZURE_ROOM.minVip,
      minEnterScore: world.rooms.scoreAsked(player, AZURE_ROOM),
      specialDropProps: [...ELEMENT_PROPS, props.MEDAL.id],
      rules: RULES.azure,
    }),
  );
  onPlayer(CmdCode.ZHU_QUE_ROOM_INFO, { reply: buildProto.ZhuQueRoomInfoResp }, ({ player, reply }) =>
    reply({
      serverId: FINCH_ROOM.serverId,
      minEnterVip: FINCH_ROOM.minVip,
      minEnterScore: world.rooms.scoreAsked(player, FINCH_ROOM),
      specialDropProps: [...ELEMENT_PROPS, PropId.ROSEFINCH_MISSILE],
      rules: RULES.finch,
    }),
  );
  // The reply names the room that admit returns, which is the one the client has to enter.
  onPlayer(CmdCode.QING_LONG_ENTER_ROOM, { reply: buildProto.QingLongEnterRoomResp }, ({ player, reply }) =>
    reply({ serverId: world.rooms.admit(player, AZURE_ROOM.serverId).serverId }),
  );
  // A reply holds one row only, so the opposite player's row follows as a push under the same
  // command.
  onSeat(CmdCode.ELEMENT_COMPOSE_CURRENT_LIST, { reply: buildProto.ElementListResp }, ({ seat, reply }) => {
    reply(listOf(seat));
    showRow(seat.opposite, seat);
  });

  scenario('fourSymbols', {
    ...VETERAN,
    about: 'Both rooms of 四圣场 are open to him, and one element is missing for an elixir',
    arrange: player => rowOf(player).push(0, 1, 2),
  });
  // No fish is behind these drops, so the fish id is 0. Otherwise they take the usual path,
  // smelting included.
  cue('drop elements', (player, count = 1) => range(1, count).forEach(() => dropElement(seatForCue(world, player), 0)));
});

/*
 * Checks that a player who is torn out of a play is told of exactly the beans that his wallet has
 * gained. Each comparison runs in three steps: `play` sets up a room and stops in the middle, the
 * test makes the player leave or cuts his line, and `compare` then sets the award pop-up against
 * the wallet. Both sides are lists, and the wallet's has one entry, so a missing pop-up fails, and
 * so does a win told in two parts, even if the sum is right.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS, type RoomKind } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import { AZURE_ROOM, FINCH_ROOM } from '@game/server/families/symbolRooms';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type Room, startRoom } from '@game/tests/harness/room';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it } from 'vitest';

interface Play {
  kind?: RoomKind;
  scenario?: string;
  cue?: string;
  /** Comes before the play, and isn't part of the win. */
  arrange?(room: Room): Promise<unknown>;
  /** How long the player stays. */
  ms: number;
}

/**
 * Gives a function for `arrange`, so the call and the four seconds after it are over before the
 * wallet is first read.
 */
const callBoss = (name: string) => async (room: Room) => {
  await room.game.cue(`call ${name}`);
  await room.game.step(4000);
};

/**
 * The shot goes to the very point where the fish was put. The wait ends with the death of the
 * fish, not with its show, so the play that it begins may still be running when this returns.
 */
async function catchFish({ game, place, setLuck }: Room, kind: number): Promise<void> {
  const fish = await place(kind, { x: 568, y: 330 });
  setLuck(true);
  await game.tap({ x: 568, y: 330 });
  await game.until(() => fish.isDie);
}

async function openHole(room: Room): Promise<void> {
  await room.place(9, { x: 600, y: 360 });
  await catchFish(room, FISHNAMETYPE.BLACKHOLE);
}

/**
 * Fires for three seconds and leaves two more for what is still under way. As all of this happens
 * in `arrange`, the test needs no further time and uses an `ms` of 0.
 */
async function fightBoss({ game, seat, setLuck }: Room): Promise<void> {
  offerBossInstance(seat);
  await game.tap(await game.until('立即挑战'));
  await game.until('6000/6000');
  setLuck(true);
  events.emit(ConstantVals.CONTINUOUSFIRE, { x: 568, y: 320, normalFire: true });
  await game.step(3000);
  events.emit(ConstantVals.STOPFIRE, { x: 568, y: 320 });
  await game.step(2000);
}

const dragonKing = { kind: AZURE_ROOM, arrange: callBoss('the dragon king'), cue: 'catch the dragon king' };
const roseFinch = { kind: FINCH_ROOM, arrange: callBoss('the rose finch'), cue: 'catch the rose finch' };

async function play({ kind, scenario = 'fourSymbols', cue, arrange, ms }: Play) {
  const room = await startRoom({ scenario, kind });
  const { game } = room;
  await arrange?.(room);
  const opened = watchViews();
  // The wallet is read after `arrange` and before the cue. What the preparation has cost or paid
  // is therefore left out, while all that comes from the cue on is counted.
  const before = game.player.wallet.score;
  if (cue) await game.cue(cue);
  await game.step(ms);
  /** Closes the pop-up, and gives the beans that it tells of and those that the player has got. */
  const compare = async () => {
    // The wallet is read after the pop-up is closed, so beans that arrive between the leaving and
    // this moment count as paid too.
    await closeAwards(game);
    const pages = opened().filter(([name]) => name === ViewConstantVals.OPENAWARDLAYER.name);
    const items = pages.flatMap(([, data]) => (data as { items: { id: number; cnt: number }[] }).items);
    // Other props in the pop-up are dropped, since the wallet's score can only be compared with
    // beans.
    const beans = items.filter(({ id }) => id === PropId.SCORE).map(({ cnt }) => cnt);
    return { told: beans, paid: [game.player.wallet.score - before] };
  };
  return { ...room, compare };
}

// Some plays come twice with different stays, so that the player leaves them at an early and at a
// later stage.
it.each<[string, Play]>([
  ['the earth god, before he deals', { cue: 'play earthGod', ms: 500 }],
  ['the earth god', { cue: 'play earthGod', ms: 12_000 }],
  ['the lucky carp', { cue: 'play luckyCarp', ms: 5000 }],
  ['the armed crab', { cue: 'play armedCrab', ms: 12_000 }],
  ['the drill', { cue: 'play drillingBit', ms: 3000 }],
  ['the drill, in flight', { cue: 'play drillingBit', ms: 16_000 }],
  ['the hero, before his match-3', { cue: 'start the hero’s match-3', ms: 500 }],
  ['the hero', { cue: 'start the hero’s match-3', ms: 4000 }],
  ['the monk', { cue: 'link the monk’s beads', ms: 4000 }],
  ['a boss of his own', { arrange: fightBoss, ms: 0 }],
  ['a black hole', { arrange: openHole, ms: 1000 }],
  ['the card fish', { arrange: room => catchFish(room, FISHNAMETYPE.CARDFISH), ms: 4000 }],
  ['the dragon king', { ...dragonKing, ms: 1000 }],
  ['the dragon king, at his wheel', { ...dragonKing, ms: 5000 }],
  ['the rose finch', { ...roseFinch, ms: 1000 }],
  ['an elixir', { kind: AZURE_ROOM, arrange: ({ game }) => game.step(2000), cue: 'drop elements', ms: 1000 }],
])('tells a player who leaves in the middle what he has won from %s', async (_, details) => {
  const { game, compare } = await play(details);
  GameUtil.gameBackHall();
  const { told, paid } = await compare();
  expect(told).toEqual(paid);
  await expectSettled(game);
});

it.each(['earthGod', 'luckyCarp', 'armedCrab', 'drillingBit'])(
  'tells a player who has lost his line what he has won from %s',
  async name => {
    const { game, compare } = await play({ cue: `play ${name}`, ms: 3000 });
    // Nobody calls for the hall here: the loss of the line alone has to bring up the award.
    await game.cut();
    const { told, paid } = await compare();
    expect(told).toEqual(paid);
    await expectSettled(game);
  },
);

it('keeps no news from a player who has left a play on a dead line', async () => {
  const { game } = await play({ arrange: openHole, ms: 1000 });
  // Not awaited, unlike in the test above, so that the player leaves at once, before the loss of
  // the line has been dealt with.
  game.cut();
  GameUtil.gameBackHall();
  await game.step(3000);
  await game.cue('level up');
  // Waits for the view of the new level. It would not come if news were still held back for the
  // play that he has left.
  await game.until('LEVELUPVIEW');
});

it.each([
  ['while his bullets fly', false],
  ['as he hits a fish', true],
])('tells a player who goes straight to another room %s what his play has paid', async (_when, hits) => {
  const { game, place, setLuck, seat, compare } = await play({ cue: 'play armedCrab', ms: 700 });
  const hitsSent = () => game.sent(CmdCode.GAMESERVER_FISHCATCHFISH).length;
  setLuck(true);
  if (hits) await place(9, { x: 568, y: 250 });
  // Slows the line only now, so the play has started at normal speed but the answer to the coming
  // shot is still on its way when he logs in elsewhere.
  game.network.latencyMs = 300;
  await game.tap({ x: 568, y: 500 });
  await (hits ? game.until(hitsSent) : game.step(300));
  LoginManger.sendGameLgin(ROOM_KINDS[1].serverId);
  const { told, paid } = await compare();
  // A shot that hits has been paid for, which lowers the wallet but not the win that is told. With
  // a win of 900 and a multiple of 100, the wallet gains 800 and the pop-up must say 900. A shot
  // still in flight must cost nothing in the end.
  expect(told).toEqual(hits ? [paid[0] + seat.multiple] : paid);
  await expectSettled(game);
});

it('tells it also to a player who goes on to another room', async () => {
  const { game, compare } = await play({ cue: 'play armedCrab', ms: 3000 });
  GameUtil.gotoRoom(13);
  const { told, paid } = await compare();
  expect([told, GameUtil._gameRoomName]).toEqual([paid, '青']);
  await expectSettled(game);
});

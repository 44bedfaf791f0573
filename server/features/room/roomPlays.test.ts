/*
 * Plays the rooms' special events from the client's side: a scripted peer sends commands to a test
 * server and reads the pushes and replies. The scenario given to the server prepares the event,
 * and cues jump to a moment that would take long to reach, such as the next day or a full bar.
 * Chance and time are in the test's hands through `server.roll` and `server.clock`, so a roll must
 * be set before the step that draws with it. Some tests skip the commands and change the wallet,
 * the tally or the saved state directly.
 */
import { CARNIVAL } from '@game/common/data/bossCarnival';
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { props } from '@game/common/props/bowPlay';
import { props as playProps } from '@game/common/props/roomPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import { expect, it } from 'vitest';
import { AZURE_ROOM } from '../../families/symbolRooms';
import { setStar } from '../../families/wardrobe';
import { SEAT_KEPT_MS } from '../../room/Rooms';
import type { ScriptedPeer } from '../../testing/ScriptedPeer';
import { TestServer } from '../../testing/TestServer';
import { ROOM as ARENA } from '../contests/arena/terms';

const [BOMB, TURTLE, SHARK] = [28, 12, 16];

it('gives points in 青龙闹海 for every big fish that a bomb takes along', () => {
  const server = new TestServer({ scenario: 'azureDragon' });
  const peer = server.guest().enterRoom(AZURE_ROOM.serverId);
  server.roll = 0;
  const [bomb, ...taken] = [BOMB, SHARK, TURTLE, SHARK].map(kind => peer.seat.room.spawner.release(kind, [0])[0]);
  const hit = { bulletId: 1, charid: peer.seat.chair, specialFishId: bomb.id, fishId: taken.map(({ id }) => id) };
  peer.fire(1).send(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, hit);
  const { points } = peer.take(CmdCode.QING_LONG_USER_GET_POINTS, buildProto.QingLongUserGetPoints);
  // Only the two sharks count here. The turtle and the bomb itself add nothing to the expected
  // points.
  expect(points).toBe((2 * taken[0].species.worth * peer.seat.multiple) / 1000);
});

it('gives everybody a place in 青龙闹海 who has the points for it, however many there are', () => {
  const server = new TestServer({ scenario: 'azureDragon' });
  const { world } = server.game;
  const peers = range(1, 30).map(number => server.guest(`guest${number}`));
  // The first guest gets 10,000 points and each later one a point more than the one before, so the
  // first is at the bottom of the ranking.
  peers.forEach(({ player }, index) => world.tally.add(player, 'azureDragon.points', 10_000 + index));
  const [last] = peers;
  const { rankingList, myRank } = last
    .send(CmdCode.QING_LONG_POINTS_RANK_PAGE_INFO)
    .take(CmdCode.QING_LONG_POINTS_RANK_PAGE_INFO, buildProto.QingLongPointsRankingListResp);
  // His rank lies beyond the end of the list that the page shows, yet the reward's mail must still
  // reach him.
  expect(myRank).toBeGreaterThan(rankingList.length);
  world.scenarios.cue('go on a week', last.player);
  world.today();
  expect(last.player.record.mails.map(({ title }) => title)).toContain('青龙闹海积分排行奖励');
});

it('sends the dragon king also to a player whom another room has turned away', () => {
  const server = new TestServer({ scenario: 'azureDragon' });
  const peer = server.guest().enterRoom(AZURE_ROOM.serverId);
  // Room 999 turns him away. The login then has his old seat await his return before it passes the
  // refusal on, and he comes back to the dragon's room.
  peer.logInToRoom(999).enterRoom(AZURE_ROOM.serverId);
  server.clock.advance(30_000);
  expect(peer.seat.room.sea.fish.map(({ species }) => species.kind)).toContain(FISHNAMETYPE.AZUREDRAGON);
});

it('keeps the offers of the bow’s treasury over midnight if they were paid for, until both are taken', () => {
  const server = new TestServer({ scenario: 'bowPlay' });
  const peer = server.guest().enterRoom(ROOM_KINDS[3].serverId);
  const { player } = peer;
  const offers = () =>
    peer
      .send(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO)
      .take(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO, buildProto.HouYiTreasuryInfoResp).currentAward;
  // The roll is set after the day has changed and before the page is asked for, because it is this
  // request that draws new offers.
  const nextDay = (roll: number) => {
    server.game.world.scenarios.cue('go on a day', player);
    server.roll = roll;
    return offers();
  };
  server.roll = 0;
  const first = offers();
  const free = nextDay(0.999);
  expect(free).not.toEqual(first);

  // With a roll of 0 the paid refresh draws the first offers again. On the next day a fresh draw
  // at 0.999 would give the free ones, so getting the first ones shows that they were kept.
  server.roll = 0;
  player.wallet.give({ id: props.EMPEROR_TOKEN.id, count: 1 });
  peer.send(CmdCode.HOU_YI_FIGHTING_REFRESH_TREASURE, buildProto.HouYiRefreshTreasureReq, { type: 1 });
  expect(nextDay(0.999)).toEqual(first);
  player.wallet.give({ id: playProps.FINE_FIRE.id, count: 1000 });
  // Once both offers are taken nothing is left to keep, and the next day's roll of 0.999 draws the
  // same offers as the free day did.
  for (const index of [0, 1])
    peer.send(CmdCode.HOU_YI_FIGHTING_EXCHANGE_TREASURE, buildProto.HouYiExchangeTreasureReq, { index });
  expect(nextDay(0.999)).toEqual(free);
});

it('exchanges at midnight no other treasure than the one that was chosen, and pays whole maps from the full pot', () => {
  const server = new TestServer({ scenario: 'bowPlay' });
  const { world } = server.game;
  const peer = server.guest().enterRoom(ROOM_KINDS[3].serverId);
  const page = () =>
    peer
      .send(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO)
      .take(CmdCode.HOU_YI_FIGHTING_TREASURY_INFO, buildProto.HouYiTreasuryInfoResp);
  peer.player.wallet.give({ id: playProps.FINE_FIRE.id, count: 1000 });
  const { fineFireCount } = page();
  // The pieces are written straight into the saved state. This throws if the player has no such
  // entry yet.
  Object.assign(peer.player.record.states['bowPlay.map'].value, { pieces: 9 });
  world.scenarios.cue('end the day', peer.player);
  peer.send(CmdCode.HOU_YI_FIGHTING_EXCHANGE_TREASURE, buildProto.HouYiExchangeTreasureReq, { index: 0 });
  expect(peer.refusal().msg).toBe('宝物已更新，请重新选择');
  // The refused exchange has cost no fire, and the nine pieces are gone from the map's progress.
  expect(page()).toMatchObject({ fineFireCount, treMapSchedule: 0 });
  const [{ awards }] = world.post.boxOf(peer.player);
  // The mail's score has to exceed 380,000, which is 0.02 of 19,000,000.
  expect(awards.find(({ id }) => id === PropId.SCORE)?.count).toBeGreaterThan(0.02 * 19_000_000);
});

// Both interruptions leave the seat waiting for the player: a broken line through the logout, a
// refused room through the failed login.
it.each<[string, (peer: ScriptedPeer) => void]>([
  ['whose line breaks', peer => peer.connection.closed()],
  ['whom another room turns away', peer => peer.enterRoom(ARENA.serverId)],
])('gives back the bow of a player %s in the middle of the fight', (_, interrupt) => {
  const server = new TestServer({ scenario: 'bowPlay' });
  const ann = server.guest().enterRoom(ROOM_KINDS[3].serverId);
  const bows = () => ann.player.wallet.count(props.BOW.id);
  const before = bows();
  server.game.world.scenarios.cue('call the Jade Emperor', ann.player);
  const [emperor] = ann.seat.room.sea.fish;
  // The high roll keeps this hit from ending the fight before the interruption.
  server.roll = 0.999;
  ann.send(CmdCode.HOU_YI_FIGHTING_ASSEMBLE_BOW).fire(1).hit(1, emperor.id);
  expect(bows()).toBe(before - 1);
  interrupt(ann);
  // The player doesn't come back while his seat is kept, so the bow must be in his wallet again
  // once that time is over.
  server.clock.advance(SEAT_KEPT_MS);
  expect(bows()).toBe(before);
});

it('lets what comes on top of a full bar count for the next one', () => {
  const server = new TestServer({ scenario: 'bossCarnival' });
  const peer = server.guest().enterRoom(1001);
  server.game.world.scenarios.cue('fill the carnival’s bar', peer.player);
  const { rights, room, multiple } = peer.seat;
  // The shark is caught through a granted right instead of a shot, and the infinite budget can't
  // stand in its way.
  rights.grant({ bulletIds: [-112], seconds: 5, budget: Infinity, multiple }).claim(room.spawner.release(SHARK, [0]));
  const progress = () =>
    peer.send(CmdCode.CS_FUKA_MAIN_PAGE).take(CmdCode.CS_FUKA_MAIN_PAGE, buildProto.CaiShenFuKaMainPage).myProcess;
  // The bar still reads exactly full, although the shark came on top. Its worth appears only after
  // the award has been fetched.
  expect(progress()).toBe(CARNIVAL.fullBar);
  peer.send(CmdCode.KUANG_HUAN_AWARD);
  expect(progress()).toBe(speciesOf(SHARK).worth);
});

it('fills the god of wealth’s next bar while the games of a full one are played', () => {
  const server = new TestServer({ scenario: 'godOfWealth' });
  const peer = server.guest().enterRoom();
  const page = () =>
    peer.send(CmdCode.CAI_SHEN_XXL_MAIN_PAGE).take(CmdCode.CAI_SHEN_XXL_MAIN_PAGE, buildProto.XiaoXiaoLeMainPageResp);
  let bulletId = 0;
  // Each round finds the bar full with one heart fewer, fires ten shots and plays a game. Bullet
  // ids run on from 1 to 30, so none is used twice.
  for (const hearts of [3, 2, 1]) {
    expect(page()).toMatchObject({ schedule: 100, count: hearts });
    for (let i = 0; i < 10; i++) peer.fire(++bulletId);
    peer.send(CmdCode.CAI_SHEN_XXL_PLAY);
  }
  expect(page()).toMatchObject({ schedule: 100, count: 0, state: 1 });
  peer.send(CmdCode.CAI_SHEN_XXL_AWARD, buildProto.XiaoXiaoLeAwardReq, { type: 0 });
  // The 1 in the new bar comes from the thirty shots fired while the old one was full.
  expect(page()).toMatchObject({ schedule: 1, count: 0, state: 0, score: 0 });
});

it('takes the price of the god of wealth’s games only from a player who may play them', () => {
  const server = new TestServer({ scenario: 'godOfWealth' });
  const { seat, player } = server.guest().enterRoom().fire(1);
  const bullet = seat.magazine.spend(1)!;
  const [fish] = seat.room.spawner.release(SHARK, [0]);
  const [novice, able] = [1, 2].map(stars => {
    setStar(player, player.record.cannonSkin, stars);
    // Each round needs a new hit with a luck of 1, since the hook's listeners change the object
    // itself. Bullet and fish stay the same, so only the cannon's stars can make the difference.
    const hit = { bullet, fish, luck: 1 };
    server.game.world.hooks.emit('hitting', seat, hit);
    return hit.luck;
  });
  expect(novice).toBeGreaterThan(able);
});

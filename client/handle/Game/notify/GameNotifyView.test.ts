/*
 * Plays the notification bar through a simulated game: server messages are pushed in, icons tapped
 * and the clock stepped, and then the icons, the counter's text and the opened views are compared.
 * The first two tests cover the icons, the rest the red packets.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock } from '@game/engine';
import { type Game, startGame } from '@game/tests/harness';
import { configured } from '@game/tests/harness/configured';
import { startRoom } from '@game/tests/harness/room';
import { watchViews } from '@game/tests/harness/watchViews';
import { expect, it } from 'vitest';

const { GAME_NOTIFY_ICON_GIFTSHOP: SHOP, GAME_NOTIFY_ICON_MALL: MAIL } = ConstantVals;

/**
 * Names in drawing order, so a comparison checks the places of the icons as well as their
 * presence.
 */
const icons = (game: Game) =>
  game
    .get('gameNotifyLayer')
    .get('notices/notifyIcons')
    .drawOrder.map(icon => icon.name);
const offerShop = (game: Game, isDisplay: boolean) =>
  game.push(CmdCode.GIFT_SHOP_EXCHANGE, buildProto.IsDisplayExchangeResp, { isDisplay });
/**
 * The default is worked out at each call, a minute ahead of the game's clock at that time.
 */
const sendPacket = (game: Game, uid: number, endTime = clock.now() + 60_000) =>
  game.push(CmdCode.GAME_SERVER_RED_PACK_INFO, buildProto.GameServerRedPackInfoResp, { uid, endTime });

it('shows each allowed icon once and in its place; mail goes with a tap and the shop stays', async () => {
  // The exchange switch is on and the arena switch off, so the arena message below must add
  // nothing. Mail is announced twice and must show once, behind the shop although it came first.
  const { game } = await startRoom(configured({ game_notify_exchange: 1, game_notify_arena: 0 }));
  const opened = watchViews();
  await game.push(CmdCode.LOGIN_SERVER_ADVISE_CLIENT_MAIL);
  await game.push(CmdCode.LOGIN_SERVER_ADVISE_CLIENT_MAIL);
  await game.push(CmdCode.ARENA_LOGO_DISPLAY);
  await offerShop(game, true);
  expect(icons(game)).toEqual([SHOP, MAIL]);

  await game.tap(MAIL);
  await game.tap('mail/panel/close');
  // The menu fans out over the icons.
  for (const isShown of [false, true]) {
    // The first tap opens the menu, which hides the shop's icon; the second closes it again.
    await game.tap('settingBtn');
    await game.step(800);
    expect(game.find(SHOP) !== undefined).toBe(isShown);
  }
  await game.tap(SHOP);
  expect(opened().map(([name]) => name)).toEqual(['MAIL', 'GAMEGIFTSHOPVIEW']);
  expect(icons(game)).toEqual([SHOP]);
  await offerShop(game, false);
  await game.step();
  expect(icons(game)).toEqual([]);
});

it('tells of a task that is done while the player fishes, until all are claimed', async () => {
  const { game } = await startRoom();
  const tell = (red: boolean) =>
    game.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, { redpoints: [{ type: 'TASK', red }] });
  await tell(true);
  expect(icons(game)).toEqual([ConstantVals.GAME_NOTIFY_ICON_TASK]);
  await tell(false);
  await game.step();
  expect(icons(game)).toEqual([]);
});

it('opens a packet for everybody at once, the others oldest first, and counts those that lie unopened', async () => {
  const { game } = await startRoom();
  const opened = watchViews();
  // Packet -1 opens by itself, so only 1 and 2 are counted.
  for (const uid of [1, -1, 2]) await sendPacket(game, uid);
  expect(game.texts('redPackSlot')).toEqual(['2']);
  for (let packet = 0; packet < 2; packet++) {
    await game.tap('getRedPack/close');
    // A packet closed unopened goes back behind the others: closing -1 makes three, and the tap
    // then takes 1. In the second round 1 returns, and the tap takes 2.
    expect(game.texts('redPackSlot')).toEqual(['3']);
    await game.tap('redPackNotify');
    expect(game.texts('redPackSlot')).toEqual(['2']);
  }
  expect(opened()).toMatchObject([-1, 1, 2].map(uid => ['GETREDPACK', { uid }]));
  // Outlasts the minute that the packets are valid, so those still waiting expire and the counter
  // goes with them.
  await game.step(62_000);
  expect(game.find('redPackNotify')).toBeFalsy();
});

it('lets a packet for everybody wait for a tap in a contest', async () => {
  const { game } = await startRoom();
  const opened = watchViews();
  // An arena game counts as a contest, where even packet -1 is stored and counted rather than
  // opened.
  GameUtil.gameType = ConstantVals.GAME_TYPE_ARENA;
  await sendPacket(game, -1);
  await game.step(1000);
  expect(opened()).toEqual([]);
  await game.tap('redPackNotify');
  expect(opened()).toMatchObject([['GETREDPACK', { uid: -1 }]]);
});

it('counts the packets that still wait on entry, and drops all that expire together', async () => {
  const game = await startGame();
  await game.login();
  const endTime = clock.now() + 10_000;
  for (const uid of [1, 2])
    GameUtil.globalDataInfo.setRedPackData(buildProto.GameServerRedPackInfoResp.create({ uid, endTime }));
  await game.enterRoom();
  await game.until(() => game.texts('gameNotifyLayer').includes('2'));
  // Listens only once the count of 2 is showing, so that the changes recorded come from the
  // expiry: one for each dropped packet, each with the argument 1.
  const changes = game.heard(ConstantVals.NOTIFY_GAME_REDPACK_CHANGE_NUM);
  await game.step(11_000);
  expect(changes).toEqual([[1], [1]]);
  expect(game.find('redPackNotify')).toBeFalsy();
});

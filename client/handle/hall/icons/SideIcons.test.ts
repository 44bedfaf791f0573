/*
 * Drives both side columns of the hall from the outside: each test starts a game, most inject
 * encoded server lists through the socket, let game time pass, and then read node names, opened
 * views and red points. Icons load while the game steps, so a list has to be followed by a step
 * before its result can be read. Between them the tests cover building and order, expiry, the
 * group panels, taps, red points and adverts.
 */
import { chooseMode } from '@game/client/handle/hall/hallEvents';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { buildProto, CmdCode, type Draft, type LoginServerSideIcon } from '@game/common/proto';
import { clock, events, host, touch } from '@game/engine';
import { frameOf, type Game } from '@game/tests/harness';
import { expect, it } from 'vitest';
import { startInHall } from '@game/tests/harness/startInHall';
import { watchViews } from '@game/tests/harness/watchViews';
import { leftSecondsOf } from '@game/client/handle/layerScript/Activity/leftSecondsOf';

/**
 * A bare number is short for a record with just that type.
 */
type Listed = number | Draft<LoginServerSideIcon>;

/**
 * The clock counts milliseconds and the records count whole seconds: at 10,400 ms, inSeconds(3)
 * gives 13.
 */
const inSeconds = (seconds: number) => Math.floor(clock.now() / 1000) + seconds;

function listOf(side: 'left' | 'right', listed: Listed[]) {
  // The hour comes first in the object, so a record's own actEndTime overrides it.
  const icons = listed.map(icon => ({
    actEndTime: inSeconds(3600),
    ...(typeof icon === 'number' ? { type: icon } : icon),
  }));
  return buildProto.LoginServerSideIconsResp.encode({ left: side === 'left', icons });
}

async function send(game: Game, ...lists: Uint8Array[]): Promise<void> {
  // Several lists go in without a step between them, so the later one arrives while the icons of
  // the earlier are still loading.
  for (const list of lists) game.network.socket.inject(frameOf(CmdCode.LOGIN_SERVER_SIDE_ICON_LIST, list));
  await game.step(200);
}

/**
 * Read in drawing order, which follows the order numbers and not the sequence in which the icons
 * were loaded.
 */
const namesIn = (game: Game, list: string) => game.get(list).drawOrder.map(({ name }) => name);

it('builds the left column in order, gathers the packs, and skips what it cannot show', async () => {
  const game = await startInHall({
    config: { game_notify_limitsatch: 1 },
    player: ({ record }) => (record.phone = '13800000000'),
  });
  const timed = { type: 348, extroinfo: '{"leftSeconds":60}' };
  // 350 and 347 belong in the gift group, 9999 has no picture, 221 is left out because the player
  // has a phone number, 309 carries broken JSON, and 113 comes twice.
  await send(game, listOf('left', [timed, 350, 9999, 221, { type: 309, extroinfo: '{' }, 347, 346, 113, 113]));
  // 346 leads although it is listed late, because the loop skips it and createFirstIcon makes it.
  // -100 is the gift group's icon.
  expect(namesIn(game, 'leftColumn/view/content')).toEqual(['346', '-100', '348', '113']);
  expect(game.log.warnings.join()).toMatch(/Malformed.*309/);
  expect(game.log.warnings.join()).toMatch(/not finde act icon = +9999/);
  expect(GameUtil.globalDataInfo.leftActShowInGame.map(({ type }) => type)).toEqual([348, 350, 309, 347]);

  await game.tap('-100/btnNode');
  expect(namesIn(game, 'giftPanel/ground/members')).toEqual(['350', '347']);
  // Longer than the 300 ms in REST_MS, so the second tap counts and folds the panel up.
  await game.step(400);
  await game.tap('-100/btnNode');
  expect(game.find('giftPanel')).toBeFalsy();

  await send(game, listOf('left', [{ type: 350, actEndTime: inSeconds(3) }]));
  await game.tap('-100/btnNode');
  // The offer is still there at first. It ends after 3 seconds with the panel open, which must
  // then show the notice by itself.
  expect(game.texts('giftPanel')).not.toContain('暂时没有优惠活动');
  await game.until('暂时没有优惠活动', 5000);

  await game.step(10_000);
  // 60 seconds were left at the start and at least 10 have passed, although the second list no
  // longer names 348.
  expect(leftSecondsOf(348), 'for the icon that a room builds from the old list').toBeLessThanOrEqual(50);
});

it('takes a large entrance away that ended behind the list of rooms', async () => {
  const game = await startInHall();
  // Leaves the main screen, so that the 3 seconds of 322 run out while its entrance is out of
  // sight.
  chooseMode('classic');
  await send(game, listOf('left', [{ type: 322, actEndTime: inSeconds(3) }]));
  await game.step(5000);
  await game.tap('返回');
  await game.until('mainNode');
  expect(game.get('entrances/view/content').children).toEqual([]);
});

it('builds the right column from the newest list only, with parents first and a panel for the group', async () => {
  const game = await startInHall({ scenario: 'sideIcons', config: { room_privateroom_btn: 0 } });
  const grouped = { type: 246, actGroup: Number(ConstantVals.channelId) };
  // The first list is overtaken, so 216 must not appear. From the second, 102 has no icon, 215 is
  // switched off, 31801 and 31802 share the parent 318, and 246 goes into the panel.
  await send(game, listOf('right', [344, 216]), listOf('right', [224, 31801, 102, 215, 31802, grouped, 344]));
  // 318 and the group's icon both have order -1; 224 and 344 follow with 0 and 1.
  expect(namesIn(game, 'rightColumn/view/content')).toEqual(['318', 'groupActIcon', '224', '344']);
  expect(GameUtil._activityIconList.filter(({ type }) => type === 318)).toHaveLength(1);
  expect(GameUtil.globalDataInfo.QQLOpen).toBe(true);

  expect(game.find('groupActIcon/btnNode/redDot')).toBeTruthy();
  await game.tap('groupActIcon');
  await game.tap('246/btnNode');
  await game.quiet();
  expect(game.find('eggTwisterLayer')).toBeTruthy();
  // The tap on 246 also sent the false that folds the panel up.
  expect(game.find('groupActPanel')).toBeFalsy();
  // With the dot of 246 out, the panel counts again and the group's icon goes dark as well.
  await game.push(CmdCode.RED_POINT_QUERY, buildProto.RedPointResp, { redpoints: [{ type: 'ACT_246', red: false }] });
  expect(game.find('groupActIcon/btnNode/redDot')).toBeFalsy();
});

it.each([
  ['none that is timed', [113, 237, 324, 224, 344, 216, 230]],
  ['one that is timed, as the last that fits', [113, 237, 324, 224, 348]],
  ['two that are timed', [113, 348, 423, 237, 324, 224]],
])('cuts no icon off at the column’s end with %s', async (_, types) => {
  const game = await startInHall();
  await send(game, listOf('right', types));
  const end = game.get('rightColumn').worldBox.y;
  // Each icon becomes a pair of its lower and upper edge.
  const icons = game.get('rightColumn/view/content').drawOrder.map(({ worldBox: { y, height } }) => [y, y + height]);
  // Without this, a column that failed to build would pass the check below.
  expect(icons.length).toBe(types.length);
  // An icon is cut if it reaches past the end on both sides by more than 1: with the end at 100,
  // one from 60 to 160 fails, one from 99.5 to 199.5 passes.
  expect(icons.filter(([bottom, top]) => bottom < end - 1 && top > end + 1)).toEqual([]);
});

it('takes no touch between the icons of a column that has nothing to scroll', async () => {
  const game = await startInHall();
  const column = game.get('rightColumn');
  // A point 1 inside the column's left edge, where the touch should meet the column itself and not
  // an icon.
  const isTaken = () => touch.topmostAt({ x: column.worldBox.x + 1, y: column.worldPosition.y }) === column;
  expect(isTaken()).toBe(false);
  await send(game, listOf('right', [113, 237, 324, 224, 344, 216, 230]));
  expect(isTaken()).toBe(true);
});

it('lets a newcomer clear every red dot by looking, but for the gifts that wait for him', async () => {
  const game = await startInHall({ scenario: 'sideIcons' });
  const dots = () =>
    game
      .get('Node_5')
      .subtree()
      .filter(node => /redDot|RedPoint|RP$/.test(node.name) && node.activeInHierarchy);
  expect(dots()).toHaveLength(5);
  for (const type of [-100, 349, 235, 246]) {
    await game.tap(`${type}/btnNode`);
    await game.step(200);
    // Closes what the tap opened, so that it does not cover the next icon.
    PopLayerManger.closeAllPopView();
    await game.step(200);
  }
  await game.step(200);
  // Looking is not enough for these four of the five; each still has something to collect.
  expect(dots().map(({ path }) => path)).toEqual([
    expect.stringContaining('/activity/'),
    expect.stringContaining('/501/'),
    // The month's surprise is in the gift group.
    expect.stringContaining('/-100/'),
    // A free capsule.
    expect.stringContaining('/246/'),
  ]);
});

it('lights the activity button while a page of the centre has something to give', async () => {
  // Activity 105 is a page of the centre, so the button is lit through hasDuePage and not by an
  // icon of the column.
  const game = await startInHall({ scenario: { date: '2030-10-01', activities: [105] } });
  await game.until('actRedPoint');
  await game.tap('活动');
  await game.tap('领取礼包');
  await game.until(() => !game.find('actRedPoint'));
});

it('raises the daily dot of a large entrance also at midnight', async () => {
  const game = await startInHall({ scenario: '322' });
  const isLit = () => RedPointManager.getRedPointByKey('ACT_322');
  expect(isLit()).toBe(true);
  RedPointManager.setNodeVisibleByKey('ACT_322', false);
  // The same list again on the same day must not bring back a dot that has been cleared.
  await send(game, listOf('left', [322]));
  expect(isLit()).toBe(false);
  await game.cue('go on a day');
  await game.until(isLit, 65_000);
});

it('takes an activity away when its time is over', async () => {
  const game = await startInHall();
  await send(game, listOf('right', [{ type: 238, actEndTime: inSeconds(2) }, 216]));
  expect(GameUtil.getActIsOpen(238)).toBe(true);
  // 216 is set dark and 238 lit, so the button's dot hangs on 238 alone.
  for (const type of [216, 238]) events.emit(ConstantVals.CHANGEACTRP, { type, rp: type === 238 });
  expect(game.find('actRedPoint')).toBeTruthy();
  // Twice the 2 seconds that 238 had left; 216 keeps its default hour and stays.
  await game.step(4000);
  expect(game.find('actRedPoint'), 'lit by nothing').toBeFalsy();
  expect(namesIn(game, 'rightColumn/view/content')).toEqual(['216']);
  expect(GameUtil.getActIsOpen(238)).toBe(false);
});

it('opens a page of the activity centre for a type without a view, once for a double tap', async () => {
  const game = await startInHall();
  await game.step(1000);
  await send(game, listOf('right', [224]));
  const opened = watchViews();
  await game.tap('224/btnNode');
  // Follows within the 300 ms rest, so one view is expected and not two.
  await game.tap('224/btnNode');
  expect(opened()).toEqual([['ACTIVITY', { type: 224 }]]);
});

it('puts other games at the head of the left column, and reports a tap on one', async () => {
  const advert = { game_icon_url: 'theme/coin', game_name: 'other', game_url: 'https://example.com/other' };
  const game = await startInHall({
    config: { WWWAPI: 'http://localhost/scripted' },
    server: ({ web }) =>
      web('/scripted/index.php/Api/GameSpread/getLists', () => ({ code: 0, data: [advert, { game_name: 7 }] })),
  });
  const pages: string[] = [];
  // Collects the address instead of opening a page.
  host.openUrl = page => pages.push(page);
  // An advert has no activity type to rename its node, so it is found by the prefab's name.
  await game.tap(game.get('leftColumn/view/content').drawOrder.find(({ name }) => name === 'act_iconNode') ?? '');
  expect(pages).toEqual([advert.game_url]);
  // The page opens first and the report goes out after it, as the last web request.
  expect(game.network.webRequests.at(-1)?.url).toMatch(/GameSpread\/statistics\?uid=\d+&spreadid=1&gamename=other/);
});

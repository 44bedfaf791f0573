/*
 * Plays the seasons' rooms, pass, challenges and pop-ups through a running client, and compares
 * what the player sees with what the test's own server holds. A test taps by shown text, node path
 * or position, waits with `until` or `quiet`, and then reads `game.world` or the player's wallet
 * directly. Progress comes from cues or from adding to the server's tally, so that no test has to
 * play for it. The waits matter: a check made too early meets a screen or a wallet that is still
 * changing.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { noteGain } from '@game/client/util/views/turns';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { SEASONS } from '@game/common/data/seasons';
import { props } from '@game/common/props/seasons';
import { buildProto, CmdCode } from '@game/common/proto';
import { List } from '@game/engine';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it } from 'vitest';
import { SeasonActConfig, SeasonOneActEnum } from './season_1/SeasonOneData';
import { Season5Config } from './season_5/Season5Data';
import { SeasonConstanVals } from './SeasonConstanVals';
import { SeasonExpressEntrance } from './SeasonExpressEntrance';

const { SEASON_ZHANLIN, SEASON_CHALLENGE } = SeasonOneActEnum;

/**
 * `more` is spread last, so props that a test gives replace any that the veteran has instead of
 * adding to them.
 */
async function inSeason(season: number, more: { props?: { id: number; count: number }[] } = {}) {
  return startInHall({ scenario: { ...VETERAN, season, ...more } });
}

/** Once the cannon stands. */
async function fireOnce(game: Game): Promise<void> {
  await game.step(2000);
  await game.tap({ x: 568, y: 330 });
  await game.quiet();
}

async function onTab(tab: SeasonOneActEnum, more?: Parameters<typeof inSeason>[1]) {
  const game = await inSeason(1, more);
  await game.open(ViewConstantVals.SEASON_1_ENTRANCE, tab);
  await game.quiet();
  return game;
}

it('leads from the hall’s tile into a season’s room, and back to the choice of rooms', async () => {
  const game = await inSeason(2);
  await game.tap('赛季渔场');
  await game.until('初级场');
  await game.tap('高级场');
  await game.until('Game');
  await game.quiet();
  expect(game.player && game.world.rooms.seatOf(game.player)?.room).toMatchObject({
    kind: { name: '赛季高级场' },
    party: 2,
  });
  GameUtil.gameBackHall();
  await game.until('初级场');
  await expectSettled(game);
});

it('lets a player in at the first tap on a door, however slow the line', async () => {
  const game = await inSeason(2);
  // With a second of delay on the line, a tap that got lost while something loads would show here:
  // the test taps each door once and never tries again.
  game.network.latencyMs = 1000;
  await game.tap('赛季渔场');
  await game.until('初级场');
  await game.tap('高级场');
  await game.until('Game', 10_000);
});

it.each([
  [17, '赛季高级场'],
  [-11, '赛季初级场'],
])('jumps by the code %i into the room %s', async (code, room) => {
  const game = await inSeason(5);
  GameUtil.gotoRoom(code);
  await game.until('Game');
  await game.quiet();
  expect(game.world.rooms.seatOf(game.player)?.room.kind.name).toBe(room);
});

it('jumps to the pass’s paid lines, which tell when the season ends', async () => {
  const game = await inSeason(2);
  // The second argument picks the paid lines. The pattern below wants a digit after the colon, so
  // a label whose date has not been filled in doesn't pass.
  GameUtil.gotoRoom(-3, 1);
  await game.until(() => game.texts().some(text => /截止时间:\d/.test(text)));
});

it('calls a fish of the season for a horn with the first shot in its room, and takes no other until it is caught', async () => {
  const game = await inSeason(2, { props: [{ id: props.HORN.id, count: 2 }] });
  await game.tap('赛季渔场');
  await game.tap('初级场');
  await game.until('Game');
  await game.quiet();
  await fireOnce(game);
  // The connection is cut while the called fish is still in the sea, so the return below also
  // covers a player who dropped out.
  await game.cut();
  await game.quiet();
  // Looks the seat up on each call, because the player leaves the room and comes back between the
  // two readings. Without a seat the list is empty.
  const seaKinds = () => game.world.rooms.seatOf(game.player)?.room.sea.fish.map(({ species }) => species.kind) ?? [];
  const kinds = seaKinds();
  expect(SEASONS[1].fish).toEqual(expect.arrayContaining(kinds));
  // An empty list would satisfy `arrayContaining` above, so only the length proves that a fish has
  // come.
  expect(kinds).toHaveLength(1);
  GameUtil.gameBackHall();
  await game.until('初级场');
  // Leaves time between two room logins, since one that follows too soon is dropped.
  await game.step(2000);
  await game.tap('初级场');
  await game.until('Game');
  await game.quiet();
  expect(seaKinds()).toEqual(kinds);
  // Two horns at the start and one left: the first shot took one, and coming back to the same fish
  // took none.
  expect(game.player.wallet.count(props.HORN.id)).toBe(1);
  await expectSettled(game);
});

it('leads a player who wins a horn at sea back in with it', async () => {
  const game = await inSeason(2);
  GameUtil.gotoRoom(17);
  await game.until('Game');
  await game.quiet();
  // Just after one room's login the next would be dropped.
  await game.step(2000);
  game.player.wallet.give({ id: props.HORN.id, count: 1 });
  await game.open(SeasonActConfig.SEASON_USE_PROP_TIPS);
  await game.tap('前往使用');
  // The player is in a `Game` scene already, so waiting for that name would pass at once. Only the
  // room's kind tells that he has moved from the room of code 17 to the one where the horn is
  // used.
  await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind.name === '赛季初级场');
  await game.quiet();
  await fireOnce(game);
  expect(game.player.wallet.count(props.HORN.id)).toBe(0);
  await expectSettled(game);
});

it.each(SEASONS.filter(({ entrances }) => entrances.length > 1))(
  'invites at the icon of season $id only until the player has followed it',
  async ({ id }) => {
    const game = await inSeason(id);
    GameUtil.gotoRoom(17);
    await game.until('Game');
    await game.quiet();
    const icon = game.get(SeasonExpressEntrance);
    // Assigning zero makes the icon decide anew about its dot. Nothing is waiting to be claimed,
    // so a dot that still shows can only be the invitation.
    icon.RedPoint = 0;
    expect(icon.rp.active).toBe(true);
    icon.clickIconCb();
    await game.quiet();
    // The click has opened views over the room. They are closed before the icon is asked a second
    // time.
    PopLayerManger.closeAllPopView();
    await game.quiet();
    icon.RedPoint = 0;
    expect(icon.rp.active).toBe(false);
  },
);

it('tells at the tile and at each room that the season rests', async () => {
  const game = await inSeason(2);
  await game.tap('赛季渔场');
  await game.until('初级场');
  // The cue works as a switch. The rooms are open at first, so one call closes them while the
  // player is looking at the choice of rooms.
  await game.cue('close or open the season rooms');
  await game.tap('初级场');
  await game.until('赛季渔场休整中，请稍后再来');
});

it.each(SEASONS)('shows the tabs of season $id', async ({ id, openFunction }) => {
  const game = await inSeason(id);
  await game.open(ViewConstantVals.SEASON_1_ENTRANCE);
  await game.until('赛季战令');
  await game.quiet();
  // The first five texts of the tab list are left out, and only what follows them depends on the
  // season.
  const tabs = game.texts('tagList').slice(5);
  // Each number switches one tab. With 14 but neither 11 nor 16 in `openFunction`, the tabs
  // expected are 三国奇遇 and 三国乱斗. 11 swaps the first tab for another, while 14 and 16 each add one.
  const [merit, melee, plums] = [11, 14, 16].map(one => openFunction.includes(one));
  expect(tabs).toEqual([
    merit ? '功勋争霸' : '三国奇遇',
    ...(melee ? ['三国乱斗'] : []),
    ...(plums ? ['望梅止渴'] : []),
  ]);
});

// Season 1006 is no copy of season 6: its tile lies in the folder of season 1005. A path can't be
// worked out from the id alone.
it.each([
  [6, 'fish/Season/season_6/modle/season6min', 'fish/Season/season_6/modle/season6RoomView', 0, ''],
  [1006, 'fish/Season/season_1005/model/season1005min', '', 0, ''],
  [5, 'fish/Season/season_5/modle/season5min', 'fish/Season/season_5/modle/season5RoomView', 1, 'SEASON_5_HALLROOM'],
  [3, '', '', 0, ''],
])('knows the tile and the rooms of season %i', (id, min_path, hallRoomPath, showType, name) => {
  expect(SeasonConstanVals.getSeasonModeInfoByID(id)).toMatchObject({ min_path, hallRoomPath, showType, name });
});

describe('the pass', () => {
  it('pays the reached levels once, and announces a new one', async () => {
    const game = await onTab(SEASON_ZHANLIN);
    await game.cue('raise the season’s pass', 3);
    await game.tap('一键领取');
    // The second tap comes before any wait, while the first claim may still be under way. One
    // command sent in all shows that it was held back.
    await game.tap('一键领取');
    await game.quiet();
    expect(game.sent(CmdCode.SEASON_ZHANLING_GET_AWARD)).toHaveLength(1);
    expect(game.player.wallet.count(props.COIN.id)).toBeGreaterThan(0);
    await expectSettled(game);
  });

  it('counts what a new level brings once, though the player claims on while it is announced', async () => {
    const game = await onTab(SEASON_ZHANLIN);
    // Both measures are raised on the server alone, and `noteGain` follows before the screen is
    // expected to show anything of it.
    for (const measure of ['shots', 'catches'] as const) game.world.tally.add(game.player, measure, 600);
    noteGain();
    await game.quiet();
    for (let claims = 0; claims < 6; claims++) {
      await game.tap('领取');
      // Steps of 600 ms are short enough for later taps to fall into the announcement of the new
      // level, which is when an award could be counted twice.
      await game.step(600);
    }
    await closeAwards(game);
    // The test compares no amounts itself, so a double count can come to light only here.
    await expectSettled(game);
  });

  it('has no more tasks once it has its last level', async () => {
    const game = await onTab(SEASON_ZHANLIN);
    const isCalled = () => Boolean(game.find('dots/rp_day'));
    game.world.tally.add(game.player, 'shots', 5000);
    noteGain();
    // The dot has to be lit first. Otherwise its absence at the end would prove nothing.
    await game.until(isCalled);
    await game.cue('raise the season’s pass', 50);
    noteGain();
    await game.until('战令已满级，无需再做任务');
    await game.quiet();
    // Compared as one list, so that a failure shows all three values at once.
    expect([isCalled(), game.find('notvip'), game.find('前往')]).toEqual([false, undefined, undefined]);
    await expectSettled(game);
  });

  it('raises the level with a pack, shows it, and credits what it brings', async () => {
    const game = await onTab(SEASON_ZHANLIN, { props: [{ id: props.COIN.id, count: 500 }] });
    await game.tap('购买等级');
    await game.tap('pack2/state/buy');
    await game.until('战令升级');
    await game.quiet();
    expect(game.texts('cur_lv')).toEqual(['2']);
    await expectSettled(game);
  });

  it('opens its paid lines, and sells their advance only then, while all its levels are ahead', async () => {
    const game = await onTab(SEASON_ZHANLIN);
    await game.tap('精英');
    await game.until('暂不可购');
    await game.tap('pack0/state/buy');
    await game.tap('pay');
    await closeAwards(game);
    // Paying for one of the paid lines must leave the other locked.
    expect([game.find('jyLock'), Boolean(game.find('dcLock'))]).toEqual([undefined, true]);
    // The first pass finds the pack on sale while no level has been reached. The cue at its end
    // raises the pass by 40, and the second pass must find the pack gone. Each pass opens the
    // centre again before it looks.
    for (const isSold of [true, false]) {
      await expectSettled(game);
      await game.open(ViewConstantVals.SEASON_1_ENTRANCE, SEASON_ZHANLIN);
      await game.tap('精英');
      await game.until('精英进阶');
      await game.quiet();
      expect(Boolean(game.find('pack2/state/buy'))).toBe(isSold);
      await game.cue('raise the season’s pass', 40);
    }
  });
});

describe('the challenges', () => {
  it('pay once, and a horn among the awards invites into the season’s rooms', async () => {
    const game = await onTab(SEASON_CHALLENGE);
    await game.cue('finish the season’s tasks');
    await game.tap('每周挑战');
    await game.quiet();
    // Which challenge brings the horn is not fixed here, so the loop claims up to four times and
    // stops as soon as the invitation appears.
    for (let claims = 0; claims < 4 && !game.find('seasonPropUseTips'); claims++) {
      await game.tap('weekList/view/content/challenge/state');
      await game.quiet();
    }
    expect(game.player.wallet.count(props.HORN.id)).toBeGreaterThan(0);
    await expectSettled(game);
    await game.open(SeasonActConfig.SEASON_USE_PROP_TIPS);
    await game.tap('前往使用');
    // Either of the season's rooms will do, as only the first character of the name is compared.
    await game.until(() => game.world.rooms.seatOf(game.player)?.room.kind.name.startsWith('赛'), 10_000);
  });

  it('unlock the next week with its key, keep the shown week without one, and never skip a week', async () => {
    const game = await onTab(SEASON_CHALLENGE, { props: [{ id: props.WEEK_KEY.id, count: 1 }] });
    await game.tap('每周挑战');
    await game.quiet();
    // Tabs count from zero, so `tab2` is the third week. With the second still locked, the tap
    // must not even open the window for unlocking.
    await game.tap('weeks/tab2/mask');
    expect(PopLayerManger.getPopView(SeasonActConfig.SEASON_CHALLENGE_LOCK)).toBeNull();
    await game.tap('weeks/tab1/mask');
    await game.tap('解锁');
    await game.quiet();
    expect(game.texts('weekHeader')).toContain('2');
    // The only key went on the second week. The same tap now opens the window, but unlocking ends
    // in the question whether to buy a key, and the second week stays in view.
    await game.tap('weeks/tab2/mask');
    await game.tap('解锁');
    await game.until('赛季密令不足,是否前往商店购买?');
    expect(game.texts('weekHeader')).toContain('2');
    expect(game.find('season_Challenge_Lock')).toBeUndefined();
    await game.tap('确定');
    await game.until('赛季密令x1');
  });

  it('are finished at once for tickets, which are taken off', async () => {
    const game = await onTab(SEASON_CHALLENGE);
    const before = game.player.wallet.count(PropId.TICKET);
    game.get('dayList').component(List).scrollTo(5, 0);
    // Gives the list time to build the rows it has been scrolled to before one of them is tapped.
    await game.step(100);
    await game.tap('速成');
    await game.tap('点券完成');
    await game.quiet();
    expect(game.player.wallet.count(PropId.TICKET)).toBe(before - 3);
    await expectSettled(game);
  });

  it('lead to the season’s room where they are done', async () => {
    const game = await onTab(SEASON_CHALLENGE);
    const row = game.get('dayList').component(List).getItemByListId(2);
    expect(game.texts(row ?? undefined)).toContain('赛季渔夫');
    // Tapped by position, because other rows may have a button of the same path.
    await game.tap(row!.get('actions/goto').worldPosition);
    await game.until('Game');
    await game.quiet();
    expect(game.world.rooms.seatOf(game.player)?.room.kind.name).toBe('赛季初级场');
  });

  it('stay with the group, or with the list of groups, that the player looks at', async () => {
    const game = await onTab(SEASON_CHALLENGE);
    // Adds progress on the server, lets three seconds pass for the client to redraw, and returns
    // which of the two lists exists. Exactly one name is expected: both or neither would mean that
    // the redraw has moved the player.
    const shownAfter = async (measure: 'catches' | 'shots') => {
      game.world.tally.add(game.player, measure, 5000);
      noteGain();
      await game.step(3000);
      return ['groups', 'seasonList'].filter(list => game.find(list));
    };
    await game.tap('赛季挑战');
    await game.tap('百战之师');
    await game.until('seasonList');
    expect(await shownAfter('catches')).toEqual(['seasonList']);
    // While a group is open, the centre's close button leads back to the groups instead of
    // closing.
    await game.tap('SEASON_1_ENTRANCE/season_New_ActEntrance/hub/close');
    await game.until('groups');
    expect(await shownAfter('shots')).toEqual(['groups']);
  });

  it('step back from a group before they close with the centre', async () => {
    const game = await onTab(SEASON_CHALLENGE);
    const close = () => game.tap('SEASON_1_ENTRANCE/season_New_ActEntrance/hub/close');
    await game.tap('赛季挑战');
    await game.tap('捕鱼达人');
    await game.until('seasonList');
    await close();
    await game.until('groups');
    await game.step(1000);
    await game.tap('捕鱼达人');
    await game.until('seasonList');
    // A group is still open behind the other tab. Closing from here must shut the whole centre and
    // not be spent on a step back that nobody sees.
    await game.tap('赛季战令');
    await close();
    await game.quiet();
    expect(game.find('season_New_ActEntrance')).toBeUndefined();
  });
});

it.each(['refuse', 'mute', 'drop'] as const)(
  'settles a claim that meets the fault "%s", and pays it once',
  async kind => {
    const game = await onTab(SEASON_CHALLENGE);
    const command = CmdCode.SEASON_TASK_GET_AWARD;
    // Only the first claim meets the fault, so a second one goes through.
    game.world.faults.add({ kind, command, times: 1 });
    await game.tap('领取');
    // Twenty seconds give the client time to stop waiting for an answer that never comes.
    await game.step(20_000);
    await game.quiet();
    if (kind === 'refuse') await game.tap('确定');
    // Only a lost reply belongs to a claim that counted.
    if (kind !== 'mute') await game.tap('领取');
    await expectSettled(game);
    // The same 10 coins in all three cases: a claim paid twice would make 20, and a lost one 0.
    expect(game.player.wallet.count(props.COIN.id)).toBe(10);
  },
);

it.each([Season5Config.SubViewConfig.ZHANLING, Season5Config.SubViewConfig.TASK])(
  'shows $name as a view of its own',
  async view => {
    const game = await inSeason(5);
    await game.open(view);
    await game.quiet();
    await game.tap('panel/close');
    await game.quiet();
    expect(PopLayerManger.getPopView(view)).toBeNull();
  },
);

it('lets a player choose a season by its code, from the next login on', async () => {
  const game = await startInHall({ scenario: { season: 2 } });
  // Asks the server's calendar, not the screen, which season the player is in.
  const chosen = () => game.world.calendar.seasonOf(game.player)?.id;
  await game.open(ViewConstantVals.GIFTCODE);
  await game.tap('giftCodeOff');
  await game.type('code', 'season3');
  await game.tap('exchange');
  await game.quiet();
  // The code has been accepted, but the running session stays in season 2. Only the login below
  // brings season 3.
  expect(chosen()).toBe(2);
  await game.cut();
  await game.goTo(ConstantVals.LONGINSCENENAME);
  await game.login();
  expect(chosen()).toBe(3);
});

it('closes the centre when another season has begun', async () => {
  const game = await onTab(SEASON_ZHANLIN);
  // The page names another end than the season the centre was opened for, and that is how the
  // centre learns of the change.
  await game.push(CmdCode.SEASON_PAGE, buildProto.SeasonPageResp, { end: '2030-01-01 00:00' });
  await game.until('赛季已结束');
  expect(game.find('season_New_ActEntrance')).toBeUndefined();
});

it('closes the centre when the season is over, whatever it shows', async () => {
  const game = await onTab(SEASON_CHALLENGE);
  await game.tap('赛季挑战');
  await game.tap('捕鱼达人');
  await game.until('seasonList');
  // With a group open, the close button would only step back. The server's message has to take
  // down the whole centre at once.
  await game.push(CmdCode.SERVER_ERROR, buildProto.ErrorMsg, { msg: '赛季已结束' });
  await game.quiet();
  expect(game.find('season_New_ActEntrance')).toBeUndefined();
});

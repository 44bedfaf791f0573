/*
 * Plays the king road from the room's panel to the last chapter: fights, skips, draws of heroes,
 * the rank, and replies that are slow or lost. The tests start from road(), which opens the main
 * view and hands back readers for the fight replies and the wallet. They compare what the views
 * show with what the wallet holds, since the two can drift apart while a fight is being shown. The
 * last test needs no room and checks the lookup functions alone.
 */
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { props as nobleProps } from '@game/common/props/nobles';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState, Label, RichText } from '@game/engine';
import { SEASON_ROOMS } from '@game/server/families/season';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';
import { Season4Config, Season4HeroType, Season4Utils } from './Season4Data';

const [kind] = SEASON_ROOMS;
const PANEL = 'roadEntrance/big';
/**
 * A point that the tests tap to leave a result or the drawn heroes without choosing a button.
 */
const BESIDE = { x: 60, y: 60 };

/**
 * Without a level the player stays where the scenario has put him.
 */
async function road(scenario = 'kingRoad', level?: number) {
  const { game } = await startRoom({ scenario, kind });
  if (level) await game.cue('march to a level of the king road', level);
  await game.until(PANEL);
  await game.tap(PANEL);
  await game.until('road/level');
  await game.step(1000);
  // A function, because the list of replies grows during a test and must be read afresh.
  const fights = () => game.received(CmdCode.SEASON_KING_ROAD_CHALLENGE, buildProto.SeasonKingRoadFightResp);
  const held = ({ id }: { id: number }) => game.player.wallet.count(id);
  return { game, fights, held };
}

it('plays a fight by itself, blow by blow, and leads to the next level', async () => {
  // The eighth level is the last of chapter 1, so a victory must lead to 2-1.
  const { game, fights, held } = await road('kingRoad', 8);
  expect(game.texts(PANEL)).toContain('1-8');
  await game.tap('出征');
  const { reports, success } = await game.until(() => fights()[0]);
  // The time allowed grows with the fight: three reports give 3000 + 15000 = 18000 milliseconds.
  await game.until('challenge_success', 3000 + 5000 * reports.length);
  expect(success).toBe(true);
  expect(held(props.PROVISIONS)).toBe(29);
  await game.tap(BESIDE);
  await game.until(() => game.texts(PANEL).includes('2-1'));
  expect(game.texts('chapters/lyw')).toContain('2-1');
  await expectSettled(game);
});

it('ends a skipped fight once, and begins the next one from its result', async () => {
  const { game, fights, held } = await road();
  await game.tap('出征');
  await game.until('跳过');
  await game.step(2500);
  await game.tap('跳过');
  // The second tap must not end the fight again or bring up another result.
  await game.tap('跳过');
  await game.until('继续出征');
  await game.step(500);
  expect(game.find('road/fight')).toBeUndefined();
  await game.tap('继续出征');
  await game.until(() => fights().length === 2);
  await game.step(2500);
  // Leaving abandons the show; what was won is there all the same.
  await game.tap('tagList/tab2');
  await game.until('roadRank');
  // Long enough for a result left over from the abandoned show to appear, if one still could.
  await game.step(60_000);
  expect(game.find('继续出征')).toBeUndefined();
  // Two fights have been paid for, though the second was never watched to its end.
  expect(held(props.PROVISIONS)).toBe(28);
  await expectSettled(game);
});

it('goes on to the next fight on a slow line, too', async () => {
  const { game, fights } = await road();
  await game.tap('出征');
  await game.until('跳过');
  await game.step(2500);
  // Set after the first fight's reply is in, so that it slows only what follows.
  game.network.latencyMs = 700;
  await game.tap('跳过');
  await game.until('继续出征');
  // Less than the 700 milliseconds of latency, so the next fight is asked for while an answer may
  // still be under way.
  await game.step(500);
  await game.tap('继续出征');
  await game.until(() => fights().length === 2);
});

it('draws a first hero, sends him to the front and raises him', async () => {
  const { game, held } = await road('kingRoadStart');
  await game.tap('出征');
  await game.until('请先上阵武将');
  await game.tap('确定');
  await game.step(1000);
  await game.tap('own/view/content/heroCell');
  await game.until('尚未拥有武将，先去招贤吧！');
  await game.tap('前往招贤');
  await game.until('招募1次');
  // Only heroes come, and always the first.
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  // Both dice must be fixed before the draw, which would otherwise bring varying finds.
  vi.spyOn(game.world.dice, 'pick').mockImplementation(items => items[0]);
  await game.tap('招募10次');
  await game.until('点击任意处收下武将', 8000);
  expect(held(props.SUMMONS)).toBe(1);
  await game.tap(BESIDE);
  await game.step(3000);
  await game.tap('tagList/tab0');
  await game.step(1000);
  await game.tap('own/view/content/heroCell');
  await game.until('升级需要');
  // The angle brackets belong to the markup of the rich text, so this matches exactly 9 and not 19
  // or 90.
  expect(game.get('layout/count').component(RichText).string).toContain('>9<');
  await game.tap('上阵');
  await game.step(1500);
  await game.tap('升级');
  await game.step(1500);
  expect(game.get('lv/cur_lv').component(Label).string).toBe('2级');
  await game.tap('bg/close');
  await game.step(1000);
  expect(game.texts('road/level/own')).toEqual(expect.arrayContaining(['曹操', 'LV 2']));
  await expectSettled(game);
});

it('offers the next fight as soon as fish have dropped provisions', async () => {
  const { game, held } = await road();
  // Leaves a single provision, which the fight then uses up.
  game.player.wallet.take({ id: props.PROVISIONS.id, count: held(props.PROVISIONS) - 1 });
  await game.tap('出征');
  await game.until('跳过');
  await game.step(2500);
  await game.tap('跳过');
  await game.until('继续出征');
  await game.tap(BESIDE);
  await game.until(() => game.texts('road/level/held').includes('0'));
  expect(game.find('出征')).toBeUndefined();
  game.player.wallet.give({ id: props.PROVISIONS.id, count: 1 });
  // The wallet has changed already; this push is the signal after which the button has to come
  // back.
  await game.push(CmdCode.GAMESERVER_PROPDROP);
  await game.until('出征');
});

it.each(['stays', 'has left before the answer'])(
  'shows a player who %s his cards, then what else a draw has found',
  async way => {
    const { game } = await road();
    await game.tap('tagList/tab1');
    await game.until('招募10次');
    // Leaves time to close the view and go back to fishing before the reply to the draw arrives.
    game.network.latencyMs = 300;
    await game.tap('招募10次');
    if (way !== 'stays') {
      appState.emit('keydown', { key: 'Escape' });
      await game.tap('继续捕鱼');
    }
    // The cards have to appear in both runs, so they cannot depend on the view that asked for
    // them.
    await game.until('点击任意处收下武将', 8000);
    await game.tap(BESIDE);
    await closeAwards(game);
    await expectSettled(game);
  },
);

it('stands at the end of the road with every chapter won', async () => {
  // Six chapters of eight levels make 48, so 49 stands for a road that is finished.
  const { game } = await road('kingRoad', 49);
  expect(game.texts('chapters').filter(text => text === '已通关')).toHaveLength(6);
  expect(game.texts(PANEL)).toEqual(expect.arrayContaining(['称魏王', '通关']));
  expect(game.get('road/level/start').children.filter(({ active }) => active)).toMatchObject([{ name: 'done' }]);
  // Opened by hand, as no level is left to win; even a victory must not offer a further fight
  // here.
  await game.open(Season4Config.View.SEASON4_SUCCESS, { result: true, award: [] });
  expect(game.texts('challenge_success')).toContain('提升战力');
  expect(game.texts('challenge_success')).not.toContain('继续出征');
});

it('goes on from what the server knows when the reply to a fight is lost', async () => {
  const { game, held } = await road();
  // The fight is still carried out and paid for, and only its reply goes missing.
  game.world.faults.add({ kind: 'mute', command: CmdCode.SEASON_KING_ROAD_CHALLENGE });
  await game.tap('出征');
  // The count can reach 29 only if the view asks again by itself.
  await game.until(() => game.texts('road/level/held').includes('29'), 15_000);
  expect(held(props.PROVISIONS)).toBe(29);
  await expectSettled(game);
});

it('plays a fight to its end though the line breaks, and then shows what is true', async () => {
  const { game, fights, held } = await road();
  await game.tap('出征');
  const { reports } = await game.until(() => fights()[0]);
  // Lets the show get under way, so that the line breaks in the middle of it.
  await game.step(6000);
  game.cut();
  await game.until('继续出征', 3000 + 5000 * reports.length);
  // The new count has to reach the view after the break, without a further tap.
  await game.until(() => game.texts('road/level/held').includes('29'));
  expect(held(props.PROVISIONS)).toBe(29);
  await expectSettled(game);
});

it('badges the nobles in the rank, and nobody else', async () => {
  const { game } = await road();
  HonourNobleUtil.NobleEntranceState = true;
  // Makes the player a noble, the only one expected in this rank.
  game.player.wallet.give({ id: nobleProps.HONOUR_MEDAL.id, count: 500 });
  await game.tap('tagList/tab2');
  await game.until('own/rank/noble');
  // In the list, and on the player's own line below it.
  const badges = game
    .get('roadRank')
    .subtree()
    .filter(({ name, activeInHierarchy }) => name === 'noble' && activeInHierarchy);
  expect(badges).toHaveLength(2);
});

it('tells heroes and places by their numbers', () => {
  // Taken out of their object, so these functions have to work without "this".
  const { getHeroInfoByID, getSelectHeroInfoByID, getWzzlClientPosByServerPos, getHeroTypePathByType } = Season4Utils;
  // An unknown number gives an empty hero with id -1 instead of undefined.
  expect(getHeroInfoByID(50)).toEqual({ id: -1, icon: '', name: '', type: Season4HeroType.NONE });
  expect(getSelectHeroInfoByID(27)).toMatchObject({ id: -1, icon: '', type: Season4HeroType.WARRIOR });
  expect(getSelectHeroInfoByID(3)).toEqual({
    id: 3,
    icon: 'fish/Season/season_4/wujiang/icon_smy_2',
    maxIcon: 'fish/Season/season_4/wujiang/icon_smy_1',
    name: 'fish/Season/season_4/wujiang/name_smy',
    type: Season4HeroType.SHOOTER,
  });
  // The places are counted from 1 on the server and in another order on the client: 1 becomes 2
  // and 4 becomes 0, while 0 has no place and gives -1.
  expect([0, 1, 2, 3, 4, 5].map(getWzzlClientPosByServerPos)).toEqual([-1, 2, 1, 3, 0, 4]);
  expect(getHeroTypePathByType(Season4HeroType.NONE)).toBe('');
});

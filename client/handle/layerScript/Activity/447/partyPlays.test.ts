/*
 * Runs the plays of the last day against a simulated world and checks the props in the wallet, the
 * orders sent and the awards shown. `openPlay` enters from the hall with a known stock, so a count
 * such as 60 - 8 tells exactly what a press has cost. The first cases follow the rules of one play
 * at a time; the tables near the end put several plays through the same trouble: a view closed in
 * mid-show, a broken line and a lost reply.
 */
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { Activity447Config } from './Activity447Data';

const { GIFT, PlayerMethod } = Activity447Config.SubView;

/** Opens a play on the last day, when the player has 60 of each prop but for those that are taken away. */
async function openPlay(view: ViewDescriptor, prop: { id: number }, held = 60) {
  const game = await startInHall({
    scenario: '447',
    // Only the surplus over `held` is taken: 5 held takes 55 away, while 60 leaves the wallet
    // untouched.
    player: ({ wallet }) => held < 60 && wallet.take({ id: prop.id, count: 60 - held }),
  });
  await game.tap('立即参与');
  await game.step(1100);
  await game.open(view);
  await game.quiet();
  return {
    game,
    // Read from the world's wallet and not from a label on the screen, so that a view's `stock`
    // can be checked against it.
    heldNow: () => game.player.wallet.count(prop.id),
    orders: () => game.sent(CmdCode.DRAGON_OPT, buildProto.DragonNewYearOptReq).map(({ params }) => params),
    async press(target: string) {
      await game.tap(target);
      await game.step(1100);
    },
  };
}

it('drums once for two taps, then for all that is held, and leads to the packs when nothing is', async () => {
  const { game, press, heldNow, orders } = await openPlay(PlayerMethod.MGYL, props.CRACKER, 5);
  // The second tap comes while the first is still being played and must send nothing: one order,
  // and 5 - 1 = 4 crackers left.
  await game.tap('击鼓一次');
  await game.tap('击鼓一次');
  await game.until('caller');
  await closeAwards(game);
  expect([heldNow(), orders()]).toEqual([4, [1]]);

  // Sends the param 0, which spends the whole stock, here four.
  await press('全部击鼓');
  await closeAwards(game);
  expect([heldNow(), orders()]).toEqual([0, [1, 0]]);
  await press('击鼓一次');
  await game.until('迎龙炮道具不足!');
  await press('确定');
  expect(PopLayerManger.getPopView(GIFT)).not.toBeNull();
  await expectSettled(game);
});

it('wakes a dragon, thanks for all offerings at the dance, and pays for the lit lantern once', async () => {
  const { game, press, heldNow, orders } = await openPlay(PlayerMethod.WLQF, props.BALL, 10);
  // This lantern is still unlit, so the press leaves no trace in the orders.
  await press('lantern0/btns');
  await game.tap('献彩球5个');
  await game.tap('献彩球5个');
  await game.step(3000);
  expect([heldNow(), orders()]).toEqual([5, [5]]);

  // A dragon takes 8 offerings. 5 have been given, so this order, -1, costs only the 3 still
  // lacking and brings the stock from 5 to 2.
  await press('一键祈福');
  await game.until('effect');
  expect(await closeAwards(game)).toContain('1600');
  expect(heldNow()).toBe(2);
  await press('lantern0/btns');
  expect(await closeAwards(game)).toContain('3000');
  await press('lantern0/btns');
  expect(orders()).toEqual([5, -1, 0]);

  await press('skip');
  PopLayerManger.closeView(PlayerMethod.WLQF);
  await game.step(500);
  await game.open(PlayerMethod.WLQF);
  expect(game.find('skip/tick')).toBeDefined();
  await expectSettled(game);
});

it('shows what a set of dragons has won beside the set’s own prize, and lays new cards', async () => {
  const { game, press, heldNow } = await openPlay(PlayerMethod.JLHF, props.CARD);
  const chance = vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(items => items.at(-5)!);
  for (const card of [0, 4, 14]) {
    await game.tap(`card${card}`);
    await game.step(3500);
  }
  expect(game.find('card4/body/found')).toBeDefined();

  // Two taps in a row pay for one card: with the three before, 60 - 4 = 56. That fourth card
  // completes the set, after which the cards are laid anew.
  await game.tap('card7');
  await game.tap('card8');
  await game.step(3000);
  const texts = await closeAwards(game);
  expect(texts).toEqual(expect.arrayContaining(['5000', '4000']));
  await game.until(() => !game.find('card4/body/found'));
  expect(heldNow()).toBe(56);

  chance.mockReturnValue(false);
  game.world.faults.add({ kind: 'refuse', command: CmdCode.DRAGON_OPT, times: 1 });
  await press('card4');
  await press('确定');
  expect(heldNow()).toBe(56);
  await press('card4');
  expect(heldNow()).toBe(55);
  await closeAwards(game);

  await game.cue('leave only the last dragon hidden');
  chance.mockReturnValue(true);
  // The card is paid for though its reply is lost: 55 falls to 54 here, and to 53 with the next
  // card, which shows that the page takes turns again.
  game.world.faults.add({ kind: 'mute', command: CmdCode.DRAGON_OPT, times: 1 });
  await game.tap('card14');
  await game.step(10_000);
  await closeAwards(game);
  chance.mockReturnValue(false);
  await press('card4');
  await closeAwards(game);
  expect(heldNow()).toBe(53);
  await expectSettled(game);
});

it('pays for a full row of lamps, and lights none that is lit or can’t be paid for', async () => {
  const { game, press, heldNow, orders } = await openPlay(PlayerMethod.LZLX, props.SPARK, 7);
  // Lamps differ in price: these five cost 6 of the 7 props together.
  for (const column of [0, 1, 2, 3, 4]) await press(`0_${column}`);
  expect(await closeAwards(game)).toContain('3000');
  expect(game.find('row0/get')).toBeDefined();
  expect(heldNow()).toBe(1);

  // Pressing a lit lamp still sends its order, the second 4 in the list below, but costs nothing.
  // The lamp that is too dear sends none.
  await press('0_4');
  await game.until('这盏灯已点亮');
  await press('确定');
  await game.step(3000);
  expect(heldNow()).toBe(1);
  await press('2_2');
  await game.until('连珠灯道具不足!');
  expect(orders()).toEqual([0, 1, 2, 3, 4, 4]);
  await press('取消');

  await game.cue('leave one lamp dark');
  await press('0_0');
  expect(await closeAwards(game)).toContain('1.3万');
  expect(heldNow()).toBe(0);
  expect(['0_0', '4_4'].map(lamp => game.find(`${lamp}/state/unselect`) !== undefined)).toEqual([true, true]);
  await expectSettled(game);
});

it('sends all that can be paid for down the chosen lane, whose lanterns light up and go out', async () => {
  const { game, press, heldNow, orders } = await openPlay(PlayerMethod.FIRE, props.ROCKET, 13);
  // Lantern 6 stands for its lane. Lanes two and three are looked at, to tell the chosen one from
  // another.
  const isLit = () => [1, 2].map(lane => game.get(`${['one', 'two', 'three'][lane]}/list/lantern6/light`).opacity > 0);
  expect(game.find('finger')).toBeDefined();
  await press('two/selectBtn');
  await press('countPanel/btn2');
  await game.tap('two/fireBtn');
  await game.step(500);
  // A payment brings the page anew, which must not stop the rocket.
  game.push(CmdCode.GAMEPAYOK);
  await game.step(500);
  expect(isLit()).toEqual([true, false]);
  await closeAwards(game);
  expect(isLit()).toEqual([false, false]);
  expect([heldNow(), orders(), game.find('finger')]).toEqual([3, [200], undefined]);

  // The count picked for lane two holds for this lane as well, so the 3 rockets left are too few.
  await press('three/fireBtn');
  await game.until('冲天烟花道具不足!');
  await press('取消');
  await expectSettled(game);
});

it('lets the dragons fall asleep again when the last lantern has paid', async () => {
  const { game, press, heldNow } = await openPlay(PlayerMethod.WLQF, props.BALL);
  await press('skip');
  for (let dragon = 0; dragon < 5; dragon++) {
    await press('oneKey');
    await closeAwards(game);
  }
  // Five dragons have taken 5 * 8 = 40, so 20 are left. This press costs nothing, and the one
  // after the last lantern brings the stock to 12.
  await press('oneKey');
  await game.until('神龙已全部唤醒，请先领取灯笼奖励');
  await press('确定');
  for (let lantern = 0; lantern < 5; lantern++) {
    expect(game.find(`lantern${lantern}/state/light`)).toBeDefined();
    await press(`lantern${lantern}/btns`);
    await closeAwards(game);
  }
  expect(game.find('lantern0/state/normal')).toBeDefined();
  await press('oneKey');
  await closeAwards(game);
  expect(heldNow()).toBe(12);
  await expectSettled(game);
});

it('tells each time that the prop for a card has run out', async () => {
  const { game, press } = await openPlay(PlayerMethod.JLHF, props.CARD, 0);
  // Two rounds, because a card that couldn't be paid for must stay ready to be tapped and to bring
  // up the notice again.
  for (let taps = 0; taps < 2; taps++) {
    await press('card0');
    await game.until('翻牌符道具不足!', 100);
    await press('取消');
  }
});

/**
 * `price` is what the first press of the button costs on a freshly opened play.
 */
const TURNS: [ViewDescriptor, { id: number }, button: string, price: number][] = [
  [PlayerMethod.MGYL, props.CRACKER, '击鼓一次', 1],
  [PlayerMethod.WLQF, props.BALL, 'oneKey', 8],
  [PlayerMethod.JLHF, props.CARD, 'card0', 1],
  [PlayerMethod.FIRE, props.ROCKET, 'one/fireBtn', 1],
];

it.each(TURNS)('pays when $name is closed in mid-show', async (view, prop, button, price) => {
  const { game, heldNow } = await openPlay(view, prop);
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(false);
  await game.tap(button);
  await game.step(200);
  // The view goes before its show has ended, and the awards must still come.
  PopLayerManger.closeView(view);
  await closeAwards(game);
  expect(heldNow()).toBe(60 - price);
  await expectSettled(game);
});

it.each([...TURNS, [PlayerMethod.LZLX, props.SPARK, '0_0', 1] as const])(
  'knows the stock in $name after the line broke in mid-show, and after a lost reply',
  async (view, prop, button, price) => {
    const { game, heldNow } = await openPlay(view, prop);
    vi.spyOn(game.world.dice, 'chance').mockReturnValue(false);
    const showsStock = () => game.texts('stock').includes(String(heldNow()));
    await game.tap(button);
    await game.step(200);
    game.cut();
    await game.step(12_000);
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.until(showsStock);
    expect(heldNow()).toBe(60 - price);

    game.world.faults.add({ kind: 'mute', command: CmdCode.DRAGON_OPT, times: 1 });
    // The first card or lamp has been used by now, so `card0` becomes `card1` and `0_0` becomes
    // `0_1`. The other buttons don't end in 0 and stay as they are.
    await game.tap(button.replace(/0$/, '1'));
    await game.step(12_000);
    await game.until(showsStock);
    // A lost reply still means a paid turn: at a price of 8, 60 - 2 * 8 = 44 are left.
    expect(heldNow()).toBe(60 - 2 * price);
    await expectSettled(game);
  },
);

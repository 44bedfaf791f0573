/*
 * Plays the gift shop's views from end to end: the exchange shop, the older gift layer, the shop
 * in the room and the fields for codes. A helper starts a game from a named scenario and waits
 * until the goods are on screen; the test then taps and types by visible text or node name. Game
 * time passes through step and until, so the waits also decide where a message, a count-down or a
 * fault falls. Cuts, added faults, a network that is down and a spied HttpUtil stand for lost
 * answers. Results are read from the screen, from the client's user info and from the player's
 * wallet.
 */
import { HttpUtil } from '@game/client/net/HttpUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { MINUTE_MS } from '@game/common/days';
import { props } from '@game/common/props/activity300';
import { buildProto, CmdCode } from '@game/common/proto';
import { EditBox, events, type Node } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { describe, expect, it, vi } from 'vitest';
import { BackpackLayerScript } from '../bag/backpack/BackpackLayerScript';
import { PropFrameScript } from '../bag/PropFrameScript';
import { GiftExchangeOptionItem2 } from './NewGiftExchange/GiftExchangeOptionItem2';
import { GiftExchangeShopView } from './NewGiftExchange/GiftExchangeShopView';

const PHONE = '13912345678';
const VOUCHER = props.FIVE_YUAN_CARD.id;

/** Gives the last code that the server has sent. */
function watchMessages(game: Game): () => string {
  // Stays empty until a first message goes out, so a test that types the code too early types
  // nothing.
  let last = '';
  // Takes the place of the world's sender, so it must be set before the tap that asks for a code.
  // The assignment also hands the code back as the callback's result.
  game.world.options.sendSms = (_phone, code) => (last = code);
  return () => last;
}

/** Taps the named control beside a text, in the same row or cell. */
async function tapBeside(game: Game, text: string, name: string) {
  // Climbs from the text to its parents until a subtree holds the name, so the nearest control
  // wins and not one in another row. A name that is nowhere in the tree ends in an error at the
  // root, which has no parent.
  const controlIn = (node: Node): Node => node.subtree().find(it => it.name === name) ?? controlIn(node.parent!);
  await game.tap(controlIn(game.find(text)!).worldPosition);
}

/**
 * Waits for a message box and confirms it. The pauses before and after the tap count as game time,
 * 900 ms in all, so a running count-down has moved on by the time this returns.
 */
async function dismiss(game: Game, tip: string) {
  await game.until(tip);
  await game.step(300);
  await game.tap('确定');
  await game.step(600);
}

/**
 * Opens a prop's shop the way a player does, through the backpack's use button. The scenario must
 * have given the player that prop, or no cell is found and the tap throws.
 */
async function useInBackpack(game: Game, id: number) {
  await game.open(Views.BAG);
  await game.step(1000);
  const cells = game.get(BackpackLayerScript).node.getComponentsInChildren(PropFrameScript);
  // Cells that are hidden can carry the same prop ID, and a tap on one would hit nothing.
  await game.tap(cells.find(cell => cell.propID === id && cell.node.activeInHierarchy)!.node.worldPosition);
  await game.tap('使用');
}

/**
 * Reads the wallet of the game's player and not the count on screen, so it shows what was really
 * paid.
 */
const held = (game: Game, id: number) => game.player.wallet.count(id);

describe('the exchange shop', () => {
  async function inShop() {
    const game = await startInHall({ scenario: 'giftShop' });
    await game.tap('gift');
    await game.until('幸运豆x2000');
    await game.step(500);
    return game;
  }

  it('exchanges once for a double tap, and lists it in the history', async () => {
    const game = await inShop();
    expect(game.texts('goods')).toEqual(expect.arrayContaining(['限免 ( 2/2 )', '今日剩余 10 次', 'VIP5专属']));
    // Both taps go out before anything is awaited from the server. One exchange moves the day's
    // count from 10 to 9, and the wallet check below fails if the second tap paid as well.
    await tapBeside(game, '幸运豆x2000', 'exchange_1');
    await tapBeside(game, '幸运豆x2000', 'exchange_1');
    await game.until('今日剩余 9 次');
    expect([held(game, PropId.SPAR), held(game, PropId.GIFT_COUPON)]).toEqual([2980, 60]);
    await expectSettled(game);
    await game.tap('gift');
    await game.until('兑换记录');
    await game.step(500);
    await game.tap('history');
    await game.until('晶石商城');
    await game.tap('close');
    expect(game.get(GiftExchangeShopView).historyPanel.active).toBe(false);
  });

  it('keeps showing only what can be afforded when the purse has shrunk', async () => {
    const game = await inShop();
    await game.tap('filter');
    expect(game.find('幸运豆x2000')).toBeTruthy();
    const type = buildProto.FragmentMall2PageResp;
    // The first page that the server sent serves as a template, so that the pushed pages differ
    // from it in the purse alone.
    const [page] = game.received(CmdCode.FRAGMENT_MALL2_PAGE, type);
    const isShown = async (purse: object) => {
      // The purse is spread last to override the page's own counts. Each call starts from the
      // untouched page, so the tokens are back when the fragments are set to 0.
      await game.push(CmdCode.FRAGMENT_MALL2_PAGE, type, { ...page, ...purse });
      return Boolean(game.find('幸运豆x2000'));
    };
    // A free exchange takes fragments alone.
    expect([await isShown({ tokenCount: 0 }), await isShown({ fragmentCount: 0 })]).toEqual([true, false]);
  });

  it('changes its special offers when their count-down ends', async () => {
    const game = await inShop();
    // The third sub-tag of the first tag holds the offer that changes. One offer is listed before
    // and after, so a changed text means that it was replaced, not that one was added.
    const [firstTag] = game.get(GiftExchangeShopView).tagList.children;
    await game.tap(firstTag.component(GiftExchangeOptionItem2).subBtns[2].worldPosition);
    const offers = () => game.texts('goods').filter(text => text.startsWith('幸运豆x'));
    const before = offers();
    expect(before).toHaveLength(1);
    // Takes the latest page, since choosing the sub-tag may have brought a newer one than the
    // first.
    const { itemList } = game.received(CmdCode.FRAGMENT_MALL2_PAGE, buildProto.FragmentMall2PageResp).at(-1)!;
    // The longest time left is used, so that after the leap the time of every listed item has run
    // out.
    const minutes = Math.max(...itemList.map(({ leftOffShelfMinutes }) => leftOffShelfMinutes));
    game.world.clock.leap(minutes * MINUTE_MS);
    // The client learns the time once a minute.
    await game.until(() => offers().join() !== before.join(), 70_000);
    expect(offers()).toHaveLength(1);
  });

  it('unfolds a tag onto its first sub-tag with goods, pushing the later tags', async () => {
    const game = await inShop();
    const heightOf = (text: string) => game.find(text)!.worldPosition.y;
    await game.tap(game.get(GiftExchangeShopView).tagList.get('tag/main').worldPosition);
    await game.step(500);
    // Measured after the tap on the main tag has settled, as this is the height to which the later
    // tag must return at the end.
    const before = heightOf('话费');
    await game.tap('珍品');
    // The tags move for a while, and a height read too early would be one from the middle of the
    // movement.
    await game.step(1100);
    expect(game.texts('goods')).toEqual(expect.arrayContaining(['幸运宝箱x1', '本周剩余 2 次', '核弹头x1']));
    // A smaller y is lower on the screen: the unfolded tag pushes the later one down by 2 * 52 +
    // 10 = 114.
    expect(heightOf('话费')).toBe(before - (2 * 52 + 10));
    const type = buildProto.FragmentMall2PageResp;
    const [page] = game.received(CmdCode.FRAGMENT_MALL2_PAGE, type);
    // With nothing left for anyone, the goods stay listed and are marked as sold out instead of
    // vanishing.
    const itemList = page.itemList.map(item => ({ ...item, globalLeftCount: 0 }));
    await game.push(CmdCode.FRAGMENT_MALL2_PAGE, type, { ...page, itemList });
    expect(game.texts('goods')).toContain('已兑完');
    // Brings the stock back along with a small purse, so that what the filter now hides is hidden
    // for its price and not for being sold out.
    await game.push(CmdCode.FRAGMENT_MALL2_PAGE, type, { ...page, fragmentCount: 1000 });
    await game.tap('filter');
    expect(game.find('核弹头x1')).toBeFalsy();
    // A second tap folds the tag again. The later tag goes back up, while the goods of the chosen
    // sub-tag stay on show.
    await game.tap('珍品');
    await game.step(500);
    expect(heightOf('话费')).toBe(before);
    expect(game.find('幸运宝箱x1')).toBeTruthy();
  });

  it('agrees with the server after a cut that takes the reply', async () => {
    const game = await inShop();
    // The reply is due after 1000 ms and the line is cut after 990, so the exchange is under way
    // but its result can't arrive. The 15 seconds that follow leave time to connect again.
    game.world.faults.add({ kind: 'delay', command: CmdCode.FRAGMENT_MALL2_EXCHANGE, ms: 1000 });
    await tapBeside(game, '幸运豆x1万', 'exchange_1');
    await game.step(990);
    game.cut();
    await game.step(15_000);
    await expectSettled(game);
  });

  it('reads everything again after a lost reply', async () => {
    const game = await inShop();
    // Here the line stays up and the reply alone is missing, so no reconnection prompts the client
    // to read its data again. The 11 seconds must outlast its wait for the answer.
    game.world.faults.add({ kind: 'swallow', command: CmdCode.FRAGMENT_MALL2_EXCHANGE });
    await tapBeside(game, '幸运豆x1万', 'exchange_1');
    await game.step(11_000);
    await expectSettled(game);
  });

  // Both runs must end in the same message and the same wallet: a lost answer may neither hide the
  // exchange nor make the player pay twice.
  it.each([false, true])('exchanges phone credit for a code, whether the answer is lost: %s', async isLost => {
    const game = await inShop();
    const code = watchMessages(game);
    await game.tap('话费');
    await tapBeside(game, '5元话费', 'exchange_1');
    await game.until('手机验证');
    await game.step(500);
    // Sent with the phone field still empty, which must be refused before any code goes out.
    await game.tap('send');
    await dismiss(game, '请输入正确的手机号码');
    await game.type('phone', PHONE);
    await game.tap('send');
    await dismiss(game, '验证码已经发送至手机');
    await game.until('请55秒内输入验证码');
    // A wrong code must leave the form open, as the right one is typed into the same field next.
    await game.type('code', '1');
    await game.tap('sure');
    await dismiss(game, '验证码错误');
    await game.type('code', code());
    // Added this late so that the refusal of the wrong code above still gets its answer, and the
    // final exchange alone goes without one.
    if (isLost) game.world.faults.add({ kind: 'mute', command: CmdCode.FRAGMENT_MALL2_EXCHANGE });
    await game.tap('sure');
    await game.until('奖励兑换成功', 15_000);
    expect(game.find('手机验证')).toBeFalsy();
    expect(held(game, PropId.SPAR)).toBe(1500);
    await expectSettled(game);
  });
});

describe('the gift layer', () => {
  // Opens the layer by using crystal vouchers from the backpack, then waits for an item of the web
  // shop, since the goods come by request.
  async function inLayer(scenario = 'giftShop') {
    const game = await startInHall({ scenario });
    await useInBackpack(game, PropId.CRYSTAL);
    await game.until('视频月卡');
    await game.step(500);
    return game;
  }

  it('orders a card, and shows its secret only for a code', async () => {
    const game = await inLayer();
    const code = watchMessages(game);
    await game.tap('视频月卡');
    await game.until('请输入138****0000收到的短信验证码');
    await game.type('eTypeNode3Name', '张三');
    await game.type('eTypeNode3Phone', PHONE);
    await game.tap('eTypeNode3SendCodeBtn');
    await dismiss(game, '验证码已发送，请注意查收');
    await game.until('重新发送(58s)');
    // The line breaks while the player reads the message.
    game.cut();
    await game.step(3000);
    await game.type('eTypeNode3Code', code());
    await game.tap('sure');
    await dismiss(game, '兑换成功，可在兑换记录中查看');
    expect(game.find('giftBg')).toBeFalsy();
    // The player starts with 2000 vouchers and the card costs 150, which leaves 1850. This is the
    // client's own count, so it also shows that the client has learnt of the payment.
    expect(GameUtil.userInfo.crystalNum).toBe(1850);

    await game.open(Views.GIFTLAYER2);
    await game.step(500);
    await game.tap('recordBtn');
    await game.until('未发货');
    // The order has to be delivered before its row offers a button. Leaving the records and coming
    // back afterwards shows the new status.
    await game.cue('go on an hour');
    await game.tap('giftBtn');
    await game.tap('recordBtn');
    await game.until('查看');
    await game.tap('note');
    await game.until('获取验证码');
    await game.step(500);
    // Fetching with an empty field is refused inside the view, without a request.
    await game.tap('fetch');
    await game.until('*验证码不能为空！');
    await game.tap('send');
    await dismiss(game, '验证码已发送，请注意查收');
    await game.type('code', code());
    // Taken before the spy is set, because afterwards the property would give the mock, which
    // would then call itself.
    const { sendAsyncGet } = HttpUtil;
    // The request really reaches the server, and its answer is dropped. An undefined answer reads
    // as a reply without fields, so the view stays open and shows no message, and the player can
    // tap again.
    vi.spyOn(HttpUtil, 'sendAsyncGet').mockImplementationOnce(async (...request) => {
      await sendAsyncGet(...request);
      return undefined;
    });
    await game.tap('fetch');
    await game.step(1000);
    // The answer was lost, and the same code must do.
    await game.tap('fetch');
    await game.until(() => game.texts().some(text => /^卡号：\d+\n卡密：\d+$/.test(text)));
  });

  // Each row fills in a little more than the one before or changes the scenario, which also fixes
  // the order of the checks: for the parcel, the name is asked for before the area. Without codes,
  // the phone must be typed twice and match.
  it.each([
    ['giftShop', '10元话费', { eTypeNode1Phone: '12345678901' }, '请认真填写手机号码'],
    ['giftShop', '10元话费', { eTypeNode1Phone: PHONE }, '请填写6位验证码'],
    ['giftShop', '鲸鱼抱枕', { eTypeNode2Phone: PHONE }, '请认真填写真实姓名'],
    ['giftShop', '鲸鱼抱枕', { eTypeNode2Name: '张三', eTypeNode2Phone: PHONE }, '请认真填写地区'],
    ['giftShopNoCode', '10元话费', { eTypeNode1Phone: PHONE }, '您填写的手机号不一致，请检查后重试！'],
  ])('in %s refuses %s with %o', async (scenario, good, fields, tip) => {
    const game = await inLayer(scenario);
    await game.tap(good);
    for (const [name, text] of Object.entries(fields)) await game.type(name, text);
    await game.tap('sure');
    await game.until(tip);
    // The refusal must come from the form itself, so no order may have gone out to the web shop.
    expect(JSON.stringify(game.network.webRequests)).not.toContain('buy.php');
  });

  it('says that vouchers are short before a form is filled in', async () => {
    const game = await inLayer();
    // Leaves 2000 - 1500 = 500 vouchers. That covers the phone credit at 290 but not the pillow at
    // 600, so the first item must open quietly and the second must complain at once.
    game.player.wallet.take({ id: PropId.CRYSTAL, count: 1500 });
    // Taking from the wallet changes the server's side alone; the client has to be sent the new
    // backpack before it can judge what is affordable.
    game.player.pushBackpack();
    await game.quiet();
    await game.tap('30元话费');
    await game.step(300);
    expect(game.find('水晶礼券数量不足')).toBeUndefined();
    await game.tap('giftBtn');
    await game.tap('鲸鱼抱枕');
    await game.until('水晶礼券数量不足');
  });

  it('sends a parcel to the address that was typed', async () => {
    const game = await inLayer();
    const code = watchMessages(game);
    await game.tap('鲸鱼抱枕');
    // The keys are the endings of the field names, to which the loop adds the prefix of the parcel
    // form.
    const fields = { Name: '张三', Phone: PHONE, Area: '青岛', AreaMore: '海滨路1号' };
    for (const [name, text] of Object.entries(fields)) await game.type(`eTypeNode2${name}`, text);
    await game.tap('eTypeNode2SendCodeBtn');
    await dismiss(game, '验证码已发送，请注意查收');
    await game.type('eTypeNode2Code', code());
    await game.tap('sure');
    await dismiss(game, '兑换成功，可在兑换记录中查看');
    // The pillow costs 600 of the 2000 vouchers.
    expect(held(game, PropId.CRYSTAL)).toBe(1400);
    await expectSettled(game);
  });

  it('shows a card’s secret at once where no code is asked for', async () => {
    const game = await inLayer('giftShopNoCode');
    await game.tap('视频月卡');
    const fields = { Name: '张三', Phone: PHONE, Phone2: PHONE };
    for (const [name, text] of Object.entries(fields)) await game.type(`eTypeNode3${name}`, text);
    await game.tap('sure');
    await dismiss(game, '兑换成功，可在兑换记录中查看');
    await game.cue('go on an hour');
    await game.open(Views.GIFTLAYER2);
    await game.step(500);
    await game.tap('recordBtn');
    // One tap is enough: where no code is asked for, the card view fetches the note as it starts.
    await game.tap('note');
    await game.until(() => game.texts().some(text => text.startsWith('卡号：')));
  });

  it('says when the orders are missing from the records because the web API has failed', async () => {
    const game = await inLayer('giftShopNoCode');
    // Set after the layer has loaded, so that the failure hits the request for the records and not
    // an earlier one. The fragment exchanges still come, and without a message they would look
    // like the whole history.
    vi.spyOn(HttpUtil, 'sendAsyncGet').mockResolvedValueOnce(undefined);
    await game.tap('recordBtn');
    await game.until('当前网络存在延迟,请重试!');
  });

  it('asks a player without a phone to bind one, and no longer once he has', async () => {
    const game = await inLayer('giftShopUnbound');
    await game.tap('10元话费');
    const offers = () => [game.find('eTypeNode1BindPhone'), game.find('eTypeNode1Code')].map(Boolean);
    expect(offers()).toEqual([true, false]);
    // Changes the client's user info directly and announces it, so the form that is already open
    // has to swap its bind button for the code field.
    GameUtil.userInfo.mobilePhone = PHONE;
    events.emit(ConstantVals.UPDATEUSERINFO);
    expect(offers()).toEqual([false, true]);
  });

  it('pays with the backpack’s phone card, and not with crystal vouchers', async () => {
    const game = await startInHall({ scenario: 'giftShopNoCode' });
    await useInBackpack(game, VOUCHER);
    await game.until('5元话费');
    await game.step(500);
    await game.type('eTypeNode1Phone', PHONE);
    await game.type('eTypeNode1Phone2', PHONE);
    await game.tap('sure');
    await dismiss(game, '兑换成功，可在兑换记录中查看');
    // The one phone card is used up, and the 2000 crystal vouchers stay untouched.
    expect([held(game, VOUCHER), held(game, PropId.CRYSTAL)]).toEqual([0, 2000]);
    await expectSettled(game);
  });

  // A refusal is a clear no, so the form keeps its text for another try. Silence leaves open
  // whether the order went through, so the form closes and points to the records rather than
  // inviting a second order.
  it.each([
    ['keeps what was typed when an order is refused', false, '验证码已失效，请重新获取', PHONE],
    ['closes when an order gets no answer', true, '未收到兑换结果，请先查看兑换记录', undefined],
  ])('%s', async (_what, isDown, tip, phone) => {
    const game = await inLayer();
    await game.tap('10元话费');
    await game.type('eTypeNode1Phone', PHONE);
    await game.type('eTypeNode1Code', '000000');
    // Goes down after the form is filled in, so the order is the request that fails.
    game.network.isDown = isDown;
    await game.tap('sure');
    await game.until(tip, 8000);
    // A closed form has no phone field, and the lookup then gives undefined, which is what the
    // second row expects.
    expect(game.find('eTypeNode1Phone')?.component(EditBox).string).toBe(phone);
    expect(held(game, PropId.CRYSTAL)).toBe(2000);
  });

  it('lets each form ask again at once when no code was sent', async () => {
    const game = await inLayer();
    const code = watchMessages(game);
    await game.tap('10元话费');
    // A request that brings no message counts as not sent, so the button must come back without
    // the usual wait.
    game.network.isDown = true;
    await game.tap('eTypeNode1SendCodeBtn');
    await dismiss(game, '当前网络存在延迟,请重试!');
    game.network.isDown = false;
    await game.tap('eTypeNode1SendCodeBtn');
    await dismiss(game, '验证码已发送，请注意查收');
    expect(code()).toBeTruthy();
    // Another form has a wait of its own, which doesn't keep the first one's button dead.
    await game.tap('giftBtn');
    await game.tap('视频月卡');
    await game.tap('eTypeNode3SendCodeBtn');
    await game.step(500);
    await game.tap('确定');
    // Long enough for the waits of both forms to end, the first of them while its form is hidden.
    await game.step(61_000);
    await game.tap('giftBtn');
    await game.tap('10元话费');
    await game.until('发送验证短信');
  });

  it('exchanges fragments', async () => {
    const game = await inLayer();
    await game.tap('fragmentBtn');
    await game.until('绿钻x20');
    await tapBeside(game, '绿钻x20', 'exchange');
    await game.until('2920');
    // Matching against a list of one also proves that a single request was sent.
    expect(game.sent(CmdCode.FRAGMENT_MALL_EXCHANGE, buildProto.FragmentExchangeReq)).toMatchObject([{ id: 2 }]);
    await expectSettled(game);
  });
});

it('orders in the room, from the icon that vouchers bring', async () => {
  const { game } = await startRoom({ scenario: 'giftShop' });
  const code = watchMessages(game);
  expect(game.received(CmdCode.GIFT_SHOP_EXCHANGE, buildProto.IsDisplayExchangeResp)).toEqual([{ isDisplay: true }]);
  // The web shop is down while the view opens. Nothing is tapped again after it comes back, so the
  // view has to load its goods by its own further tries.
  game.network.isDown = true;
  await game.tap(ConstantVals.GAME_NOTIFY_ICON_GIFTSHOP);
  await game.step(6000);
  game.network.isDown = false;
  await game.until('30元话费');
  await game.step(500);
  await game.tap('30元话费');
  await game.type('eTypeNode1Phone', PHONE);
  await game.tap('eTypeNode1SendCodeBtn');
  await game.until('59s重新发送');
  await game.type('eTypeNode1Code', code());
  await game.tap('sure');
  await game.until('1710');
  // The credit costs 290 of the 2000 vouchers, and the user info must agree with the number on
  // screen.
  expect(GameUtil.userInfo.crystalNum).toBe(1710);
  await expectSettled(game);
});

// A prop goes straight into the wallet, so the order needs neither phone nor code, and the test
// types nothing.
it('asks nobody for a phone to hand out a prop in the room', async () => {
  const { game } = await startRoom({
    scenario: { arrange: ({ wallet }) => wallet.give({ id: PropId.CRYSTAL, count: 5 }) },
  });
  await game.open(Views.GAMEGIFTSHOPVIEW);
  await game.tap('幸运宝箱');
  await game.tap('sure');
  await game.until('兑换成功，可在兑换记录中查看');
  expect(held(game, PropId.LUCKY_CHEST)).toBe(1);
});

describe('codes', () => {
  it('pay once, and are listed', async () => {
    const game = await startInHall();
    const before = game.player.wallet.score;
    await game.open(Views.REDPACKYARD);
    await game.step(500);
    await game.type('code', 'HB2468');
    await game.tap('exchange');
    await dismiss(game, '兑换成功');
    await game.open(Views.GIFTCODE);
    await game.step(500);
    await game.type('code', 'fish888');
    await game.tap('exchange');
    await expectSettled(game);
    await game.open(Views.GIFTCODE);
    await game.step(500);
    // The same code as above in capitals. Case doesn't matter, so it counts as used and pays
    // nothing more.
    await game.type('code', 'FISH888');
    await game.tap('exchange');
    await dismiss(game, '您已使用过该礼包码');
    // 5000 come from the red packet code and 8888 from the gift code, each counted once.
    expect(game.player.wallet.score).toBe(before + 5000 + 8888);
    await game.tap('record');
    await game.until('FISH888');
    await game.until('HB2468');
  });

  // The red packet field refuses a gift code and names the right place, while the gift code field
  // accepts both kinds. The final score has just the 5000 of the second code, so the refused one
  // paid nothing.
  it('of any kind are taken by the field for gift codes, to which the other one leads', async () => {
    const game = await startInHall();
    await game.open(Views.REDPACKYARD);
    await game.step(500);
    await game.type('code', 'FISH888');
    await game.tap('exchange');
    await dismiss(game, '红包码不存在或已过期，其他兑换码请在大厅的“礼包码”中输入');
    expect(game.find('红包广场')).toBeTruthy();
    await game.open(Views.GIFTCODE);
    await game.step(500);
    await game.type('code', 'HB2468');
    await game.tap('exchange');
    await game.until('openAwardLayer');
    await expectSettled(game);
    expect(game.player.wallet.score).toBe(20_000 + 5000);
  });
});

it('fills its pages also when the line broke as it opened', async () => {
  const game = await startInHall({ scenario: 'giftShop' });
  // With 300 ms of latency and a cut after 200, the replies that the view needs are still on their
  // way when the line breaks. The goods must then appear without the view being opened again.
  game.network.latencyMs = 300;
  open(Views.GAMEGIFTSHOPVIEW);
  await game.step(200);
  game.cut();
  game.network.latencyMs = 0;
  await game.until('10元话费', 10_000);
});

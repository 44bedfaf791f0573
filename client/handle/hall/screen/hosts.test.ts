/*
 * Checks how the lobby adapts to the platform it runs on: room left for the host's own controls,
 * hidden payment, a service button that gives way, and an account card the host supplies. Each
 * test changes the device, the globals or the SDK in the `before` hook of `startInHall`, so that
 * the hall is built under those conditions. The sharing gift is tested with pushed messages
 * instead. The layout test compares world boxes pair by pair.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { MySdk } from '@game/client/sdk/MySdk';
import { buildProto, CmdCode } from '@game/common/proto';
import { DESIGN, host, type Node } from '@game/engine';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { HallPrefabHandle } from '../HallPrefabHandle';
import { GameUtil } from '@game/client/util/GameUtil';

/**
 * Both switches add controls to the top bar, so the layout is tested at its fullest.
 */
const FULL_TOP_BAR = { feature_lq_shop: 1, feature_isShow_user_aut_card: 1 };
const TOP_BAR_HEIGHT = 60;
const PIECES = [
  ...['score/plus', 'diamonds/plus', 'crystal/plus', 'service', 'notice', 'set', 'mail', 'more'],
  ...['sysMsg/bg', 'giftCode', 'realName', 'free', 'rightColumn', 'classic'],
];

/**
 * The comparisons are strict, so boxes that merely touch don't overlap: one from 0 to 10 and one
 * from 10 to 20 fail at 10 < 10.
 */
function overlap({ worldBox: a }: Pick<Node, 'worldBox'>, { worldBox: b }: Pick<Node, 'worldBox'>): boolean {
  return a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height;
}

// The last column is the width of the corner that the host takes. With 0 the box shrinks to a line
// on the right edge and can clash only with a piece that crosses this edge.
it.each([
  ['a browser', {}, {}, 0],
  ['a mini-game host', { shell: 'baidu' }, {}, 200],
  ['WeChat', { shell: 'wechat' }, {}, 200],
  ['the Mt host', {}, { mt: {} }, 400],
] as const)('keeps its controls clear of each other and of the corner of %s', async (_, device, globals, width) => {
  const game = await startInHall({
    config: FULL_TOP_BAR,
    before() {
      host.device = { ...host.device, ...device };
      Object.assign(host.globals, globals);
      // Comes after the device and the globals are changed, so that a platform chosen earlier
      // isn't kept for this row.
      PlatformAPI.reset();
    },
  });
  const worldBox = { x: DESIGN.width - width, y: DESIGN.height - TOP_BAR_HEIGHT, width, height: TOP_BAR_HEIGHT };
  // A piece that isn't found becomes an empty list and drops out. With the corner a full set makes
  // 15 boxes for 14 pieces, so the count below tolerates one missing piece.
  const boxes = [{ name: 'corner', worldBox }, ...PIECES.flatMap(name => game.find(name) ?? [])];
  // Each box meets only those after it, so a pair is compared once and no box with itself.
  const clashes = boxes.flatMap((a, index) =>
    boxes.slice(index + 1).flatMap(b => (overlap(a, b) ? `${a.name} on ${b.name}` : [])),
  );
  expect(boxes.length).toBeGreaterThanOrEqual(PIECES.length);
  expect(clashes).toEqual([]);
});

it('offers sharing in place of every purchase where WeChat hides payment, and starts no pop-ups', async () => {
  const game = await startInHall({
    scenario: 'sideIcons',
    config: { feature_hide_pay: 1 },
    before: () => (host.device = { ...host.device, shell: 'wechat' }),
  });
  // The long wait gives a delayed pop-up time to start; without it the empty list of birthday
  // requests would prove little.
  await game.step(10_000);
  expect(game.get(HallPrefabHandle).mallSp.spriteFrame?.path).toContain('btn_share');
  expect(game.sent(CmdCode.BIRTHDAY_BENEFITS)).toEqual([]);
  expect(game.sent(CmdCode.SHARING_GIFTS_INFO)).toHaveLength(1);
  await game.tap('113/btnNode');
  await game.until('shareGift');
});

it('keeps the gift for sharing, and tells of one that is empty', async () => {
  const game = await startInHall();
  const push = (gift: object) => game.push(CmdCode.SHARING_GIFTS_INFO, buildProto.SharingGiftsInfoResp, gift);
  await push({ status: 0, itemId: 100202, itemCount: 2 });
  expect(GameUtil.globalDataInfo).toMatchObject({
    bShowShareGiftLayer: true,
    _shareGiftAward: [{ id: 100202, cnt: 2 }],
  });
  // The gift before has raised the flag, so the `false` below shows that an empty one takes it
  // down again.
  await push({ status: 1 });
  await game.until('分享有礼数据为空');
  expect(GameUtil.globalDataInfo.bShowShareGiftLayer).toBe(false);
});

it('leaves the service to the QQ-zone host', async () => {
  const game = await startInHall({ before: () => (MySdk.ins.getIsQzone = () => true) });
  // The notice button serves as a control: it shows that the screen is there and just the service
  // is gone.
  expect([game.find('service'), game.find('notice')].map(Boolean)).toEqual([false, true]);
});

it('shows the account card that a host asks for in the middle of the screen', async () => {
  const card = { account: 'guest_80412', pwd: 'k7Qm2x9d', popupAccount: '' };
  // Answers at once, within the call, so the card is there as soon as the hall asks for it.
  const getIsPopAccountSaveImg = (answer: (card: object) => void) => answer(card);
  const game = await startInHall({ before: () => Object.assign(MySdk.ins, { getIsPopAccountSaveImg }) });
  await game.step(500);
  const { x, y } = game.get('accountSaveImgView').worldPosition;
  expect([x, y]).toEqual([DESIGN.width / 2, DESIGN.height / 2]);
});

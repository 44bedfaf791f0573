/*
 * Lets a player draw red packets for his shots and exchange their money for props. Each player's
 * state holds his money, his progress towards a draw and the draws left by kind of room. Shots add
 * progress, a draw spends it and adds money, and an exchange spends the money and mails the goods.
 */
import { PropId } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import { EXCHANGE_FROM, PACKETS, SCORE_PER_DRAW } from '@game/common/data/winRed100';
import { buildProto, CmdCode } from '@game/common/proto';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const LIMITS = { ...EXCHANGE_FROM, ratio: 10 };
/**
 * The weight is the inverse of the amount, so a packet of twice the money comes half as often.
 */
const CHANCES = PACKETS.map(money => ({ money, weight: 1 / money }));
const GOODS = [
  { itemId: PropId.DIAMOND, count: 100, needMoney: 100 },
  { itemId: PropId.LOCK, count: 30, needMoney: 100 },
  { itemId: PropId.LAMP, count: 10, needMoney: 200 },
];

/** The win-red-packet play is switched off: players have no draws except in its scenario. Money is in jiao. */
export const winRed100 = feature('winRed100', ({ world, state, when, onSeat, answerEmpty, scenario }) => {
  const playOf = state(() => ({ money: 0, nowScore: 0, drawsIn: {} as Partial<Record<string, number>> }));

  answerEmpty(CmdCode.USER_REDENVELOPES_INFO);

  when('fire', ({ player, room, multiple }) => {
    // Progress is shared between rooms, but grows only in those where draws are left; a missing
    // entry counts as none.
    if (playOf(player).drawsIn[room.kind.name]) playOf(player).nowScore += multiple;
  });

  onSeat(CmdCode.DRAW_REDENVELOPES, { reply: buildProto.DrawRedEnvelopesResp }, ({ seat, player, reply }) => {
    const [play, { name }] = [playOf(player), seat.room.kind];
    // What will be left after this draw. A room without an entry gives 0 - 1 = -1 and is refused,
    // and both checks come before anything changes.
    const times = (play.drawsIn[name] ?? 0) - 1;
    if (times < 0) throw new Refusal('本场的红包已抽完');
    if (play.nowScore < SCORE_PER_DRAW) throw new Refusal('开炮进度不足');
    const redEnvelopesItem = world.dice.weighted(CHANCES);
    play.drawsIn[name] = times;
    // Subtracts the price instead of clearing the progress, so a surplus counts towards the next
    // draw.
    play.nowScore -= SCORE_PER_DRAW;
    play.money += redEnvelopesItem.money;
    // The play is copied after the changes, so the reply shows the new money and progress.
    reply({ ...play, needScore: SCORE_PER_DRAW, times, redEnvelopesItem });
  });

  onSeat(
    CmdCode.GET_USERROOM_REDENVELOPES_INFO,
    { reply: buildProto.UserRedEnvelopesInfoResp },
    ({ player, reply }) => {
      const { money, drawsIn } = playOf(player);
      reply({
        ...LIMITS,
        money,
        roomRedEnvelopesItem: ROOM_KINDS.map(({ name }) => ({ roomName: name, times: drawsIn[name] })),
      });
    },
  );

  onSeat(CmdCode.GET_EXCHANGE_AWARD_LIST, { reply: buildProto.ExchangeListResp }, ({ reply }) =>
    reply({ exchangeRedEnvelopesItemList: GOODS }),
  );

  const exchange = { request: buildProto.ExchangeItemReq, reply: buildProto.ExchangeItemResp };
  onSeat(CmdCode.EXCHANGE_AWARD, exchange, ({ player, request, reply }) => {
    // The price comes from the list here; the request only names the item. All refusals come
    // before the money is taken.
    const [play, item] = [playOf(player), GOODS.find(({ itemId }) => itemId === request.toolItem?.id)];
    if (!item) throw new Refusal('该道具不可兑换');
    if (player.record.vip < LIMITS.limitVip) throw new Refusal(`vip${LIMITS.limitVip}级才可进行兑换!`);
    if (play.money < item.needMoney) throw new Refusal('红包余额不足!');
    play.money -= item.needMoney;
    const awards = [{ id: item.itemId, count: item.count }];
    world.post.send(player, { title: '红包兑换', content: ['您用红包余额兑换的道具已送达。'], awards });
    reply({ money: play.money });
  });

  scenario('winRed100', {
    ...VETERAN,
    about: 'Red packets to draw, for the samples of this play, which is switched off',
    arrange(player) {
      // Three draws in each of the first three kinds of room, but progress for just one: the
      // second must be earned by firing. The 120 jiao buy one of the goods for 100, not the lamps
      // for 200.
      const drawsIn = Object.fromEntries(ROOM_KINDS.slice(0, 3).map(({ name }) => [name, 3]));
      Object.assign(playOf(player), { money: 120, nowScore: SCORE_PER_DRAW, drawsIn });
    },
  });
});

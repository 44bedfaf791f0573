/*
 * Lets a player hand props from his backpack to another, who gets them by mail. A gift request
 * needs a safe code and fewer than five mistakes today; then the code is compared, and only a
 * match reaches the function that checks the gift itself and touches the wallet. Refusals are
 * thrown, so the first one ends the request. The gifts, the mistakes and the phone check share one
 * record per player and day.
 */
import { CodePurpose } from '@game/common/data/verifyCode';
import { CmdCode, buildProto, type LoginServerPropGiveReq } from '@game/common/proto';
import { matches, seal } from '../../accounts/password';
import type { Player } from '../../accounts/Player';
import { andThen } from '../../core/eventually';
import { Refusal, feature } from '../../feature';
import { CATALOGUE } from '@game/common/data/catalogue';

/** How many gifts a day a VIP level allows. */
export const thanksAt = (vip: number): number => 3 + vip;
const MOST_MISTAKES = 5;
const GIVABLE = CATALOGUE.filter(({ bonding }) => bonding === 1);

/** Props given to another player, who finds them in his mail. One text message a day proves the giver. */
export const giving = feature('giving', ({ onPlayer, state, scenario, world }) => {
  const todayOf = state(() => ({ given: 0, mistakes: 0, verified: false }), { per: 'day' });
  const allowance = ({ record }: Player) => thanksAt(record.vip);

  function receiverOf(id: number) {
    const receiver = world.company.find(id);
    if (!receiver) throw new Refusal('该玩家不存在');
    return receiver;
  }

  /** Refuses a wrong code. After some mistakes the player may set a new one, with a code that is sent to his phone. */
  function noteMistake(player: Player): never {
    // The request handler has already counted this mistake: the first leaves 4, and the fifth
    // leaves 0 and falls through to dropping the code.
    const left = MOST_MISTAKES - todayOf(player).mistakes;
    if (left > 0) throw new Refusal(`安全码输入有误，今日再错${left}次后，可凭手机验证码重新设置`);
    delete player.record.safeCode;
    // Without this reset, the handler would go on refusing for the rest of the day, even after the
    // player has set a new code.
    todayOf(player).mistakes = 0;
    throw new Refusal('安全码多次输入有误，请重新设置安全码');
  }

  function give(player: Player, { propId, giveCount, toGameId, verifyCode }: LoginServerPropGiveReq): void {
    const today = todayOf(player);
    const gift = { id: propId, count: giveCount };
    if (today.given >= allowance(player)) throw new Refusal('答谢次数不足,提升vip可获得更多答谢次数');
    if (!GIVABLE.some(({ id }) => id === propId)) throw new Refusal('该道具不能赠送');
    if (giveCount < 1 || giveCount > player.wallet.count(propId)) throw new Refusal('您输入的数量有误,请重新输入');
    if (toGameId === player.id) throw new Refusal('不能答谢自己');
    // Called only for its refusal of an unknown id, which must come before anything is taken.
    receiverOf(toGameId);
    // Asked for only until the day's first gift has gone through. It comes after the other checks,
    // so a gift that they refuse never gets as far as redeeming a code.
    if (!today.verified) world.codes[CodePurpose.GIVING].redeem(player.record.phone, verifyCode);
    player.wallet.take(gift);
    player.pushBackpack();
    today.verified = true;
    today.given++;
    const receiver = world.accounts.withId(toGameId);
    const content = `${player.record.nickname}(ID:${player.id})送给您一份礼物，请查收。`;
    // An id can be known to the company and have no account. Then no mail is sent, though the
    // props are taken and the gift counts.
    if (receiver) world.post.send(receiver, { title: '好友答谢', content: [content], awards: [gift] });
  }

  onPlayer(
    CmdCode.LOGIN_SERVER_PROP_GIVE_VERIFIED_STATUS,
    { reply: buildProto.LoginServerPropGiveVerifiedStatusResp },
    ({ player, reply }) =>
      reply({
        hasBindPhone: Boolean(player.record.phone),
        hasGivePwd: Boolean(player.record.safeCode),
        verified: todayOf(player).verified,
        totalGiveCount: allowance(player),
        leftGiveCount: allowance(player) - todayOf(player).given,
      }),
  );

  onPlayer(
    CmdCode.USERINFO_GETCOMMONINFO,
    { request: buildProto.GetUserCommonInfoReq, reply: buildProto.GetUserCommonInfoResp },
    ({ request, reply }) => reply({ userNickName: receiverOf(request.gameId).nickname }),
  );

  onPlayer(
    CmdCode.LOGIN_SERVER_PROP_GIVE,
    { request: buildProto.LoginServerPropGiveReq, reply: buildProto.LoginServerPropGiveResp },
    ({ player, request, reply }) => {
      const { safeCode } = player.record;
      if (!safeCode) throw new Refusal('请先设置安全码');
      const today = todayOf(player);
      if (today.mistakes >= MOST_MISTAKES) throw new Refusal('安全码错误次数过多，请稍后再试');
      // The attempt is counted before the hash is known, so that guesses which are sent together count, too.
      today.mistakes++;
      return andThen(matches(safeCode, request.givePwd, world.options.hasher), isRight => {
        // This always throws, so the lines below run only for the right code.
        if (!isRight) noteMistake(player);
        // Takes back the attempt counted above along with earlier mistakes, even if the gift
        // itself is then refused.
        today.mistakes = 0;
        give(player, request);
        reply({ success: true });
      });
    },
  );

  const props = GIVABLE.map(({ id }) => ({ id, count: 10 }));
  scenario('safeCode', {
    about: 'Props to give, a bound phone and no safe code yet; text messages appear on the server’s terminal',
    props,
    arrange: ({ record }) => (record.phone = '13800000000'),
  });
  scenario('giving', {
    about: 'Props to give from the backpack: the safe code is 123456, and any id on the boards will do',
    props,
    arrange: ({ record }) => Object.assign(record, { phone: '13800000000', safeCode: seal('123456') }),
  });
});

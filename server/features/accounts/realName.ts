/*
 * Answers the client's questions about real-name verification and hands the submitted name and
 * number to `verifyIdentity`. The award's description and worth are derived once, when the module
 * loads, from `REAL_NAME_AWARDS`, so a change to that list carries through to the messages.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { REAL_NAME_AWARDS, verifyIdentity } from '../../accounts/identity';
import { awardName } from '../../families/awards';
import { worthOf } from '../../families/goods';
import { TICKETS_PER_YUAN } from '../../families/prices';
import { feature } from '../../feature';

const authAwardDesc = REAL_NAME_AWARDS.map(awardName).join('、');
/**
 * Worth is counted in tickets. The division is rounded down to whole yuan.
 */
const price = Math.floor(worthOf(REAL_NAME_AWARDS) / TICKETS_PER_YUAN);
/** The first entry of the lists is a piece of equipment to try out, which isn't offered here. */
const shown = [{}, ...REAL_NAME_AWARDS];
const OFFER = { authAwardDesc, price, authAwards: shown, awardShow: shown };
const DEMAND = { msg: '根据国家相关规定，网络游戏用户需要进行实名认证。完成认证还可以领取专属奖励！', countdown: 30 };

/** Verification is voluntary here, unless an account's record demands it. */
export const realName = feature('realName', ({ onPlayer, ignore, when, world }) => {
  // The flag is set only in the everyday scenario.
  when('configure', config => {
    if (world.scenarios.isEveryday) config.feature_isShow_user_aut_card = 1;
  });

  onPlayer(CmdCode.REALNAME_ALERT, { reply: buildProto.RealNameAlertResp }, ({ player: { record }, reply }) => {
    // A verified account gets 0 whatever its record demands, and so does one without a demand. Any
    // other code adds the text and countdown of `DEMAND`. With 0 the spread of `false` adds
    // nothing.
    const code = record.realNameVerified ? 0 : (record.realNameDemand ?? 0);
    reply({ code, ...OFFER, ...(code !== 0 && DEMAND) });
  });

  onPlayer(CmdCode.QUERY_REALNAME_AUTH_STATUS, { reply: buildProto.RealNameAuthResp }, ({ player, reply }) =>
    reply({ flag: player.record.realNameVerified, authAwardDesc }),
  );

  onPlayer(
    CmdCode.REALNAME_AUTH,
    { request: buildProto.RealNameAuthReq, reply: buildProto.RealNameAuthResp },
    ({ player, request, reply }) =>
      reply(verifyIdentity(player, request.realName, request.idNumber, world.clock.now())),
  );

  ignore(CmdCode.REALNAME_ENTER_GUEST);
});

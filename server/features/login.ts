/*
 * Registers accounts, logs sessions in, and tells the client its configuration. A login runs
 * through a fixed order: refusals first, then the session is bound to the player, the
 * configuration is pushed, the reply is sent, and the login hook runs last. Other features add to
 * the configuration through a hook, so this code needs no knowledge of their settings.
 */
import { levelOf } from '@game/common/data/levels';
import { LOGINCODE } from '@game/common/frame';
import { buildProto, CmdCode, type Draft, type LoginServerLoginResp } from '@game/common/proto';
import { verifyAtLogin } from '../accounts/identity';
import type { Player } from '../accounts/Player';
import type { HookArguments } from '../core/Hooks';
import { feature, Refusal } from '../feature';
import { LOGIN_SERVER_ID } from '../room/Seat';

function describe({ record, wallet }: Player): Draft<LoginServerLoginResp> {
  return {
    szNickName: record.nickname,
    dwUserID: record.id,
    dwGameID: record.id,
    lUserScore: wallet.score,
    lUserInsure: wallet.bank,
    wFaceID: record.faceId,
    cbGender: record.gender,
    newUserMemberOrder: record.vip,
    level: levelOf(record.experience),
    experience: record.experience,
    realNameAuth: record.realNameVerified,
    loginServerId: LOGIN_SERVER_ID,
    cannonInfo: { cannonSkin: record.cannonSkin },
    // There is no daily sign-in to remind the player of.
    isReceived: 1,
    headBorderStage: 1,
    bindMobile: record.phone,
    pointTicketCount: wallet.tickets,
  };
}

/** Registration, login and the configuration that comes with it. */
export const login = feature('login', ({ onSession, onPlayer, world: { accounts, faults, hooks } }) => {
  // Listeners of the configure hook write into the shared values object, as the room feature does
  // with fishZIndex. They must do so before emit returns, since the entries are read right after
  // it.
  function configurationFor(player: Player) {
    const values: HookArguments['configure'][0] = {};
    hooks.emit('configure', values, player);
    // The message carries each value as text: true becomes "true", and an object such as {a: 1}
    // becomes its JSON.
    const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
    return { config: Object.entries(values).map(([key, value]) => ({ key, value: asText(value) })) };
  }

  // Guests register before every login, so an account that exists is confirmed, and left as it is.
  onSession(CmdCode.LOGINSERVER_REGIST, { request: buildProto.LoginServerRegistReq }, ({ request, reply }) => {
    // An existing account keeps its nickname, face and password, whatever this request holds, and
    // the client gets the same empty reply in both cases.
    const { szAccounts, szLogonPass, szNickName, wFaceID, cbGender } = request;
    if (!accounts.find(szAccounts)) {
      accounts.register(szAccounts, szLogonPass, { nickname: szNickName, faceId: wFaceID, gender: cbGender });
    }
    reply();
  });

  onSession(
    CmdCode.LOGINSERVER_LOGIN_BYPHONE,
    { request: buildProto.LoginServerLoginMobileReq, reply: buildProto.LoginServerLoginResp },
    ({ session, request, reply }) => {
      if (faults.maintenance) throw new Refusal('服务器维护中，请稍后再试');
      const player = accounts.authenticate(request.szAccounts, request.szPassword);
      const { frozen } = player.record;
      // The alert takes the place of the reply. Returning here leaves the session without a
      // player, and neither the configuration nor the login hook follows.
      if (frozen) return session.send(LOGINCODE, CmdCode.FROZEN_ALERT, buildProto.HallLoginFrozenResp.encode(frozen));
      verifyAtLogin(player, request.extParams);
      accounts.logIn(session, player);
      // The client reads its switches and the display rate while it handles the reply.
      player.push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, configurationFor(player));
      reply(describe(player));
      // Runs after the reply, so whatever listeners send from here reaches the client behind its
      // login answer.
      hooks.emit('login', player);
    },
  );

  // Builds the configuration afresh, so a later query shows what the listeners say now, not what
  // was sent at login.
  onPlayer(CmdCode.QUERY_CLIENT_NEED, { reply: buildProto.LoginServerClientNeedResp }, ({ player, reply }) =>
    reply(configurationFor(player)),
  );
});

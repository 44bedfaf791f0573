/*
 * Registers accounts and logs players in. A login passes the gate's password check and then the
 * account's own conditions before the session is tied to the player. The client then gets its
 * configuration, the reply and what the hooks add, in that order. The time of each logout is
 * remembered to tell a real return from a short break in the line.
 */
import { levelOf } from '@game/common/data/levels';
import { LOGINCODE } from '@game/common/frame';
import { md5 } from '@game/common/md5';
import { buildProto, CmdCode, ErrorCode, type Draft, type LoginServerLoginResp } from '@game/common/proto';
import { Gate } from '../../accounts/Gate';
import { verifyAtLogin } from '../../accounts/identity';
import type { Player } from '../../accounts/Player';
import { andThen } from '../../core/eventually';
import type { HookArguments } from '../../core/Hooks';
import { feature, Refusal } from '../../feature';
import { SHORT_ABSENCE_MS } from '../../room/Rooms';
import { LOGIN_SERVER_ID } from '../../room/Seat';

/**
 * A first draft only: the `describeLogin` hook may still change it before it is sent.
 */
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
    headBorderStage: 1,
    bindMobile: record.phone,
    pointTicketCount: wallet.tickets,
  };
}

/** Registration, login and the configuration that comes with it. */
export const login = feature('login', ({ onSession, onPlayer, when, world }) => {
  const { accounts, clock, faults, hooks } = world;
  const gate = new Gate(world);
  // Weak keys let a player's entry go once nothing else holds the player.
  const leftAt = new WeakMap<Player, number>();
  /** A server that starts anew has cut everybody's line at this time. */
  const startedAt = clock.now();
  // Without a noted logout the absence counts from the server's start, so players who reconnect
  // soon after a restart aren't treated as newly come online.
  const hasBeenAway = (player: Player) => clock.now() - (leftAt.get(player) ?? startedAt) > SHORT_ABSENCE_MS;

  function configurationFor(player: Player) {
    const values: HookArguments['configure'][0] = {};
    hooks.emit('configure', values, player);
    // Runs once every `configure` hook has had its turn, so its listeners see the values that the
    // features have set.
    hooks.emit('configured', values, player);
    const asText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));
    return { config: Object.entries(values).map(([key, value]) => ({ key, value: asText(value) })) };
  }

  when('logout', player => leftAt.set(player, clock.now()));

  onSession(CmdCode.LOGINSERVER_REGIST, { request: buildProto.LoginServerRegistReq }, ({ session, request, reply }) => {
    const { szAccounts, szLogonPass, szNickName: nickname, wFaceID: faceId, cbGender: gender } = request;
    // The reply waits for the registration, which may finish later, and isn't sent if that fails.
    return andThen(gate.register(session, szAccounts, szLogonPass, { nickname, faceId, gender }), () => reply());
  });

  onSession(
    CmdCode.LOGINSERVER_LOGIN_BYPHONE,
    { request: buildProto.LoginServerLoginMobileReq, reply: buildProto.LoginServerLoginResp },
    ({ session, request, reply }) => {
      const { szAccounts, szPassword, szMachineID, deviceId, extParams, isReturn, isUnasked } = request;
      if (faults.maintenance) throw new Refusal('服务器维护中，请稍后再试');
      return andThen(gate.authenticate(session, szAccounts, szPassword), player => {
        // The socket may have closed while the password was being checked. Going on would log the
        // player in on a dead session.
        if (!session.isOpen) return;
        const { frozen } = player.record;
        if (frozen) return session.send(LOGINCODE, CmdCode.FROZEN_ALERT, buildProto.HallLoginFrozenResp.encode(frozen));
        if (player.record.mustBindPhone && !player.record.phone)
          throw new Refusal('请先绑定手机', ErrorCode.PHONE_BIND_REQUIRED);
        if (player.record.isLockedToMachine && player.record.machineId !== szMachineID)
          throw new Refusal('该账号已锁定在其他设备。请在原设备上解锁，或联系客服');
        // Must come before `logIn`, which would already have taken the player from the device he
        // is using.
        if (isReturn || isUnasked) accounts.checkReturn(player, deviceId);
        verifyAtLogin(player, extParams, clock.now());
        // Stored only after the lock was compared with the previous machine. Set earlier, the lock
        // would match any device.
        player.record.machineId = szMachineID;
        accounts.logIn(session, player);
        session.deviceId = deviceId;
        if (!isReturn) hooks.emit('newVisit', player);
        // Web requests show this same digest to prove whose they are.
        session.sign = md5(szAccounts + szPassword.toUpperCase());
        // The client reads its switches and the display rate while it handles the reply.
        player.push(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp, configurationFor(player));
        const description = describe(player);
        hooks.emit('describeLogin', description, player);
        reply(description);
        // Comes after the reply, so that what features push here reaches a client that already
        // knows it is logged in.
        hooks.emit('login', player);
        if (hasBeenAway(player)) hooks.emit('comesOnline', player);
      });
    },
  );

  onPlayer(CmdCode.QUERY_CLIENT_NEED, { reply: buildProto.LoginServerClientNeedResp }, ({ player, reply }) =>
    reply(configurationFor(player)),
  );
});

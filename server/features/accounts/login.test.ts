/*
 * Plays whole conversations against a `TestServer`, from registration and login to levels, the
 * bank, the ticket mall and the real-name check. Peers send commands as a client would, and the
 * tests then look at the frames that came back or at the player's record and wallet. Reading with
 * `heard` empties a peer's inbox, so each later look covers only what has arrived since. Time
 * moves only where a test advances the server's clock.
 */
import { describe, expect, it } from 'vitest';
import { experienceAt, levelReward } from '@game/common/data/levels';
import { PropId, score } from '@game/common/data/props';
import { ModuleId, ROOM_KINDS } from '@game/common/data/rooms';
import { FEATURE_SWITCHES } from '@game/common/featureSwitches';
import { READYSUCC } from '@game/common/frame';
import { md5 } from '@game/common/md5';
import { buildProto, CmdCode, ErrorCode } from '@game/common/proto';
import { GUESSES } from '../../accounts/Gate';
import { STARTING_SCORE } from '../../accounts/PlayerRecord';
import { html } from '../../core/WebFile';
import { feature } from '../../feature';
import { TestServer } from '../../testing/TestServer';

describe('logging in', () => {
  it('greets, then sends the configuration before the reply and the room types before the rooms', () => {
    const peer = new TestServer().connect();
    // Taking the greeting out of the inbox leaves only the answers to registration and login for
    // the check below.
    expect(peer.inbox.splice(0).map(frame => frame.cmd)).toEqual([READYSUCC]);
    const order = [
      'LOGINSERVER_REGIST',
      'LOGIN_SERVER_CLIENT_NEED',
      'LOGINSERVER_LOGIN_BYPHONE',
      'GAMEROOMTYPE',
      'GAMEROOMTYPE_LIST',
    ];
    const heard = peer.register('ann').logIn('ann').heard();
    // A set keeps the order of first appearance, so a command heard several times counts where it
    // first came. Other commands are filtered out, and a missing one still fails the comparison.
    expect([...new Set(heard)].filter(name => order.includes(name))).toEqual(order);
  });

  it("sends every switch, the props and the levels, and lets a feature's value win", () => {
    // The `configuration` feature spreads its defaults beneath the values already set, so this 1
    // survives whichever of the two hooks runs first.
    const arena = feature('arena', ({ when }) => when('configure', config => (config.feature_arena = 1)));
    const peer = new TestServer({ extraFeatures: [arena] }).connect().register('ann').logIn('ann');
    const { config } = peer.take(CmdCode.LOGIN_SERVER_CLIENT_NEED, buildProto.LoginServerClientNeedResp);
    const values = Object.fromEntries(config.map(({ key, value }) => [key, value]));
    expect(Object.keys(values)).toEqual(expect.arrayContaining([...FEATURE_SWITCHES]));
    expect(values.feature_arena).toBe('1');
    // Values travel as text: the number 1 arrives as '1', and objects and tables as JSON. Index 1
    // of the level table is level 2.
    expect(JSON.parse(values[`i_${PropId.LOCK}`])).toMatchObject({ id: PropId.LOCK, fullname: '锁定' });
    expect(JSON.parse(values['xp.csv'])[1]).toMatchObject({ level: 2, xp: 100 });
  });

  it('confirms a repeated registration without handing the account over', () => {
    const server = new TestServer();
    server.guest('ann');
    const thief = server.connect().register('ann', 'other');
    // Only the last frame matters here, as the greeting is still in the inbox. The reply looks
    // like a success, yet the first password stays in force, as the refused login shows.
    expect(thief.heard().at(-1)).toBe('LOGINSERVER_REGIST');
    expect(thief.logIn('ann', 'other').heard()).toEqual(['SERVER_ERROR']);
  });

  it('gives guests, who all ask for the same, names of their own, and heads that any guest may put on', () => {
    const server = new TestServer();
    const { accounts } = server.game.world;
    // All 250 ask for the nickname 'NQ', which none of them may end up sharing.
    const guests = Array.from({ length: 250 }, (_, n) => accounts.register(`g${n}`, 'AB', { nickname: 'NQ' }).record);
    expect(guests[0]).toMatchObject({ nickname: '快乐的企鹅', faceId: 1 });
    expect(new Set(guests.map(({ nickname }) => nickname)).size).toBe(guests.length);
    const heads = new Set(guests.map(({ faceId }) => faceId));
    expect(heads.size).toBeGreaterThan(10);
    const peer = server.guest();
    for (const id of heads) peer.send(CmdCode.HEAD_IMAGE_UPDATE, buildProto.HeadImageUpdateReq, { id });
    // A head that was refused would add 'SERVER_ERROR' to this set.
    expect(new Set(peer.heard())).toEqual(new Set(['HEAD_IMAGE_UPDATE']));
  });

  it('stops a guesser for a while, and gives no account the name of a phone number', () => {
    const server = new TestServer();
    const peer = server.connect().register('ann');
    // Wrong guesses use up the allowance, so that even the right password is refused until the
    // clock has moved on by a minute.
    for (let i = 0; i < GUESSES.atOnce; i++) peer.logIn('ann', 'guess');
    expect(peer.logIn('ann').refusal().msg).toContain('频繁');
    server.clock.advance(60_000);
    expect(peer.logIn('ann').heard()).toContain('LOGINSERVER_LOGIN_BYPHONE');
    expect(peer.register('13800138000').heard()).toEqual(['SERVER_ERROR']);
  });

  it('lets web requests be told by their sign or their machine, and answered with a page', () => {
    const site = feature('site', ({ web }) => {
      web('/signed', ({ signer }) => html`<b>${signer().record.account}</b>`);
      web('/unsigned', ({ sender, field }) => ({ account: sender(field('id')).record.account }));
    });
    const server = new TestServer({ extraFeatures: [site] });
    // The angle brackets show that `html` escapes a value put into a page, while the JSON answer
    // carries the name as it is.
    const { id } = server.guest('<ann>').player;
    const ask = (url: string, address?: string) => server.game.handleHttp({ url, address }).body;
    // The sign is built as login builds it: the digest of the account name followed by the
    // password's digest in upper case.
    expect(ask(`/signed?sign=${md5(`<ann>${md5('secret').toUpperCase()}`)}`)).toBe('<b>&lt;ann&gt;</b>');
    expect(ask(`/unsigned?id=${id}`)).toContain('<ann>');
    // These lack a sign, carry a sign made without the password, or name a player from another
    // machine's address.
    for (const refused of [
      ask('/signed'),
      ask(`/signed?sign=${md5('<ann>')}`),
      ask(`/unsigned?id=${id}`, '10.0.0.7'),
    ]) {
      expect(refused).toContain('请先登录');
    }
  });

  it('keeps neither the password nor its digest', () => {
    // Lower case lets the search find the digest even if it had been stored in capitals, the form
    // in which the sign uses it.
    const stored = JSON.stringify(new TestServer().guest().player.record).toLowerCase();
    expect(stored).not.toContain('secret');
    expect(stored).not.toContain(md5('secret'));
  });

  it('logs the older socket out when the account logs in elsewhere', () => {
    const server = new TestServer();
    // Without a name, both calls log in to the same account, so the second takes the player over
    // from the first.
    const [first, second] = [server.guest(), server.guest()];
    expect(first.refusal().errorcode).toBe(ErrorCode.USER_LOGIN_OTHER);
    expect(first.send(CmdCode.QUERY_USER_SCORE).heard()).toEqual([]);
    // The old socket may close long after the takeover. That must not log out the player, who now
    // belongs to the second.
    first.connection.closed();
    expect(second.send(CmdCode.QUERY_USER_SCORE).heard()).toEqual(['QUERY_USER_SCORE']);
  });

  it('refuses a device that comes back by itself after another has logged in, though both name one machine', () => {
    const server = new TestServer();
    const [phone, tablet] = [server.guest(), server.guest()];
    // Clears the notice that the tablet's login caused. Otherwise `refusal` below could read that
    // one and not the answer to the phone's return.
    phone.heard();
    phone.send(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginMobileReq, {
      szAccounts: 'guest',
      szPassword: md5('secret'),
      deviceId: 'phone',
      isReturn: true,
    });
    expect(phone.refusal().errorcode).toBe(ErrorCode.USER_LOGIN_OTHER);
    expect(tablet.send(CmdCode.QUERY_USER_SCORE).heard()).toEqual(['QUERY_USER_SCORE']);
  });

  // The phone sends one command a minute for three minutes. Clock requests count as a page that
  // shows, so the player stays on the phone. Heartbeats alone prove only that the socket lives, so
  // the tablet gets the player.
  it.each([
    ['shows', 'phone', CmdCode.TIME_SYN],
    ['has long been hidden', 'tablet', CmdCode.SERVER_HEART],
  ])('while the phone’s page %s, a tablet that logs in by itself leaves the player on the %s', (_, played, cmd) => {
    const server = new TestServer();
    const phone = server.connect().register('ann').logIn('ann', 'secret', 'phone');
    for (let minute = 0; minute < 3; minute++) {
      server.clock.advance(60_000);
      phone.send(cmd);
    }
    // Being `isUnasked`, this login has to pass `checkReturn` before it may take the player over.
    server.connect().send(CmdCode.LOGINSERVER_LOGIN_BYPHONE, buildProto.LoginServerLoginMobileReq, {
      szAccounts: 'ann',
      szPassword: md5('secret'),
      deviceId: 'tablet',
      isUnasked: true,
    });
    expect(phone.player.session?.deviceId).toBe(played);
  });

  it.each([
    'TICKET_MALL_QUERY_ARR',
    'RED_POINT_QUERY',
    'MODULE_UNLOCK_INFO_QUERY',
    'NEWBIE3_GUIDE_OPEN',
    'NEWBIE3_GUIDE_INFO',
    'NEWBIE2_MODULE_INFO',
    'NEWBIE2_PROPS_INFO',
    'REALNAME_ALERT',
    'OLD_USER_RETURN_OPEN_PAGE',
    'NEW_USER_TREASURE',
    'LOGIN_AWARD',
    'LOGIN_THIN_PACK_INFO',
  ] as const)('answers %s, which the start of play waits for', name => {
    const server = new TestServer();
    // Exactly one frame of the same name must come back, to a request that carries no body.
    expect(server.guest().send(CmdCode[name]).heard()).toEqual([name]);
    expect(server.warnings).toEqual([]);
  });
});

it('brings experience by the minute at a seat, more to a VIP', () => {
  const server = new TestServer();
  const [ann, bob] = ['ann', 'bob'].map(name => server.guest(name).enterRoom());
  const idler = server.guest('idler');
  bob.player.record.vip = 2;
  server.clock.advance(60_000);
  // One minute brings 1 to ann and 3 to bob, whose VIP level is 2. The idler has no seat and gets
  // nothing.
  expect([ann, bob, idler].map(({ player }) => player.record.experience)).toEqual([1, 3, 0]);
  // Ann hears of bob's gain as well as her own.
  expect(ann.takeAll(CmdCode.PUSH_EXP_OTHERPLAYER, buildProto.PushExpResp)).toMatchObject([
    { userID: ann.player.id, experience: 1 },
    { userID: bob.player.id, experience: 3 },
  ]);
});

it('pays every level that is passed, and recommends a room that the player can afford for a while', () => {
  const peer = new TestServer().guest();
  // One gain leads straight from level 1 to 5. Each level on the way has its own push and its own
  // reward, so the wallet holds the starting score plus four rewards.
  peer.player.gainExperience(experienceAt(5));
  const levelUps = peer.takeAll(CmdCode.PUSH_LEVEL_UP, buildProto.PushLevelUpMsg);
  expect(levelUps.map(push => push.newLevel)).toEqual([2, 3, 4, 5]);
  expect(peer.player.wallet.score).toBe(
    [2, 3, 4, 5].reduce((sum, level) => sum + levelReward(level).gold, STARTING_SCORE),
  );
  const recommended = () =>
    peer.send(CmdCode.GAMEROOM_RECOMMEND).take(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp).h5RoomName;
  // The next room would let him in, but he would soon be broke there.
  expect(recommended()).toBe('新手房');
  peer.player.wallet.give(score(100_000));
  expect(recommended()).toBe('百炮房');
  // A player who has chosen a cheaper room isn't led to higher stakes by a task that any room serves.
  peer.enterRoom();
  expect(recommended()).toBe('新手房');
});

it('announces what a level has opened once the player can stay there', () => {
  const peer = new TestServer().guest();
  const { player } = peer;
  const { wallet } = player;
  const announced = () =>
    peer.takeAll(CmdCode.MODULE_UNLOCK_INFO_PUSH, buildProto.ModuleUnlockResp).map(push => push.moduleIdList);
  // Level 15 is high enough for all that follows, but only the module that asks for no money is
  // announced at once. The rooms wait for the wallet.
  player.gainExperience(experienceAt(15));
  expect(announced()).toEqual([[ModuleId.PRIZE]]);
  wallet.give(score(100_000));
  expect(announced()).toEqual([[ModuleId.ROOM_BAI]]);
  wallet.give(score(1_100_000));
  expect(announced()).toEqual([[ModuleId.ROOM_QIAN]]);
  wallet.give({ id: PropId.MATCH_CARD, count: 2 });
  expect(announced()).toEqual([[ModuleId.ROOM_MATCH]]);
  // A further change of the wallet must not repeat an announcement.
  wallet.give(score(1));
  expect(announced()).toEqual([]);
});

it('doesn’t announce a room that it has recommended', () => {
  const server = new TestServer();
  const peer = server.guest();
  const { player } = peer;
  player.gainExperience(experienceAt(10));
  player.wallet.give(score(1_000_000));
  // Reading here drops what the gains above have already caused, so that only the last gift's
  // effects are checked.
  peer.enterRoom(ROOM_KINDS[1].serverId).heard();
  server.clock.advance(200_000);
  player.wallet.give(score(500_000));
  const heard = peer.heard();
  expect(heard).toContain('HIGH_LEVEL_ROOM_RECOMMEND');
  expect(heard).not.toContain('MODULE_UNLOCK_INFO_PUSH');
});

describe('the bank', () => {
  // Each case first saves 500. Taking 300 leaves 200 in the bank and the score 200 below the
  // start. Taking 501 or -1 changes nothing.
  it.each([
    [300, STARTING_SCORE - 200, 200],
    [501, STARTING_SCORE - 500, 500],
    [-1, STARTING_SCORE - 500, 500],
  ])('taking %i of 500 leaves a score of %i and %i in the bank', (lTakeScore, score, insureScore) => {
    const peer = new TestServer().guest();
    peer.send(CmdCode.BANK_SAVE, buildProto.BankSaveScoreReq, { lSaveScore: 500 });
    peer.send(CmdCode.BANK_TAKE, buildProto.BankTakeScoreReq, { lTakeScore });
    expect(peer.send(CmdCode.BANK_QUERY).take(CmdCode.BANK_QUERY, buildProto.BankQueryResp)).toMatchObject({
      score,
      insureScore,
    });
  });
});

describe('the ticket mall', () => {
  // A guest starts with 100 tickets. One SC_60 costs 60 and leaves 40, while two would cost 120
  // and are refused whole. A count of -1 must not turn into a gain of tickets.
  it.each([
    ['SC_60', 1, 40, 60_000],
    ['SC_60', 2, 100, 0],
    ['SC_60', -1, 100, 0],
    ['ticket_60', 1, 100, 0],
    ['nothing', 1, 100, 0],
  ])('%s × %i leaves %i tickets and adds %i', (cid, exchangeCount, tickets, gained) => {
    const peer = new TestServer().guest();
    peer.send(CmdCode.TICKET_MALL_EXCHANGE, buildProto.TicketMallExchangeReq, { cid, exchangeCount });
    expect(peer.heard()).toEqual([gained ? 'TICKET_MALL_EXCHANGE' : 'SERVER_ERROR']);
    expect(peer.player.wallet).toMatchObject({ tickets, score: STARTING_SCORE + gained });
  });
});

it('rewards the real name of an adult once, and only one that is well formed', () => {
  const peer = new TestServer().guest();
  const verify = (idNumber: string) =>
    peer
      .send(CmdCode.REALNAME_AUTH, buildProto.RealNameAuthReq, { realName: '张三', idNumber })
      .take(CmdCode.REALNAME_AUTH, buildProto.RealNameAuthResp);
  const adult = '11010120000101001X';
  // The birth date stands in the seventh to fourteenth digits, so the second number belongs to
  // someone born in 2015. It is accepted as well formed, but bars play and pays nothing. The
  // adult's number still earns the three awards after it, and none when repeated.
  const replies = ['123', '11010120150101001X', adult, adult].map(verify);
  expect(replies.map(({ flag, canGame, authAwards }) => [flag, canGame, authAwards.length])).toEqual([
    [false, 1, 0],
    [true, 0, 0],
    [true, 1, 3],
    [true, 1, 0],
  ]);
});

/*
 * Serves the customer service pages: a static chat page, the contact options, a box for feedback
 * and the switch of the machine lock. To switch the lock, `getCode` texts a code and notes the
 * time, `checkPhone` tells how long to wait before another, and `handleMachine` spends the code.
 * Notes are filed with the player if the request is signed, and in one shared file otherwise.
 */
import { Refusal, feature } from '../../feature';
import { VerificationCodes } from '../../accounts/VerificationCodes';
import { gamePage } from '../../core/gamePage';
import { html } from '../../core/WebFile';

const API = '/index.php/Api';
const CHAT_PAGE = '/service/chat';
const LONGEST_NOTE = 50;
const NOTES_KEPT = 20;
const RESEND_SECONDS = 60;

/**
 * The address already has a query, so whatever the client appends has to continue it.
 */
const CHAT = `${CHAT_PAGE}?desk=1`;
const OFFER = {
  // The phone's number is a setting of the client, "servicePhone". An operator who sets it turns the button on here.
  service_btn_control: { kefu_rukou: '1', online_kefu: '1', phone_kefu: '0', fankui_kefu: '1' },
  live800Url: CHAT,
  kefu_tel: '',
  kefu_wxgzh: '深海捕鱼',
  qq_group: '',
  kefu_qq: '',
};

/**
 * A fact whose name isn't listed here is shown under the name it came with.
 */
const CAPTIONS: Record<string, string> = { game: '游戏', gameID: '玩家ID' };

/** The page's address describes the visitor as "[VIP:2][版本:1.0.0]". */
const factsIn = (visitor: string) =>
  Array.from(visitor.matchAll(/\[(.*?):(.*?)\]/g), ([, name, value]) => `${CAPTIONS[name] ?? name}：${value}`);

/** The customer service: its chat page, the players' notes, and the switch of the machine lock. */
export const service = feature('service', ({ web, when, state, shared, world }) => {
  // A `codeSentAt` of 0 lies so far in the past that a player who never asked for a code has no
  // wait.
  const fileOf = state(() => ({ codeSentAt: 0, notes: [] as string[] }));
  /** Notes from players who can't log in. */
  const unsigned = shared(() => ({ notes: [] as string[] }));
  // These codes are separate from those in `world.codes`, so a code sent for another purpose can't
  // switch the lock.
  const codes = new VerificationCodes(world);

  when('configure', config => (config.LIVE800URL = CHAT));

  web(CHAT_PAGE, ({ field }) =>
    gamePage(
      html`<style>
          main {
            display: grid;
            grid-template-columns: auto 1fr;
            gap: 0.6em 0.8em;
            width: min(100%, 28em);
          }
          .name {
            grid-row: span 2;
            width: 2.9em;
            height: 2.9em;
            border: 2px solid #0b3a78;
            border-radius: 50%;
            color: #fff;
            background: linear-gradient(#63c6ff, #1c6fc8);
            line-height: 2.7em;
            text-align: center;
          }
          .card {
            justify-self: start;
            padding: 0.4em 0.9em;
            border-top-left-radius: 0.2em;
          }
          ul {
            display: flex;
            flex-wrap: wrap;
            gap: 0.3em 1.2em;
            margin: 0;
            padding: 0;
            list-style: none;
          }
        </style>
        <main>
          <div class="name">客服</div>
          <div class="card">
            您好，这里是演示服务器的客服页面。<br />这里没有人工客服，有意见或建议，请使用“意见反馈”。
          </div>
          <div class="card">
            客服会看到的资料：
            <ul>
              ${factsIn(field('enterurl')).map(fact => html`<li>${fact}</li>`)}
            </ul>
          </div>
        </main>`,
    ),
  );

  web(`${API}/MpServiceFeedback/getShow.php`, ({ field, signer }) => {
    // The login scene asks, too, before there is a player.
    const isLocked = field('sign') !== '' && field('userid') !== '' && signer().record.isLockedToMachine;
    // The flag is a string, like the switches in `OFFER`. Without a signature or user id it is
    // '0'.
    return { status: 'success', data: { ...OFFER, moormachine: isLocked ? '1' : '0' } };
  });

  web(`${API}/MpServiceFeedback/checkPhone.php`, ({ signer }) => {
    const player = signer();
    // Whole seconds since the last code. After 25 seconds `expire` is 60 - 25 = 35, and from 60
    // seconds on it stays at 0.
    const waited = Math.floor((world.clock.now() - fileOf(player).codeSentAt) / 1000);
    // Covers the fourth to seventh digits, so 13800000000 becomes 138****0000. An empty number has
    // nothing to match and stays empty.
    return {
      bindPhone: player.record.phone.replace(/(?<=^.{3}).{4}/, '****'),
      expire: Math.max(0, RESEND_SECONDS - waited),
    };
  });

  web(`${API}/MpServiceFeedback/getCode.php`, ({ signer }) => {
    const player = signer();
    if (!player.record.phone) throw new Refusal('请先绑定手机');
    // The time is noted after sending, so if `send` throws, no wait begins.
    codes.send(player.record.phone);
    fileOf(player).codeSentAt = world.clock.now();
    return { status: 'success', msg: '验证码已发送' };
  });

  web(`${API}/MpServiceFeedback/handleMachine.php`, ({ field, signer }) => {
    const { record } = signer();
    // A player who sends a used code again has lost the answer. The lock is switched already.
    if (!codes.isSpent(record.phone, field('code'))) {
      // Redeeming must come first. A wrong code then ends the request before the lock changes.
      codes.redeem(record.phone, field('code'));
      record.isLockedToMachine = !record.isLockedToMachine;
    }
    // The message is read from the lock's present state, so a repeated request hears the same
    // outcome as the first.
    return { status: 'success', msg: record.isLockedToMachine ? '锁定成功' : '解锁成功' };
  });

  web(`${API}/ServiceFeedback/getPlayerNote.php`, ({ field, signer }) => {
    // Requests without a signature share a single file, so its limit on notes holds for all of
    // them together.
    const file = field('sign') ? fileOf(signer()) : unsigned();
    // Cuts the note to 50 characters and keeps the newest 20 notes. The 21st pushes out the
    // oldest.
    file.notes = [...file.notes, field('note').slice(0, LONGEST_NOTE)].slice(-NOTES_KEPT);
    return { status: 'success', msg: '提交成功，感谢您的反馈' };
  });
});

import { Refusal, feature } from '../../feature';
import { VerificationCodes } from '../../accounts/VerificationCodes';
import { html } from '../../core/WebFile';

const API = '/index.php/Api';
const CHAT_PAGE = '/service/chat';
const LONGEST_NOTE = 50;
const NOTES_KEPT = 20;
const RESEND_SECONDS = 60;

const OFFER = {
  service_btn_control: { kefu_rukou: '1', online_kefu: '1', phone_kefu: '1', fankui_kefu: '1' },
  kefu_tel: '400-0000000',
  kefu_wxgzh: '深海捕鱼',
  qq_group: '',
  kefu_qq: '',
};

/** The page is told who is asking as "[VIP:2][版本:1.0.0]". */
const factsIn = (visitor: string) => Array.from(visitor.matchAll(/\[(.*?)\]/g), ([, fact]) => fact.replace(':', '：'));

/** The customer service: its chat page, the players' notes, and the switch of the machine lock. */
export const service = feature('service', ({ web, when, state, world }) => {
  const fileOf = state(() => ({ codeSentAt: 0, notes: [] as string[] }));
  const codes = new VerificationCodes(world);

  when('configure', config => (config.LIVE800URL = `${CHAT_PAGE}?desk=1`));

  web(
    CHAT_PAGE,
    ({ field }) =>
      html`<!doctype html><meta charset="utf-8" />
        <body style="font: 16px/1.6 sans-serif; color: #6b3d14; background: #fff5dc; padding: 0 1em">
          <h3>您好，这里是演示服务器的客服页面</h3>
          <p>这里没有人工客服。有意见或建议，请使用“意见反馈”。</p>
          <p>客服会看到的资料：</p>
          <ul style="color: #a67c45; columns: 2">
            ${factsIn(field('enterurl')).map(fact => html`<li>${fact}</li>`)}
          </ul>
        </body>`,
  );

  web(`${API}/MpServiceFeedback/getShow.php`, ({ field, signer }) => {
    // The login scene asks too, for nobody.
    const isLocked = field('sign') !== '' && field('userid') !== '' && signer().record.isLockedToMachine;
    return { status: 'success', data: { ...OFFER, moormachine: isLocked ? '1' : '0' } };
  });

  web(`${API}/MpServiceFeedback/checkPhone.php`, ({ signer }) => {
    const player = signer();
    const waited = Math.floor((world.clock.now() - fileOf(player).codeSentAt) / 1000);
    return {
      bindPhone: player.record.phone.replace(/(?<=^.{3}).{4}/, '****'),
      expire: Math.max(0, RESEND_SECONDS - waited),
    };
  });

  web(`${API}/MpServiceFeedback/getCode.php`, ({ signer }) => {
    const player = signer();
    if (!player.record.phone) throw new Refusal('请先绑定手机');
    codes.send(player.record.phone);
    fileOf(player).codeSentAt = world.clock.now();
    return { status: 'success', msg: '验证码已发送' };
  });

  web(`${API}/MpServiceFeedback/handleMachine.php`, ({ field, signer }) => {
    const { record } = signer();
    codes.redeem(record.phone, field('code'));
    record.isLockedToMachine = !record.isLockedToMachine;
    return { status: 'success', msg: record.isLockedToMachine ? '锁定成功' : '解锁成功' };
  });

  web(`${API}/ServiceFeedback/getPlayerNote.php`, ({ field, signer }) => {
    const file = fileOf(signer());
    file.notes = [...file.notes, field('note').slice(0, LONGEST_NOTE)].slice(-NOTES_KEPT);
    return { status: 'success', msg: '提交成功，感谢您的反馈' };
  });
});

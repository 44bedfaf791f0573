import { score } from '@game/common/data/props';
import type { Player } from '../../accounts/Player';
import { STAND_IN_KEYS } from '../../accounts/standInKeys';
import { md5 } from '@game/common/md5';
import { Refusal, feature } from '../../feature';
import { html } from '../../core/WebFile';

const PAGE = '/index.php/Api/Survey/index';
const ANSWERS = ['捕获大鱼', '各种活动', '收集炮台', '冲击排行'];
const AWARD = score(10_000);

/** A questionnaire on the web site. Its award goes by mail, and its icon goes once it is answered. */
export const survey = feature('survey', ({ web, state, activity, world }) => {
  const sheetOf = state(() => ({ answer: '' }));
  activity({ type: 214, name: '有奖问卷', side: 'right', centre: true, isFor: player => !sheetOf(player).answer });

  function file(player: Player, answer: string): void {
    const sheet = sheetOf(player);
    if (!sheet.answer)
      world.post.send(player, { title: '问卷奖励', content: ['感谢您参与问卷调查！'], awards: [AWARD] });
    sheet.answer = answer;
  }

  web(PAGE, ({ field, sender }) => {
    const [userId, sign, answer] = ['userid', 'sign', 'answer'].map(field);
    if (sign !== md5(userId + STAND_IN_KEYS.surveySalt)) throw new Refusal('签名错误');
    const isAnswered = ANSWERS.includes(answer);
    if (isAnswered) file(sender(userId), answer);
    const question = html`<form>
      <h3>您最喜欢游戏的哪一部分？</h3>
      <input type="hidden" name="userid" value="${userId}" /><input type="hidden" name="sign" value="${sign}" />
      ${ANSWERS.map(
        text =>
          html`<p>
            <label><input type="radio" name="answer" value="${text}" required /> ${text}</label>
          </p>`,
      )}
      <button>提交</button>
    </form>`;
    const thanks = html`<h3>感谢参与，奖励已发到您的邮箱</h3>
      <button onclick="parent.postMessage('item:shop', '*')">返回游戏</button>`;
    return html`<!doctype html><meta charset="utf-8" />
      <body style="font: 16px/1.2 sans-serif; color: #6b3d14; background: #fff5dc; text-align: center">
        ${isAnswered ? thanks : question}
      </body>`;
  });
});

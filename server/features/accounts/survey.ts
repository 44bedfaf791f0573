/*
 * Shows a one-question survey as a web page and mails an award for the first answer. The same
 * address serves the form and receives it: a request with a listed answer is filed and gets the
 * thanks page, and any other gets the question. The stored answer controls both the award and the
 * activity's icon, which is shown only while the answer is empty.
 */
import { score } from '@game/common/data/props';
import type { Player } from '../../accounts/Player';
import { STAND_IN_KEYS } from '../../accounts/standInKeys';
import { md5 } from '@game/common/md5';
import { Refusal, feature } from '../../feature';
import { gamePage } from '../../core/gamePage';
import { html } from '../../core/WebFile';

const PAGE = '/index.php/Api/Survey/index';
/**
 * These texts are both the labels and the submitted values, so a page opened before a rewording
 * would send an answer that is no longer accepted.
 */
const ANSWERS = ['捕获大鱼', '各种活动', '收集炮台', '冲击排行'];
const AWARD = score(10_000);

/** A questionnaire on the web site. Its award goes by mail, and its icon goes once it is answered. */
export const survey = feature('survey', ({ web, state, activity, world }) => {
  // An empty answer means that the player hasn't taken part yet.
  const sheetOf = state(() => ({ answer: '' }));
  activity({ type: 214, name: '有奖问卷', side: 'right', centre: true, isFor: player => !sheetOf(player).answer });

  function file(player: Player, answer: string): void {
    const sheet = sheetOf(player);
    // The award depends on the earlier answer, so this test must come before the new one is
    // stored. Sending the form again replaces the answer without a second mail.
    if (!sheet.answer)
      world.post.send(player, { title: '问卷奖励', content: ['感谢您参与问卷调查！'], awards: [AWARD] });
    sheet.answer = answer;
  }

  web(PAGE, ({ field, sender }) => {
    const [userId, sign, answer] = ['userid', 'sign', 'answer'].map(field);
    // The signature covers the user id, so changing the id alone makes the request fail. This runs
    // before anything is filed.
    if (sign !== md5(userId + STAND_IN_KEYS.surveySalt)) throw new Refusal('签名错误');
    // An unlisted or absent answer isn't an error. The visitor sees the question, which is also
    // how the page first opens.
    const isAnswered = ANSWERS.includes(answer);
    // The player is looked up only when there is an answer to file. Showing the question needs no
    // more than the id and its signature.
    if (isAnswered) file(sender(userId), answer);
    // The form carries the id and signature in hidden fields, because the POST has to pass the
    // same check as the first request.
    const question = html`<style>
        form {
          display: contents;
        }
        .answers {
          display: grid;
          grid-template-columns: 1fr 1fr;
          gap: 0.6em;
          width: min(100%, 24em);
        }
        label {
          display: flex;
          align-items: center;
          gap: 0.6em;
          padding: 0.5em 0.9em;
          font-size: 1.15em;
          cursor: pointer;
        }
        [type='radio'] {
          width: 1.2em;
          height: 1.2em;
          margin: 0;
          border: 2px solid #c79a55;
          border-radius: 50%;
          background: #fffdf4;
          appearance: none;
        }
        :checked {
          border-color: #0e5a22;
          background: radial-gradient(#2ba644 45%, #fffdf4 50%);
        }
        label:has(:checked) {
          border-color: #a85a08;
          background: linear-gradient(#ffe680, #f7a01c);
        }
      </style>
      <form method="post">
        <h1>您最喜欢游戏的哪一部分？</h1>
        <input type="hidden" name="userid" value="${userId}" /><input type="hidden" name="sign" value="${sign}" />
        <div class="answers">
          ${ANSWERS.map(
            text =>
              html`<label class="card"><input type="radio" name="answer" value="${text}" required /> ${text}</label>`,
          )}
        </div>
        <button>提交</button>
      </form>`;
    // The button sends a message to the surrounding window, so it relies on the page being shown
    // in a frame.
    const thanks = html`<style>
        .tick {
          width: 4.4em;
          height: 4.4em;
          border: 0.25em solid #ffe680;
          border-radius: 50%;
          background: linear-gradient(#8be95a, #2ba644);
          box-shadow: 0 0 0 0.12em #a85a08;
        }
        .tick::after {
          display: block;
          width: 1.1em;
          height: 2.1em;
          margin: 0.55em auto;
          border: solid #fff;
          border-width: 0 0.42em 0.42em 0;
          content: '';
          transform: rotate(42deg);
        }
      </style>
      <div class="tick"></div>
      <h1>感谢您的参与！</h1>
      <div>奖励已发到您的邮箱</div>
      <button onclick="parent.postMessage('item:shop', '*')">返回游戏</button>`;
    return gamePage(isAnswered ? thanks : question);
  });
});

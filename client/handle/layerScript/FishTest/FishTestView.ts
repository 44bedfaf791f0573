/*
 * Runs the week's quiz from the server's main page: the page brings the question, the score and
 * the state, and each answer is followed by a request for the next page. Two flags guard the
 * answers: one is set by the start button, the other holds from an answer until a page arrives.
 * The wheel's page is asked for along with it, because the number of turns left decides whether a
 * finished quiz offers the way to the wheel. After the last answer the result is shown first, and
 * the pages are asked for once it closes.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { addZeor } from '@game/client/util/math/amounts';
import { ask, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { QUIZ_LETTERS, QuizState } from '@game/common/data/centre';
import { buildProto, CmdCode } from '@game/common/proto';
import type {
  WeekQuizAnswerResp,
  WeekQuizLotRecordResp,
  WeekQuizLotteryPageResp,
  WeekQuizMainPageResp,
} from '@game/common/proto';
import { act, bind, Button, type ClickEvent, Label, Node, RichText } from '@game/engine';

/**
 * The parameter of the start button; any other value makes `clickBtnsCb` ask for the records.
 */
const START = '1';
const FADE_SECONDS = 1;
/** The wheel's first, since the quiz's shows the way to it. */
const PAGES = [CmdCode.WEEK_QUIZ_LOTTERY_PAGE, CmdCode.WEEK_QUIZ_MAIN_PAGE];

/** The child of `btns` that shows once there is nothing to answer. */
const CLOSED_BUTTONS: Partial<Record<number, string>> = {
  [QuizState.PASSED]: 'over',
  [QuizState.FAILED]: 'over',
  [QuizState.ENDED]: 'end',
};

/**
 * From one day on the minutes are dropped: 90,061 s gives 1 day and 25 % 24 = 1 hour. Under a day
 * it shows hours and minutes, so 59 s reads as zero of both, and only 0 or less as ended.
 */
export function timeLeftText(seconds: number): string {
  if (seconds <= 0) return '已结束';
  const [days, hours, minutes] = [seconds / 86_400, (seconds / 3600) % 24, (seconds / 60) % 60].map(Math.floor);
  return days > 0 ? `${addZeor(days)}天${addZeor(hours)}小时` : `${addZeor(hours)}小时${addZeor(minutes)}分钟`;
}

/** The week's quiz: one question after another, each with four answers. */
export class FishTestView extends WebsocketComponent {
  rule = bind(RichText);
  actTime = bind(Label);
  porDesc = bind(Label);
  queIndex = bind(Label);
  queDesc = bind(Label);
  options = bind(Node);
  btns = bind(Node);
  _awardRecord: WeekQuizLotRecordResp | null = null;

  private _data?: WeekQuizMainPageResp;
  /** The player has pressed start. */
  private _questingState = false;
  /** The question in sight has been answered. */
  private _isQuesting = false;
  /** Turns of the wheel that wait for the player, also from earlier weeks. */
  private draws = 0;

  set ActRule(text: string) {
    this.rule.string = GameUtil.onGetRichText(text);
  }

  set PorDesc(text: string) {
    this.porDesc.string = text;
  }

  set ActTime(seconds: number) {
    this.actTime.string = timeLeftText(seconds);
  }

  override onLoad(): void {
    this.listen(CmdCode.WEEK_QUIZ_MAIN_PAGE, buildProto.WeekQuizMainPageResp, this.initView);
    this.listen(CmdCode.WEEK_QUIZ_LOTTERY_PAGE, buildProto.WeekQuizLotteryPageResp, this.showWayToWheel);
    this.listen(CmdCode.WEEK_QUIZ_RECORD, buildProto.WeekQuizLotRecordResp, record => (this._awardRecord = record));
    // The handler is given by its name, so renaming `clickAnswerCb` means changing this string
    // too. Each button hands over its own letter, which arrives there as `ra`.
    this.options.children.forEach((option, index) =>
      GameUtil.setButtonClickEvent<FishTestView>(option.component(Button), this, 'clickAnswerCb', QUIZ_LETTERS[index]),
    );
    ask(...PAGES);
  }

  clickBtnsCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button !== START) return ask(CmdCode.WEEK_QUIZ_RECORD);
    if (!this._data) return;
    if (this._data.leftSeconds <= 0) return tell('活动已结束');
    // Pressing start sends nothing. It lets answers through and, while the quiz is open, hides the
    // buttons.
    this._questingState = true;
    this.setQuestBtn(this._data.state);
  }

  async clickAnswerCb(_event: unknown, ra: string): Promise<void> {
    if (!this._questingState || this._isQuesting) return;
    // Set before the wait, so that a second tap during the request is dropped. `initView` clears
    // it with the next page.
    this._isQuesting = true;
    const verdict = await this.askLoginData(
      CmdCode.WEEK_QUIZ_ANSWER,
      buildProto.WeekQuizAnswerResp,
      buildProto.WeekQuizAnswerReq,
      { ra },
    );
    if (verdict) this.showAnswerBtn(verdict, ra);
    // The last answer waits for the player to close the result. Any other fades the question out,
    // and the next page fades the new one in.
    if (verdict?.over) await this.showResult(verdict);
    else if (verdict) await this.queDesc.node.perform(act.fadeOut(FADE_SECONDS));
    // Also without a verdict: the answer may have counted, and the page releases the buttons.
    if (this.isValid) ask(...PAGES);
  }

  clickLottly({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(ViewConstantVals.FISH_TEST_LOTTLY);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private initView(data: WeekQuizMainPageResp): void {
    if (!this._data) this.initRule(data);
    this._data = data;
    // Every page releases the answers, including one that brings the same question again after a
    // refusal.
    this._isQuesting = false;
    this.ActTime = data.leftSeconds;
    this.initQuestion(data);
    this.setQuestBtn(data.state);
    this.resetAnswerBtn(data);
    this.setAnswerBtnState(!CLOSED_BUTTONS[data.state]);
    // A page can arrive while the fade-out still runs. Without the stop, that fade would work
    // against the fade-in, which is needed only if the text isn't fully opaque.
    this.queDesc.node.stopAllActions();
    if (this.queDesc.node.opacity < 255) this.queDesc.node.run(act.fadeIn(FADE_SECONDS));
  }

  private showWayToWheel({ count }: WeekQuizLotteryPageResp): void {
    this.draws = count;
    // If the wheel's page comes first, the count just waits in `draws` until `initView` sets the
    // buttons. If it comes second, they are set again here.
    if (this._data) this.setQuestBtn(this._data.state);
  }

  private initRule({ rule }: WeekQuizMainPageResp): void {
    this.ActRule = rule;
  }

  private initQuestion({ que, bingo, total }: WeekQuizMainPageResp): void {
    this.queIndex.string = `第${que?.index ?? 1}题`;
    this.queDesc.string = que?.desc ?? '';
    this.PorDesc = `${bingo}/ ${total}`;
  }

  /**
   * An open quiz under way shows none of the buttons. A passed or failed one shows `lottery` with
   * 2 turns left and `over` with 0; an ended one shows `end` whatever is left.
   */
  private setQuestBtn(state: number): void {
    const isUnderWay = state === QuizState.OPEN && this._questingState;
    const button = CLOSED_BUTTONS[state] ?? 'start';
    if (isUnderWay) showOnly(this.btns);
    else showOnly(this.btns, button === 'over' && this.draws > 0 ? 'lottery' : button);
  }

  private resetAnswerBtn({ que }: WeekQuizMainPageResp): void {
    // Without a question the four texts are blanked, so no answers of an earlier one stay in
    // sight.
    const answers = que ? [que.a1, que.a2, que.a3, que.a4] : [];
    this.options.children.forEach((option, index) => {
      showOnly(option.get('state'));
      option.get('index', Label).string = QUIZ_LETTERS[index];
      option.get('answer', Label).string = answers[index] ?? '';
    });
  }

  private setAnswerBtnState(isOn: boolean): void {
    for (const option of this.options.children) option.component(Button).interactable = isOn;
  }

  /**
   * The right letter is marked in either case; the error mark goes on the chosen one only if `rf`
   * is 0.
   */
  private showAnswerBtn({ ra, rf }: WeekQuizAnswerResp, chosen: string): void {
    this.options.children.forEach((option, index) => {
      option.get('state/yes').active = QUIZ_LETTERS[index] === ra;
      option.get('state/error').active = QUIZ_LETTERS[index] === chosen && rf === 0;
    });
  }

  /** Ends when the player has closed the result. */
  private showResult({ rf }: WeekQuizAnswerResp): Promise<unknown> {
    const { bingo = 0, total = 0 } = this._data ?? {};
    // The kept page is older than the last answer, so that answer is added here. With 4 right out
    // of 5 before it, a right one gives 4 + 1 = 5 and passes; with 3 before it, 4 falls short and
    // 0 is handed over.
    return PopLayerManger.popView(ViewConstantVals.FISH_TEST_RESULT, Number(rf !== 0 && bingo + 1 === total));
  }
}

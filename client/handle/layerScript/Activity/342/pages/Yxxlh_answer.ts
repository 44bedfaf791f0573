/*
 * Asks for the riddle of one lantern on loading and redraws at each reply. An answer or a bought
 * try runs as a turn, after which the riddle is asked for again, so marks and status come from the
 * server and aren't worked out here. The last riddle is kept because its status decides which
 * presses count.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { RiddleState } from '@game/common/data/activity342';
import { buildProto, CmdCode, type XiLeHuiQuestionPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, events, Label, Node, Prefab } from '@game/engine';
import { REQUEST_XLH_MAIN_VIEW, YXXLH_ANSWER_STATE } from '../Activity_342_data';
import { Operation, operation } from '../operations';
import { fillCells } from './fillCells';
import { showOnly } from '@game/client/util/Components/showOnly';

const RIGHT = 1;

/** A lantern's riddle with its answers. After a wrong one, a new try can be bought. */
export class Yxxlh_answer extends WebsocketComponent {
  questionContent = bind(Label);
  rightAward = bind(Node);
  randomAward = bind(Node);
  awardItem = bind(Prefab);
  result = bind(Node);
  resetAward = bind(AwardIconComponent);
  resetAnswerStateNode = bind(Node);

  private _data?: XiLeHuiQuestionPage;

  /**
   * The pop-up's data is the lantern's id, which askRiddle sends.
   */
  private get view() {
    return PopDataLayer.of(this, ViewConstantVals.ACTIVITY_342_ANSWER);
  }

  override onLoad(): void {
    this.listen(CmdCode.XI_LE_HUI_QUESTION_PAGE, buildProto.XiLeHuiQuestionPage, riddle => {
      this._data = riddle;
      this.initView(riddle);
      events.emit(REQUEST_XLH_MAIN_VIEW);
    });
    this.askRiddle();
  }

  clickAnswerCb(_event: ClickEvent, answerId: string): void {
    // Undefined until the first riddle has come, so early presses match neither state and are
    // dropped.
    const status = this._data?.status;
    if (status === RiddleState.OPEN || status === RiddleState.OPEN_AGAIN)
      this.operate(Operation.ANSWER, Number(answerId));
  }

  clickResetAnserCb(): void {
    // A try is sold only after a wrong answer; in other states the press sends nothing.
    if (this._data?.status === RiddleState.FAILED) this.operate(Operation.BUY_TRY);
  }

  clickCloseCb(): void {
    this.view.close();
  }

  private askRiddle(): void {
    this.sendLoginMsg(CmdCode.XI_LE_HUI_QUESTION_PAGE, buildProto.XiLeHuiQuestionReq, { lanternId: this.view.data });
  }

  /**
   * For a bought try answerId stays undefined, and operation sends its default 0.
   */
  private operate(type: number, answerId?: number): void {
    // An answer whose reply is lost may have been the right one.
    let maySolve = true;
    void playTurn(this, operation(type, answerId), {
      // Runs only when a reply has come. A wrong answer or a bought try turns the flag off;
      // without a reply it stays true.
      show: ({ optType, returnVal }) => (maySolve = optType === Operation.ANSWER && returnVal === RIGHT),
      refresh: () => {
        // The lantern page changes only with a solved riddle, so it is spared this request
        // otherwise.
        if (maySolve) this.sendLoginMsg(CmdCode.XI_LE_HUI_DENG_MI_PAGE);
        this.askRiddle();
      },
    });
  }

  private initView({ question, awards, probAwards, answerList, reAnswerCost, status }: XiLeHuiQuestionPage): void {
    this.questionContent.string = question;
    fillCells(this.rightAward, this.awardItem, awards);
    fillCells(this.randomAward, this.awardItem, probAwards);
    // Answers beyond the slots are cut off: with four slots a fifth would find no node.
    answerList.slice(0, this.result.children.length).forEach(({ answerId, answer, status: mark }, index) => {
      const slot = this.result.children[index];
      slot.get('name', Label).string = answer;
      slot.get('error').active = mark === YXXLH_ANSWER_STATE.ERROR;
      slot.get('right').active = mark === YXXLH_ANSWER_STATE.RIGHT;
      // The button carries the answer's id, not its slot, so the order of the answers is free. It
      // travels as a string and clickAnswerCb turns it back.
      GameUtil.setButtonClickEvent<Yxxlh_answer>(slot.component(Button), this, 'clickAnswerCb', `${answerId}`);
    });
    // Without a price the list is empty, and id and count are passed as undefined.
    const price = reAnswerCost.at(0);
    this.resetAward.setIconCustomCountPrefix(price?.id, price?.count, { prefix: 'x' });
    // The child named 'answer' is the face for a failed try; other states show 'un_answer'.
    showOnly(this.resetAnswerStateNode, status === RiddleState.FAILED ? 'answer' : 'un_answer');
  }
}

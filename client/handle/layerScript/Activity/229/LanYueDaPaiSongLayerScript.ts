/*
 * Shows the giveaway's page and its task rows, one tag at a time. `start` registers the reply
 * handler before it asks for the page, and `show` keeps the reply in `page`, from which `showTag`
 * builds the rows. A row's submit comes back through the callback it was given into `submit`,
 * whose refresh asks for the page again, so new figures reach the screen by way of `show`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, tell } from '@game/client/util/shorthands';
import { sizedRichText } from '@game/client/util/sizedRichText';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type DaiPaiSongPageInfoResp, type DaiPaiSongSubmitTaskResp } from '@game/common/proto';
import { bind, bindAll, Button, Label, Node, Prefab, RichText, ScrollView } from '@game/engine';
import { addRow } from '../centre/addRow';
import { NQDPSTaskItemScript } from './NQDPSTaskItemScript';

const ACCEPTED = 1;
const TITLE_INK = { plain: 0x853d10, chosen: 0xffff00 };

/**
 * Drops an award of zero, and gives no award at all for a refused submit: success 1 with score 500
 * and greenDiamond 0 leaves the SCORE entry alone.
 */
const awardsOf = ({ success, score, greenDiamond }: DaiPaiSongSubmitTaskResp) =>
  [
    { id: PropId.SCORE, count: score },
    { id: PropId.DIAMOND, count: greenDiamond },
  ].filter(({ count }) => success === ACCEPTED && count > 0);

/** The big giveaway: tasks under tags, each submitted for beans or diamonds. */
export class LanYueDaPaiSongLayerScript extends WebsocketComponent {
  timeLab = bind(Label);
  taskCnt = bind(Label);
  scoreLab = bind(Label);
  playerCnt = bind(Label);
  taskTitleBtnArr = bindAll(Button);
  taskScroll = bind(ScrollView);
  taskLay = bind(Node);
  taskItemPre = bind(Prefab);
  ruleNode = bind(Node);
  ruleRich = bind(RichText);

  private page?: DaiPaiSongPageInfoResp;
  private currentTag = 0;

  override start(): void {
    this.listen(CmdCode.DAPAISONG_PAGE_INFO, buildProto.DaiPaiSongPageInfoResp, this.show);
    ask(CmdCode.DAPAISONG_PAGE_INFO);
  }

  onClickTaskTitleBtn(_event: unknown, tag: string): void {
    this.showTag(Number(tag));
    this.taskScroll.scrollToLeft();
  }

  onClickRule(): void {
    this.ruleNode.active = true;
  }

  onClickRuleClose(): void {
    this.ruleNode.active = false;
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private show(page: DaiPaiSongPageInfoResp): void {
    this.page = page;
    this.timeLab.string = page.timeStr;
    this.taskCnt.string = `${page.leftCount}`;
    this.scoreLab.string = `${page.userPoint}`;
    this.playerCnt.string = `${page.userCount}`;
    this.ruleRich.string = sizedRichText(page.playRule);
    // Keeps the player on the tag they had chosen, as `show` runs again after each refresh.
    this.showTag(this.currentTag);
  }

  private showTag(tag: number): void {
    // A tag can be clicked before the first reply. The empty defaults then give blank titles and
    // no rows, and the remembered tag is used once the page arrives.
    const { tagList = [], roomJmp = 0 } = this.page ?? {};
    this.currentTag = tag;
    this.taskTitleBtnArr.forEach((button, index) => {
      const title = button.node.get('titleLab', Label);
      // The chosen tag's button is disabled until another tag is chosen.
      button.interactable = index !== tag;
      title.string = tagList.at(index)?.tagName ?? '';
      title.node.color = index === tag ? TITLE_INK.chosen : TITLE_INK.plain;
    });
    // Rows are built anew each time, so without this a refresh would add the same tasks a second
    // time.
    this.taskLay.destroyAllChildren();
    for (const task of tagList.at(tag)?.taskList ?? [])
      addRow(this.taskLay, this.taskItemPre, NQDPSTaskItemScript).show(task, roomJmp, () => this.submit(task.taskId));
  }

  private submit(taskId: number): void {
    void playTurn(
      this,
      request(
        CmdCode.DAPAISONG_SUBMIT_TASK,
        buildProto.DaiPaiSongSubmitTaskResp,
        buildProto.DaiPaiSongSubmitTaskReq,
        { taskId },
        { awardsOf },
      ),
      {
        // The `||` skips the message when the submit is accepted, so the server's reason is shown
        // for a refusal only.
        show: ({ success, reason }) => success === ACCEPTED || tell(reason),
        present: GameUtil.GetReward,
        // Counts and points belong to the server, so they are asked for again and not worked out
        // here.
        refresh: () => {
          ask(CmdCode.DAPAISONG_PAGE_INFO);
          GameUtil.sendNewRedPointReq(229);
        },
      },
    );
  }
}

/*
 * Runs the tabs of an edition's stages and hands the chosen stage to `WorshipStage`. A page reply
 * reaches `initMainView`, which selects a tab through `clickLvCb`. That asks for the stage's
 * details, and their reply fills `levelView`. `WorshipStage` asks for the page again after a
 * claim, so the same path redraws everything. Outside a room nothing is asked, and the view closes
 * with an offer to go to one.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals, GoToRoomId } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { closeViews, isInRoom } from '@game/client/util/shorthands';
import { FinalState, StageMark } from '@game/common/data/worship';
import { buildProto, type ChallengePageResp } from '@game/common/proto';
import { bind, bindOptional, events, Node, Toggle } from '@game/engine';
import type { Edition } from './Edition';
import { WorshipStage } from './WorshipStage';

/** The six stages of an edition, with the awards for passing all. It talks to the room's server. */
export abstract class WorshipLevel extends WebsocketComponent {
  /** Its children are toggles, each with its "name". */
  tagList = bind(Node);
  passAward = bind(Node);
  levelView = bind(WorshipStage);
  finalAwardBtn = bindOptional(TaskStateButton);

  protected abstract readonly edition: Edition;
  /**
   * Counted from 1, as the server counts, while tabs are counted from 0.
   */
  private shownStage = 1;
  /** The player's own stage. When he has passed it, the next one comes to the front. */
  private currentStage?: number;

  override onLoad(): void {
    const { page, info } = this.edition.commands;
    this.listen(page, buildProto.ChallengePageResp, this.initMainView);
    this.listen(info, buildProto.ChallengeInfoResp, stage => this.levelView.initView(stage));
    // Sent after both listeners are in place, so that the reply finds them.
    if (isInRoom()) this.sendGameMsg(page);
  }

  override start(): void {
    if (isInRoom()) return;
    this.onClickClose();
    void ResourceLoadUtil.openTipsTwo({
      str: '闯关在渔场内进行，现在就去捕鱼吗？',
      okCall: () => GameUtil.gotoRoom(GoToRoomId.SUITABLE),
    });
  }

  clickLvCb(_event: unknown, index: number | string): void {
    // An edition without `tabColours` leaves both undefined, and the names keep their colours.
    const [chosenColour, otherColour] = this.edition.tabColours ?? [];
    this.tagList.children.forEach((tab, place) => {
      // The index comes as a string from a button and as a number from `initMainView`, hence
      // `Number`.
      const isChosen = place === Number(index);
      tab.component(Toggle).isChecked = isChosen;
      if (chosenColour && otherColour) tab.get('name').color = isChosen ? chosenColour : otherColour;
    });
    this.shownStage = Number(index) + 1;
    this.askStage();
  }

  onClickGetFinalAward(): void {
    const claim = request(this.edition.commands.final!, buildProto.FinalAwardResp, null, undefined, {
      onGameChannel: true,
    });
    void playTurn(this, claim, {
      present: awards => {
        GameUtil.showAward(awards);
        this.onCleared();
      },
      // An answered claim needs nothing more here. Without an answer the page is asked for, to
      // learn what became of the claim.
      refresh: wasAnswered => wasAnswered || this.levelView.catchUp(),
    });
  }

  onClickClose(): void {
    closeViews(this.edition.levelView);
  }

  private askStage(): void {
    this.sendGameMsg(this.edition.commands.info, buildProto.ChallengeInfoReq, { index: this.shownStage });
  }

  protected onCleared(): void {
    events.emit(ConstantVals.CLOSEAISHENLV, this.edition.config.ACTIVITY_CODE);
    this.onClickClose();
  }

  protected initMainView({ curIndex, awards, rpList, finalState }: ChallengePageResp): void {
    // Keeps the tab that the player is looking at until his own stage changes. With his stage at 3
    // and tab 2 open, a new page with `curIndex` 3 selects index 1 again, and one with 4 selects
    // index 3. It must run before `currentStage` is overwritten, and the first page selects his
    // own stage.
    this.clickLvCb(null, (curIndex === this.currentStage ? this.shownStage : curIndex) - 1);
    this.currentStage = curIndex;
    // Awards beyond the number of icons are passed over.
    awards.forEach(({ id }, index) =>
      this.passAward.children
        .at(index)
        ?.component(AwardIconComponent)
        .setIconCustomCount(id, BackpackManager.getPropNameForId(id)),
    );
    this.finalAwardBtn?.setTaskSpirteFrame(finalState - 1);

    const { config, redTypes } = this.edition;
    const type = config.ACTIVITY_CODE;
    redTypes.forEach((key, stage) => RedPointManager.setNodeVisibleByKey(key, rpList[stage] === StageMark.due));
    // The activity's icon is lit while a stage or the final award is due.
    lightActivityIcon(type, rpList.includes(StageMark.due) || finalState === FinalState.due);
  }
}

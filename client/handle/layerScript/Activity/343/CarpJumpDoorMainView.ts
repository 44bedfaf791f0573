/*
 * Runs the main tab: it draws the progress, the boxes and the help button from the server's page,
 * and sends the help and claim requests. The page is kept in a field, from which box taps and the
 * award and rule views take their data. After a help or a claim the page is asked for again, so
 * the numbers on screen are the server's and aren't worked out here.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ShowAwardPanel } from '@game/client/util/Components/awards/ShowAwardPanel';
import { showOnly } from '@game/client/util/Components/showOnly';
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { addComma } from '@game/client/util/math/amounts';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type YueLongMenPageResp, type YueLongMenStep } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, log, Node, ProgressBar, Skeleton } from '@game/engine';
import {
  CarpAwardType,
  CarpJumpDoorMsgMap,
  CarpJumpDoorStateEnum as State,
  CarpJumpDoorSubContentConfig as Views,
  CarpJumpDoorViewEnum as Tab,
  claimOf,
} from './CarpJumpDoorData';

const { YUE_LONG_MEN_PAGE, YUE_LONG_MEN_ZHU_LI } = CmdCode;

/** Carps are spent to help one carp over the dragon gate. The other tabs open views of their own. */
export class CarpJumpDoorMainView extends ActivityBaseLayerComponent {
  boxs = bind(Node);
  /** Shown in place of the resting `fish` while it moves. */
  carp = bind(Skeleton);
  fish = bind(Node);
  mask = bind(Node);
  howMany = bind(Label);
  myCarp = bind(Label);
  activityTime = bind(Label);
  myProgress = bind(ProgressBar);
  btns = bind(Node);
  taskDot = bind(Node);
  awardPanel = bind(ShowAwardPanel);
  override defaultTag = Tab.MAIN;

  protected override msgMap = CarpJumpDoorMsgMap;
  protected override activityOverText = '该活动已结束!';

  /**
   * Undefined until the first page has come, which is why the readers outside initMainView use
   * optional access.
   */
  private _data?: YueLongMenPageResp;

  override onLoad(): void {
    super.onLoad();
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.ACTIVITY_343.name, this);
  }

  override refreshSubContent(index: number, data?: unknown): void {
    // Only the main tab uses the data passed in. AWARD and RULE take theirs from the last page,
    // and without one AWARD opens with an empty list.
    if (index === Tab.MAIN) this.initMainView(data as YueLongMenPageResp);
    else if (index === Tab.AWARD) open(Views[Tab.AWARD], this._data?.allAwards ?? []);
    else if (index === Tab.RULE) open(Views[Tab.RULE], this._data?.playRule ?? '');
    else open(Views[index as Tab.TASK | Tab.RANK]);
  }

  clickBoxCb({ target }: ClickEvent): void {
    // The tap may land on a node within a box, so the box that contains it is searched for. Its
    // position is also the index of its step. Without a match the index is -1, which gives
    // undefined, and nothing happens.
    const box = this._data?.stepList[this.boxs.children.findIndex(node => target.isInside(node))];
    // A box is claimed by the number of helps it asks for, not by its position.
    if (box?.status === State.CAN_GET)
      void playTurn(this, claimOf(CarpAwardType.BOX, box.zhuLiCount), { refresh: () => this.askPage() });
    else if (box) this.preview(box, target);
  }

  clickOneKeyCb(): void {
    void playTurn(this, request(YUE_LONG_MEN_ZHU_LI, buildProto.YueLongMenZhuLiResp), {
      shield: this.mask,
      show: ({ longMen }) => {
        // The bar rises while the carp still moves.
        this.askPage();
        // The promise lasts as long as the animation. Only a longMen of 1 plays 'fei', any other
        // value 'xuli'.
        return this.playCarpAnimation(longMen === 1 ? 'fei' : 'xuli');
      },
      refresh: () => this.askPage(),
    });
  }

  private askPage(): void {
    this.sendLoginMsg(YUE_LONG_MEN_PAGE);
  }

  private initMainView(page: YueLongMenPageResp): void {
    this._data = page;
    this.howMany.string = `每${page.onceCost}个锦鲤可助力一次`;
    this.activityTime.string = page.actTime;
    this.myCarp.string = addComma(page.myJinLiCount);
    // 30 helps of 120 fill a quarter of the bar.
    this.myProgress.progress = page.myZhuLiCount / page.maxZhuLiCount;
    this.setCarpJumpType(page);
    // Boxes without a step get undefined, which showBox draws as idle.
    this.boxs.children.forEach((box, index) => showBox(box, page.stepList.at(index)));
    this.taskDot.active = page.raskRp;
    lightActivityIcon('343', page.raskRp);
  }

  private setCarpJumpType({ longMenDone, myZhuLiCount, maxZhuLiCount }: YueLongMenPageResp): void {
    // The gate button needs a full bar and no jump done: 100 of 100 with longMenDone 0 shows
    // 'yuelongmen', while 99 of 100, or a longMenDone of 1, shows 'oneKeyHelp'.
    const name = longMenDone < 1 && myZhuLiCount >= maxZhuLiCount ? 'yuelongmen' : 'oneKeyHelp';
    log.info('需要显示的按钮名称:', name);
    showOnly(this.btns, name);
  }

  private preview({ awards }: YueLongMenStep, icon: Node): void {
    const panel = this.awardPanel;
    panel.setDataB(awards);
    // The icon and the panel may have different parents, so the icon's world position is converted
    // into the space of the panel's parent. Only x is taken, and the panel keeps its height.
    panel.node.x = panel.node.parent!.fromWorld(icon.worldPosition).x;
    panel.onClickShow();
  }

  private async playCarpAnimation(name: string): Promise<void> {
    this.showMoving(true);
    // The resting fish must not come back before the animation has ended, hence the wait.
    await this.carp.perform(name);
    this.showMoving(false);
  }

  private showMoving(isMoving: boolean): void {
    // Both nodes are set from one flag, so the moving carp and the resting fish are never active
    // together.
    this.carp.node.active = isMoving;
    this.fish.active = !isMoving;
  }
}

/**
 * An unfinished box stays clickable, because a tap on it previews its awards. A claimed one, or
 * one without a step, is switched off.
 */
function showBox(box: Node, step?: YueLongMenStep): void {
  box.get('LightAnimation').active = step?.status === State.CAN_GET;
  box.get('ylq').active = step?.status === State.ALREADY_GET;
  box.get('icon', Button).interactable = step !== undefined && step.status !== State.ALREADY_GET;
}

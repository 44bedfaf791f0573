import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type DragonNewYearTaskPageRes, type DragonTask } from '@game/common/proto';
import { act, bind, bindAll, type ClickEvent, Label, Node } from '@game/engine';
import { ListPage } from '../kit/ListPage';
import { loadFish } from '../kit/loadFish';
import { resetText } from '../kit/TaskPage';
import { Activity447Config } from './Activity447Data';
import { dragonOption, openPlay } from './dragonOption';

const { OPTID447, SubView } = Activity447Config;

/** Where the two fish of the event stand, and how long one takes to the next place. */
const _pos = { left: -296, centre: 0, right: 296, time: 0.5 };
const _fishNmae = ['年兽', '金龙献瑞'];

/** Tasks in groups, one to a tab, of which some are locked until their day. Some lead into the event's plays. */
export class Activity447Task extends ListPage<DragonNewYearTaskPageRes, DragonTask> {
  p_tagList = bind(TagList);
  /** These two have a node for each tab. */
  p_rpAry = bindAll(Node);
  p_lockNodeAry = bind(Node);
  p_lb = bind(Label);
  p_fish1Node = bind(Node);
  p_fishNode2 = bind(Node);
  p_name = bind(Label);

  protected page = { cmdCode: CmdCode.DRAGON_TASK_PAGE, resp: buildProto.DragonNewYearTaskPageRes };
  protected override afterClose = [CmdCode.DRAGON_MAIN_PAGE];

  /** The tasks by tab, as far as they have been asked for. */
  private _data: (readonly DragonTask[])[] = [];
  private _currentTag = 0;
  private isMoving = false;

  override onLoad(): void {
    this.p_tagList.setTag(0);
    this.p_tagList.setTagSelectEvent((_tab, index) => this.selectTab(index), -1);
    this.p_tagList.node.active = false;
    loadFish(this, this.p_fish1Node.get('beast'), FISHNAMETYPE.NIANSHOU);
    this.p_fish1Node.x = _pos.centre;
    super.onLoad();
  }

  onMore(): void {
    open(SubView.GIFT);
  }

  onClickLock({ target }: ClickEvent): void {
    const group = this.data?.rp[this.p_lockNodeAry.children.indexOf(target)];
    if (group) open(SubView.TIPS, { str: `第${group.status}天开启` });
  }

  onClickLeft(): void {
    void this.moveFish(_pos.right, _pos.left);
  }

  onClickRight(): void {
    void this.moveFish(_pos.left, _pos.right);
  }

  protected override refresh(): void {
    const type = this.data?.rp[this._currentTag]?.type ?? -1;
    if (this.node.active) this.sendLoginMsg(this.page.cmdCode, buildProto.DragonNewYearTaskPageReq, { type });
  }

  protected rowsOf() {
    return this._data[this._currentTag] ?? [];
  }

  protected override initView(data: DragonNewYearTaskPageRes): void {
    const tab = data.rp.findIndex(({ type }) => type === data.type);
    if (!this.p_tagList.node.active) this.dressTabs(data);
    this._data[Math.max(0, tab)] = data.taskItem;
    this.showTabMarks();
    super.initView(data);
    // When the client renews the page by itself, it asks for the last group again, which may not be the open one.
    if (tab >= 0 && tab !== this._currentTag) this.refresh();
    this.countDown(
      data.remainSeconds,
      left => (this.p_lb.string = resetText(left)),
      () => this.startAfresh(),
    );
  }

  protected showRow(row: Node, task: DragonTask, index: number): void {
    const claim = () => this.play(dragonOption(OPTID447.TASK, task.taskId), { refresh: () => this.refresh() });
    const goToPlay = () => {
      openPlay(task.subRoomId);
      this.onClose();
    };
    row.component(TaskItemC).setDataByProto(task, index, claim, task.subRoomId > 0 ? goToPlay : undefined);
  }

  private selectTab(index: number): void {
    this._currentTag = index;
    if (!this._data[index]?.length || this.p_rpAry[index].active) this.refresh();
    if (this.data) super.initView(this.data);
    this.showTabMarks();
  }

  /** The tabs have the pictures of all groups, in the order of the groups' types; the server's may differ. */
  private dressTabs({ rp }: DragonNewYearTaskPageRes): void {
    const { p_tagList: tabs } = this;
    const [normal, chosen] = [tabs.iconNormalSpriteFrame, tabs.iconDisabledSpriteFrame];
    tabs.iconNormalSpriteFrame = rp.map(({ type }) => normal[type - 1]);
    tabs.iconDisabledSpriteFrame = rp.map(({ type }) => chosen[type - 1]);
    rp.forEach((_, index) => tabs.setIcon(index, index === this._currentTag));
    tabs.node.active = true;
  }

  private showTabMarks(): void {
    this.data?.rp.slice(0, this.p_rpAry.length).forEach(({ rp, status }, index) => {
      this.p_rpAry[index].active = rp;
      this.p_lockNodeAry.children[index].active = status > 0;
      GameUtil.setButtonAllChilderGray(this.p_tagList.getTagNodes()[index], status > 0);
    });
  }

  /** The tasks of every group are new, so that each tab has to ask for its own again, the open one at once. */
  private startAfresh(): void {
    this._data = [];
    this.refresh();
  }

  /** The one that is out of sight comes in from `start`, and the other leaves to `end`. */
  private async moveFish(start: number, end: number): Promise<void> {
    if (this.isMoving) return;
    this.isMoving = true;
    const places = [this.p_fish1Node, this.p_fishNode2];
    const coming = places.findIndex(({ x }) => x !== _pos.centre);
    const [next, last] = [places[coming], places[1 - coming]];
    next.x = start;
    await Promise.all([
      next.perform(act.moveTo(_pos.time, { x: _pos.centre, y: next.y })),
      last.perform(act.moveTo(_pos.time, { x: end, y: last.y })),
    ]);
    this.p_name.string = _fishNmae[coming];
    this.isMoving = false;
  }
}

/*
 * Joins the three task lists and the shop of the trials to one reply. The chosen tab is kept in
 * `_currentName`, and a new page redraws that tab instead of going back to the first. The same
 * reply is passed up to the hub and to its red points, even when it has no task part. The dots of
 * the tabs are worked out here from the lists themselves.
 */
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import type { ShanHaiMainPageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, Node } from '@game/engine';
import { showRule } from '../../notices';
import { refreshRedPoints, ShanHaiChuMoLayer } from '../../ShanHaiChuMoLayer';
import { ShanHaiSubContentIndex, ShanHaiSubMsgMap } from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { ShanHaiTrialShop } from './ShanHaiTrialShop';
import { ShanHaiTrialTask } from './ShanHaiTrialTask';

/**
 * From the name that a tab button passes to the field of the reply with its tasks.
 */
const _dataNameConver = { qiandao: 'qianDaoList', huoyue: 'huoYueList', tiaozhan: 'tiaoZhanList' } as const;

export type SubTab = keyof typeof _dataNameConver;

/**
 * The keys are looked up as text, so their spelling can change only together with all places that
 * use them.
 */
export const _redPointName: Record<SubTab, string> = {
  qiandao: 'ShanHaiTask_Sing',
  huoyue: 'ShanHaiTask_Activity',
  tiaozhan: 'ShanHaiTask_Challeng',
};

/** The first tab: three lists of tasks and the shop. Its reply is also the hub's main page. */
export class ShanHaiTrialTaskLayer extends ShanHaiSubContent<ShanHaiMainPageResp> {
  p_btnAry = bindAll(Node);
  p_task = bind(ShanHaiTrialTask);
  p_shop = bind(ShanHaiTrialShop);
  p_screoLb = bind(Label);
  override subIndex = ShanHaiSubContentIndex.TrialTask;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.TrialTask];

  private _currentName: SubTab = 'qiandao';
  private _lastBtnInfo?: Node;

  /**
   * Undefined until a page with a task part has come; its readers have to cope with that.
   */
  private get _pageData() {
    return this.data?.task;
  }

  override onLoad(): void {
    // Goes the way of a real click, so buttons and list agree from the start. Without a page the
    // list is just empty.
    this.switchClick({ target: this.p_btnAry[0] }, 'qiandao');
  }

  switchClick({ target }: ClickEvent, name: SubTab): void {
    // A press on the open tab would only draw the same list again.
    if (target === this._lastBtnInfo) return;
    this._lastBtnInfo = target;
    this._currentName = name;
    for (const button of this.p_btnAry) {
      button.get('spselect').active = button.get('lbselect').active = button === target;
      button.get('spnormal').active = button.get('lbnormal').active = button !== target;
    }
    this.showTasks();
  }

  ruleClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    showRule(this._pageData?.playRule);
  }

  protected initView(main: ShanHaiMainPageResp): void {
    this.node.getComponentInParents(ShanHaiChuMoLayer)?.setData(main);
    refreshRedPoints(main, 'rp');
    // A page without tasks still updates the hub above, but leaves the lists, the shop and the
    // points as they are.
    if (!main.task) return;
    this.showTasks();
    this.p_shop.reloadData(main.task);
    this.p_screoLb.string = `${main.task.pointCount}`;
  }

  private showTasks(): void {
    this.p_task.reloadData(this.tasksOf(this._currentName));
    this.refreshChilderRedPoint();
  }

  private refreshChilderRedPoint(): void {
    // Goes through all three tabs, not just the open one, since a dot is to call the player to a
    // list he doesn't see. One task with a reward to collect is enough to light it.
    for (const [name, key] of Object.entries(_redPointName)) {
      const isDue = this.tasksOf(name as SubTab).some(task => task.status === GameTaskCommonState.KLJ);
      RedPointManager.setNodeVisibleByKey(key, isDue);
    }
  }

  private tasksOf(name: SubTab) {
    // An empty list stands in for a page that hasn't come, so the callers need no check of their
    // own.
    return this._pageData?.[_dataNameConver[name]] ?? [];
  }
}

import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { LOCAL_PAGE } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { VoyageTimesMainPageInfoResp } from '@game/common/proto';
import type { Node } from '@game/engine';
import { FestivalHub } from '../314/FestivalHub';
import {
  VoyageTimesSubContentIndex,
  VoyageTimesSubMsgMap,
  VoyageTimesViewConstantVals,
} from './VoyageTimesConstanVals';

const MAIN = VoyageTimesSubContentIndex.ZongQing;

/** The age of sail. It opens on its second tab, and its first one tells it the time and the red points. */
export class VoyageTimesFestivalMainLayer extends FestivalHub {
  protected readonly type = 332;
  protected readonly timeInks = ['#FFFF00', '#FFFF00'] as const;
  protected override msgMap = VoyageTimesSubMsgMap;
  private chosenTab = this.defaultTag;

  override onLoad(): void {
    super.onLoad();
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.ACTIVITY_332.name, this);
  }

  /** The first tab's page tells the red points of all, so its answer is welcome whichever is shown. */
  override wants(cmd: number): boolean {
    return super.wants(cmd === VoyageTimesSubMsgMap[MAIN].cmdCode ? LOCAL_PAGE : cmd);
  }

  refreshRedPoints(): void {
    this.sendMsgHandle(VoyageTimesSubMsgMap[MAIN].cmdCode);
  }

  /** The first tab's page comes to the front only if the player chose it. */
  override refreshSubContent(tab: number, data?: unknown): void {
    if (tab === MAIN && this.chosenTab !== MAIN) this.setData(data as VoyageTimesMainPageInfoResp);
    else super.refreshSubContent(tab, data);
  }

  setData(main: VoyageTimesMainPageInfoResp): void {
    const { rpZongQing, rpDailyTask, rpJingDu, rpLeiChong, rpLiBao } = main;
    this.showMain(main.actLeftMinutes, main.rules, [rpZongQing, rpDailyTask, rpJingDu, rpLeiChong, rpLiBao]);
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    this.chosenTab = index;
    if (index !== MAIN) this.refreshRedPoints();
  }

  protected openRule(): void {
    open(VoyageTimesViewConstantVals.RuleLayer, { msg: this._ruleStr });
  }
}

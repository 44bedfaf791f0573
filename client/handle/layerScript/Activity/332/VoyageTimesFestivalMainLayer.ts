import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { VoyageTimesMainPageInfoResp } from '@game/common/proto';
import { FestivalHub } from '../314/FestivalHub';
import { VoyageTimesSubMsgMap, VoyageTimesViewConstantVals } from './VoyageTimesConstanVals';

/** The age of sail. It opens on its second tab, and its first one tells it the time and the red points. */
export class VoyageTimesFestivalMainLayer extends FestivalHub {
  protected readonly type = 332;
  protected readonly timeInks = ['#FFFF00', '#FFFF00'] as const;
  protected override msgMap = VoyageTimesSubMsgMap;

  override onLoad(): void {
    super.onLoad();
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.ACTIVITY_332.name, this);
  }

  /** Nothing asks for them alone, since the reply would bring the first tab to the front. */
  refreshRedPoints(): void {}

  setData(main: VoyageTimesMainPageInfoResp): void {
    const { rpZongQing, rpDailyTask, rpJingDu, rpLeiChong, rpLiBao } = main;
    this.showMain(main.actLeftMinutes, main.rules, [rpZongQing, rpDailyTask, rpJingDu, rpLeiChong, rpLiBao]);
  }

  protected openRule(): void {
    open(VoyageTimesViewConstantVals.RuleLayer, { msg: this._ruleStr });
  }
}

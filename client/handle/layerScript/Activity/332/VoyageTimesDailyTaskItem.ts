/*
 * Adapts the task row of activity 314 by overriding how its title, progress and awards are shown.
 * Title and progress both pass through the platform's money conversion, so the wording and the
 * numbers should be changed together.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award } from '@game/common/proto';
import { DailyTaskItem } from '../314/DailyTaskItem';

/** A task whose wording may name an amount of the channel's money. */
export class VoyageTimesDailyTaskItem extends DailyTaskItem {
  protected override titleOf(name: string): string {
    return PlatformAPI.instance.moneyConversionReplaceStr(name);
  }

  protected override amountOf(name: string, count: number): number {
    return PlatformAPI.instance.moneyConversionProgress(name, count);
  }

  protected override showAwards(awards: readonly Award[]): void {
    this.awardNodeArr.forEach((cell, index) => {
      // Every cell is set, even past the end of the awards: with 2 awards and 3 cells, the third
      // gets undefined for both id and count.
      const { id, count } = awards.at(index) ?? {};
      cell.component(AwardIconComponent).setIcon(id, count);
    });
  }
}

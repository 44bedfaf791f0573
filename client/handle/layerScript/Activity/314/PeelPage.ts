import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import type { Request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Award, ZongZi } from '@game/common/proto';
import { bindAll, Label } from '@game/engine';
import { DWSubContent } from './DWSubContent';

interface Treats {
  zongZiList: readonly ZongZi[];
  points: number;
}

/** How the replies to `openOne` are read. */
export const REWARDS = { awardsOf: (reply: { rewards: readonly Award[] }) => reply.rewards };

/** Three kinds of finds, opened one at a time and only so many a day. */
export abstract class PeelPage<Data> extends DWSubContent<Data> {
  /** How many the player has of each kind, and then the points. */
  cntArr = bindAll(Label);
  progressLabArr = bindAll(Label);

  private kinds: readonly ZongZi[] = [];

  protected abstract treatsOf(data: Data): Treats | null;
  protected abstract openOne(itemId: number): Request;
  /** What a player is told who has none of that name, or may open no more today. */
  protected abstract noneLeft(name: string): string;
  protected abstract limitReached(name: string): string;

  onClickOpen(_event: unknown, slot: string): void {
    const kind = this.kinds.at(Number(slot));
    if (!kind) return;
    const name = `<color=#ffff00>【${BackpackManager.getPropNameForId(kind.itemId)}】</c>`;
    if (kind.itemCount <= 0) tell(this.noneLeft(name));
    else if (kind.hasPeelCount >= kind.dailyPeelLimit) tell(this.limitReached(name));
    else void this.claim(this.openOne(kind.itemId));
  }

  protected initView(data: Data): void {
    const { zongZiList = [], points = 0 } = this.treatsOf(data) ?? {};
    this.kinds = zongZiList;
    zongZiList.forEach(({ itemCount, hasPeelCount, dailyPeelLimit }, slot) => {
      this.cntArr[slot].string = String(itemCount);
      this.progressLabArr[slot].string = `${hasPeelCount}/${dailyPeelLimit}`;
    });
    this.cntArr[this.cntArr.length - 1].string = String(points);
  }
}

const tell = (ritchStr: string) => void ResourceLoadUtil.openTips({ ritchStr });

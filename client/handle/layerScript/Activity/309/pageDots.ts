import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import type { RedPointResp } from '@game/common/proto';
import { host } from '@game/engine';
import { DF2020RedPoint, DF2020SubContent } from './DF2020ConstantVals';

const PAGES = [
  DF2020SubContent.CreditReward,
  DF2020SubContent.DailyTask,
  DF2020SubContent.Recharge,
  DF2020SubContent.LuckyDraw,
  DF2020SubContent.DoubleFestival,
];

/** Holds "1" once the page's data have been seen on this device. */
const localKeyOf = (page: DF2020SubContent) => `DF2020_${DF2020SubContent[page]}RedPoint`;
const isNew = (page: DF2020SubContent) => !host.storage.getItem(localKeyOf(page));

/** Whether the key's dot says that its page is new to the player. */
export const marksNewPage = (key: string) => PAGES.some(page => DF2020RedPoint[page] === key && isNew(page));

/** The red points of the pages: what the server says, and any page that is new to the player. */
export class PageDots {
  private readonly rpData = {
    rpDaKuangHuanPointsAward: false,
    rpDaKuangHuanTask: false,
    rpDaKuangHuanCharge: false,
    rpDaKuangHuanLuckyDraw: false,
    rpDaKuangHuanSignIn: false,
  };

  /** The home page's flags, by page. */
  setAll(flags: Record<DF2020SubContent, boolean>): void {
    for (const page of PAGES) this.set(page, flags[page]);
    this.refreshRedPoint();
  }

  /** The login's handler takes the same reply first. It doesn't know which pages are new to the player. */
  update({ redpoints }: RedPointResp): void {
    for (const page of PAGES) {
      const told = redpoints.findLast(({ type }) => type === DF2020RedPoint[page]);
      if (told) this.set(page, told.red);
    }
    this.refreshRedPoint();
  }

  markSeen(page: DF2020SubContent): void {
    host.storage.setItem(localKeyOf(page), '1');
    this.set(page, this.rpData[`rp${DF2020RedPoint[page]}`]);
  }

  private set(page: DF2020SubContent, isDue: boolean): void {
    RedPointManager.setNodeVisibleByKey(DF2020RedPoint[page], isNew(page) || isDue);
    this.rpData[`rp${DF2020RedPoint[page]}`] = isDue;
  }

  /** The icon's. */
  refreshRedPoint(): void {
    const isLit = Object.values(this.rpData).includes(true) || PAGES.some(isNew);
    RedPointManager.setNodeVisibleByKey(DF2020RedPoint.DoubleFestivalActivity, isLit);
  }
}

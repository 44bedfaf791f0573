/*
 * Fetches the advert pages, keeps their addresses in the shared globalDataInfo and opens the view
 * for them. fetchPages has to succeed before showPages does anything, since it sets the flag that
 * hasPages requires.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { clock, type Component } from '@game/engine';
import { askWeb, entriesWith } from '../askWeb';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';

const DELAY_FRAMES = 6;

/** The operators' advert pages. */
export class Adverts {
  private _isPop = false;

  constructor(private readonly screen: Component) {}

  /** False once the screen is gone: its entry may still wait in the session's queue. */
  get hasPages(): boolean {
    return this.screen.isValid && this._isPop && GameUtil.globalDataInfo.getADURL().length > 0;
  }

  async fetchPages(): Promise<void> {
    const { channelId, version } = ConstantVals;
    const reply = await askWeb('Gameadv/getGameAdvInfo_new.php', {
      channelname: '789NQLua',
      channelid: channelId,
      version,
      userid: GameUtil.userInfo.dwUserID,
      spreadid: channelId,
      gameType: 'h5',
    });
    // The player may leave the hall during the request; a late reply must then not add pages for a
    // screen that is gone.
    if (!reply || !this.screen.isValid) return;
    ResourceLoadUtil.closeLoadLayer();
    // Number lets both 1 and '1' count as a yes.
    if (reply.status !== 'success' || Number(reply.ispop) !== 1 || GameUtil.globalDataInfo.bShowPayOK) return;
    this._isPop = true;
    // The reply holds a list of page lists; anything but an array counts as no pages.
    for (const pages of Array.isArray(reply.url) ? reply.url : [])
      GameUtil.globalDataInfo.pushADURL(entriesWith(pages, 'img'));
    GameUtil.globalDataInfo.ADINDEX = 0;
  }

  async showPages({ isQueued }: { isQueued: boolean }): Promise<void> {
    if (!this.hasPages) return;
    await clock.frames(DELAY_FRAMES);
    // The screen can also go during the frames just waited, hence the second check.
    if (this.screen.isValid) open(ViewConstantVals.POPUP, { isQueued });
  }
}

/*
 * Lists the camp's office holders and lets the player claim the award for last week's office. The
 * page's answer fills everything in `initView`, including the button, whose click carries the
 * award status along. A claim runs through `playTurn`, whose refresh asks for this page again, so
 * the button's new state comes from the server and isn't set locally.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { GodWarOpt, OfficeAward } from '@game/common/data/godWar';
import { CmdCode, type GodFightCampResponse } from '@game/common/proto';
import { Button, type ClickEvent, Label, Sprite } from '@game/engine';
import { GodWarDataConfig, GodWarViewEnum } from './GodWarData';
import { GodWarPage } from './GodWarPage';
import { option } from './option';

/** The holders of the camp's offices, and the award of the office that the player held last week. */
export class GodWarMember extends GodWarPage<GodFightCampResponse> {
  override subIndex = GodWarViewEnum.TEAM;

  initView({ awardShow, awardStatus, job, rank }: GodFightCampResponse): void {
    if (!this._view) return;
    GameUtil.setAwardIconComponent(this._view.get('mask/awards').children, awardShow);

    const state = this._view.get('mask/state');
    showOnly(state, stateOf(awardStatus));
    // The status travels as text in the click data, and `clickGetBtnCb` turns it back into a
    // number. A click in any state but claimable is ignored there.
    GameUtil.setButtonClickEvent<GodWarMember>(state.component(Button), this, 'clickGetBtnCb', String(awardStatus));

    this._view.get('items').children.forEach((item, index) => {
      // The layout has a fixed set of places: with three holders, indexes 0 to 2 show an icon and
      // a name, and the rest are hidden with their text cleared.
      item.get('icon').active = item.get('name').active = index < job.length;
      item.get('name', Label).string = job[index]?.name ?? '';
    });

    const last = this._view.get('mask/last');
    // A negative rank hides the block for last week. Rank 0 still shows it, with the picture of
    // the lowest office, since `getGodPosByIndex` gives that for places below 1.
    last.active = rank >= 0;
    if (last.active) void this.loadSpriteFrame(GodWarDataConfig.getGodPosByIndex(rank), last.get('lastPos', Sprite));
  }

  clickGetBtnCb(_event: ClickEvent, awardStatus: string): void {
    if (Number(awardStatus) === OfficeAward.CLAIMABLE) this.getLastPosAward();
  }

  getLastPosAward(): void {
    const refresh = () => {
      this.sendGameMsg(CmdCode.GOD_FIGHT_OFFICER);
      // The tab's red point goes with the award.
      this.sendGameMsg(CmdCode.GOD_FIGHT_MAIN_PAGE);
    };
    void playTurn(this, option(GodWarOpt.OFFICE_AWARD), { refresh });
  }
}

/**
 * Any status other than `NONE` and `CLAIMABLE` counts as already claimed.
 */
function stateOf(awardStatus: number): string {
  if (awardStatus === OfficeAward.NONE) return 'unget';
  return awardStatus === OfficeAward.CLAIMABLE ? 'get' : 'already';
}

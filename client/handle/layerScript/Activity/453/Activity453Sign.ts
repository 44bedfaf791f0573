/*
 * Shows the wheel event's days for signing in and the coins gathered so far. SignPage is given the
 * rows and the request for a day; signing in shares its command with the wheel, so replies are
 * told apart by their type. A reply of another type makes the page ask for its data again.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { awardCountText } from '@game/client/util/amountText';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { Option } from '@game/common/data/activity453';
import { PropId } from '@game/common/data/props';
import { type AoBingSignPage, buildProto, CmdCode, type CmSignDay } from '@game/common/proto';
import { bind, Label, List } from '@game/engine';
import { signKindOf } from '../kit/makeUp';
import { SignPage } from '../kit/SignPage';

export class Activity453Sign extends SignPage<AoBingSignPage> {
  dayList = bind(List);
  coinLab = bind(Label);

  protected page = { cmdCode: CmdCode.AOBING_SIGN_PAGE, resp: buildProto.AoBingSignPage };

  override onLoad(): void {
    super.onLoad();
    // A turn of the wheel changes the sum that the page shows.
    this.listen(CmdCode.AOBING_OPT, buildProto.CmTwoIntAwards, ({ type }) => type !== Option.SIGN && this.refresh());
  }

  clickCloseCb(): void {
    this.onClose();
  }

  protected override get list() {
    return this.dayList;
  }

  protected rowsOf({ signInfo }: AoBingSignPage) {
    return signInfo;
  }

  protected claimOf(day: CmSignDay) {
    // The day's number goes along with its kind, which signKindOf works out from the day's own
    // state.
    const body = { optType: Option.SIGN, p1: day.day, p2: signKindOf(day) };
    return request(CmdCode.AOBING_OPT, buildProto.CmTwoIntAwards, buildProto.AoBingParamOptReq, body, {
      isOwn: ({ type }) => type === Option.SIGN,
    });
  }

  /** Without a chance it says how to get one, and leaves the refusal to the server. */
  protected override signOutOfTurn(day: CmSignDay): void {
    // The tip isn't waited for: the request below goes out in either case, also when no data have
    // come yet.
    if (this.data && this.data.freeCount <= 0)
      void ResourceLoadUtil.openTips({
        str: '活动期间每充值一笔即可获得一次补签或提前签到机会',
        okCall: () => GameUtil.openTopUp({ anySum: true }),
      });
    this.sign(day);
  }

  protected override initView(data: AoBingSignPage): void {
    super.initView(data);
    // Set with the page's data, so a refresh after a turn of the wheel brings the new sum here.
    this.coinLab.string = awardCountText(PropId.SCORE, data.totalScore);
  }

  protected override rowToShow() {
    return -1;
  }
}

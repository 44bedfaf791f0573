import { LoginManger } from '@game/client/handle/login/LoginManger';
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, isOn, open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode, type LoginServerPlayInfoResp } from '@game/common/proto';
import { Label, ProgressBar } from '@game/engine';

/** The data of `BINDINGPHONE` that makes its back button reopen the player centre. */
export const FROM_CENTRE = 1;
const BIND_PHONE_GUIDE = 10501;

export const bindAwardHint = (): string => `绑定送${amountText(GameUtil.getBindPhoneAwardNum())}豆`;

export const lacksPhone = (): boolean => isOn('room_bindPhone') && !GameUtil.userInfo.mobilePhone;

/** The price is null until the profile has told it. */
export function openRename(price: number | undefined | null): void {
  if (price !== null) return open(ViewConstantVals.CHANGENAME, price);
  ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
  briefTip('正在查询改名价格，请稍候再试');
}

/** A rename whose reply was lost may have been paid for all the same. Gives the price as long as nobody knows it. */
export function askNewPrice(): null {
  GameUtil.queryUserScore();
  ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
  return null;
}

export function offerPhoneGuide(): void {
  if (lacksPhone()) LoginManger.onDealModuleGuide(BIND_PHONE_GUIDE);
}

export function showExperience(bar: ProgressBar, label: Label, { exp, nextexp }: LoginServerPlayInfoResp): void {
  bar.progress = nextexp > 0 ? exp / nextexp : 0;
  label.string = `${exp}/${nextexp}`;
}

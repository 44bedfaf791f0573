import { LoginManger } from '@game/client/handle/login/LoginManger';
import { amountText } from '@game/client/util/amountText';
import { GameUtil } from '@game/client/util/GameUtil';
import { isOn } from '@game/client/util/shorthands';
import type { LoginServerPlayInfoResp } from '@game/common/proto';
import { Label, ProgressBar } from '@game/engine';

/** The data of `BINDINGPHONE` that makes its back button reopen the player centre. */
export const FROM_CENTRE = 1;
const BIND_PHONE_GUIDE = 10501;

export const bindAwardHint = (): string => `绑定送${amountText(GameUtil.getBindPhoneAwardNum())}豆`;

export const lacksPhone = (): boolean => isOn('room_bindPhone') && !GameUtil.userInfo.mobilePhone;

export function offerPhoneGuide(): void {
  if (lacksPhone()) LoginManger.onDealModuleGuide(BIND_PHONE_GUIDE);
}

export function showExperience(bar: ProgressBar, label: Label, { exp, nextexp }: LoginServerPlayInfoResp): void {
  bar.progress = nextexp > 0 ? exp / nextexp : 0;
  label.string = `${exp}/${nextexp}`;
}

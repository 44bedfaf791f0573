/*
 * On the QQ-zone host, opens the views that belong to the player's gift id and reports his level.
 * greetQzonePlayer uses up the flag qzoneFirstGift and starts both tasks side by side; neither
 * waits for the other. The gift's task counts AWARDANIMPLAYOVER events and then hands control back
 * to the login manager.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { ViewConstantVals as Views, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import type { HallPrefabHandle } from '../HallPrefabHandle';
import { askActivityIcons, open } from '@game/client/util/shorthands';

type Opening = [view: ViewDescriptor, data?: unknown];

/** The views of each range of gift ids. */
const GIFTS: [first: number, last: number, ...openings: Opening[]][] = [
  [1000, 2000, [Views.QQZONEEVERYDAYVIEW, 0]],
  [3000, 3900, [Views.QQZONEEVERYDAYVIEW, 2]],
  [4000, 5000, [Views.QQZONESCOREGIFTVIEW]],
  [6000, 6499, [Views.QQZONEEVERYDAYVIEW, 3]],
  [6500, 6599, [Views.QQZONEEVERYDAYVIEW, 4]],
  [6601, 6601, [Views.QQZONEWALLETVIEW], [Views.ACTIVITY, { type: 227 }]],
];

/** Once after a login on the QQ-zone host: the gift by which the player came, and his rank there. */
export function greetQzonePlayer(screen: HallPrefabHandle): void {
  if (!MySdk.ins.getIsQzone() || !LoginManger.qzoneFirstGift) return;
  // Cleared before anything is awaited, so a second call can't greet the player again.
  LoginManger.qzoneFirstGift = false;
  void dispatchGift(screen);
  void sendQzoneVipLevel(screen);
}

async function dispatchGift(screen: HallPrefabHandle): Promise<void> {
  const giftId = Number(await MySdk.ins.getQzoneGiftId());
  if (!screen.isValid) return;
  // A missing id, 0 or text that is no number ends here.
  if (!giftId) return screen.popSignOrAd();
  const [, , ...openings] = GIFTS.find(([first, last]) => giftId >= first && giftId <= last) ?? [];
  // Id 6601 has two openings: the first event lowers the count to 1 and returns, the second brings
  // it to 0, removes the listener and resumes the guide.
  let _qzoneViewCloseCount = openings.length;
  const notifyAwardAnimPlayerOver = () => {
    if (--_qzoneViewCloseCount > 0) return;
    events.off(ConstantVals.AWARDANIMPLAYOVER, notifyAwardAnimPlayerOver, screen);
    LoginManger.startPlayerGuideOrPopSign();
  };
  // Listens before the views open, so that no early event is missed.
  events.on(ConstantVals.AWARDANIMPLAYOVER, notifyAwardAnimPlayerOver, screen);
  for (const [view, data] of openings) open(view, data);
}

async function sendQzoneVipLevel(screen: HallPrefabHandle): Promise<void> {
  const vipLevel = await MySdk.ins.getQzonVipLevel();
  if (!vipLevel) return;
  screen.sendLoginMsg(CmdCode.QZONE_USER_INFO, buildProto.QQzoneUserInfoReq, { vipLevel });
  // By that the server knows to whom it offers the host's gifts.
  askActivityIcons();
}

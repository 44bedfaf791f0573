import { buildProto, CmdCode } from '@game/common/proto';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { gameState } from '@game/client/util/gameutil/gameState';
import { MathUtil } from '@game/client/util/MathUtil';
import type { ShareData } from './HostSdk';

/** What a finished share leads to, by the kind of share: the invitation gift, relief gold, a cannon's preview. */
export function followUpShare(kind: string | undefined): void {
  switch (kind) {
    case 'yaoqinghaoli':
      return WebSocketUtil.sendLoginMsg(
        CmdCode.INVITEORSHARE,
        buildProto.InviteOrShareReq.encode({ inviteType: 4, score: 0 }),
      );
    case 'jiujijin':
      gameState.globalDataInfo.bHlperGlodShareReturn = true;
      return;
    case 'xpyl':
      return WebSocketUtil.sendLoginMsg(CmdCode.QUERY_SHOW_CNNON);
  }
}

/** One of the server's share titles, with the address that belongs to it. */
export function drawShareGift(): ShareData {
  const { shareGiftTitleStr, shareGiftUrlStr } = gameState.globalDataInfo;
  const titles = shareGiftTitleStr.split(';');
  const index = MathUtil.rnd(0, titles.length - 1);
  return { shareurl: shareGiftUrlStr.split(';')[index], title: titles[index] };
}

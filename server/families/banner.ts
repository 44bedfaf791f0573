import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import { gold } from '../core/markup';
import type { EventKit } from './event';

/** Tells everybody else by the event's own banner what a player has done there. The player learns it from the page. */
export function tellOthers({ world, occasion: { type } }: EventKit, player: Player, deed: string): void {
  const msg = `恭喜玩家 ${gold(player.record.nickname)} ${deed}！`;
  for (const other of world.accounts.online.filter(it => it !== player))
    other.push(CmdCode.SIMPLE_PAO_MA_DENG, buildProto.PaoMaDengResp, { type, msg });
}

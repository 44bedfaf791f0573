import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { Season1007Config } from './Season1007Config';

const { CHECK_RULE } = Season1007Config.Event;

/** Without `about`, the rule of the whole season. */
export async function showRule(owner: WebsocketComponent, about?: string): Promise<void> {
  const type = ['SEASON', GameUtil.globalDataInfo.seasonResp?.seasonId, about].filter(Boolean).join('_');
  const reply = await owner.askLoginData(CmdCode.QUERY_RULE, buildProto.QueryRuleRes, buildProto.QueryRuleReq, {
    type,
  });
  if (reply) open(Season1007Config.SubViewConfig.RULE, reply.rule);
}

/** The season's page in the hall answers for all of its views. Where there is none, as in a room, the view asks itself. */
export function checkRule(view: WebsocketComponent, about: string): void {
  if (events.hasListener(CHECK_RULE)) events.emit(CHECK_RULE, about);
  else void showRule(view, about);
}

import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { subViews } from './subViews';

const QUESTION = 1;

/** Where the tour begins: a player who has no vehicle yet chooses one first. Null when no answer came. */
export async function askTourView(asker: WebsocketComponent): Promise<ViewDescriptor | null> {
  const body = { type: QUESTION };
  const answer = await asker.askLoginData(
    CmdCode.LFT_QUERY,
    buildProto.LeFanTianQueryRes,
    buildProto.LeFanTianQueryReq,
    body,
  );
  if (!answer) return null;
  return answer.type === QUESTION && answer.city === 0 ? subViews.SelectGoType : ViewConstantVals.ACTIVITY_432;
}

import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode, type LoginServerFetchVerifyCodeResp } from '@game/common/proto';

/** Has a text message with a code sent to a phone. `status` is one of the `CodePurpose`s. */
export const askForCode = (
  view: WebsocketComponent,
  status: number,
  info: string,
): Promise<LoginServerFetchVerifyCodeResp | null> =>
  view.askLoginData(
    CmdCode.LOGIN_FETCH_VERIFY_CODE,
    buildProto.LoginServerFetchVerifyCodeResp,
    buildProto.LoginServerFetchVerifyCodeReq,
    { status, info },
  );

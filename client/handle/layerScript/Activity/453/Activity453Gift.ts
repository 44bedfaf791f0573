import { type AoBingLibaoPage, buildProto, CmdCode } from '@game/common/proto';
import { EventPage } from '../kit/EventPage';

/** It asks for its page, and shows nothing of it. */
export class Activity453Gift extends EventPage<AoBingLibaoPage> {
  protected page = { cmdCode: CmdCode.AOBING_LIBAO_PAGE, resp: buildProto.AoBingLibaoPage };

  protected initView(): void {}
}

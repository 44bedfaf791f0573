import { type AoBingLibaoPage, buildProto, CmdCode } from '@game/common/proto';
import { EventPage } from '../kit/EventPage';

/** This page asks for its data, and shows nothing of them. */
export class Activity453Gift extends EventPage<AoBingLibaoPage> {
  protected page = { cmdCode: CmdCode.AOBING_LIBAO_PAGE, resp: buildProto.AoBingLibaoPage };

  protected initView(): void {}
}

/*
 * Registers the red-pack views under the folder fish/redPack and adds them to the shared ViewTable
 * type. A typed entry ties a view to the data its opener passes, and a second type argument gives
 * the result it hands back.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type * as Proto from '@game/common/proto';

/** The page that the opener has already, if any. */
type PageData = { resp?: Proto.RedPackComingPageResp } | undefined;

export const views = viewsIn('fish/redPack', {
  GAMESENDREDPACKET: typed<Proto.GameServerRedPackRuleResp | undefined>('gameSendRedPacket'),
  GETREDPACK: typed<Proto.GameServerRedPackInfoResp | undefined, boolean>({ file: 'getRedPack', stacks: true }),
  OPENREDPACK: typed<Proto.GameServerGrabRedPackInfoResp | undefined>('openRedPack'),
  REDPACKCOMING: typed<PageData>('redPackComing'),
  REDPACKCOMINGAD: 'redPackComingAd',
  REDPACKCOMINGRULE: typed<PageData>('redPackComingRule'),
  REDPACKYARD: 'redPackYard',
});

/**
 * The alias is needed because an interface can extend a named type but not a typeof expression.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

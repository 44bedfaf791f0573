import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = viewsIn('fish/redPack', {
  GAMESENDREDPACKET: 'gameSendRedPacket',
  GETREDPACK: 'getRedPack',
  OPENREDPACK: 'openRedPack',
  REDPACKCOMING: 'redPackComing',
  REDPACKCOMINGAD: 'redPackComingAd',
  REDPACKCOMINGRULE: 'redPackComingRule',
  REDPACKYARD: 'redPackYard',
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

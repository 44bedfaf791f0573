import { viewsIn } from '@game/client/util/views/viewsIn';

export const views = {
  ...viewsIn('fish/game/roomPlay/jwtb', {
    JUWUTANBAO: 'jwtbView',
    JUWUTANBAO_ENTRANCE: 'jwtbRukou',
    JUWUTANBAO_RESULT: 'jwtb_final_result',
  }),
  ...viewsIn('/fish/game/roomPlay/cannon/10', { CANNONPLAYER_CAISHENMAIN: { file: 'main', singleton: true } }),
  ...viewsIn('fish/game/bossPlay/prefabs', { CS_FUKA: 'csFuKaMain' }),
  ...viewsIn('fish/game/roomPlay', {
    ROOMPLAY_AZURE_DRAGON_ENTRANCE: 'azureDragon/entrance',
    ROOMPLAY_BAIPAO_ENTRANCE: 'baiPao/entrance',
    ROOMPLAY_BOSS_ROOM_PLAY: 'boss/entrance',
    ROOMPLAY_QIANPAO_ENTRANCE: 'qianPao/entrance',
    ROOMPLAY_ROSEFINCH_ENTRANCE: 'rosefinch/entrance',
    ROOMPLAY_WANPAO_ENTRANCE: 'wanPao/entrance',
  }),
};

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

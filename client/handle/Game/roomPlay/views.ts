/*
 * Gathers the views of several room plays, with one viewsIn call per folder, and merges the
 * results into a single object. Its type then extends the shared ViewTable, and typed attaches a
 * data type to an entry.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { JuWuTanBaoInfoResp } from '@game/common/proto';

export const views = {
  ...viewsIn('fish/game/roomPlay/jwtb', {
    JUWUTANBAO: typed<JuWuTanBaoInfoResp | undefined>('jwtbView'),
    JUWUTANBAO_ENTRANCE: 'jwtbRukou',
    JUWUTANBAO_RESULT: typed<number>('jwtb_final_result'),
  }),
  ...viewsIn('/fish/game/roomPlay/cannon/10', { CANNONPLAYER_CAISHENMAIN: 'main' }),
  ...viewsIn('fish/game/bossPlay/prefabs', { CS_FUKA: 'csFuKaMain' }),
  ...viewsIn('fish/game/roomPlay', {
    ROOMPLAY_AZURE_DRAGON_ENTRANCE: 'fourSymbols/azureDragon/prefabs/entrance',
    ROOMPLAY_BAIPAO_ENTRANCE: 'baipao/prefabs/entrance',
    ROOMPLAY_BOSS_ROOM_PLAY: 'boss/entrance',
    ROOMPLAY_QIANPAO_ENTRANCE: 'qianpao/prefabs/entrance',
    ROOMPLAY_ROSEFINCH_ENTRANCE: 'fourSymbols/rosefinch/entrance',
    ROOMPLAY_WANPAO_ENTRANCE: 'wanpao/prefabs/entrance',
  }),
};

/**
 * An interface can't extend a typeof expression directly, so the type gets a name first.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Registers the boss views under one folder and ties each typed one to the data it is opened with.
 * The module augmentation at the end adds them all to the shared view table.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { BossBeginAlertResp, GameOverResp, WBossGameOverResp } from '@game/common/proto';

export const views = viewsIn('fish/game/boss', {
  BOSSWARAWARD: 'bossWarAward',
  BOSSWARENDANIMATION: typed<{ resp: GameOverResp | WBossGameOverResp }>({
    file: 'bossWarEndAnimation',
    noPopAni: true,
    banEscKey: true,
  }),
  BOSSWARENDAWARD: typed<GameOverResp>({ file: 'bossWarEndAward', banEscKey: true }),
  BOSSWARSTARTTIPS: typed<BossBeginAlertResp>('bossWarStartTips'),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

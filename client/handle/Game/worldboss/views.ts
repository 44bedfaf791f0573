import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { BossBeginAlertResp, WBossGameOverResp } from '@game/common/proto';

export const views = viewsIn('fish/game/world_boss', {
  WORLDBOSSRULE: { file: 'worldBossRule', singleton: true },
  WORLDBOSSSENDAWARD: typed<WBossGameOverResp>({ file: 'worldBossSendAward', singleton: true, banEscKey: true }),
  WORLDBOSSSTARTTIPS: typed<BossBeginAlertResp>({ file: 'worldBossStartTips', singleton: true }),
});

type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

/*
 * Declares the world boss's three views and adds them to the shared table, so that their names and
 * data types are known there.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { BossBeginAlertResp, WBossGameOverResp } from '@game/common/proto';

export const views = viewsIn('fish/game/world_boss', {
  WORLDBOSSRULE: 'worldBossRule',
  WORLDBOSSSENDAWARD: typed<WBossGameOverResp>({ file: 'worldBossSendAward', banEscKey: true }),
  WORLDBOSSSTARTTIPS: typed<BossBeginAlertResp>('worldBossStartTips'),
});

/**
 * An interface can extend a named type, but not a `typeof` expression directly.
 */
type Views = typeof views;
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

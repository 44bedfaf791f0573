/*
 * Names the arena's views under fish/arena and ties each key to its file, its opening options and,
 * through typed, the data its opener has to pass.
 */
import { typed, viewsIn } from '@game/client/util/views/viewsIn';
import type { ArenaUnlockCheckResp, LoginServerArenaReport } from '@game/common/proto';

export const views = viewsIn('fish/arena', {
  ARENAAWARDVIE: typed<{ week: string; day: string }>('arenaAwardView'),
  ARENAENDANIMVIEW: typed<() => void>({ file: 'arenaEndAnimView', noPopAni: true, banEscKey: true }),
  ARENAGAMEENDVIEW: typed<{ resp: LoginServerArenaReport }>({
    file: 'arenaGameEndView',
    banEscKey: true,
  }),
  ARENARANKVIEWMAIN: 'arenaRankViewMain',
  ARENARULEVIE: 'arenaRuleView',
  ARENASTARTANIMVIEW: { file: 'arenaStartAnimView', noPopAni: true, banEscKey: true },
  ARENAUNLOCKTIPSVIEW: typed<{ resp: ArenaUnlockCheckResp | null; type: number }>({
    file: 'arenaUnlockTipsView',
  }),
  ARENAVIEWMAIN: { file: 'arenaViewMain', noPopAni: true },
});

/**
 * An interface can't extend a typeof expression directly, so the type gets a name first.
 */
type Views = typeof views;
/**
 * Merges these keys into the shared table, which makes them known to the type checker wherever
 * views are opened.
 */
declare module '@game/client/util/views/ViewConstantVals' {
  interface ViewTable extends Views {}
}

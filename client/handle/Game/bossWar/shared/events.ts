import type { WORLD_BOSS_SKILL } from '@game/client/util/constants/enums';
import type { BossInfo } from '@game/client/util/records/sessionShapes';

// What the parts of both bosses' overlays tell each other.

export interface BossSkill {
  skill_id: WORLD_BOSS_SKILL;
  /** The seconds that it still lasts; 0 ends it. */
  time: number;
  /** The ice's slow-down: 1 doubles the time between shots. */
  ratioTime: number;
  /** The player whom it strikes. */
  userId: number;
}

declare module '@game/engine' {
  interface GlobalEvents {
    GAME_BOSS_CONFIG_NOTIFY: [{ data: BossInfo }];
    WORLD_BOSS_CONFIG_NOTIFY: [{ data: BossInfo }];
    WORLD_BOSS_REFRESH_DAMAGE: [ownDamage: number];
    WORLD_BOSS_SKILL_EVENT: [skill?: BossSkill];
  }
}

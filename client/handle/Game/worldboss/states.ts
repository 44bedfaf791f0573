/*
 * Names the world boss's clips for foreground, background and body, with the status number as the
 * index, and tells which states are his last.
 */
import { WORLD_BOSS_STATUS } from '@game/client/util/constants/enums';

/** The foreground's clip for each `WORLD_BOSS_STATUS`. */
export const STATE_CLIPS = ['1_appear', '2_idle', '3_hitted', '4_attack1', '5_attack2', '6_disappear', '7_dead'];
export const BACKGROUND_CLIPS = STATE_CLIPS.map(name => `${name}_bk`);
/**
 * `with` returns a copy, so the foreground keeps its own name for this state.
 */
export const BODY_CLIPS = STATE_CLIPS.with(WORLD_BOSS_STATUS.SKILL1, '4_attact1');

export const isFinal = (status: WORLD_BOSS_STATUS): boolean =>
  status === WORLD_BOSS_STATUS.DIS_APPEAR || status === WORLD_BOSS_STATUS.DEAD;

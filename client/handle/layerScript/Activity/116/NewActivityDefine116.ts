/*
 * Gathers the constants of activity 116: its type number, its event names, the reward states and
 * the button frame for each state. The declaration below them merges into the engine's event table
 * and only types the payloads.
 */
import { Allow } from '@game/common/data/centre';
import { ROOM_NAMES } from '@game/common/data/rooms';
import type { LoginServerNQZDYActivityAwardReq } from '@game/common/proto';

export const NewActivityDefine116 = {
  ACT_TYPE: 116,
  ActEvent: { REQ_REWARD_116: 'req_reward_116', CLICK_ITEM_BG116: 'click_item_bg116' },
  /** By tab. */
  ROOM_TYPE: ROOM_NAMES,
  RewardStatus: { NONE: Allow.UNREACHED, CANGET: Allow.CLAIMABLE, GONE: Allow.CLAIMED },
  /** For each state, the frame of a `TaskStateButton`. */
  BtnTaskStatus: { [Allow.UNREACHED]: 0, [Allow.CLAIMABLE]: 1, [Allow.CLAIMED]: 2 } as Record<number, number>,
} as const;

declare module '@game/engine' {
  interface GlobalEvents {
    req_reward_116: [claim: LoginServerNQZDYActivityAwardReq];
    ACTIVITY116ITEMCLICK: [target: { fishtype: number; fishcount: number }];
  }
}

import { request } from '@game/client/util/Components/turn/request';
import { Allow } from '@game/common/data/centre';
import { type Award, buildProto, CmdCode } from '@game/common/proto';
import type { LoginServerNQZDYActivityAwardReq as Claim, LoginServerNQZDYActivityItem } from '@game/common/proto';

export type RoomEntry = LoginServerNQZDYActivityItem;

export const BOX = { fishType: 0, fishCount: 0 };

export const hasTaskDue = (entry?: RoomEntry): boolean =>
  entry?.loginServerNQZDYRoomItems.some(({ allow }) => allow === Allow.CLAIMABLE) ?? false;

/** The task that a claim means, or the entry itself for its box. */
export function claimedIn(entries: readonly RoomEntry[], { type, fishType, fishCount }: Claim) {
  const entry = entries.find(each => each.type === type);
  if (fishType === BOX.fishType) return entry;
  return entry?.loginServerNQZDYRoomItems.find(task => task.fishType === fishType && task.fishCount === fishCount);
}

/** The reply names no awards, so a claim brings those that its page has listed. */
export const collectionClaim = (claim: Claim, awards: readonly Award[] = []) =>
  request(
    CmdCode.LOGIN_SERVER_NQZDY_AWARD,
    buildProto.LoginServerNQZDYActivityAwardResp,
    buildProto.LoginServerNQZDYActivityAwardReq,
    claim,
    { isOwn: ({ type, fishType }) => type === claim.type && fishType === claim.fishType, awardsOf: () => awards },
  );

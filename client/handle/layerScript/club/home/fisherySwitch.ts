/*
 * A truthy entry under the current channel's id in the clubFishing config closes the fishery; a
 * missing config or entry leaves it open.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';

/** Whether this channel offers no fishery. */
export function isFisheryClosed(): boolean {
  const config = GameUtil.getClientNeedJson<{ channel?: Record<string, unknown> }>('clubFishing');
  return Boolean(config?.channel?.[ConstantVals.channelId]);
}

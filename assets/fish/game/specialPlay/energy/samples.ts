/*
 * Sets up two samples of the same play: the hall, entered by sending a game login once the icons
 * are there, and the rule view with one line of text.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity401RuleUrl } from '@game/client/handle/layerScript/Activity/bazaar/ruleViews';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { askActivityIcons } from '@game/client/util/shorthands';
import { ROOM_KINDS, ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { clock } from '@game/engine';

/** A room takes its plays from the hall's icons, so these have to arrive first. */
async function enterFromHall(): Promise<void> {
  // The request goes out once; after it the list is polled, sleeping 200 between looks, and the
  // login waits until it holds an entry.
  askActivityIcons();
  while (GameUtil._activityIconList.length === 0) await clock.sleep(200);
  LoginManger.sendGameLgin(ROOM_KINDS[0].serverId, ConstantVals.GAME_TYPE_NORMAL, '新');
}

export const samples: Samples = {
  energyRoom: { scenario: '401', scene: 'Hall', show: enterFromHall },
  energyRule: { view: Activity401RuleUrl, data: () => `1. 活动期间，在${ROOMS_IN_WORDS}开炮即可积攒能量。` },
};

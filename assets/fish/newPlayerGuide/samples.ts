/*
 * Lists sample states for the guides. Most of them enter a scene under a scenario, wait a moment
 * and then ask LoginManger to deal one guide by its number, as the game itself would be asked.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { UNLOCK_NEW_MODEL_ENUM } from '@game/client/util/ConstantVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { clock } from '@game/engine';

/**
 * A fixed wait, not tied to any signal from the scene.
 */
const SITTING_DOWN_MS = 2500;

/**
 * The guide comes as a function, so that it is dealt after the wait and not while this list is
 * being built.
 */
const inRoom = (scenario: string, dispatch: () => void): Sample => ({
  scenario,
  scene: 'Game',
  show: () => clock.sleep(SITTING_DOWN_MS).then(dispatch),
});
/**
 * Also opens a view, for guides that point at something inside it.
 */
const inHall = (id: number, view: ViewDescriptor): Sample => ({
  scenario: 'moduleGuides',
  scene: 'Hall',
  view,
  // Returns the promise, so a caller can wait until the guide has been dealt.
  show: () => clock.sleep(SITTING_DOWN_MS).then(() => LoginManger.onDealModuleGuide(id)),
});
const step = (id: number) => inRoom('itemGuide', () => LoginManger.onDealNewPlayerGuide(id));

/**
 * The last two need no dispatch: one shows a prefab directly, the other opens a view with its
 * data.
 */
export const samples: Samples = {
  guideShoot: step(2),
  guideTalk: step(14),
  guideClaim: step(4),
  guideSkill: step(5),
  guideProp: inRoom('moduleGuides', () => LoginManger.onDealPropGuide(20_103)),
  guidePrize: inRoom('moduleGuides', () => LoginManger.onDealModuleGuide(10_301)),
  guideBag: inHall(10_203, ViewConstantVals.BAG),
  cannonGuide: { scene: 'Game', loggedIn: true, prefab: 'fish/newPlayerGuide/cannonGuide' },
  unlockTip: { loggedIn: true, view: ViewConstantVals.UNLOCKMODULEVIEW, data: () => [UNLOCK_NEW_MODEL_ENUM.ROOM_QIAN] },
};

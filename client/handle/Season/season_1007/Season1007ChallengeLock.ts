import { ChallengeLock } from '@game/client/handle/Season/season_1/ChallengeLock';

/** The same offer among the views of season 1007, which show no assets that it could change. */
export class Season1007ChallengeLock extends ChallengeLock {
  protected override onUnlocked(): void {}
}

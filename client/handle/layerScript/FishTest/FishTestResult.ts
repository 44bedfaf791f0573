/*
 * Shows success or failure by the number the view was opened with, 1 meaning passed, and its
 * button replaces both the result and the quiz with the wheel.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import type { ClickEvent } from '@game/engine';

/** Tells whether every answer was right, and leads on to the wheel either way. */
export class FishTestResult extends ResourceKeepComponent {
  override onLoad(): void {
    const hasPassed = PopDataLayer.of(this, Views.FISH_TEST_RESULT).data === 1;
    this.node.get('success').active = hasPassed;
    this.node.get('failed').active = !hasPassed;
  }

  clickLottly({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    open(Views.FISH_TEST_LOTTLY);
    // Closing the result ends the wait in the quiz view's `clickAnswerCb`, which therefore checks
    // `isValid` before it asks for anything more.
    closeViews(Views.FISH_TEST_RESULT, Views.FISH_TEST_VIEW);
  }
}

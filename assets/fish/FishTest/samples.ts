/*
 * Names three samples: the quiz, its result opened with 1 as data, and the prize wheel.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  quiz: { scenario: 'weekQuiz', view: Views.FISH_TEST_VIEW },
  quizPassed: { view: Views.FISH_TEST_RESULT, data: () => 1 },
  quizWheel: { scenario: 'weekQuiz', view: Views.FISH_TEST_LOTTLY },
};

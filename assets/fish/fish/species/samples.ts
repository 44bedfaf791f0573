/*
 * Builds a sample for each kind that has a result view, keyed by `result` and the kind. The score
 * is made up from the kind's worth, so no played game is needed.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { RESULT_VIEWS, resultViewOf, WHEEL_AFTER_RESULT } from '@game/client/handle/Game/fishKinds/results/resultViews';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';

function resultOf(kind: number): Sample {
  const { worth } = speciesOf(kind);
  const score = worth * 1000;
  // These kinds get an object with the multiple, the others the bare score: a worth of 50 gives {
  // score: 50000, fishmutiple: 50 } or just 50000.
  const isRecord = WHEEL_AFTER_RESULT.has(kind) || kind === FISHNAMETYPE.MIN_LOONG;
  return { view: resultViewOf(kind), data: () => (isRecord ? { score, fishmutiple: worth } : score) };
}

export const samples: Samples = Object.fromEntries(
  [...RESULT_VIEWS.keys()].map(kind => [`result${kind}`, resultOf(kind)]),
);

/*
 * Lists sample setups for the worship screens, keyed by name. Each entry of `TYPES` passes through
 * `samplesOf`, and the resulting pairs are flattened into one object.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import { subViewsOf } from '@game/client/handle/layerScript/Activity/worship/Edition';
import { viewForKey } from '@game/client/util/views/ViewConstantVals';

/**
 * Maps an edition to its activity type. Only 402 differs, with type 403.
 */
const TYPES = { 402: 403, 414: 414, 434: 434, 436: 436, 438: 438 };

/** Only the first edition's main view has an icon; the others' are seen here alone, with its server. */
function samplesOf([edition, type]: [string, number]): [string, Sample][] {
  // `Object.entries` yields the edition as a string, hence the conversion.
  const { rule, smallGift } = subViewsOf(Number(edition));
  const main = { name: `worshipMain${edition}`, path: `fish/activity/${edition}/worshipMainView` };
  const ofMain: [string, Sample][] = [
    [`worship${edition}`, { scenario: '402', view: edition === '402' ? viewForKey('ACTIVITY_402') : main }],
    [`worship${edition}Bag`, { scenario: '402', view: smallGift }],
  ];
  // `type` has to be a number: for 402, `type + 1` gives `ACTIVITY_404`. Edition 436 returns three
  // samples, the others five.
  return [
    [`worship${edition}Stages`, { scenario: `${type}`, scene: 'Game', view: viewForKey(`ACTIVITY_${type}`) }],
    [`worship${edition}Packs`, { scenario: `${type}`, view: viewForKey(`ACTIVITY_${type + 1}`) }],
    [`worship${edition}Rule`, { view: rule, data: () => '1. 完成任务获得爱心，集满即可过关。' }],
    ...(edition === '436' ? [] : ofMain),
  ];
}

export const samples: Samples = Object.fromEntries(Object.entries(TYPES).flatMap(samplesOf));

/*
 * Registers the worship prefabs of each edition by path. Each series pairs a path rule with a
 * builder that imports its part module only when called.
 */
import { prefabSeries } from '@game/assets/prefabSeries';

/**
 * The first entry must stay 402: `numbered` compares with it to give
 * `fish/activity/402/worshipLv`, but `fish/activity/414/414Lv`.
 */
const EDITIONS = [402, 414, 434, 436, 438];
/**
 * Edition 436 is absent, so it gets no main view and no small gift.
 */
const WITH_MAIN_VIEW = [402, 414, 434, 438];

const pathOf = (file: string) => (edition: number) => `fish/activity/${edition}/worship${file}`;
/** The later editions name these two after their number. */
const numbered = (file: string) => (edition: number) =>
  edition === EDITIONS[0] ? pathOf(file)(edition) : `fish/activity/${edition}/${edition}${file}`;

/**
 * The spreads share one object, so paths must differ between series.
 */
export default {
  ...prefabSeries(EDITIONS, numbered('Lv'), async edition => (await import('./parts/level')).levelOf(edition)),
  ...prefabSeries(EDITIONS, numbered('Gift'), async edition => (await import('./parts/gifts')).giftOf(edition)),
  ...prefabSeries(EDITIONS, pathOf('Rule'), async edition => (await import('./parts/gifts')).ruleOf(edition)),
  ...prefabSeries(WITH_MAIN_VIEW, pathOf('GiftSmall'), async edition =>
    (await import('./parts/gifts')).smallGiftOf(edition),
  ),
  ...prefabSeries(WITH_MAIN_VIEW, pathOf('MainView'), async edition =>
    (await import('./parts/main')).mainViewOf(edition),
  ),
};

import { FIGURE_PICTURES } from '@game/assets/fish/fish/species/puppet';
import * as of402 from '@game/client/handle/layerScript/Activity/402/pages';
import * as of414 from '@game/client/handle/layerScript/Activity/414/pages';
import * as of434 from '@game/client/handle/layerScript/Activity/434/pages';
import * as of436 from '@game/client/handle/layerScript/Activity/436/pages';
import * as of438 from '@game/client/handle/layerScript/Activity/438/pages';

/** The scripts of an edition's views. Those of any edition bind the same nodes, so the first stands for all. */
export interface Scripts {
  Level: typeof of402.Activity_402_level;
  Stage: typeof of414.Activity_414_LvSubview;
  Gift: typeof of414.Activity_414_gift;
  Rule: typeof of402.Activity_402_rule;
  Main: typeof of414.Activity_414_mainView;
  Tribute: typeof of402.Activity_402_tribute;
  SmallGift: typeof of402.Activity_402_smallGift;
}

const PAGES: Record<string, unknown> = { ...of402, ...of414, ...of434, ...of436, ...of438 };
const SUFFIXES = {
  Level: 'level',
  Stage: 'LvSubview',
  Gift: 'gift',
  Rule: 'rule',
  Main: 'mainView',
  Tribute: 'tribute',
  SmallGift: 'smallGift',
};

export const scriptsOf = (edition: number) =>
  Object.fromEntries(
    Object.entries(SUFFIXES).map(([role, suffix]) => [role, PAGES[`Activity_${edition}_${suffix}`]]),
  ) as unknown as Scripts;

/** The kind of each edition's figure, which is the boss of its last stage. */
const FIGURE_KINDS: Record<number, number> = { 402: 112, 414: 168, 434: 150, 436: 192, 438: 219 };
export const figureLayersOf = (edition: number) => `${FIGURE_PICTURES}${FIGURE_KINDS[edition]}`;

export const lookOf = (edition: number) => `fish/activity/${edition}`;
/** The first edition's stages have a look of their own, by their type. */
export const stagesLookOf = (edition: number) => lookOf(edition === 402 ? 403 : edition);
export const RES = 'fish/activity/worship/';

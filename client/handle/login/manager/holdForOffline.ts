import { resLoader } from '@game/client/res/ResLoader';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GREY_BACKGROUND } from '@game/client/util/views/BgLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Prefab } from '@game/engine';

const ITEM_INFO = 'fish/compose/ItemInfo';

/**
 * Fetches what must be able to appear without a network, and keeps it for the whole run: the notice of the loss, the
 * tips, and the way back to the login view. The description of a prop is kept too, since a tap expects it at once.
 */
export function holdForOffline(): void {
  const tips = ['commonwait', 'reswait', 'tipsOne', 'tipsTwo', 'tipsSml'].map(name => `fish/common2/perfab/${name}`);
  // A start in the new year's look has given these scenes other names.
  const { LOADINGSCENENAME, LONGINSCENENAME } = ConstantVals;
  const scenes = [LOADINGSCENENAME, LONGINSCENENAME].map(name => `scenes/${name}`);
  const { path: notice } = ViewConstantVals.LOGINNETCUTVIEW;
  for (const path of [GREY_BACKGROUND, notice, ITEM_INFO, ...tips, ...scenes]) void resLoader.load(path, Prefab);
}

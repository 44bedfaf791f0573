import { installLabelExt } from '@game/client/util/labelExt';
import { fadeChosenTabs } from '@game/client/util/Components/tabs/fadeChosenTabs';
import { installClickSound } from '@game/client/util/sound/clickSound';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { host } from '@game/engine';
import { fillServices } from './fillServices';
import { installHost } from './installHost';

/** What the client needs before its first scene, in a browser and in tests alike. */
export async function prepareClient(): Promise<void> {
  fillServices();
  installLabelExt();
  installClickSound();
  fadeChosenTabs();
  // For the page that embeds the game.
  host.globals.PopLayerManager = PopLayerManger;
  await installHost();
}

/*
 * Registers the sample `noviceEvent`, which opens the main view under scenario 247.
 */
import type { Samples } from '@game/assets/Sample';
import { XSHDView } from '@game/client/handle/layerScript/Activity/247/XSHDDefine';

export const samples: Samples = { noviceEvent: { scenario: '247', view: XSHDView.MainView } };

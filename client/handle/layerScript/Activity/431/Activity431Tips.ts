/*
 * A message box that adds nothing to the shared one.
 */
import { MessageBox } from '@game/client/handle/layerScript/Activity/kit/MessageBox';

export class Activity431Tips extends MessageBox {}

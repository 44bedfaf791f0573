/*
 * Sets up the shared SinglePack page with its own look and texts and the paySeaGod method.
 */
import { SinglePack } from './parts/SinglePack';

export default <SinglePack look="fish/activity/236" pay="paySeaGod" slogan="深海宝藏" note="海神相助 满载而归" />;

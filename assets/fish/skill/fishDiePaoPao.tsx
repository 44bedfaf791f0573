/*
 * One burst of twelve bubbles drawn with the blue picture.
 */
import { Bubbles } from '../texiao/parts/sprays';

export default <Bubbles spriteFrame="fish/texiao/bubbleBlue" burst={12} />;

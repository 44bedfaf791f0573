/*
 * One burst of twelve bubbles drawn with the green picture.
 */
import { Bubbles } from '../texiao/parts/sprays';

export default <Bubbles spriteFrame="fish/texiao/bubbleGreen" burst={12} />;

/*
 * Gives the message box of activity 442 a class of its own, with nothing added.
 */
import { MessageBox } from '../kit/MessageBox';

export class Activity442Tips extends MessageBox {}

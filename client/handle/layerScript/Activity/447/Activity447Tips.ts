/*
 * Gives the event a message box class of its own, unchanged.
 */
import { MessageBox } from '../kit/MessageBox';

export class Activity447Tips extends MessageBox {}

/*
 * Gives the festival a message box class without changing MessageBox.
 */
import { MessageBox } from '../kit/MessageBox';

export class Activity448Tips extends MessageBox {}

/*
 * Gives the event its own rule layer, with wholly inherited behaviour.
 */
import { MessageRule } from '../kit/MessageRule';

export class BingXueRuleLayer extends MessageRule {}

/*
 * Takes all its behaviour from MessageRule and adds nothing to it.
 */
import { MessageRule } from '../kit/MessageRule';

export class DWRuleLayer extends MessageRule {}

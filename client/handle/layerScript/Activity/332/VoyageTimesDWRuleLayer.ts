/*
 * Gives activity 332 its own rule view class, with behaviour wholly inherited.
 */
import { DWRuleLayer } from '../314/DWRuleLayer';

export class VoyageTimesDWRuleLayer extends DWRuleLayer {}

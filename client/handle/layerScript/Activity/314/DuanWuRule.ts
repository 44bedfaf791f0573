/*
 * Takes all its behaviour from newRulePlus and adds nothing to it.
 */
import { newRulePlus } from '@game/client/util/Components/rules/newRulePlus';

export class DuanWuRule extends newRulePlus {}

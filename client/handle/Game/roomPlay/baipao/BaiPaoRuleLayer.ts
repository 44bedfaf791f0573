import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { BaiPaoViewConstantVals } from './BaiPaoConfig';

/** The poker's rules, which stand in its prefab. */
export class BaiPaoRuleLayer extends ResourceKeepComponent {
  clickClose(): void {
    closeViews(BaiPaoViewConstantVals.RuleLayer);
  }
}

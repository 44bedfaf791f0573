import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { closeViews } from '@game/client/util/shorthands';
import { WanPaoViewConstantVals } from './WanPaoData';

/** The bow play's rules, which stand in its prefab. */
export class WanPaoRuleLayer extends ResourceKeepComponent {
  clickClose(): void {
    closeViews(WanPaoViewConstantVals.RuleLayer);
  }
}

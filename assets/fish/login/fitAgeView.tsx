import { Panel, panelSizes, paperOf } from '@game/assets/theme';
import { FitAgeView } from '@game/client/handle/login/gates/FitAgeView';
import { call } from '@game/engine';
import { AGE_NOTICE } from './parts/documents';
import { Reading } from './parts/Reading';

export default (
  <node name="fitAgeView">
    <FitAgeView />
    <Panel title="适龄提示" size={panelSizes.medium} onClose={call(FitAgeView, 'clickClose')} />
    <Reading document={AGE_NOTICE} {...paperOf(panelSizes.medium)} />
  </node>
);

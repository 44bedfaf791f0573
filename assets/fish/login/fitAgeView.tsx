/*
 * Shows the age notice as scrolling text on a panel of its own size, and the paper area is derived
 * from that size so both change together.
 */
import { Panel, paperOf } from '@game/assets/theme';
import { FitAgeView } from '@game/client/handle/login/gates/FitAgeView';
import { call } from '@game/engine';
import { AGE_NOTICE } from './parts/documents';
import { Reading } from './parts/Reading';

const SIZE = [760, 420] as const;

export default (
  <node name="fitAgeView">
    <FitAgeView />
    <Panel title="适龄提示" size={SIZE} onClose={call(FitAgeView, 'clickClose')} />
    <Reading document={AGE_NOTICE} {...paperOf(SIZE)} />
  </node>
);

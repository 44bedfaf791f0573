/*
 * Shows four cards side by side, one for each band of cricket grades, with a sample cricket on
 * each; the panel's close button is the one control set here.
 */
import { Card, Outlined } from '@game/assets/theme';
import { Activity431Frame } from '@game/client/handle/layerScript/Activity/431/Activity431Frame';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { Cricket } from './parts/cricket';
import { look } from './parts/look';

/**
 * The second entry is a skin name as used in crickets.ts. Cards stand 216 apart around the centre:
 * (0 - 1.5) * 216 = -324 for the first, which leaves 10 between cards 206 wide.
 */
const TIERS = [
  ['1品-3品', '1p_hong', 'gold'],
  ['4品-6品', '4p_lan', 'blue'],
  ['7品-8品', '7p_huang', 'go'],
  ['9品-10品', '9p_hui', 'grey'],
] as const;

export default (
  <node name="challenge">
    <Activity431Frame />
    <EventPanel look={look} title="分级挑战" size={[920, 460]} onClose={call(Activity431Frame, 'onClose')}>
      {TIERS.map(([grades, skin, tone], tier) => (
        <Card tone={tone} size={[206, 340]} at={[(tier - 1.5) * 216, 0]}>
          <Cricket skin={skin} scale={0.85} at={[0, 36]} />
          <Outlined text={`出战蟋蟀：${grades}`} fontSize={20} size={[194, 28]} at={[0, -130]} />
        </Card>
      ))}
    </EventPanel>
  </node>
);

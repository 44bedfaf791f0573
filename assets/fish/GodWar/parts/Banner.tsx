import { Icon } from '@game/assets/theme';
import type { NodeProps } from '@game/engine';
import { ART } from './look';

/** The emblems "ad" and "zs", of which a script shows that of a camp. */
export const CampEmblems = (props: NodeProps) => (
  <node {...props}>
    {['ad', 'zs'].map(camp => (
      <Icon name={camp} picture={`${ART}/${camp}`} side={62} active={false} />
    ))}
  </node>
);

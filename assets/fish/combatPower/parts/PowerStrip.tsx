/*
 * Builds a pill-shaped button that shows a combat power with its caption. CombatPowerNumNode
 * receives the view type, the names of the parts and the paths of two captions to choose from; the
 * fire and the monster start hidden. Whatever else a caller passes goes to the outer node after
 * its name, so the strip can be placed from outside, and a name passed in replaces the default
 * one.
 */
import { colors, Outlined } from '@game/assets/theme';
import { CombatPowerNumNode } from '@game/client/handle/layerScript/CombatPower/CombatPowerNumNode';
import { call, type NodeProps } from '@game/engine';

const RES = 'fish/combatPower/res/';

/** A combat power on its strip. `viewType` says where it stands. */
export const PowerStrip = ({ viewType = 0, ...props }: NodeProps & { viewType?: number }) => (
  <node name="combatPowerNumNode" {...props}>
    <CombatPowerNumNode
      p_viewType={viewType}
      p_currentCombatPowerLb="value"
      p_zhanliSp="caption"
      p_zhanliSpf={`${RES}power`}
      p_dqzhanliSpf={`${RES}ownPower`}
      p_hideFire={['fire']}
      p_hideNode="strip"
      p_northSeaNode="northSea"
      p_arrowNode="arrow"
    />
    <button name="strip" spriteFrame="theme/pill" size={[330, 46]} onClick={call(CombatPowerNumNode, 'onClick')}>
      <sprite name="fire" spriteFrame={`${RES}fire`} at={[-152, 6]} active={false} />
      <sprite name="caption" spriteFrame={`${RES}power`} at={[-66, 0]} />
      <Outlined name="value" fontSize={32} color={colors.gold} size={[130, 40]} at={[66, 0]} />
      <sprite name="arrow" spriteFrame="theme/right" size={[34, 34]} angle={-90} at={[144, 0]} />
      <sprite name="northSea" spriteFrame={`${RES}monster`} at={[142, 2]} active={false} />
    </button>
  </node>
);

import { Glints } from '@game/assets/fish/texiao/parts/sprays';
import { Bar, Icon, Rich, SignButton } from '@game/assets/theme';
import { skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { EnergyRefreshScript } from '@game/client/handle/Game/paoTaiSkill/EnergyRefreshScript';
import { call } from '@game/engine';

/** Right of the cannon, above the button of automatic fire. */
export const EnergyBar = ({ kind }: { kind: number }) => (
  <node name={`bg_${kind}`} at={[210, 76]}>
    <EnergyRefreshScript energyPro="energy" maxPar="glints" tipSpr="bubble" tip="description" />
    <Bar name="energy" size={[140, 22]} tone="purple" dark text="能量" progress={0} />
    <Glints rate={14} speed={[20, 70]} diameter={[10, 20]} node={{ size: [140, 16], active: false }} />
    <Icon name="crest" picture={skinPath(kind, 'crest')} side={80} at={[-76, 0]} />
    <SignButton
      name="skillHelp"
      sign="help"
      side={38}
      at={[88, 0]}
      onClick={call(EnergyRefreshScript, 'onClickDesc')}
    />
    <sprite name="bubble" spriteFrame="theme/paper" size={[230, 116]} at={[84, 84]} active={false}>
      <Rich name="description" size={[200, 0]} lineHeight={28} />
    </sprite>
  </node>
);

/*
 * Assembles the page for building a cannon from the shared build panel, two captioned texts and a
 * slot for the power display.
 */
import { Outlined, Paper } from '@game/assets/theme';
import { wingCannonBuild as CannonBuild } from '@game/client/handle/Game/wing/build/wingCannonBuild';
import { BuildPanel } from './BuildPanel';
import { Captioned, PAGE, Vault } from './pieces';

/**
 * The vault named nothing comes last and has the page's full size, so when shown it covers the
 * builder with the message that there are no parts.
 */
export const BuildPage = () => (
  <node name="buildPage" at={PAGE.at}>
    <CannonBuild powerNode="power" />
    <Vault size={PAGE.size} />
    <Paper size={[780, 424]} at={[0, 52]} />
    <BuildPanel at={[0, 52]} />
    <Captioned caption="技能" label="skillDesc" box={[490, 48]} at={[-390, -174]} />
    <Captioned caption="羁绊" label="skillJiBan" box={[490, 26]} at={[-390, -228]} />
    <node name="power" at={[280, -212]} scale={0.7} />
    <Vault name="nothing" size={PAGE.size} active={false}>
      <Outlined text="暂无可组装的部件" fontSize={30} />
    </Vault>
  </node>
);

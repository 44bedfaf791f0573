/*
 * Shows the progress of the hot update as a label and a bar on one board; HotUpdate binds both by
 * name and starts from the project manifest.
 */
import { Board } from '@game/assets/fish/new_login/parts/branding';
import { MIDDLE } from '@game/assets/fish/new_login/parts/LivingSea';
import { Bar, Outlined } from '@game/assets/theme';
import { HotUpdate } from '@game/client/handle/hot/HotUpdate';

export default (
  <node name="hot" at={MIDDLE}>
    <HotUpdate totalLabel="total" totalProgressBar="progressBar" manifestUrl="project.manifest" />
    <Board size={[780, 96]} at={[0, -234]} />
    <Outlined name="total" fontSize={24} at={[0, -216]} />
    <Bar dark tone="gold" progress={0} size={[720, 28]} at={[0, -252]} />
  </node>
);

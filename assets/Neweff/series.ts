/*
 * Builds two series of prefabs from lists of names, the blasts and the wheels, and imports the
 * component that draws them when one is asked for.
 */
import { prefabSeries } from '@game/assets/prefabSeries';
import { EVENT_WHEELS, KINDS_BY_WHEEL, wheelPath } from '@game/client/handle/Game/effect/wheel/wheelTable';

export default {
  ...prefabSeries(
    ['b1', 'b2', 'b3', 'b4', 'b5', 'b6'],
    name => `Neweff/${name}`,
    async name => (await import('../fish/texiao/parts/Blast')).Blast({ name }),
  ),
  ...prefabSeries([...Object.keys(KINDS_BY_WHEEL), ...Object.values(EVENT_WHEELS)], wheelPath, async name =>
    (await import('./parts/Wheel')).Wheel({ name }),
  ),
};

import { prefabSeries } from '@game/assets/prefabSeries';
import { look, REALMS } from '../parts/look';

/** The guards of the dungeons. */
export default prefabSeries(
  REALMS.map(([, letter]) => letter),
  letter => `${look}/spine/liudao_${letter}`,
  async letter => (await import('../parts/Fighter')).fighter({ folder: `${look}/guard/${letter}`, isFacingLeft: true }),
);

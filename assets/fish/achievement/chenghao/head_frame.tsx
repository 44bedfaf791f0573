/*
 * Half-transparent rays, sized to sit behind a head frame.
 */
import { Rays } from '@game/assets/theme';

export default <Rays name="head_frame" size={[110, 110]} opacity={150} />;

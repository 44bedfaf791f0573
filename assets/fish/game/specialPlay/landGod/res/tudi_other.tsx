/*
 * Marker with the god's portrait, saying that his play is running.
 */
import { Marker } from '../../parts/pieces';

export default <Marker name="tudi_other" figure="fish/game/specialPlay/landGod/res/portrait" text="土地公送财中…" />;

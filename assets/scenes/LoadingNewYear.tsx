/*
 * Makes the same loading scene with the New Year sea.
 */
import { loadingScene } from '@game/assets/fish/loading/parts/loadingScene';
import { NEW_YEAR } from '@game/assets/fish/new_login/parts/LivingSea';

export default loadingScene(NEW_YEAR);

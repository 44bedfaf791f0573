/*
 * Makes the loading scene with the everyday version of the sea.
 */
import { loadingScene } from '@game/assets/fish/loading/parts/loadingScene';
import { EVERY_DAY } from '@game/assets/fish/new_login/parts/LivingSea';

export default loadingScene(EVERY_DAY);

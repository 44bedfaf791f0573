/*
 * Builds a login scene by handing the NEW_YEAR season to the shared loginScene function.
 */
import { NEW_YEAR } from '@game/assets/fish/new_login/parts/LivingSea';
import { loginScene } from '@game/assets/fish/new_login/parts/loginScene';

export default loginScene(NEW_YEAR);

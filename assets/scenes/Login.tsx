/*
 * Makes the login scene with the everyday version of the sea.
 */
import { EVERY_DAY } from '@game/assets/fish/new_login/parts/LivingSea';
import { loginScene } from '@game/assets/fish/new_login/parts/loginScene';

export default loginScene(EVERY_DAY);

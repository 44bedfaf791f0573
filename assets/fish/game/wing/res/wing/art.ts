/*
 * Draws one picture for each wing kind, filed under that kind's wingPath.
 */
import { oneByOne } from '@game/assets/art';
import { WING_KINDS, wingPath } from '@game/client/handle/Game/cannon/skinPaths';
import { wing } from './drawings';

export default oneByOne(Object.fromEntries(WING_KINDS.map(kind => [wingPath(kind), wing(kind)])));

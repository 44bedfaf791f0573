/*
 * Defines the troops for attack, defence and building, and the dearer order that rallies a camp.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  TROOPS: prop(1100501, '军备', 2, '九州风云中用于进攻、防守和筑城', soldFor(10)),
  ORDER: prop(1100502, '军令', 3, '九州风云中用于发布军令，号召同阵营玩家', soldFor(100)),
};

/*
 * Defines the seal with which a player attacks the guards of an underground palace.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  SEAL: prop(142101, '厚土令', 2, '六道地宫活动中用于向地宫守卫发起攻击', soldFor(700)),
};

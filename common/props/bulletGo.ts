/*
 * Defines the ticket for taking part in a draw for bullets; it sells for 3000.
 */
import { prop, soldFor } from '../data/props';

export const props = { TICKET: prop(123001, '奖券', 2, '用于参与炮弹夺宝', soldFor(3000)) };

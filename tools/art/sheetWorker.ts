/*
 * Hands encodeSheet to the crew as what answers its orders.
 */
import { takeOrders } from './crew';
import { encodeSheet } from './encodeSheet';

takeOrders(encodeSheet);

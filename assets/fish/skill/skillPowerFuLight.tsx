/*
 * The laser's ray, with the looks of both seats.
 */
import { Ray } from './parts/laser';

export default <Ray />;

/*
 * Places the hall's main area alone, under the name middle.
 */
import { Middle } from './parts/Middle';

export default <Middle name="middle" />;

/*
 * Makes Odin's camp figure for the hall, without an offset.
 */
import { HallFigure } from '../../../parts/HallFigure';

export default <HallFigure name="rk_ad" picture="ad" />;

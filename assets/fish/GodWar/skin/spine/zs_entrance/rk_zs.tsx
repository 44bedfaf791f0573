/*
 * Makes Zeus's figure, shifted to [30, -20] against the offset.
 */
import { HallFigure } from '../../../parts/HallFigure';

export default <HallFigure name="rk_zs" picture="zs" offset={[-30, 20]} />;

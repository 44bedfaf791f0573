/*
 * Letters two headings in ink colour with a paper-coloured edge.
 */
import { colors, lettering, under } from '@game/assets/art';

const heading = (text: string) => lettering(text, 26, { fill: colors.ink, edge: colors.paper });

export default under('/fish/bag/bagRes/', { wz_sjbd: heading('手机绑定'), wz_aqm: heading('安全码') });

/*
 * Draws the lettering, button plate and pointing hand for the gift views, keyed by picture path.
 */
import { emoji, fromTable, lettering, plate, under } from '@game/assets/art';
import { tones } from '@game/assets/theme/tokens';

const title = (text: string) => lettering(text, 42, { fill: '#ffffff', edge: tones.gold.ink });

/**
 * Prefixes nest, so jrlb ends up under /fish/qzone/qzonegift/. A key repeated further down would
 * replace the earlier picture.
 */
export default under('/fish/', {
  ...under('qzone/qzonegift/', fromTable({ jrlb: '节日礼包', xslb: '新手礼包', viplb: 'VIP礼包' }, title)),
  ...under('common2/', fromTable({ 'wz_mrlb-2': '每日礼包', wz_viplb: 'VIP礼包' }, title)),
  'common2/wz_qd': lettering('确定', 28, { fill: '#ffffff', edge: tones.go.edge }),
  'common1/btn_common207x70': plate([207, 70], 'go'),
  'channel/hand': emoji('backhand-index-pointing-up', 110, { rotate: -25, shadow: true }),
});

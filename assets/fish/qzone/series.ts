/*
 * Builds a series of gift cell prefabs from one list of names, importing their shared module when
 * a cell is asked for.
 */
import { prefabSeries } from '@game/assets/prefabSeries';

export default prefabSeries(
  [
    'qzonegift/everyDayGitItemView',
    'scoregift/scoreGitItemView',
    'wallet/walletItem',
    'collection/collectionItemView',
    'vipgift/qzoneVipGiftItemView',
  ] as const,
  name => `fish/qzone/${name}`,
  async name => (await import('../channel/parts/giftCells')).giftCells[name],
);

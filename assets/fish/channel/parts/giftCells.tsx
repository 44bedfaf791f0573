/*
 * Pairs five item paths with ready-made cells, which differ only in the script they carry. One
 * helper builds them all at the side length the shelf is measured for, so three of them fill its
 * middle.
 */
import { Cell } from '@game/assets/theme';
import {
  CollectionItemViewScript,
  EveryGiftItemViewScript,
  type GiftCell,
} from '@game/client/handle/layerScript/channel/qzone/GiftCell';
import {
  QzoneVipGiftItemScript,
  ScoreGiftItemViewScript,
  WalletGiftItemViewScript,
} from '@game/client/handle/layerScript/channel/qzone/GiftCell';
import { CELL_SIDE } from './gift';

const cellOf = (Script: typeof GiftCell) => (
  <Cell side={CELL_SIDE}>
    <Script p_sp="icon" p_lb="cnt" />
  </Cell>
);

export const giftCells = {
  'qzonegift/everyDayGitItemView': cellOf(EveryGiftItemViewScript),
  'scoregift/scoreGitItemView': cellOf(ScoreGiftItemViewScript),
  'wallet/walletItem': cellOf(WalletGiftItemViewScript),
  'collection/collectionItemView': cellOf(CollectionItemViewScript),
  'vipgift/qzoneVipGiftItemView': cellOf(QzoneVipGiftItemScript),
};

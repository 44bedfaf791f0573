import { LEFT, Pill } from '@game/assets/theme';
import { SeasonPlayerAssets } from '@game/client/handle/Season/season_1/SeasonPlayerAssets';
import { props } from '@game/common/props/seasons';
import { call, type NodeProps } from '@game/engine';

/** The first two are what the mall sells. Beans have the most digits. */
const ITEMS = [
  { icon: 'theme/ticket', width: 148, isOnSale: true },
  { icon: 'theme/coin', width: 200, isOnSale: true },
  { icon: 'theme/gem', width: 136 },
  { icon: `fish/bag/icon/${props.COIN.id}`, width: 136 },
];

/** The bar of a `SeasonPlayerAssets`. Its items lie side by side, from its place to the right. */
export const SeasonAssets = (props: NodeProps) => (
  <layout name="assetInfo" gap={12} anchor={LEFT} {...props}>
    <SeasonPlayerAssets />
    {ITEMS.map(({ icon, width, isOnSale }, index) => (
      <Pill
        name={`asset${index}`}
        icon={icon}
        width={width}
        onAdd={isOnSale ? call(SeasonPlayerAssets, 'clickAssetAddCb', String(index)) : undefined}
      />
    ))}
  </layout>
);

import { Pill } from '@game/assets/theme';
import { SeasonPlayerAssets } from '@game/client/handle/Season/season_1/SeasonPlayerAssets';
import { props } from '@game/common/props/seasons';
import { call, type NodeProps } from '@game/engine';

const WIDTH = 156;
const ITEMS = ['theme/ticket', 'theme/coin', 'theme/gem', `fish/bag/icon/${props.COIN.id}`];
/** Those that the mall sells. */
const ON_SALE = 2;

/** The bar of a `SeasonPlayerAssets`. Its items lie side by side, from its place to the right. */
export const SeasonAssets = (props: NodeProps) => (
  <node name="assetInfo" {...props}>
    <SeasonPlayerAssets />
    {ITEMS.map((icon, index) => (
      <Pill
        name={`asset${index}`}
        icon={icon}
        width={WIDTH}
        at={[(index + 0.5) * (WIDTH + 12), 0]}
        onAdd={index < ON_SALE ? call(SeasonPlayerAssets, 'clickAssetAddCb', String(index)) : undefined}
      />
    ))}
  </node>
);

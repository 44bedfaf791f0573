import { Glow, Icon, Pill, Text } from '@game/assets/theme';
import { GiftLayerMainPageScript } from '@game/client/handle/layerScript/giftShop/webShop/GiftLayerMainPageScript';
import { GiftLayerMainPropScript } from '@game/client/handle/layerScript/giftShop/webShop/GiftLayerMainPropScript';
import { call, type NodeProps, type Pair } from '@game/engine';
import { ICONS } from './stall';

/** A cell of the web shop. Its picture fills what the name and the price leave. */
export function GiftCell({ size }: { size: Pair }) {
  const [width, height] = size;
  const side = Math.min(width - 40, height - 92);
  return (
    <button name="gift" spriteFrame="theme/row" size={size} onClick={call(GiftLayerMainPropScript, 'onClickProp')}>
      <GiftLayerMainPropScript iconSp="picture" nameLab="name" cntLab="value" />
      <Glow size={[side + 50, side + 30]} at={[0, 6]} />
      <Icon name="picture" side={side} at={[0, 6]} />
      <Text name="name" fontSize={24} size={[width - 20, 30]} at={[0, height / 2 - 24]} />
      <Pill icon={ICONS.crystals} width={124} at={[0, 28 - height / 2]} />
    </button>
  );
}

/** A page of so many cells to a row, filled from its top left. */
export const CellPage = ({ size }: { size: Pair }) => (
  <node name="page" size={size}>
    <GiftLayerMainPageScript itemLay="cells" />
    <layout name="cells" type="grid" gap={10} padding={5} size={size} />
  </node>
);

/** Pages that are swiped, with their dots below. */
export const Pages = ({ size, ...props }: NodeProps & { size: Pair }) => (
  <pageView size={size} {...props}>
    <pageIndicator
      spriteFrame="theme/radio"
      currentFrame="theme/bead"
      dotSize={18}
      gap={10}
      at={[0, -size[1] / 2 - 12]}
    />
  </pageView>
);

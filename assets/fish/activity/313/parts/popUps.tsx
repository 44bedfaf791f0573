/*
 * Builds the shared pop-up parts: a small framed panel, a purchase panel laid inside it, and a
 * full-screen announcement with its entrance clip. The purchase panel's buttons call
 * `DiamondOffer`, but the prefab that shows the panel mounts the script itself. The announcement
 * has no `Animation` of its own, so the node that directly holds it must play `FANFARE`, whose
 * curves find "heading" and "news" by name.
 */
import { Spin } from '@game/assets/theme/Spin';
import { BACKDROP_SIZE, colors, Glow, Icon, LEFT, PriceButton, Rays, Text } from '@game/assets/theme';
import { DiamondOffer } from '@game/client/handle/layerScript/ShanHaiChuMo/DiamondOffer';
import { PropId } from '@game/common/data/props';
import { call, type Children, type Clip, ease, type HandlerCall, type NodeProps, Particles } from '@game/engine';
import { EventPanel } from '../../kit/parts/frames';
import { look, res } from './look';
import { propIcon, Showpiece } from './pieces';

/** A small panel. Its children count from the middle of its paper. */
export const Notice = (props: NodeProps & { title?: string; onClose: HandlerCall }) => (
  <EventPanel look={look} title="温馨提示" size={[620, 400]} {...props} />
);

/**
 * Script fields on the left, node names inside `Offer` on the right. Prefabs spread this onto
 * their script, so renaming the "limit" text there without changing `expLabel` breaks the binding.
 * "cnt" comes with `Showpiece`.
 */
export const OFFER_NODES = { cost: 'price', count: 'cnt', expLabel: 'limit' };

interface OfferProps {
  title: string;
  /**
   * The id picks the icon through `propIcon`; the description wraps within a width of 300.
   */
  prop: { id: number; description: string };
  /** Without it, the prop takes no touches. */
  onProp?: HandlerCall;
}

/** The panel of a `DiamondOffer`. */
export const Offer = ({ title, prop, onProp }: OfferProps) => (
  <Notice title={title} onClose={call(DiamondOffer, 'onClickClose')}>
    <Showpiece prop={prop} at={[-150, 48]} />
    {onProp && <button name="propInfo" size={[108, 108]} at={[-150, 48]} onClick={onProp} />}
    <Text text={prop.description} wrap lineHeight={32} anchor={LEFT} size={[300, 0]} at={[-50, 78]} />
    <Text name="limit" fontSize={24} color={colors.bad} anchor={LEFT} at={[-50, 12]} />
    <PriceButton
      name="buy"
      icon={propIcon({ id: PropId.DIAMOND })}
      size={[200, 66]}
      at={[0, -104]}
      onClick={call(DiamondOffer, 'onClickBuy')}
    />
  </Notice>
);

/**
 * At 14 degrees a second a full turn takes about 26 seconds. Passed props come after the defaults,
 * so a caller can also replace the colour.
 */
export const TurningSigil = (props: NodeProps) => (
  <sprite name="sigil" spriteFrame={res('sigil')} color="#ffe680" {...props}>
    <Spin degreesPerSecond={14} />
  </sprite>
);

/**
 * Directions spread 20 to either side of 90, which keeps the stream a narrow fan. Props go to the
 * node and not to the `Particles`, so callers can move the strip but not alter the stream.
 */
export const Sparks = (props: NodeProps) => (
  <node name="sparks" size={[520, 40]} {...props}>
    <Particles
      spriteFrame="theme/sparkle"
      rate={16}
      life={[1, 1.8]}
      speed={[70, 190]}
      direction={[70, 110]}
      diameter={[14, 32]}
      additive
    />
  </node>
);

/** The entrance of a `Fanfare`. */
export const FANFARE: Clip = {
  name: 'enter',
  seconds: 0.9,
  nodes: {
    heading: {
      scale: [
        [0, 2.6],
        [0.35, 1, ease.backOut],
      ],
      opacity: [
        [0, 0],
        [0.2, 255],
      ],
    },
    news: {
      scaleY: [
        [0, 0],
        [0.3, 0],
        [0.7, 1, ease.backOut],
      ],
    },
  },
};

/** Good news over the whole screen: a "heading" in the light, and below it the children, in "news". */
export const Fanfare = ({ heading, children }: { heading: string; children?: Children }) => (
  <>
    <sprite spriteFrame="theme/white" color="#12103a" opacity={225} size={BACKDROP_SIZE} />
    <Rays size={[520, 520]} at={[0, 190]} opacity={170} />
    <Glow size={[620, 240]} at={[0, 200]} opacity={150} />
    <Sparks at={[0, 110]} />
    <Icon name="heading" picture={res(heading)} size={[400, 110]} at={[0, 200]} />
    <node name="news">{children}</node>
  </>
);

/*
 * Lays out the wish page: three altars, each offering one kind of boon, under a plate with the
 * time left until the wishes reset. `ShanHaiWishLayer` is given the node that holds the altars,
 * and each altar has its own `ShanHaiWishItem` for its texts and buttons. An altar shows either
 * its wish side or its pack side.
 */
import {
  Caption,
  Card,
  Glow,
  Icon,
  Outlined,
  pictureFont,
  Rays,
  Rich,
  TextButton,
  type ToneName,
} from '@game/assets/theme';
import { ShanHaiWishItem } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/wish/ShanHaiWishItem';
import { ShanHaiWishLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/wish/ShanHaiWishLayer';
import { props } from '@game/common/props/demonHunt';
import { Animation, call, type Clip, ease, Particles } from '@game/engine';
import { res } from './look';
import { Golden, Night, propIcon, Slots } from './pieces';

/**
 * Letters stand in for the characters, so a label of "6ygm" is drawn as 6元购买.
 */
const PRICE = pictureFont({ y: '元', g: '购', m: '买' });

/**
 * Starts and ends at 112 so that the loop has no jump. `Altar` places "boon" at the same height;
 * change both together.
 */
const RISE: Clip = {
  name: 'rise',
  seconds: 2.6,
  loop: true,
  easing: ease.sineInOut,
  nodes: { boon: { y: [112, 124, 112] } },
};

/**
 * "wish" starts visible and "pack" hidden, and the script gets both names to swap them. Their
 * buttons share the position (0, -154), so the swap leaves the button in place. The `Animation`
 * must stay on the card, because its clip looks for "boon" as a direct child.
 */
const Altar = ({ name, tone, boon, x }: { name: string; tone: ToneName; boon: { id: number }; x: number }) => (
  <Card name={name} tone={tone} size={[304, 410]} at={[x, -28]}>
    <ShanHaiWishItem wishNode="wish" wishLabel="left" buyNode="pack" buyLabel="title" buyLayout="slots" />
    <Animation clips={[RISE]} playOnLoad />
    <Rays size={[250, 250]} at={[0, 80]} color="#ffffff" opacity={130} />
    <node size={[90, 10]} at={[0, 56]}>
      <Particles spriteFrame="theme/sparkle" rate={5} life={[1, 1.6]} speed={[40, 90]} direction={[60, 120]} />
    </node>
    <sprite spriteFrame={res('censer')} at={[0, 14]} />
    <node name="boon" at={[0, 112]}>
      <Glow size={[190, 190]} />
      <Icon picture={propIcon(boon)} side={120} />
    </node>
    <node name="wish">
      <Night size={[256, 48]} at={[0, -84]}>
        <Rich name="left" font="font/display" fontSize={24} wrap={false} />
      </Night>
      <TextButton text="祈愿" size={[200, 62]} at={[0, -154]} onClick={call(ShanHaiWishItem, 'onClickWish')} />
    </node>
    <node name="pack" active={false}>
      <Night size={[268, 124]} at={[0, -54]} />
      <Golden name="title" fontSize={26} at={[0, -13]} />
      <Slots count={3} side={72} dark at={[0, -72]} />
      <TextButton tone="gold" size={[200, 62]} at={[0, -154]} onClick={call(ShanHaiWishItem, 'onClickBuy')}>
        <layout name="ly" gap={6} at={[0, 3]}>
          <Icon name="q" picture="theme/ticket" side={40} active={false} />
          <Caption name="label" tone="gold" font={PRICE} fontSize={30} />
        </layout>
      </TextButton>
    </node>
  </Card>
);

/**
 * Cards 304 wide at a step of 340 leave 36 between them.
 */
export const wishPage = (
  <node name="wishes">
    <ShanHaiWishLayer layout="altars" />
    <Night size={[420, 42]} at={[0, 208]}>
      <layout gap={8}>
        <Outlined text="距离祈愿次数重置" />
        <Golden name="timeLeft" />
      </layout>
    </Night>
    <node name="altars">
      <Altar name="stones" tone="purple" boon={props.STONE} x={-340} />
      <Altar name="skills" tone="teal" boon={props.THUNDER_ART} x={0} />
      <Altar name="pills" tone="orange" boon={props.PILL} x={340} />
    </node>
  </node>
);

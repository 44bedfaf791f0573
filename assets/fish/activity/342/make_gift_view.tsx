/*
 * Lays out the window where five kinds of ball are packed into a gift box. Yxxlh_makeGift finds
 * the cells through "pies" and gets PIE_NAMES for their name pictures, while the close and make
 * buttons both report to its clickBtnCb. MakeShow comes after the panel, so it lies over it once
 * made active.
 */
import { ButtonFace, buttonSizes, Glow, Icon, Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { GiftViewButton, Yxxlh_makeGift } from '@game/client/handle/layerScript/Activity/342/pages/Yxxlh_makeGift';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';
import { MakeShow, PIE_NAMES } from './parts/pieces';

/**
 * One callback serves both buttons, and the bound GiftViewButton value is what tells them apart.
 */
const press = (button: string) => call(Yxxlh_makeGift, 'clickBtnCb', button);

/**
 * Only the length of PIE_NAMES is used to build the cells. They are 132 apart around the middle
 * one, from -264 to 264.
 */
export default (
  <node name="make_gift_view">
    <Yxxlh_makeGift tyLayout="pies" piesArray={PIE_NAMES} onKeyBtn="oneKey" />
    <EventPanel look={look} title="元宵礼盒" size={[760, 500]} onClose={press(GiftViewButton.CLOSE)}>
      <Glow color="#ffb43c" size={[300, 220]} at={[0, 116]} />
      <Icon name="giftIcon" side={130} at={[0, 122]} />
      <layout gap={4} at={[0, 42]}>
        <Text text="已有" fontSize={20} />
        <Text name="giftCount" fontSize={26} color="#d2521b" />
        <Text text="个" fontSize={20} />
      </layout>
      <node name="pies" at={[0, -34]}>
        {PIE_NAMES.map((_, index) => (
          <node name={`pie${index}`} at={[(index - 2) * 132, 0]}>
            <AwardCell side={88} />
            <sprite name="name" at={[0, -62]} />
          </node>
        ))}
      </node>
      <button name="oneKey" size={buttonSizes.large} at={[0, -156]} onClick={press(GiftViewButton.MAKE)}>
        <ButtonFace name="oneKeyMake" text="一键制作" size={buttonSizes.large} />
        <ButtonFace name="un_oneKeyMake" tone="grey" text="一键制作" size={buttonSizes.large} />
      </button>
    </EventPanel>
    <MakeShow picture={`${look}/gift`} />
  </node>
);

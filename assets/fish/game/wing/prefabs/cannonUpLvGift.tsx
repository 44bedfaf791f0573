/*
 * Lays out a pop-up with three gift offers in a row, all inactive at first, and hands their clicks
 * and the close button's to the CannonUpLvGift on its root.
 */
import { CloseButton, TitlePlate } from '@game/assets/theme';
import { GiftOffer } from '@game/assets/widgets/parts/buy';
import { CannonUpLvGift } from '@game/client/handle/Game/wing/stars/CannonUpLvGift';
import { BlockInput, call } from '@game/engine';
import { SHOP, Vault } from '../parts/pieces';

/**
 * The slot ties an offer's name to its purchase: "gift0" sends '0', as a string. The side mirrors
 * the stars, so -1 gives x -215 and angle 14.
 */
export default (
  <node name="cannonUpLvGift">
    <CannonUpLvGift />
    <Vault size={[720, 430]} at={[0, -10]}>
      <BlockInput />
    </Vault>
    <TitlePlate text="升星礼包" at={[0, 205]} />
    {[-1, 1].map(side => (
      <sprite spriteFrame={`${SHOP}star`} at={[side * 215, 212]} angle={side * -14} scale={1.2} />
    ))}
    <CloseButton at={[350, 195]} onClick={call(CannonUpLvGift, 'clickCloseCb')} />
    <layout name="gifts" gap={22} at={[0, -28]}>
      {['初级礼包', '中级礼包', '高级礼包'].map((title, slot) => (
        <GiftOffer
          name={`gift${slot}`}
          title={title}
          active={false}
          onBuy={call(CannonUpLvGift, 'clickBuyGift', `${slot}`)}
        />
      ))}
    </layout>
  </node>
);

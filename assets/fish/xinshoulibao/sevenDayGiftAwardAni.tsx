/*
 * Shows the awards just received in a festive popup, with a button that goes on to the game and
 * another that closes it. The layer script gets the cell element and the empty "awards" row to put
 * the cells in.
 */
import { buttonSizes, CloseButton, colors, Icon, Outlined, TextButton } from '@game/assets/theme';
import { SevenDayGiftAwardItemScript } from '@game/client/handle/layerScript/sevenDayGift/SevenDayGiftAwardItemScript';
import { SevenDayGiftAwardLayerScript as Layer } from '@game/client/handle/layerScript/sevenDayGift/SevenDayGiftAwardLayerScript';
import { call } from '@game/engine';
import { Festive } from '../award/parts/festive';

/**
 * The rays are 220 wide in a cell of 190, so with the row's gap of 20 neighbouring rays overlap by
 * 10.
 */
const cell = (
  <node size={[190, 190]}>
    <SevenDayGiftAwardItemScript lightNode="light" iconSp="icon" countLab="count" />
    <sprite name="light" spriteFrame="theme/rays" color={colors.gold} size={[220, 220]} />
    <Icon side={124} />
    <Outlined name="count" fontSize={32} at={[0, -86]} />
  </node>
);

export default (
  <node name="sevenDayGiftAwardAni">
    <Layer awardLay="awards" awardItemPre={cell} />
    <Festive>
      <sprite spriteFrame="fish/award/res/gained" />
    </Festive>
    <layout name="awards" gap={20} />
    <TextButton
      name="goFishing"
      text="去捕鱼"
      size={buttonSizes.large}
      at={[0, -208]}
      onClick={call(Layer, 'onClickGoGame')}
    />
    <CloseButton at={[480, 240]} onClick={call(Layer, 'onClickClose')} />
  </node>
);

/*
 * Lays out the seven-day gift window for new players. The layer script receives two elements, one
 * for a day card and one for an award cell, along with the "days" node that is to hold the cards.
 * A day card in turn has an empty "awards" grid for the cells. The scripts bind nodes by name, so
 * names and props must change together.
 */
import {
  CloseButton,
  colors,
  Glow,
  Icon,
  Outlined,
  Panel,
  Rich,
  SignButton,
  Text,
  TextButton,
  Well,
} from '@game/assets/theme';
import { NewPlayerSevenDayGiftAwardItem } from '@game/client/handle/layerScript/sevenDayGift/NewPlayerSevenDayGiftAwardItem';
import { NewPlayerSevenDayGiftItem } from '@game/client/handle/layerScript/sevenDayGift/NewPlayerSevenDayGiftItem';
import { NewPlayerSevenDayGiftLayerScript as Layer } from '@game/client/handle/layerScript/sevenDayGift/NewPlayerSevenDayGiftLayerScript';
import { call } from '@game/engine';

const ART = 'fish/xinshoulibao/';

/**
 * The name starts at -28, just where the 80-unit tile ends, and the count lies over the lower part
 * of the tile. The tile and the icon get their pictures at run time.
 */
const awardCell = (
  <button size={[80, 108]} onClick={call(NewPlayerSevenDayGiftAwardItem, 'onClickAward')}>
    <NewPlayerSevenDayGiftAwardItem awardBg="bg" awardSp="icon" awardCount="count" awardName="name" />
    <sprite name="bg" at={[0, 12]} />
    <Icon side={58} at={[0, 18]} />
    <Outlined name="count" fontSize={20} size={[72, 24]} at={[0, -13]} />
    <Text name="name" fontSize={20} size={[80, 24]} at={[0, -40]} />
  </button>
);

/**
 * The name serves both as the node name that the card script binds and as the picture's file name.
 */
const Tag = ({ name, text }: { name: string; text: string }) => (
  <sprite name={name} spriteFrame={ART + name} at={[0, -158]}>
    <Outlined text={text} fontSize={20} at={[0, 1]} />
  </sprite>
);

/**
 * Later nodes lie on top, so the veil dims the card and its awards but not the tick, the expired
 * mark or the tags. The grid is 164 wide and takes two cells across, as 80 + 3 + 80 makes 163; two
 * rows need 219 of the pale field's 236, so four awards fit.
 */
const dayCard = (
  <node name="day">
    <NewPlayerSevenDayGiftItem
      bgSp="card"
      dayLab="dayName"
      awardLay="awards"
      yFrameSp="yellowFrame"
      rFrameSp="redFrame"
      maskNode="veil"
      completeNode="complete"
      timeOutNode="missed"
      todayGetNode="today"
      tomorrowGetNode="tomorrow"
    />
    <sprite name="card" />
    <sprite name="yellowFrame" spriteFrame={`${ART}yellowFrame`} />
    <sprite name="redFrame" spriteFrame={`${ART}redFrame`} />
    <Outlined name="dayName" fontSize={32} at={[0, 124]} />
    <layout name="awards" type="grid" size={[164, 0]} gap={3} justify="center" at={[0, -22]} />
    <sprite name="veil" spriteFrame={`${ART}veil`} />
    <Icon name="complete" picture="theme/tick" side={100} />
    <Outlined name="missed" text="已过期" fontSize={40} angle={14} />
    <Tag name="today" text="今日礼物" />
    <Tag name="tomorrow" text="明日可领" />
  </node>
);

/**
 * The mask cuts off cards that slide past the well. Both arrows start hidden and the claim button
 * starts disabled with an empty caption, so nothing can be claimed or scrolled until the script
 * has set them. The arrows share one handler and are told apart by the extra argument.
 */
export default (
  <node name="newUserSevenDayGift">
    <Layer
      itemInfoPre="/fish/compose/ItemInfo"
      itemPre={dayCard}
      awardItemPre={awardCell}
      valueRich="value"
      tipsLab="tips"
      getAwardBtn="claim"
      btnLab="claim/caption"
      leftBtn="left"
      rightBtn="right"
      awardNode="days"
      closeBtnNode="close"
    />
    <Panel size={[900, 540]} paper={false} at={[70, -12]} />
    <Well size={[856, 360]} at={[70, -2]} />
    <mask size={[840, 360]} at={[70, -2]}>
      <node name="days" at={[90, 8]} />
    </mask>
    <Glow size={[420, 420]} at={[-430, -110]} color={colors.rim} />
    <sprite spriteFrame={`${ART}hostess`} at={[-432, -130]} />
    <sprite spriteFrame={`${ART}title`} at={[70, 266]} />
    <Rich name="value" font="font/display" fontSize={24} lineHeight={40} color={colors.white} at={[70, 204]} />
    <SignButton sign="left" at={[-110, -226]} active={false} onClick={call(Layer, 'onClickBtn', 'left')} />
    <SignButton sign="right" at={[250, -226]} active={false} onClick={call(Layer, 'onClickBtn', 'right')} />
    <TextButton
      name="claim"
      tone="gold"
      size={[220, 66]}
      at={[70, -226]}
      interactable={false}
      autoGrey
      onClick={call(Layer, 'onClickGetAward')}
    >
      <Outlined name="caption" fontSize={32} at={[0, 3]} />
    </TextButton>
    <Outlined name="tips" fontSize={20} color={colors.foam} at={[70, -300]} />
    <CloseButton at={[508, 244]} onClick={call(Layer, 'onClickClose')} />
  </node>
);

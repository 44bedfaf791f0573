/*
 * Lays out the sale of event 420 over the whole backdrop: a headline with the highest multiple,
 * the figure with the time above it, and a row of offers that scrolls sideways. `Offer` is the
 * pattern for the entries of that list, which `listCall` is there to render. The script gets the
 * list, the multiple and the time by name, and the close button calls back into it.
 */
import { BonusBadge } from '@game/assets/fish/shenQi/parts/BonusBadge';
import { BACKDROP_SIZE, CloseButton, colors, grown, Icon, Outlined, Text, Title } from '@game/assets/theme';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { Act420MultSend } from '@game/client/handle/layerScript/Activity/420/Act420MultSend';
import { call } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * A cell is 38 higher than the plate in it. The plate sits 12 below the middle, which leaves 31
 * free above it and 7 below.
 */
const OFFER = [206, 384] as const;

/**
 * The halo is 34 larger than the plate and lies behind it, so just its rim shows once it is
 * switched on. `over` starts hidden at the place of the buy button, for an offer that is sold out.
 */
const Offer = () => (
  <node name="offer" size={OFFER}>
    <sprite
      name="halo"
      spriteFrame="fish/activity/kit/halo"
      size={grown([206, 346], 34)}
      at={[0, -12]}
      active={false}
    />
    <sprite spriteFrame={`${look}/offer`} at={[0, -12]} />
    <Text name="value" fontSize={23} size={[180, 30]} at={[0, 132]} />
    <Icon name="goods" size={[130, 98]} at={[-14, 42]} />
    <node name="totalScore" at={[0, -28]}>
      <Title name="total" fontSize={34} size={[180, 44]} />
    </node>
    <node name="desc">
      <sprite spriteFrame={`${look}/bonus`} at={[62, 60]} scale={0.82} />
      <Outlined name="pro" fontSize={23} color="#fff3a0" at={[62, 61]} />
      <BonusBadge name="gainDesc" at={[0, -74]} />
    </node>
    <node name="limit" at={[-50, 102]}>
      <Text name="leftTimes" fontSize={20} color={colors.bad} />
    </node>
    <node name="state" at={[0, -136]}>
      <CostButton name="buyBtnPlus" icon="theme/ticket" size={[160, 60]} />
      <Text name="over" text="已售罄" fontSize={28} color={colors.faded} active={false} />
    </node>
  </node>
);

/**
 * The headline is put together from pieces, so that the number alone has to change. Four offers
 * take 4 · 206 + 3 · 6 = 842 of the list's 930; a fifth would need 1054 and makes it scroll.
 */
export default (
  <node name="multSendMainView">
    <Act420MultSend itemLayout="offers" titleMult="multiple" actTime="time" />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon picture={`${look}/look/title`} size={[470, 100]} at={[-206, 250]} />
      <Outlined text="最高" fontSize={34} at={[110, 222]} />
      <Title name="multiple" fontSize={68} at={[196, 226]} />
      <Outlined text="倍幸运豆" fontSize={34} at={[318, 222]} />
      <Figure look={look} at={[-440, -70]} scale={0.86} />
      <Outlined name="time" fontSize={26} color="#fff3a0" at={[-428, 160]} />
      <list
        name="offers"
        direction="horizontal"
        size={[930, OFFER[1] + 80]}
        at={[154, -38]}
        gap={6}
        row={<Offer />}
        render={call(Act420MultSend, 'listCall')}
      />
      <CloseButton at={[520, 272]} onClick={call(Act420MultSend, 'clickCloseCb')} />
    </blocker>
  </node>
);

/*
 * Builds the artifact gift page: the artifact over its altar on the left, and the title, time,
 * awards and purchase on the right. The script is given node names for the artifact, the time and
 * the sold-out mark, while the two buttons call its methods directly.
 */
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, Toast } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { ShenQiGiftSanXiao } from '@game/client/handle/layerScript/Activity/423/ShenQiGiftSanXiao';
import { call } from '@game/engine';
import { look } from './parts/look';

/**
 * The altar comes before the artifact node so that the artifact is drawn over it. The price button
 * and the sold-out mark share the position [220, -170]; the mark starts inactive, and only one of
 * them should be shown at a time.
 */
export default (
  <node name="ShenQiGiftSanXiao">
    <ShenQiGiftSanXiao shenQiIcon="artifact" actTime="time" soldOut="soldOut" />
    <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <sprite spriteFrame={`${look}/altar`} at={[-250, -140]} />
      <node name="artifact" scale={1.6} at={[-262, 52]} />
      <Icon picture={`${look}/look/title`} size={[470, 100]} at={[220, 214]} />
      <Toast size={[330, 40]} at={[220, 146]}>
        <Outlined name="time" fontSize={21} />
      </Toast>
      <sprite spriteFrame={`${look}/look/frame`} size={[570, 206]} at={[220, 12]} />
      <Outlined text="购买礼包，助力神器觉醒" fontSize={25} at={[220, 72]} />
      <AwardRow count={5} side={92} at={[220, -10]} />
    </blocker>
    <CostButton
      name="buyBtnPlus"
      icon="theme/ticket"
      tone="go"
      size={[220, 72]}
      at={[220, -170]}
      onClick={call(ShenQiGiftSanXiao, 'clickBuyGift')}
    />
    <DoneMark name="soldOut" text="已售罄" at={[220, -170]} dark active={false} />
    <CloseButton at={[520, 272]} onClick={call(ShenQiGiftSanXiao, 'clickCloseCb')} />
  </node>
);

/*
 * Lays out the game in which awards drift down a stream and are caught on a sliding tray.
 * Activity440QuShui gets the names of the nodes it works with, plus two templates: an award on a
 * leaf and a splash of blossoms. The start controls and the in-game display are separate groups,
 * and only the start controls are visible at first.
 */
import { buttonSizes, Glow, Icon, Outlined, Rays, SignButton, TextButton, Toast } from '@game/assets/theme';
import { Activity440GameAward } from '@game/client/handle/layerScript/Activity/440/Activity440GameAward';
import { Activity440QuShui } from '@game/client/handle/layerScript/Activity/440/Activity440QuShui';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, Particles } from '@game/engine';
import { PAGE_SIZE, PageHead, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * The rays are the first child and so lie behind the leaf and the award; at 60 degrees per second
 * they turn once in six seconds. effNode refers to them by name.
 */
const floatingAward = (
  <node name="floating" size={[72, 72]}>
    <Activity440GameAward effNode="shine" />
    <Rays name="shine" size={[170, 170]} degreesPerSecond={60} />
    <sprite spriteFrame={`${look}/leaf`} at={[0, -24]} />
    <node name="award">
      <AwardIconComponent AwardBreak />
      <Icon side={60} at={[0, 6]} />
      <Outlined name="cnt" at={[0, -30]} />
    </node>
  </node>
);

/**
 * With a rate of 0 nothing keeps streaming: one burst of ten blossoms, each gone within 0.9
 * seconds.
 */
const splash = (
  <node name="splash" at={[0, 16]}>
    <Particles spriteFrame={`${look}/blossom`} burst={10} rate={0} life={[0.5, 0.9]} speed={[120, 260]} />
  </node>
);

/**
 * The string props must match the names of nodes below. "stream" is the empty node that follows
 * the tray, so what is put into it is painted over the tray; it isn't the background picture of
 * the same name.
 */
export const catchPage = (
  <node name="catch" size={PAGE_SIZE}>
    <Activity440QuShui
      propNode="purse"
      costNode="cost"
      awardNode1="counter"
      countDownTime="seconds"
      receiverNode="tray"
      gameAwardPre={floatingAward}
      gameAwardNode="stream"
      effPre={splash}
    />
    <PageScene picture={`${look}/stream`} />
    <PageHead look={look} text="滑动托盘，接住顺流而下的奖励">
      <Purse at={[262, 2]} />
    </PageHead>
    <node name="field" at={[0, 34]}>
      <sprite name="tray" spriteFrame={`${look}/tray`} at={[0, -235]}>
        <Glow name="tuopan2" size={[230, 120]} blend="add" at={[0, 12]} active={false} />
      </sprite>
      <node name="stream" />
    </node>
    <node name="gameView" active={false}>
      <sprite spriteFrame="theme/disc-gold" size={[92, 92]} at={[-320, 118]}>
        <Outlined name="seconds" fontSize={40} outline="#7a3b00" at={[0, 4]} />
      </sprite>
      <node name="counter" at={[-170, 122]}>
        <Purse name="award" width={170} at={[0, 0]} />
      </node>
      <Toast name="tips" size={[380, 56]} at={[0, -40]}>
        <Outlined text="左右滑动，移动托盘" fontSize={26} />
      </Toast>
    </node>
    <node name="playGameNode">
      <SignButton sign="plus" side={52} at={[340, 204]} onClick={call(Activity440QuShui, 'clickAddProp')} />
      <TextButton
        name="start"
        text="开始流觞"
        size={buttonSizes.large}
        at={[0, -60]}
        onClick={call(Activity440QuShui, 'clickPlayGame')}
      />
      <Purse name="cost" width={110} at={[4, -124]} />
    </node>
  </node>
);

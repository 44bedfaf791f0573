/*
 * Lays out the ring toss page: a stall as the scene, the player's rings and tokens, a box to throw
 * many at once and the button to throw. The ring and the prize are handed to the script as
 * elements instead of names, so they do not stand in the page's own tree.
 */
import { CheckBox, Icon, Outlined, SignButton, TextButton } from '@game/assets/theme';
import { Activity419Circle } from '@game/client/handle/layerScript/Activity/419/Activity419Circle';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call } from '@game/engine';
import { PageScene } from '../../kit/parts/frames';
import { look } from './look';
import { Held, ThrowMask } from './pieces';

/** The page's origin lies above its paper's middle, from where the script counts. */
const MIDDLE = -34;

/** It stands on its shelf without a frame, so that a ring can be seen around it. */
const prize = (
  <node name="prize" size={[90, 90]}>
    <AwardIconComponent AwardBreak />
    <Icon side={74} at={[0, 6]} />
    <Outlined name="cnt" fontSize={22} at={[0, -32]} />
  </node>
);

/**
 * The page stands at 34 and the scene at -34 within it, which brings the stall back to the paper's
 * middle. The scene's `zIndex` of -2 keeps it behind its siblings, while the mask's 1 puts that in
 * front. The ring is given at -216, just above the middle of the throw button at -236.
 */
export const circlePage = (
  <node name="circlePage" at={[0, -MIDDLE]}>
    <Activity419Circle
      p_circleLb="rings"
      p_rabbitLb="tokens"
      p_circleNode={<sprite name="ring" spriteFrame={`${look}/hoop`} at={[0, -216]} />}
      p_awardNode={prize}
      p_toggle="series"
      p_maks="mask"
    />
    <node name="scene" at={[0, MIDDLE]} zIndex={-2}>
      <PageScene picture={`${look}/stall`} />
    </node>
    <Held
      name="rings"
      icon="fish/bag/icon/141902"
      at={[-250, 172]}
      onMore={call(Activity419Circle, 'onClickMoreCircle')}
    />
    <Held
      name="tokens"
      icon="fish/bag/icon/141903"
      at={[-20, 172]}
      onMore={call(Activity419Circle, 'onClickGotoExchange')}
    />
    <SignButton sign="help" side={52} at={[340, 172]} onClick={call(Activity419Circle, 'onClickRule')} />
    <CheckBox name="series" text="连投100个" dark isChecked={false} at={[-300, -236]} />
    <TextButton
      name="throw"
      text="投圈"
      size={[200, 62]}
      at={[0, -236]}
      onClick={call(Activity419Circle, 'oncClickSendCircle')}
    />
    <ThrowMask />
  </node>
);

/*
 * Presents a newly won prop with a button to use it and a finger on that button. Closing and using
 * both go to GuideUseJBPGetProp.
 */
import { Dim, TextButton } from '@game/assets/theme';
import { GuideUseJBPGetProp } from '@game/client/handle/NewPlayerGuide/GuideUseJBPGetProp';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { Finger, PropShow, TipFrame } from './parts/pieces';

/**
 * The icon and title are fixed here, unlike in moduleGuide. PropShow and the tip frame both start
 * hidden, so at first only the dark is there.
 */
export default (
  <node name="jpbGetGuideProp">
    <GuideUseJBPGetProp />
    <Dim />
    <PropShow
      name="node10301"
      icon={`fish/bag/icon/${PropId.SPAR}`}
      title="晶石"
      onClose={call(GuideUseJBPGetProp, 'onClickClose')}
    >
      <TextButton name="use" text="去使用" at={[0, -150]} onClick={call(GuideUseJBPGetProp, 'onClickUse')} />
      <Finger at={[66, -146]} />
    </PropShow>
    <TipFrame name="frame10301Node" at={[0, -220]} active={false} />
  </node>
);

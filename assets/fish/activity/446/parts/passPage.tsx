/*
 * Assembles the pass page from the shared head and track, adding the next level, a button to the
 * tasks, a red dot and an unlock button. Activity446Token is given the node names and takes the
 * clicks.
 */
import { Outlined, RedDot, SignButton, TextButton } from '@game/assets/theme';
import { Activity446Token, TokenButton } from '@game/client/handle/layerScript/Activity/446/Activity446Token';
import { call } from '@game/engine';
import { PassHead, PassTrack, TOKEN_PASS_NODES } from '../../kit/parts/pass';
import { look } from './look';

/**
 * Space passed to the track as its foot; the unlock button is 46 high, just under this.
 */
const FOOT = 48;

/**
 * The shared names are spread first, so the three written after them win over any of the same key.
 * They repeat the names of nodes below.
 */
export const passPage = (
  <node name="pass">
    <Activity446Token {...TOKEN_PASS_NODES} nextLv="nextLevel" oneKeyRp="due" unlockBtn="unlock" />
    <PassHead look={look}>
      <Outlined name="nextLevel" fontSize={22} at={[108, 2]} />
      <SignButton
        name="addExp"
        sign="plus"
        side={38}
        at={[164, 1]}
        onClick={call(Activity446Token, 'clickBtnCb', TokenButton.TASKS)}
      />
      <RedDot name="due" at={[356, 20]} />
    </PassHead>
    <PassTrack
      look={look}
      foot={FOOT}
      lines={[
        ['免费', 1],
        ['欢庆', 1],
        ['盛典奖励', 2],
      ]}
    />
    <TextButton
      name="unlock"
      tone="gold"
      text="解锁战令"
      size={[220, 46]}
      at={[0, -211]}
      active={false}
      onClick={call(Activity446Token, 'clickBtnCb', TokenButton.UNLOCK)}
    />
  </node>
);

/*
 * Lays out the room button for the prize pool, with its running total, a progress bar and a help
 * sign. `Entrance` is given the names of the nodes for the normal, burning and ready states, and a
 * press on the button or the sign calls one of its methods.
 */
import { Bar, Card, Digits, Outlined, Rays, SignButton, Toast, tones } from '@game/assets/theme';
import { HongFuAwardEnterance as Entrance } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuAwardEnterance';
import { TEXTURES } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuConstanVals';
import { Animation, call, type Clip } from '@game/engine';

const SIZE = [196, 120] as const;
const ICON_AT = [-88, 38] as const;

/**
 * The scale ends where it began, so the loop has no jump. It is added below without `playOnLoad`,
 * so it has to be started by a call.
 */
const BLAZE: Clip = { name: 'blaze', seconds: 1, loop: true, nodes: { '.': { scale: [1, 1.25, 1] } } };
/**
 * `icon` and `call` are children of `ready`, and both must keep these names for the clip to move
 * them.
 */
const BOIL: Clip = {
  name: 'boil',
  seconds: 1.2,
  loop: true,
  nodes: { icon: { angle: [0, 8, -8, 6, 0, 0] }, call: { scale: [1, 1.12, 1] } },
};

/**
 * `fire` and `ready` start hidden. The icon in `ready` uses the same `ICON_AT` as `plain`, so
 * changing from one to the other doesn't shift it.
 */
export default (
  <node name="entrance">
    <Entrance
      p_progress="progressBar"
      p_scoreLb="pool"
      p_fireAnim="fire"
      p_kljAnim="ready"
      p_normalJbpIcon="plain"
      panel="carnival"
    />
    <button name="carnival" size={SIZE} at={[214, 566]} onClick={call(Entrance, 'onClickLottery')}>
      <Card tone="purple" size={SIZE} />
      <Outlined text="鸿福奖池" outline={tones.purple.edge} fontSize={26} at={[10, 36]} />
      <Toast size={[172, 38]} at={[0, -1]}>
        <Digits name="pool" tone="gold" fontSize={28} size={[154, 32]} />
      </Toast>
      <Bar tone="gold" dark progress={0} size={[168, 20]} at={[0, -36]} />
      <node name="fire" at={ICON_AT} active={false}>
        <Animation clips={[BLAZE]} />
        <Rays size={[150, 150]} color="#ff9a2c" />
      </node>
      <sprite name="plain" spriteFrame={`${TEXTURES}/icon`} at={ICON_AT} />
      <node name="ready" active={false}>
        <Animation clips={[BOIL]} playOnLoad />
        <sprite name="icon" spriteFrame={`${TEXTURES}/icon`} at={ICON_AT} />
        <Outlined name="call" text="点击抽奖" fontSize={22} outline="#8a1214" at={[0, -36]} />
      </node>
      <SignButton sign="help" side={40} at={[SIZE[0] / 2 + 2, 42]} onClick={call(Entrance, 'onClickRule')} />
    </button>
  </node>
);

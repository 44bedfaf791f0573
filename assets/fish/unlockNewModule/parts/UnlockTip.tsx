/*
 * Shows that a new module has opened: a heading and a medal spring in, with one button to go there
 * and one to close. The script is given the names of the nodes it works on, and the two buttons
 * call back into it. The clip does not start by itself.
 */
import { buttonSizes, CloseButton, colors, Dim, Icon, Rays, TextButton, Title } from '@game/assets/theme';
import { GuideLockNewModuleTipLayer as Tip } from '@game/client/handle/NewPlayerGuide/GuideLockNewModuleTipLayer';
import { Animation, call, type Clip, ease } from '@game/engine';

/**
 * Holds the scale at 0 until `from`, then overshoots 1 and settles there at `to`. With (0.15, 0.6)
 * the node stays unseen for the first 0.15.
 */
const springIn = (from: number, to: number) => ({
  scale: [
    [0, 0],
    [from, 0],
    [to, 1, ease.backOut],
  ] as const,
});

/**
 * The medal's spring ends exactly with the clip, so a later end needs more `seconds` too.
 */
const ENTRANCE: Clip = {
  name: 'new_function',
  seconds: 0.6,
  nodes: { 'panel/heading': springIn(0.01, 0.3), medal: springIn(0.15, 0.6) },
};

/** A view has a dark background already; in the room's holder the tip brings its own. */
export const UnlockTip = ({ dims = false }) => (
  <node name="new_function">
    <Tip pNode="panel" iconSp="picture" btnNode="go" p_animation="." btn_close="close" />
    <Animation clips={[ENTRANCE]} />
    <node name="panel">
      <Dim active={dims} />
      <Rays size={[620, 620]} color={colors.gold} at={[0, 20]} />
      <Title name="heading" text="新玩法开启" fontSize={60} at={[0, 220]} />
    </node>
    <node name="medal" at={[0, 20]}>
      <Icon name="picture" side={300} />
    </node>
    <TextButton name="go" text="立即前往" size={buttonSizes.large} at={[0, -190]} onClick={call(Tip, 'onClickGo')} />
    <CloseButton at={[290, 220]} onClick={call(Tip, 'closeClick')} />
  </node>
);

/*
 * Lays out the dialog for unlocking the arena, with the match card's picture above a rich text.
 * ArenaUnLockTipsView gets the text and the three buttons by name, and handles their clicks and
 * the close button.
 */
import { Glow, Icon, Paper, Rich, TextButton } from '@game/assets/theme';
import { ArenaUnLockTipsView } from '@game/client/handle/layerScript/arena/ArenaUnLockTipsView';
import { PropId } from '@game/common/data/props';
import { call } from '@game/engine';
import { ArenaPanel } from './parts/pieces';

/**
 * Both unlock and ok run this one handler, so a change to okEvent affects the two of them.
 */
const ok = call(ArenaUnLockTipsView, 'okEvent');

/**
 * The unlock button sits in the centre, ok and pay 120 to either side, so the row is laid out for
 * the one or for the pair. All three start active.
 */
export default (
  <node name="arenaUnlockTipsView">
    <ArenaUnLockTipsView p_label="text" p_open="unlock" p_ok="ok" p_pay="pay" />
    <ArenaPanel title="解锁竞技场" size={[640, 420]} onClose={call(ArenaUnLockTipsView, 'closeEvent')}>
      <Glow size={[190, 190]} at={[0, 112]} />
      <Icon picture={`fish/bag/icon/${PropId.MATCH_CARD}`} side={104} at={[0, 112]} />
      <Paper size={[570, 124]} at={[0, -8]} />
      <Rich name="text" fontSize={24} lineHeight={36} size={[550, 112]} at={[0, -8]} />
      <TextButton name="unlock" text="解锁" at={[0, -116]} onClick={ok} />
      <TextButton name="ok" tone="blue" text="确定" at={[-120, -116]} onClick={ok} />
      <TextButton
        name="pay"
        tone="gold"
        text="去商城"
        at={[120, -116]}
        onClick={call(ArenaUnLockTipsView, 'payEvent')}
      />
    </ArenaPanel>
  </node>
);

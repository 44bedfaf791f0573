/*
 * Lays out the small bank dialog for a player who has run out of beans: it shows the savings and
 * offers to recharge or to take everything out.
 */
import { colors, LEFT, Panel, panelSizes, Pill, Text, TextButton } from '@game/assets/theme';
import { GameBankScript } from '@game/client/handle/layerScript/bank/GameBankScript';
import { call } from '@game/engine';

/**
 * "reason" has a text to begin with, yet is handed to GameBankScript, so the script can replace
 * it. The savings arrive through "pill/value".
 */
export default (
  <node name="gameBank">
    <GameBankScript bankScore="pill/value" reason="reason" />
    <Panel title="银行" size={panelSizes.small} onClose={call(GameBankScript, 'closeClick')} />
    <Text name="reason" text="幸运豆用完了，看看银行还有多少存款吧~" fontSize={24} size={[540, 0]} wrap at={[0, 96]} />
    <sprite name="piggy" spriteFrame="fish/bank/res/piggy" scale={1.25} at={[-150, -6]} />
    <Text text="银行幸运豆:" color={colors.faded} anchor={LEFT} at={[-36, 20]} />
    <Pill width={250} at={[86, -22]} />
    <TextButton name="pay" text="去充值" tone="gold" at={[-110, -126]} onClick={call(GameBankScript, 'payClick')} />
    <TextButton name="take" text="全部取出" at={[110, -126]} onClick={call(GameBankScript, 'takeScoreClick')} />
  </node>
);

/*
 * Tells a player that the account is frozen, with the time and the reason, and offers to contact
 * support or to confirm. AccountFreeze answers both choices and the close button.
 */
import { colors } from '@game/assets/theme';
import { AccountFreeze } from '@game/client/handle/login/account/AccountFreeze';
import { call } from '@game/engine';
import { Notice, NoticeText } from './parts/Notice';

/**
 * Both answers share one handler and differ in this text, '1' for support and '2' for confirming.
 */
const choose = (choice: string) => call(AccountFreeze, 'clickBtnCb', choice);

/**
 * The value hangs from its top edge, 18 below the caption's centre, so longer text grows downwards
 * and never into its caption.
 */
const Fact = ({ name, caption, y, height }: { name: string; caption: string; y: number; height: number }) => (
  <>
    <NoticeText name={`${name}Caption`} text={caption} color={colors.faded} size={[340, 30]} at={[80, y]} />
    <NoticeText
      name={name}
      lineHeight={28}
      verticalAlign="top"
      size={[340, height]}
      anchor={[0.5, 1]}
      at={[80, y - 18]}
    />
  </>
);

/**
 * The reason has room for three lines, as 84 is 3 times the line height of 28. The time's box ends
 * at y 56, and the next caption begins at 43.
 */
export default (
  <node name="accountFreeze">
    <AccountFreeze />
    <Notice
      title="账号已冻结"
      picture="fish/login/frozen"
      onClose={call(AccountFreeze, 'clickCloseCb')}
      answers={[
        ['联系客服', choose('1'), 'blue'],
        ['确定', choose('2')],
      ]}
    />
    <Fact name="time" caption="冻结时间" y={104} height={30} />
    <Fact name="reason" caption="冻结原因" y={28} height={84} />
  </node>
);

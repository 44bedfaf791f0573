/*
 * Builds the views for choosing a saved account: a picker, a list that slides out below it, a
 * start button and a way over to the form. AccountListView receives the parts by node name or path
 * and gets the touches back through "on". The variants differ in the form they belong to, the
 * methods they call and whether they offer WeChat.
 */
import { Paper } from '@game/assets/theme';
import { AccountListItemView } from '@game/client/handle/login/forms/AccountListItemView';
import { AccountListView } from '@game/client/handle/login/forms/AccountListView';
import { LOGINVIEWNAME } from '@game/client/handle/login/LoginUtil';
import { call, type MethodName } from '@game/engine';
import {
  AccountPicker,
  AccountRow,
  AccountRows,
  CountDown,
  DROP_DOWN,
  StartButton,
  SwitchButton,
  WeChatButton,
} from './controls';

type Method = MethodName<AccountListView>;

const on = (method: Method) => call(AccountListView, method);

/**
 * A template handed over as p_listItemPre, not placed in the tree here. Its own
 * AccountListItemView takes the touches, so choosing and deleting concern that one row.
 */
const row = (
  <AccountRow onChoose={call(AccountListItemView, 'click')} onDelete={call(AccountListItemView, 'deleteClick')}>
    <AccountListItemView p_account="name" />
  </AccountRow>
);

/** The list slides out from under the picker: hidden, it lies above its mask. */
const HIDDEN_Y = DROP_DOWN.size[1] + 4;

interface ListProps {
  form: LOGINVIEWNAME;
  toForm: Method;
  start?: Method;
  offersWeChat?: boolean;
}

/**
 * The view gets two heights for the list: 0 when shown and 168 + 4 = 172 when hidden. At 172 the
 * list's lower edge is 4 above the mask's upper edge, so nothing of it shows.
 */
const List = ({ form, toForm, start = 'startClick', offersWeChat }: ListProps) => (
  <node name="accountList">
    <AccountListView
      p_account="picker/account"
      p_startBtn="startBtn"
      p_scrollView="list"
      p_layout="content"
      p_downSprite="arrow"
      p_downSpriteFrame={['fish/new_login/arrowDown', 'fish/new_login/arrowUp']}
      p_listItemPre={row}
      p_autoLoginCutdownLb="seconds"
      p_showP={0}
      p_hideP={HIDDEN_Y}
      formView={form}
    />
    <StartButton text="开始游戏" onClick={on(start)} />
    <SwitchButton onClick={on(toForm)} />
    {offersWeChat && <WeChatButton onClick={on('wxLogin')} />}
    <mask name="slot" {...DROP_DOWN}>
      <Paper name="list" size={DROP_DOWN.size} at={[0, HIDDEN_Y]}>
        <AccountRows />
      </Paper>
    </mask>
    <AccountPicker onClick={on('downClick')} />
    <CountDown />
  </node>
);

export const accountLists = {
  accountList: <List form={LOGINVIEWNAME.LOGINVIEW} toForm="switchClick" />,
  wxAccountList: <List form={LOGINVIEWNAME.WXLOGINVIEW} toForm="wxPhone" start="wxStartGame" offersWeChat />,
  dontRegAccountList: <List form={LOGINVIEWNAME.DONTREGLOGINVIEW} toForm="dontRegPhone" offersWeChat />,
};

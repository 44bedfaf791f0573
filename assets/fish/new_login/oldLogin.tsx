/*
 * Lays out the older login screen, which offers typing an account, picking a saved one or starting
 * at once. LoginUIHandle gets the names of the nodes it works on and receives the clicks, so
 * switching between these ways is its job and the tree only sets what is visible at first.
 */
import { BACKDROP_SIZE, Outside, Paper, TextButton } from '@game/assets/theme';
import { AccountListItem } from '@game/client/handle/login/older/AccountListItem';
import { LoginUIHandle } from '@game/client/handle/login/older/LoginUIHandle';
import { call, type MethodName } from '@game/engine';
import { Board, Logo, SmallPrint } from './parts/branding';
import { AccountPicker, AccountRow, AccountRows, CountDown, DROP_DOWN, Field, FIELD_Y } from './parts/controls';
import { LEFT_OF_START, StartButton, SwitchButton, WayButton, WeChatButton } from './parts/controls';
import { BuildLabels, TopBar } from './parts/frame';

/**
 * The type admits only names of LoginUIHandle's methods, so a misspelt handler fails to compile.
 */
const on = (method: MethodName<LoginUIHandle>) => call(LoginUIHandle, method);

/**
 * A template for one saved account. It is handed to the script as a value and isn't a child of the
 * tree below, so it doesn't appear by itself.
 */
const row = (
  <AccountRow onChoose={call(AccountListItem, 'clickAccount')} onDelete={call(AccountListItem, 'removeItemEvent')}>
    <AccountListItem label="name" />
  </AccountRow>
);

/**
 * The form and the saved account both start hidden, and of the two start buttons only the quick
 * one is visible at first. Return in the password field does the same as the login button. The
 * list comes last, so it opens over everything else; within it Outside lies behind the paper, so a
 * tap beside the paper closes the list while the rows stay within reach.
 */
export default (
  <node name="oldLogin">
    <LoginUIHandle
      chanenlelabel="channelLabel"
      logoSp="logo"
      loginAccountNode="form"
      loginfastBgSpr="saved"
      accountItem={row}
      accountListContent="content"
      listNode="list"
      displayAccount="picker/account"
      p_autoLoginCuntDownLb="seconds"
    />
    <Logo />
    <TopBar at={[346, 272]} />
    <BuildLabels />
    <SmallPrint name="verLabel" />
    <Board name="form" size={[800, 80]} at={[0, FIELD_Y]} active={false}>
      <Field name="accountEdit" caption="账号：" placeholder="请输入账号" at={[-195, 0]} />
      <Field
        name="passwdEdit"
        caption="密码："
        placeholder="请输入密码"
        password
        at={[120, 0]}
        onReturn={on('loginGameBtnEvent')}
      />
      <TextButton
        name="loginBtn"
        tone="blue"
        text="登录"
        size={[126, 54]}
        at={[316, 0]}
        onClick={on('loginGameBtnEvent')}
      />
    </Board>
    <node name="saved" active={false}>
      <AccountPicker onClick={on('accountListBtnEvent')} />
      <CountDown />
    </node>
    <StartButton name="fastBtn" text="快速开始" onClick={on('fastGameBtnEvent')} />
    <StartButton name="startGameBtn" text="开始游戏" active={false} onClick={on('startGameBtnEvent')} />
    <SwitchButton active={false} onClick={on('switchBtnEvent')} />
    <WayButton
      name="backBtn"
      icon="player"
      text="历史账号"
      at={LEFT_OF_START}
      active={false}
      onClick={on('backBtnEvent')}
    />
    <WeChatButton active={false} onClick={on('wxLoginEvent')} />
    <node name="list" active={false}>
      <Outside size={BACKDROP_SIZE} onClose={on('onClickBG')} />
      <Paper {...DROP_DOWN}>
        <AccountRows />
      </Paper>
    </node>
  </node>
);

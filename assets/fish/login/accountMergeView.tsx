/*
 * Lets a player pick another account to merge into the current one, then shows the progress of the
 * merge. The panel has two faces, "choosing" and "merging", and AccountMergeScript is given both
 * by name along with the list and the progress bar. The script fills the list through renderEvent,
 * using one row as the template.
 */
import {
  Bar,
  colors,
  Icon,
  Panel,
  panelSizes,
  Paragraph,
  Row,
  SignButton,
  Spinner,
  Text,
  TextButton,
} from '@game/assets/theme';
import { AccountMergeRow } from '@game/client/handle/login/account/AccountMergeRow';
import { AccountMergeScript } from '@game/client/handle/login/account/AccountMergeScript';
import { call, type MethodName } from '@game/engine';

/**
 * The arrows, the two answers and the list's renderer all reach the script through this.
 */
const on = (method: MethodName<AccountMergeScript>) => call(AccountMergeScript, method);

/**
 * This is the template for an entry in the list. The mark of choice starts hidden and is as large
 * as the row, so showing it changes the whole look without moving the head or the name.
 */
const account = (
  <Row name="account" size={[170, 200]}>
    <AccountMergeRow head="head/icon" nickname="namelb" chosenMark="selectNode" />
    <node name="selectNode" active={false}>
      <Row look="chosen" size={[170, 200]} />
      <Icon picture="theme/tick" side={44} at={[56, 72]} />
    </node>
    <node name="head" at={[0, 16]}>
      <Icon side={100} />
    </node>
    <Text name="namelb" font="font/body" size={[150, 32]} at={[0, -64]} />
  </Row>
);

/**
 * Both p_scrollView and p_list name the same node, as the list does its own scrolling. Three
 * accounts take 3 * 170 + 2 * 14 = 538 of its 560, so a fourth has to be scrolled to. The arrows
 * at 316 stand clear of its edge at 280. The panel is given no onClose, which leaves the "later"
 * button as the way to decline.
 */
export default (
  <node name="accountMergeView">
    <AccountMergeScript
      p_scrollView="list"
      p_list="list"
      p_mergeNode="choosing"
      p_loadingNode="merging"
      p_loadingProgress="progressBar"
    />
    <Panel title="账号合并" size={panelSizes.medium} />
    <node name="choosing">
      <Paragraph text="发现您还有其他账号，请选择要合并到当前账号的角色" fontSize={22} at={[0, 148]} />
      <list
        name="list"
        direction="horizontal"
        size={[560, 210]}
        at={[0, 8]}
        gap={14}
        lackCenter
        row={account}
        render={on('renderEvent')}
      />
      <SignButton name="left" sign="left" at={[-316, 8]} onClick={on('onClickLeft')} />
      <SignButton name="right" sign="right" at={[316, 8]} onClick={on('onClickRight')} />
      <Paragraph text="合并后需要重新登录" color={colors.faded} at={[0, -118]} />
      <TextButton name="later" tone="blue" text="暂不合并" at={[-120, -174]} onClick={on('onClickClose')} />
      <TextButton name="merge" text="合并" at={[120, -174]} onClick={on('onClickMerge')} />
    </node>
    <node name="merging" active={false}>
      <Spinner at={[0, 70]} />
      <Text text="正在合并，请不要退出游戏" fontSize={28} at={[0, -20]} />
      <Bar progress={0} size={[520, 28]} at={[0, -84]} />
    </node>
  </node>
);

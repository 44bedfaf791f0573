/*
 * Builds the club's main page: the club's own facts and notice on the left, the member table and a
 * row of actions on the right. Taps go to ClubInfoPage, which this markup addresses but does not
 * mount. Several nodes start hidden, among them the page itself, so they stay unseen until
 * something activates them. MemberRow is exported separately, as the template for the table's
 * rows.
 */
import {
  colors,
  Icon,
  LEFT,
  Outlined,
  Paragraph,
  RedDot,
  Row,
  SignButton,
  Text,
  TextButton,
  TextField,
  Title,
} from '@game/assets/theme';
import { ClubInfoPage } from '@game/client/handle/layerScript/club/home/ClubInfoPage';
import { ClubManageItemScript } from '@game/client/handle/layerScript/club/office/ClubManageItemScript';
import { call } from '@game/engine';
import { Band, Entry, RES, Table, Who } from './pieces';

/**
 * The width is also MemberRow's, so a row's middle and the table's middle share one x and the
 * columns of X fit both.
 */
const TABLE = [580, 396] as const;
const X = { who: -180, week: 0, total: 112, status: 226 };

/**
 * The union lets the compiler reject a misspelt handler name before it reaches call.
 */
const on = (
  method: `onClick${'Edit' | 'Contribution' | 'Manage' | 'Apply' | 'Quit' | 'EventLog' | 'InCome' | 'ActiveTip'}`,
) => call(ClubInfoPage, method);

/**
 * Uses the same item script as the management list but leaves out the tick box props, as this row
 * has no box. "name" and "vip" are created by Who.
 */
export const MemberRow = () => (
  <Row name="memberRow" size={[TABLE[0], 54]}>
    <ClubManageItemScript nameLab="name" historyConLab="week" activeLab="total" statusLab="status" vipSp="vip" />
    <Who x={X.who} />
    <Entry name="week" x={X.week} width={100} />
    <Entry name="total" x={X.total} width={100} />
    <Entry name="status" x={X.status} width={110} color={colors.good} />
  </Row>
);

/**
 * A caption and its value on one line. The name goes to the value, which starts 76 to the right of
 * the caption, so a longer caption would run into it.
 */
const Fact = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <>
    <Text text={text} color={colors.faded} anchor={LEFT} at={[-132, y]} />
    <Text name={name} font="font/body" anchor={LEFT} size={[160, 30]} at={[-56, y]} />
  </>
);

/**
 * noticeText and noticeEdit occupy the same area: the text is visible at first, the field and the
 * pencil are hidden. Return in the field calls onEditEnd.
 */
const Record = () => (
  <node name="record" at={[-296, 0]}>
    <Band size={[296, 128]} at={[0, 168]}>
      <Icon name="badge" side={122} at={[-86, 2]} />
      <Title name="clubName" fontSize={28} anchor={LEFT} size={[164, 38]} at={[-24, 24]} />
      <Outlined text="等级" anchor={LEFT} at={[-24, -20]} />
      <Outlined name="level" fontSize={28} anchor={LEFT} at={[28, -20]} />
    </Band>
    <Fact name="id" text="ID" y={78} />
    <Fact name="master" text="会长" y={42} />
    <Fact name="activity" text="活跃度" y={6} />
    <Fact name="funds" text="资金" y={-30} />
    <SignButton sign="help" side={44} at={[124, 6]} onClick={on('onClickActiveTip')} />
    <Row size={[296, 172]} at={[0, -146]}>
      <Text text="公告" fontSize={24} anchor={LEFT} at={[-130, 60]} />
      <Paragraph name="noticeText" size={[264, 112]} align="left" verticalAlign="top" at={[0, -20]} />
      <TextField
        name="noticeEdit"
        size={[276, 60]}
        fontSize={18}
        at={[0, -14]}
        active={false}
        onReturn={call(ClubInfoPage, 'onEditEnd')}
      >
        <Text text="修改后显示在俱乐部列表中" color={colors.faded} fontSize={18} at={[0, -46]} />
      </TextField>
      <button name="edit" spriteFrame={`${RES}pencil`} at={[118, 58]} active={false} onClick={on('onClickEdit')} />
    </Row>
  </node>
);

/**
 * The props are spread last, so a single action can replace the gold tone or the size.
 */
const Action = (props: Parameters<typeof TextButton>[0]) => (
  <TextButton tone="gold" size={[106, 54]} fontSize={22} {...props} />
);

/**
 * The activityTip button must stay last: it is 1600 by 900 and lies over the rest, so a tap
 * outside the board also reaches closePanels. The requests, manage and quit buttons start hidden.
 */
export const InfoPage = () => (
  <node name="info" active={false}>
    <Record />
    <Table size={TABLE} at={[154, 34]} columns={{ 成员: X.who, 本周活跃: X.week, 历史活跃: X.total, 状态: X.status }} />
    <layout name="actions" type="row" gap={2} at={[154, -202]}>
      <Action text="捐款" tone="go" onClick={on('onClickContribution')} />
      <Action name="income" text="收益" onClick={on('onClickInCome')} />
      <Action text="日志" onClick={on('onClickEventLog')} />
      <Action name="requests" text="申请" active={false} onClick={on('onClickApply')}>
        <RedDot name="requestsDot" at={[46, 22]} active={false} />
      </Action>
      <Action name="manage" text="管理" tone="blue" active={false} onClick={on('onClickManage')} />
      <Action name="quit" text="退出" tone="red" active={false} onClick={on('onClickQuit')} />
    </layout>
    <button
      name="activityTip"
      size={[1600, 900]}
      dips={false}
      active={false}
      onClick={call(ClubInfoPage, 'closePanels')}
    >
      <sprite spriteFrame={`${RES}board`} size={[380, 140]} at={[50, 6]}>
        <Paragraph
          text="成员签到、捐款和捕获大鱼都会增加活跃度。活跃度用于升级俱乐部，也决定每周的红利。"
          color={colors.white}
          size={[340, 110]}
        />
      </sprite>
    </button>
  </node>
);

/*
 * Lists the requests to join a club, with buttons to refuse or agree for one row or for all. The
 * row is a prefab handed to the page's script, which also gets the node for the rows, so the list
 * starts empty. A row's buttons call the row's own script, while the buttons at the bottom and the
 * join switch call the page's.
 */
import { buttonSizes, LEFT, Row, Text, TextButton } from '@game/assets/theme';
import { ClubApplyReqItemScript } from '@game/client/handle/layerScript/club/office/ClubApplyReqItemScript';
import { ClubApplyReqLayerScript } from '@game/client/handle/layerScript/club/office/ClubApplyReqLayerScript';
import { call } from '@game/engine';
import { ClubPanel, Entry, Table, Who } from './parts/pieces';

/**
 * The table and its rows share this width, so they line up.
 */
const WIDTH = 776;
/**
 * Column centres, used by the table's headings as well as by the rows, so a column moves as a
 * whole.
 */
const X = { who: -250, level: -20, answer: 240 };

/**
 * The two buttons stand 70 to each side of the column's centre, at x = 170 and 310. They call the
 * same method and differ in the word they pass, which must stay as the script expects it.
 */
const RequestRow = () => (
  <Row name="requestRow" size={[WIDTH, 72]}>
    <ClubApplyReqItemScript nameLab="name" lvLab="level" vipSp="vip" />
    <Who x={X.who} />
    <Entry name="level" x={X.level} font="font/display" fontSize={24} />
    <TextButton
      text="拒绝"
      tone="red"
      size={buttonSizes.small}
      at={[X.answer - 70, 0]}
      onClick={call(ClubApplyReqItemScript, 'onClickBtn', 'refuse')}
    />
    <TextButton
      text="同意"
      size={buttonSizes.small}
      at={[X.answer + 70, 0]}
      onClick={call(ClubApplyReqItemScript, 'onClickBtn', 'agree')}
    />
  </Row>
);

/**
 * One state of the join switch. The tag goes to the script as it is: the picture that is on sends
 * "refuse", the one that is off sends "agree".
 */
const JoinSwitch = ({ name, look, tag }: { name: string; look: string; tag: string }) => (
  <button
    name={name}
    spriteFrame={`theme/switch-${look}`}
    at={[-336, -200]}
    onClick={call(ClubApplyReqLayerScript, 'onClickCheckBtn', tag)}
  />
);

/**
 * The two switches lie on exactly the same spot, and the script gets them as selectBtn and
 * noSelectBtn. They are two faces of one control, so one should be visible at a time, beside the
 * text about joining without approval.
 */
export default (
  <node name="clubApplyReq">
    <ClubApplyReqLayerScript itemLay="rows" itemPre={<RequestRow />} selectBtn="atOnce" noSelectBtn="byRequest" />
    <ClubPanel title="入会申请" size={[840, 560]}>
      <Table
        size={[WIDTH, 388]}
        at={[0, 36]}
        columns={{ 玩家: X.who, 等级: X.level, 操作: X.answer }}
        empty="暂时没有新的申请"
      />
      <JoinSwitch name="atOnce" look="on" tag="refuse" />
      <JoinSwitch name="byRequest" look="off" tag="agree" />
      <Text text="无需审核，直接加入" anchor={LEFT} at={[-282, -200]} />
      <TextButton
        text="全部拒绝"
        tone="red"
        at={[110, -200]}
        onClick={call(ClubApplyReqLayerScript, 'onClickRefuse')}
      />
      <TextButton text="全部同意" at={[296, -200]} onClick={call(ClubApplyReqLayerScript, 'onClickAgree')} />
    </ClubPanel>
  </node>
);

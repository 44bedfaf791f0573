/*
 * Shows the club's members with a tick box on each row and a button for removing members.
 * ManageRow is handed to ClubManageLayerScript as the template for Table's "rows". A tap on a box
 * goes to ClubManageItemScript, while the remove button calls the layer script.
 */
import { type ButtonProps, Row, TextButton } from '@game/assets/theme';
import { ClubManageItemScript } from '@game/client/handle/layerScript/club/office/ClubManageItemScript';
import { ClubManageLayerScript } from '@game/client/handle/layerScript/club/office/ClubManageLayerScript';
import { call } from '@game/engine';
import { ClubPanel, Entry, Table, Who } from './parts/pieces';

const WIDTH = 736;
const X = { who: -230, week: -10, status: 150, tick: 300 };
/**
 * Shared by the live and the disabled button, so both have the same look and place and one can
 * stand in for the other.
 */
const REMOVE = { text: '踢出', tone: 'red', at: [0, -200] } as const;

/**
 * The tag is kept out of the spread and goes to the handler as a string: "2" from the empty box,
 * "1" from the ticked one. The two boxes lie on the same spot.
 */
const TickBox = ({ tag, ...props }: ButtonProps & { tag: string }) => (
  <button
    spriteFrame="theme/box"
    at={[X.tick, 0]}
    onClick={call(ClubManageItemScript, 'onClickCheckBox', tag)}
    {...props}
  />
);

const ManageRow = () => (
  <Row name="manageRow" size={[WIDTH, 60]}>
    <ClubManageItemScript
      nameLab="name"
      activeLab="week"
      statusLab="status"
      vipSp="vip"
      selectSp="ticked"
      noSelectSp="unticked"
    />
    <Who x={X.who} />
    <Entry name="week" x={X.week} />
    <Entry name="status" x={X.status} />
    <TickBox name="unticked" tag="2" />
    <TickBox name="ticked" tag="1" active={false}>
      <sprite spriteFrame="theme/tick" />
    </TickBox>
  </Row>
);

export default (
  <node name="clubManage">
    <ClubManageLayerScript itemLay="rows" itemPre={<ManageRow />} removeBtn="remove" removeSp="noRemove" />
    <ClubPanel title="成员管理">
      <Table
        size={[WIDTH, 388]}
        at={[0, 36]}
        columns={{ 成员: X.who, 本周活跃: X.week, 状态: X.status, 选择: X.tick }}
        empty="还没有其他成员"
      />
      <TextButton name="remove" {...REMOVE} onClick={call(ClubManageLayerScript, 'onClickRemove')} />
      <TextButton name="noRemove" {...REMOVE} interactable={false} />
    </ClubPanel>
  </node>
);

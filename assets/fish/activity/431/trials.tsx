/*
 * Builds the tower screen, with the floors in a list on the left and the chosen floor on the
 * right. A tap on a floor goes to Activity431Trials, which is also bound to the labels, award
 * lists and costs of the right side. The three lists share that script, but each has its own
 * render method. Opening the team, the ranking, a sweep or a fight goes through the same script.
 */
import { colors, Icon, LEFT, Outlined, Row, SignButton, Text, TextButton } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity431Floor } from '@game/client/handle/layerScript/Activity/431/Activity431Floor';
import { Activity431Trials } from '@game/client/handle/layerScript/Activity/431/Activity431Trials';
import { call, type HandlerCall } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { Garden, Sheet } from './parts/frames';
import { look } from './parts/look';

/**
 * Used for the button, its ground and its chosen frame, so they cover each other exactly. With
 * gaps of 6, five floors take 5 * 92 + 4 * 6 = 484 of the list's 536, and part of a sixth shows
 * below.
 */
const FLOOR = [420, 92] as const;

/**
 * One floor of the tower. The lock and the tick share the place at the right edge and both start
 * hidden, as does the chosen frame, so Activity431Floor has to set the state of a row. The floor
 * number and the power have no text until they are filled in.
 */
const FloorRow = () => (
  <button name="floorRow" size={FLOOR} dips={false} onClick={call(Activity431Trials, 'onItemClick')}>
    <Activity431Floor />
    <Row size={FLOOR} />
    <Row name="lou1" look="chosen" size={FLOOR} active={false} />
    <Icon picture={`${look}/pagoda`} side={78} at={[-160, 0]} />
    <Text name="floor" fontSize={28} anchor={LEFT} at={[-106, 18]} />
    <Text text="推荐战力" fontSize={20} color={colors.faded} anchor={LEFT} at={[-106, -18]} />
    <Text name="power" fontSize={22} anchor={LEFT} at={[-26, -18]} />
    <Icon name="suo" picture="theme/lock" side={46} at={[160, 0]} active={false} />
    <node name="xk" at={[160, 0]}>
      <Icon name="yitongguan" picture="theme/tick" side={52} active={false} />
    </node>
  </button>
);

/**
 * A label with a row of prizes that runs sideways. The caller gives the name by which the script
 * finds the list and the method that fills it. Four cells of 88 with gaps of 10 take 382 of the
 * 420; a fifth would need 480 and runs past the edge.
 */
const Awards = ({ name, text, y, render }: { name: string; text: string; y: number; render: HandlerCall }) => (
  <node at={[0, y]}>
    <Text text={text} fontSize={22} anchor={LEFT} at={[-270, 0]} />
    <list
      name={name}
      direction="horizontal"
      size={[420, 92]}
      at={[66, 0]}
      gap={10}
      row={<AwardCell side={88} />}
      render={render}
    />
  </node>
);

/**
 * Sweep and fight both contain a purse, so their costs are bound by path, as sweep/purse and
 * fight/purse; a bare name could not tell them apart. The fight's wording is bound as fight/deed
 * and can be changed by the script, while the sweep's wording has no name and stays as written.
 */
export default (
  <node name="trials">
    <Activity431Trials
      p_list="floors"
      p_tList="firstAwards"
      p_bList="sweepAwards"
      p_sdCost="sweep/purse"
      p_tzCost="fight/purse"
      p_useNode="held"
      p_recommonLb="recommended"
      p_floorLb="floorNumber"
      p_currentPower="ownPower"
      p_sdNode="sweep"
      p_tzLb="fight/deed"
    />
    <Garden title="试炼塔">
      <Purse name="held" width={170} at={[254, 284]} />
      <SignButton sign="plus" side={44} at={[344, 284]} onClick={call(Activity431Trials, 'onAdd')} />
      <Sheet size={[444, 556]} at={[-330, -28]}>
        <list name="floors" size={[424, 536]} gap={6} row={<FloorRow />} render={call(Activity431Trials, 'list')} />
      </Sheet>
      <Sheet size={[620, 556]} at={[222, -28]}>
        <Text name="floorNumber" fontSize={40} at={[0, 234]} />
        <Row size={[270, 58]} at={[-144, 168]}>
          <Text text="推荐战力" fontSize={20} color={colors.faded} anchor={LEFT} at={[-118, 0]} />
          <Text name="recommended" fontSize={28} at={[54, 0]} />
        </Row>
        <Row size={[270, 58]} at={[144, 168]}>
          <Text text="我的战力" fontSize={20} color={colors.faded} anchor={LEFT} at={[-118, 0]} />
          <Text name="ownPower" fontSize={28} color={colors.good} at={[54, 0]} />
        </Row>
        <Awards name="firstAwards" text="首通奖励" y={84} render={call(Activity431Trials, 'listCallT')} />
        <Awards name="sweepAwards" text="扫荡奖励" y={-18} render={call(Activity431Trials, 'listCallB')} />
        <TextButton
          text="出战阵容"
          tone="gold"
          size={[170, 56]}
          at={[-180, -108]}
          onClick={call(Activity431Trials, 'onSz')}
        />
        <TextButton
          text="排行榜"
          tone="blue"
          size={[170, 56]}
          at={[6, -108]}
          onClick={call(Activity431Trials, 'onRank')}
        />
        <TextButton
          name="sweep"
          tone="blue"
          size={[230, 84]}
          at={[-136, -204]}
          onClick={call(Activity431Trials, 'onSd')}
        >
          <Outlined text="扫荡" fontSize={28} at={[0, 20]} />
          <Purse width={110} at={[0, -16]} scale={0.85} />
        </TextButton>
        <TextButton name="fight" size={[230, 84]} at={[136, -204]} onClick={call(Activity431Trials, 'onTz')}>
          <Outlined name="deed" text="挑战" fontSize={28} at={[0, 20]} />
          <Purse width={110} at={[0, -16]} scale={0.85} />
        </TextButton>
      </Sheet>
    </Garden>
  </node>
);

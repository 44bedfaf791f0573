/*
 * Builds the trials panel: a vertical line of score stages with awards at the left, and three tabs
 * over a task list at the right. Both lists draw their rows through `LeagueMatchTrails`, which
 * also gets the tab, claim-all, help and close clicks. A task row has a `LeagueTaskItem` of its
 * own for claiming or for going to the task.
 */
import { look } from '@game/assets/fish/activity/427/parts/look';
import { MarkedCell, Night, WidePanel } from '@game/assets/fish/activity/427/parts/pieces';
import {
  Bar,
  buttonSizes,
  Caption,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  Row,
  Tab,
  Text,
  TextButton,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { Activity427Config } from '@game/client/handle/layerScript/league/Activity417Data';
import { LeagueMatchTrails } from '@game/client/handle/layerScript/league/trials/LeagueMatchTrails';
import { LeagueTaskItem } from '@game/client/handle/layerScript/league/trials/LeagueTaskItem';
import { call } from '@game/engine';

const STAGE_HEIGHT = 92;
/** A stage's target and awards stand at the end of its bar. */
const BAR_Y = STAGE_HEIGHT / 2;

/**
 * The bar reaches out of its row: centred at 46 and 92 high, it runs from the stage's middle to
 * the middle of the stage above, so the bars of neighbouring rows meet in one line. That holds
 * only while the bar is as long as the row is high and the list has no gap. The tag at -46 inside
 * the bar lands at 46 - 46 = 0, level with the awards.
 */
const stage = (
  <node name="stage" size={[290, STAGE_HEIGHT]}>
    <progressBar
      name="prog"
      vertical
      reverse
      spriteFrame="theme/white"
      barFrame={`${look}/line`}
      color="#16094a"
      size={[12, STAGE_HEIGHT]}
      at={[-44, BAR_Y]}
    >
      <sprite name="tag" spriteFrame="widgets/chip" size={[66, 34]} at={[0, -STAGE_HEIGHT / 2]} zIndex={1}>
        <Text name="target" fontSize={20} size={[56, 28]} />
      </sprite>
      <sprite name="bq" spriteFrame="widgets/chip-chosen" size={[60, 32]} at={[-66, 0]} active={false}>
        <Caption name="prog" tone="gold" fontSize={20} size={[50, 26]} />
      </sprite>
    </progressBar>
    <layout name="layout" gap={6} anchor={LEFT} at={[-2, 0]}>
      <MarkedCell />
      <MarkedCell />
    </layout>
  </node>
);

/**
 * `receive`, `goto` and `claimed` lie on the same spot, and `states` names them in that order;
 * showing two at once would stack them.
 */
const task = (
  <Row name="task" size={[630, 94]}>
    <LeagueTaskItem
      progress="progressBar/label"
      bar="progressBar"
      cell="award"
      states={['receive', 'goto', 'claimed']}
    />
    <Text name="description" fontSize={24} anchor={LEFT} size={[350, 32]} at={[-294, 18]} />
    <Bar text="" size={[300, 22]} at={[-144, -20]} />
    <AwardCell side={72} at={[116, 0]} />
    <TextButton
      name="receive"
      text="领取"
      size={buttonSizes.small}
      at={[236, 0]}
      onClick={call(LeagueTaskItem, 'onButtonReceive')}
    />
    <TextButton
      name="goto"
      tone="gold"
      text="前往"
      size={buttonSizes.small}
      at={[236, 0]}
      onClick={call(LeagueTaskItem, 'onButtonGoto')}
    />
    <DoneMark name="claimed" text="已领取" at={[236, 0]} />
  </Row>
);

/**
 * The vertical padding of 62 makes room for the first stage's bar, which sticks out 46 above its
 * row. The tabs pass their index as a string, `0` to `2`, to one shared handler, and the first
 * starts chosen.
 */
export default (
  <node name="leagueMatchShilian">
    <LeagueMatchTrails />
    <WidePanel
      title="仙途试炼"
      onClose={call(LeagueMatchTrails, 'onButtonExit')}
      onHelp={call(LeagueMatchTrails, 'onButtonHelp')}
    >
      <Night size={[304, 464]} at={[-319, 0]}>
        <Icon picture={Activity427Config.XIANYUPROP.ICON} at={[-92, 200]} />
        <Outlined text="试炼积分奖励" fontSize={26} at={[18, 200]} />
        <list
          name="stageLine"
          size={[296, 400]}
          at={[0, -26]}
          padding={[0, 62]}
          row={stage}
          render={call(LeagueMatchTrails, 'onStageTaskItemRender')}
        />
      </Night>
      <layout name="tabs" gap={6} anchor={LEFT} at={[-156, 202]}>
        {['战功试炼', '勤修试炼', '狩猎试炼'].map((text, index) => (
          <Tab
            name={`tab${index}`}
            kind="top"
            text={text}
            spriteFrame={`${look}/look/band`}
            chosen={index === 0}
            onClick={call(LeagueMatchTrails, 'onToggleAreaButton', `${index}`)}
          >
            <RedDot name="redPoint" at={[64, 20]} active={false} />
          </Tab>
        ))}
      </layout>
      <TextButton
        name="oneKey"
        text="一键领取"
        autoGrey
        size={[150, 54]}
        at={[394, 202]}
        onClick={call(LeagueMatchTrails, 'onButtonOneKeyGet')}
      />
      <list
        name="taskList"
        size={[636, 400]}
        at={[156, -34]}
        gap={6}
        row={task}
        render={call(LeagueMatchTrails, 'onLeagueTaskItemRender')}
      />
    </WidePanel>
  </node>
);

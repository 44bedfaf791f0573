/*
 * Lays out the voyage page: a sea chart with ten stops, the palace at the end of the road, the
 * overall progress and the final awards. The stops in the tree are empty nodes that just mark
 * places; SeaGodTaskView gets their names together with the stop template to fill them. Places
 * come from STOPS and PALACE, so the chart's picture and the buttons follow the same numbers.
 */
import { Bar, Digits, Glow, Icon, LEFT, Outlined, Row, Text, Toast } from '@game/assets/theme';
import { SeaGodTaskItem } from '@game/client/handle/layerScript/seaGodRoad/voyage/SeaGodTaskItem';
import { SeaGodTaskView } from '@game/client/handle/layerScript/seaGodRoad/voyage/SeaGodTaskView';
import { Animation, call, type Clip } from '@game/engine';
import { res } from './look';
import { Golden, PAGE_AT, RuleButton, ScenePage } from './pieces';
import { PALACE, STOPS } from './places';
import { VoyageAward } from './VoyageAward';

/**
 * Used both to name the award nodes and to place them: index * 84 - 126 gives -126, -42, 42 and
 * 126, centred in the toast.
 */
const FINAL_AWARDS = [0, 1, 2, 3];

/**
 * The palace's beckoning. Its Animation has no playOnLoad, so it rests until something starts it.
 */
const INVITE: Clip = {
  name: 'invite',
  seconds: 1.2,
  loop: true,
  nodes: { '.': { scale: [1, 1.1, 1], angle: [0, -3, 3, 0] } },
};

/**
 * The template for one stop. The component sits on the button's own node, and its paths, such as
 * "task/desc", count from there. The time and the text for no limit lie on one spot, as
 * alternatives.
 */
const stop = (
  <button name="stop" size={[124, 96]} onClick={call(SeaGodTaskItem, 'btnClickDetail')}>
    <SeaGodTaskItem
      spr_bg="stone"
      spr_icon="icon"
      spr_lock="lock"
      spr_state="word"
      spr_desc="task"
      lb_desc="task/desc"
      lb_time="task/time"
      spr_notime="task/noTime"
    />
    <sprite name="stone" at={[0, -10]} />
    <Icon name="icon" side={50} at={[0, 12]} />
    <Icon name="lock" picture="theme/lock" side={40} at={[0, 10]} />
    <sprite name="word" at={[0, -30]} />
    <Row name="task" size={[176, 62]} at={[0, 70]}>
      <Text name="desc" fontSize={20} size={[162, 28]} at={[0, 13]} />
      <Text name="time" fontSize={20} color="#d9342b" at={[0, -13]} />
      <Text name="noTime" text="不限时" fontSize={20} color="#2b8a3e" at={[0, -13]} />
    </Row>
  </button>
);

/**
 * The glow comes before the palace at the same place, so it shines from behind. The zIndex matters
 * because a description stands above its own stone: at the stop with y -166 it reaches up to -65,
 * while the stop at y -28 reaches down to -76. The lower one gets 166 against 28 and so covers the
 * other.
 */
export const voyagePage = (
  <node name="voyage" at={PAGE_AT}>
    <SeaGodTaskView
      node_pos_list={STOPS.map((_, index) => `stop${index}`)}
      pre_item={stop}
      node_award_list={FINAL_AWARDS.map(index => `final${index}`)}
      progress_jindu="progressBar"
      lb_jindu="done"
      spr_tongguan="palace"
      node_guangxiao="light"
    />
    <ScenePage picture={res('seaRoad')}>
      <Toast size={[300, 44]} at={[-302, 206]}>
        <Outlined text="航程" fontSize={22} anchor={LEFT} at={[-136, 0]} />
        <Bar tone="gold" dark size={[200, 24]} at={[32, 0]}>
          <Digits name="done" fontSize={20} />
        </Bar>
      </Toast>
      <Glow name="light" size={[250, 210]} at={PALACE} />
      <button name="palace" size={[180, 140]} at={PALACE} onClick={call(SeaGodTaskView, 'btnClickTongGuan')}>
        <Animation clips={[INVITE]} />
        <sprite spriteFrame={res('palace')} />
      </button>
      <Toast size={[360, 116]} at={[158, 148]}>
        <Golden text="通关大奖" fontSize={22} at={[0, 40]} />
        {FINAL_AWARDS.map(index => (
          <VoyageAward name={`final${index}`} at={[index * 84 - 126, -14]} />
        ))}
      </Toast>
      {/* The upper ones first, so that a task's description lies over the stops behind it. */}
      {STOPS.map((place, index) => (
        <node name={`stop${index}`} at={place} zIndex={-place[1]} />
      ))}
    </ScenePage>
    <RuleButton onClick={call(SeaGodTaskView, 'btnClickHelp')} />
  </node>
);

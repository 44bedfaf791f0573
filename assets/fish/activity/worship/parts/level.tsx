/*
 * Builds the main view of the worship stages: a tab for each stage along the top, the clear awards
 * at the left, and one stage panel that all tabs share. `levelOf` picks the parts by edition and
 * mounts the level's script, while `StagePanel` mounts a second script for the boss, the love bar
 * and the task list. Clicks on tabs and final awards go to `WorshipLevel`, those on tasks to
 * `WorshipStage`. Both scripts bind nodes by name or path, some of which exist in certain editions
 * only.
 */
import {
  BACKDROP_SIZE,
  Bar,
  ButtonFace,
  CloseButton,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  RedDot,
  Rich,
  Row,
  Text,
  Title,
  Toast,
} from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { CLAIM_CAPTIONS, CLAIM_PLATES } from '@game/assets/widgets/parts/taskRows';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import {
  Activity_436_level as WaterLevel,
  Activity_436_LvSubview as WaterStage,
} from '@game/client/handle/layerScript/Activity/436/pages';
import { redTypesOf } from '@game/client/handle/layerScript/Activity/worship/Edition';
import { WorshipLevel } from '@game/client/handle/layerScript/Activity/worship/WorshipLevel';
import { WorshipStage } from '@game/client/handle/layerScript/Activity/worship/WorshipStage';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { range } from '@game/common/range';
import { Animation, call, type Clip, type NodeProps } from '@game/engine';
import { RES, scriptsOf, stagesLookOf } from './editions';

/**
 * The editions whose layout departs from the others: the first has no final button, the water one
 * has a jar in place of the figure, and the last has outlined tab names.
 */
const [FIRST, WATER, LAST] = [402, 436, 438];
const WITH_ROW_BARS = [434, 438];
/** Their tabs' names are blue, so the tabs are pale. */
const WITH_PALE_TABS = [414, 434];
/**
 * The love bar, its marks and the awards above it share this width. The bar is centred at 158, so
 * its left end is at 158 - 220 = -62, where `lines` and `awardList` begin too. A mark at x 220
 * inside `lines` thus stands at the middle of the bar.
 */
const LINE_WIDTH = 440;
/**
 * Only the number of entries counts: marks and award cells are made from the same list, so there
 * are as many of one as of the other. They start inactive.
 */
const SLOTS = range(1, 5);
/**
 * Shared by the final button and the chest in the jar, so both claim in the same way.
 */
const CLAIM_ALL = call(WorshipLevel, 'onClickGetFinalAward');

/**
 * The dot stands for the node that carries the animation. It grows from 0.4 to 2.2 while it fades
 * out, so it ends invisible.
 */
const BURST: Clip = { name: 'burst', seconds: 0.4, nodes: { '.': { scale: [0.4, 2.2], opacity: [255, 0] } } };

/**
 * The four faces of `state` lie on one spot, so they overlap unless a single one is active. The
 * `time` sprite has no picture here; the stage's script is handed the two captions as `taskIcon`.
 */
const TaskRow = ({ edition }: { edition: number }) => (
  <Row size={[520, 72]}>
    <sprite name="time" at={[-222, 0]} />
    <Text name="desc" size={[210, 28]} anchor={LEFT} at={[-184, 13]} />
    {WITH_ROW_BARS.includes(edition) && <Bar name="ProgressBar" size={[110, 14]} at={[-20, -16]} />}
    <Text name="progress" fontSize={20} color={colors.good} anchor={LEFT} at={[-184, -16]} />
    <Icon picture={`${stagesLookOf(edition)}/look/token`} side={42} at={[66, 0]} />
    <Text name="love_value" fontSize={24} color={colors.bad} anchor={LEFT} at={[90, 0]} />
    <button name="state" size={[118, 60]} at={[192, 0]} onClick={call(WorshipStage, 'clickTaskCb')}>
      <ButtonFace name="exchange" text="领取" size={[114, 50]} />
      <Text name="un_exchange" text="未完成" color={colors.faded} />
      <Text name="already" text="已领取" color={colors.faded} />
      <Text name="over" text="已过关" color={colors.faded} />
    </button>
  </Row>
);

/**
 * The caller's props come last, so they set the name, size and place, and could override the
 * inactive start.
 */
const Lock = ({ text, ...props }: NodeProps & { text: string }) => (
  <blocker spriteFrame="theme/toast" active={false} {...props}>
    <Icon picture="theme/lock" side={72} at={[0, 24]} />
    <Outlined text={text} fontSize={24} at={[0, -40]} />
  </blocker>
);

/**
 * The locks are the last children, so they cover the boss and the tasks once they are active. The
 * task lock repeats the size and place of the paper, 544 by 326 at (142, -62), and has to be moved
 * along with it.
 */
function StagePanel({ edition }: { edition: number }) {
  const look = stagesLookOf(edition);
  const { Stage } = scriptsOf(edition);
  // Kept apart from the markup because either of two scripts may receive it. `loveIcon` and
  // `loveEff` are templates, not nodes of this panel.
  const nodes = {
    bossNode: 'boss',
    bossName: 'bossName',
    bossRate: 'bossRate',
    bossLock: 'bossLock',
    taskLock: 'taskLock',
    awardList: 'awardList',
    lines: 'lines',
    lvProgerss: 'progressBar',
    aiShenValue: 'love',
    taskList: 'tasks',
    taskIcon: [`${RES}lifelong`, `${RES}daily`],
    loveIcon: <Icon picture={`${look}/look/token`} side={56} />,
    loveEff: (
      <Glow size={[120, 120]} blend="add">
        <Animation clips={[BURST]} />
      </Glow>
    ),
  };
  // The water edition's script takes one prop more, which the type from `scriptsOf` does not
  // cover, so it is imported directly. Its path `../jar` leaves this panel for a sibling, so the
  // jar has to stay beside `levelView` in the same parent.
  return (
    <sprite name="levelView" spriteFrame={`${look}/look/frame`} size={[900, 520]} at={[106, -66]}>
      {edition === WATER ? <WaterStage {...nodes} p_waterBox="../jar" /> : <Stage {...nodes} />}
      <Glow size={[340, 340]} opacity={150} color="#ffffff" at={[-284, -14]} />
      <node name="boss" size={[290, 300]} at={[-284, -14]} />
      <Title name="bossName" fontSize={36} at={[-284, 190]} />
      <Toast size={[200, 40]} at={[-284, -196]} />
      <Outlined name="bossRate" fontSize={24} color="#ffe680" at={[-284, -196]} />
      <Bar name="progressBar" dark tone="pink" size={[LINE_WIDTH, 24]} at={[158, 126]} />
      <Icon picture={`${look}/look/token`} side={52} at={[-96, 128]} />
      <node name="lines" at={[158 - LINE_WIDTH / 2, 138]}>
        {SLOTS.map(() => (
          <sprite spriteFrame="theme/white" size={[3, 28]} active={false} />
        ))}
      </node>
      <Toast size={[112, 34]} at={[-60, 176]} />
      <Rich
        name="love"
        font="font/display"
        outline={colors.night}
        outlineWidth={2}
        wrap={false}
        fontSize={22}
        at={[-60, 176]}
      />
      <node name="awardList" size={[LINE_WIDTH, 70]} anchor={LEFT} at={[158 - LINE_WIDTH / 2, 186]}>
        {SLOTS.map(() => (
          <node active={false}>
            <AwardCell side={70} />
            <sprite name="choose" spriteFrame="theme/tick" />
          </node>
        ))}
      </node>
      <sprite spriteFrame={`${look}/look/paper`} size={[544, 326]} at={[142, -62]} />
      <list
        name="tasks"
        size={[528, 312]}
        gap={4}
        at={[142, -62]}
        row={<TaskRow edition={edition} />}
        render={call(WorshipStage, 'listCall')}
      />
      <Lock name="bossLock" text="尚未解锁" size={[200, 150]} at={[-284, -14]} />
      <Lock name="taskLock" text="通过上一关后开启" size={[544, 326]} at={[142, -62]} />
    </sprite>
  );
}

/** It can be pressed in every state, and the server answers. */
const FinalButton = () => (
  <button name="taskBtn" spriteFrame="theme/button-silver" size={[140, 58]} at={[-440, -244]} onClick={CLAIM_ALL}>
    <TaskStateButton stateSpriteFrames={CLAIM_CAPTIONS} stateParentSpriteFrames={CLAIM_PLATES} p_kljNode="dot" />
    <sprite name="caption" spriteFrame={CLAIM_CAPTIONS[0]} at={[0, 3]} />
    <RedDot name="dot" at={[60, 22]} active={false} />
  </button>
);

/**
 * The water hangs from its top edge, so the node's y is the water level. The jar's inside runs
 * from -50 to 50, so a jar 30 percent full has its water at y -20. At y 50 the sprite reaches down
 * to -60, past the mask's lower edge at -53, so no gap shows below.
 */
const Jar = () => (
  <node name="jar" at={[-440, 108]}>
    <mask size={[98, 106]} radius={14}>
      <sprite name="water" spriteFrame="theme/white" color="#3fc8f0" size={[100, 110]} anchor={[0.5, 1]} />
    </mask>
    <sprite spriteFrame={`${RES}jar`} />
    <Outlined name="percent" fontSize={28} />
    <button name="waterBox" spriteFrame={`${RES}chest`} active={false} onClick={CLAIM_ALL}>
      <Outlined text="领取" fontSize={24} at={[0, -32]} />
      <RedDot at={[38, 36]} />
    </button>
  </node>
);

export function levelOf(edition: number) {
  // For the first edition this is folder 403, not 402, so the backdrop, title, frame and figure
  // are those of its stages.
  const look = stagesLookOf(edition);
  const { Level } = scriptsOf(edition);
  // The last edition leaves the names' colour alone.
  const TabName = edition === LAST ? Outlined : Text;
  // Spreading `false` adds nothing, so the first edition's script gets no `finalAwardBtn`; it has
  // a line of text where the others have the button.
  const nodes = {
    tagList: 'tabs',
    passAward: 'clearAwards',
    levelView: 'levelView',
    ...(edition !== FIRST && { finalAwardBtn: 'taskBtn' }),
  };
  // There are as many tabs as keys from `redTypesOf`, which is asked for 403 in the first edition.
  // The numerals suffice for six; a seventh key would put "undefined" in the name. Tabs are 112
  // wide and 116 apart, so six of them run from x 0 to 580 within `tabs`. Each red dot takes its
  // key as its name, while the toggle is named by index, the same index that the click passes on.
  return (
    <blocker name="worshipLv" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      {edition === WATER ? (
        <WaterLevel {...nodes} p_waterNode="water" p_waterBoxNode="waterBox" p_progressLb="percent" />
      ) : (
        <Level {...nodes} />
      )}
      <Icon picture={`${look}/look/title`} size={[360, 90]} at={[-380, 268]} />
      <sprite spriteFrame={`${look}/look/frame`} size={[240, 520]} at={[-440, -66]} />
      {edition === WATER ? <Jar /> : <Icon picture={`${look}/look/figure`} size={[170, 200]} at={[-440, 112]} />}
      <Title text="通关奖励" fontSize={28} at={[-440, 22]} />
      <AwardRow name="clearAwards" type="grid" count={3} side={86} size={[182, 182]} at={[-440, -100]} />
      {edition === FIRST ? <Outlined text="通过六关即得" at={[-440, -244]} /> : <FinalButton />}
      <node name="tabs" at={[-130, 212]}>
        {redTypesOf(edition === FIRST ? FIRST + 1 : edition).map((key, index) => (
          <toggle
            name={`stage${index}`}
            spriteFrame={WITH_PALE_TABS.includes(edition) ? 'theme/button-silver' : `${look}/look/band`}
            size={[112, 60]}
            at={[116 * index, 0]}
            onClick={call(WorshipLevel, 'clickLvCb', `${index}`)}
          >
            <sprite name="checkmark" spriteFrame="theme/button-gold" size={[118, 66]} />
            <TabName name="name" text={`第${'一二三四五六'[index]}关`} fontSize={26} at={[0, 3]} />
            <RedDot name={key} at={[48, 24]}>
              <RedPointScript />
            </RedDot>
          </toggle>
        ))}
      </node>
      <StagePanel edition={edition} />
      <CloseButton at={[524, 278]} onClick={call(WorshipLevel, 'onClickClose')} />
    </blocker>
  );
}

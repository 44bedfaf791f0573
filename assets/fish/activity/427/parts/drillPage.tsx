/*
 * Lays out the supply challenge page: season tasks on the left, and the chosen week's tasks with
 * their overall progress on the right. Drill gets the names of both lists and the prefab for the
 * week tabs, the lists call its render methods for their rows, and the buttons call its handlers.
 * Node names are therefore part of the contract between the two.
 */
import { Bar, colors, Icon, LEFT, Outlined, RedDot, Row, Text, TextButton, Title } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { leagueDrill as Drill } from '@game/client/handle/layerScript/league/supply/leagueDrill';
import { SpriteFreamChange } from '@game/client/util/Components/buttons/SpriteFreamChange';
import { call } from '@game/engine';
import { Band, Night, Shade } from './pieces';

/**
 * Used by both lists. The claim button, the unfinished label and the tick share one spot and all
 * start active, so the code that fills a row has to leave just one of them showing.
 */
const task = (
  <Row name="task" size={[366, 80]}>
    <AwardCell name="goods" side={62} at={[-142, 0]} />
    <Text name="script" fontSize={20} anchor={LEFT} size={[184, 28]} at={[-102, 15]} />
    <Text name="doneRate" fontSize={20} color={colors.good} anchor={LEFT} size={[184, 28]} at={[-102, -16]} />
    <TextButton name="klq" text="领取" size={[88, 46]} at={[130, 0]} onClick={call(Drill, 'onBtnGet')} />
    <Text name="wwc" text="未完成" fontSize={20} color={colors.faded} at={[130, 0]} />
    <Icon name="ylq" picture="theme/tick" at={[130, 0]} />
  </Row>
);

/**
 * Handed to Drill as a prefab, since the weekTabs layout starts empty. The two frames are the
 * normal and the chosen look, and the lock and the red dot share the upper right corner.
 */
const weekTab = (
  <button name="week" spriteFrame="widgets/chip" size={[88, 50]} onClick={call(Drill, 'onBtnWeeks')}>
    <SpriteFreamChange sprite={['widgets/chip', 'widgets/chip-chosen']} />
    <Text name="label" size={[76, 30]} />
    <Icon name="lock" picture="theme/lock" side={24} at={[32, 17]} />
    <RedDot name="redPoint" at={[34, 17]} />
  </button>
);

/**
 * The heights are matched to whole rows: four of 80 with gaps of 5 take 335 of the season list's
 * 336, and three take 250 of the week list's 252. claimMask runs through foot and klq, so renaming
 * either breaks the path.
 */
export const drillPage = (
  <node name="drill" active={false}>
    <Drill
      p_seasonList="scrollViewSeason"
      p_recommendList="scrollViewWeek"
      tabPrefab={weekTab}
      claimMask="foot/klq/mask"
    />
    <Band size={[366, 54]} at={[-188, 206]}>
      <Title text="赛季挑战" fontSize={26} at={[0, 2]} />
    </Band>
    <list
      name="scrollViewSeason"
      size={[368, 336]}
      at={[-188, 6]}
      gap={5}
      row={task}
      render={call(Drill, 'showSeasonTask')}
    />
    <layout name="weekTabs" gap={4} at={[188, 206]} />
    <list
      name="scrollViewWeek"
      size={[368, 252]}
      at={[188, 48]}
      gap={5}
      row={task}
      render={call(Drill, 'showWeekTask')}
    />
    <Night name="taskProgress" size={[366, 80]} at={[188, -121]}>
      <AwardCell name="goods" side={62} at={[-142, 0]} />
      <Outlined name="script" fontSize={20} anchor={LEFT} at={[-102, 16]} />
      <Bar tone="gold" dark size={[176, 22]} at={[-14, -16]} />
      <Outlined name="count" fontSize={18} at={[-14, -16]} />
      <TextButton
        name="get"
        text="领取"
        size={[88, 46]}
        at={[130, 0]}
        active={false}
        onClick={call(Drill, 'onBtnWeekGet')}
      />
      <Icon name="ylq" picture="theme/tick" at={[130, 0]} active={false} />
    </Night>
    <node name="foot" at={[0, -202]}>
      <TextButton name="klq" text="一键领取" size={[200, 54]} onClick={call(Drill, 'onBtnGetAll')}>
        <Shade size={[200, 54]} />
      </TextButton>
    </node>
  </node>
);

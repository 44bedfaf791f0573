/*
 * Builds the ranking panel of activity 211, where three toggles share one panel with three pages
 * laid over the same area. The scripts are tied to the tree by node names passed as strings, so
 * renaming a node means changing the matching prop as well. The scores page starts active and the
 * other two start hidden; a toggle passes its index to onCheckBoxEvent as a string. Row templates
 * are built once as elements and handed to the page scripts.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, LEFT, Outlined, Rich, Row, type SpriteProps, Text } from '@game/assets/theme';
import { QinLaoZhiFuRankRewardLineScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankRewardLineScript';
import { QinLaoZhiFuRankRewardScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankRewardScript';
import { QinLaoZhiFuRankRuleScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankRuleScript';
import { QinLaoZhiFuRankScoreLineScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankScoreLineScript';
import { QinLaoZhiFuRankScoreScript } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankScoreScript';
import { QinLaoZhiFuRankView } from '@game/client/handle/layerScript/Activity/211/QinLaoZhiFuRankView';
import { call } from '@game/engine';
import { look } from './parts/look';

const TABS = ['积分排行', '排行奖励', '玩法规则'];
/**
 * Gives tab0 to tab2. The same array names the toggles and fills both lists on the view, which
 * keeps the script's references in step with the nodes.
 */
const TAB_NAMES = TABS.map((_, index) => `tab${index}`);
const WIDTH = 728;
/**
 * With a height of 366 centred on -12, a page runs from 171 down to -195. That leaves it just
 * under the tabs, which end at 177, and above the tips line, which begins at -205.
 */
const PAGE = { size: [WIDTH, 366], at: [0, -12] } as const;
/**
 * Column centres shared by the headings, the score rows and the player's own row; reward rows use
 * the first one, so moving a column here moves it everywhere.
 */
const COLUMNS = [-270, 0, 260];

/**
 * The names no, name and score are what the scripts look up. The row serves both as the list
 * template, with a script as its child, and as the player's own row, which has no script and is
 * reached through paths such as own/score.
 */
const RankLine = ({ children, ...props }: SpriteProps & { look?: 'chosen' }) => (
  <Row size={[WIDTH, 54]} {...props}>
    <Text name="no" fontSize={26} at={[COLUMNS[0], 0]} />
    <Text name="name" font="font/body" size={[320, 34]} at={[COLUMNS[1], 0]} />
    <Text name="score" fontSize={26} at={[COLUMNS[2], 0]} />
    {children}
  </Row>
);

const rankLine = (
  <RankLine>
    <QinLaoZhiFuRankScoreLineScript lb_no="no" lb_name="name" lb_score="score" />
  </RankLine>
);

/**
 * The reward text is anchored on its left edge at -166 and is 510 wide, so it ends at 344, inside
 * the row's right edge at 364.
 */
const rewardLine = (
  <Row size={[WIDTH, 68]}>
    <QinLaoZhiFuRankRewardLineScript lb_no="no" lb_reward="reward" />
    <Text name="no" fontSize={26} color={colors.bad} size={[150, 36]} at={[COLUMNS[0], 0]} />
    <Text name="reward" fontSize={24} anchor={LEFT} size={[510, 36]} at={[-166, 0]} />
  </Row>
);

/**
 * The order of pre_content_list follows TABS, so a new or moved tab needs its page at the same
 * index.
 */
export default (
  <node name="qinlaoZhifuRankView">
    <QinLaoZhiFuRankView
      lb_tips="tips"
      check_box_list={TAB_NAMES}
      spr_btn_list={TAB_NAMES}
      spr_frame_list={[`${look}/look/band`, 'theme/button-go']}
      pre_content_list={['scores', 'rewards', 'rules']}
    />
    <EventPanel look={look} title="丰收榜" onClose={call(QinLaoZhiFuRankView, 'onClickBtnClose')}>
      {TABS.map((text, index) => (
        <toggle
          name={TAB_NAMES[index]}
          spriteFrame={`${look}/look/band`}
          size={[200, 58]}
          at={[(index - 1) * 212, 206]}
          onToggle={call(QinLaoZhiFuRankView, 'onCheckBoxEvent', `${index}`)}
        >
          <Outlined text={text} fontSize={26} outline="#4e2a12" at={[0, 3]} />
        </toggle>
      ))}
      <node name="scores">
        <QinLaoZhiFuRankScoreScript
          lb_my_no="own/no"
          lb_my_name="own/name"
          lb_my_score="own/score"
          scrollview="rankList"
          lay_content="rankList/view/content"
          pre_rank_line={rankLine}
        />
        {['名次', '玩家', '积分'].map((text, index) => (
          <Text text={text} color={colors.faded} at={[COLUMNS[index], 156]} />
        ))}
        <scrollView name="rankList" size={[WIDTH, 278]} at={[0, 0]}>
          <layout name="content" type="column" gap={4} />
        </scrollView>
        <RankLine name="own" look="chosen" at={[0, -172]} />
      </node>
      <scrollView name="rewards" {...PAGE} active={false}>
        <QinLaoZhiFuRankRewardScript lay_content="content" pre_reward_line={rewardLine} />
        <layout name="content" type="column" gap={6} />
      </scrollView>
      <sprite name="rules" spriteFrame={`${look}/slate`} {...PAGE} active={false}>
        <QinLaoZhiFuRankRuleScript rich_lb_rule="text" />
        <scrollView size={[WIDTH - 40, 340]}>
          <layout name="content" type="column">
            <Rich name="text" align="left" size={[WIDTH - 48, 0]} />
          </layout>
        </scrollView>
      </sprite>
      <Text name="tips" font="font/body" fontSize={20} size={[WIDTH, 28]} at={[0, -219]} />
    </EventPanel>
  </node>
);

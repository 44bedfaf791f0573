/*
 * Lays out a page of five views stacked at one place, of which view0, the choice of a camp, is the
 * only one active at the start. The component on the root node gets the paths of the countdown's
 * nodes as props, while the buttons and the hero list call its methods through `on`. The other
 * views hold the hero list, the line-up of both sides, a notice that the battle is on and the
 * result with its scores. Switching views means setting one active and the others inactive, since
 * they overlap.
 */
import { Icon, Outlined, Paragraph, TextButton, Title, Toast } from '@game/assets/theme';
import { SeasonSanguoLuanDou } from '@game/client/handle/Season/season_1/luandou/SeasonSanguoLuanDou';
import { range } from '@game/common/range';
import { call, type MethodName } from '@game/engine';
import { HeroCard } from '../../luandou/parts/HeroCard';
import { res } from '../../luandou/parts/look';
import { Verdict } from '../../luandou/parts/Verdict';
import { CAMP_NAMES, look as war } from '../../season_1005/parts/look';

/**
 * Binds a button or a list to a method of the page's component; the MethodName type makes a name
 * that the class lacks fail to compile.
 */
const on = (method: MethodName<SeasonSanguoLuanDou>) => call(SeasonSanguoLuanDou, method);
/**
 * Leaves out the first entry, so index 0 here is entry 1 of CAMP_NAMES. TONES and SCORES are read
 * by this shortened index and must keep the same order and length: index 1 gives the tone "go" and
 * the label 蜀汉阵营.
 */
const CAMPS = CAMP_NAMES.slice(1);
/**
 * Shared by both sides, so that the two rows of heroes stay level when it changes.
 */
const LINE_UP_Y = -20;
/** Of their cards. */
const TONES = ['blue', 'go', 'red'];
/**
 * Labels of the score cards in view4, one for each entry of CAMPS. The number itself goes into the
 * separate "score" text below the label, which starts empty.
 */
const SCORES = ['曹魏阵营:', '蜀汉阵营:', '孙吴阵营:'];

/** The camp's heroes that face the enemy's. */
const Side = ({ name, x }: { name: string; x: number }) => (
  <layout name={name} gap={2} at={[x, LINE_UP_Y]}>
    {range(1, 3).map(() => (
      <HeroCard scale={0.72} isEnemy={name === 'enemy'} />
    ))}
  </layout>
);

/**
 * The names of the nodes are the contract with the component: countDown/desc and countDown/value
 * have to match the props given to it. The camp icons and the countdown start hidden. Two nodes
 * are called "rule", one in view3 and one in view4, so a lookup has to go through the view.
 */
export default (
  <node name="SEASON_SGLD">
    <SeasonSanguoLuanDou countDownNode="countDown" countDownDesc="countDown/desc" countDownValue="countDown/value" />
    <Title text="三国乱斗" fontSize={34} at={[-270, 208]} />
    <node name="camps" at={[-150, 200]}>
      {CAMPS.map(camp => (
        <Icon name={camp} picture={`${war}/${camp}`} side={70} active={false} />
      ))}
    </node>
    <Toast name="countDown" size={[420, 40]} at={[102, 206]} active={false}>
      <Outlined name="desc" fontSize={18} at={[-112, 0]} />
      <Outlined name="value" fontSize={18} color="#ffe680" at={[84, 0]} />
    </Toast>
    <sprite name="field" spriteFrame={`${res}/field`} at={[0, 8]} />
    <node name="views" at={[0, 16]}>
      <node name="view0">
        <Icon picture={`${war}/shield_shu_chosen`} side={230} at={[0, 50]} />
        <Outlined text="请先选择一方阵营才能参与活动" fontSize={28} at={[0, -92]} />
        <TextButton text="选择阵营" size={[200, 68]} at={[0, -158]} onClick={on('clickSure')} />
      </node>
      <node name="view1" active={false}>
        <list
          name="heroList"
          size={[640, 290]}
          direction="horizontal"
          gap={70}
          row={<HeroCard />}
          render={on('listCall')}
        />
      </node>
      <node name="view2" active={false}>
        <Side name="mine" x={-184} />
        <Icon picture={`${res}/versus`} side={72} at={[0, 122]} />
        <Side name="enemy" x={184} />
      </node>
      <node name="view3" active={false}>
        <Icon picture={`${res}/swords`} side={150} at={[0, 56]} />
        <Title text="阵营战进行中" fontSize={44} at={[0, -44]} />
        <Paragraph name="rule" color="#ffe8c8" size={[640, 0]} anchor={[0.5, 1]} at={[0, -82]} />
      </node>
      <node name="view4" active={false}>
        <Verdict at={[0, 112]} scale={0.76} />
        <layout name="layout" gap={14} at={[0, 0]}>
          {CAMPS.map((camp, index) => (
            <sprite name={camp} spriteFrame={`theme/card-${TONES[index]}`} size={[214, 124]}>
              <Icon picture={`${war}/shield_${camp}`} side={120} at={[-62, 10]} />
              <Outlined text={SCORES[index]} fontSize={22} size={[116, 30]} at={[38, 26]} />
              <Outlined name="score" fontSize={32} color="#ffe680" size={[116, 42]} at={[38, -16]} />
            </sprite>
          ))}
        </layout>
        <Paragraph name="rule" color="#ffe8c8" size={[640, 0]} anchor={[0.5, 1]} at={[0, -82]} />
        <TextButton text="战斗回放" tone="red" size={[170, 60]} at={[0, -202]} onClick={on('clickPlayBackCb')} />
      </node>
    </node>
    <TextButton text="规则" tone="blue" size={[130, 54]} at={[-296, -194]} onClick={on('clickRuleCb')} />
    <TextButton text="排行" tone="gold" size={[130, 54]} at={[296, -194]} onClick={on('clickRankCb')} />
  </node>
);

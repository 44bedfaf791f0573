/*
 * Lays out the arena result screen: stars and rays around a panel with the score breakdown on the
 * left and the final score, day's best and rank on the right. ArenaEndView receives the node paths
 * as strings, so a renamed node has to be renamed in its path as well. The two buttons call back
 * into that same class, and they start inactive, as do the row amounts and the rank.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import { Digits, LEFT, Outlined, Rays, RIGHT, TextButton } from '@game/assets/theme';
import { ArenaEndView } from '@game/client/handle/layerScript/arena/ArenaEndView';
import { Animation, call, type Clip, ease, type NodeProps } from '@game/engine';
import { ArenaPanel, Strip, Gold } from './parts/pieces';

/**
 * The keys become row names, which is why ArenaEndView can reach "vip/value"; their order is the
 * order of the rows from top to bottom.
 */
const BONUSES = { vip: 'VIP加成', level: '等级加成', count: '勤奋加成' };
/**
 * The stars pop up one after another: left from 0 to 0.3, right from 0.2 to 0.5, centre from 0.4
 * to 0.7. The second zero key holds a later star at nothing until its turn. The final scales equal
 * those set on the Star nodes below, so a star has the same size with or without the clip.
 */
const OPEN: Clip = {
  name: 'open',
  seconds: 0.7,
  nodes: {
    starLeft: {
      scale: [
        [0, 0],
        [0.3, 0.8, ease.backOut],
      ],
    },
    starRight: {
      scale: [
        [0, 0],
        [0.2, 0],
        [0.5, 0.8, ease.backOut],
      ],
    },
    starCentre: {
      scale: [
        [0, 0],
        [0.4, 0],
        [0.7, 1.1, ease.backOut],
      ],
    },
  },
};

/**
 * The amount has the same inner name in all rows, so a path needs the row's name in front of it.
 * It starts inactive, while the caption shows at once.
 */
const Line = ({ text, children, ...props }: NodeProps & { text: string }) => (
  <Strip size={[290, 48]} {...props}>
    <Outlined text={text} anchor={LEFT} at={[-130, 0]} />
    <Gold name="value" fontSize={26} anchor={RIGHT} at={[130, 0]} active={false} />
    {children}
  </Strip>
);

const Star = (props: NodeProps) => <sprite spriteFrame="fish/arena/show/star" {...props} />;

/**
 * Bonus rows continue below the base row at 152 in steps of 56: index 0 lands at 96, index 1 at 40
 * and index 2 at -16. Paths such as "base/value" start at the row and leave out the panel around
 * it.
 */
export default (
  <node name="arenaGameEndView">
    <Animation clips={[OPEN]} />
    <ArenaEndView
      p_dayMaxScore="best"
      p_myRank="rank"
      p_score="base/value"
      p_vip="vip/value"
      p_level="level/value"
      p_count="count/value"
      p_thisScore="mark"
      p_thisScoreSp="record"
      p_contiue="again"
      p_back="back"
      p_needProp="need"
      p_light_1="light1"
      p_light_2="light2"
      p_star_left="starLeft"
      p_star_right="starRight"
      p_star_center="starCentre"
    />
    <Rays name="light1" size={[460, 460]} at={[0, 170]} />
    <Rays name="light2" size={[400, 400]} at={[0, 170]} degreesPerSecond={-18} />
    <Figure look="fish/arena" at={[-440, -90]} scale={0.85} />
    <ArenaPanel title="挑战结算" size={[680, 470]} at={[0, -60]}>
      <Line name="base" text="基础得分" at={[-160, 152]} />
      {Object.entries(BONUSES).map(([name, text], index) => (
        <Line name={name} text={text} at={[-160, 96 - 56 * index]}>
          <sprite name="jjc_game_up" spriteFrame="fish/arena/show/rise" at={[48, 0]} active={false} />
        </Line>
      ))}
      <Strip size={[300, 216]} at={[154, 68]}>
        <Outlined text="本局得分" fontSize={26} at={[0, 80]} />
        <Digits name="mark" tone="gold" fontSize={68} at={[0, 22]} />
        <sprite name="record" spriteFrame="fish/arena/show/record" at={[116, 92]} active={false} />
        <Outlined text="今日最高" at={[-70, -46]} />
        <Gold name="best" fontSize={26} at={[-70, -80]} />
        <Outlined text="今日排名" at={[70, -46]} />
        <Gold name="rank" text="-" fontSize={26} at={[70, -80]} active={false} />
      </Strip>
      <TextButton
        name="back"
        tone="blue"
        text="返回大厅"
        size={[220, 68]}
        at={[-160, -104]}
        active={false}
        onClick={call(ArenaEndView, 'backClick')}
      />
      <TextButton
        name="again"
        text="继续挑战"
        size={[220, 68]}
        at={[154, -104]}
        active={false}
        autoGrey
        onClick={call(ArenaEndView, 'contiueGame')}
      />
      <Gold name="need" fontSize={20} at={[154, -164]} />
    </ArenaPanel>
    <Star name="starLeft" at={[-99, 205]} angle={14} scale={0.8} />
    <Star name="starRight" at={[99, 215]} angle={-14} scale={0.8} />
    <Star name="starCentre" at={[0, 222]} scale={1.1} />
  </node>
);

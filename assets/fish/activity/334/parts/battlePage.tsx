/*
 * Lays out the snowball battle page and the clips that make the snowman grow. The layer script
 * gets its nodes by name through its props, and the buttons call its methods. The four forms lie
 * on top of each other, hidden at first, and the skeleton's clips decide which is seen. When a
 * form changes, old and new swap between 0.7 and 0.8 seconds, just as the flash reaches full
 * strength, so the switch is covered.
 */
import { Bar, Glow, Icon, LEFT, Outlined, TextButton, Toast } from '@game/assets/theme';
import { Target } from '@game/assets/widgets/parts/blow';
import { BingXueDaZuoZhanLayer } from '@game/client/handle/layerScript/Activity/334/BingXueDaZuoZhanLayer';
import { FigureRole } from '@game/client/util/Components/awards/FigureRole';
import { Animation, call, type Clip, ease, type MethodName, type Pair, Skeleton } from '@game/engine';
import { PageScene } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Ties the method name to the layer's type, so a misspelt handler fails to compile.
 */
const on = (method: MethodName<BingXueDaZuoZhanLayer>) => call(BingXueDaZuoZhanLayer, method);
/**
 * These numbers name the sprites, their pictures and the clip targets. Every form has an idle
 * clip, but changes start from form 1, as form 0 has nothing to grow from.
 */
const FORMS = [0, 1, 2, 3];
/**
 * The soles in the snowman's drawing: 0.08 of its height of 320 is 25.6 above the lower edge,
 * where the belly ends. Swaying and stretching therefore leave the feet on the ground.
 */
const FEET: Pair = [0.5, 0.08];

/**
 * Clip names count from 1 and forms from 0: idle1 shows form0, and after animation1 has brought in
 * form1, idle2 is the one that fits. The constant opacity is needed because the sprites start out
 * transparent.
 */
const idle = (form: number): Clip => ({
  name: `idle${form + 1}`,
  seconds: 2.4,
  nodes: { [`form${form}`]: { opacity: [255, 255], angle: [0, 2, 0, -2, 0], scaleY: [1, 1.025, 1, 1.025, 1] } },
});

/** The old form shakes itself and vanishes in a flash, out of which the new one springs. */
const change = (form: number): Clip => ({
  name: `animation${form}`,
  seconds: 1.6,
  nodes: {
    [`form${form - 1}`]: {
      opacity: [
        [0, 255],
        [0.7, 255],
        [0.8, 0],
      ],
      angle: [0, 6, -8, 10, -12, 0, 0, 0, 0],
    },
    flash: {
      opacity: [
        [0.4, 0],
        [0.8, 255],
        [1.3, 0],
      ],
    },
    [`form${form}`]: {
      opacity: [
        [0.7, 0],
        [0.8, 255],
      ],
      scale: [
        [0.8, 0.5],
        [1.3, 1, ease.backOut],
      ],
    },
  },
});

/**
 * The repeated 255 keeps the word solid while it begins to rise, and the fade comes in the last
 * stretch. It ends at 0, as it started, so nothing stays on screen.
 */
const LEVEL_UP: Clip = { name: 'levelUp', seconds: 1.4, nodes: { word: { opacity: [255, 255, 255, 0], y: [0, 60] } } };

/**
 * Builds node names from the side, so "L" gives headL and barL, which the layer's props look up.
 */
const Side = ({ side, y, tone }: { side: string; y: number; tone: 'go' | 'red' }) => (
  <node at={[0, y]}>
    <Icon name={`head${side}`} side={44} at={[-70, 0]} />
    <Bar name={`bar${side}`} dark tone={tone} text="" size={[130, 26]} at={[24, 0]} />
  </node>
);

/**
 * A slash in a prop leads to a child, as in growth/label. Renaming a node here means changing its
 * prop as well. The closed-eye picture is a child of its form with the same anchor, so it sways
 * and stretches along with it, and it stays inactive at first.
 */
export const battlePage = (
  <node name="battle">
    <BingXueDaZuoZhanLayer
      p_snowManLevel="level"
      p_snowManName="owner"
      p_snowBallCount="held"
      p_feedCounLb="giftHint"
      mealPrice="mealPrice"
      p_feedProgress="growth"
      p_feedProgressLb="growth/label"
      p_snowLevelUpAnim="levelUp"
      p_pkNode="contest"
      p_pkProgressL="barL"
      p_pkProgressR="barR"
      p_pkNumL="barL/label"
      p_pkNumR="barR/label"
      p_pkHeadL="headL"
      p_pkHeadR="headR"
      p_snowBallPkNode="challenge"
      p_snowBallTimeNode="timer"
      p_snowBallLb="timeLeft"
    />
    <PageScene picture={`${look}/field`} />
    <Target name="fed" width={200} ground={0} height={90} spark={`${look}/look/token`} at={[0, -112]}>
      <node name="snowMan">
        <FigureRole />
        <Skeleton clips={[...FORMS.map(idle), ...FORMS.slice(1).map(change)]} />
        {FORMS.map(form => (
          <sprite name={`form${form}`} spriteFrame={`${look}/snowman${form}`} anchor={FEET} opacity={0}>
            <sprite name="caught" spriteFrame={`${look}/wincing${form}`} anchor={FEET} active={false} />
          </sprite>
        ))}
        <Glow name="flash" color="#ffffff" size={[560, 560]} at={[0, 130]} opacity={0} />
      </node>
    </Target>
    <sprite name="snowball" spriteFrame={`${look}/look/token`} size={[64, 64]} opacity={0} />
    <node name="levelUp" at={[0, 100]}>
      <Animation clips={[LEVEL_UP]} />
      <Outlined name="word" text="升级啦！" fontSize={44} color="#ffe680" opacity={0} />
    </node>
    <Toast size={[250, 42]} at={[0, 210]}>
      <Outlined name="owner" font="font/body" size={[226, 32]} />
    </Toast>
    <Toast size={[150, 42]} at={[-276, 210]}>
      <Icon picture={`${look}/look/token`} side={50} at={[-64, 0]} />
      <Outlined name="held" anchor={LEFT} size={[100, 32]} at={[-32, 0]} />
    </Toast>
    <button name="levels" size={[110, 126]} at={[-290, 76]} onClick={on('onClickLevel')}>
      <sprite spriteFrame="theme/disc-blue" size={[84, 84]} at={[0, 14]} />
      <Icon picture={`${look}/present`} side={50} at={[0, 16]} />
      <Outlined text="等级奖励" at={[0, -42]} />
    </button>
    <Toast size={[226, 40]} at={[-246, -70]}>
      <Outlined name="giftHint" fontSize={20} size={[206, 30]} />
    </Toast>
    <TextButton name="challenge" tone="red" text="发起挑战" at={[266, 196]} onClick={on('onClickPk')} />
    <Toast name="timer" size={[210, 70]} at={[258, 196]}>
      <Outlined name="timeLeft" fontSize={22} lineHeight={28} align="center" />
    </Toast>
    <Toast name="contest" size={[210, 120]} at={[258, 94]}>
      <Side side="L" y={26} tone="go" />
      <Side side="R" y={-26} tone="red" />
    </Toast>
    <Bar name="growth" dark tone="blue" text="" size={[320, 28]} at={[20, -140]} />
    <sprite spriteFrame="theme/disc-gold" size={[58, 58]} at={[-152, -140]}>
      <Outlined name="level" fontSize={26} at={[0, 3]} />
    </sprite>
    <TextButton name="feedOne" tone="gold" text="培养一次" at={[-104, -200]} onClick={on('onClickFeedOne')} />
    <TextButton name="feedAll" text="一键培养" at={[104, -200]} onClick={on('onClickFeedAll')} />
    <Outlined name="mealPrice" fontSize={20} at={[284, -198]} />
  </node>
);

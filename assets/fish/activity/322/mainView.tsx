/*
 * Builds the main view of the event: the rabbit with its condition and two action buttons on the
 * left, and the list of owners to rob on the right. The Page component on the root receives node
 * names or paths as strings and supplies the handlers for most buttons, while each owner row has
 * its own RabbitRankItem for robbing. The two actions are described once in a table that produces
 * both the buttons and the choosers they open. Overlays come last among the children so that they
 * lie above the rest.
 */
import {
  BACKDROP_SIZE,
  Bar,
  CloseButton,
  colors,
  Dim,
  Icon,
  IconButton,
  LEFT,
  Outlined,
  panelSizes,
  Rays,
  RedDot,
  Rich,
  Row,
  SignButton,
  Text,
  TextButton,
  TextField,
  Title,
} from '@game/assets/theme';
import { RuleText } from '@game/assets/widgets/parts/rules';
import { RabbitLayer as Page } from '@game/client/handle/layerScript/Activity/322/RabbitLayer';
import { RabbitRankItem } from '@game/client/handle/layerScript/Activity/322/RabbitRankItem';
import { Animation, call, type Clip, ease, type MethodName } from '@game/engine';
import { EventPanel, Figure } from '../kit/parts/frames';
import { look, pictureOf } from './parts/look';
import { MEDALS, Place } from './parts/Place';

/** The middle of the rabbit's half. */
const HOME_X = -230;

/**
 * The key '.' stands for the node that carries the Animation, so the whole dome pulses. First and
 * last values are equal, which keeps the loop free of jumps.
 */
const GLIMMER: Clip = {
  name: 'glimmer',
  seconds: 2,
  loop: true,
  nodes: { '.': { opacity: [255, 170, 255], scale: [1, 1.02, 1] } },
};
/**
 * Opacity holds at 255 for the first part and then falls to 0, so the icon rises and pops before
 * it fades.
 */
const GAIN: Clip = {
  name: 'gain',
  seconds: 0.9,
  nodes: { '.': { opacity: [255, 255, 0] }, icon: { y: [0, 70, 100], scale: [0.4, 1.3, 1] } },
};
/**
 * Entries in pairs are a time in seconds and a value, with an optional easing. The words grow from
 * nothing to full size by 0.35, and the whole node fades between 1.2 and 1.6, the end of the clip.
 */
const LEVEL_UP: Clip = {
  name: 'levelUp',
  seconds: 1.6,
  nodes: {
    '.': {
      opacity: [
        [1.2, 255],
        [1.6, 0],
      ],
    },
    words: {
      scale: [
        [0, 0],
        [0.35, 1, ease.backOut],
      ],
      y: [0, 50],
    },
  },
};

/**
 * Stays active but fully transparent at rest; the clip raises the opacity and ends at 0 again, so
 * no one has to hide it afterwards. The clip also moves a child called icon, a name that Icon has
 * to provide because none is given here.
 */
const Gain = ({ name, picture, x }: { name: string; picture: string; x: number }) => (
  <node name={name} at={[x, 0]} opacity={0}>
    <Animation clips={[GAIN]} />
    <Icon picture={pictureOf(picture)} side={60} />
  </node>
);

/**
 * Positions inside are relative to the rabbit's centre. The dome and the level-up group start
 * inactive, and the dome's glimmer is set to play on load, while the gain and level-up clips need
 * to be started by name.
 */
const Home = () => (
  <node at={[HOME_X, 50]}>
    <sprite spriteFrame={pictureOf('perch')} at={[0, -116]} />
    <Figure look={look} scale={0.8} at={[-10, 8]} />
    <sprite name="dome" spriteFrame={pictureOf('dome')} active={false}>
      <Animation clips={[GLIMMER]} playOnLoad />
    </sprite>
    <Outlined name="protectTime" fontSize={19} color="#b8f4ff" at={[0, -136]} active={false} />
    <Row size={[170, 96]} at={[196, 104]}>
      <Text name="talk" fontSize={20} lineHeight={25} wrap size={[148, 80]} />
    </Row>
    <Gain name="hpGain" picture="heart" x={-110} />
    <Gain name="expGain" picture="carrot" x={110} />
    <node name="levelUp" active={false}>
      <Animation clips={[LEVEL_UP]} />
      <Rays size={[460, 460]} degreesPerSecond={90} />
      <sprite name="words" spriteFrame={pictureOf('levelUp')} />
    </node>
  </node>
);

/**
 * The bars get an empty text because their captions are filled at run time: Page is given hp/label
 * and exp/label, paths to a label inside each bar. Renaming a bar means changing both its name and
 * that path.
 */
const Condition = () => (
  <Row size={[520, 122]} at={[HOME_X, -162]}>
    <sprite spriteFrame="theme/disc-purple" size={[88, 88]} at={[-204, 4]}>
      <Outlined text="等级" fontSize={18} at={[0, 22]} />
      <Title name="level" fontSize={38} at={[0, -6]} />
    </sprite>
    <Bar name="hp" tone="red" text="" size={[160, 26]} at={[-66, 36]} />
    <Icon picture={pictureOf('heart')} side={34} at={[-142, 36]} />
    <Bar name="exp" text="" size={[216, 26]} at={[136, 36]} />
    <Rich name="produced" font="font/display" wrap={false} anchor={LEFT} at={[-148, 0]} />
    <Rich name="next" font="font/display" wrap={false} anchor={LEFT} at={[-148, -32]} />
  </Row>
);

/**
 * MethodName ties every entry to a method of Page, so a misspelt handler fails type checking. The
 * spelling cRasing has to stay as long as the component uses it.
 */
type Handlers = Record<'show' | 'hide' | 'once' | 'all', MethodName<Page>>;

/**
 * The name of a deed is the stem for its nodes and its picture: carrot yields carrotBtn,
 * carrotCount and carrotChooser. With HOME_X at -230 the centres are -360 and -100, so buttons of
 * width 230 leave a gap of 30.
 */
const DEEDS: { name: string; text: string; tone: 'go' | 'blue'; x: number; on: Handlers }[] = [
  {
    name: 'carrot',
    text: '培养',
    tone: 'go',
    x: HOME_X - 130,
    on: { show: 'cRaising', hide: 'cHideRaisingTips', once: 'cRasingOnce', all: 'cRasingAll' },
  },
  {
    name: 'shield',
    text: '保护',
    tone: 'blue',
    x: HOME_X + 130,
    on: { show: 'cProtect', hide: 'cHideProtectTips', once: 'cProtectOnce', all: 'cProtectAll' },
  },
];

/**
 * Pressing it calls the show handler, not the action itself; spending happens through the chooser.
 * Only the carrot button gets a red dot, whose name is listed in p_rpNodeList.
 */
const Deed = ({ name, text, tone, x, on }: (typeof DEEDS)[number]) => (
  <TextButton name={`${name}Btn`} tone={tone} size={[230, 66]} at={[x, -270]} onClick={call(Page, on.show)}>
    <Icon picture={pictureOf(name)} side={66} at={[-82, 8]} />
    <Outlined text={text} fontSize={32} at={[-10, 3]} />
    <Title name={`${name}Count`} fontSize={24} size={[74, 32]} at={[66, 2]} />
    {name === 'carrot' && <RedDot name="trainDot" at={[106, 28]} active={false} />}
  </TextButton>
);

/**
 * The button of backdrop size lies beneath the band, so a press anywhere outside the two choices
 * calls the hide handler. The band shares the position of the deed's button and is larger, 300 by
 * 76 against 230 by 66, so it covers it.
 */
const Chooser = ({ name, text, tone, x, on }: (typeof DEEDS)[number]) => (
  <node name={`${name}Chooser`} active={false}>
    <button size={BACKDROP_SIZE} dips={false} onClick={call(Page, on.hide)} />
    <sprite spriteFrame={pictureOf('look/band')} size={[300, 76]} at={[x, -270]}>
      <TextButton tone={tone} text={`${text}一次`} size={[136, 54]} at={[-71, 1]} onClick={call(Page, on.once)} />
      <TextButton tone="gold" text="全部使用" size={[136, 54]} at={[71, 1]} onClick={call(Page, on.all)} />
    </sprite>
  </node>
);

/**
 * The rob button and the protected label lie on the same spot, so only one of them should be
 * visible at a time. RabbitRankItem sits on the row itself, which gives each row its own cRob
 * target.
 */
const owner = (
  <Row size={[380, 66]}>
    <RabbitRankItem rankSf={MEDALS} />
    <Place x={-156} />
    <Text name="name" anchor={LEFT} size={[180, 28]} at={[-124, 13]} />
    <Text text="玉兔等级" fontSize={20} color={colors.faded} anchor={LEFT} at={[-118, -14]} />
    <Text name="level" fontSize={20} color="#6928a5" anchor={LEFT} at={[-44, -14]} />
    <TextButton
      name="robBtn"
      tone="red"
      text="掠夺"
      size={[104, 46]}
      at={[126, 0]}
      onClick={call(RabbitRankItem, 'cRob')}
    />
    <Text name="protectedLabel" fontSize={20} lineHeight={24} color="#1f7fd0" align="center" at={[128, 0]} />
  </Row>
);

const Owners = () => (
  <EventPanel look={look} title="掠夺玉兔" size={[436, 530]} at={[334, -40]}>
    <TextField name="search" placeholder="输入玩家昵称" maxLength={16} size={[266, 48]} at={[-56, 194]} />
    <TextButton name="find" tone="gold" text="搜索" size={[104, 48]} at={[134, 194]} onClick={call(Page, 'cSearch')} />
    <list name="owners" size={[384, 334]} at={[0, -4]} gap={4} row={owner} render={call(Page, 'renderEvent')} />
    <Text text="掠夺次数" fontSize={24} at={[-84, -200]} />
    <Text name="robsLeft" fontSize={24} color={colors.good} at={[24, -200]} />
    <SignButton sign="plus" side={44} at={[104, -200]} onClick={call(Page, 'cAddRobTimes')} />
  </EventPanel>
);

/**
 * Here item1 is the shield and item2 the carrot, the reverse of the order in DEEDS, so the counts
 * must not be matched by position. The choosers are mapped in a second pass after the owners and
 * the close button; putting them beside their buttons would let later siblings cover their
 * backdrop. The rule window comes last for the same reason.
 */
export default (
  <node name="mainView">
    <Page
      productLabel="produced"
      infoLabel="next"
      levelLabel="level"
      hpLabel="hp/label"
      expLabel="exp/label"
      talkLabel="talk"
      item1CountLabel="shieldCount"
      item2CountLabel="carrotCount"
      robLimitLabel="robsLeft"
      protectTimeLabel="protectTime"
      ruleNode="rule"
      ruleLabel="text"
      rasingSelectNode="carrotChooser"
      protectSelectNode="shieldChooser"
      rankList="owners"
      hpProgress="hp"
      expProgress="exp"
      searchEditBox="search"
      levelUpAni="levelUp"
      protectedAni="dome"
      hpAni="hpGain"
      expAni="expGain"
      p_rpNodeList={['taskDot', 'trainDot']}
    />
    <blocker name="sky" spriteFrame={pictureOf('look/backdrop')} size={BACKDROP_SIZE} />
    <Home />
    <Icon name="title" picture={pictureOf('look/title')} size={[440, 96]} at={[HOME_X, 266]} />
    <IconButton
      name="ranks"
      icon={pictureOf('ranks')}
      text="排行"
      side={72}
      fontSize={22}
      at={[-510, 170]}
      onClick={call(Page, 'cRank')}
    />
    <IconButton
      name="tasks"
      icon={pictureOf('tasks')}
      text="任务"
      side={72}
      fontSize={22}
      at={[-510, 70]}
      onClick={call(Page, 'cTask')}
    >
      <RedDot name="taskDot" at={[28, 34]} active={false} />
    </IconButton>
    <IconButton
      name="gifts"
      icon={pictureOf('yuetu')}
      text="礼包"
      side={80}
      fontSize={22}
      at={[-510, -32]}
      onClick={call(Page, 'cGift')}
    />
    <Condition />
    {DEEDS.map(deed => (
      <Deed {...deed} />
    ))}
    <Owners />
    <SignButton sign="help" at={[440, 272]} onClick={call(Page, 'cRule')} />
    <CloseButton at={[520, 272]} onClick={call(Page, 'cClose')} />
    {DEEDS.map(deed => (
      <Chooser {...deed} />
    ))}
    <node name="rule" active={false}>
      <Dim />
      <EventPanel look={look} title="活动规则" size={panelSizes.medium} onClose={call(Page, 'cCloseRule')} />
      <RuleText panelSize={panelSizes.medium} />
    </node>
  </node>
);

/*
 * Lays out the panel of one province, for attacking it or defending it. Both sides are built into
 * one tree, and Season5PreAttackOrDefence receives the names of the nodes it has to fill or
 * switch. The slider, the held item and the reward in the lower half serve both sides. Every
 * button goes through one handler, told apart by its Action.
 */
import { Bar, Icon, LEFT, Outlined, paperOf, Text, TextButton, Title } from '@game/assets/theme';
import { CountSlider } from '@game/assets/widgets/parts/choices';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { Action, Season5PreAttackOrDefence } from '@game/client/handle/Season/season_5_pre/Season5PreAttackOrDefence';
import { call, type NodeProps, type Pair } from '@game/engine';
import { EventPanel } from '../../activity/kit/parts/frames';
import { CAMP_NAMES, look } from './parts/look';

const PANEL: Pair = [820, 540];
/**
 * Only the width of the panel's paper is needed: the strip behind the slider is 20 narrower, so it
 * keeps 10 free on each side when centred.
 */
const [PAPER_WIDTH] = paperOf(PANEL).size;
/**
 * Binds one action to the shared click handler, so a new button here needs an Action value and not
 * a handler of its own.
 */
const press = (action: string) => call(Season5PreAttackOrDefence, 'clickBtnCb', action);

/**
 * The inner text is called progress in each bar, so the same lookup works for ownBar, bar1 and
 * bar2. The other props are spread last and would override the tone or size set here.
 */
const Progress = ({ name, width = 300, ...props }: NodeProps & { width?: number }) => (
  <Bar name={name} tone="red" size={[width, 30]} {...props}>
    <richText name="progress" fontSize={20} outline="#4a1410" />
  </Bar>
);

/** A camp that attacks, to be chosen. */
const Attacker = ({ index }: { index: number }) => (
  <button name={`p${index}`} size={[340, 104]} at={[(index - 1.5) * 364, 0]}>
    <sprite spriteFrame="theme/row" size={[340, 104]} />
    <sprite name={`light${index}`} spriteFrame="widgets/highlight" size={[356, 120]} active={false} />
    <Icon name={`camp${index}`} side={84} at={[-120, 4]} />
    <Progress name={`bar${index}`} width={200} at={[50, 0]} />
  </button>
);

/**
 * The nodes attack and defence occur under title, emblem and actions alike, so one pair of names
 * can serve all three groups; renaming one breaks its pair. The wall starts hidden and takes the
 * place of the nodes in cityDefenceHideNode. Its build button sits at -252 inside a parent at 54,
 * which gives -198, the very height of the actions it replaces; moving defenceOption means
 * correcting that offset. campSpriteFrameArray leaves out han, so its first picture is wei's.
 * Attackers 1 and 2 stand at x = -182 and 182, 24 apart.
 */
export default (
  <node name="season5CityInfo">
    <Season5PreAttackOrDefence
      attackOrDefence={['title', 'emblem']}
      placeLab="placeName"
      costNode="countSlider"
      award="beans"
      totalProgress={['ownBar', 'bar1', 'bar2']}
      campIconArray={['camp1', 'camp2']}
      campSpriteFrameArray={CAMP_NAMES.slice(1).map(camp => `${look}/${camp}`)}
      chooseNodes="attackers"
      displayCostLab="chosen"
      stateBtnNode="actions"
      wuBeiProp="held"
      cityDefenceNode="wall"
      cityDefenceHideNode={['enemies', 'actions']}
    />
    <EventPanel look={look} size={PANEL} onClose={press(Action.CLOSE)} />
    <node name="title" at={[0, 243]}>
      <Outlined name="attack" text="进攻" fontSize={36} color="#ffe680" />
      <Outlined name="defence" text="防守" fontSize={36} color="#ffe680" />
    </node>
    <Icon name="placeFlag" side={84} at={[-330, 158]} />
    <Title name="placeName" fontSize={42} anchor={LEFT} at={[-280, 158]} />
    <node name="emblem" at={[-120, 158]}>
      <Icon name="attack" picture={`${look}/swords`} side={60} />
      <Icon name="defence" picture={`${look}/shield`} side={60} />
    </node>
    <TabList kind="top" texts={['击退敌军', '加固城墙']} at={[84, 158]} />
    <node name="attackOption" at={[0, 62]}>
      <Text text="攻占进度" fontSize={26} at={[0, 28]} />
      <Progress name="ownBar" width={560} at={[0, -14]} />
    </node>
    <node name="defenceOption" at={[0, 54]}>
      <node name="enemies">
        <node name="attackers">
          <Attacker index={1} />
          <Attacker index={2} />
        </node>
      </node>
      <node name="wall" active={false}>
        <Icon picture={`${look}/keep`} side={110} at={[-130, 0]} />
        <Text text="占领所需进度" fontSize={24} anchor={LEFT} at={[-50, 22]} />
        <Text name="lb" fontSize={44} color="#b8281c" anchor={LEFT} at={[-50, -20]} />
        <TextButton name="defenceCity" text="筑城" size={[200, 66]} at={[0, -252]} onClick={press(Action.BUILD_WALL)} />
      </node>
    </node>
    <sprite spriteFrame="theme/row" size={[PAPER_WIDTH - 20, 136]} at={[0, -80]} />
    <AwardCell name="held" side={92} at={[-318, -80]} />
    <CountSlider width={270} at={[-54, -90]} />
    <Text name="chosen" fontSize={20} at={[-54, -126]} />
    <Text text="获得" fontSize={20} at={[222, -80]} />
    <AwardCell name="beans" side={92} at={[306, -80]} />
    <node name="actions" at={[0, -198]}>
      <TextButton name="attack" text="出兵进攻" tone="red" size={[200, 66]} onClick={press(Action.ATTACK)} />
      <TextButton name="defence" text="击退敌军" tone="blue" size={[200, 66]} onClick={press(Action.PUSH_BACK)} />
    </node>
  </node>
);

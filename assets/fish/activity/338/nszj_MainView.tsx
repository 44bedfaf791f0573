/*
 * Lays out the main screen of the event: pool, figure and ranking button on the left, and a paper
 * with four sections on the right. MainView is told the names of the layouts and gets a template
 * for the items of each. Most buttons go through one click method with a code, while the gift has
 * a method of its own. Node names and the strings given to MainView have to change together.
 */
import {
  BACKDROP_SIZE,
  CloseButton,
  colors,
  Glow,
  Icon,
  LEFT,
  Outlined,
  pictureFont,
  RIGHT,
  Row,
  SignButton,
  Text,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { AwardCell, PrizePool } from '@game/assets/widgets/parts/awards';
import { DoneMark } from '@game/assets/widgets/parts/buy';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import {
  Activity_338_main as MainView,
  MainButton,
} from '@game/client/handle/layerScript/Activity/338/Activity_338_main';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { Animation, call, type Children, type Clip, type Pair } from '@game/engine';
import { Figure } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Shared by the award cells and the pool shares, which therefore come out equally large.
 */
const CELL = 72;
/**
 * The sections below are placed by hand for this height. Measured from the paper's middle they
 * cover 143 to 227, 41 to 137, -105 to 35 and -221 to -111, with gaps of 6, so making one taller
 * means moving its neighbours.
 */
const PAPER: Pair = [600, 470];
/**
 * Width of a section, 572, which leaves 14 on either side. Children count from the middle, so 16 -
 * LINE / 2 is 16 in from the left edge, at -270.
 */
const LINE = PAPER[0] - 28;
/**
 * The ranking, details, rules and close buttons share this handler, and the code alone tells them
 * apart.
 */
const press = (code: string) => call(MainView, 'clickBtnCb', code);

/**
 * Moves the node called lid inside the button and not the button itself, so the area to click
 * stays still. Both tracks start and end at 0, which lets the loop repeat without a jump.
 */
const HOP: Clip = {
  name: 'box',
  seconds: 1.2,
  loop: true,
  nodes: { lid: { y: [0, 14, 0, 7, 0, 0], angle: [0, -5, 5, -3, 0, 0] } },
};
/**
 * Holds the lid at height 0, where HOP begins and ends.
 */
const REST: Clip = { name: 'static', seconds: 0.1, nodes: { lid: { y: [0] } } };
/**
 * The name '.' stands for the node that carries the animation, so the glow and the turning light
 * inside it fade together. Equal first and last values keep the loop smooth.
 */
const BREATHE: Clip = { name: 'breathe', seconds: 1.4, loop: true, nodes: { '.': { opacity: [255, 140, 255] } } };

/** One line of the paper, whose children count from its middle. */
const Section = ({ title, y, height, children }: { title: string; y: number; height: number; children: Children }) => (
  <Row size={[LINE, height]} at={[0, y]}>
    <Text text={title} fontSize={22} color={colors.faded} anchor={LEFT} at={[16 - LINE / 2, height / 2 - 20]} />
    {children}
  </Row>
);

/**
 * Template for one reward of the last hit.
 */
const Cell = <AwardCell side={CELL} />;

/**
 * Template for one place's share of the pool. Its label is fixed, and the node pct is there for
 * the figure.
 */
const Share = (
  <sprite name="share" spriteFrame={`${look}/look/band`} size={[CELL, CELL]}>
    <Outlined text="奖池" fontSize={18} at={[0, 16]} />
    <Outlined name="pct" fontSize={26} color={colors.gold} at={[0, -10]} />
  </sprite>
);

/** The times come as "21.30". */
const CLOCK = pictureFont({ '.': ':' });

/**
 * Template for one appearance time; the time needs CLOCK, since that font shows the dot as a
 * colon.
 */
const Time = (
  <sprite name="appearTime" spriteFrame={`${look}/look/band`} size={[86, 40]}>
    <Outlined name="time" font={CLOCK} fontSize={24} at={[0, 2]} />
  </sprite>
);

/**
 * The hint giftTip and the mark giftDone occupy the same spot and both start hidden, so no more
 * than one of them may be shown at a time. The light stands before the button so that it shines
 * from behind the chest. The button's 132 by 116 equals the size at which the chest is drawn,
 * while the lid picture inside it is set to 108.
 */
const gift = (
  <Section title="当日伤害奖励" y={-166} height={110}>
    <Text text="对年兽造成伤害" fontSize={20} anchor={LEFT} at={[16 - LINE / 2, -4]} />
    <Text name="giftDamage" fontSize={30} color={colors.bad} anchor={LEFT} at={[162 - LINE / 2, -4]} />
    <Text text="可领取" fontSize={20} anchor={LEFT} at={[16 - LINE / 2, -36]} />
    <Text name="giftName" fontSize={24} color={colors.good} anchor={LEFT} at={[84 - LINE / 2, -36]} />
    <Text name="giftTip" text="未达成" fontSize={22} color={colors.faded} at={[92, -4]} active={false} />
    <DoneMark name="giftDone" text="已领取" at={[92, -4]} active={false} />
    <node name="giftLight" at={[200, 0]} active={false}>
      <Animation clips={[BREATHE]} />
      <Glow color="#ffb400" size={[190, 190]} />
      <TurningLight side={150} color="#ffb400" />
    </node>
    <button name="giftIcon" size={[132, 116]} at={[200, 0]} onClick={call(MainView, 'clickGiftCb')}>
      <Animation clips={[HOP, REST]} />
      <Icon name="lid" picture={`${look}/chest`} side={108} />
    </button>
  </Section>
);

/**
 * The layouts appearTimes, lastAttackAwards and rankAwards are paired with Time, Cell and Share.
 * The frame shares the paper's centre and is 34 larger each way, so a rim of 17 shows around it;
 * move both together.
 */
export default (
  <node name="nszj_MainView">
    <MainView
      poolScore="pool"
      appearLayout="appearTimes"
      appearTimeItem={Time}
      lastAttackAwardLayout="lastAttackAwards"
      lastAttackItem={Cell}
      howManyAwardLayout="rankAwards"
      howManyRankItem={Share}
    />
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <Icon name="title" picture={`${look}/look/title`} size={[460, 100]} at={[-320, 262]} />
      <Figure look={look} at={[-330, -60]} scale={1.05} />
      <Outlined text="追击奖池" fontSize={26} color={colors.gold} at={[-330, 198]} />
      <PrizePool digits={9} height={50} at={[-330, 152]} />
      <TextButton name="rank" tone="gold" text="伤害排行" at={[-330, -266]} onClick={press(MainButton.RANK)} />
      <Toast size={[340, 40]} at={[150, 264]}>
        <Outlined name="activityTime" fontSize={20} size={[316, 32]} />
      </Toast>
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={[PAPER[0] + 34, PAPER[1] + 34]} at={[220, -36]} />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAPER} at={[220, -36]}>
        <Section title="即将现身" y={185} height={84}>
          <layout name="appearTimes" gap={6} at={[0, -14]} />
        </Section>
        <Section title="最后一击奖励" y={89} height={96}>
          <layout name="lastAttackAwards" gap={8} anchor={RIGHT} at={[LINE / 2 - 16, 0]} />
        </Section>
        <Section title="伤害排行奖励" y={-35} height={140}>
          <layout gap={4} anchor={LEFT} at={[160 - LINE / 2, 50]}>
            <Text text="前" fontSize={22} />
            <Text name="howManyIndex" fontSize={28} color={colors.bad} />
            <Text text="名" fontSize={22} />
          </layout>
          <TextButton
            name="desc"
            tone="blue"
            text="详情"
            size={[100, 40]}
            fontSize={22}
            at={[LINE / 2 - 62, 47]}
            onClick={press(MainButton.DESC)}
          />
          <layout name="rankAwards" gap={6} at={[0, -20]} />
        </Section>
        {gift}
      </sprite>
      <SignButton sign="help" at={[440, 272]} onClick={press(MainButton.RULE)} />
      <CloseButton at={[520, 272]} onClick={press(MainButton.CLOSE)} />
    </blocker>
  </node>
);

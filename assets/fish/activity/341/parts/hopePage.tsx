/*
 * Builds the page where firecrackers are lit for prizes: one big prize, a row of smaller ones, two
 * prayer buttons and two firecracker shows. A press on a prayer button calls clickBtnCb on
 * HopePage with that button's prayer value. HopePage gets the shows by node name, and both start
 * inactive. The clip of a show and its nodes come from the same list of places, so their numbers
 * agree.
 */
import { Glow, Icon, LEFT, Outlined, Row, Text, TextButton, type ToneName } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { bzqxc_hope as HopePage, Prayer } from '@game/client/handle/layerScript/Activity/341/bzqxc_hope';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { Animation, call, type Clip, type Pair } from '@game/engine';
import { PAGE_SIZE, PageHead } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Five cells of 86 with gaps of 8 take 462 of the row's 486; a sixth would need 556 and run over.
 */
const FEATURED = 5;
/**
 * The crackers sound starts with the clip and has its chime at 1.1, so a clip shorter than that
 * would end before the chime.
 */
const SECONDS = 1.6;

/** Each string dangles, sparks and goes up in smoke and gold. */
const crackle = (strings: number): Clip => ({
  name: 'fire',
  seconds: SECONDS,
  events: [[0, 'playEffect', `${look}/crackers`]],
  nodes: Object.fromEntries(
    Array.from({ length: strings }, (_, index) => [
      [`place${index}/string`, { angle: [0, -12, 14, -16, 16, -12, 10, 0], opacity: [255, 255, 255, 255, 0] }],
      [`place${index}/flash`, { scale: [0.2, 0.9, 0.4, 1.1, 0.5, 1.4, 1.8], opacity: [0, 255, 120, 255, 160, 255, 0] }],
    ]).flat(),
  ),
});

/**
 * The clip finds its targets by path, such as place2/flash, so the node names here must match
 * those made in crackle. Three places give place0 to place2 and six animated nodes. Only the flash
 * starts at opacity 0; the string is visible as soon as the show is made active.
 */
const Crackling = ({ name, places }: { name: string; places: readonly Pair[] }) => (
  <node name={name} at={[0, 10]} active={false}>
    <Animation clips={[crackle(places.length)]} />
    <ClipSound />
    {places.map((at, index) => (
      <node name={`place${index}`} at={at}>
        <sprite name="string" spriteFrame={`${look}/look/token`} scale={1.9} />
        <sprite name="flash" spriteFrame={`${look}/burst/gold`} opacity={0} />
      </node>
    ))}
  </node>
);

interface PrayProps {
  text: string;
  tone: ToneName;
  /**
   * Name of the label node, fireOnce or fireAll, and not a number to show.
   */
  count: string;
  /**
   * Used three ways: as the end of the button's name, as the argument of its click, and to choose
   * what stands beside the count.
   */
  prayer: string;
  x: number;
}

/**
 * The token icon and the word 次数 are both built for each button, and the prayer value leaves one
 * of them active: the icon for Prayer.ONCE, the word for Prayer.ALL. Any other value would hide
 * both.
 */
const Pray = ({ text, tone, count, prayer, x }: PrayProps) => (
  <node at={[x, -176]}>
    <TextButton
      name={`pray${prayer}`}
      tone={tone}
      text={text}
      size={[210, 76]}
      onClick={call(HopePage, 'clickBtnCb', prayer)}
    />
    <sprite spriteFrame="theme/pill" size={[130, 36]} at={[0, 58]}>
      <Icon picture={`${look}/look/token`} side={40} at={[-46, 0]} active={prayer === Prayer.ONCE} />
      <Outlined text="次数" fontSize={18} at={[-36, 1]} active={prayer === Prayer.ALL} />
      <Outlined name={count} fontSize={22} anchor={LEFT} at={[-10, 1]} />
    </sprite>
  </node>
);

/**
 * The names onceFire and allFire are given to HopePage as strings and again to the Crackling nodes
 * at the end, so rename them in both places.
 */
export const hopePage = (
  <node name="hope" size={PAGE_SIZE}>
    <HopePage fireOnceAnimate="onceFire" fireAllAnimate="allFire" />
    <PageHead look={look} text="点燃爆竹，祈愿新春好运">
      <sprite spriteFrame="theme/pill" size={[140, 38]} at={[286, 2]}>
        <Icon picture={`${look}/look/token`} side={44} at={[-52, 0]} />
        <Outlined name="myBaoZhu" anchor={LEFT} size={[84, 30]} at={[-24, 0]} />
      </sprite>
    </PageHead>
    <Row look="chosen" size={[240, 258]} at={[-246, 32]}>
      <Text text="新春大奖" fontSize={26} at={[0, 100]} />
      <Glow color="#ffffff" size={[220, 200]} at={[0, -12]} />
      <TurningLight side={210} at={[0, -12]} />
      <AwardCell name="bigAward" side={136} at={[0, -14]} />
    </Row>
    <Row size={[486, 258]} at={[126, 32]}>
      <Text text="祈愿有机会获得" fontSize={24} anchor={LEFT} at={[-222, 98]} />
      <TextButton
        name="preview"
        tone="blue"
        text="全部奖励"
        size={[140, 48]}
        at={[158, 96]}
        onClick={call(HopePage, 'clickCheckAllAwards')}
      />
      <layout name="allAwards" gap={8} at={[0, -26]}>
        {Array.from({ length: FEATURED }, (_, index) => (
          <AwardCell name={`award${index}`} side={86} />
        ))}
      </layout>
    </Row>
    <Pray text="祈愿一次" tone="go" count="fireOnce" prayer={Prayer.ONCE} x={-130} />
    <Pray text="全部祈愿" tone="gold" count="fireAll" prayer={Prayer.ALL} x={130} />
    <Crackling name="onceFire" places={[[0, 0]]} />
    <Crackling
      name="allFire"
      places={[
        [-220, 20],
        [0, -10],
        [220, 20],
      ]}
    />
  </node>
);

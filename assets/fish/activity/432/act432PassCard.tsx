/*
 * Shows the gifts waiting along the route as a horizontal list of place cards, with the final
 * prize and the unlock button in a column on the left. The script finds its nodes by the names
 * given to it as props, and fills each card through listCall. Card rows, side labels and state
 * marks share the same heights, so a change to one must be carried to the others.
 */
import { Caption, colors, Glow, Icon, LEFT, Outlined, Row, Text, type ToneName } from '@game/assets/theme';
import { Preview } from '@game/assets/fish/cannon/parts/Preview';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CostButton, DoneMark } from '@game/assets/widgets/parts/buy';
import { TurningLight } from '@game/assets/widgets/parts/motion';
import { Activity432PassCard } from '@game/client/handle/layerScript/Activity/432/Activity432PassCard';
import { EVENT_WING_DAYS } from '@game/common/data/wings';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Side of an award cell. The light behind it is 22 larger, 100 in all, so that a rim of 11 shows
 * on every side.
 */
const CELL = 78;
/**
 * The height equals the list's 440, so a y inside a card matches the same y in the panel. At 112
 * wide with gaps of 6, four cards take 466 of the list's 482.
 */
const CARD: Pair = [112, 440];

/** Where each gift of a place lies: the usual one, and the two of the luxury line. */
const PLACES: readonly [suffix: string, y: number][] = [
  ['1', 96],
  ['2_1', -36],
  ['2_2', -126],
];

/**
 * A side label for one row of the cards. The text is split into characters joined by line breaks,
 * so it reads downwards: four characters at line height 26 take 104 of the 196 available.
 */
const Line = ({ tone, text, y, height }: { tone: ToneName; text: string; y: number; height: number }) => (
  <sprite spriteFrame={`theme/button-${tone}`} size={[50, height]} at={[-140, y]}>
    <Caption tone={tone} text={[...text].join('\n')} fontSize={22} lineHeight={26} align="center" at={[0, 2]} />
  </sprite>
);

/**
 * One place in the list. Lights, locks and ticks are all built from PLACES, so their names end in
 * the same suffixes, such as lock2_1, and start hidden. The two luxury cells at -36 and -126
 * centre on -81, where their shared background lies. They have no names of their own, so their
 * order is what matches them to 2_1 and 2_2.
 */
const card = (
  <node name="placeCard" size={CARD}>
    <Row size={[108, 100]} at={[0, 96]} />
    <Row look="chosen" size={[108, 196]} at={[0, -81]} />
    <sprite name="lv" spriteFrame={`${look}/look/band`} size={[108, 44]} at={[0, 174]}>
      <Outlined name="name" fontSize={24} at={[0, 2]} />
    </sprite>
    <node name="effState">
      {PLACES.map(([suffix, y]) => (
        <node name={`eff${suffix}`} at={[0, y]} active={false}>
          <TurningLight size={[CELL + 22, CELL + 22]} color="#ffb400" />
        </node>
      ))}
    </node>
    <AwardCell name="award1" side={CELL} at={[0, PLACES[0][1]]} />
    <node name="award2">
      {PLACES.slice(1).map(([, y]) => (
        <AwardCell side={CELL} at={[0, y]} />
      ))}
    </node>
    <node name="state">
      {PLACES.map(([suffix, y]) => (
        <Icon name={`lock${suffix}`} picture="theme/lock" side={30} at={[34, y + 32]} active={false} />
      ))}
    </node>
    <node name="exchangeState">
      {PLACES.map(([suffix, y]) => (
        <sprite
          name={`already${suffix}`}
          spriteFrame="theme/round"
          color="#6b3d14"
          opacity={110}
          size={[CELL, CELL]}
          at={[0, y]}
          active={false}
        >
          <Icon picture="theme/tick" side={44} />
        </sprite>
      ))}
    </node>
  </node>
);

export default (
  <node name="act432PassCard">
    <Activity432PassCard p_list="list" buyBtn="buyArea" cannonWingNode="preview" />
    <EventPanel look={look} title="沿途赠礼" onClose={call(Activity432PassCard, 'clickCloseCb')}>
      <Row look="chosen" size={[196, 440]} at={[-276, 0]}>
        <Text text="出发地" fontSize={22} anchor={LEFT} at={[-76, 190]} />
        <Text name="curCity" fontSize={26} color="#d2521b" anchor={LEFT} at={[0, 190]} />
        <Glow color="#ffffff" size={[200, 200]} at={[0, 80]} />
        <Preview at={[0, 70]} scale={0.8} />
        <Text text="终点豪华大礼" fontSize={22} at={[0, -44]} />
        <Text text={`永久炮台与${EVENT_WING_DAYS}天翅膀`} fontSize={20} at={[0, -74]} />
        <node name="buyArea" at={[0, -134]}>
          <CostButton
            name="buyBtnPlus"
            icon="theme/ticket"
            size={[164, 58]}
            onClick={call(Activity432PassCard, 'clickBuyGift')}
          />
          <DoneMark name="unlock" text="已解锁" active={false} />
        </node>
        <Text text="解锁后补发已到各地赠礼，" fontSize={16} color={colors.faded} at={[0, -182]} />
        <Text text="并补足往日的旅行经验" fontSize={16} color={colors.faded} at={[0, -202]} />
      </Row>
      <Line tone="blue" text="赠礼" y={96} height={100} />
      <Line tone="gold" text="豪华赠礼" y={-81} height={196} />
      <list
        name="list"
        direction="horizontal"
        size={[482, 440]}
        at={[132, 0]}
        gap={6}
        row={card}
        render={call(Activity432PassCard, 'listCall')}
      />
    </EventPanel>
  </node>
);

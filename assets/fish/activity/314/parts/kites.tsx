/*
 * Lays out two sideways scroll views, the kites on their string above and the award cards below.
 * The group of six days and the card are not placed in the tree here but handed to the script as
 * templates, along with the names of the two scroll views.
 */
import { colors, grown, Icon, Outlined, Row, Text } from '@game/assets/theme';
import { AwardCell, awardNames } from '@game/assets/widgets/parts/awards';
import { DWKite } from '@game/client/handle/layerScript/Activity/314/DWKite';
import { Animation, type Clip } from '@game/engine';
import { PAGE_SIZE } from '../../kit/parts/frames';
import { look } from './look';

const WIDTH = PAGE_SIZE[0] - 16;
const TRACK_HEIGHT = 216;
const GROUP_WIDTH = 824;
const DAYS = [0, 1, 2, 3, 4, 5];
const PITCH = GROUP_WIDTH / DAYS.length;
const CARD = [172, 236] as const;

/** The string goes up and down from one kite to the next. */
const heightOf = (day: number) => (day % 2 ? -22 : 22);
/**
 * Day 0 hangs half a pitch in, at about 68.7, and day 5 at about 755.3 of 824. Groups set end to
 * end therefore keep an even spacing.
 */
const xOf = (day: number) => (day + 0.5) * PITCH;

const HOVER: Clip = {
  name: 'hover',
  seconds: 3.2,
  loop: true,
  nodes: { kite: { y: [0, 7, 0, -5, 0], angle: [0, 4, 0, -4, 0] } },
};

/**
 * Both kites of a day start hidden, and the script decides which one shows. The clip moves the
 * inner `kite`, so the day's label stays still.
 */
const Kite = ({ name, picture, ink }: { name: string; picture: string; ink: string }) => (
  <node name={name} active={false}>
    <Animation clips={[HOVER]} playOnLoad />
    <Icon name="kite" picture={`${look}/${picture}`} size={[102, 84]} />
    <Outlined name="day" fontSize={20} color={ink} at={[0, -56]} />
  </node>
);

const dayGroup = (
  <node name="item_1" size={[GROUP_WIDTH, TRACK_HEIGHT]} anchor={[0, 0.5]}>
    <node name="lines">
      {DAYS.map(day => {
        // After an even day the rise is -22 - 22 = -44, after an odd one 44. Day 5's string runs
        // half a pitch beyond the group and ends at the height of day 0, so it meets the first
        // kite of a following group.
        const rise = heightOf(day + 1) - heightOf(day);
        // A white bar as long as the slanted way, hypot(137.3, 44) or about 144.2, and turned by
        // about 17.8 degrees. Its middle is at y 0 because the two heights are opposite.
        return (
          <sprite
            spriteFrame="theme/white"
            opacity={200}
            size={[Math.hypot(PITCH, rise), 3]}
            at={[xOf(day + 0.5), 0]}
            angle={(Math.atan2(rise, PITCH) * 180) / Math.PI}
          />
        );
      })}
    </node>
    <node name="days">
      {DAYS.map(day => (
        <node at={[xOf(day), heightOf(day)]}>
          <Kite name="already_get" picture={`kite${day}`} ink={colors.gold} />
          <Kite name="get" picture="plainKite" ink={colors.white} />
        </node>
      ))}
    </node>
  </node>
);

/**
 * The grid is 156 wide: two cells of 70 with a gap of 8 take 148, so the third wraps to a second
 * row.
 */
const AWARDS = 3;
const BUTTON = [148, 50] as const;

/**
 * The three faces of `state` lie on one spot, so just one should be visible at a time. The left
 * anchor is why the contents are centred at half the card's width.
 */
const awardCard = (
  <Row name="item_2" size={CARD} anchor={[0, 0.5]}>
    <layout name="awards" type="grid" justify="center" gap={8} size={[CARD[0] - 16, 0]} at={[CARD[0] / 2, 36]}>
      {awardNames(AWARDS).map(name => (
        <AwardCell name={name} side={70} />
      ))}
    </layout>
    <button name="state" size={BUTTON} at={[CARD[0] / 2, -84]}>
      <sprite name="get" spriteFrame="theme/button-go" size={grown(BUTTON, 4)}>
        <Outlined name="label" fontSize={24} at={[0, 3]} />
      </sprite>
      <node name="unget">
        <Text name="label" fontSize={22} color={colors.faded} />
      </node>
      <node name="already">
        <sprite spriteFrame="widgets/claimed" />
        <Text name="label" />
      </node>
    </button>
  </Row>
);

/** A `DWKite`: the days' kites on their string, and the days' awards below. */
export const kitePage = (
  <node name="kitePage">
    <DWKite dayTrack="scorll" awardTrack="scorll2" dayGroup={dayGroup} awardCard={awardCard} />
    <mask size={[WIDTH, TRACK_HEIGHT]} at={[0, 126]}>
      <sprite spriteFrame={`${look}/sky`} />
    </mask>
    <scrollView name="scorll" direction="horizontal" size={[WIDTH, TRACK_HEIGHT]} at={[0, 126]}>
      <node name="content" size={[WIDTH, TRACK_HEIGHT]} anchor={[0, 0.5]}>
        <node name="days" />
        <node name="shark">
          <Icon picture={`${look}/reel`} side={46} at={[44, 34]} />
        </node>
      </node>
    </scrollView>
    <scrollView name="scorll2" direction="horizontal" size={[WIDTH, CARD[1]]} at={[0, -112]}>
      <node name="content" size={[WIDTH, CARD[1]]} anchor={[0, 0.5]}>
        <node name="award" />
      </node>
    </scrollView>
  </node>
);

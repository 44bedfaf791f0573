/*
 * Lays out a sign-in page's days as a four-column list of cards, and a separate panel for when
 * chances run out. The list hands each card to `SignPage` through `listCall`, and a click on any
 * face of a card's "state" button goes to `clickSignBtnCb`. Names tie the cards to the scripts, so
 * a renamed node must be renamed there too.
 */
import { ButtonFace, colors, Glow, Icon, Outlined, Row, Text, TextButton } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { SignDayRow } from '@game/client/handle/layerScript/Activity/kit/rows/SignDayRow';
import { SignPage } from '@game/client/handle/layerScript/Activity/kit/SignPage';
import { SignShortageTips } from '@game/client/handle/layerScript/Activity/kit/SignShortageTips';
import { call, type Children, type TagProps } from '@game/engine';
import { BELOW_HEAD, EventPanel, Figure, type Looks } from './frames';

/**
 * Four of these with three gaps of 8 take 736 across, so a wider card must still fit `BELOW_HEAD`.
 */
const CARD = [178, 194] as const;

interface CardOptions extends Looks {
  /** What else each day holds. */
  inCard?: Children;
}

/**
 * Scales with the cell and sits up and right of its middle: for a side of 84 the tick is about 52
 * wide at [25.2, 20.2], so it juts a little past the cell's edge.
 */
const ticksIn = (side: number) => (
  <Icon name="ticks" picture="theme/tick" side={side * 0.62} at={[side * 0.3, side * 0.24]} active={false} />
);

/**
 * With gaps of 4, two or more awards always fill 152: two are 74 each, three are 48. A single one
 * would get 152 by that sum and run into the band and the button, hence 84. Needs at least one
 * award, as zero gives Infinity.
 */
const awardSide = (awards: number) => (awards === 1 ? 84 : 156 / awards - 4);

/**
 * `awards` must be the same count for the names given to `SignDayRow`, the cells and their size.
 * The "today" mark comes before the band and the awards so that it lies beneath them.
 */
const DayCard = ({ look, awards, inCard }: CardOptions & { awards: number }) => (
  <Row name="dayCard" size={CARD}>
    <SignDayRow awards={awardNames(awards)} todayMark="today" />
    <Row name="today" look="chosen" size={CARD} active={false}>
      <Glow color="#ffffff" size={[170, 150]} at={[0, 6]} />
    </Row>
    <sprite spriteFrame={`${look}/look/band`} size={[CARD[0] - 12, 42]} at={[0, 70]} />
    <Outlined name="day" fontSize={24} at={[0, 72]} />
    <AwardRow count={awards} side={awardSide(awards)} gap={4} at={[0, 3]} inCell={ticksIn(awardSide(awards))} />
    <button name="state" size={[134, 54]} at={[0, -67]} onClick={call(SignPage<unknown>, 'clickSignBtnCb')}>
      <Text name="unget" text="待签到" color={colors.faded} active={false} />
      <ButtonFace size={[126, 46]} fontSize={24} name="get" tone="go" text="签到" />
      <Text name="already" text="已签到" color={colors.good} active={false} />
      <ButtonFace size={[126, 46]} fontSize={24} name="addSign" tone="gold" text="补签" />
      <ButtonFace size={[126, 46]} fontSize={24} name="advSign" tone="blue" text="提前签" />
    </button>
    {inCard}
  </Row>
);

/** The "list" of a `SignPage`, four days to a row, each with room for that many awards. */
export const SignDays = ({
  look,
  awards = 1,
  inCard,
  ...props
}: TagProps<'list'> & CardOptions & { awards?: number }) => (
  <list
    name="list"
    {...BELOW_HEAD}
    columns={4}
    gap={8}
    padding={3}
    row={<DayCard look={look} awards={awards} inCard={inCard} />}
    render={call(SignPage<unknown>, 'listCall')}
    {...props}
  />
);

/** The panel of a `SignShortageTips`, which says how to get chances. */
export const SignShortagePanel = ({ look, text }: Looks & { text: string }) => (
  <EventPanel look={look} title="次数不足" size={[660, 390]} onClose={call(SignShortageTips, 'clickCloseCb')}>
    <Figure look={look} scale={0.68} at={[-200, -4]} />
    <Text text={text} fontSize={26} lineHeight={42} align="center" at={[92, 50]} />
    <TextButton name="go" text="前往商城" at={[92, -86]} onClick={call(SignShortageTips, 'clickGoToCb')} />
  </EventPanel>
);

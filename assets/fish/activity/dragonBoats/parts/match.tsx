/*
 * Lays out the boat race page and its two pop-ups: one for choosing a number of cheers, one for
 * buying cheer packs. The markup holds no state. Clicks are handed to script methods through
 * `call`, and the scripts reach what they change by node name or path, so the exported node tables
 * and the `name` props must stay in step. Everything belonging to a team is built from the same
 * index, which goes into its node names, its position, its picture and the argument of its clicks.
 */
import { colors, Icon, Outlined, Row, SignButton, SliderBar, Text, TextButton } from '@game/assets/theme';
import { awardNames, AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { BoatMatchPage } from '@game/client/handle/layerScript/Activity/dragonBoats/BoatMatchPage';
import { BoatSeat } from '@game/client/handle/layerScript/Activity/dragonBoats/BoatSeat';
import { CheerCount } from '@game/client/handle/layerScript/Activity/dragonBoats/CheerCount';
import { CheerPack, CheerPacks } from '@game/client/handle/layerScript/Activity/dragonBoats/CheerPacks';
import { RaceBoat } from '@game/client/handle/layerScript/Activity/dragonBoats/RaceBoat';
import { Animation, call, type Children, type Clip, ease, type Pair } from '@game/engine';
import { EventPanel, type Looks, PageHead, PageScene, Purse } from '../../kit/parts/frames';

/**
 * The index fixes the place as well as the name: (team - 1) * PITCH puts teams 0, 1 and 2 at x
 * -246, 0 and 246.
 */
const TEAMS = [0, 1, 2];
/**
 * Shared by the title plates and the boats, so each title stays centred over its boat. The plates
 * are 232 wide, which leaves 14 between neighbours.
 */
const PITCH = 246;
/**
 * Goes row by row from the top, left before right: seat0 is [-44, 30], seat1 is [44, 30] and seat5
 * is [44, -90]. The order decides which name a place gets, so reordering it moves the numbered
 * seats.
 */
const SEAT_PLACES: Pair[] = [30, -30, -90].flatMap((y): Pair[] => [
  [-44, y],
  [44, y],
]);

/**
 * Maps script fields to node names. The boats are listed in team order, so entry n is the boat of
 * team n.
 */
export const MATCH_NODES = {
  p_chuanNodeAry: TEAMS.map(team => `boat${team}`),
  p_tips: 'hint',
  p_myIcon: 'owned',
};

const STROKE_SECONDS = 1.5;
/**
 * Paths start at the node that holds the Animation, so `body` must stay its direct child and the
 * oars direct children of `body`. The left oars are mirrored by a negative x scale and take the
 * opposite angles, which makes both sides pull together. Each track ends on the value it began
 * with, so the loop closes without a jump.
 */
const ROW: Clip = {
  name: 'row',
  seconds: STROKE_SECONDS,
  loop: true,
  easing: ease.sineInOut,
  nodes: {
    body: { y: [30, 36, 30], angle: [-0.6, 0.6, -0.6] },
    ...Object.fromEntries([0, 1, 2].map(i => [`body/right${i}`, { angle: [16, -18, 16] }])),
    ...Object.fromEntries([0, 1, 2].map(i => [`body/left${i}`, { angle: [-16, 18, -16] }])),
  },
};

/**
 * Later siblings paint over earlier ones: the portrait in `headMask/sp` covers the plus sign, and
 * the `me` ring and `leftTime` lie above both. The click carries only the team, as a string, so
 * the six seats of one boat all send the same argument.
 */
const Seat = ({ team, at, name }: { team: number; at: Pair; name: string }) => (
  <button name={name} size={[84, 58]} at={at} onClick={call(BoatMatchPage, 'onSiteDownClick', String(team))}>
    <BoatSeat head="headMask/sp" />
    <sprite spriteFrame="theme/disc-silver" size={[42, 42]} opacity={120} at={[0, 8]} />
    <Text text="+" fontSize={28} color={colors.faded} at={[0, 11]} />
    <mask name="headMask" size={[42, 42]} radius={21} at={[0, 8]}>
      <Icon name="sp" side={42} />
    </mask>
    <sprite name="me" spriteFrame="widgets/highlight" size={[60, 60]} at={[0, 8]} />
    <Outlined name="leftTime" fontSize={20} size={[86, 24]} at={[0, -22]} />
  </button>
);

/**
 * The `../../title…` paths climb from this node through `boats` to its parent, so the titles must
 * remain siblings of `boats`; wrapping either in another node breaks them. Oars come before the
 * hull and are therefore partly painted over by it. Their rows at 34, -26 and -86 each sit 4 above
 * a row of seats.
 */
const Boat = ({ look, team }: Looks & { team: number }) => (
  <node name={`boat${team}`} at={[(team - 1) * PITCH, 0]}>
    <RaceBoat
      seats={SEAT_PLACES.map((_, index) => `seat${index}`)}
      cheer={`../../title${team}/lb`}
      prize={`../../title${team}/jc/prize`}
    />
    <Animation clips={[ROW]} playOnLoad />
    <node name="body" at={[0, 36]} scale={0.93}>
      {[34, -26, -86].map((y, index) => (
        <>
          <sprite name={`right${index}`} spriteFrame={`${look}/oar`} anchor={[0.2, 0.5]} at={[66, y]} />
          <sprite name={`left${index}`} spriteFrame={`${look}/oar`} anchor={[0.2, 0.5]} scale={[-1, 1]} at={[-66, y]} />
        </>
      ))}
      <sprite spriteFrame={`${look}/boat${team}`} />
      <node name="headNode">
        {SEAT_PLACES.map((at, index) => (
          <Seat name={`seat${index}`} team={team} at={at} />
        ))}
      </node>
      <node name="anniu" at={[0, -150]}>
        <TextButton
          name="zwBtn"
          text="助威"
          tone="gold"
          size={[116, 46]}
          onClick={call(BoatMatchPage, 'onZwClick', String(team))}
        />
      </node>
    </node>
  </node>
);

/** The three boats of a `BoatMatchPage`, lifted by `rise` from where its script puts them. `children` go into the head. */
export const BoatRace = ({
  look,
  water,
  rise = 0,
  children,
}: Looks & { water: string; rise?: number; children?: Children }) => (
  <>
    <PageScene picture={water} />
    {TEAMS.map(team => (
      <sprite name={`title${team}`} spriteFrame="theme/pill" size={[232, 54]} at={[(team - 1) * PITCH, 142]}>
        <Outlined name="lb" fontSize={20} size={[220, 24]} at={[0, 12]} />
        <layout name="jc" gap={3} at={[0, -12]}>
          <Outlined text="奖池" fontSize={18} color={colors.gold} />
          <Outlined name="prize" fontSize={19} color={colors.gold} />
        </layout>
      </sprite>
    ))}
    <node name="boats" at={[0, rise]}>
      {TEAMS.map(team => (
        <Boat look={look} team={team} />
      ))}
    </node>
    <PageHead look={look}>
      <node name="owned" at={[104, 2]}>
        <Purse at={[0, 0]} width={128} />
      </node>
      {children}
    </PageHead>
  </>
);

/** For the right end of the match's head. */
export const CheerPackButton = ({ at }: { at: Pair }) => (
  <TextButton
    name="packs"
    text="助威礼包"
    tone="gold"
    size={[116, 46]}
    fontSize={21}
    at={at}
    onClick={call(BoatMatchPage, 'onBuyGift')}
  />
);

/**
 * CountPanel gives its SliderBar no name, so the entry `slider` depends on the name which that
 * component gives itself.
 */
export const COUNT_NODES = { countSlider: 'slider', curCount: 'curCount', maxCount: 'maxCount' };

/** The panel of a `CheerCount`. */
export const CountPanel = ({ look }: Looks) => (
  <EventPanel look={look} title="选择助威次数" size={[600, 380]} onClose={call(CheerCount, 'onClose')}>
    <layout gap={6} at={[0, 92]}>
      <Text name="curCount" text="0" fontSize={46} color="#d2521b" />
      <Text text="/" fontSize={30} />
      <Text name="maxCount" fontSize={30} />
    </layout>
    <SliderBar size={[270, 24]} at={[-36, 20]} onSlide={call(CheerCount, 'clickSliderCb')} />
    <SignButton name="minus" sign="minus" side={54} at={[-210, 20]} onClick={call(CheerCount, 'clickBtnReduce')} />
    <SignButton name="plus" sign="plus" side={54} at={[146, 20]} onClick={call(CheerCount, 'clickBtnAdd')} />
    <TextButton
      name="all"
      text="全部"
      tone="blue"
      size={[80, 50]}
      at={[224, 20]}
      onClick={call(CheerCount, 'clickBtnCb')}
    />
    <TextButton name="cheer" text="助威" at={[0, -84]} onClick={call(CheerCount, 'onClickZW')} />
  </EventPanel>
);

/**
 * Three rows of 238 with two gaps of 10 take 734 of the panel's 800, so a fourth would not fit at
 * this size.
 */
const PACKS = [0, 1, 2];
/**
 * Uses the same indices as the rows in CheerPackPanel, which start inactive and stay hidden until
 * something activates them.
 */
export const CHEER_PACK_NODES = { p_giftNode: PACKS.map(index => `pack${index}`) };

/** The panel of a `CheerPacks`. */
export const CheerPackPanel = ({ look, extraCaption }: Looks & { extraCaption: string }) => (
  <EventPanel look={look} title="助威礼包" size={[800, 470]} onClose={call(CheerPacks, 'onClose')}>
    <layout gap={10}>
      {PACKS.map(index => (
        <Row name={`pack${index}`} size={[238, 350]} active={false}>
          <CheerPack awards={awardNames(2)} extra="zhuweizhibg/award" />
          <AwardRow name="awardNode" count={2} side={82} at={[0, 112]} />
          <sprite name="zhuweizhibg" spriteFrame={`${look}/look/band`} size={[222, 118]} at={[0, -2]}>
            <Outlined text={extraCaption} fontSize={20} at={[0, 40]} />
            <Purse name="award" width={196} at={[0, -14]} />
          </sprite>
          <Text name="limit" fontSize={20} color={colors.faded} at={[0, -88]} />
          <BuyButton name="buyBtnB" icon="theme/ticket" at={[0, -134]} />
        </Row>
      ))}
    </layout>
  </EventPanel>
);

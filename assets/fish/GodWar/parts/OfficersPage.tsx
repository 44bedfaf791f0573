/*
 * Builds the page of the camp's officers: two rows of seats, and below them the post held in the
 * last period with its awards and claim button. Seats and pictures follow from the place number,
 * and the camp decides just the chief's picture and the colours. GodWarMember works on the nodes
 * by name, such as "item3" for the third place.
 */
import { Icon, LEFT, Outlined, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { GodWarMember } from '@game/client/handle/layerScript/GodWar/GodWarMember';
import type { Pair } from '@game/engine';
import { CampViews } from './CampViews';
import { type CampLook, OFFICERS } from './look';

/**
 * Shared by the button and its state plates, so the touch area matches what is seen.
 */
const BUTTON: Pair = [148, 60];
/** The looks of the claim button. */
const STATES = [
  { name: 'unget', text: '不可领取', plate: 'widgets/no-plate' },
  { name: 'get', text: '领取', plate: 'theme/button-go' },
  { name: 'already', text: '已领取', plate: 'widgets/no-plate' },
];

/**
 * Picture name for a place. The camp matters for place 1 alone; places 2 and 3 share one picture
 * and later places another.
 */
function pictureOf(place: number, camp: number): string {
  if (place === 1) return camp === 1 ? 'lord' : 'king';
  return place <= 3 ? 'zhushen' : 'shangshen';
}

/** The chief stands in the middle of the upper row. */
const SEATS: Pair[] = [0, -1, 1, -2, 2].flatMap(column => [[column * 144, 150] as Pair]);
/**
 * Places 1 to 5 come from SEATS, which alternates left and right: place 2 is at x -144, place 3 at
 * 144. From place 6 on the lookup finds nothing and the lower row is used, running from left to
 * right: place 6 at -288, place 8 at 0, place 10 at 288.
 */
const seatOf = (place: number): Pair => SEATS[place - 1] ?? [(place - 8) * 144, 28];

/**
 * The chief's picture is larger, 126 against 108, but the name plate sits at the same height for
 * every place.
 */
const Officer = ({ place, look: { camp, look, edge } }: { place: number; look: CampLook }) => (
  <node name={`item${place}`} at={seatOf(place)}>
    <Icon picture={`fish/GodWar/image/${pictureOf(place, camp)}`} side={place === 1 ? 126 : 108} at={[0, 10]} />
    <sprite spriteFrame={`${look}/row`} size={[136, 32]} at={[0, -44]} />
    <Outlined name="name" font="font/body" fontSize={20} size={[126, 28]} outline={edge} at={[0, -44]} />
  </node>
);

export const OfficersPage = () => (
  <node name="officers">
    <GodWarMember />
    <CampViews
      view={look => (
        <>
          <node name="items">
            {OFFICERS.map(place => (
              <Officer place={place} look={look} />
            ))}
          </node>
          <Text text="每日0点刷新" fontSize={20} color={look.accent} anchor={LEFT} at={[-356, 222]} />
          <node name="mask" at={[0, -128]}>
            <sprite spriteFrame={`${look.look}/row`} size={[740, 128]} />
            <node name="last" at={[-276, 0]}>
              <Icon name="lastPos" side={118} at={[0, 16]} />
              <Outlined text="(上期神职)" fontSize={20} outline={look.edge} at={[0, -44]} />
            </node>
            <AwardRow count={4} side={84} dark />
            <button name="state" size={BUTTON} at={[272, 0]}>
              {STATES.map(({ name, text, plate }) => (
                <sprite name={name} spriteFrame={plate} size={BUTTON} active={false}>
                  <Outlined text={text} fontSize={28} at={[0, 3]} />
                </sprite>
              ))}
            </button>
          </node>
          <Text text="提示:只有参与排行才可获得神职" fontSize={20} color={look.accent} at={[0, -214]} />
        </>
      )}
    />
  </node>
);

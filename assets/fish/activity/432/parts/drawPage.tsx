/*
 * Lays out the draw page: the awards on offer, a scene with a bicycle or car driving in, and
 * buttons for one draw or a series. Both vehicles come from one component and one clip builder,
 * differing in pictures, wheel positions and clip name. The script is told the names of its purse
 * and cost nodes, and the buttons pass it a DrawButton code.
 */
import { Outlined, SignButton, TextButton } from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity432Show, DrawButton } from '@game/client/handle/layerScript/Activity/432/Activity432Show';
import { call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { PAGE_SIZE, PageHead, PageScene, Purse } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Seconds until the vehicle stands still. Roll, wheel spin and parcel all use it, so they stay in
 * step: the parcel holds at scale 0 until 1.3, then is fully out at 1.65.
 */
const ARRIVAL = 1.3;

/** The vehicle rolls in, and a parcel hops out. */
const arrive = (name: string): Clip => ({
  name,
  seconds: 2.2,
  nodes: {
    '.': {
      x: [
        [0, -480],
        [ARRIVAL, 0, ease.sineOut],
      ],
    },
    front: {
      angle: [
        [0, 0],
        [ARRIVAL, -900, ease.sineOut],
      ],
    },
    rear: {
      angle: [
        [0, 0],
        [ARRIVAL, -900, ease.sineOut],
      ],
    },
    body: { y: [0, 3, 0, 3, 0, 2, 0, 0, 0] },
    parcel: {
      scale: [
        [0, 0],
        [ARRIVAL, 0],
        [ARRIVAL + 0.35, 1.5, ease.backOut],
        [2.2, 1.5],
      ],
      y: [
        [0, 20],
        [ARRIVAL, 20],
        [ARRIVAL + 0.35, 150, ease.sineOut],
        [2.2, 138],
      ],
    },
  },
});

interface VehicleProps {
  name: string;
  clip: string;
  body: string;
  wheel: string;
  /**
   * Rear wheel first, then front, as Vehicle takes them apart in that order.
   */
  wheels: readonly Pair[];
}

/**
 * The child names must match the keys in the clip's nodes, or that part won't move. The wheels lie
 * above the body and the parcel above both. The parcel's scale of 0 keeps it unseen before the
 * clip plays.
 */
const Vehicle = ({ name, clip, body, wheel, wheels: [rear, front] }: VehicleProps) => (
  <node name={name} at={[0, -62]} scale={0.64} active={false}>
    <Skeleton clips={[arrive(clip)]} />
    <sprite name="body" spriteFrame={`${look}/${body}`} zIndex={1} />
    <sprite name="rear" spriteFrame={`${look}/${wheel}`} at={rear} zIndex={2} />
    <sprite name="front" spriteFrame={`${look}/${wheel}`} at={front} zIndex={2} />
    <sprite name="parcel" spriteFrame={`${look}/parcel`} scale={0} zIndex={3} />
  </node>
);

/**
 * The mask trims the vehicle as it enters. A car 270 wide at scale 0.64 reaches 86 from its
 * middle, so starting at -480 its nose is at -394, beyond the 380 half-width of the painted scene.
 */
export const drawPage = (
  <node name="draw">
    <Activity432Show playerAssets="purse" oneCost="cost" />
    <node name="bg">
      <node name="eff1">
        <PageScene picture={`${look}/hills`} />
      </node>
      <node name="eff2" active={false}>
        <PageScene picture={`${look}/lake`} />
      </node>
    </node>
    <PageHead look={look} text="消耗旅行券，迎接沿途好礼">
      <Purse at={[262, 2]} />
      <SignButton sign="plus" side={52} at={[340, 1]} onClick={call(Activity432Show, 'clickAddCb')} />
    </PageHead>
    <AwardRow name="bigAwards" count={4} side={88} at={[0, 118]} />
    <list
      name="normalAwards"
      direction="horizontal"
      size={[640, 74]}
      at={[0, 30]}
      gap={6}
      lackCenter
      row={<AwardCell side={70} />}
      render={call(Activity432Show, 'listCall')}
    />
    <mask size={PAGE_SIZE} radius={20}>
      <Vehicle
        name="bike"
        clip="animatiom"
        body="bicycle"
        wheel="wheel"
        wheels={[
          [-62, -76],
          [62, -76],
        ]}
      />
      <Vehicle
        name="car"
        clip="animation"
        body="convertible"
        wheel="tyre"
        wheels={[
          [-72, -80],
          [76, -80],
        ]}
      />
    </mask>
    <TextButton text="抽一次" at={[-110, -204]} onClick={call(Activity432Show, 'clickShowBtnCb', DrawButton.ONCE)} />
    <TextButton
      tone="gold"
      text="抽十次"
      at={[90, -204]}
      onClick={call(Activity432Show, 'clickShowBtnCb', DrawButton.SERIES)}
    />
    <Outlined text="每次消耗" fontSize={20} at={[226, -204]} />
    <Purse name="cost" width={96} at={[324, -204]} />
    <blocker name="mask" size={PAGE_SIZE} active={false} />
  </node>
);

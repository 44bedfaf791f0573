/*
 * Lays out the replay of a camp war: both sides with three places each, a layer for the strikes,
 * the "VS" and the final verdict. The SeasonPlayBack component gets the sides and the card layer
 * by node name, and a card of its own to copy. Cards, camp signs, "VS" and verdict all start
 * hidden.
 */
import { BACKDROP_SIZE, CloseButton, Icon, Outlined, Title } from '@game/assets/theme';
import { Strikes } from '@game/client/handle/Season/battle/Strikes';
import { SeasonPlayBack } from '@game/client/handle/Season/season_1/luandou/SeasonPlayBack';
import { call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { CAMP_NAMES, look as war } from '../season_1005/parts/look';
import { Burst } from '../battle/parts/Burst';
import { HeroCard } from './parts/HeroCard';
import { look, res } from './parts/look';
import { Verdict } from './parts/Verdict';

/**
 * Applied to the seated cards and to cardPre alike, so a copied card matches the size of those
 * standing in place.
 */
const SCALE = 0.9;
/** Where the player's side stands; the enemy stands opposite. */
const PLACES: Pair[] = [
  [-420, 104],
  [-262, -56],
  [-420, -212],
];

/**
 * The word drops from triple size to its own by 0.4, holds until 1.2, then swells and fades out by
 * 1.5. The key "versus" must equal the name of the icon, which starts at opacity 0.
 */
const CLASH: Clip = {
  name: 'animation1',
  seconds: 1.5,
  nodes: {
    versus: {
      scale: [
        [0, 3],
        [0.4, 1, ease.backOut],
        [1.2, 1],
        [1.5, 1.6],
      ],
      opacity: [
        [0, 0],
        [0.2, 255],
        [1.2, 255],
        [1.5, 0],
      ],
    },
  },
};

/**
 * Mirroring changes the sign of x alone: the second place, [-262, -56], becomes [262, -56] for the
 * enemy. The cards themselves are not flipped, and their order is the same on both sides.
 */
const Side = ({ name, mirror = 1 }: { name: string; mirror?: number }) => (
  <node name={name}>
    {PLACES.map(([x, y]) => (
      <HeroCard at={[x * mirror, y]} scale={SCALE} active={false} />
    ))}
  </node>
);

/**
 * Later nodes lie over earlier ones, so the strikes pass above both sides, and the "VS" and the
 * verdict above the strikes.
 */
export default (
  <node name="seasonPlayback">
    <SeasonPlayBack mineCamp="mine" enemyCamp="enemy" cardLayer="cards" cardPre={<HeroCard scale={SCALE} />} />
    <blocker name="field" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Title text="阵营战" fontSize={46} at={[0, 282]} />
    <Outlined text="我方" fontSize={28} at={[-420, 282]} />
    <Outlined text="敌方" fontSize={28} at={[380, 282]} />
    <node name="enemyName" at={[442, 278]}>
      {CAMP_NAMES.slice(1).map(camp => (
        <Icon name={camp} picture={`${war}/${camp}`} side={70} active={false} />
      ))}
    </node>
    <Side name="mine" />
    <Side name="enemy" mirror={-1} />
    <node name="cards">
      <Strikes hpPre={<Outlined fontSize={46} color="#ff5a4a" outline="#ffffff" />} fightEff={<Burst />} />
    </node>
    <node name="vs" active={false}>
      <Skeleton clips={[CLASH]} />
      <Icon name="versus" picture={`${res}/versus`} side={220} opacity={0} />
    </node>
    <Verdict active={false} />
    <CloseButton at={[514, 272]} onClick={call(SeasonPlayBack, 'clickCloseCb')} />
  </node>
);

/*
 * Builds the hall's main area as one row: tall posters from BigEntry, two columns of lower tiles
 * from SmallEntry, and a shelf of side buttons. Both makers read their colours and words from
 * MODES, and clickOf picks the script that hears a tap. At first only the classic poster shows;
 * the other posters and both columns start hidden, and HallMidleScript knows them by name. The
 * shelf's handler finds its nodes by paths relative to the shelf, such as ../contests/arenaSml, so
 * moving the shelf or those nodes breaks them.
 */
import {
  Caption,
  colors,
  Digits,
  Icon,
  IconButton,
  Outlined,
  RedDot,
  type TextProps,
  Toast,
  tones,
} from '@game/assets/theme';
import { HallMiddleHandler } from '@game/client/handle/hall/middle/HallMiddleHandler';
import { HallMidleScript } from '@game/client/handle/hall/middle/HallMidleScript';
import { RoomBossPlay } from '@game/client/handle/hall/middle/RoomBossPlay';
import { ModelType, RoomSeasonPlay } from '@game/client/handle/hall/middle/RoomSeasonPlay';
import { RoomItemClickScript } from '@game/client/handle/hall/rooms/RoomItemClickScript';
import { GodWarSkin } from '@game/client/handle/layerScript/GodWar/GodWarSkin';
import { SeasonPicture } from '@game/client/handle/Season/SeasonPicture';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, DrawGroup, Layout, type NodeProps, type Pair, Skeleton, type TagProps, Widget } from '@game/engine';
import { besideRim, TILE_SIZE, tileLine } from '../tiles';
import { FillColumn } from './FillColumn';
import { Float } from './motion';
import { Poster, POSTER_SIZE, type PosterLook } from './Poster';
import { TileFace, TileHero, TileTitle } from './Tile';

/**
 * The tone picks the poster's look, the tile's picture and the edge of the letters: season is
 * blue, so its tile is tile-blue. Because of satisfies the keys stay exact, and an entry can only
 * be made for a mode that is listed here.
 */
const MODES = {
  classic: { tone: 'teal', title: '经典捕鱼', promise: '四大渔场任你挑' },
  season: { tone: 'blue', title: '赛季渔场', promise: '冲段位 赢好礼' },
  godWar: { tone: 'navy', title: '诸神之战', promise: '选择你的阵营' },
  fourSymbols: { tone: 'purple', title: '四圣场', promise: '青龙玄鸟现身' },
  arena: { tone: 'orange', title: '竞技场', promise: '一较高下' },
  bossPlay: { tone: 'red', title: 'BOSS狂欢', promise: '瓜分巨额奖池' },
} as const satisfies Record<string, PosterLook & { promise: string }>;

/** Their heroes move or change. */
const HAS_OWN_HERO = ['fourSymbols', 'godWar', 'season'];

type EntryProps = TagProps<'button'> & { mode: keyof typeof MODES };

/** Both columns are as high as the posters beside them. */
const COLUMN_GAP = 11;
const GAP = 14;
/** A little to the right: the large entrance of an event stands at the left. */
const PLACE: Pair = [23, 0];

/** These entries hear their own taps, since they may be locked or closed. */
function clickOf(mode: string) {
  // RoomSeasonPlay comes with SeasonNews, which both sizes of the season entry include, so the
  // script is there whichever one shows.
  if (mode === 'season') return call(RoomSeasonPlay, 'clickSeasonRoomEntranceCb');
  // RoomBossPlay comes with CarnivalNews in the same way, so a carnival entry without its news
  // would have nobody to hear the tap.
  if (mode === 'bossPlay') return call(RoomBossPlay, 'onClickEnter');
  // The mode goes along as the argument. It is a plain string because the private-room button
  // passes personal, which is no key of MODES and ends up at HallMidleScript like classic, godWar
  // and fourSymbols.
  return mode === 'arena' ? call(RoomItemClickScript, 'onClickBtn', mode) : call(HallMidleScript, 'onClickBtn', mode);
}

/**
 * The props go to the lock's sprite and not to the script, so each caller sets place and scale:
 * the poster carries it at its foot, the tile beside the rim at 0.9. The lock starts shown, and
 * its label is found by the path lock/level.
 */
const ArenaLock = (props: NodeProps) => (
  <>
    <RoomItemClickScript arenaUnlockMaskNode="lock" arenaUnlockLvLab="lock/level" />
    <sprite name="lock" spriteFrame="theme/button-navy" size={[148, 56]} {...props}>
      <Icon picture="theme/lock" side={28} at={[-48, 4]} />
      <Outlined name="level" color={colors.gold} at={[-18, 3]} />
      <Caption tone="navy" text="级解锁" fontSize={20} at={[28, 3]} />
    </sprite>
  </>
);

/** The carnival's pool, and the badge that tells when a closed room opens. */
const CarnivalNews = ({ pool, badge }: Record<'pool' | 'badge', NodeProps>) => (
  <>
    <RoomBossPlay p_poolLb="pool" p_time="closed/time" />
    <node name="coinAnim" {...pool} />
    <Toast size={[164, 36]} {...pool}>
      <DrawGroup />
      <Icon picture="theme/coin" side={30} at={[-64, 0]} />
      <Digits name="pool" tone="gold" fontSize={26} size={[120, 30]} at={[14, 0]} />
    </Toast>
    <sprite name="closed" spriteFrame="theme/button-navy" size={[164, 56]} active={false} {...badge}>
      <Caption name="time" tone="navy" fontSize={22} size={[144, 30]} at={[0, 3]} />
    </sprite>
  </>
);

/** Gives a poster the running season's scene and hero. */
const SeasonScene = () => (
  <>
    <SeasonPicture picture="hall/door0" />
    <sprite name="hero" at={[0, 80]} scale={0.84}>
      <SeasonPicture picture="hall/hero" />
      <Float y={80} seconds={3} />
    </sprite>
  </>
);

/** The season's own art over the tile's, the badge that says when it runs, and its red dot. */
const SeasonNews = ({ size, badge, dot }: { size: 'Min' | 'Max'; badge: NodeProps; dot: Pair }) => (
  <>
    <RoomSeasonPlay
      curModelType={size === 'Min' ? ModelType.MIN : ModelType.MAX}
      defaultSeason="face"
      p_startTimeLb="openTime/time"
    />
    <node name="newSeason" size={TILE_SIZE} active={false}>
      <Widget top={0} bottom={0} />
    </node>
    <Toast name="openTime" size={[146, 30]} active={false} {...badge}>
      <Outlined name="time" fontSize={20} size={[136, 28]} />
    </Toast>
    <RedDot name={`SeasonHallRp${size}`} at={dot}>
      <RedPointScript />
    </RedDot>
  </>
);

/** The god of the player's camp. The sprite `ground` beside him takes the look of that camp's hall. */
const CampGod = ({ ground, modelSize, ...props }: NodeProps & { ground: string; modelSize: 1 | 2 }) => (
  <>
    <GodWarSkin bg={ground} spine="god" modelSize={modelSize} />
    <node {...props}>
      <node name="god">
        <Skeleton />
      </node>
    </node>
  </>
);

/**
 * The name matters: HallMidleScript looks for fourSymbols/skeleton on the poster and
 * ss/face/skeleton on the tile. That is why the poster holds this node directly and the tile holds
 * it inside face. No clips are given here.
 */
const FourSymbols = (props: NodeProps) => (
  <node name="skeleton" {...props}>
    <Skeleton />
  </node>
);

/**
 * The given props come last and so win over the defaults: a tile narrows the line with tileLine
 * and sets the font to 18 in place of 20.
 */
const Invitation = ({ mode, ...props }: TextProps & Pick<EntryProps, 'mode'>) => (
  <Outlined
    text={MODES[mode].promise}
    fontSize={20}
    color={colors.gold}
    outline={tones[MODES[mode].tone].edge}
    {...props}
  />
);

/**
 * Makes a poster with the mode's extras laid over its face. The props are spread last, so active
 * on the classic entry overrides the hidden start, and the name godWarBig replaces the mode as the
 * node's name. Modes in HAS_OWN_HERO pass no hero to the poster, since season, camp and four
 * symbols bring their own figure.
 */
function BigEntry({ mode, ...props }: EntryProps) {
  const { tone, title } = MODES[mode];
  return (
    <button name={mode} size={POSTER_SIZE} active={false} onClick={clickOf(mode)} {...props}>
      <node name="face">
        <Poster tone={tone} title={title} hero={HAS_OWN_HERO.includes(mode) ? undefined : mode}>
          {mode === 'season' && <SeasonScene />}
        </Poster>
        <Invitation mode={mode} at={[0, -68]} />
      </node>
      {mode === 'season' && <SeasonNews size="Max" badge={{ at: [0, 170] }} dot={[84, 160]} />}
      {mode === 'fourSymbols' && <FourSymbols at={[0, 72]} />}
      {mode === 'godWar' && <CampGod ground="poster" modelSize={2} at={[0, 186]} />}
      {mode === 'arena' && <ArenaLock at={[0, -130]} />}
      {mode === 'bossPlay' && <CarnivalNews pool={{ at: [0, 146] }} badge={{ at: [0, -130] }} />}
    </button>
  );
}

/**
 * Makes a tile for a column. It has no default name, so the caller must give the one the scripts
 * look for, and it starts shown because the column around it is hidden. TILE_SIZE is only the
 * height it begins with: FillColumn shares the column among the tiles that are active when it
 * starts. In a column 400 high, two tiles would get (400 + 11) / 2 - 11 = 194.5 each.
 */
function SmallEntry({ mode, ...props }: EntryProps) {
  const { tone, title } = MODES[mode];
  const { edge } = tones[tone];
  // The face gets no picture in this case, because CampGod is given the face itself as its ground,
  // through the path ".", and the camp's look goes there.
  const isCampGod = mode === 'godWar';
  const isSeason = mode === 'season';
  // Season and carnival leave out the invitation, as the opening time or the pool takes up the
  // lower part of the tile. The carnival's pool and closed badge share one place here; the badge
  // comes later in CarnivalNews and is 56 high against 36, so it covers the pool when it shows.
  return (
    <button size={TILE_SIZE} onClick={clickOf(mode)} {...props}>
      <TileFace name="face" picture={isCampGod ? undefined : `fish/room/res/tile-${tone}`}>
        {mode === 'fourSymbols' && <FourSymbols at={[-54, 4]} scale={0.66} />}
        {isCampGod && <CampGod ground="." modelSize={1} at={[-56, 6]} scale={0.62} />}
        {isSeason && <SeasonPicture picture="hall/tile" />}
        {isSeason && (
          <TileHero>
            <SeasonPicture picture="hall/hero" />
          </TileHero>
        )}
        {!HAS_OWN_HERO.includes(mode) && <TileHero picture={`fish/room/res/hero-${mode}`} isTall />}
        <TileTitle text={title} outline={edge} />
        {!isSeason && mode !== 'bossPlay' && <Invitation mode={mode} {...tileLine(-16, 26)} fontSize={18} />}
      </TileFace>
      {isSeason && <SeasonNews size="Min" badge={{ at: besideRim(146, -30) }} dot={[98, 44]} />}
      {mode === 'arena' && <ArenaLock at={besideRim(133, -21)} scale={0.9} />}
      {mode === 'bossPlay' && <CarnivalNews pool={{ at: besideRim(164, -44) }} badge={{ at: besideRim(164, -44) }} />}
    </button>
  );
}

/** The hall's main area. */
export const Middle = ({ name }: { name: string }) => (
  <node name={name}>
    <HallMidleScript
      p_bigArenaNode="arena"
      p_bigBossNode="bossPlay"
      p_rightSmallParentNode="contests"
      p_rightSmalNodeAry={['arenaSml', 'bossSml']}
      p_bigSjNode="season"
      p_bigSscNode="fourSymbols"
      p_sscSk="fourSymbols/skeleton"
      p_BigGodWarNode="godWarBig"
      p_smallSjAndSscNode="specialRooms"
      p_smallSscSk="ss/face/skeleton"
    />
    <layout name="entries" type="row" gap={GAP} at={PLACE}>
      <BigEntry mode="classic" active />
      <BigEntry mode="season" />
      <BigEntry mode="fourSymbols" />
      <BigEntry name="godWarBig" mode="godWar" />
      <layout name="specialRooms" type="column" gap={COLUMN_GAP} active={false}>
        <FillColumn height={POSTER_SIZE[1]} gap={COLUMN_GAP} />
        <SmallEntry name="sj" mode="season" />
        <SmallEntry name="godwarSml" mode="godWar" />
        <SmallEntry name="ss" mode="fourSymbols" />
      </layout>
      <BigEntry mode="arena" />
      <BigEntry mode="bossPlay" />
      <layout name="contests" type="column" gap={COLUMN_GAP} active={false}>
        <FillColumn height={POSTER_SIZE[1]} gap={COLUMN_GAP} />
        <SmallEntry name="arenaSml" mode="arena" />
        <SmallEntry name="bossSml" mode="bossPlay" />
      </layout>
      <sprite name="sideEntries" spriteFrame="fish/room/res/shelf" size={[88, POSTER_SIZE[1]]}>
        <Layout type="column" gap={26} justify="center" />
        <HallMiddleHandler
          p_arenaNode="../contests/arenaSml"
          matchEntry="matches"
          privateEntry="personal"
          matchNode="../../matchNode"
        />
        <IconButton
          name="matches"
          icon="fish/room/res/matches"
          text="比赛"
          onClick={call(HallMiddleHandler, 'onClickMatches')}
        />
        <IconButton name="personal" icon="fish/room/res/personal" text="私人房" onClick={clickOf('personal')} />
        <IconButton
          name="redEnvelope"
          icon="fish/room/btn/redPack"
          text="赢红包"
          onClick={call(HallMiddleHandler, 'onClickRedButton')}
        />
      </sprite>
    </layout>
    <node name="matchNode" at={[0, 10]} />
  </node>
);

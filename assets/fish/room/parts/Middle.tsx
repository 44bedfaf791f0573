import { Caption, Card, colors, Digits, Icon, IconButton, Outlined, RedDot, Toast, tones } from '@game/assets/theme';
import { HallMiddleHandler } from '@game/client/handle/hall/middle/HallMiddleHandler';
import { HallMidleScript } from '@game/client/handle/hall/middle/HallMidleScript';
import { RoomBossPlay } from '@game/client/handle/hall/middle/RoomBossPlay';
import { ModelType, RoomSeasonPlay } from '@game/client/handle/hall/middle/RoomSeasonPlay';
import { RoomItemClickScript } from '@game/client/handle/hall/rooms/RoomItemClickScript';
import { GodWarSkin } from '@game/client/handle/layerScript/GodWar/GodWarSkin';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type NodeProps, Skeleton, type TagProps } from '@game/engine';
import { Poster, POSTER_SIZE, type PosterLook } from './Poster';

const MODES = {
  classic: { tone: 'teal', title: '经典捕鱼', promise: '四大渔场任你挑' },
  season: { tone: 'blue', title: '赛季渔场', promise: '冲段位 赢好礼' },
  godWar: { tone: 'navy', title: '诸神之战', promise: '选择你的阵营' },
  fourSymbols: { tone: 'purple', title: '四圣场', promise: '青龙玄鸟现身' },
  arena: { tone: 'orange', title: '竞技场', promise: '一较高下' },
  bossPlay: { tone: 'red', title: 'BOSS狂欢', promise: '瓜分巨额奖池' },
} as const satisfies Record<string, PosterLook & { promise: string }>;

type EntryProps = TagProps<'button'> & { mode: keyof typeof MODES };

const SMALL_SIZE = [196, 108] as const;
/** Their small tiles have a line of news below the title. */
const HAS_NEWS = ['arena', 'bossPlay', 'season'];

/** These entries hear their own taps, since they may be locked or closed. */
function clickOf(mode: string) {
  if (mode === 'season') return call(RoomSeasonPlay, 'clickSeasonRoomEntranceCb');
  if (mode === 'bossPlay') return call(RoomBossPlay, 'onClickEnter');
  return mode === 'arena' ? call(RoomItemClickScript, 'onClickBtn', mode) : call(HallMidleScript, 'onClickBtn', mode);
}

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
      <Icon picture="theme/coin" side={30} at={[-64, 0]} />
      <Digits name="pool" tone="gold" fontSize={26} size={[120, 30]} at={[14, 0]} />
    </Toast>
    <sprite name="closed" spriteFrame="theme/button-navy" size={[164, 56]} active={false} {...badge}>
      <Caption name="time" tone="navy" fontSize={22} size={[144, 30]} at={[0, 3]} />
    </sprite>
  </>
);

/** The season's own art over the tile's, the badge that says when it runs, and its red dot. */
const SeasonNews = ({ size, badge }: { size: 'Min' | 'Max'; badge: NodeProps }) => (
  <>
    <RoomSeasonPlay
      curModelType={size === 'Min' ? ModelType.MIN : ModelType.MAX}
      defaultSeason="face"
      p_startTimeLb="openTime/time"
    />
    <node name="newSeason" active={false} />
    <Toast name="openTime" size={[176, 32]} active={false} {...badge}>
      <Outlined name="time" fontSize={19} size={[160, 28]} />
    </Toast>
    <RedDot name={`SeasonHallRp${size}`} at={[size === 'Min' ? 88 : 84, size === 'Min' ? 44 : 160]}>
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

const FourSymbols = (props: NodeProps) => (
  <node name="skeleton" {...props}>
    <Skeleton />
  </node>
);

function BigEntry({ mode, ...props }: EntryProps) {
  const { tone, title, promise } = MODES[mode];
  return (
    <button name={mode} size={POSTER_SIZE} active={false} onClick={clickOf(mode)} {...props}>
      <node name="face">
        <Poster tone={tone} title={title} hero={mode === 'fourSymbols' || mode === 'godWar' ? undefined : mode} />
        <Outlined text={promise} fontSize={20} color={colors.gold} outline={tones[tone].edge} at={[0, -68]} />
      </node>
      {mode === 'season' && <SeasonNews size="Max" badge={{ at: [0, 170] }} />}
      {mode === 'fourSymbols' && <FourSymbols at={[0, 72]} />}
      {mode === 'godWar' && <CampGod ground="poster" modelSize={2} at={[0, 186]} />}
      {mode === 'arena' && <ArenaLock at={[0, -130]} />}
      {mode === 'bossPlay' && <CarnivalNews pool={{ at: [0, 146] }} badge={{ at: [0, -130] }} />}
    </button>
  );
}

function SmallEntry({ mode, ...props }: EntryProps) {
  const { tone, title } = MODES[mode];
  return (
    <button size={SMALL_SIZE} onClick={clickOf(mode)} {...props}>
      <node name="face">
        <Card tone={tone} size={SMALL_SIZE} />
        {mode === 'fourSymbols' && <FourSymbols at={[-50, 4]} scale={0.5} />}
        {mode === 'godWar' && <CampGod ground="card" modelSize={1} at={[-54, 6]} scale={0.52} />}
        {mode !== 'fourSymbols' && mode !== 'godWar' && (
          <Icon picture={`fish/room/res/hero-${mode}`} side={88} at={[-50, 4]} />
        )}
        <Outlined
          text={title}
          fontSize={26}
          size={[96, 34]}
          outline={tones[tone].edge}
          at={[40, HAS_NEWS.includes(mode) ? 20 : 2]}
        />
      </node>
      {mode === 'season' && <SeasonNews size="Min" badge={{ at: [40, -26], scale: 0.6 }} />}
      {mode === 'arena' && <ArenaLock at={[36, -22]} scale={0.75} />}
      {mode === 'bossPlay' && (
        <CarnivalNews pool={{ at: [24, -24], scale: 0.8 }} badge={{ at: [24, -24], scale: 0.8 }} />
      )}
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
    <layout name="entries" type="row" gap={16}>
      <BigEntry mode="classic" active />
      <BigEntry mode="season" />
      <BigEntry mode="fourSymbols" />
      <BigEntry name="godWarBig" mode="godWar" />
      <layout name="specialRooms" type="column" gap={10} active={false}>
        <SmallEntry name="sj" mode="season" />
        <SmallEntry name="godwarSml" mode="godWar" />
        <SmallEntry name="ss" mode="fourSymbols" />
      </layout>
      <BigEntry mode="arena" />
      <BigEntry mode="bossPlay" />
      <layout name="contests" type="column" gap={10} active={false}>
        <SmallEntry name="arenaSml" mode="arena" />
        <SmallEntry name="bossSml" mode="bossPlay" />
      </layout>
      <layout name="sideEntries" type="column" gap={14}>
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
      </layout>
    </layout>
    <node name="matchNode" at={[0, 10]} />
  </node>
);

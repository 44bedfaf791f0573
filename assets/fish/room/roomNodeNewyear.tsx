/*
 * Builds the room picker: one poster tile per entry of `ROOMS` in a horizontal scroll list, and
 * the mecha poster to its right. Each tile is named after its `hero`, and the paths handed to
 * `RoomItemScript`, such as `baipao/tips/tips2`, are resolved through those names, so a renamed
 * hero or child must be renamed in the paths too. Tiles start inactive, and their limit labels
 * start without text. A tap on a tile sends its title to `onClickEvent`, while the mecha button
 * has a handler of its own.
 */
import { Caption, colors, Icon, Outlined, tones } from '@game/assets/theme';
import { RoomItemScript } from '@game/client/handle/hall/rooms/RoomItemScript';
import { RoomListHandle } from '@game/client/handle/hall/rooms/RoomListHandle';
import { GAME_TYPES } from '@game/common/ids';
import { call } from '@game/engine';
import { Poster, POSTER_SIZE, type PosterLook } from './parts/Poster';

/**
 * The order here is the order on screen and also that of `roomTypeLabArr` and `roomList`. `as
 * const` keeps each `tone` a literal, which indexing `tones` in `Tile` relies on.
 */
const ROOMS = [
  { hero: 'xinshou', title: '新手房', tone: 'teal', multiple: 10 },
  { hero: 'baipao', title: '百炮房', tone: 'blue', multiple: 100 },
  { hero: 'qianpao', title: '千炮房', tone: 'purple', multiple: 1000 },
  { hero: 'wanpao', title: '万炮房', tone: 'orange', multiple: 10_000 },
] as const;

const GAP = 8;
/**
 * Distance between the centres of neighbouring posters.
 */
const PITCH = POSTER_SIZE[0] + GAP;
/**
 * Four posters with a gap between them and at both ends. The list is shifted left by half a pitch
 * and the mecha poster stands at two pitches, so the five centres fall at -2, -1, 0, 1 and 2
 * pitches and the row is centred on the node.
 */
const LIST_SIZE = [ROOMS.length * PITCH + GAP, 372] as const;

/** What every tile carries on its poster: the entry limit, the lock and the mark of free draws. */
const Marks = ({ freeDrawKey, isLocked }: { freeDrawKey: number; isLocked: boolean }) => (
  <>
    <sprite
      name="tipsGround"
      spriteFrame="theme/round"
      color={colors.night}
      opacity={110}
      size={[164, 28]}
      at={[0, -85]}
    />
    <layout name="tips" type="row" gap={4} at={[0, -85]}>
      <label name="tips1" font="font/body" fontSize={18} color={colors.foam} />
      <Outlined name="tips2" fontSize={20} color={colors.gold} outlineWidth={1} />
    </layout>
    <sprite name="lock" spriteFrame="theme/button-navy" size={[148, 56]} at={[0, -130]} active={isLocked}>
      <Icon picture="theme/lock" side={32} at={[-42, 4]} />
      <Caption tone="navy" text="未解锁" fontSize={24} at={[16, 3]} />
    </sprite>
    <label name="hideLab" string={`${freeDrawKey}`} active={false} />
    <sprite name="rect" spriteFrame="theme/badge" size={[124, 30]} at={[34, 166]} active={false}>
      <Outlined text="免费夺宝" fontSize={18} outline={tones.red.edge} at={[-12, 0]} />
      <Outlined name="leftCnt" fontSize={20} color={colors.gold} outline={tones.red.edge} at={[42, 0]} />
    </sprite>
  </>
);

/**
 * `multiple` is split off because the poster does not take it; it goes as text into the hidden
 * `hideLab`, for example "100". Every room but `xinshou` starts with its lock showing.
 */
const Tile = ({ multiple, ...look }: PosterLook & { multiple: number }) => (
  <button name={look.hero} size={POSTER_SIZE} active={false} onClick={call(RoomItemScript, 'onClickEvent', look.title)}>
    <Poster {...look} />
    <layout name="stake" type="row" gap={3} at={[0, -55]}>
      <Outlined name="multiple" color={colors.gold} outline={tones[look.tone].edge} />
      <Outlined text="炮起" fontSize={20} color={colors.gold} outline={tones[look.tone].edge} />
    </layout>
    <Marks freeDrawKey={multiple} isLocked={look.hero !== 'xinshou'} />
  </button>
);

/** The cannon rooms side by side, and the mecha room beside them. */
export default (
  <node name="roomNode">
    <RoomItemScript
      xinshouRoomNode="xinshou"
      baipaoRoomNode="baipao"
      qianpaoRoomNode="qianpao"
      wanpaoRoomNode="wanpao"
      xsTipLab="xinshou/tips/tips1"
      bpTipLab="baipao/tips/tips1"
      qpTipLab="qianpao/tips/tips1"
      wpTipLab="wanpao/tips/tips1"
      xinshouRoomLimitLab="xinshou/tips/tips2"
      baipaoRoomLimitLab="baipao/tips/tips2"
      qianpaoRoomLimitLab="qianpao/tips/tips2"
      wanpaoRoomLimitLab="wanpao/tips/tips2"
      baipaoRoomBtn="baipao"
      qianpaoRoomBtn="qianpao"
      wanpaoRoomBtn="wanpao"
      lockBPNode="baipao/lock"
      lockQPNode="qianpao/lock"
      lockWPNode="wanpao/lock"
      roomTypeLabArr={ROOMS.map(({ hero }) => `${hero}/stake/multiple`)}
    />
    <RoomListHandle roomList={ROOMS.map(({ hero }) => hero)} />
    <scrollView name="scrollViewList" direction="horizontal" elastic={false} size={LIST_SIZE} at={[-PITCH / 2, 0]}>
      <mask name="view" size={LIST_SIZE}>
        <layout name="content" type="row" gap={GAP} justify="center" size={LIST_SIZE}>
          {ROOMS.map(room => (
            <Tile {...room} />
          ))}
        </layout>
      </mask>
    </scrollView>
    <node name="mecha" at={[(ROOMS.length * PITCH) / 2, 0]}>
      <button name="btn" size={POSTER_SIZE} dips={false} onClick={call(RoomItemScript, 'clickEnterMechaRoom')} />
      <Poster tone="navy" hero="mecha" title="机甲霸主" />
      <Marks freeDrawKey={GAME_TYPES.GAME_TYPE_MECHA} isLocked={false} />
    </node>
  </node>
);

/*
 * Reads the player's own room from the global data, checks typed room numbers, and passes
 * entering, sharing and asking on to the login, the SDK and the resource loader. It keeps no
 * state: the room lives in `GameUtil.globalDataInfo`, so `ownHouse` gives whatever stands there at
 * the moment of the call. `shareHouse` puts the text of `rangeText` both into the link and into
 * the message.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Label } from '@game/engine';

type House = NonNullable<typeof GameUtil.globalDataInfo.privateHouseInformation>;

/**
 * The largest signed 32-bit number, 2147483647.
 */
const LARGEST_ID = 2 ** 31 - 1;

export const ownHouse = (): House | null => GameUtil.globalDataInfo.privateHouseInformation;

/** "100,1000" as "100~1000", in display units. */
export const rangeText = (cannon: string): string =>
  cannon
    .split(',')
    .map(end => GameUtil.privateHouseCheckNumMultiple(end))
    .join('~');

/** The room number or game id in a typed text; nothing unless it is digits that a message can carry. */
export function idIn(text: string): number | undefined {
  // The pattern is tested first, because `Number` turns an empty text into 0, which would pass the
  // comparison. "888888" gives 888888; "12a" and "2147483648" give undefined.
  return /^\d+$/.test(text) && Number(text) <= LARGEST_ID ? Number(text) : undefined;
}

export function showTip(label: Label, text: string): void {
  label.string = text;
  label.node.active = true;
}

export function enterHouse(serverId: number): void {
  LoginManger.sendGameLgin(serverId, ConstantVals.GAME_TYPE_PRIVATE_HOUSE);
}

export function shareHouse({ roomNumber, cannon, remainTime }: House): void {
  const { dwUserID, szNickName } = GameUtil.userInfo;
  const range = rangeText(cannon);
  // Each value is encoded, so a nickname like "a&b" travels as "a%26b" and can't begin a parameter
  // of its own.
  const query = Object.entries({
    code: dwUserID,
    type: 4,
    roomid: roomNumber,
    name: szNickName,
    cannon: range,
    time: remainTime,
  })
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&');
  MySdk.ins.getThirdshare(
    `${GameUtil.getValForKey('WWWOSS')}/webimg2/imgmatch.png`,
    '',
    '求围观,捕鱼比赛又赢大奖了,你也可以,赶紧来参加吧!',
    `${GameUtil.getValForKey('WWWAPI')}/redPacketCode/privetaRoom.html?${query}`,
    `房号【${roomNumber}】,炮倍数【${range}倍】,时长【${remainTime}分钟 万人在线，真人捕鱼！百分百街机移植，真人对战，体验非一般的惊喜！`,
    0,
  );
}

/** Asks with two buttons, whose captions are pictures of the common stock. */
export function askWithCaptions(str: string, [ok, cancel]: [string, string], okCall: () => void): void {
  const plate = '/fish/common1/btn_common187x63';
  void ResourceLoadUtil.openCustomTipsTwo({
    str,
    okCall,
    okSp: plate,
    cannelSp: plate,
    okTxSp: `/fish/common2/${ok}`,
    cannelTxSp: `/fish/common2/${cancel}`,
  });
}

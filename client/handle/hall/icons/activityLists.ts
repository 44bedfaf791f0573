import { ActivityAtLeftTop, ActivityChilderList } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, type LoginServerSideIcon, type LoginServerSideIconsResp } from '@game/common/proto';

const SHOWN_IN_ROOM = [237, 247, 315, 321, 347, 348, 349, 350, 407, 450];

/** The record of an activity that isn't listed itself, though a child of it is. */
export const standInFor = (type: number): LoginServerSideIcon =>
  buildProto.LoginServerSideIcon.create({ id: -1, type, actGroup: -1 });

export const parentsIn = ({ icons }: LoginServerSideIconsResp): number[] => [
  ...new Set(icons.flatMap(({ type }) => ActivityChilderList[type]?.parent ?? [])),
];

/** Keeps one side's activities, from which the hall and the room build their icons. */
export function rememberActivities(list: LoginServerSideIconsResp): void {
  if (list.left) rememberLeft(list);
  else rememberRight(list);
  const state = GameUtil.globalDataInfo;
  // A type that is new to the session counts as not yet clicked.
  for (const { type } of list.icons) if (!state.getActClickInfo().has(type)) GameUtil.setActTypeClickInfo(type, false);
}

function rememberLeft(list: LoginServerSideIconsResp): void {
  const state = GameUtil.globalDataInfo;
  state.leftRightActResp.left = list;
  state.leftActShowInGame = list.icons.filter(({ type }) => SHOWN_IN_ROOM.includes(type) || ActivityAtLeftTop[type]);
  for (const { type, id } of list.icons) state.leftActTypeId.set(type, id);
}

/** An activity whose children are listed counts as running. */
function rememberRight(list: LoginServerSideIconsResp): void {
  GameUtil.globalDataInfo.leftRightActResp.right = list;
  GameUtil._activityIconList = [...list.icons];
  GameUtil._activityIconList.unshift(
    ...parentsIn(list)
      .filter(type => !GameUtil.getActIsOpen(type))
      .map(standInFor),
  );
}

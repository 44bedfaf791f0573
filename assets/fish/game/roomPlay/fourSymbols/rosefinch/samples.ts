/*
 * Lists the states in which the rose finch's views can be opened on their own, with the data they
 * need.
 */
import type { Sample, Samples } from '@game/assets/Sample';
import {
  RoseFinchConstanVals as Finch,
  RoseFinchSubContentIndex,
  RoseFinchTipsState,
} from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchConstanVals';
import { props } from '@game/common/props/roseFinch';
import { buildProto } from '@game/common/proto';

/**
 * Base for the samples that need the room running; others spread it and add a view.
 */
const inRoom: Sample = { scenario: 'roseFinch', scene: 'Game', room: 902 };
const materials = { mt1ItemId: props.GOD_BOMB.id, mt3ItemId: props.SOUL_PEARL.id, mt3Usercount: 25, mt3NeedCount: 10 };

/**
 * `data` is a function, so the message is built when the sample asks for it, not when this module
 * loads.
 */
export const samples: Samples = {
  finchRoom: inRoom,
  finchStorage: { ...inRoom, view: Finch.MainLayer, data: () => RoseFinchSubContentIndex.WeaponStorage },
  finchBombs: { loggedIn: true, view: Finch.BomTips, data: () => buildProto.ZhuQueWuKuResp.create(materials) },
  finchComing: { view: Finch.BossComing },
  finchLeaving: { view: Finch.BossStateChange, data: () => RoseFinchTipsState.WillLeave },
};

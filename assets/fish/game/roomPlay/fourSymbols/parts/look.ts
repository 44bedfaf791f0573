/*
 * Holds the pictures, names and colours common to both rooms.
 */
import { props } from '@game/common/props/fourSymbols';

export const MEDAL = `fish/bag/icon/${props.MEDAL.id}`;

/** The pictures that both rooms share. */
export const RES = 'fish/game/roomPlay/fourSymbols/res/';

/**
 * The keys also form node names, picture names and handler method names, so renaming one reaches
 * far beyond this table.
 */
export const ROOMS = {
  AzureDragon: { title: '青龙闹海', promise: '擒龙王 开宝箱', tone: 'teal', light: '#7affe0' },
  RoseFinch: { title: '天命玄鸟', promise: '集火羽 炼神雷', tone: 'red', light: '#ffb04a' },
} as const;

export type RoomName = keyof typeof ROOMS;

export const DOOR_SIZE = [360, 410] as const;

import { GameUtil } from '@game/client/util/GameUtil';
import { TaskStatus } from '@game/common/data/activity305';
import { ROOM_KINDS } from '@game/common/data/rooms';

export const isUnderWay = ({ status }: { status: number }): boolean => status < TaskStatus.OPEN;
export const isOver = ({ status }: { status: number }): boolean => status >= TaskStatus.DONE;

/** How the names of the rooms' flags end. */
const FLAGS = ['xsf', 'bpf', 'qpf', 'wpf'];
const ROOMS = ROOM_KINDS.map(({ name, multiples: [lowest] }, index) => ({ name, lowest, flag: FLAGS[index] }));

/** A room by its lowest multiple; for any other number, the highest room. */
export const roomOf = (limitRoomType: number) =>
  ROOMS.find(({ lowest }) => lowest === limitRoomType) ?? ROOMS[ROOMS.length - 1];

/** A rich text would take the sign for the begin of a tag. */
export const descriptionText = (text: string): string => GameUtil.onGetRichText(text.replace('<=', '&lt;='));

declare module '@game/engine' {
  interface GlobalEvents {
    TESTTREASURELEFTBTNEVENT: [task: { taskID: number; gameRoomName: string }];
    TESTTREASURETASKITEMEVENT: [choice: { optID: number; taskID: number; taskItemID: number }];
  }
}

import { GameUtil } from '@game/client/util/GameUtil';
import { TaskStatus } from '@game/common/data/activity305';

export const isUnderWay = ({ status }: { status: number }): boolean => status < TaskStatus.OPEN;
export const isOver = ({ status }: { status: number }): boolean => status >= TaskStatus.DONE;

/** By the room's least multiple: the end of its flag's name, and the room's name. */
const ROOMS: Partial<Record<number, { flag: string; name: string }>> = {
  10: { flag: 'xsf', name: '新手房' },
  100: { flag: 'bpf', name: '百炮房' },
  1000: { flag: 'qpf', name: '千炮房' },
};
const HIGHEST_ROOM = { flag: 'wpf', name: '万炮房' };

export const roomOf = (limitRoomType: number) => ROOMS[limitRoomType] ?? HIGHEST_ROOM;

/** A rich text would take the sign for the begin of a tag. */
export const descriptionText = (text: string): string => GameUtil.onGetRichText(text.replace('<=', '&lt;='));

declare module '@game/engine' {
  interface GlobalEvents {
    TESTTREASURELEFTBTNEVENT: [task: { taskID: number; gameRoomName: string }];
    TESTTREASURETASKITEMEVENT: [choice: { optID: number; taskID: number; taskItemID: number }];
  }
}

import { typed, viewsIn } from '@game/client/util/views/viewsIn';

export const Activity428Config = {
  ACTIVITY_CODE: 428,
  ViewConfig: viewsIn('fish/activity/428', {
    RULE: typed<{ str: string }>({ name: 'ACTIVITY_428_RULE', file: 'rule' }),
    /** Its data is the event's time text, if the opener has it. */
    TASK: typed<string | undefined>({ name: 'ACTIVITY_428_TASK', file: 'task' }),
    EXCHANGE: { name: 'ACTIVITY_428_EXCHANGE', file: 'exchange' },
    BATTLEPASS: { name: 'ACTIVITY_428_BATTLEPASS', file: 'battlePass' },
    RANK: { name: 'ACTIVITY_428_RANK', file: 'rank' },
    SIGN: { name: 'ACTIVITY_428_SIGN', file: 'sign' },
    LOTTERY: { name: 'ACTIVITY_428_LOTTERY', file: 'lottery' },
    GIFT: { name: 'ACTIVITY_428_GIFT', file: 'gift' },
  }),
} as const;

/** The red points of the hub's buttons, in the order of the main page's flags. */
export const Activity428RedType = Array.from({ length: 7 }, (_, index) => `ACT_428:rp${index}`);

/** A page that opens another one stays for this moment, until that has come. */
export const PAGE_CHANGE_SECONDS = 0.1;

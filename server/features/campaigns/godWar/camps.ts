import { CAMP_ROOM } from '@game/common/data/godWar';
import { FIGURE_SPECIES } from '@game/common/fish/figures';
import { props } from '@game/common/props/godWar';
import type { Player } from '../../../accounts/Player';
import type { Profile } from '../../../company/Profile';
import type { Kit } from '../../../feature';
import { type RoomRules, turnedAway } from '../../../room/RoomRules';
import type { Seat } from '../../../room/Seat';
import { CASTS } from '../../../room/Stock';

/** One of the two sides of the god war. */
export interface Camp {
  /** The number that `GodWarCampEnum` gives the camp. */
  readonly number: number;
  readonly about: string;
  readonly weapon: { id: number };
  readonly shield: { id: number };
  readonly room: RoomRules;
  /** Made-up players stay in one camp for ever. */
  isMember(profile: Profile): boolean;
}

const nameOf = (kind: number) => FIGURE_SPECIES.find(species => species.kind === kind)?.name;

const PLANS = [
  { name: '诸神之战-奥丁', hall: '英灵神殿', weapon: props.YHZQ, shield: props.HBZY, gods: [149, 150], chief: 153 },
  { name: '诸神之战-宙斯', hall: '宙斯神宫', weapon: props.SWQZ, shield: props.ZSZD, gods: [151, 152], chief: 154 },
];

const FIRST_SERVER_ID = 1101;

/** Opens a room for each camp, which only its own players enter. A player is drawn into a camp once and for all. */
export function openCamps({ world, state, when }: Kit) {
  const choiceOf = state(() => ({ camp: 0 }), { key: 'camp' });

  const camps = PLANS.map(({ name, hall, gods, chief, ...arms }, index): Camp => {
    const number = index + 1;
    const isMember = ({ userId }: Profile) => userId % PLANS.length === index;
    return {
      ...arms,
      number,
      isMember,
      about: `${hall}：${gods.map(nameOf).join('、')}常驻，${nameOf(chief)}亲自降临`,
      room: {
        ...CAMP_ROOM,
        name,
        serverId: FIRST_SERVER_ID + index,
        waves: { casts: [...CASTS, { weight: 6, least: 1, most: 2, kinds: gods }], bosses: [chief] },
        companion: () => world.dice.pick(world.company.all.filter(isMember)),
        admit(player) {
          if (choiceOf(player).camp !== number) throw turnedAway('只能进入已方阵营渔场');
        },
      },
    };
  });
  for (const { room } of camps) world.rooms.open(room);
  when('describeLogin', (description, player) => (description.camp = choiceOf(player).camp));

  const campAt = ({ room }: Seat): Camp | undefined => camps.find(camp => camp.room === room.kind);
  const seatsIn = (...of: Camp[]): Seat[] => of.flatMap(camp => world.rooms.seatsIn(camp.room));

  /** Has made-up players act at such intervals, while somebody sits in a camp's room. */
  function whileWatched(seconds: readonly [least: number, most: number], act: () => void): void {
    let isPlanned = false;
    function plan(): void {
      if (isPlanned || world.options.robots === false) return;
      isPlanned = true;
      world.timers.after(1000 * world.dice.between(...seconds), () => {
        isPlanned = false;
        if (seatsIn(...camps).length === 0) return;
        act();
        plan();
      });
    }
    when('enterRoom', seat => campAt(seat) && plan());
  }

  return {
    camps,
    choiceOf,
    /** The camp that the player has joined. */
    campOf: (player: Player): Camp | undefined => camps[choiceOf(player).camp - 1],
    /** The camp that owns the seat's room. A robot in the room belongs to it, too. */
    campAt,
    enemyOf: ({ number }: Camp): Camp => camps[camps.length - number],
    seatsIn,
    whileWatched,
  };
}

export type Camps = ReturnType<typeof openCamps>;

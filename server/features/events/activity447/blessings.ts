/*
 * Runs a seven-day sign-in in which the player picks one of five blessings, and shows other
 * players' names with random blessings. The sign-in family keeps the progress, and the blessing is
 * checked but not stored.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { EventKit } from '../../../families/event';
import { diamonds, lamps, silverMissiles } from '../../../families/goods';
import { signIn } from '../../../families/signIn';
import { Refusal } from '../../../feature';
import type { Play } from './Play';
import { PLAY_PROPS } from './plays';

const food = amountOf(props.FOOD.id);

/** The blessings are so short that they don't run into one another on the screen. */
const BLESSINGS = ['龙年大吉', '金龙献瑞', '龙马精神', '鱼跃龙门', '龙腾四海'].map((desc, index) => ({
  id: index + 1,
  desc,
}));
const GREETERS = 12;

/** A sign-in. With each day, the player sends a blessing across everybody's screen. */
export function blessings(kit: EventKit): Play {
  const { company } = kit.world;
  // Day and play are paired by index: day 1 gives five of the first prop in PLAY_PROPS beside its
  // own award. The list therefore needs a prop for each of the seven days.
  const calendar = signIn(kit, {
    days: [food(5), diamonds(20), food(8), lamps(5), food(10), silverMissiles(1), food(15)].map((award, index) => [
      award,
      { id: PLAY_PROPS[index], count: 5 },
    ]),
  });

  kit.page(CmdCode.DRAGON_SIGN_PAGE, buildProto.DragonNewYearSignPageRes, player => {
    const dice = company.dice('447.blessings');
    const others = company.some('447.blessings', GREETERS);
    // In `playerBless`, `desc` carries a nickname and `id` points into `blessCfg`, where `desc` is
    // the blessing's text.
    return {
      page: { signInfo: calendar.rows(player) },
      playerBless: others.map(({ nickname }) => ({ id: dice.pick(BLESSINGS).id, desc: nickname })),
      blessCfg: BLESSINGS,
    };
  });
  return {
    isDue: calendar.isDue,
    turns: {
      [Option.SIGN](player, blessing) {
        // Checked before signing, so a wrong choice doesn't use up the day.
        if (!BLESSINGS.some(({ id }) => id === blessing)) throw new Refusal('请选择祝福语');
        return calendar.sign(player);
      },
    },
  };
}

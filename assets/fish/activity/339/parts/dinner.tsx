/*
 * Lays out the New Year's Eve dinner: the lanterns of the past days above, elders and seats around
 * a table, and the evening's gains below. Seats and red packets share one click method on
 * Activity_339Main and are told apart by a button number. DINNER_NODES lists the names of the
 * nodes for that component and is generated from the same arrays as the nodes.
 */
import { BACKDROP_SIZE, Digits, Icon, LEFT, Outlined, Rich, Toast } from '@game/assets/theme';
import { Activity_339Main } from '@game/client/handle/layerScript/Activity/339/Activity_339Main';
import { LatePicture } from '@game/client/res/LatePicture';
import { call, type Pair } from '@game/engine';
import { Helper } from './chores';
import { DAYS, look } from './look';

/**
 * The last entry of DAYS is the dinner itself, so it gets no lantern. The seven others hang from
 * -450 to 450, 150 apart.
 */
const EVENINGS = DAYS.slice(0, -1);
/**
 * Positions from left to right; the index names both the seat and its guest. The gap in the middle
 * is for the elders at -85 and 85.
 */
const SEATS = [-440, -235, 235, 440];
/**
 * Chairs stand at this height, and elders and guests are placed relative to it.
 */
const SEAT_Y = -50;
/** The buttons of the red packets follow those of the seats. */
const FIRST_PACKET = 11;

/**
 * Button numbers go out as strings. Seats 0 to 3 send 1 to 4 and packets 0 to 6 send 11 to 17, so
 * the two ranges do not meet.
 */
const claim = (button: number) => call(Activity_339Main, 'onClickChuXiCf', `${button}`);

/**
 * The background is named with its parent, which tells it from the bg that Scene draws. The order
 * of the three button pictures matters, because they are handed over without names: not open,
 * opened, packet.
 */
export const DINNER_NODES = {
  p_chuXiNode: 'dinner',
  p_chuXiBg: 'dinner/bg',
  p_chuXidlNodeAry: EVENINGS.map((_, day) => `evening${day}`),
  p_chuXibtnSpf: [`${look}/notOpen`, `${look}/opened`, `${look}/packet`],
  p_chuXiScore: 'total',
  p_chuXiTime: 'timeLeft',
  p_chuxiBtn: SEATS.map((_, seat) => `seat${seat}`),
  p_chuXiRenNodeAry: SEATS.map((_, seat) => `guest${seat}`),
  p_chuxiGetScoreLb: 'gain',
};

/** One of the days' lanterns, on its string. A red packet hangs in it once the day's chore was done. */
const Evening = ({ day, at }: { day: number; at: Pair }) => (
  <node name={`evening${day}`} at={at}>
    <node name={`xian_${day}`}>
      <sprite name={`denglong_${day}`} spriteFrame={`${look}/dark`} scale={0.62}>
        <Outlined text={EVENINGS[day][0]} fontSize={32} at={[0, 2]} />
        <Outlined name="label" active={false} at={[0, -90]} />
        <button
          name="btn"
          spriteFrame={`${look}/packet`}
          at={[0, -64]}
          active={false}
          onClick={claim(FIRST_PACKET + day)}
        />
      </sprite>
    </node>
  </node>
);

/**
 * Starts hidden, as do the guests, each of whom has the same x as a chair. The table comes after
 * elders, chairs and guests so that it stands in front of them.
 */
export const Dinner = () => (
  <node name="dinner" active={false}>
    <sprite name="bg" size={BACKDROP_SIZE} />
    {EVENINGS.map((_, day) => (
      <Evening day={day} at={[day * 150 - 450, 152]} />
    ))}
    {[0, 1].map(elder => (
      <Helper at={[elder * 170 - 85, SEAT_Y - 100]} scale={0.86}>
        <LatePicture path={`${look}/elder${elder}`} />
      </Helper>
    ))}
    {SEATS.map((x, seat) => (
      <>
        <button name={`seat${seat}`} spriteFrame={`${look}/chair`} at={[x, SEAT_Y]} onClick={claim(seat + 1)}>
          <Outlined text="入座" fontSize={24} at={[0, 92]} />
        </button>
        <node name={`guest${seat}`} active={false}>
          <Helper picture={`${look}/look/figure`} at={[x, SEAT_Y - 130]} scale={0.86} />
        </node>
      </>
    ))}
    <sprite name="table" at={[0, -196]}>
      <LatePicture path={`${look}/table`} />
    </sprite>
    <Toast size={[360, 52]} at={[-200, -284]}>
      <Icon picture="theme/coin" side={46} at={[-150, 0]} />
      <Outlined text="今夜收获" fontSize={22} anchor={LEFT} at={[-120, 0]} />
      <Digits name="total" tone="gold" fontSize={28} anchor={LEFT} at={[-20, 0]} />
    </Toast>
    <Toast size={[270, 52]} at={[190, -284]}>
      <Rich name="timeLeft" fontSize={24} />
    </Toast>
    <node name="gains" at={[-160, -440]}>
      <Digits name="gain" text="" tone="gold" fontSize={40} at={[0, 197]} />
    </node>
  </node>
);

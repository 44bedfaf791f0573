/*
 * Builds the activity's main view: a hub with a lantern for each entry of DAYS, the dinner, and an
 * empty container for the pages. Activity_339Main receives node names, page prefabs and lists of
 * pictures, and the clicks on lanterns, rule and ranking go back to its methods. The lists are
 * positional, so their order matters as much as their content.
 */
import { BACKDROP_SIZE, IconButton, Outlined } from '@game/assets/theme';
import { Activity_339Main } from '@game/client/handle/layerScript/Activity/339/Activity_339Main';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call, type Pair } from '@game/engine';
import { Figure, HubHead, HubTime } from '../../kit/parts/frames';
import { dayPages } from '../parts/dayPage';
import { Dinner, DINNER_NODES } from '../parts/dinner';
import { DAYS, look } from '../parts/look';
import { winePage } from '../parts/winePage';

/**
 * The wine page comes last. The titles are made from this list by index, with one more title after
 * them, so a new page also needs a picture under title with its number.
 */
const PAGES = [...dayPages, winePage];

/**
 * The name must match the one built for p_dlNodeAry. The two sprites wwc and btn share one spot
 * and start hidden, as does the label.
 */
const Lantern = ({ day, at }: { day: number; at: Pair }) => (
  <button name={`lantern${day}`} size={[180, 190]} at={at} onClick={call(Activity_339Main, 'onClickDlBtn', `${day}`)}>
    <sprite name="denglong" spriteFrame={`${look}/dark`} scale={1.1} />
    <Outlined text={DAYS[day][0]} fontSize={26} color="#ffe680" at={[0, 22]} />
    <Outlined text={DAYS[day][1]} fontSize={28} at={[0, -10]} />
    <sprite name="wwc" spriteFrame={`${look}/notOpen`} at={[0, -86]} active={false} />
    <Outlined name="label" fontSize={20} at={[0, -120]} active={false} />
    <sprite name="btn" spriteFrame={`${look}/open`} at={[0, -86]} active={false} />
  </button>
);

/**
 * Lanterns stand four to a row, 230 apart: day 5 gets x 1 * 230 - 345 = -115 and y -138. There are
 * only two rows, so a ninth lantern would land on the fifth.
 */
export default (
  <node name="339MainView">
    <DestroyUnLockPopViewList />
    <Activity_339Main
      subContentContainer="pages"
      subContentPrefabs={PAGES}
      p_dlNodeAry={DAYS.map((_, day) => `lantern${day}`)}
      p_dlSpf={[`${look}/lit`, `${look}/dark`]}
      p_btnSpf={[`${look}/notOpen`, `${look}/open`, `${look}/due`]}
      p_titleSpf={[...PAGES.map((_, page) => `${look}/title/${page}`), `${look}/look/title`]}
      p_titleSp="title"
      p_rankNode="ranking"
      p_time="actTime"
      p_mainNode="main"
      p_blockNode="block"
      {...DINNER_NODES}
    />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <node name="main">
        {DAYS.map((_, day) => (
          <Lantern day={day} at={[(day % 4) * 230 - 345, day < 4 ? 104 : -138]} />
        ))}
        <Figure look={look} at={[480, -160]} scale={0.62} />
      </node>
      <Dinner />
      <node name="pages" active={false} />
      <HubHead look={look} onRule={call(Activity_339Main, 'onClickRule')} />
      <HubTime />
      <IconButton
        name="ranking"
        icon={`${look}/ranking`}
        text="排行榜"
        side={70}
        fontSize={20}
        at={[510, 176]}
        onClick={call(Activity_339Main, 'onClickRank')}
      />
    </blocker>
    <blocker name="block" size={BACKDROP_SIZE} active={false} />
  </node>
);

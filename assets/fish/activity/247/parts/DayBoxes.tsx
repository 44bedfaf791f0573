/*
 * Provides the row of seven day boxes and the picture path used across activity 247. A
 * CheckBoxList refers to the boxes by node name, and each box passes its click to its own
 * CheckBoxItem. Pictures and captions are listed in the same order of status: day with blue, today
 * with gold, laterDay with grey.
 */
import { Caption, Icon, RedDot } from '@game/assets/theme';
import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import { CheckBoxList } from '@game/client/util/Components/choice/CheckBoxList';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { call, type HandlerCall, type NodeProps } from '@game/engine';

/**
 * A prefix for picture names; it must equal the path under which art.ts registers them.
 */
export const look = 'fish/activity/247';

/**
 * Each number supplies a box's name, title, tick path, dot key and place. Day 4 sits in the
 * middle: day 1 is at -312 and day 7 at 312. Steps of 104 leave a gap of 6 between plates 98 wide.
 */
const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** By a box's status. */
const TONES = ['blue', 'gold', 'grey'] as const;

/** A `CheckBoxList` of the seven days. The key of a day's red dot is `dotPrefix` and its number. */
export const DayBoxes = ({
  dotPrefix,
  onChoose,
  ...props
}: NodeProps & { dotPrefix: string; onChoose: HandlerCall }) => (
  <node name="days" {...props}>
    <CheckBoxList
      item_list={DAYS.map(day => `day${day}`)}
      item_titles={DAYS.map(day => `第${day}天`)}
      spr_gone_list={DAYS.map(day => `day${day}/gone`)}
      default_disabled
      click_event={onChoose}
    />
    {DAYS.map(day => (
      <button
        name={`day${day}`}
        spriteFrame={`${look}/day`}
        at={[(day - 4) * 104, 0]}
        onClick={call(CheckBoxItem, 'clickEvent')}
      >
        <CheckBoxItem
          spr_item="."
          spr_frame_arr={['day', 'today', 'laterDay'].map(name => `${look}/${name}`)}
          lb_arr={TONES}
        />
        {TONES.map(tone => (
          <Caption name={tone} tone={tone} fontSize={24} at={[0, 2]} />
        ))}
        <Icon name="gone" picture="theme/tick" side={34} at={[38, -14]} active={false} />
        <RedDot name={`${dotPrefix}${day}`} at={[40, 20]}>
          <RedPointScript />
        </RedDot>
      </button>
    ))}
  </node>
);

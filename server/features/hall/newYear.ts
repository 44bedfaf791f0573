import { dateOf, dateTimeText, startOfDay } from '@game/common/days';
import { feature } from '../../feature';

const MOON_DATE = new Intl.DateTimeFormat('en-u-ca-chinese', {
  month: 'numeric',
  day: 'numeric',
  timeZone: 'Asia/Shanghai',
});

/** Whether the day lies in the week around the first of January, or in the spring festival up to its lanterns. */
function isFestive(day: number): boolean {
  const { month, date } = dateOf(day);
  const [moon, moonDay] = MOON_DATE.format(startOfDay(day)).split('/').map(Number);
  return (
    (month === 12 && date >= 28) ||
    (month === 1 && date <= 3) ||
    (moon === 12 && moonDay >= 23) ||
    (moon === 1 && moonDay <= 15)
  );
}

/** The new-year dress of login, loading screen, hall and music. Clients without a period put it off for good. */
export const newYear = feature('newYear', ({ when, world }) => {
  when('configure', config => {
    const today = world.today();
    if (!isFestive(today)) return;
    let end = today + 1;
    while (isFestive(end)) end++;
    const [startTime, endTime] = [today, end].map(day => dateTimeText(startOfDay(day)));
    config.NEWYEARSKINSWITCHNAME = { startTime, endTime, channel: '' };
  });
});

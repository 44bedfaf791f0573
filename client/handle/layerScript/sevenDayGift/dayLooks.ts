/** A card's picture, and the colours of its day's outline, its counts' outline and its names. */
export interface DayLook {
  picture: string;
  day: string;
  count: string;
  name: string;
}

const FOLDER = '/fish/xinshoulibao/';
const PLAIN: DayLook = { picture: `${FOLDER}purple`, day: '#9646b7', count: '#5c008c', name: '#803cab' };
const FINER: Record<number, DayLook | undefined> = {
  2: { picture: `${FOLDER}yellow`, day: '#c25200', count: '#8c3200', name: '#854800' },
  3: { picture: `${FOLDER}red`, day: '#c42919', count: '#8c0000', name: '#8b0606' },
};

export const lookOfLevel = (awardLevel: number): DayLook => FINER[awardLevel] ?? PLAIN;

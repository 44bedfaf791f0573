import { Title, Toast } from '@game/assets/theme';

const CHARACTERS = [...'正在抽奖中'];
const STEP = 30;

export const RAFFLE_CHARACTERS = CHARACTERS.map((_, i) => `raffle${i}`);

/** Under the other seat while its player draws from the prize pool. */
export const RaffleTip = () => (
  <Toast name="prizePoolTip" at={[568, 470]} size={[STEP * CHARACTERS.length + 50, 52]} active={false}>
    {CHARACTERS.map((text, i) => (
      <Title name={RAFFLE_CHARACTERS[i]} text={text} fontSize={26} at={[STEP * (i - (CHARACTERS.length - 1) / 2), 0]} />
    ))}
  </Toast>
);

import { lettering, under } from '@game/assets/art';
import { WINGS } from '@game/common/data/wings';

const standing = (text: string) => lettering(text, 28, { fill: '#8a4a10', edge: '#fff3c0' });
const wingName = (wing: number) =>
  lettering(WINGS.find(({ kind }) => kind === wing)?.name ?? '', 32, { tone: 'gold', shadow: 3 });

export default under('/fish/Season/', {
  // What a player reads who is in a grade but not listed, or already above it.
  'public/standing1': standing('未进入奖励名次，继续加油'),
  'public/standing2': standing('您已超越该段位'),
  // The wings that the exchange shop shows.
  'season_1006/wingName': wingName(22),
  'season_6/image/wingName': wingName(29),
});

import { Icon, Text } from '@game/assets/theme';

export const MEDALS = ['theme/rank-1', 'theme/rank-2', 'theme/rank-3'];

/** A row's place, as a number or under its medal. */
export const Place = ({ x }: { x: number }) => (
  <>
    <Text name="rankLabel" fontSize={24} size={[70, 32]} at={[x, 0]} />
    <Icon name="rankSp" side={50} at={[x, 0]} active={false} />
  </>
);

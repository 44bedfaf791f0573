import { BACKDROP_SIZE, IconButton, SquareButton } from '@game/assets/theme';
import { HallPrefabButtons } from '@game/client/handle/hall/screen/HallPrefabButtons';
import { call, type MethodName, type Pair, type TagProps } from '@game/engine';

export const click = (method: MethodName<HallPrefabButtons>) => call(HallPrefabButtons, method);

export const pictureOf = (name: string) => `fish/room/btn/${name}`;

type FeatureButtonProps = TagProps<'button'> & {
  name: string;
  text: string;
  icon?: string;
  side?: number;
  fontSize?: number;
};

/** Shows the picture that bears its name, unless it names another. */
export const FeatureButton = ({ name, icon = name, side = 52, ...props }: FeatureButtonProps) => (
  <IconButton name={name} icon={pictureOf(icon)} side={side} {...props} />
);

export const TOP_Y = 288;

/** On a tablet the shade behind a row of buttons goes on past the stage's edge and fades away there. */
export const ShadeBeyond = (props: TagProps<'sprite'>) => (
  <sprite name="beyond" spriteFrame="theme/white" size={[BACKDROP_SIZE[0], 80]} {...props} />
);

export const TOP_BUTTON = { side: 50, gap: 4 };

export const TopButton = ({ name, ...props }: Omit<FeatureButtonProps, 'text' | 'icon' | 'fontSize'>) => (
  <SquareButton name={name} icon={pictureOf(name)} side={TOP_BUTTON.side} {...props} />
);

/** The names of a row's anchors. */
export const slotsOf = (row: string, places: readonly Pair[]) => places.map((_, slot) => `${row}Slot${slot}`);

export const Slots = ({ row, places }: { row: string; places: readonly Pair[] }) => (
  <>
    {slotsOf(row, places).map((name, slot) => (
      <node name={name} at={places[slot]} />
    ))}
  </>
);

import { Badge, Digits, Icon } from '@game/assets/theme';
import { TEXTURES } from '@game/client/handle/Game/roomPlay/bossPlay/HongFuConstanVals';
import { SelectOption } from '@game/client/util/Components/tabs/SelectOption';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair, type TagProps } from '@game/engine';
import { look } from './look';

/** A card with its number, `height` high and four times as wide. */
export const FortuneCard = ({ height = 80, at }: { height?: number; at?: Pair }) => (
  <sprite name="card" spriteFrame={`${TEXTURES}/card`} size={[4 * height, height]} at={at}>
    <Icon picture={`${TEXTURES}/fk`} side={0.8 * height} at={[-1.5 * height, 2]} />
    <Digits name="score" tone="gold" fontSize={height / 2} size={[2.8 * height, 0.7 * height]} at={[0.4 * height, 2]} />
    <Badge name="newIcon" text="新" at={[2 * height - 16, height / 2 - 14]} active={false} />
  </sprite>
);

/** The paths of the tabs in the `OptionTabs` of that name. */
export const optionsOf = (name: string, texts: readonly string[]) => texts.map((_, index) => `${name}/${name}${index}`);

/** A `TagList` whose tabs are `SelectOption`s. */
export const OptionTabs = ({
  name,
  texts,
  tabSize,
  ...props
}: TagProps<'layout'> & { name: string; texts: readonly string[]; tabSize: Pair }) => (
  <layout name={name} gap={8} {...props}>
    <TagList />
    {texts.map((text, index) => (
      <button name={`${name}${index}`} size={tabSize} autoGrey={false} onClick={call(TagList, 'clickTag')}>
        <SelectOption
          selectSp="theme/button-gold"
          unselectSp={`${look}/look/band`}
          selectTitle={`${TEXTURES}/chosenTab/${text}`}
          unselectTitle={`${TEXTURES}/tab/${text}`}
        />
        <sprite name="icon" size={tabSize} />
        <sprite name="title" at={[0, 2]} />
      </button>
    ))}
  </layout>
);

/*
 * Builds the controls with which a player picks an option, sets a count or presses a button that
 * has several states. The markup here only lays out plates, labels and signs; the client component
 * mounted inside each control does the work. Those components get node names or paths as props,
 * and clicks and slides reach their methods through `call`. A node's name and the prop that
 * mentions it must therefore change together.
 */
import {
  type ButtonProps,
  buttonSizes,
  colors,
  grown,
  Icon,
  LEFT,
  Outlined,
  SignButton,
  SliderBar,
  Text,
  tones,
  typeSizes,
} from '@game/assets/theme';
import { SLIDE_DOWN, SLIDE_UP, SlidePlus } from '@game/client/util/Components/buttons/SlidePlus';
import { StateBtn } from '@game/client/util/Components/buttons/StateBtn';
import { CheckBoxItem } from '@game/client/util/Components/choice/CheckBoxItem';
import { CheckBoxList, CheckBoxLoadType } from '@game/client/util/Components/choice/CheckBoxList';
import { RadioButton } from '@game/client/util/Components/choice/RadioButton';
import { call, type HandlerCall, type Pair, type TagProps } from '@game/engine';

/**
 * `chosen` is an index into `texts`, counted from 0, so without it the first text is the chosen
 * one.
 */
type ChoiceProps = TagProps<'layout'> & { texts: readonly string[]; chosen?: number; onChoose?: HandlerCall };

/** A `RadioButton` over the plates "option0" …. `onChoose` runs after the choice is made. */
export function RadioGroup({
  texts,
  chosen = 0,
  optionSize = [120, 52],
  onChoose,
  children,
  ...props
}: ChoiceProps & { optionSize?: Pair }) {
  // Names come from the index, not the text, so equal texts still get nodes of their own. Two
  // texts give "option0" and "option1", with labels at "option0/label" and "option1/label".
  const names = texts.map((_, index) => `option${index}`);
  return (
    <layout name="radio" gap={8} {...props}>
      <RadioButton
        target={names}
        labels={names.map(name => `${name}/label`)}
        showNodeId={String(chosen)}
        sprite="widgets/chip"
        checkedSprite="widgets/chip-chosen"
        Color={colors.faded}
        checkedColor={tones.gold.ink}
      />
      {texts.map((text, index) => (
        <button
          name={names[index]}
          spriteFrame="widgets/chip"
          size={optionSize}
          clickEvents={[call(RadioButton, 'onClicked'), ...(onChoose ? [onChoose] : [])]}
        >
          <Text name="label" text={text} size={grown(optionSize, -8)} />
        </button>
      ))}
      {children}
    </layout>
  );
}

/**
 * Height of a choice's row and the width set aside for its box; the anchor and the titles' offsets
 * are derived from it.
 */
const BOX_SIDE = 40;

/** A `CheckBoxItem` with a title for each of its three states. */
function ChoiceBox({ width }: { width: number }) {
  // The keys serve both as `lb_arr` and as the names of the title nodes. Their order, normal,
  // checked, disabled, matches that of the pictures in `spr_frame_arr`, so keep the two in step.
  const inks = { normal: colors.ink, checked: colors.good, disabled: tones.grey.bottom };
  // The anchor puts the origin at the centre of the box instead of the middle of the row. At a
  // width of 140 it is 20 / 140, so the left edge lies at -20 and the right one at 120; a title
  // starts at 28 and is 92 wide, which ends it exactly at 120.
  return (
    <button size={[width, BOX_SIDE]} anchor={[BOX_SIDE / 2 / width, 0.5]} onClick={call(CheckBoxItem, 'clickEvent')}>
      <CheckBoxItem
        spr_item="box"
        spr_frame_arr={['theme/radio', 'widgets/radio-checked', 'widgets/radio-disabled']}
        lb_arr={Object.keys(inks)}
      />
      <sprite name="box" spriteFrame="theme/radio" />
      {Object.entries(inks).map(([name, color]) => (
        <Text name={name} color={color} anchor={LEFT} at={[BOX_SIDE / 2 + 8, 0]} size={[width - BOX_SIDE - 8, 32]} />
      ))}
    </button>
  );
}

/** A `CheckBoxList` that makes a box for each text. `onChoose` gets (event, index). */
export const ChoiceList = ({
  texts,
  chosen = 0,
  boxWidth = 140,
  disabled = false,
  onChoose,
  children,
  ...props
}: ChoiceProps & { boxWidth?: number; disabled?: boolean }) => (
  <layout name="choices" gap={8} {...props}>
    <CheckBoxList
      load_type={CheckBoxLoadType.Dynamic}
      item_prefab={<ChoiceBox width={boxWidth} />}
      item_count={texts.length}
      item_titles={texts}
      default_index={chosen}
      default_disabled={disabled}
      click_event={onChoose}
    />
    {children}
  </layout>
);

/** A `SlidePlus` between "minus" and "plus", with its "value" above. */
export function CountSlider({
  max = 1,
  width = 280,
  dark,
  children,
  ...props
}: TagProps<'node'> & { max?: number; width?: number; dark?: boolean }) {
  const Ink = dark ? Outlined : Text;
  // Distance of each sign from the centre: 192 for a width of 280, so a sign 56 wide begins 24
  // beyond the bar's end at 140.
  const reach = width / 2 + 52;
  // Both signs share one handler, and the direction passed along is all that tells them apart.
  const step = (direction: string) => call(SlidePlus, 'clickBtnCbAddOne', direction);
  return (
    <node name="countSlider" {...props}>
      <SlidePlus slider="slider" disProgress="value" maxValue={max} />
      <SliderBar size={[width, 20]} dark={dark} onSlide={call(SlidePlus, 'clickSlideCb1')} />
      <SignButton sign="minus" side={56} at={[-reach, 0]} onClick={step(SLIDE_DOWN)} />
      <SignButton sign="plus" side={56} at={[reach, 0]} onClick={step(SLIDE_UP)} />
      <Ink name="value" text="0" fontSize={typeSizes.heading} at={[0, 38]} />
      {children}
    </node>
  );
}

/** A `StateBtn`: the plate is the button's own sprite; "icon" and "content" lie side by side on it. */
export const StateButton = ({ size = buttonSizes.medium, children, ...props }: ButtonProps) => (
  <button name="stateBtn" spriteFrame="theme/button-go" size={grown(size, 4)} {...props}>
    <StateBtn btnBg="." />
    <layout gap={5} at={[0, 3]}>
      <Icon side={size[1] * 0.56} active={false} />
      <Outlined name="content" fontSize={Math.round(size[1] * 0.45)} />
    </layout>
    {children}
  </button>
);

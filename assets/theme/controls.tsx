/*
 * Builds the form controls from engine tags: toggles, a text field, a progress bar and a slider.
 * Defaults stand before the spread props, so a caller's value replaces them. The bar and the
 * slider both take their pictures from `trackOf`, which keeps their tones and dark variants alike.
 */
import type { TagProps } from '@game/engine';
import { LEFT, Outlined, Text } from './text';
import { colors, typeSizes, type ToneName } from './tokens';

const BOX_SIZE = 40;

type CheckBoxProps = TagProps<'toggle'> & { text?: string; round?: boolean; dark?: boolean };

/** The box lies at its place and its "label" to the right; a touch on either counts. `round` is for one of several. */
export function CheckBox({ text = '', round, dark, children, ...props }: CheckBoxProps) {
  // An estimate of one body size per character, not a measurement. The anchor `20 / width` puts
  // the node's origin on the box's centre however long the text is: at a body size of 24, four
  // characters give 136 and an anchor of about 0.147.
  const width = BOX_SIZE + text.length * typeSizes.body;
  const Ink = dark ? Outlined : Text;
  return (
    <toggle name="toggle" size={[width, BOX_SIZE]} anchor={[BOX_SIZE / 2 / width, 0.5]} dips={false} {...props}>
      <sprite name="box" spriteFrame={round ? 'theme/radio' : 'theme/box'} />
      <sprite name="checkmark" spriteFrame={round ? 'theme/bead' : 'theme/tick'} />
      <Ink name="label" text={text} anchor={LEFT} at={[BOX_SIZE / 2 + 8, 0]} />
      {children}
    </toggle>
  );
}

export const Switch = (props: TagProps<'toggle'>) => (
  <toggle name="switch" spriteFrame="theme/switch-off" checkFrame="theme/switch-on" {...props} />
);

export const TextField = (props: TagProps<'editBox'>) => (
  <editBox
    name="field"
    spriteFrame="theme/field"
    size={[320, 52]}
    font="font/body"
    textColor={colors.ink}
    placeholderColor={colors.faded}
    {...(props.multiline && { padding: 14 })}
    {...props}
  />
);

interface TrackProps {
  tone?: ToneName;
  /** For a dark surface. */
  dark?: boolean;
}

/**
 * Callers take `tone` and `dark` out of their props and hand them over here, so neither reaches
 * the engine tag.
 */
const trackOf = ({ tone = 'go', dark }: TrackProps) => ({
  spriteFrame: dark ? 'theme/track-dark' : 'theme/track',
  barFrame: `theme/fill-${tone}`,
  padding: dark ? 2 : 0,
});

/** A progress bar; with `text` it has a "label" in its middle. */
export const Bar = ({
  tone,
  dark,
  text,
  children,
  ...props
}: TagProps<'progressBar'> & TrackProps & { text?: string }) => (
  <progressBar name="progressBar" size={[230, 22]} {...trackOf({ tone, dark })} {...props}>
    {text !== undefined && (
      <Outlined name="label" text={text} fontSize={typeSizes.small} outline={dark ? colors.night : '#4a2a00'} />
    )}
    {children}
  </progressBar>
);

export const SliderBar = ({ tone, dark, ...props }: TagProps<'slider'> & TrackProps) => (
  <slider name="slider" size={[300, 20]} handleFrame="theme/knob" {...trackOf({ tone, dark })} {...props} />
);

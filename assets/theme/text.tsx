import type { TagProps } from '@game/engine';
import type { FontName } from './fonts';
import { colors, tones, typeSizes, type ToneName } from './tokens';

export type TextProps = Omit<TagProps<'label'>, 'string'> & { text?: string };

/** The anchors of texts that begin or end at their place. */
export const LEFT = [0, 0.5] as const;
export const RIGHT = [1, 0.5] as const;

/** A short text on paper. */
export const Text = ({ text, ...props }: TextProps) => (
  <label string={text} fontSize={typeSizes.body} color={colors.ink} {...props} />
);

/** Running text on paper. Give it `size={[width, 0]}` and it wraps. */
export const Paragraph = (props: TextProps) => <Text font="font/body" fontSize={20} lineHeight={30} wrap {...props} />;

/** Running text with `<color>` and `<size>` tags. */
export const Rich = ({ text, ...props }: TextProps) => (
  <richText string={text} font="font/body" fontSize={20} lineHeight={30} color={colors.ink} wrap {...props} />
);

/** White with a dark outline: reads on any picture, on the frame and on the sea. */
export function Outlined({ fontSize = typeSizes.body, ...props }: TextProps) {
  const outlineWidth = Math.max(2, Math.round(fontSize / 12));
  return (
    <Text fontSize={fontSize} color={colors.white} outline={colors.night} outlineWidth={outlineWidth} {...props} />
  );
}

export const Title = (props: TextProps) => (
  <Outlined fontSize={typeSizes.heading} color={colors.gold} outline={tones.gold.ink} {...props} />
);

/** A number that changes all the time, at no cost. */
export const Digits = ({ tone = 'white', text = '0', ...props }: TextProps & { tone?: FontName }) => (
  <label string={text} font={`font/${tone}`} fontSize={typeSizes.body} {...props} />
);

/** The text that suits a surface of that tone. */
export function Caption({ tone, ...props }: TextProps & { tone: ToneName }) {
  const { ink, edge } = tones[tone];
  return ink === colors.white ? <Outlined outline={edge} {...props} /> : <Text color={ink} {...props} />;
}

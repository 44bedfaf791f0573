/*
 * Lays out numbered cards side by side, each with a paragraph below it. Places come from the
 * index: 0, 1 and 2 give x -228, 0 and 228, which leaves 32 between cards 196 wide.
 */
import { Card, Glow, Icon, Outlined, Paragraph, type ToneName } from '@game/assets/theme';

/**
 * By position; an index above 2 finds no tone.
 */
const TONES: ToneName[] = ['teal', 'blue', 'orange'];

export type Step = readonly [picture: string, text: string];

/** Three numbered cards that show how something is done, for a panel of medium size. */
export const Steps = ({ steps }: { steps: readonly Step[] }) => (
  <>
    {steps.map(([picture, text], index) => (
      <node name={`step${index + 1}`} at={[(index - 1) * 228, 0]}>
        <Card tone={TONES[index]} size={[196, 210]} at={[0, 48]}>
          <Glow size={[180, 180]} color="#ffffff" opacity={150} />
          <Icon picture={picture} side={124} />
          <Outlined text={`${index + 1}`} fontSize={40} at={[-70, 74]} />
        </Card>
        <Paragraph text={text} fontSize={22} lineHeight={32} align="center" size={[196, 100]} at={[0, -128]} />
      </node>
    ))}
  </>
);

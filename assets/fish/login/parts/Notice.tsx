import { BUTTON_Y } from '@game/assets/fish/common2/perfab/parts/dialog';
import {
  Panel,
  type PanelProps,
  panelSizes,
  Paragraph,
  TextButton,
  type TextProps,
  type ToneName,
} from '@game/assets/theme';
import type { HandlerCall } from '@game/engine';

export type Answer = [text: string, onClick: HandlerCall, tone?: ToneName];

const ANSWER_GAP = 240;

/** Buttons side by side at the foot of a panel. */
export const Answers = ({ answers, y = BUTTON_Y }: { answers: Answer[]; y?: number }) => (
  <>
    {answers.map(([text, onClick, tone], index) => (
      <TextButton
        name={`answer${index}`}
        text={text}
        tone={tone}
        onClick={onClick}
        at={[(index - (answers.length - 1) / 2) * ANSWER_GAP, y]}
      />
    ))}
  </>
);

/** A small panel with a picture on its left and answers below. A `NoticeText` goes beside the picture. */
export const Notice = ({ picture, answers, ...props }: PanelProps & { picture: string; answers: Answer[] }) => (
  <>
    <Panel size={panelSizes.small} {...props} />
    <sprite name="picture" spriteFrame={picture} at={[-180, 30]} />
    <Answers answers={answers} />
  </>
);

export const NoticeText = (props: TextProps) => (
  <Paragraph name="text" fontSize={22} lineHeight={34} align="left" size={[340, 180]} at={[80, 26]} {...props} />
);

import { Outlined, Toast } from '@game/assets/theme';

/** Shown by `isShowEnoughTips`. */
export const ShortageNote = ({ text }: { text: string }) => (
  <Toast name="unEnoughTips" size={[520, 64]} at={[0, -20]} active={false}>
    <Outlined text={text} fontSize={28} color="#ffe680" />
  </Toast>
);

/*
 * Shows three days of login awards as cards, the front one large and two smaller ones beside it.
 * The arrows call one method of the script with left or right, and the script gets the cards as an
 * array in the order of SLOTS.
 */
import { buttonSizes, Caption, Card, Icon, Outlined, Rays, SignButton, TextButton } from '@game/assets/theme';
import { Activity218LoginAwardScript as Script } from '@game/client/handle/layerScript/Activity/218/Activity218LoginAwardScript';
import { call } from '@game/engine';

/** The day in front, the next and the last. */
const SLOTS = [
  { x: 0, scale: 1, tone: 'orange' },
  { x: 192, scale: 0.72, tone: 'teal' },
  { x: -192, scale: 0.72, tone: 'teal' },
] as const;

/**
 * The front card reaches x 105. A side card is 210 times 0.72, about 151 wide, and so runs from
 * 116 to 268, which leaves room for the arrow that begins at 274.
 */
export default (
  <node name="loginAwardNode">
    <Script awardNodeArr={SLOTS.map((_, index) => `slot${index}`)} getAwardBtn="getBtn" btnLab="caption" />
    {SLOTS.map(({ x, scale, tone }, index) => (
      <Card name={`slot${index}`} tone={tone} size={[210, 286]} scale={scale} at={[x, 48]}>
        <Rays size={[200, 200]} active={index === 0} />
        <Caption name="dayLab" tone={tone} fontSize={36} at={[0, 106]} />
        <Icon name="iconSp" side={128} />
        <Caption name="iconCnt" tone={tone} fontSize={38} at={[0, -100]} />
      </Card>
    ))}
    <SignButton sign="left" side={56} at={[-302, 48]} onClick={call(Script, 'onClickJiaoBtn', 'left')} />
    <SignButton sign="right" side={56} at={[302, 48]} onClick={call(Script, 'onClickJiaoBtn', 'right')} />
    <TextButton
      name="getBtn"
      tone="gold"
      size={buttonSizes.large}
      at={[0, -156]}
      onClick={call(Script, 'onClickGetBtn')}
    />
    <Outlined name="caption" fontSize={34} at={[0, -153]} />
  </node>
);

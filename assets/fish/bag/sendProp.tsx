/*
 * Lays out the burst in which a delivered prop appears. SendPropSuccessScript is given no node
 * names, so the numbered names here must stay as they are for any code that looks them up. Light,
 * rings and title start at scale 0, stars and points at opacity 0; they stay unseen until
 * something animates them. The icon and its name are visible from the start, only smaller.
 */
import { buttonSizes, colors, Dim, Glow, Icon, TextButton, Title } from '@game/assets/theme';
import { SendPropSuccessScript } from '@game/client/handle/layerScript/bag/SendPropSuccessScript';
import { call, type Pair } from '@game/engine';

/**
 * The burst node is shifted by [-568, -320], so this point lies at [0, 20] from the screen's
 * middle.
 */
const MIDDLE: Pair = [568, 340];

/** The burst's points count from the screen's lower left corner. */
export default (
  <node name="sendProp">
    <SendPropSuccessScript />
    <Dim opacity={205} />
    <node name="burst" at={[-568, -320]}>
      <Glow name="imgbgshadow" size={[200, 200]} opacity={150} at={MIDDLE} />
      <sprite name="imgbglight" spriteFrame="theme/rays" color={colors.gold} size={[480, 480]} scale={0} at={MIDDLE} />
      {[1, 2].map(ring => (
        <sprite name={`imgcircle${ring}`} spriteFrame="fish/bag/res/ring" scale={0} at={MIDDLE} />
      ))}
      {[1, 2, 3].map(star => (
        <sprite
          name={`imgstar${star}`}
          spriteFrame="theme/sparkle"
          size={[64, 64]}
          color={colors.gold}
          opacity={0}
          at={MIDDLE}
        />
      ))}
      {[1, 2, 3].map(point => (
        <Glow name={`imgpoint${point}`} size={[40, 40]} color={colors.white} opacity={0} at={MIDDLE} />
      ))}
      <sprite name="imgtitle" spriteFrame="fish/bag/res/delivered" scale={0} at={[568, 530]} />
      <Icon name="imgicon" side={110} scale={0.5} at={MIDDLE} />
      <Title name="lbname" fontSize={36} scale={0.8} at={[568, 206]} />
    </node>
    <TextButton
      name="sure"
      text="确定"
      size={buttonSizes.large}
      at={[0, -214]}
      onClick={call(SendPropSuccessScript, 'onClickSure')}
    />
  </node>
);

/*
 * Lays out an award as a picture on a glow, with its count below.
 */
import { Digits, Glow, Icon } from '@game/assets/theme';

export default (
  <node name="taskAward">
    <Glow />
    <Icon name="iconSp" picture="theme/coin" side={52} />
    <Digits name="cntLab" tone="gold" text="" fontSize={34} at={[0, -62]} />
  </node>
);

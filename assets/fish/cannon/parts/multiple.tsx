/*
 * Holds the pieces that show a cannon's multiple and change it. Some are shared with the whole
 * cannon, which puts the digits and the skins tab on its own plate; the panel and the number
 * button are also complete prefabs with their scripts. Those scripts are bound by node name.
 */
import { type ButtonProps, Digits, RoundButton } from '@game/assets/theme';
import { CannonMultiple } from '@game/client/handle/Game/cannon/CannonMultiple';
import { CannonMultipleNumber } from '@game/client/handle/Game/cannon/CannonMultipleNumber';
import { skinPath } from '@game/client/handle/Game/cannon/skinPaths';
import { call } from '@game/engine';

/** The height of the number's plate, and of the buttons beside it. */
export const PLATE_Y = -8;

/**
 * The props are spread last, so a caller can override the defaults: the whole cannon renames the
 * buttons lBtn and rBtn but keeps their places at -82 and 82.
 */
export const StepButton = ({ sign, ...props }: ButtonProps & { sign: 'add' | 'reduce' }) => (
  <button
    name={sign}
    spriteFrame={`fish/cannon/${sign}_0`}
    pressedSprite={`fish/cannon/${sign}_1`}
    at={[sign === 'add' ? 82 : -82, -1]}
    silent
    {...props}
  />
);

/**
 * Starts empty; whoever shows the number finds it as the child named label.
 */
export const MultipleDigits = () => <Digits name="label" text="" fontSize={24} size={[88, 26]} at={[0, 1]} />;

/** A tab on the own number's plate, which tells what a touch on either opens. */
export const SkinsHint = () => <button name="skinsHint" spriteFrame="fish/cannon/skinsHint" at={[0, 25]} />;

/**
 * The empty nodes are slots for the script. Their order matters, since later siblings are drawn
 * over earlier ones: normal lies under the hub picture, special above it.
 */
export const MultiplePanel = () => (
  <node name="multiplePanel">
    <CannonMultiple p_specialNode="special" p_normalNode="normal" p_ptpNode="ptp" p_addredBg="buttonsBack" />
    <node name="normal" />
    <sprite name="bg1" spriteFrame={skinPath(1, 'hub')} />
    <node name="special" />
    <node name="buttonsBack" />
    <sprite name="bg" spriteFrame={skinPath(1, 'rail')} at={[0, PLATE_Y]} />
    <sprite name="ptp" spriteFrame="theme/sparkle" size={[22, 22]} at={[-8, 20]} active={false} />
    <StepButton sign="reduce" />
    <StepButton sign="add" />
  </node>
);

/**
 * The index picks side and handler together: skins is 0, at x -70 with cannonButtonClick, and chat
 * is 1, at x 70 with chatButtonClick. Both start inactive and are handed to the script by name.
 */
export const MultipleNumber = () => (
  <button name="multipleNumber" size={[104, 32]} dips={false} onClick={call(CannonMultipleNumber, 'click')}>
    <CannonMultipleNumber bg="plate" number="label" cannonButton="skins" chatButton="chat" />
    <sprite name="plate" spriteFrame={skinPath(1, 'plate')} />
    <MultipleDigits />
    {(['skins', 'chat'] as const).map((name, index) => (
      <RoundButton
        name={name}
        icon={`fish/cannon/${name}`}
        at={[index ? 70 : -70, 100]}
        active={false}
        onClick={call(CannonMultipleNumber, index ? 'chatButtonClick' : 'cannonButtonClick')}
      />
    ))}
  </button>
);

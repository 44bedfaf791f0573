/*
 * Shows a seat lock as a button that calls NobleLockRoom, with a second face for the locked state
 * and a text for the time left. The script gets the node that holds both states.
 */
import { colors, Icon, Outlined } from '@game/assets/theme';
import { NobleLockRoom } from '@game/client/handle/layerScript/HonourNoble/NobleLockRoom';
import { call } from '@game/engine';

const ART = 'fish/HonourNoble/image/';

/**
 * Both states use this one layout, so the icon and words keep their places when one replaces the
 * other.
 */
const Face = ({ picture, text }: { picture: string; text: string }) => (
  <node>
    <Icon picture={ART + picture} side={36} at={[-49, 1]} />
    <Outlined text={text} color={colors.gold} at={[19, 0]} />
  </node>
);

/** Hangs just below the empty seat's words. */
const DROP = -12;

export default (
  <node name="nobleLock">
    <NobleLockRoom stateNode="state" />
    <sprite spriteFrame={`${ART}velvet`} size={[310, 80]} scale={0.72} at={[0, DROP]} />
    <layout gap={8} at={[0, DROP]}>
      <node name="state" size={[134, 60]}>
        <button name="toLock" size={[220, 60]} onClick={call(NobleLockRoom, 'clickLockBtnCb')}>
          <Face picture="unlocked" text="锁定座位" />
        </button>
        <node name="locking" active={false}>
          <Face picture="locked" text="专享中" />
        </node>
      </node>
      <Outlined name="leftTime" fontSize={20} />
    </layout>
  </node>
);

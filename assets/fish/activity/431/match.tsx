/*
 * Draws the knockout bracket for sixteen names, eight on either side, meeting in a final at the
 * centre. Half builds one side from lines, name plates and fight buttons, and every position in it
 * comes from the column constants and yOf, so the joints stay together when a measure changes.
 * Activity431Match receives the two halves by name, along with lists of pictures for the different
 * states. What is drawn here is the starting look, which uses the first picture of each list.
 */
import { Icon, Outlined, SignButton, Text, TextButton, Toast } from '@game/assets/theme';
import { Activity431Match } from '@game/client/handle/layerScript/Activity/431/Activity431Match';
import { call, type Pair } from '@game/engine';
import { Purse } from '../kit/parts/frames';
import { Garden } from './parts/frames';
import { look } from './parts/look';

/** From the outside in: the names, the fights of three stages, and the final. */
const [NAMES, EIGHTHS, QUARTERS, SEMIS, FINAL] = [-462, -326, -222, -118, 0];
/**
 * The step from one name to the next. With plates 46 high it leaves a gap of 12, and eight names
 * run from yOf(1, 0) = 203 down to yOf(1, 7) = -203.
 */
const PITCH = 58;
const SLOT: Pair = [170, 46];

/** The height in the middle of a block of so many names. */
const yOf = (block: number, place: number) => PITCH * (3.5 - (place + 0.5) * block + 0.5);

/** A line of the bracket between two points. */
const Line = ({ from: [x, y], to: [endX, endY], special }: { from: Pair; to: Pair; special?: boolean }) => {
  // The sprite is a flat bar, so it is made as long as the distance, put at the midpoint and
  // turned. From (81, 0) to (136, -29) this gives 55 and -29, a length of about 62 and an angle of
  // about -28 degrees. On the right side the width is negative and atan2 still finds the proper
  // direction.
  const [width, height] = [endX - x, endY - y];
  return (
    <sprite
      name="line"
      spriteFrame={`${look}/${special ? 'specialDark' : 'dark'}`}
      size={[Math.hypot(width, height), 8]}
      at={[(x + endX) / 2, (y + endY) / 2]}
      angle={(Math.atan2(height, width) * 180) / Math.PI}
    />
  );
};

/**
 * Starts grey and deaf to touches, because interactable is false together with autoGrey. All
 * fights share one handler and pass it no argument.
 */
const Fight = ({ at, scale }: { at: Pair; scale?: number }) => (
  <button
    name="btn"
    spriteFrame={`${look}/fight0`}
    size={[84, 42]}
    at={at}
    scale={scale}
    autoGrey
    interactable={false}
    onClick={call(Activity431Match, 'onSmallBtn')}
  />
);

/** One half of the bracket. The right one is the left one's mirror image. */
function Half({ name, side }: { name: string; side: 1 | -1 }) {
  // Mirrors the x of a point and leaves y alone. Positions are mirrored one by one instead of
  // scaling the half by -1, which would also turn the names back to front.
  const to = (x: number, y: number): Pair => [x * side, y];
  const slot = (place: number, isUp: boolean) => (
    <node name={isUp ? 'matchUserUp' : 'matchUserDown'} at={to(NAMES, yOf(1, place))}>
      <Line from={to(SLOT[0] / 2 - 4, 0)} to={to(EIGHTHS - NAMES, isUp ? -PITCH / 2 : PITCH / 2)} />
      <sprite name="nameBg" spriteFrame="theme/button-silver" size={SLOT} />
      <Text name="name" fontSize={20} size={[SLOT[0] - 16, 30]} at={[0, 2]} />
    </node>
  );
  // Each inner stage joins two blocks of the stage outside it. In twoNode, place 0 takes the
  // fights at yOf(2, 0) = 174 and yOf(2, 1) = 58 to their middle, yOf(4, 0) = 116. Lines come
  // before the button of their group, so the button covers the joint.
  return (
    <node name={name}>
      <node name="zeorNode">
        <node>
          <Line special from={to(SEMIS, yOf(8, 0))} to={to(FINAL, yOf(8, 0))} />
        </node>
      </node>
      <node name="oneNode">
        <node>
          {[0, 1].map(place => (
            <Line from={to(QUARTERS, yOf(4, place))} to={to(SEMIS, yOf(8, 0))} />
          ))}
          <Fight at={to(SEMIS, yOf(8, 0))} />
        </node>
      </node>
      <node name="twoNode">
        {[0, 1].map(place => (
          <node>
            {[0, 1].map(half => (
              <Line from={to(EIGHTHS, yOf(2, place * 2 + half))} to={to(QUARTERS, yOf(4, place))} />
            ))}
            <Fight at={to(QUARTERS, yOf(4, place))} />
          </node>
        ))}
      </node>
      <node name="fourNode">
        {[0, 1, 2, 3].map(place => (
          <node>
            {slot(place * 2, true)}
            {slot(place * 2 + 1, false)}
            <Fight at={to(EIGHTHS, yOf(2, place))} />
          </node>
        ))}
      </node>
    </node>
  );
}

/**
 * In the picture lists the position carries the meaning, so keep the order: the first entries are
 * the ones the bracket is drawn with. The final's button stands outside both halves and after the
 * garden, which puts it over the point where the two special lines meet.
 */
export default (
  <node name="match">
    <Activity431Match
      p_lb="time"
      p_lNameNode="left"
      p_rNameNode="right"
      p_lineSpf={['dark', 'lit'].map(name => `${look}/${name}`)}
      p_specialLineSpf={['specialDark', 'specialLit'].map(name => `${look}/${name}`)}
      p_btnSpf={[0, 1, 2].map(round => `${look}/fight${round}`)}
      p_nameBgSpf={['silver', 'gold', 'grey'].map(tone => `theme/button-${tone}`)}
      p_useNode="tickets"
    />
    <Garden title="促织大赛" onClose={call(Activity431Match, 'onClose')}>
      <Purse name="tickets" width={170} at={[254, 284]} />
      <SignButton sign="plus" side={44} at={[344, 284]} onClick={call(Activity431Match, 'onAdd')} />
      <Icon picture={`${look}/cup`} side={170} at={[0, 110]} />
      <Half name="left" side={1} />
      <Half name="right" side={-1} />
      <Toast size={[420, 42]} at={[-84, 284]}>
        <Outlined name="time" fontSize={22} size={[400, 32]} />
      </Toast>
      <TextButton
        name="btn_dajiang"
        text="大奖"
        tone="gold"
        size={[126, 50]}
        at={[0, -130]}
        onClick={call(Activity431Match, 'onShowAward')}
      />
      <Outlined text="祝福券可在活动结束时，参与瓜分祝福奖池" fontSize={22} at={[0, -272]} />
    </Garden>
    <Fight at={[FINAL, 0]} scale={1.35} />
  </node>
);

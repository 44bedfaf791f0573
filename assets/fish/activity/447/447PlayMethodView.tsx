/*
 * Shows the event's plays as cards in a sideways list over a street. Activity447PlayerMethod is
 * handed its nodes by name, and the pictures of the play names in the order of PLAY_NAMES, while
 * the list calls its listCall for the rows. A node renamed here must be renamed in the matching
 * prop too.
 */
import { BACKDROP_SIZE, CloseButton, Glow, Icon, Outlined, RedDot, Toast } from '@game/assets/theme';
import { Activity447PlayerMethod } from '@game/client/handle/layerScript/Activity/447/Activity447PlayerMethod';
import { PartyRow } from '@game/client/handle/layerScript/Activity/447/PartyRow';
import { call, Skeleton } from '@game/engine';
import { look, PLAY_NAMES } from './parts/look';

/**
 * The height also serves as the height of the list, which is thus exactly one card tall.
 */
const ROW = [272, 430] as const;

/**
 * PartyRow sits on the button itself, hence the path "."; its other paths start from there, so
 * moving "name" or "time" out of "info" breaks them.
 */
const Row = () => (
  <button name="play" size={ROW}>
    <PartyRow btn="." playName="info/name" time="info/time" />
    <Glow color="#ffe0a0" size={[300, 330]} at={[0, 50]} opacity={120} />
    <sprite spriteFrame={`${look}/perch`} at={[0, -64]} />
    <node name="icon">
      <Skeleton />
    </node>
    <sprite name="info" spriteFrame={`${look}/board`} at={[0, -150]}>
      <sprite name="name" at={[0, 10]} />
      <Outlined name="time" fontSize={20} color="#ffe9a0" at={[0, -20]} />
    </sprite>
    <RedDot name="rp" at={[96, -110]} active={false} />
  </button>
);

/**
 * The second street is the first one mirrored, set one unit less than a full width to the right,
 * so the two overlap by a unit and leave no gap at the join.
 */
export default (
  <node name="447PlayMethodView">
    <Activity447PlayerMethod
      dragonList="list"
      bgNode="street"
      actNameSp={PLAY_NAMES.map((_, index) => `${look}/name/${index + 1}`)}
    />
    <blocker name="ground" size={BACKDROP_SIZE}>
      <node name="street">
        <sprite spriteFrame={`${look}/street`} />
        <sprite spriteFrame={`${look}/street`} at={[BACKDROP_SIZE[0] - 1, 0]} scale={[-1, 1]} />
      </node>
    </blocker>
    <list
      name="list"
      direction="horizontal"
      size={[BACKDROP_SIZE[0], ROW[1]]}
      at={[0, -40]}
      padding={130}
      row={<Row />}
      render={call(Activity447PlayerMethod, 'listCall')}
    />
    <Icon name="title" picture={`${look}/party`} size={[420, 90]} at={[-330, 262]} />
    <Toast size={[400, 40]} at={[120, 266]}>
      <Outlined text="七种玩法陆续开启，左右滑动查看" fontSize={20} />
    </Toast>
    <CloseButton at={[520, 272]} onClick={call(Activity447PlayerMethod, 'clickBackCb')} />
  </node>
);

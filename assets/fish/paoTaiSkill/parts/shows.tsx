/*
 * Builds the tree for a skill's show from its id, and also single reels by path and the panel
 * where an ingot is picked. Script chooses the component for the id and hands it Films as its
 * pictures: from HELD for skills with parts of their own, from SHOWS for those with one picture
 * that fills the room. Scripts are told of nodes by name, so Show puts the layers beside the
 * script under the names in LAYERS.
 */
import { Digits, Glow, Outlined, Title } from '@game/assets/theme';
import { SHOW_ART } from '@game/assets/UI1/parts/show';
import {
  HaiGuYouHunScript,
  JuWuZhiLiScript,
  LeiShenZhiGuangScript,
  LingGuangJiJiaScript,
} from '@game/client/handle/Game/paoTaiSkill/shows/bodies';
import { YunHaiNuLongScript } from '@game/client/handle/Game/cannon/skin/YunHaiNuLongScript';
import { HXCSScript, ZePiShenShou, ZSXTScript } from '@game/client/handle/Game/paoTaiSkill/shows/effects';
import { PlayCannonSkillScript163 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript';
import { PlayCannonSkillScript112 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript112';
import { PlayCannonSkillScript113 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript113';
import { PlayCannonSkillScript114 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript114';
import { PlayCannonSkillScript115 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript115';
import { PlayCannonSkillScript116 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript116';
import { PlayCannonSkillScript118 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript118';
import {
  IngotChoice,
  PlayCannonSkillScript120,
} from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript120';
import { PlayCannonSkillScript122 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript122';
import { PlayCannonSkillScript123 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript123';
import { PlayCannonSkillScript131 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript131';
import { PlayCannonSkillScript137 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript137';
import { PlayCannonSkillScript162 } from '@game/client/handle/Game/paoTaiSkill/shows/PlayCannonSkillScript162';
import * as scripts from '@game/client/handle/Game/paoTaiSkill/shows/scripts';
import type { TimelineShow } from '@game/client/handle/Game/paoTaiSkill/shows/timeline';
import { PlayCannonSkillScript126AnimCall } from '@game/client/handle/Game/paoTaiSkill/shows/voices';
import { range } from '@game/common/range';
import { call, type Children, type Element, type Pair, WORLD_CENTRE } from '@game/engine';
import { SHOWS } from '../reels/shows';
import { HELD, LOADED } from '../reels/staged';
import { RES } from '../reels/themes';
import { Film } from './Film';

/**
 * Lets the default case find a script by its export name. An id without a case of its own needs an
 * export called PlayCannonSkillScript plus the id, and also an entry in SHOWS.
 */
const TIMED: Record<string, typeof TimelineShow> = { ...scripts };
/**
 * Shifts a layer from the room's middle to its corner, so that what is put at WORLD_CENTRE in the
 * layer lies in the middle.
 */
const CORNER: Pair = [-WORLD_CENTRE.x, -WORLD_CENTRE.y];
/**
 * The values are the names of two nodes in Show and must change with them.
 */
const LAYERS = { BOTTOM: 'BOTTOM', TOP: 'TOP' };
/**
 * Names both the nodes along the beam and the list given to their script, so the two can't differ.
 */
const BEAM_POINTS = range(1, 8).map(it => `body${it}`);
const LOOPING = ['leishenzhiguang/miaozhun_loop', 'yunhainulong/yhnl2'];
/**
 * Each key is at once a button's name and its picture's file name. The order sets the places from
 * left to right: -230, 0 and 230.
 */
const INGOTS = { yyb: '银元宝', jyb: '金元宝', cyb: '翠元宝' };

const body = <node name="body" />;

/** The skill's script with the pictures that it holds. */
function Script({ id }: { id: number }): Element {
  const film = (name: keyof typeof HELD, children?: Children) => (
    <Film skillId={id} reels={HELD[name]}>
      {children}
    </Film>
  );
  // The first reel of the entry is the one that plays from the start, so the order in HELD matters
  // here.
  const loop = (name: keyof typeof HELD, children?: Children) => (
    <Film skillId={id} reels={HELD[name]} loops>
      {children}
    </Film>
  );
  // Among the SHOWS, the reel of 126 alone has onAnimCall events, hence the extra component in its
  // Film.
  const whole = () => (
    <Film skillId={id} reels={SHOWS[id]}>
      {id === 126 && <PlayCannonSkillScript126AnimCall />}
    </Film>
  );
  switch (id) {
    case 112: {
      // The points lie along the x axis, 105 apart: 110, 215, 320 and so on.
      const points = BEAM_POINTS.map((name, index) => <node name={name} at={[110 + 105 * index, 0]} />);
      return (
        <PlayCannonSkillScript112
          {...LAYERS}
          SkillPre={film('beam', [<LingGuangJiJiaScript BodyArray={BEAM_POINTS} />, points])}
        />
      );
    }
    case 113:
      return (
        <PlayCannonSkillScript113 {...LAYERS} SkillPre={loop('sun', [<JuWuZhiLiScript BodyNode="body" />, body])} />
      );
    case 114:
      return (
        <PlayCannonSkillScript114
          {...LAYERS}
          SkillPre={loop('whirlpool', [<HaiGuYouHunScript BodyNode="body" />, body])}
        />
      );
    case 115: {
      // Each strike is built by a call of its own, so the list holds separate elements, not one
      // repeated.
      const strikes = range(1, 4).map(() => film('strike', [<LeiShenZhiGuangScript BodyNode="body" />, body]));
      return [
        <PlayCannonSkillScript115 {...LAYERS} ZheZhao={film('storm')} miaozhun={film('mark')} SkillPreList={strikes} />,
        <node name="Content" />,
      ];
    }
    case 116:
      return (
        <PlayCannonSkillScript116
          {...LAYERS}
          SkillPre={film('dragonHead', [<YunHaiNuLongScript BodyNode="body" />, body])}
        />
      );
    case 118:
      return <PlayCannonSkillScript118 {...LAYERS} SkillPre={film('staff')} />;
    case 120:
      return (
        <PlayCannonSkillScript120
          {...LAYERS}
          SkillPre={film('god', <HXCSScript skeleton_caishen="." pre_boom={film('ingots')} />)}
          yb={film('ingots')}
        />
      );
    case 122:
      return <PlayCannonSkillScript122 {...LAYERS} SkillPre={loop('warrior', <ZSXTScript zhanfu={film('axe')} />)} />;
    case 123:
      return <PlayCannonSkillScript123 {...LAYERS} SkillPre={film('bell')} />;
    case 131:
      return (
        <PlayCannonSkillScript131
          {...LAYERS}
          SkillPre={film('ship', [
            <ZePiShenShou p_shipSk="." p_lightNode="lights" p_light1Pre={film('lightStrike')} />,
            <node name="lights" />,
          ])}
        />
      );
    case 137:
      return (
        <PlayCannonSkillScript137
          {...LAYERS}
          SkillPre={loop('meteor')}
          spineSkillPre={film('twinSwords')}
          icePre={film('ice')}
          firePre={film('fire')}
        />
      );
    case 162:
      return [<PlayCannonSkillScript162 {...LAYERS} SkillPre={whole()} />, <ScoreBoard />];
    case 163:
      return <PlayCannonSkillScript163 {...LAYERS} SkillPre={whole()} />;
    default: {
      // For 117 this is PlayCannonSkillScript117. A name that isn't exported gives undefined, and
      // the compiler won't tell, as the Record type promises a script for any string.
      const Timed = TIMED[`PlayCannonSkillScript${id}`];
      return <Timed {...LAYERS} SkillPre={whole()} />;
    }
  }
}

/**
 * Used by the show of 162 alone, beside its script; the zIndex lifts it over siblings with a lower
 * one.
 */
const ScoreBoard = () => (
  <sprite name="board" spriteFrame={`${SHOW_ART}scorePlate`} size={[320, 80]} at={[0, 240]} zIndex={1}>
    <Digits name="score" tone="gold" fontSize={48} size={[260, 56]} at={[0, 4]} />
  </sprite>
);

export const Show = ({ id }: { id: number }) => (
  <node name={`skill${id}`}>
    <Script id={id} />
    <node name="BOTTOM" at={CORNER} />
    <node name="TOP" at={CORNER} />
  </node>
);

/**
 * The path must be an entry under its id in LOADED, or Film has no list to map.
 */
export const Loaded = ({ id, path }: { id: number; path: string }) => (
  <Film skillId={id} reels={LOADED[id][path]} loops={LOOPING.includes(path)} />
);

/**
 * The three buttons share the handler clickYbCb of the IngotChoice above, so the choice can be
 * told only from which button was clicked.
 */
export const IngotPanel = () => (
  <node name="select">
    <IngotChoice />
    <sprite name="band" spriteFrame="fish/texiao/band" size={[1100, 330]} at={[-25, -20]} />
    <Title text="选一个元宝，接住财运" fontSize={38} at={[-25, 105]} />
    <node name="yb" at={[-25, -30]}>
      {Object.entries(INGOTS).map(([name, text], index) => (
        <button name={name} size={[200, 200]} at={[230 * (index - 1), 0]} onClick={call(IngotChoice, 'clickYbCb')}>
          <Glow size={[260, 260]} />
          <sprite name="ingot" spriteFrame={`${RES}large/${name}`} />
          <Outlined text={text} fontSize={26} at={[0, -90]} />
        </button>
      ))}
    </node>
  </node>
);

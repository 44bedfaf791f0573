/*
 * Builds the main screen of the climb: backdrop, floor and ladder views, fighters, training strip,
 * purses and the overlays for messages and results. Season1007Sky receives node names as strings
 * and takes most taps through press and add, while skills, attributes, ladder and arena have
 * components of their own inside the tree. The ladder view, mask and floor awards start inactive;
 * the result sprites are active but transparent until a clip plays.
 */
import { BACKDROP_SIZE, Glow, Icon, LEFT, Outlined, SignButton, TextButton, Title, Toast } from '@game/assets/theme';
import { Purse } from '@game/assets/fish/activity/kit/parts/frames';
import { AwardCell, ButtonPrice } from '@game/assets/widgets/parts/awards';
import { ClipSound } from '@game/client/util/Components/animation/ClipSound';
import { ContBtn } from '@game/client/util/Components/buttons/ContBtn';
import { Season1007Arena } from '@game/client/handle/Season/season_1007/Season1007Arena';
import { Season1007Attributes } from '@game/client/handle/Season/season_1007/Season1007Attributes';
import { Season1007Ladder } from '@game/client/handle/Season/season_1007/Season1007Ladder';
import { Season1007Skill } from '@game/client/handle/Season/season_1007/Season1007Skill';
import { Plus, Season1007Sky, SkyButton } from '@game/client/handle/Season/season_1007/Season1007Sky';
import { Animation, call, type Clip, ease, type Pair, Skeleton } from '@game/engine';
import { res, soundOf } from '../parts/look';

/**
 * Binds the button's value to the call, so one handler serves challenge, skip, back and rule.
 */
const press = (button: string) => call(Season1007Sky, 'clickBtnCb', button);
/**
 * Plus needs a key for both purses as well as for the four attributes, since all six plus signs
 * come through here.
 */
const add = (plus: string) => call(Season1007Sky, 'clickAddCb', plus);

/**
 * Holds the text opaque for 0.6 seconds, then fades it over the last 0.3, while it rises from 8 to
 * 44. The first keys put it back at 8, so it can be played again at once.
 */
const GAIN: Clip = {
  name: 'gain',
  seconds: 0.9,
  nodes: {
    eff: {
      opacity: [
        [0, 255],
        [0.6, 255],
        [0.9, 0],
      ],
      y: [
        [0, 8],
        [0.9, 44, ease.quadOut],
      ],
    },
  },
};

/**
 * Order decides the place in the grid: even indexes go left, and the first two go on top. Speed,
 * at index 2, lands at [-132, -30].
 */
const ATTRIBUTES = [
  { name: 'attackInfo', text: '攻击', plus: Plus.attack },
  { name: 'hpNode', text: '生命', plus: Plus.hp },
  { name: 'speedNode', text: '速度', plus: Plus.speed },
  { name: 'defenceNode', text: '防御', plus: Plus.defence },
];
/**
 * Columns are 264 apart and rows 60, which leaves gaps of 14 and 10; a larger box needs wider
 * offsets in the export.
 */
const BOX: Pair = [250, 50];

/**
 * The clip looks for a node called "eff" under this sprite, so each box plays its own gain. That
 * text is hidden by opacity, not by being inactive, because opacity is what the clip animates.
 */
const AttributeBox = ({ name, text, plus, at }: { name: string; text: string; plus: string; at: Pair }) => (
  <sprite name={name} spriteFrame="theme/pill" size={BOX} at={at}>
    <Animation clips={[GAIN]} />
    <Outlined text={text} fontSize={22} color="#ffe680" at={[-92, 0]} />
    <Outlined name="value" fontSize={24} size={[128, 32]} at={[2, 0]} />
    <Outlined name="eff" fontSize={26} color="#8bff6a" at={[30, 8]} opacity={0} />
    <SignButton sign="plus" side={46} at={[102, 0]} onClick={add(plus)} />
  </sprite>
);

/**
 * The ring spreads and fades while the flash comes and goes. Both end at zero opacity, but their
 * parent "eff" starts inactive and must be switched on for them to be seen.
 */
const UPGRADE: Clip = {
  name: 'animation',
  seconds: 0.8,
  nodes: { ring: { scale: [0.3, 1.5], opacity: [255, 0] }, flash: { opacity: [0, 255, 0] } },
};

/**
 * Each row owns a Season1007Skill, so the tap on the face needs no slot number. The upgrade button
 * has no onClick here and holds a ContBtn instead. It shares its spot with the full-level text,
 * which starts hidden, so only one of the two should show.
 */
const SkillRow = ({ slot }: { slot: number }) => (
  <node name={`skill${slot}`} size={[176, 150]}>
    <Season1007Skill />
    <button name="face" size={[84, 84]} scale={0.9} at={[0, 40]} onClick={call(Season1007Skill, 'clickBtnCb')}>
      <sprite name="skillIcon" />
      <sprite name="cdMask" spriteFrame="theme/round" color="#10183c" opacity={170} size={[78, 78]} active={false}>
        <Outlined name="cdTime" fontSize={38} />
      </sprite>
      <sprite spriteFrame="theme/disc-gold" size={[34, 34]} at={[34, -28]}>
        <Outlined name="skillLv" fontSize={20} size={[28, 24]} at={[0, 2]} />
      </sprite>
    </button>
    <sprite name="skillNameSp" scale={0.86} at={[0, -16]} />
    <TextButton name="upLvNode" tone="go" size={[168, 44]} at={[0, -52]}>
      <ContBtn />
      <layout gap={8} at={[0, 3]}>
        <Outlined text="升级" fontSize={20} />
        <ButtonPrice name="upCost" side={30} fontSize={20} />
      </layout>
    </TextButton>
    <Outlined name="fullLvNode" text="已满级" fontSize={24} color="#ffe680" at={[0, -52]} active={false} />
    <node name="eff" at={[0, 40]} active={false}>
      <Skeleton clips={[UPGRADE]} />
      <Glow name="flash" size={[170, 170]} opacity={0} />
      <sprite name="ring" spriteFrame="fish/texiao/ring" color="#ffe680" size={[140, 140]} />
    </node>
    <Toast name="descNode" size={[260, 130]} at={[0, 150]} active={false}>
      <Outlined name="skillNameLab" fontSize={22} color="#ffe680" at={[0, 42]} />
      <Outlined name="skillDesc" font="font/body" fontSize={20} lineHeight={25} wrap size={[236, 80]} at={[0, -16]} />
    </Toast>
  </node>
);

/**
 * Slots count from zero here, unlike the skills. The two challenge buttons lie on the same spot
 * and send the same slot to the same handler, so the grey one still reports a tap.
 */
const Slot = ({ slot }: { slot: number }) => (
  <sprite name={`player${slot}`} spriteFrame="theme/row-dark" size={[184, 250]}>
    <Outlined name="rank" fontSize={26} color="#ffe680" at={[0, 98]} />
    <sprite spriteFrame="theme/disc-gold" size={[108, 108]} at={[0, 26]} />
    <mask name="headImage" size={[94, 94]} radius={47} at={[0, 26]}>
      <Icon name="head" side={94} />
    </mask>
    <Outlined name="nobody" text="虚位以待" fontSize={24} at={[0, 26]} />
    <layout name="info" at={[0, -44]}>
      <Icon name="noble" side={34} active={false} />
      <Outlined name="nick" font="font/body" fontSize={20} size={[136, 28]} />
    </layout>
    <node name="state" at={[0, -90]}>
      <TextButton
        name="challenge"
        text="挑战"
        size={[130, 48]}
        onClick={call(Season1007Sky, 'clickChallengePlayer', String(slot))}
      />
      <TextButton
        name="unchallenge"
        tone="grey"
        text="挑战"
        size={[130, 48]}
        onClick={call(Season1007Sky, 'clickChallengePlayer', String(slot))}
      />
    </node>
  </sprite>
);

/**
 * One name serves as clip name, sprite node and sound key, so all three must agree. For "win", the
 * veil darkens to 170 of 255 by 0.3 seconds, while the word shrinks from 2.6 to full size by 0.4
 * and holds until 1.5. Opacities end at zero, so nothing stays on screen after either verdict.
 */
const verdict = (name: string): Clip => ({
  name,
  seconds: 1.8,
  events: [[0.1, 'playEffect', soundOf(name)]],
  nodes: {
    veil: {
      opacity: [
        [0, 0],
        [0.3, 170],
        [1.5, 170],
        [1.8, 0],
      ],
    },
    [name]: {
      opacity: [
        [0, 0],
        [0.1, 255],
        [1.5, 255],
        [1.8, 0],
      ],
      scale: [
        [0, 2.6],
        [0.4, 1, ease.backOut],
        [1.5, 1.05],
        [1.8, 1.3],
      ],
    },
  },
});

/**
 * The ladder's names and the slots are both made from a length of 5 and must change together; five
 * slots of 184 with gaps of 14 take 976. Purses are placed by index, tokens at 236 and pills at
 * 440. The mask and the result come last among the children, after the panels they are to cover.
 * The tips toast is hidden by opacity while the floor awards are inactive, so the two are shown in
 * different ways.
 */
export default (
  <node name="season1007_Sky">
    <Season1007Sky
      skillLayout="skills"
      dhIcon="skip/checkmark"
      curSkyFloor="floor"
      assetsA="tokens"
      assetsB="pills"
      challengeStateNode="challengeState"
      roleLayer="roles"
      maskNode="mask"
      curAwardList="cells"
      awardPanel="floorAwards"
      curRound="round"
      cancelFightNode="skip"
    />
    <blocker name="field" spriteFrame={`${res}/heaven`} size={BACKDROP_SIZE} />
    <node name="skyView">
      <button
        name="floorAward"
        size={[84, 84]}
        at={[-178, -58]}
        onClick={call(Season1007Sky, 'clickCheckCurFloorAward')}
      >
        <Icon picture="widgets/chest" side={80} />
        <Outlined text="本重奖励" fontSize={20} at={[0, -44]} />
      </button>
    </node>
    <node name="rankView" active={false}>
      <Season1007Ladder rankPlayers={Array.from({ length: 5 }, (_, slot) => `player${slot}`)} />
      <layout name="players" gap={14} at={[0, 46]}>
        {Array.from({ length: 5 }, (_, slot) => (
          <Slot slot={slot} />
        ))}
      </layout>
    </node>
    <node name="roles">
      <Season1007Arena />
    </node>
    <node name="challengeState" at={[0, -34]}>
      <TextButton name="challenge" tone="gold" size={[220, 78]} onClick={press(SkyButton.challenge)}>
        <Outlined text="挑战" fontSize={34} at={[-36, 4]} />
        <ButtonPrice name="fightCost" side={44} fontSize={24} at={[52, 4]} />
      </TextButton>
      <Outlined
        name="unchallenge"
        text="战胜排名更高的玩家，即可取代其名次"
        fontSize={22}
        at={[0, 224]}
        active={false}
      />
    </node>
    <button name="skip" size={[180, 56]} at={[4, -106]} onClick={press(SkyButton.skip)}>
      <sprite spriteFrame="theme/box" at={[-64, 0]} />
      <sprite name="checkmark" spriteFrame="theme/tick" at={[-64, 0]} active={false} />
      <Outlined text="跳过战斗" fontSize={24} anchor={LEFT} at={[-36, 0]} />
    </button>
    <node name="training" at={[0, -226]}>
      <sprite spriteFrame="theme/row-dark" size={[1116, 176]} />
      <node name="attributes" at={[-282, 20]}>
        <Season1007Attributes />
        {ATTRIBUTES.map(({ name, text, plus }, index) => (
          <AttributeBox name={name} text={text} plus={plus} at={[index % 2 ? 132 : -132, index < 2 ? 30 : -30]} />
        ))}
      </node>
      <layout name="cost" gap={6} at={[-282, -62]}>
        <Outlined text="每次升级属性消耗" fontSize={20} />
        <Outlined name="upCostLab" fontSize={22} color="#ffe680" />
        <Outlined text="丹药" fontSize={20} />
      </layout>
      <layout name="skills" gap={6} at={[272, 13]}>
        {[1, 2, 3].map(slot => (
          <SkillRow slot={slot} />
        ))}
      </layout>
      <Outlined text="长按连续升级" fontSize={20} color="#bcd0ff" at={[272, -73]} />
    </node>
    <Title name="floor" fontSize={46} at={[0, 278]} />
    <node name="round" at={[0, 226]} active={false}>
      <Toast size={[240, 44]} />
      <Outlined name="value" fontSize={24} />
    </node>
    <SignButton sign="left" at={[-520, 276]} onClick={press(SkyButton.back)} />
    <SignButton sign="help" at={[-440, 276]} onClick={press(SkyButton.rule)} />
    {(['tokens', 'pills'] as const).map((name, index) => (
      <Purse name={name} width={170} at={[236 + 204 * index, 280]}>
        <SignButton sign="plus" side={46} at={[82, 0]} onClick={add(Plus[name])} />
      </Purse>
    ))}
    <Toast name="floorAwards" size={[360, 96]} at={[0, 60]} active={false}>
      <list
        name="cells"
        direction="horizontal"
        size={[336, 84]}
        gap={8}
        lackCenter
        row={<AwardCell side={78} />}
        render={call(Season1007Sky, 'listCallAward')}
      />
    </Toast>
    <Toast name="tips" size={[520, 60]} at={[0, 20]} opacity={0}>
      <Outlined text="您的挑战令不足，请获取后再来挑战" fontSize={26} />
    </Toast>
    <blocker name="mask" size={BACKDROP_SIZE} active={false} />
    <node name="result">
      <Animation clips={[verdict('win'), verdict('lose')]} />
      <ClipSound />
      <sprite name="veil" spriteFrame="theme/white" color="#020c20" size={BACKDROP_SIZE} opacity={0} />
      {['win', 'lose'].map(name => (
        <sprite name={name} spriteFrame={`${res}/${name}`} at={[0, 40]} opacity={0} />
      ))}
    </node>
  </node>
);

/*
 * Builds the elk page as a finished element tree for a larger view to embed. The layer component
 * finds its nodes through the names passed as props, and the buttons call back into that same
 * component, so a name changed in the tree must also change in the props. The ride clip works the
 * same way, moving the team and present sprites by name.
 */
import { Icon, LEFT, Outlined, SignButton, TextButton, Toast } from '@game/assets/theme';
import { BingXueElkAwardLayer, ElkButton } from '@game/client/handle/layerScript/Activity/334/BingXueElkAwardLayer';
import { Animation, call, type Clip, ease } from '@game/engine';
import { PrizeStrip } from '../../kit/parts/draw';
import { PageHead, PageScene } from '../../kit/parts/frames';
import { look } from './look';

/**
 * Passes the button's identifier to clickBtnCb as an argument, so one handler serves the rule,
 * task and draw buttons and has to tell them apart by that value.
 */
const press = (button: string) => call(BingXueElkAwardLayer, 'clickBtnCb', button);

/** The elk gallops off to the left, comes back from the right, and a present jumps off its sledge. */
const FETCH: Clip = {
  name: 'fetch',
  seconds: 2.2,
  nodes: {
    team: {
      x: [
        [0, 0],
        [0.7, -600],
        [0.701, 600],
        [1.5, 0],
      ],
      y: [0, 14, 0, 14, 0, 14, 0, 14, 0, 0, 0, 0],
    },
    present: {
      opacity: [
        [1.45, 0],
        [1.5, 255],
        [2.1, 255],
        [2.2, 0],
      ],
      y: [
        [1.5, 0],
        [1.9, 80, ease.backOut],
      ],
      scale: [
        [1.5, 0.3],
        [1.9, 1.2],
      ],
    },
  },
};

/**
 * The mask is 752 wide, so its edges lie at -376 and 376. The clip's jump from x -600 to 600
 * between 0.7 and 0.701 seconds therefore stays unseen as long as the centred team sprite is
 * narrower than 448. The present starts at opacity 0, because the clip only fades it in from 1.45
 * seconds.
 */
export const elkPage = (
  <node name="elk">
    <BingXueElkAwardLayer props={['keyInfo/icon', 'costIcon']} awardList="list" findBtn="find" elk="ride" />
    <PageScene picture={`${look}/field`} />
    <mask name="ride" size={[752, 300]} at={[0, -44]}>
      <Animation clips={[FETCH]} />
      <sprite name="team" spriteFrame={`${look}/elk`} />
      <sprite name="present" spriteFrame={`${look}/present`} at={[130, 0]} opacity={0} />
    </mask>
    <PageHead look={look} text="麋鹿寻宝，每次必得好礼">
      <Toast size={[130, 38]} at={[236, 2]}>
        <button name="keyInfo" size={[72, 62]} at={[-56, 0]} onClick={call(BingXueElkAwardLayer, 'onClickKey')}>
          <Icon side={52} />
        </button>
        <Outlined name="keys" anchor={LEFT} size={[80, 30]} at={[-22, 0]} />
      </Toast>
      <SignButton name="elkRule" sign="help" side={48} at={[338, 2]} onClick={press(ElkButton.rule)} />
    </PageHead>
    <PrizeStrip />
    <TextButton name="getKeys" tone="gold" text="获取钥匙" at={[-120, -202]} onClick={press(ElkButton.tasks)} />
    <TextButton name="find" text="寻宝" autoGrey at={[120, -202]} onClick={press(ElkButton.draw)} />
    <Toast size={[104, 38]} at={[272, -202]}>
      <Icon name="costIcon" side={44} at={[-30, 0]} />
      <Outlined name="findKeys" anchor={LEFT} at={[-2, 0]} />
    </Toast>
  </node>
);

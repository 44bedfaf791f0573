/*
 * Builds the play's entrance in the room, with a small and a large form that show the count-down
 * to the boss, and the offer to equip the bow. WanPaoEntrance drives the panel through the node
 * names in its props. The offer is not part of the panel's tree: it is handed over as
 * `wearPrefab`, with its own script for accepting and declining.
 */
import { CloseButton, Digits, Icon, LEFT, Outlined, pictureFont, Rays, Title, Toast } from '@game/assets/theme';
import { WanPaoEntrance } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoEntrance';
import { WanPaoWearTips } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoWearTips';
import { Animation, call, type Clip, ease } from '@game/engine';
import { PANEL_NODES, PlayPanel } from '../../parts/PlayPanel';
import { RES } from '../parts/look';

/** "后降临" follows the count-down, and "降临中..." stands in its place. */
const STATE = pictureFont({ h: '后', j: '降', l: '临', z: '中' }, 'display');

/**
 * The path starts at the node that holds the Animation, so it depends on the button being named
 * "wear". First and last values are equal, so the loop restarts without a jump.
 */
const BECKON: Clip = {
  name: 'beckon',
  seconds: 1,
  loop: true,
  easing: ease.sineInOut,
  nodes: { 'wear/icon': { scale: [1, 1.14, 1], angle: [0, 6, 0] } },
};

/** Above the own wheel, whose score it must not cover. */
const wearNode = (
  <node name="wearNode" at={[780, 388]} scale={0.8}>
    <WanPaoWearTips />
    <Animation clips={[BECKON]} playOnLoad />
    <Rays size={[250, 250]} />
    <button name="wear" size={[150, 170]} onClick={call(WanPaoWearTips, 'clickWearHouYiGong')}>
      <sprite spriteFrame="theme/disc-purple" size={[124, 124]} />
      <Icon picture={`${RES}emblem`} side={132} />
      <Title text="装备神弓" fontSize={32} at={[0, -66]} />
    </button>
    <CloseButton name="decline" scale={0.75} at={[74, 64]} onClick={call(WanPaoWearTips, 'clickUnWearHouYiGong')} />
  </node>
);

/**
 * In the small form the clock and "降临中" share one position, and the words start hidden, so only
 * one of them should be active at a time. In the large form the clock and "state" stand side by
 * side in a layout. "state" uses the picture font, so its text must be written with the font's
 * keys: "hjl" is drawn as 后降临.
 */
export default (
  <node name="entrance">
    <WanPaoEntrance
      {...PANEL_NODES}
      bigTimeLabel="bigTime"
      smlTimeLabel="smallTime"
      bowLeftLabel="bowCount"
      bigTipsLabel="state"
      smlTipsNode="smallState"
      wearPrefab={wearNode}
    />
    <PlayPanel
      title="后羿神弓"
      picture={`${RES}emblem`}
      tone="purple"
      onOpen={call(WanPaoEntrance, 'clickMainLayer')}
      onRule={call(WanPaoEntrance, 'clickRuleLayer')}
      inSmall={
        <>
          <Digits name="smallTime" tone="gold" fontSize={22} at={[0, -42]} />
          <Outlined name="smallState" text="降临中" fontSize={20} at={[0, -42]} active={false} />
        </>
      }
    >
      <Outlined text="持有神弓" fontSize={20} at={[-24, 6]} />
      <Digits name="bowCount" tone="gold" fontSize={24} anchor={LEFT} size={[56, 30]} at={[22, 6]} />
      <Toast size={[152, 40]} at={[0, -31]}>
        <layout gap={4}>
          <Digits name="bigTime" tone="gold" fontSize={24} />
          <Outlined name="state" font={STATE} fontSize={20} />
        </layout>
      </Toast>
    </PlayPanel>
  </node>
);

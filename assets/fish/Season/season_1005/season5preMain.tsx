/*
 * Builds the season's main hub: the map, gift and ranking pages behind three tabs, with the
 * season's time, a barrage of passing messages and its switch above them. Season5PreMain gets the
 * hub's shared node names from HUB_NODES and the pages as prefabs.
 */
import { HUB_NODES } from '@game/assets/fish/activity/kit/parts/frames';
import { LEFT, Outlined, TextButton, Toast } from '@game/assets/theme';
import { Barrage, Season5PreMain } from '@game/client/handle/Season/season_5_pre/Season5PreMain';
import { call } from '@game/engine';
import { WideHub } from '../public/parts/WideHub';
import { GiftPage } from './parts/GiftPage';
import { look } from './parts/look';
import { MapPage } from './parts/MapPage';
import { RankPage } from './parts/RankPage';

/**
 * The pages must keep the order of the tab texts, since only position links the two. Each switch
 * button is labelled with the present state and sends the opposite: the one reading on sends
 * TURN_OFF. The barrage has two lanes, at 14 and -14 inside a mask 68 high, each with a hidden
 * text node.
 */
export default (
  <node name="season5preMain">
    <Season5PreMain
      {...HUB_NODES}
      subContentPrefabs={[<MapPage />, <GiftPage />, <RankPage />]}
      pmdNode="barrage"
      pmdSwitchNode="barrageSwitch"
    />
    <WideHub look={look} tabs={['九州', '礼包', '排行']} onRule={call(Season5PreMain, 'clickRuleCb')}>
      <Toast size={[330, 40]} at={[30, 276]}>
        <Outlined name="actTime" fontSize={20} size={[310, 32]} />
      </Toast>
      <node name="barrageSwitch" at={[300, 276]}>
        <TextButton
          name="open"
          text="弹幕：开"
          tone="go"
          size={[126, 46]}
          onClick={call(Season5PreMain, 'onPmdSwitch', Barrage.TURN_OFF)}
        />
        <TextButton
          name="close"
          text="弹幕：关"
          tone="grey"
          size={[126, 46]}
          active={false}
          onClick={call(Season5PreMain, 'onPmdSwitch', Barrage.TURN_ON)}
        />
      </node>
      <mask name="barrage" size={[590, 68]} at={[-88, 194]}>
        {[14, -14].map(y => (
          <node at={[0, y]}>
            <node name="text" active={false}>
              <Outlined fontSize={20} color="#fff3a0" anchor={LEFT} />
            </node>
          </node>
        ))}
      </mask>
    </WideHub>
  </node>
);

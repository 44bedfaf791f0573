import { Figure, HUB_NODES } from '@game/assets/fish/activity/kit/parts/frames';
import {
  BACKDROP_SIZE,
  CloseButton,
  grown,
  Icon,
  LEFT,
  Outlined,
  SignButton,
  Tab,
  TextButton,
  Toast,
} from '@game/assets/theme';
import { Season5PreMain } from '@game/client/handle/Season/season_5_pre/Season5PreMain';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call, type Pair } from '@game/engine';
import { GiftPage } from './parts/GiftPage';
import { look } from './parts/look';
import { MapPage } from './parts/MapPage';
import { RankPage } from './parts/RankPage';

const PAGE: Pair = [956, 536];
const PAGE_AT: Pair = [74, -42];

export default (
  <node name="season5preMain">
    <Season5PreMain
      {...HUB_NODES}
      subContentPrefabs={[<MapPage />, <GiftPage />, <RankPage />]}
      actTime="actTime"
      pmdNode="barrage"
      pmdSwitchNode="barrageSwitch"
    />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <node name="tagList">
        <TagList />
        {['九州', '礼包', '排行'].map((text, index) => (
          <Tab
            name={`tab${index}`}
            text={text}
            spriteFrame={`${look}/look/tab`}
            size={[150, 62]}
            at={[-490, 190 - index * 72]}
            onClick={call(TagList, 'clickTag')}
          />
        ))}
      </node>
      <Figure look={look} at={[-490, -190]} scale={0.66} />
      <sprite name="frame" spriteFrame={`${look}/look/frame`} size={grown(PAGE, 30)} at={PAGE_AT} />
      <sprite name="paper" spriteFrame={`${look}/look/paper`} size={PAGE} at={PAGE_AT} />
      <node name="pages" at={PAGE_AT} />
      <Icon name="title" picture={`${look}/look/title`} size={[360, 76]} at={[-340, 276]} />
      <Toast size={[330, 40]} at={[30, 276]}>
        <Outlined name="actTime" fontSize={20} size={[310, 32]} />
      </Toast>
      <node name="barrageSwitch" at={[300, 276]}>
        <TextButton
          name="open"
          text="弹幕：开"
          tone="go"
          size={[126, 46]}
          onClick={call(Season5PreMain, 'onPmdSwitch', '1')}
        />
        <TextButton
          name="close"
          text="弹幕：关"
          tone="grey"
          size={[126, 46]}
          active={false}
          onClick={call(Season5PreMain, 'onPmdSwitch', '0')}
        />
      </node>
      <SignButton sign="help" at={[430, 276]} onClick={call(Season5PreMain, 'clickRuleCb')} />
      <CloseButton at={[514, 276]} onClick={call(Season5PreMain, 'onClickClose')} />
      <mask name="barrage" size={[590, 68]} at={[-88, 186]}>
        {[17, -17].map(y => (
          <node at={[0, y]}>
            <node name="text" active={false}>
              <Outlined fontSize={22} color="#fff3a0" anchor={LEFT} />
            </node>
          </node>
        ))}
      </mask>
    </blocker>
  </node>
);

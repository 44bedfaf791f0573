/*
 * Shows two cards side by side, each with its figure, privilege list, three award cells and price
 * button. One template is mapped over the slots, and the controller fills the lists through a
 * separate callback for each.
 */
import { CloseButton, Dim, Icon, Rays, Title } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { CostButton } from '@game/assets/widgets/parts/buy';
import { HonourNobleCard } from '@game/client/handle/layerScript/HonourNoble/HonourNobleCard';
import { call } from '@game/engine';
import { ART, PrivilegeLine, Velvet } from './parts/pieces';

/**
 * The order matters: the index plus one picks the rank icon, so the first slot gets "icon1" and
 * the second "icon2".
 */
const SLOTS = [
  { figure: 'knight', title: '骑士卡', render: call(HonourNobleCard, 'listCall1') },
  { figure: 'viscount', title: '子爵卡', render: call(HonourNobleCard, 'listCall2') },
];

/**
 * Both cards repeat the inner names, such as "scrollViewList" and "awards", so a lookup has to
 * start from "knight" or "viscount". Two cards of 510 and a gap of 16 take up 1036.
 */
export default (
  <node name="nobleCard">
    <HonourNobleCard />
    <Dim />
    <sprite spriteFrame={`${ART}cardTitle`} at={[0, 266]} />
    <layout name="gifts" gap={16} at={[0, -30]}>
      {SLOTS.map(({ figure, title, render }, slot) => (
        <Velvet name={figure} size={[510, 500]}>
          <Rays size={[260, 260]} at={[-128, 40]} opacity={150} />
          <sprite spriteFrame={`${ART}${figure}`} at={[-128, 30]} />
          <Icon picture={`${ART}icon${slot + 1}`} side={60} at={[-76, 200]} />
          <Title text={title} fontSize={40} at={[26, 200]} />
          <list
            name="scrollViewList"
            size={[260, 264]}
            at={[118, 28]}
            row={<PrivilegeLine width={260} />}
            render={render}
          />
          <node name="awards" at={[-100, -176]}>
            <AwardRow count={3} side={80} />
          </node>
          <CostButton name="buyBtnPlus" icon="theme/ticket" size={[170, 64]} at={[138, -176]} />
        </Velvet>
      ))}
    </layout>
    <CloseButton at={[508, 258]} onClick={call(HonourNobleCard, 'clickCloseCb')} />
  </node>
);

/*
 * Builds the god war panel in a room, with two score lines and a button to the main window.
 * GodWarEntrance finds its digits by the names passed to it.
 */
import { PANEL_NODES, PlayPanel } from '@game/assets/fish/game/roomPlay/parts/PlayPanel';
import { Digits, LEFT, Outlined, RIGHT, Toast, type ToneName } from '@game/assets/theme';
import { GodWarEntrance } from '@game/client/handle/layerScript/GodWar/GodWarEntrance';
import { call } from '@game/engine';
import { ART } from './look';

/**
 * The name goes to the digits, not to the row, and must agree with the values of p_scoreLb and
 * poolScore in RoomPanel: "weekScore" and "jackpot".
 */
const Line = ({ name, caption, y }: { name: string; caption: string; y: number }) => (
  <Toast size={[156, 36]} at={[0, y]}>
    <Outlined text={caption} fontSize={19} anchor={LEFT} at={[-70, 0]} />
    <Digits name={name} tone="gold" fontSize={22} anchor={RIGHT} size={[100, 28]} at={[70, 0]} />
  </Toast>
);

/** The whole entrance in a camp's room. */
export const RoomPanel = ({ name, emblem, tone }: { name: string; emblem: 'ad' | 'zs'; tone: ToneName }) => (
  <node name={name}>
    <GodWarEntrance {...PANEL_NODES} p_scoreLb="weekScore" poolScore="jackpot" />
    <PlayPanel
      title="诸神之战"
      picture={`${ART}/${emblem}`}
      tone={tone}
      onOpen={call(GodWarEntrance, 'clickMainLayer')}
    >
      <Line name="weekScore" caption="积分" y={5} />
      <Line name="jackpot" caption="奖池" y={-36} />
    </PlayPanel>
  </node>
);

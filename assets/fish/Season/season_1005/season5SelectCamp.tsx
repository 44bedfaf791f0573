/*
 * Lets the player pick one of three camps from shields, then confirm. A press on a shield goes to
 * the Season5PreMapItem on that button, while confirm, rule and close go to Season5SelectCamp.
 * That controller is handed the shields' parent node, so the shields are its direct children.
 */
import { BACKDROP_SIZE, CloseButton, Outlined, SignButton, TextButton, Title, Toast } from '@game/assets/theme';
import { Season5PreMapItem } from '@game/client/handle/Season/season_5_pre/Season5PreMapItem';
import { Action, Season5SelectCamp } from '@game/client/handle/Season/season_5_pre/Season5SelectCamp';
import { PolygonButton } from '@game/client/util/Components/buttons/PolygonButton';
import { call, type Pair } from '@game/engine';
import { look } from './parts/look';

/**
 * The key order places both the shields and the mottoes, at x = -310, 0 and 310. Each key is also
 * a button's name and part of its picture names, so it can't be changed alone.
 */
const MOTTOS = { wei: '唯才是举', shu: '仁德天下', wu: '坐断东南' };
/**
 * The shield's shape around the button's middle, listed in order round the edge. It spans 224 by
 * 296, inside the button's 250 by 316, so the box's corners lie outside the shape.
 */
const OUTLINE: Pair[] = [
  [0, 146],
  [112, 126],
  [112, -10],
  [60, -110],
  [0, -150],
  [-60, -110],
  [-112, -10],
  [-112, 126],
];
const press = (action: string) => call(Season5SelectCamp, 'clickBtnCb', action);

export default (
  <node name="season5SelectCamp">
    <Season5SelectCamp mapNode="shields" />
    <blocker name="field" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
    <Title text="选择你的阵营" fontSize={52} at={[0, 262]} />
    <node name="shields" at={[0, 36]}>
      {Object.keys(MOTTOS).map((camp, index) => (
        <button
          name={camp}
          size={[250, 316]}
          at={[(index - 1) * 310, 0]}
          dips={false}
          onClick={call(Season5PreMapItem, 'checkBtnPolygonCollider')}
        >
          <Season5PreMapItem />
          <PolygonButton points={OUTLINE} />
          <sprite name="normal" spriteFrame={`${look}/shield_${camp}`} />
          <sprite name="select" spriteFrame={`${look}/shield_${camp}_chosen`} active={false} />
        </button>
      ))}
    </node>
    {Object.entries(MOTTOS).map(([camp, motto], index) => (
      <Toast size={[220, 50]} at={[(index - 1) * 310, -152]}>
        <sprite spriteFrame={`${look}/name_${camp}`} at={[-74, 0]} />
        <Outlined text={motto} fontSize={28} at={[24, 0]} />
      </Toast>
    ))}
    <TextButton text="加入阵营" size={[220, 72]} at={[0, -222]} onClick={press(Action.CONFIRM)} />
    <Outlined text="阵营选定后，本赛季不可更改" fontSize={20} at={[0, -284]} />
    <SignButton name="rule" sign="help" at={[436, 272]} onClick={press(Action.RULE)} />
    <CloseButton at={[514, 272]} onClick={press(Action.CLOSE)} />
  </node>
);

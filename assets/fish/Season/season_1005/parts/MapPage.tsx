/*
 * Shows the war map at the left and all about the selected province at the right. Season5PreJzfy
 * is given the names of the nodes it works on, the two state pictures and a template for order
 * marks. A press on a province goes to its Season5PreMapItem, while the buttons beside the map go
 * to Season5PreJzfy with an action. Outlines, middles and sizes come from the same province data
 * as the drawn pictures, so land, names and touch areas coincide.
 */
import {
  Bar,
  colors,
  Icon,
  LEFT,
  Outlined,
  Paper,
  RIGHT,
  Row,
  Text,
  TextButton,
  Toast,
  typeSizes,
} from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Action, Season5PreJzfy } from '@game/client/handle/Season/season_5_pre/Season5PreJzfy';
import { PLACES, Season5CityConfig, Season5PreConfig } from '@game/client/handle/Season/season_5_pre/Season5PreData';
import { Season5PreMapAttackOrDefenceInfo } from '@game/client/handle/Season/season_5_pre/Season5PreMapAttackOrDefenceInfo';
import { Season5PreMapItem } from '@game/client/handle/Season/season_5_pre/Season5PreMapItem';
import { PolygonButton } from '@game/client/util/Components/buttons/PolygonButton';
import { Animation, call, type Clip, type Pair } from '@game/engine';
import { LAND_MARGIN } from '../image/drawings';
import { CAMP_COLORS, CAMP_NAMES, look } from './look';
import { heartOf, MAP_SIZE, outlineOf, placeOf } from './provinces';

const MAP_AT: Pair = [-162, 0];
/**
 * Shared by the paper and the details on it, which are placed from its middle.
 */
const SIDE_AT: Pair = [310, 0];
/**
 * The paper is 16 wider than this and an official's row 8 narrower.
 */
const SIDE_WIDTH = 308;

/**
 * The province data has y growing downwards, as in pictures, but nodes have it growing upwards.
 */
const up = ([x, y]: Pair): Pair => [x, -y];

/** From the map's middle. */
function onMap(id: number, [dx, dy]: Pair = [0, 0]): Pair {
  const [x, y] = placeOf(id).middle;
  // Moves the origin from the map's top left corner to its middle and turns y over. On a map of
  // 600 by 480, a middle of [200, 150] becomes [-100, 90]. `dy` is added after the turn, so it
  // already has to point upwards.
  return [x + dx - MAP_SIZE[0] / 2, MAP_SIZE[1] / 2 - y + dy];
}

/** Where its name stands. */
function heart(id: number, rise: number): Pair {
  // The heart is an offset from the province's middle, so it is turned over before `onMap` adds
  // it. `rise` counts upwards: the name stands at 4, the keep above it at 32 and the state below
  // at -21.
  const [x, y] = up(heartOf(id));
  return onMap(id, [x, y + rise]);
}

/**
 * The button covers the province's whole rectangle, corners included, so the outline is passed to
 * PolygonButton as well, turned over like other offsets. All camps' sprites lie on one another
 * with the same white picture, each tinted in its camp's colour. Only `han` is active at first,
 * and a change of owner is a change of the active sprite.
 */
const Province = ({ id }: { id: number }) => {
  // The fallbacks keep the types plain; the ids come from PLACES.
  const { cityName = '', iconPath = '' } = Season5CityConfig.get(id) ?? {};
  const [width, height] = placeOf(id).size;
  return (
    <button
      name={cityName}
      size={[width, height]}
      at={onMap(id)}
      dips={false}
      onClick={call(Season5PreMapItem, 'checkBtnPolygonCollider')}
    >
      <Season5PreMapItem />
      <PolygonButton points={outlineOf(id).map(up)} />
      {CAMP_NAMES.map(camp => (
        <sprite
          name={camp}
          spriteFrame={`${look}/map/${iconPath}`}
          size={[width + 2 * LAND_MARGIN, height + 2 * LAND_MARGIN]}
          color={CAMP_COLORS[camp]}
          active={camp === 'han'}
        />
      ))}
    </button>
  );
};

/**
 * It ends at the height where it starts, so the loop has no jump. The arrow is also laid out at y
 * 6, the clip's first value.
 */
const BOB: Clip = { name: 'bob', seconds: 0.9, loop: true, nodes: { arrow: { y: [6, 14, 6] } } };

/**
 * Passed to Season5PreJzfy as a template rather than placed on the board. Both marks start hidden,
 * and their names must match `p_attackNode` and `p_defenseNode`.
 */
const OrderMark = () => (
  <node name="armyOrder">
    <Season5PreMapAttackOrDefenceInfo p_attackNode="attack" p_defenseNode="defence" />
    {(['attack', 'defence'] as const).map(name => (
      <Toast name={name} size={[112, 28]} at={[4, 2]} active={false}>
        <Icon picture={`${look}/${name === 'attack' ? 'swords' : 'shield'}`} side={34} at={[-50, 0]} />
        <Outlined name="lb" fontSize={18} at={[12, 0]} />
      </Toast>
    ))}
  </node>
);

/**
 * The order of the children is the order of the layers: silk, tinted land, then relief, which
 * therefore keeps its own colours, then names, keeps, states and orders. Keeps and states have no
 * names of their own and follow the order of PLACES, as the provinces do, so the lists must stay
 * in step. The whole board is scaled, so places inside it are in map units.
 */
const Board = () => (
  <node name="board" at={MAP_AT} scale={0.955}>
    <sprite spriteFrame={`${look}/silk`} />
    <node name="cityMap">
      {PLACES.map(id => (
        <Province id={id} />
      ))}
    </node>
    <sprite spriteFrame={`${look}/relief`} />
    {PLACES.map(id => (
      <Outlined text={Season5CityConfig.get(id)?.cityName} fontSize={23} at={heart(id, 4)} />
    ))}
    <node name="mainCity">
      {PLACES.map(id => (
        <Icon picture={`${look}/keep`} side={40} at={heart(id, 32)} active={false} />
      ))}
    </node>
    <node name="cityState">
      {PLACES.map(id => (
        <sprite spriteFrame={`${look}/attackable`} size={[74, 25]} at={heart(id, -21)} active={false}>
          <Text name="state" fontSize={20} />
        </sprite>
      ))}
    </node>
    <node name="orders">
      <node name="selected" active={false}>
        <Animation clips={[BOB]} playOnLoad />
        <Icon name="arrow" picture={`${look}/pointer`} side={38} at={[0, 6]} />
      </node>
    </node>
  </node>
);

/**
 * A row for the list of officials, 300 wide. The level starts and the nickname ends 8 from the
 * edges, at -142 and 142. The nickname's box of 190 reaches left to -48, just clear of the camp
 * centred at -70.
 */
const JobRow = () => (
  <Row name="job" size={[SIDE_WIDTH - 8, 30]}>
    <Text name="lv" fontSize={20} anchor={LEFT} at={[-142, 0]} />
    <Text name="camp" fontSize={20} at={[-70, 0]} />
    <Text name="nick" font="font/body" fontSize={20} anchor={RIGHT} size={[190, 26]} at={[142, 0]} />
  </Row>
);

/**
 * All the buttons of the side panel share one handler and differ only in the action they pass.
 */
const press = (action: string) => call(Season5PreJzfy, 'clickBtnCb', action);

/** All about the selected province. */
const Selected = () => (
  <node name="selectedPlace" at={SIDE_AT}>
    <sprite name="banner" spriteFrame={`${look}/han1`} size={[SIDE_WIDTH, 66]} at={[0, 222]} />
    <Icon name="bannerFlag" side={64} at={[-112, 232]} />
    <node name="curCity" at={[14, 222]}>
      {CAMP_NAMES.map(camp => (
        <Outlined name={camp} fontSize={36} outline="#3a1010" active={camp === 'han'} />
      ))}
    </node>
    <Icon name="ownFlag" side={46} at={[-126, 166]} />
    <Text text="我的官职" fontSize={20} anchor={LEFT} at={[-96, 166]} />
    <Text name="job" fontSize={22} color="#b8281c" anchor={RIGHT} size={[140, 30]} at={[146, 166]} />
    <node name="totalProgress" at={[0, 130]}>
      {CAMP_NAMES.slice(1).map((camp, index) => (
        <node name={camp} at={[0, -index * 34]}>
          <Outlined
            text={Season5PreConfig.getShowNameByCamp(index + 1).zh}
            fontSize={22}
            color={CAMP_COLORS[camp]}
            outline="#ffffff"
            at={[-136, 0]}
          />
          <Bar name="progress" tone={(['blue', 'go', 'red'] as const)[index]} size={[260, 26]} at={[18, 0]}>
            <Outlined name="prolab" fontSize={18} />
          </Bar>
        </node>
      ))}
    </node>
    <Text text="州中官员" fontSize={typeSizes.body} at={[0, 24]} />
    <Text name="nobody" text="虚位以待" color={colors.faded} at={[0, -50]} active={false} />
    <list
      name="officials"
      size={[SIDE_WIDTH, 132]}
      at={[0, -58]}
      gap={3}
      row={<JobRow />}
      render={call(Season5PreJzfy, 'listCall')}
    />
    <node name="actions" at={[-77, -164]}>
      <TextButton name="attack" text="进攻" tone="red" size={[146, 60]} onClick={press(Action.ATTACK)} />
      <TextButton
        name="defence"
        text="防守"
        tone="blue"
        size={[146, 60]}
        onClick={press(Action.DEFEND)}
        active={false}
      />
    </node>
    <TextButton text="功勋榜" tone="gold" size={[146, 60]} at={[77, -164]} onClick={press(Action.RANK)} />
    <node name="token" at={[-112, -226]}>
      <AwardCell side={58} />
    </node>
    <TextButton text="发布军令" tone="purple" size={[214, 54]} at={[42, -226]} onClick={press(Action.ORDER)} />
  </node>
);

/**
 * The strings given to Season5PreJzfy are node names from Board and Selected, so a node renamed
 * there has to be renamed here too. `actions` holds attack and defence, of which only attack is
 * active at first. The paper comes before Selected so that it lies behind the details.
 */
export const MapPage = () => (
  <node name="warMap">
    <Season5PreJzfy
      curFlag="ownFlag"
      curCamp="banner"
      curCamp2="bannerFlag"
      curLv="job"
      cityRank="officials"
      btnStateNode="actions"
      displaySps={[`${look}/attackable`, `${look}/own`]}
      tokenCost="token"
      mapAttackInfoItem={<OrderMark />}
      mapAttackInfoNode="orders"
      currentSelectNode="selected"
    />
    <Board />
    <Paper size={[SIDE_WIDTH + 16, 516]} at={SIDE_AT} />
    <Selected />
  </node>
);

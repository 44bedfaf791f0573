import { placeRoomList } from '@game/client/handle/hall/scene/placeRoomList';
import type { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Node } from '@game/engine';
import { SeasonNames } from './seasonNames';

export enum SeasonHallRoomShowTypeEnum {
  /** In the hall's own area for them. */
  NORMAL,
  /** In a view. */
  POPVIEW,
}

interface SeasonModel {
  /** The art of the hall's tile, in its small and its large form. */
  min_path: string;
  max_path: string;
  /** The season's own list of rooms. */
  hallRoomPath: string;
  showType: SeasonHallRoomShowTypeEnum;
  /** The name of the view, where one holds the rooms. */
  name: string;
}

const NO_MODEL = {
  min_path: '',
  max_path: '',
  hallRoomPath: '',
  showType: SeasonHallRoomShowTypeEnum.NORMAL,
  name: '',
};

const modelIn = (folder: string, file: string, more?: Partial<SeasonModel>): SeasonModel => ({
  ...NO_MODEL,
  min_path: `fish/Season/${folder}/${file}min`,
  max_path: `fish/Season/${folder}/${file}max`,
  ...more,
});
const roomsIn = (folder: string, file: string) => ({ hallRoomPath: `fish/Season/${folder}/${file}RoomView` });

const PROVINCES = modelIn('season_1005/model', 'season1005');

/** The seasons that have a tile or a list of rooms of their own. */
const MODELS: Partial<Record<number, SeasonModel>> = {
  1005: PROVINCES,
  1006: PROVINCES,
  1007: modelIn('season_1007/model', 'season1007', roomsIn('season_1007/model', 'season1007')),
  5: modelIn('season_5/modle', 'season5', {
    ...roomsIn('season_5/modle', 'season5'),
    showType: SeasonHallRoomShowTypeEnum.POPVIEW,
    name: 'SEASON_5_HALLROOM',
  }),
  6: modelIn('season_6/modle', 'season6', roomsIn('season_6/modle', 'season6')),
};

/** The seasons whose tile has a new-year dress. */
const NEW_YEAR_SEASONS = new Set([6]);

/** What hall and rooms need of the seasons. */
export const SeasonConstanVals = {
  ...SeasonNames,
  /** What a season's icon in a room opens unless its prefab names another. */
  SeasonEntranceIconActView: ViewConstantVals.SEASON_3_GIFT,

  getSeasonModeInfoByID(id: number): SeasonModel {
    const model = MODELS[id] ?? NO_MODEL;
    const dress = NEW_YEAR_SEASONS.has(id) && GameUtil.getIsNweYearSkin() ? '_newYear' : '';
    return { ...model, min_path: model.min_path + dress, max_path: model.max_path + dress };
  },

  /** Puts the season's list of rooms into its place in the hall, once. */
  getHllListNode(owner: ResourceKeepComponent, parent: Node, done: () => void): Promise<void> {
    const { hallRoomPath } = SeasonConstanVals.getSeasonModeInfoByID(GameUtil.globalDataInfo.seasonResp?.seasonId ?? 0);
    return placeRoomList(owner, hallRoomPath || 'fish/Season/hall/seasonNode', { parent, name: 'seasonNode', done });
  },
};

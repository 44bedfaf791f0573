import { PATH_TABLE } from '@game/common/fish/paths';
import { Path } from './Path';

/** The paths that the server names by id. Each is built once and shared by all its fish. */
export class FishPath {
  static readonly instance = new FishPath();

  readonly path = PATH_TABLE;
  private readonly pathMap = new Map<number, Path>();

  static getPath(pathId: number): Path | null {
    const { path, pathMap } = FishPath.instance;
    if (path[pathId] && !pathMap.has(pathId)) pathMap.set(pathId, new Path(path[pathId]));
    return pathMap.get(pathId) ?? null;
  }
}

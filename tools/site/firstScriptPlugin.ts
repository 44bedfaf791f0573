import type { Plugin } from 'vite';
import { onlyForPlayers } from './builds.ts';
import { projectPath } from './chunks.ts';

/** Of the features, only those that a player meets up to the login view. */
const FEATURES_BEFORE_LOGIN =
  /^(client\/handle\/(loading|login|welcome)|assets\/(scenes|theme|fish\/(loading|new_login)))\//;
/** Every other feature shares its descriptors of views, and these few names. */
const SHARED = new Set(
  [
    'Game/roomPlay/RoomPlayConfig',
    'Game/roomPlay/fourSymbols/FourSymbolsConstants',
    'Game/wing/WingConstanVals',
    'NewPlayerGuide/GuideGlobalData',
    'Season/season_1007/Season1007Config',
    'Season/seasonNames',
    'layerScript/HonourNoble/NobleNotifyManager',
    'layerScript/channel/qzone/QzoneHideButtonScript',
    'layerScript/channel/weChat/welfare',
  ].map(name => `client/handle/${name}.ts`),
);
const FEATURE = /^(client\/handle|assets\/[^/]+)\//;

const mayComeFirst = (path: string) =>
  !FEATURE.test(path) || FEATURES_BEFORE_LOGIN.test(path) || path.endsWith('/views.ts') || SHARED.has(path);

/** Fails a build whose first script holds parts of features that nobody needs before the login view. */
export function firstScriptPlugin(): Plugin {
  return {
    name: 'first-script',
    apply: onlyForPlayers,
    generateBundle(_options, bundle) {
      const chunks = Object.values(bundle).filter(file => file.type === 'chunk');
      const { modules } = chunks.find(({ isEntry }) => isEntry)!;
      const problems = Object.keys(modules)
        .filter(id => !mayComeFirst(projectPath(id)))
        .map(id => {
          const importers = this.getModuleInfo(id)!.importers.filter(importer => importer in modules);
          return `${projectPath(id)}, for ${importers.map(projectPath).join(', ')}`;
        });
      if (problems.length > 0) {
        this.error(`The first script holds what nobody needs before the login view:\n${problems.join('\n')}`);
      }
    },
  };
}

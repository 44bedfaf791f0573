import { type Feature, feature } from '@game/server/feature';

/** Start options for a server whose configuration has these values in place of its own. */
export const configured = (values: Record<string, string | number | object>): { extraFeatures: Feature[] } => ({
  extraFeatures: [feature('configured', ({ when }) => when('configure', config => Object.assign(config, values)))],
});

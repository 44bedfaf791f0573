/*
 * Ties the name of the artifact config to its loader.
 */
import { loadArtifacts, SQConstanVals } from './ShenQiConstanvals';

export const systemConfigs = { [SQConstanVals.SQCONFIGNAME]: loadArtifacts };

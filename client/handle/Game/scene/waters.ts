const BLUE = '#1573b3';

/** By the name of a sea's picture. */
const WATERS: Readonly<Partial<Record<string, string>>> = {
  /** The north sea. */
  bg: '#398cc1',
  bg2: '#16949d',
  bg3: '#345abd',
  bg4: '#543cb3',
  bg5: '#2c91b2',
  bg6: '#198f7a',
  bg7: '#b578b9',
  bgExtra: '#0f3b66',
  season1: '#2da3b2',
  season2: '#108ed6',
  season3: '#cd7c53',
  season4: '#589dd4',
  season5: '#2f318d',
  season_cj: '#1c87af',
  season_gj: '#6d3ebc',
  godWarBg_AD: '#2d7aba',
  godWarBg_ZS: '#6d68d9',
  bg_bossWar_1: '#6a2a57',
  bg_worldboss_1: '#1e4e74',
  mecha: '#2472b6',
  carnival: '#893cb3',
};

/** The colour that things far off take in the sea of this picture. */
export const waterOf = (path = ''): string => WATERS[path.split('/').at(-1) ?? ''] ?? BLUE;

/** The lower, the better. */
export enum WorldCupQualityEnum {
  SSR,
  SUPER,
  GOOD,
  NORMAL,
  UNIVER,
}

export enum FootBallErTypeEnum {
  MENJIANG = 1,
  ZUO_HOUWEI,
  ZUO_ZHONGWEI,
  YOU_ZHONGWEI,
  YOU_HOUWEI,
  ZUO_ZHONGCHANG,
  ZHONGCHANG,
  YOU_ZHONGCHANG,
  ZUO_BIANFENG,
  ZHONGFENG,
  YOU_BIANFEGN,
  /** Fits no position, and only feeds other cards. */
  UNIVER,
}

export const TEAM_SIZE = 11;
/** Two S cards of this level can be broken through into an SSR card. */
export const TOP_LEVEL = 10;

/** The teams to challenge, by the name that the server sends. */
export const WorldCupCountryInfo: Readonly<Record<string, { name: string; flag: string }>> = {
  卡塔尔足球队: { name: '卡塔尔国家队', flag: 'kte' },
  巴西足球队: { name: '巴西国家队', flag: 'bx' },
  比利时足球队: { name: '比利时国家队', flag: 'bls' },
  法国足球队: { name: '法国国家队', flag: 'fg' },
  阿根廷足球队: { name: '阿根廷国家队', flag: 'agt' },
  英格兰足球队: { name: '英格兰国家队', flag: 'ygl' },
  西班牙足球队: { name: '西班牙国家队', flag: 'xby' },
  葡萄牙足球队: { name: '葡萄牙国家队', flag: 'pty' },
  墨西哥足球队: { name: '墨西哥国家队', flag: 'mxg' },
  荷兰足球队: { name: '荷兰国家队', flag: 'hl' },
  丹麦足球队: { name: '丹麦国家队', flag: 'dm' },
  德国足球队: { name: '德国国家队', flag: 'dg' },
  乌拉圭足球队: { name: '乌拉圭国家队', flag: 'wlg' },
  瑞士足球队: { name: '瑞士国家队', flag: 'rs' },
  美国足球队: { name: '美国国家队', flag: 'mg' },
  克罗地亚足球队: { name: '克罗地亚国家队', flag: 'kldy' },
  塞内加尔足球队: { name: '塞内加尔国家队', flag: 'snje' },
  伊朗足球队: { name: '伊朗国家队', flag: 'yl' },
  日本足球队: { name: '日本国家队', flag: 'rb' },
  摩洛哥足球队: { name: '摩洛哥国家队', flag: 'mlg' },
  塞尔维亚足球队: { name: '塞尔维亚国家队', flag: 'sewy' },
  波兰足球队: { name: '波兰国家队', flag: 'bl' },
  韩国足球队: { name: '韩国国家队', flag: 'hg' },
  突尼斯足球队: { name: '突尼斯国家队', flag: 'tns' },
  喀麦隆足球队: { name: '喀麦隆国家队', flag: 'eml' },
  加拿大足球队: { name: '加拿大国家队', flag: 'jnd' },
  厄瓜多尔足球队: { name: '厄瓜多尔国家队', flag: 'egde' },
  沙特阿拉伯足球队: { name: '沙特国家队', flag: 'st' },
  加纳足球队: { name: '加纳国家队', flag: 'jn' },
  哥斯达黎加足球队: { name: '哥斯达黎加国家队', flag: 'gsdlj' },
  威尔士足球队: { name: '威尔士足球队', flag: 'wes' },
  澳大利亚足球队: { name: '澳大利亚国家队', flag: 'adly' },
};

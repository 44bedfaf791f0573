import { encodeFrame, GAMECODE } from '@game/common/frame';
import { buildProto, CmdCode, type Draft, type MessageType } from '@game/common/proto';
import { HandleMsgPack } from '@game/client/mesgutil/HandleMsgPack';
import { MessageUtil } from '@game/client/mesgutil/MessageUtil';
import { type Benchmark, timeSideBySide } from '@game/tests/benchmark';
import { readSchemaFiles } from '@game/tools/proto/generate';
import protobuf from 'protobufjs';

function sample<T>(cmd: number, type: MessageType<T>, record: NoInfer<Draft<T>>) {
  const body = type.encode(record);
  return { cmd, type, body, message: encodeFrame({ mainCode: GAMECODE, cmd, userId: 1001, body }) };
}

const caught = { fishid: 70_412, fishState: true, charid: 1, bulletId: 2 ** 34, fishScore: 2400, fishDeadMutiple: 24 };
const fish = { fishid: 70_413, fishScore: 12, fishspeed: 80, fishType: 9, fishpath: 31, liveSeconds: 40 };

/** What a busy room hears most. */
const SAMPLES = [
  sample(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp, { fishscore: 1_250_000, bulletId: 2 ** 34 }),
  sample(CmdCode.GAMESERVER_FISHFIREOTHER, buildProto.GameServerFishBulletResp, {
    charid: 1,
    bulletId: 2 ** 34,
    bulletx: 568.5,
    bullety: 60,
    bulletangle: 4.2,
    fishscore: 980_000,
  }),
  sample(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, {
    fishscore: 1_252_400,
    gameServerFishFishState: [caught, caught],
  }),
  sample(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, { fishInfo: Array(6).fill(fish) }),
];

export const measure: Benchmark = () => {
  const library = new protobuf.Root();
  for (const { text } of readSchemaFiles()) protobuf.parse(text, library, { keepCase: true });
  const yardsticks = SAMPLES.map(({ type, body }) => ({ type: library.lookupType(type.name), body }));

  const dispatcher = HandleMsgPack.getHandleMsgPack();
  const listener = { latest: null as unknown };
  for (const { cmd, type } of SAMPLES) {
    dispatcher.regCmd(listener, cmd, (_cmd, bytes) => (listener.latest = type.decode(bytes)));
  }

  const [ours, theirs] = timeSideBySide(
    [
      () => SAMPLES.forEach(({ message }) => dispatcher.fire(MessageUtil.read(message) ?? undefined)),
      () => yardsticks.forEach(({ type, body }) => (listener.latest = type.decode(body))),
    ],
    5000,
  );
  dispatcher.popRegCmdForTarget(listener);
  return [
    {
      what: "Frames read, decoded and delivered, against the library's decoding",
      value: ours / theirs,
      unit: '×',
      aim: 1.43,
    },
    { what: 'Frames read, decoded and delivered', value: (SAMPLES.length * 1000) / ours, unit: 'a second' },
  ];
};

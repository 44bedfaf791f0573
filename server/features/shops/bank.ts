/*
 * Moves beans between the score a player carries and his bank, and keeps a record of each move.
 * The commands for deposits and withdrawals end in move(), which checks the amount, lets the
 * wallet do the transfer and notes the balance before and after. The queries only read the two
 * balances.
 */
import { BANK_RECORDS_PATH, type BankRecord } from '@game/common/data/records';
import { dateTimeText } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { records } from '../../families/records';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** The beans that a player doesn't carry, and a record of all deposits and withdrawals. */
export const bank = feature('bank', kit => {
  const { onPlayer, when, scenario, world } = kit;
  const note = records<BankRecord>(kit, BANK_RECORDS_PATH);

  function move(player: Player, way: 'deposit' | 'withdraw', amount: number) {
    if (amount < 1) throw new Refusal('数量有误');
    const { wallet } = player;
    // Read before the transfer, as the record needs the old and the new balance. Taking 25,000
    // from 100,000 notes a SwapScore of -25,000 and an end of 75,000.
    const before = wallet.bank;
    wallet[way](amount);
    // Noted after the transfer, so one that throws leaves no record.
    note(player, {
      CollectDate: dateTimeText(world.clock.now()),
      TradeType: way === 'deposit' ? '存入' : '取出',
      SwapScore: wallet.bank - before,
      SourceBank: before,
      operationend: wallet.bank,
    });
    return { SourceScore: wallet.score, SourceInsureScore: wallet.bank };
  }

  when('configure', config => (config.feature_bank_jilu = 1));

  for (const command of [CmdCode.BANK_QUERY, CmdCode.GAMESERVER_BANK_QUERY]) {
    onPlayer(command, { reply: buildProto.BankQueryResp }, ({ player, reply }) =>
      reply({ score: player.wallet.score, insureScore: player.wallet.bank }),
    );
  }

  for (const command of [CmdCode.BANK_TAKE, CmdCode.GAMESERVER_BANK_TAKE]) {
    const messages = { request: buildProto.BankTakeScoreReq, reply: buildProto.BankTakeScoreResp };
    onPlayer(command, messages, ({ player, request, reply }) => reply(move(player, 'withdraw', request.lTakeScore)));
  }

  onPlayer(
    CmdCode.BANK_SAVE,
    { request: buildProto.BankSaveScoreReq, reply: buildProto.BankSaveScoreResp },
    ({ player, request, reply }) => reply(move(player, 'deposit', request.lSaveScore)),
  );

  scenario('bank', {
    ...VETERAN,
    about: 'Savings, and three pages of records',
    arrange(player) {
      // Six rounds make 12 records and add 2,100,000 - 150,000 = 1,950,000 beans to the bank.
      for (let round = 1; round <= 6; round++) {
        move(player, 'deposit', round * 100_000);
        move(player, 'withdraw', 25_000);
      }
    },
  });

  scenario('savings', {
    about: 'Nothing to fire with, but beans in the bank',
    score: 0,
    // Set directly on the record, so the beans are there without a noted deposit.
    arrange: ({ record }) => (record.bank = 50_000),
  });
});

#include "client/screens/casino/DrawRound.h"

#include "client/manager/apiManager.h"
#include "client/screens/casino/BetTable.h"
#include "client/screens/casino/replies.h"

namespace tables {

void DrawRound::open() {
    table.openRound([this] { takeBets(); });
}

void DrawRound::takeBets() {
    table.resetGame();
    table.enableBet();
}

void DrawRound::commit() {
    table.disableBet();
    const auto& bets = table.book().bets;
    table.ask(table.spec.draw, {{"betstakes", bets ? Json(*bets) : Json::array()}},
              [this](const Json& reply) { received(reply); });
}

void DrawRound::received(const Json& reply) {
    if (const auto outcome = decode(table.spec, reply)) return table.present(*outcome, [this] { open(); });
    failedToRead(reply);
    table.presentRefusal([this] { takeBets(); });
}

}  // namespace tables

#include "client/screens/casino/DrawRound.h"

#include "client/screens/casino/BetTable.h"

namespace tables {

void DrawRound::open() {
    table.resetGame();
    table.enableBet();
}

void DrawRound::commit() {
    table.disableBet();
    table.ask(table.spec.draw, {{"betstakes", *table.book().bets}}, [this](const Json& reply) { received(reply); });
}

void DrawRound::received(const Json& reply) {
    const auto outcome = table.decoded(reply);
    if (!outcome) return open();
    table.present(*outcome, [this] { open(); });
}

}  // namespace tables

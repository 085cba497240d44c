// The rounds of a table for many players. The server's clock opens and closes the bets, and only confirmed bets count.
#pragma once

#include "client/screens/casino/Rounds.h"
#include "client/screens/casino/RoundTimer.h"
#include "client/widget/casino/Betting.h"
#include "client/widget/casino/History.h"
#include "client/widget/casino/RoundDisplay.h"

namespace tables {

class BetTable;

class SharedRounds : public Rounds {
public:
    struct Views {  // the parts of the screen that show the round
        Betting& betting;
        History& history;
        RoundDisplay& display;
    };
    SharedRounds(BetTable&, Views);

    void start(const Json& init) override;
    void sendBets() override;

private:
    void listen();
    void enterBetting(bool aloud);
    void receiveBetReply(const Json& reply, bool inRound);
    void receivePoll(const Json& reply);
    void closeBets();
    void waitForNextRound();
    void receiveResult(const Json& reply);
    void resetGame(bool dimmed);
    void initRound(const Json& reply);

    BetTable& table;
    const ClockSpec& spec;
    const Views views;
    RoundTimer timer;
    std::optional<Bets> latestBets;  // of this visit; kept only if `ClockSpec::keepsRebet` is set
};

}  // namespace tables

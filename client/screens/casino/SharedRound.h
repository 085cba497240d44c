// The rounds of a table that many share: the server's clock opens and closes the bets, and only confirmed ones count.
#pragma once

#include "client/screens/casino/Round.h"
#include "client/screens/casino/RoundTimer.h"
#include "client/widget/casino/Betting.h"
#include "client/widget/casino/History.h"
#include "client/widget/casino/RoundDisplay.h"

namespace tables {

class BetTable;

class SharedRound : public Round {
public:
    struct Views {  // what shows the round
        Betting& betting;
        History& history;
        RoundDisplay& display;
    };
    SharedRound(BetTable&, Views);

    void start(const Json& init) override;
    void commit() override;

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
    std::optional<Bets> latestBets;  // the latest bets of this visit, where REBET keeps to them
};

}  // namespace tables

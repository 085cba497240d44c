// A hand against a banker; the players take turns as banker. The others all bet at the same time, one to five stakes
// each. Then all cards are shown for a while, and each player wins from or loses to the banker. A move is {"bet":
// amount}; games may add further members. A player who bets 0 sits the hand out; the server bets 0 for a player whose
// time is up.
#pragma once

#include "operator/multiplayer/Round.h"

namespace standin::multiplayer {
class BankRound : public Round {
protected:
    BankRound(Deal, int mostOdds, double showSeconds);

    virtual int factorOf(int player) const = 0;  // the player wins this many times the bet, or loses it if below 0

    bool act(int player, const Json& move) override;
    Json robotMove(int player) const override;
    Json timeoutMove(int player) const override;

    bool open() const;      // all players have moved, so nothing is hidden any more
    Json bankView() const;  // the members `banker` and `players`; the game adds the cards, tiles or dice

    const int banker;

private:
    void begin() override;
    Turn turn() const override;
    void elapse() override;
    Json legal(int player) const override;
    std::optional<Incomes> incomes() const override;

    Money mostFor(int player) const;
    Money betOf(int player) const { return bets[std::size_t(player)].value_or(0); }

    const int mostOdds;
    const double showSeconds;
    std::vector<std::optional<Money>> bets;  // the banker never has one
    bool over = false;
};
}  // namespace standin::multiplayer

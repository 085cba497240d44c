// A hand against a bank that another player holds in each hand. The others bet one to five stakes, all at once; then
// everything lies open for a while, and each settles singly with the banker. A move is {"bet": amount}, to which a game
// may add more.
#pragma once

#include "operator/multiplayer/Round.h"

namespace standin::multiplayer {
class BankRound : public Round {
protected:
    BankRound(Deal, int mostOdds, double showSeconds);

    virtual int factorOf(int player) const = 0;  // how many times his bet the player wins, or loses if below 0

    bool act(int player, const Json& move) override;
    Json robot(int player) const override;
    Json idle(int player) const override;

    bool open() const;      // all have bet, so nothing is hidden any more
    Json bankView() const;  // the members `banker` and `players`, to which a game adds what it has dealt

    const int banker;

private:
    void begin() override;
    Turn turn() const override;
    void elapse() override;
    Json legal(int player) const override;
    std::optional<Incomes> incomes() const override;

    Money mostFor(int player) const;

    const int mostOdds;
    const double showSeconds;
    std::vector<Money> bets;
    bool over = false;
};
}  // namespace standin::multiplayer

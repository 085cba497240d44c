// A hand that is bet on street by street, under a dealer's button that moves on with each hand. A move is {"action":
// "fold"}, {"action": "call"}, which also checks, or {"action": "raise", "to": …}.
#pragma once

#include "operator/multiplayer/Round.h"
#include "rules/betting/Betting.h"

namespace standin::multiplayer {
class BettingRound : public Round {
protected:
    BettingRound(Deal, int streets, Money leastBet);

    virtual void dealStreet() = 0;                 // deals a street after the first; `street` is its number, from 0
    virtual int strengthOf(int player) const = 0;  // at the showdown the greatest wins
    // How likely the player seems to win, from 0 to 1, by what he sees: robots bet by it.
    virtual double promiseOf(int player) const = 0;

    int after(int player) const { return (player + 1) % deal.count(); }
    bool shows(int player) const;  // whether the player's hand lies open
    // The members `dseatindex`, `pot` and `players`, to which a game adds the players' cards.
    Json bettingView() const;

    ::rules::Betting betting;
    const int button;
    const Money leastBet;
    int street = 0;

private:
    Turn turn() const override;
    void elapse() override;
    Json legal(int player) const override;
    bool act(int player, const Json& move) override;
    Json robot(int player) const override;
    Json idle(int player) const override;
    std::optional<Incomes> incomes() const override;

    const int streets;
    int moves = 0;
    bool over = false;
};
}  // namespace standin::multiplayer

// A hand with several streets: in each, some cards are dealt, and then the players bet. The dealer's button moves on
// with each hand. A move is {"action": "fold"}, {"action": "call"}, which is also used to check, or {"action": "raise",
// "to": …}.
#pragma once

#include "operator/multiplayer/Round.h"
#include "rules/betting/Betting.h"

namespace standin::multiplayer {
class PokerRound : public Round {
protected:
    PokerRound(Deal, int streets, Money leastBet);

    // Deals the cards of the next street, whose number is `street`. Not called for the first street, which is number 0.
    virtual void dealStreet() = 0;
    virtual int strengthOf(int player) const = 0;  // the highest number wins the showdown
    // The player's chance to win, from 0 to 1, judged by the cards that this player sees. Robots bet by it.
    virtual double winChanceOf(int player) const = 0;

    int after(int player) const { return (player + 1) % deal.count(); }
    bool shows(int player) const;  // whether everybody sees the player's hand
    // The members `dseatindex`, `pot` and `players`; the game adds the players' cards.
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
    Json robotMove(int player) const override;
    Json timeoutMove(int player) const override;
    std::optional<Incomes> incomes() const override;

    const int streets;
    int moves = 0;
    bool over = false;
};
}  // namespace standin::multiplayer

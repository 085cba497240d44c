// A judge of the figures around a slot's reels: the bet and the balance, the name of the won line, and the free games
// with their multiplier and total. In every tick each figure must follow from the server's replies.
#pragma once

#include "client/screens/slot/Slot.h"
#include "tour/Visit.h"

#include <set>

struct SlotBet {
    int lines;
    Money stake, total;
    int level = 1;  // the bet's level, in a game that has levels
};

class Readouts {
public:
    // `before` is the player's balance before the bet, `paid` is what the bet has won.
    Readouts(const Visit&, const Slot&, const SlotBet&, Money before, Money paid);

    void pays(Money all) { paid = all; }

    // `shown` is the reply's entry for the result on the reels; null while the reels turn. `gamesWon` is the number of
    // free games so far, including those that this entry wins.
    void watch(const Json* shown, std::int64_t gamesWon);

    // Called when the win of the paid spin appears. The sounds must fit the size of that win, and may also count the
    // jackpot.
    void hearWin(const Json& shown, Money jackpot) const;

    // Called while the reels of a free game turn. `gamesLeft` free games are left. Until this game's result is shown,
    // the total may be any of the sums `before`.
    void watchFree(const Json& draw, const Json& game, std::int64_t gamesLeft, const std::vector<Money>& before);

private:
    void watchBet() const;
    void watchBalance();
    void watchNamedLine(const Json& shown);
    std::set<int> darkLines() const;
    bool isLit(int line) const;
    void watchBoxes(int named);
    void watchGamesWon(const Json& shown, std::int64_t inAll) const;
    bool drawsOnly(int line) const;
    bool framesOnlyAs(int line) const;
    void watchBadges(const Json& shown) const;
    bool marksOnly(const std::vector<slots::Cell>& won) const;

    const Visit& visit;
    const Slot& slot;
    const Playfield& field;
    const SlotBet bet;
    const Money least;
    Money paid;
    const Text& balance;
    const PayLineBox& named;

    bool landed = false;  // whether a result of this round has been shown
    Money owned;
    Money win = 0;  // what the win field showed last
    std::string lastBalance;
    std::vector<std::string> lastNamed;
    int namedFor = 0;  // in ticks
    std::set<int> darkBefore;
    Json wins;  // the won lines that are shown in turn
};

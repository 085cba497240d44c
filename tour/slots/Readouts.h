// Watches the figures around the reels: the bet and the balance, the line that is named, the free games with their
// multiplier and total. In every tick each must follow from the server's replies.
#pragma once

#include "client/screens/slot/Slot.h"
#include "tour/Visit.h"

#include <set>

struct SlotBet {
    int lines;
    Money stake, total;
    int level = 1;  // in a game that has them
};

class Readouts {
public:
    // `before` is the player's balance before the bet, `paid` what he gets for it.
    Readouts(const Visit&, const Slot&, const SlotBet&, Money before, Money paid);

    void pays(Money all) { paid = all; }

    // `shown` is the entry of the reply that lies on the reels; null while they turn.
    void watch(const Json* shown, Money gamesWon);  // `gamesWon`: free games in all, with those of that entry

    // Called as the paid spin's win appears: the sounds must fit its size, to which they may add the jackpot.
    void hearWin(const Json& shown, Money jackpot) const;

    // Called while the reels of a free game turn; `left` free games are left. Until then any of the sums `before` may
    // be shown as won.
    void watchFree(const Json& draw, const Json& game, Money left, const std::vector<Money>& before);

private:
    void watchBet() const;
    void watchBalance();
    void watchNamedLine(const Json& shown);
    std::set<int> darkLines() const;
    bool isLit(int line) const;
    void watchBoxes(int named);
    void watchGamesWon(const Json& shown, Money inAll) const;
    bool drawsOnly(int line) const;
    bool framesOnlyAs(int line) const;
    void watchBadges(const Json& shown) const;
    bool marksOnly(const std::vector<slots::Cell>& won) const;
    void must(bool held, const std::string& otherwise) const { visit.must(held, otherwise); }

    const Visit& visit;
    const Slot& slot;
    const Playfield& field;
    const SlotBet bet;
    const Money least;
    Money paid;
    const Text& balance;
    const PayLineBox& named;

    bool landed = false;  // some result of the round has landed
    Money owned;
    Money win = 0;  // what the win field showed last
    std::string lastBalance;
    std::vector<std::string> lastNamed;
    int namedFor = 0;  // ticks
    std::set<int> darkBefore;
    Json wins;  // the won lines that take turns
};

// Watches what stands around the reels: what is staked and owned, the line that is named, the free games with their
// multiplier and total. At every tick each figure must be what the server's replies made it.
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
    // `before` is what the player had before he staked that, `paid` what he gets for it.
    Readouts(const Visit&, const Slot&, const SlotBet&, Money before, Money paid);

    void pays(Money all) { paid = all; }

    // `shown` is the entry of the reply that lies on the reels; null while they turn.
    void watch(const Json* shown, Money gamesWon);  // in all, with those of that entry

    // As the paid spin's win appears: the first sound of the record that fits.
    void hearWin(const Json& shown, Money jackpot) const;  // which a line's sound may tell, too

    // While the reels of that free game turn, with so many to follow. Any of the sums may have been won `before` it.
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

    bool landed = false;  // any of its results
    Money owned;
    Money win = 0;  // as its field told
    std::string lastBalance;
    std::vector<std::string> lastNamed;
    int namedFor = 0;  // ticks
    std::set<int> darkBefore;
    Json wins;  // whose turns they are
};

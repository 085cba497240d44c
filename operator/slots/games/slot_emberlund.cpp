// This slot's own rules: three pairs of swords open the bonus stage with the ninjas; in a free game, two pairs win more
// free games.
#include "records/slots/games/slot_emberlund.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_emberlund {
namespace record = slots::emberlund;

struct Entry {
    Name kind;
    int value = 0;  // 0: a ninja
};
using Pick = std::vector<Entry>;  // everything that one touch of the player uncovers

// Shuffles two magic ninjas, three evil ones and the other prizes. The first touch never finds an evil ninja, who ends
// the stage.
std::vector<Pick> dealPicks(Random& random) {
    const slots::RevealSpec& stage = record::bonusGame;
    std::vector<Entry> prizes;
    for (const slots::PrizeKind& prize : stage.prizes)
        for (const int value : prize.values) prizes.push_back({prize.kind, value});

    std::vector<Pick> picks{{{record::magic}}, {{record::magic}}};
    for (Pick& pick : picks)
        for (int i = 0; i < record::conjured; ++i) pick.push_back(random.oneOf(prizes));
    picks.insert(picks.end(), 3, Pick{{record::evil}});
    for (int entries = 2 * (1 + record::conjured) + 3; entries < stage.picks; ++entries)
        picks.push_back({random.oneOf(prizes)});
    do random.shuffle(picks);
    while (picks.front().front().kind == record::evil);
    return picks;
}

// The player picks until an evil ninja appears.
void dealNinjas(SlotSpin& spin, Random& random) {
    const slots::RevealSpec& stage = record::bonusGame;
    spin.bonus = 1;
    spin.freeGames = stage.kindOf(slots::winsGames)->from;
    spin.next.multiplier = stage.kindOf(slots::winsTimes)->from;
    Json list;
    std::size_t last = 0;
    for (const Pick& pick : dealPicks(random))
        for (const auto& [kind, value] : pick) {
            list.push_back(std::string(kind) + "_" + (value > 0 ? std::to_string(value) : std::string(record::ninja)));
            if (last > 0) continue;
            if (kind == slots::winsGames) spin.freeGames += value;
            if (kind == slots::winsTimes) spin.next.multiplier += value;
            if (kind == record::magic) spin.event = "magic";
            if (kind == record::evil) last = list.size();
        }
    spin.own["bonusdata"] = {{"display_pick", list}, {"number_of_pick", last}};
}

class Machine : public SlotMachine {
public:
    using SlotMachine::SlotMachine;

    std::vector<Name> outcomes() const override { return {"lose", "win", "magic", "retrigger", "bonus"}; }

private:
    void addFeatures(SlotSpin& spin, const SlotBet&, Random& random, Name) const override {
        if (count(spin, record::swords) < (spin.game == 0 ? 3 : 2)) return;
        add(spin, scatterWin(spin, record::swords), 0);
        if (spin.game == 0) return dealNinjas(spin, random);
        spin.freeGames = record::moreGames;
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) {
    return std::make_unique<Machine>(spec, moreCopies);
}
}  // namespace standin::slot_emberlund

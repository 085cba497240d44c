// This slot's own rules: three scatters win one of three kinds of free games, each with its own strips: with many
// wilds, with a wild middle reel, or with two symbols that turn wild. Further free games are of the same kind as the
// present ones.
#include "records/slots/games/slot_wystravel.h"

#include "operator/slots/WildReelMachine.h"

namespace standin::slot_wystravel {
using namespace slots::wystravel;

constexpr Name pictures[] = {"A", "B", "C", "D", "E"};

bool isOf(const slots::SlotSpec& spec, std::size_t set, KindNumber kind) {
    return spec.grid.sets[set] == kinds[kind].set;
}

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    if (isOf(spec, place.set, goldRush) && code == slots::wild) return 6;
    if (isOf(spec, place.set, goldFever) && code == slots::wild) return 3;
    if (isOf(spec, place.set, goldFever) && code == slots::scatter && place.column == 2) return 0;
    if (isOf(spec, place.set, strikeLucky) && std::ranges::count(pictures, code) > 0) return 2;
    if (isOf(spec, place.set, strikeLucky) && code == slots::wild) return 1;
    return usualCopies(spec, code, place);
}

class Machine : public WildReelMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : WildReelMachine(spec, feverWilds, copies) {}

    std::vector<Name> outcomes() const override {
        return {"lose", "win", "gr_free", "gf_free", "retrigger", "sil_free"};
    }

private:
    // In `memory` of the terms, a bit is set for each symbol that turns wild.
    void change(SlotSpin& spin, Random& random) const override {
        if (isOf(spec, spin.terms.set, goldFever)) WildReelMachine::change(spin, random);
        for (auto& column : spin.cells)
            for (int& symbol : column)
                if (spin.terms.memory >> symbol & 1) symbol = gold;
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        if (spin.game > 0 || spin.freeGames == 0) return;
        const auto& kind = random.oneOf(slots::wystravel::kinds);
        spin.next.set = std::size_t(std::ranges::find(spec.grid.sets, kind.set) - spec.grid.sets.begin());
        spin.own["bonus"] = spin.event = kind.name;
        if (!isOf(spec, spin.next.set, strikeLucky)) return;
        std::vector<Name> found(std::begin(pictures), std::end(pictures));
        random.shuffle(found);
        found.resize(std::size_t(luckyStrike.picks));
        for (const Name code : found) spin.next.memory |= 1 << symbolOf(code);
        spin.own["bonusdata"]["display_pick"] = found;
    }

    const int gold = symbolOf(slots::wild);
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_wystravel

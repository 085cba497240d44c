// This slot's own rules: two stars win a respin with three wilds. With three stars, the player chooses a pilot for the
// free games; all pilots pay the same on average.
#include "records/slots/games/slot_marrovex.h"

#include "operator/slots/SlotMachine.h"

#include <algorithm>

namespace standin::slot_marrovex {

namespace record = slots::marrovex;

// For each cell, the number of games for which a wild still stays there, packed into two bits.
class Locks {
public:
    explicit Locks(int packed = 0) : packed(packed) {}

    int at(int cell) const { return packed >> 2 * cell & 3; }
    void set(int cell, int games) { packed = (packed & ~(3 << 2 * cell)) | games << 2 * cell; }

    int packed;
};

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, usualCopies) {}

    std::vector<Name> outcomes() const override { return {"lose", "win", "respin", "choice"}; }

    std::vector<Name> choices() const override {
        std::vector<Name> sets;
        for (const record::Pilot& pilot : record::pilots) sets.push_back(pilot.set);
        return sets;
    }

private:
    static constexpr int respinWilds = 3;

    std::size_t setOf(Name name) const {
        return std::size_t(std::ranges::find(spec.grid.sets, name) - spec.grid.sets.begin());
    }
    int cellCount() const { return spec.grid.columns * spec.grid.rows; }

    SlotSpin spinWinning(Name choice) const override {
        SlotSpin spin;
        spin.freeGames = spec.free.award;
        spin.next.set = setOf(choice);
        return spin;
    }

    void change(SlotSpin& spin, Random& random) const override {
        const Name set = spec.grid.sets[spin.terms.set];
        Locks locks(spin.terms.memory);
        if (set == "dessavell") spin.terms.multiplier = random.oneOf(record::multipliers);
        if (set == "brastel") lock(locks, 1, record::lockedGames, random);
        if (set == "corrindane") lock(locks, random.oneOf(record::thrownWilds), 1, random);

        Json pattern;
        for (int column = 0; column < spec.grid.columns; ++column) {
            Json& rows = pattern.emplace_back();
            for (int row = 0; row < spec.grid.rows; ++row) {
                const int cell = row * spec.grid.columns + column, games = locks.at(cell);
                rows.push_back(games);
                if (games == 0) continue;
                spin.cells[column][row] = symbolOf(slots::wild);
                locks.set(cell, games - 1);
            }
        }
        spin.next.memory = locks.packed;
        if (set == "brastel") spin.own["bonusdata"]["wildlock"] = pattern;
        if (set != "corrindane") return;
        for (int column = 0; column < spec.grid.columns; ++column)
            spin.own["bonusdata"]["wildposition"][std::to_string(column + 1)] = pattern[std::size_t(column)];
    }

    void lock(Locks& locks, int wilds, int games, Random& random) const {
        while (wilds > 0) {
            const int cell = random.below(cellCount());
            if (locks.at(cell) > 0) continue;
            locks.set(cell, games);
            --wilds;
        }
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        if (spin.terms.set == setOf(record::respin)) return;
        if (spin.game > 0) return SlotMachine::addFeatures(spin, bet, random, wanted);
        const int stars = count(spin, slots::scatter);
        if (stars >= 3) {
            spin.waitsForChoice = true;
            spin.event = "choice";
            spin.own["bonus"] = record::freeGame;
        }
        if (stars != 2) return;
        spin.event = record::respin;
        spin.freeGames = 1;
        Locks locks;
        lock(locks, respinWilds, 1, random);
        spin.next = {.set = setOf(record::respin), .memory = locks.packed};
        spin.own["bonus"] = record::respin;
        for (int cell = 0; cell < cellCount(); ++cell)
            if (locks.at(cell) > 0) spin.own["bonusdata"].push_back(cell);
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }

}  // namespace standin::slot_marrovex

// This slot's own rules: three equal bonus symbols start a bonus stage. One kind of bonus symbol starts the stage with
// the gift, and two other kinds start the stage with the boxes. The strips of free games have no bonus symbols.
#include "records/slots/games/slot_ostrevik.h"

#include "operator/slots/SlotMachine.h"

namespace standin::slot_ostrevik {
namespace record = slots::ostrevik;

constexpr Name bonusSymbols[] = {record::giftSymbol, record::manyBoxesSymbol, record::fewBoxesSymbol};

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    return place.set > 0 && std::ranges::count(bonusSymbols, code) > 0 ? 0 : usualCopies(spec, code, place);
}

class Machine : public SlotMachine {
public:
    explicit Machine(const slots::SlotSpec& spec) : SlotMachine(spec, copies) {}

    std::vector<Name> outcomes() const override {
        return {
            "lose", "win", "freegames", "retrigger", "bonus-and-games", record::pickBox.name, record::sendGift.name};
    }

private:
    // A reply can contain only one bonus, so the reels never show three of one bonus symbol and three of another.
    void stop(SlotSpin& spin, Random& random, Name wanted) const override {
        const auto landedThrice = [&](Name code) {
            std::ptrdiff_t landed = 0;
            for (int column = 0; column < spec.grid.columns; ++column)
                landed += std::count(spin.landed[column].begin(), spin.landed[column].begin() + spec.grid.rows,
                                     symbolOf(code));
            return landed >= 3;
        };
        do {
            SlotMachine::stop(spin, random, wanted);
            if (spin.game == 0 && wanted == "bonus-and-games")
                showTwoOfEach(spin, slots::scatter, random.oneOf(bonusSymbols), random);
        } while (std::ranges::count_if(bonusSymbols, landedThrice) > 1);
    }

    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        SlotMachine::addFeatures(spin, bet, random, wanted);
        const auto three = std::ranges::find_if(bonusSymbols, [&](Name code) { return count(spin, code) >= 3; });
        if (three == std::end(bonusSymbols)) return;
        add(spin, scatterWin(spin, *three), 0);

        const record::Bonus& game = *three == record::giftSymbol ? record::sendGift : record::pickBox;
        const int picks = *three == record::giftSymbol        ? 1
                          : *three == record::manyBoxesSymbol ? record::manyBoxes
                                                              : record::fewBoxes;
        for (int pick = 0; pick < picks; ++pick) {
            const Money amount = random.oneOf(game.stage.prizes.front().values) * bet.total();
            spin.bonusAmount += amount;
            spin.own["bonusdata"]["display_pick"].push_back(amount);
        }
        spin.own["bonusdata"]["number_of_pick"] = picks;
        spin.own["bonus"] = game.name;
        spin.bonus = 1;
        spin.event = spin.freeGames > 0 ? "bonus-and-games" : game.name;
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_ostrevik

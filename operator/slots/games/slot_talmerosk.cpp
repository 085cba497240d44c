// This slot's own rules: the tug appears only in free games, and multiplies the wins of lines that contain it.
#include "records/slots/games/slot_talmerosk.h"

#include "operator/slots/MultiplyingWildMachine.h"

namespace standin::slot_talmerosk {
namespace record = slots::talmerosk;

int copies(const slots::SlotSpec& spec, Name code, StripPlace place) {
    return code == record::tug ? place.set == 1 && place.column > 0 : usualCopies(spec, code, place);
}

class Machine : public MultiplyingWildMachine {
public:
    explicit Machine(const slots::SlotSpec& spec)
        : MultiplyingWildMachine(spec, copies, record::tug,
                                 {std::begin(record::tugMultipliers), std::end(record::tugMultipliers)}) {}

private:
    // The reply to a free game says if there is a tug on the reels, whether it wins or not.
    void addFeatures(SlotSpin& spin, const SlotBet& bet, Random& random, Name wanted) const override {
        MultiplyingWildMachine::addFeatures(spin, bet, random, wanted);
        if (count(spin, record::tug) > 0) spin.own["bonus"] = 1;
    }
};

std::unique_ptr<SlotMachine> machine(const slots::SlotSpec& spec) { return std::make_unique<Machine>(spec); }
}  // namespace standin::slot_talmerosk

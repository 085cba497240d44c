#include "records/slots/games/slot_rostavel.h"

#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/games/slot_rostavel_bonusGame.h"

class slot_rostavelScreen : public FreeGamesBonusSlot {
public:
    using FreeGamesBonusSlot::FreeGamesBonusSlot;

private:
    using Won = slot_rostavel_bonusGame::Won;

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const Json& position = field(entry, "bonusdata", "wheel_position");
        Won won{{}, numberOf(field(entry, "bonusdata", "freespin"), result.freeSpins), result.multiplier};
        if (position.is_number_integer() && position >= 0 && position < std::size(slots::rostavel::fields))
            won.field = position.get<int>();
        result.own = won;
        return true;
    }

    void playBonus(Done done) override { make<slot_rostavel_bonusGame>(round.shown->own.as<Won>(), std::move(done)); }
};

extern const SlotMaker slot_rostavel = slotOf<slot_rostavelScreen>;

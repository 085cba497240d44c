// The bonus opens behind two sliding doors.
#include "records/slots/games/slot_emberlund.h"

#include "client/screens/slot/FreeGamesBonusSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/games/slot_emberlund_bonusGame.h"
#include "client/widget/slot/Gate.h"

class slot_emberlundScreen : public FreeGamesBonusSlot {
public:
    using FreeGamesBonusSlot::FreeGamesBonusSlot;

private:
    static constexpr double waitSeconds = 1.5, doorSeconds = 2.5;

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        result.own = int(std::clamp<Money>(numberOf(field(entry, "bonusdata", "number_of_pick")), 1,
                                           slots::emberlund::bonusGame.picks));
        return true;
    }

    void playBonus(Done done) override {
        playfield().wins.halt();
        playfield().wins.showFirst();
        after(waitSeconds, [this, done = std::move(done)] {
            Picks picks = picksOf(slots::emberlund::bonusGame, round.draw);
            if (picks.won == slots::emberlund::bonusGame.picks) picks.won = round.draw.own.as<int>();
            add(std::make_unique<slot_emberlund_bonusGame>(std::move(picks), done),
                header);  // the stage's panel slides in and out behind the header
            openGate();
        });
    }

    void openGate() {
        using namespace slots::emberlund;
        playEffect(doorSound);
        make<Gate>(std::vector<Gate::Part>{{doorRight, {960, playArea.y}, {480, playArea.y}},
                                           {doorLeft, {-480, playArea.y}, {0, playArea.y}}})
            .open(doorSeconds, [] {});
    }
};

extern const SlotMaker slot_emberlund = slotOf<slot_emberlundScreen>;

// If a paid spin comes with a list of prizes, its wilds are animated; the player picks nothing in this game. In free
// games a badge with the multiplier grows on each won space tug.
#include "records/slots/games/slot_talmerosk.h"

#include "client/screens/slot/BottomBarSlot.h"
#include "client/screens/slot/screenOf.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace talmerosk = slots::talmerosk;

class slot_talmeroskScreen : public BottomBarSlot {
public:
    explicit slot_talmeroskScreen(const slots::SlotSpec& spec) : BottomBarSlot(spec, {}) {}

private:
    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        result.multiplier = slots::countOf(field(entry, "bonusdata", "multiplier"));
        return BottomBarSlot::decodeOwn(entry, result);
    }

    bool wildsMove() const { return !inFree() && carriesPicks(); }
    bool lingers() const override { return wildsMove() || BottomBarSlot::lingers(); }

    void beforeWins(Done done) override {
        if (wildsMove()) frameWilds();
        done();
    }

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            if (inFree() && std::ranges::count(talmerosk::tugMultipliers, round.shown->multiplier) > 0)
                for (const slots::Cell cell : playfield().frames.markedCells())
                    if (round.shown->at(cell) == talmerosk::tug) showMultiplier(*playfield().frames.frameOf(cell));
            done();
        });
    }

    void showMultiplier(Node& frame) {
        const std::string name = numbered(talmerosk::tugBadge.key, round.shown->multiplier);
        Node& badge = putCentred(frame, {name, talmerosk::tugBadge.width, talmerosk::tugBadge.height},
                                 {spec.reel.cell.width / 2, spec.reel.cell.height / 2});
        badge.scale(0.1);
        badge.scope().clock().tween(badge, 1, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = linear});
    }

    const slots::WinSound* winSound() const override {
        static const slots::WinSound both{.sound = "slot_talmerosk_wildWin1", .also = "slot_talmerosk_wildWin2"};
        const slots::WinSound* first = Slot::winSound();
        return first->sound == both.sound && inFree() && won(talmerosk::tug) ? &both : first;
    }

    // The bonus amount joins the total of the free games without a count of its own.
    void closeFree(Done done) override {
        round.total += round.draw.bonusAmount;
        Slot::closeFree(std::move(done));
    }
};

extern const SlotMaker slot_talmerosk = slotOf<slot_talmeroskScreen>;

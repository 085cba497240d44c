// A slot with fifty lines. In a paid spin a wild on the middle reel fills the whole reel. In free games the server
// names the reels that turn wild, and a multiplier may follow the last game.
#pragma once

#include "client/screens/slot/Slot.h"
#include "client/widget/slot/reels/Twisters.h"
#include "client/widget/slot/reels/WildReels.h"

class FiftyLineSlot : public Slot {
public:
    FiftyLineSlot(const slots::SlotSpec& spec, const slots::FiftySpec& features) : Slot(spec), features(features) {}

protected:
    void furnish() override;
    bool fits(const slots::WinSound&) const override;

private:
    void reelsStart() override;
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    void beforeWins(Done) override;
    void showWins(Done) override;
    void openFree(Done) override;
    void closeFree(Done) override;

    double turnWildInFree(const std::vector<int>& columns);  // returns the seconds until the last wilds appear
    void adornScatter(slots::Cell);

    const slots::FiftySpec& features;
    std::optional<WildReels> paidWilds, freeWilds;
    Twisters* twisters = nullptr;  // the whirlwinds of the free game that is shown
};

template <const slots::FiftySpec& features>
std::unique_ptr<Screen> fiftyLineSlotOf(const slots::SlotSpec& spec) {
    return std::make_unique<FiftyLineSlot>(spec, features);
}

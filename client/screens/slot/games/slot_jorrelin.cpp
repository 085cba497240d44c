#include "records/slots/games/slot_jorrelin.h"

#include "client/screens/slot/MysterySlot.h"
#include "client/screens/slot/screenOf.h"

class slot_jorrelinScreen : public MysterySlot<slots::jorrelin::mystery> {
public:
    using MysterySlot::MysterySlot;

private:
    void furnish() override {
        MysterySlot::furnish();
        auto& strip = add(std::make_unique<Node>(), &playfield().reels);
        const auto [width, height] = slots::jorrelin::barrelStar.size;
        put(strip, slots::jorrelin::barrelStar, {playArea.x, playArea.y, width, height}, scope().clock());
    }

    void drawnAgain(Image& pays) override { pays.width(360); }
};

extern const SlotMaker slot_jorrelin = slotOf<slot_jorrelinScreen>;

// The player opens tool boxes, which show what the draw has won. After the free games, automatic play goes on.
#include "records/slots/games/slot_zorvandel.h"

#include "client/assets.h"
#include "client/screens/slot/ChainedSlot.h"
#include "client/widget/slot/RevealStage.h"

// The player wins every prize of the list. The other boxes stay shut, and no result is shown.
class slot_zorvandel_bonusGame : public RevealStage {
public:
    slot_zorvandel_bonusGame(const std::vector<slots::Prize>& prizes, Done done)
        : RevealStage(slots::zorvandel::bonusGame, {prizes, int(prizes.size())}, std::move(done)),
          lastPick(int(prizes.size())),
          prompt(put(*this, slots::zorvandel::prompt,
                     {758, 20, slots::zorvandel::prompt.size.width, slots::zorvandel::prompt.size.height},
                     scope().clock())) {}

private:
    void open(int box, int pick, Done opened) override {
        const Area& at = spec.covers[std::size_t(box)].at;
        pictureOf(box).visible(false);
        putArt(*this, slots::zorvandel::openedBox, {at.x - 5, at.y - 66});
        prompt.visible(pick < lastPick);
        opened();
    }

    void showPrize(int box, const slots::Prize& prize, bool won) override {
        RevealStage::showPrize(box, prize, won);
        Node& sign = *children().back();
        sign.alpha(0.2);
        scope().clock().tween(sign, 0.2, {{Property::alpha, 1}});
    }

    void showResult(Done done) override {
        scope().clock().after(secondsOf(slots::zorvandel::pickSound), std::move(done));
    }

    const int lastPick;
    Clip& prompt;
};

class slot_zorvandelScreen : public ChainedSlot {
public:
    using ChainedSlot::ChainedSlot;

private:
    // If the server sends an unknown rank, there is no second pick. The bonus amount is paid all the same.
    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const auto& bets = slots::zorvandel::betsByRank;
        const Money rank = numberOf(field(entry, "bonusdata", "2nd_rank"));
        result.prizes = {{std::string(slots::winsGames), result.freeSpins}};
        if (rank >= 1 && rank <= std::ssize(bets))
            result.prizes.push_back({std::string(slots::zorvandel::winsBets), bets[rank - 1]});
        return true;
    }

    void handOver() override {}  // the player can go on when the win has been counted

    void showFirstPass(Done done) override {
        if (!winSound()) return Slot::showFirstPass(std::move(done));
        after(0.5, [this, done = std::move(done)] { Slot::showFirstPass(done); });
    }

    void collect(Done done) override {
        const bool waits = mode() == Mode::automatic && !round.winsGoToTotal && !round.shown->wins.empty();
        if (!waits) return Slot::collect(std::move(done));
        after(0.5, [this, done = std::move(done)] { Slot::collect(done); });
    }

    bool endsAuto(slots::Event) const override { return false; }

    void playBonus(Done done) override {
        hideLines();
        after(0.1, [this, done = std::move(done)] { make<slot_zorvandel_bonusGame>(round.shown->prizes, done); });
    }

    void payBonus(Done done) override {
        Slot::payBonus([this, done = std::move(done)] { after(secondsOf(slots::zorvandel::triggerSound), done); });
    }

    void openFree(Done done) override {
        freeGames->fadeScenery(true, spec.free.bar.comesIn);
        Slot::openFree(std::move(done));
    }

    void fillTotal(Done done) override {
        if (!mustFillTotal()) return done();
        hideLines();
        ChainedSlot::fillTotal([this, done = std::move(done)] { after(0.2, done); });
    }

    void barLeaves() override { freeGames->fadeScenery(false, spec.free.bar.leavesIn); }
};

extern const SlotMaker slot_zorvandel = slotOf<slot_zorvandelScreen>;

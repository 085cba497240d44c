// A bonus amount is first added to the amount in the win field. A second later both are counted into the balance
// together.
#include "records/slots/games/slot_elmaquin.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/addBonusToWinField.h"
#include "client/widget/slot/RevealStage.h"

#include <ranges>

class slot_elmaquinScreen : public Slot {
public:
    using Slot::Slot;

private:
    void furnish() override {
        playfield().reels.suspenseBegins.connect(scope(), [] { playEffect(slots::elmaquin::suspenseSound); });
    }

    // If the free games among the prizes aren't as many as the draw has won, the lamps of the bonus stage show no
    // prizes.
    bool decodeOwn(const Json&, slots::DrawResult& result) override {
        Money games = 0;
        for (const slots::Prize& prize : result.prizes | std::views::take(slots::elmaquin::bonusGame.picks))
            if (prize.kind == slots::winsGames) games += prize.value;
        if (games != result.freeSpins) result.prizes.clear();
        return true;
    }

    void playBonus(Done done) override {
        playfield().wins.halt();
        reveal(playfield(), slots::elmaquin::bonusGame, std::move(done));
    }

    void payBonus(Done done) override {
        const bool collected =
            !round.winsGoToTotal && round.shown->award.kind == slots::Award::cash;  // counted before the jackpot
        const Money win = collected ? 0 : round.shown->amount, amount = round.shown->bonusAmount;
        addBonusToWinField(playfield(), win, [=, this] {
            round.winsGoToTotal ? Slot::payBonus(done) : payFromWinField(win + amount, done);
        });
    }

    void openFree(Done done) override {  // the round goes on while the bar of free games comes in
        Slot::openFree([] {});
        done();
    }
};

extern const SlotMaker slot_elmaquin = slotOf<slot_elmaquinScreen>;

#include "records/slots/games/slot_mornavelle.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/addBonusToWinField.h"
#include "client/widget/slot/RevealStage.h"
#include "records/slots/payTable.h"

#include <set>

namespace mornavelle = slots::mornavelle;

class slot_mornavelleScreen : public Slot {
public:
    using Slot::Slot;

private:
    // A mask symbol that has won opens once. Then it shows the symbol of the first line on which it has won.
    void showWins(Done done) override {
        maskScope.renew();
        std::set<slots::Cell> seen;
        for (const slots::Win& win : round.shown->wins)
            for (const slots::Cell cell : win.cells)
                if (round.shown->at(cell) == mornavelle::mask && seen.insert(cell).second)
                    maskScope.clock().after(mornavelle::maskFrames / mornavelle::maskSymbol.rate,
                                            [this, cell, code = win.symbol] { unmask(cell, code); });
        Slot::showWins(std::move(done));
    }

    void unmask(slots::Cell cell, Name code) {
        const auto face = std::ranges::find(spec.symbols, code, &slots::Symbol::code);
        const bool plain = face != spec.symbols.end() && !slots::isWild(code) && !slots::liesAnywhere(spec, code);
        plain ? playfield().frames.replaceClip(cell, face->clip, face->rate)
              : playfield().frames.replaceClip(cell, {}, 1);
    }

    // A bonus without free games is played before any money is counted, even that of a jackpot.
    bool bonusComesFirst() const { return round.bonusOwed && !round.winsGoToTotal; }
    void collect(Done done) override { bonusComesFirst() ? done() : Slot::collect(std::move(done)); }
    void payJackpot(Done done) override { bonusComesFirst() ? done() : Slot::payJackpot(std::move(done)); }

    void playBonus(Done done) override {
        playfield().wins.halt();
        reveal(playfield(), mornavelle::bonusGame, std::move(done));
    }

    void payBonus(Done done) override {
        const Money win = round.shown->amount, both = win + round.shown->bonusAmount;
        addBonusToWinField(playfield(), win, [=, this] {
            const bool countsAtOnce = both > 0 && (!round.winsGoToTotal || freeGames->opened());
            round.winsGoToTotal ? Slot::payBonus(done) : payFromWinField(both, done);
            if (countsAtOnce) cues.cue(slots::Event::bonusCount);
        });
    }

    // The bar of free games lies over the box that names the lines.
    void openFree(Done done) override {
        Slot::openFree(std::move(done));
        freeGames->raiseView();
    }

    Scope maskScope{scope()};
};

extern const SlotMaker slot_mornavelle = slotOf<slot_mornavelleScreen>;

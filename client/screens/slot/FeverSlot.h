// A cell slot whose awards for one symbol begin a fever: further spins, in which that symbol stays wherever it comes.
// In the end the lines that it covers are shown and paid. The scenery around the fever is the game's.
#pragma once

#include "client/screens/slot/CellSlot.h"
#include "client/widget/slot/AllSame.h"
#include "client/widget/slot/RunningLight.h"

class FeverSlot : public CellSlot {
public:
    FeverSlot(const slots::SlotSpec& spec, const slots::TallySpec& tally, const slots::FeverSpec& fever)
        : CellSlot(spec, tally), fever(fever) {}

protected:
    struct Bonus {  // only one of the two is set
        std::optional<slots::AllSameAward> award;
        std::vector<RunningLight::Run> light;
    };
    virtual const Bonus& bonusOf(const slots::DrawResult& result) const { return result.own.as<Bonus>(); }

    // The award of the paid spin, or that of the fever that is played; null: there is none.
    virtual const slots::AllSameAward* award() const {
        const auto& won = bonusOf(round.draw).award;
        return won ? &*won : nullptr;
    }
    AllSame& marks() { return *allSame; }

    // ---- what a game adds to a bonus, in this order
    virtual void announce(Done done) { done(); }  // a bonus of any kind, before the win that came with it is counted
    virtual void feverBegins(Done done) { done(); }
    virtual void feverSpinStarts(int /*number*/) {}
    virtual void marked(slots::Cell, Node& /*mark*/) {}  // a cell that the symbol has won
    virtual void feverLine(const slots::Win&) {}         // a line that is paid in the end
    virtual void feverLinesOver(Done done) { done(); }   // after the last line; the fever's amount is shown next
    virtual void payFever(Done);                         // counts the fever's amount from its panel
    virtual void feverOver() {}
    virtual void otherBonus(Done done) { done(); }

    void markAward();      // the award's own cells move while it is announced
    void playFever(Done);  // plays the award's further spins

    void furnish() override;
    void reelsStart() override;
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    Stops stopPlan(const slots::DrawResult&) const override;
    void beforeWins(Done) override;
    void collect(Done) override;
    void bonus(Done) override;
    void payBonus(Done) override;

    const slots::FeverSpec& fever;

private:
    void markSymbol(slots::Cell);
    void showLines(Done);

    AllSame* allSame = nullptr;
};

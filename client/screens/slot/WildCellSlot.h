// A slot in which each cell turns by itself. In free games wilds cover the columns that the server names. The same
// symbol in all cells wins an award, which is shown and paid before any line.
#pragma once

#include "client/screens/slot/CellSlot.h"
#include "client/widget/slot/Gate.h"
#include "client/widget/slot/reels/WildReels.h"
#include "records/slots/AwardSpec.h"

class WildCellSlot : public CellSlot {
public:
    WildCellSlot(const slots::SlotSpec&, const slots::TallySpec&, const slots::WildReelsSpec&, const slots::AwardSpec&);

protected:
    struct Drawn {
        // The symbols on which the cells land. Wins refer to the window of the result, in which wilds have already
        // spread.
        std::vector<slots::Column> window;
        std::vector<int> covered = {};  // columns that are wild as a whole
        std::string awarded = {};       // the symbol that has won an award
        bool spreads = false;           // wilds spread beyond their cells
        bool covers(int column) const;
        const std::string& at(slots::Cell cell) const { return window[std::size_t(cell.column - 1)].at(cell.row); }
    };
    static const Drawn& drawn(const slots::DrawResult& result) { return result.own.as<Drawn>(); }

    virtual void readSpread(const Json& entry, Drawn&, slots::DrawResult&) const = 0;  // reads where wilds spread to
    virtual void awardMarked(
        const std::string& symbol) = 0;  // called when the award's cells are marked; plays the award's sound
    virtual void awardShown(const std::string& symbol) = 0;
    // False: the lines aren't shown, but their win is counted.
    virtual bool showsLinesAfterAward() const { return !inFree(); }

    void furnish() override;
    void reelsStart() override;
    Stops stopPlan(const slots::DrawResult&) const override;
    void showFirstPass(Done) override;  // does nothing after an award, since `playBonus` shows the award instead
    void showWins(Done) override;
    void shutGate(std::vector<Gate::Part>, Done);

    std::optional<WildReels> wildReels;
    Node* effects = nullptr;  // lies over the cells, and is emptied when they turn again
    Gate* gate = nullptr;     // moves when free games begin and end

private:
    bool decodeOwn(const Json& entry, slots::DrawResult&) override;
    void playBonus(Done) override;
    void payBonus(Done done) override { done(); }  // `AwardSign` has already counted the amount

    const slots::WildReelsSpec& reels;
    const slots::AwardSpec& award;
};

/*
 * Marks butterflies in free games and lets one more win sound play when a spin triggers.
 * butterfliesOf() collects the cells for both tasks. fits() accepts the trigger sound on the word
 * of triggers(), which looks at the result now shown and therefore needs one. Effects are cut off
 * by two buttons and, in automatic play, at the end of each round.
 */
#include "records/slots/games/slot_wendrasil.h"

#include "client/assets.h"
#include "client/screens/slot/MarkingSlot.h"

class slot_wendrasilScreen : public MarkingSlot {
public:
    using MarkingSlot::MarkingSlot;

private:
    std::vector<slots::Cell> butterfliesOf(const slots::DrawResult& result) const {
        std::vector<slots::Cell> cells;
        for (int column = 1; column <= spec.grid.columns; ++column)
            for (int row = 1; row <= spec.grid.rows; ++row)
                if (result.at({column, row}) == slots::wendrasil::butterfly) cells.push_back({column, row});
        return cells;
    }

    std::vector<slots::Cell> cellsToMark(const slots::DrawResult& freeGame) const override {
        if (freeGame.freeSpins < slots::wendrasil::fewestButterflies) return {};
        return butterfliesOf(freeGame);
    }

    bool fits(const slots::WinSound& sound) const override {
        // The usual rule comes first, so the trigger sound is an addition and takes no other sound
        // away.
        return Slot::fits(sound) || (sound.sound == slots::wendrasil::triggerSound && triggers());
    }

    bool triggers() const {
        const slots::DrawResult& result = *round.shown;
        const auto shows = [&](int column, Name code) { return result.column(column).count(code, spec.grid.rows) > 0; };
        // In free games the number of butterflies decides. In a paid spin a scatter anywhere in
        // the first column and a wild anywhere in the last are both needed.
        return inFree() ? std::ssize(butterfliesOf(result)) >= slots::wendrasil::fewestButterflies
                        : shows(1, slots::scatter) && shows(spec.grid.columns, slots::wild);
    }

    // ---- the sounds. SPIN, AUTO and the pause between automatic spins end all effects that still sound.

    void furnish() override {
        MarkingSlot::furnish();
        for (const slots::Role role : {slots::Role::spin, slots::Role::automatic})
            playfield().bar.button(role).tapped.connect(scope(), [] { assets.soundManager.stopAllSfx(); });
    }

    void roundOver() override {
        if (mode() == Mode::automatic) assets.soundManager.stopAllSfx();
    }
};

extern const SlotMaker slot_wendrasil = slotOf<slot_wendrasilScreen>;

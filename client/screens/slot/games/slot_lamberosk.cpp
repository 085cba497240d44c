// The player picks among won eggs, which contain free games. In free games, some dinosaurs are eaten and replaced by
// wilds before the wins are shown.
#include "records/slots/games/slot_lamberosk.h"

#include "client/assets.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/CellShow.h"
#include "client/widget/slot/reels/ReelPick.h"

class slot_lamberoskScreen : public Slot {
public:
    using Slot::Slot;

private:
    static constexpr double mealSeconds = 1;

    struct PreyAndEggs {
        bool hunts;
        std::vector<slots::Cell> prey = {};
        std::vector<int> eggs = {};  // the number of free games in each egg, in the order of the picks
    };
    const PreyAndEggs& preyAndEggs() const { return round.shown->own.as<PreyAndEggs>(); }

    void furnish() override {
        playfield().wins.shownCellsChanged.connect(scope(), [this](const std::vector<slots::Cell>&) { stackFrames(); });
    }

    // The dinosaurs' jaws reach out of their cells. So lower cells lie over those above them, whichever line is shown.
    void stackFrames() {
        WinFrames& frames = playfield().frames;
        for (const slots::Cell cell : frames.markedCells())
            if (Node* frame = frames.frameOf(cell)) frame->raise();
    }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const Json& data = field(entry, "bonusdata");
        PreyAndEggs own{result.bonus == "1"};
        const int columns = spec.grid.columns;
        for (const Json& position : field(data, "change_position"))
            if (const Money at = numberOf(position, -1); at >= 0 && at < columns * spec.grid.rows)
                own.prey.push_back({int(at) % columns + 1, int(at) / columns + 1});
        for (const slots::Prize& prize : result.prizes)
            if (std::ssize(own.eggs) < slots::countOf(field(data, "number_of_pick")))
                own.eggs.push_back(slots::countOf(prize.value));

        const bool picks = own.hunts && result.freeSpins > 0 && numberOf(field(data, "freespin")) > 0;
        result.bonus = picks ? "eggs" : "";
        result.bonusAmount = 0;
        result.own = std::move(own);
        return true;
    }

    // ---- the dinosaurs

    void beforeWins(Done done) override {
        if (!inFree() || !preyAndEggs().hunts) return done();
        for (const slots::Cell cell : preyAndEggs().prey) eat(cell);
        after(mealSeconds, std::move(done));
    }

    void eat(slots::Cell cell) {
        const auto meal = slots::lamberosk::eaten.find(round.shown->at(cell));
        if (meal == slots::lamberosk::eaten.end()) return;
        playfield().frames.replace(cell, *std::ranges::find(spec.symbols, slots::wild, &slots::Symbol::code));
        CellShow::over(playfield().frames, cell).play(meal->second);
        const auto dinoRoar = playfield().wins.scope().guard(
            [] { assets.soundManager.playLoopSfx(assets.gameAssetsManager, slots::lamberosk::roarSound); });
        assets.soundManager.playSfx(assets.gameAssetsManager, slots::lamberosk::eatSound, SoundOf::game, 0, 0, 0,
                                    dinoRoar);
    }

    void showWins(Done done) override {
        // A won wild roars, too, and of two sounds with one name only the newer can be stopped later.
        if (winSound()->sound == slots::lamberosk::roarSound) assets.soundManager.stopSfx(slots::lamberosk::roarSound);
        Slot::showWins([this, done = std::move(done)] {
            for (const slots::Cell cell : wonCells(playfield(), slots::wild))
                CellShow::over(playfield().frames, cell).play(slots::lamberosk::wildWins);
            done();
        });
    }

    // ---- the eggs

    void playBonus(Done done) override {
        const auto hatch = [this](slots::Cell cell, int games) {
            CellShow& show = CellShow::over(playfield().frames, cell).play(slots::lamberosk::eggBreaks);
            if (slots::lamberosk::hatched.contains(games)) show.play(slots::lamberosk::hatched.at(games));
        };
        pickOnReels(playfield(), slots::lamberosk::eggPick, preyAndEggs().eggs, hatch, std::move(done));
    }

    // A win of money and free games has its own sound while the money is counted.
    void fillTotal(Done done) override {
        const bool winWithEggs = round.shown->freeSpins > 0 && round.shown->amount > 0;
        Slot::fillTotal(std::move(done));
        if (!winWithEggs) return;
        assets.soundManager.stopAllSfx();
        playEffect(slots::lamberosk::hatchedCountSound, endless);
    }
};

extern const SlotMaker slot_lamberosk = slotOf<slot_lamberoskScreen>;

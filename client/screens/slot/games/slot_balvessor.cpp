// Two scatters on the first two reels delay the landing of the other reels. After a scatter and one wild, each further
// reel is delayed once more. In one of the two kinds of free games (`respinType`), wilds cover the middle reel and hold
// it.
#include "records/slots/games/slot_balvessor.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/CellShow.h"
#include "client/widget/slot/reels/WildReels.h"

class slot_balvessorScreen : public Slot {
public:
    using Slot::Slot;

private:
    static constexpr double entranceSeconds = 1;

    // `showWins`, `showIntro` and `freeGameStarts` dereference `wildReels` without a check, so it
    // has to be filled here first.
    void furnish() override { wildReels.emplace(playfield(), slots::balvessor::respinWilds); }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        result.own = textOf(field(entry, "bonusdata", "gametype")) == slots::balvessor::respinType;
        result.multiplier = slots::countOf(field(entry, "multiplier"));
        return true;
    }

    // Reads the whole draw, not the game now shown, so the answer stays the same through all its
    // free games. `own` must hold the bool that `decodeOwn` stores.
    bool respins() const { return round.draw.own.as<bool>(); }
    bool isHeld(int column) const { return inFree() && playfield().frames.covers(column); }

    // Counts wilds on the reels before `end`. A held reel counts as one wild.
    int wildsBefore(const slots::DrawResult& result, int end) const {
        int wilds = 0;
        for (int column = 1; column < end; ++column)
            wilds += isHeld(column) ? 1 : result.column(column).count(slots::wild, spec.grid.rows);
        return wilds;
    }

    std::vector<ReelBoard::Stop> stopPlan(const slots::DrawResult& result) const override {
        std::vector<ReelBoard::Stop> plan = Slot::stopPlan(result);
        // `waits` only grows, so a delay gained at one reel also holds for the reels after it.
        // With a scatter and one wild on the first two reels, reels 3, 4 and 5 get 1, 2 and 3
        // waits as long as no second wild lands. Two scatters alone add a single wait at reel 3,
        // which reels 4 and 5 keep. If both conditions hold at reel 3, it still adds only one.
        int waits = 0;
        for (ReelBoard::Stop& stop : plan) {
            const int scatters = stop.scattersBefore, wilds = wildsBefore(result, stop.column);
            waits += (stop.column == 3 && scatters == 2) || (wilds == 1 && scatters >= 1);
            stop.due = spec.reel.dueOf(stop.column, waits);
            // Suspense needs at least one wild, while the growing delay needs exactly one. After a
            // second wild the suspense goes on, but no further wait is added.
            stop.suspense = scatters >= 1 && wilds >= 1;
        }
        return plan;
    }

    bool fits(const slots::WinSound& sound) const override {
        // The end is exclusive, so a wild on the last reel alone doesn't allow the trigger sound.
        if (sound.sound == slots::balvessor::triggerSound)
            return Slot::fits(sound) && wildsBefore(*round.shown, spec.grid.columns) > 0;
        return Slot::fits(sound) || (sound.sound == slots::balvessor::wildWinSound && winsOnHeld());
    }

    bool winsOnHeld() const {
        return std::ranges::any_of(round.shown->wins, [this](const slots::Win& win) {
            return std::ranges::any_of(win.cells, [this](slots::Cell cell) { return isHeld(cell.column); });
        });
    }

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            for (const slots::Cell cell : wonCells(playfield(), spec.scatterCode))
                CellShow::over(playfield().frames, cell).play(slots::balvessor::lordWins);
            wildReels->showWon();
            done();
        });
    }

    // Without respins the intro is skipped at once. Otherwise the wilds get one second to cover
    // the reel before the free games go on.
    void showIntro(Done done) override {
        if (!respins()) return done();
        wildReels->cover(slots::balvessor::respinWilds.of(1));
        after(entranceSeconds, std::move(done));
    }

    void freeGameStarts() override {
        if (respins()) wildReels->gameStarts();
    }

    std::optional<WildReels> wildReels;
};

extern const SlotMaker slot_balvessor = slotOf<slot_balvessorScreen>;

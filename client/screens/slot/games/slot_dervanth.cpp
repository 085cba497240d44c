// Free games that were won by wilds use the set of strips `wildSet`. As soon as scatters have won free games, the
// remaining ones use `scatterSet`, and the player picks no more wilds.
#include "records/slots/games/slot_dervanth.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/reels/ReelPick.h"

class slot_dervanthScreen : public Slot {
public:
    using Slot::Slot;

private:
    struct Extras {
        bool onScatterSet;
        int revealed;  // the number that a pick reveals
    };
    static const Extras& extrasOf(const slots::DrawResult& result) { return result.own.as<Extras>(); }

    // ---- reading a draw, entry after entry

    std::string reelSet(const Json& entry, bool free) override {
        if (!free) scattersHaveWon = false;
        if (!free) return Slot::reelSet(entry, free);
        return std::string(scattersHaveWon ? slots::dervanth::scatterSet : slots::dervanth::wildSet);
    }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const bool byWilds = std::ranges::count(slots::dervanth::wildPick.values, result.freeSpins) > 0;
        const Money games = numberOf(field(entry, "bonusdata", "freespin"));
        result.own = Extras{scattersHaveWon, games > 0 && games < 1000 ? int(games) : result.freeSpins};
        result.bonus = byWilds && !scattersHaveWon ? "pick" : "";
        result.bonusAmount = 0;
        scattersHaveWon = scattersHaveWon || (result.freeSpins > 0 && !byWilds);
        return true;
    }

    // ---- the pick. It can be made from the moment in which the wins are shown.

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            if (round.bonusOwed) {
                auto made = std::make_unique<ReelPick>(playfield(), slots::dervanth::wildPick,
                                                       std::vector{extrasOf(*round.shown).revealed});
                pick = &add(std::move(made), &playfield().bar);
                pick->picked.connect(scope(), [this](slots::Cell, int) { freeGames->showRemaining(); });
            }
            done();
        });
    }

    void showFirstPass(Done done) override {
        Slot::showFirstPass(done);
        if (pick) pick->whenOver(done);
    }

    void playBonus(Done done) override {
        playfield().wins.cycle([] {}, true);
        pick->whenOver([this, done = std::move(done)] {
            std::exchange(pick, nullptr)->dispose();
            done();
        });
    }

    // ---- free games

    void openFree(Done done) override {  // the round goes on while the bar of free games comes in
        Slot::openFree([] {});
        done();
    }

    void furnish() override {
        scatterBack = &add(std::make_unique<Node>(), &playfield().reels);
        putArt(*scatterBack, slots::dervanth::scatterBack, {playArea.x, playArea.y});
        scatterBack->visible(false);
    }

    void freeGameStarts() override {
        scatterBack->visible(extrasOf(round.draw.freeGames[std::size_t(round.played - 1)]).onScatterSet);
    }

    void closeFree(Done done) override {
        Slot::closeFree([this, done = std::move(done)] {
            scatterBack->visible(false);
            done();
        });
    }

    bool scattersHaveWon = false;  // in the entries read so far
    ReelPick* pick = nullptr;
    Node* scatterBack = nullptr;
};

extern const SlotMaker slot_dervanth = slotOf<slot_dervanthScreen>;

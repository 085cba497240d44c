// When the player touches a won sign, it shows the kind of the free games. Each kind has its own strips. In the kind
// `goldFever` wilds also cover the middle reel. Before the kind `strikeLucky` a bonus stage shows which symbols turn
// wild.
#include "records/slots/games/slot_wystravel.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/CellShow.h"
#include "client/widget/slot/games/slot_wystravel_bonusGame.h"
#include "client/widget/slot/reels/ReelPick.h"
#include "client/widget/slot/reels/WildReels.h"

// The kind of the free games is settled while the draw is read and stays in the draw's `bonus`.
// The later steps, from the pick to the wins, ask plays() or kindNamed() for it and keep no copy
// of their own.
class slot_wystravelScreen : public Slot {
public:
    using Slot::Slot;

private:
    using Kind = slots::wystravel::Kind;
    static constexpr const auto& kinds = slots::wystravel::kinds;

    static const Kind* kindNamed(Name name) {
        const auto found = std::ranges::find(kinds, name, &Kind::name);
        return found == kinds.end() ? nullptr : &*found;
    }
    // The number is an index into `kinds`, so the list and KindNumber must keep the same order.
    bool plays(slots::wystravel::KindNumber kind) const { return round.draw.bonus == kinds[kind].name; }
    bool lucky(Name code) const {
        return plays(slots::wystravel::strikeLucky) &&
               std::ranges::count(round.draw.prizes, code, &slots::Prize::word) > 0;
    }

    void furnish() override { wildReels.emplace(playfield(), slots::wystravel::feverWilds); }

    // ---- reading a draw, entry after entry. Free games of an unknown kind are plain ones.

    std::string reelSet(const Json& entry, bool free) override {
        // decodeOwn() relies on what is noted here, so this must run first for each entry. A paid
        // entry sets the kind anew; the free games after it leave it alone and use its strips.
        readsFree = free;
        if (!free) wonKind = kindNamed(textOf(field(entry, "bonus")));
        return free && wonKind ? std::string(wonKind->set) : Slot::reelSet(entry, free);
    }

    bool decodeOwn(const Json&, slots::DrawResult& result) override {
        // The kind survives only in a paid spin that has won free games of a known kind. Otherwise
        // the name is emptied, and plays() is false for each named kind.
        if (readsFree || !wonKind || result.freeSpins == 0) result.bonus.clear();
        result.bonusAmount = 0;
        // Later the words are compared with symbol codes and their number divides the room on the
        // plate, so words that are no symbols must go.
        std::erase_if(result.prizes, [this](const slots::Prize& prize) { return !hasSymbol(spec, prize.word); });
        return true;
    }

    // ---- results

    std::vector<ReelBoard::Stop> stopPlan(const slots::DrawResult& result) const override {
        std::vector<ReelBoard::Stop> plan = Slot::stopPlan(result);
        int waits = 0;
        for (ReelBoard::Stop& stop : plan) {
            stop.suspense = stop.column >= 3 && stop.scattersBefore == 2;
            // Each wait also delays the columns after it. With scatters in columns 1 and 2, column
            // 3 gets one wait and column 4 two. If column 3 brings the third scatter, column 4 has
            // no suspense but keeps the one wait.
            stop.due = spec.reel.dueOf(stop.column, waits += stop.suspense);
        }
        return plan;
    }

    void beforeWins(Done done) override {
        const slots::Symbol& gold = *std::ranges::find(spec.symbols, slots::wild, &slots::Symbol::code);
        for (const slots::Win& win : round.shown->wins)
            for (const slots::Cell cell : win.cells)
                if (inFree() && lucky(round.shown->at(cell))) playfield().frames.replace(cell, gold);
        done();
    }

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            // If the scatter itself is a lucky symbol, its won cells already show the wild
            // picture, and the sign's animation would cover it.
            if (!inFree() || !lucky(slots::scatter))
                for (const slots::Cell cell : wonCells(playfield(), slots::scatter))
                    CellShow::over(playfield().frames, cell).play(slots::wystravel::signWins);
            wildReels->showWon();
            done();
        });
    }

    // ---- from the pick to the first free game

    void playBonus(Done done) override {
        // The kind comes from the draw before the player touches anything, so each sign he may
        // choose shows the same one.
        const auto turn = [this, kind = kindNamed(round.draw.bonus)](slots::Cell cell, int) {
            CellShow::over(playfield().frames, cell).play(kind->sign);
            playEffect(kind->sound);
        };
        pickOnReels(playfield(), slots::wystravel::signPick, {1}, turn, std::move(done));
    }

    void openFree(Done done) override {
        const Kind* kind = kindNamed(round.draw.bonus);
        Slot::openFree(std::move(done));
        if (kind) putArt(freeGames->plate(), kind->plate, slots::wystravel::plateAt);
    }

    void showIntro(Done done) override {
        if (plays(slots::wystravel::goldFever)) wildReels->cover(slots::wystravel::feverWilds.of(1));
        // Without a stage `done` must be called here, or the free games would never begin.
        if (!plays(slots::wystravel::strikeLucky) || round.draw.prizes.empty()) return done();
        const auto addSymbolFunction = [this, shown = 0](const Texture& symbol) mutable {
            const Area& room = slots::wystravel::luckySymbols;
            // The symbols share the width but never exceed the height. Five symbols in a room of
            // 300 by 80 get sides of 60 and start 10 below its top.
            const double side = std::min(room.height, room.width / double(round.draw.prizes.size()));
            auto& picture = freeGames->plate().make<Image>(symbol);
            picture.size(side, side);
            picture.at(room.x + side * shown++, room.y + (room.height - side) / 2);
        };
        make<slot_wystravel_bonusGame>(playfield(), addSymbolFunction, std::move(done));
    }

    void freeGameStarts() override {
        if (plays(slots::wystravel::goldFever)) wildReels->gameStarts();
    }

    const Kind* wonKind = nullptr;  // the kind that the paid spin has won, while its draw is read
    bool readsFree = false;
    // It needs the playfield, so furnish() creates it. The methods that use it may run only after
    // that.
    std::optional<WildReels> wildReels;
};

extern const SlotMaker slot_wystravel = slotOf<slot_wystravelScreen>;

// Golden signs burst over their reels, free games cover whole ones, and one symbol in all cells is an award of its own.
#include "records/slots/games/slot_zelminor.h"

#include "client/assets.h"
#include "client/screens/slot/CellSlot.h"
#include "client/widget/slot/AllSame.h"
#include "client/widget/slot/AwardSign.h"
#include "client/widget/slot/Gate.h"
#include "client/widget/slot/WildReels.h"

#include <algorithm>

namespace zelminor = slots::zelminor;

class slot_zelminorScreen : public CellSlot {
public:
    explicit slot_zelminorScreen(const slots::SlotSpec& spec) : CellSlot(spec, zelminor::tally) {}

private:
    // What the reels land on. The result's own window is what the signs make of it: there the wins lie.
    struct Landing {
        std::vector<slots::Column> window;
        std::vector<int> covered;
        bool bursts = false;
        std::string awarded = {};  // the symbol in all cells
    };
    static const Landing& landingOf(const slots::DrawResult& result) {
        return std::any_cast<const Landing&>(result.own);
    }

    void furnish() override {
        wildReels.emplace(playfield(), zelminor::wildReels);
        effects = &add(std::make_unique<Node>(), &playfield().frames);
        effects->touchable(false);
        playfield().reels.rests.connect(scope(), [this](slots::Cell cell) { cellRests(cell); });
        freeGames->beforeOver = [this](Done shut) {
            playEffect(zelminor::gateCloses);
            shutGate(std::move(shut));
        };
        playMusic(zelminor::music);
    }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) const override {
        const Json& flags = field(entry, "bonusdata", "wild_reel");  // only of free games
        Landing own{result.window, slots::flaggedColumns(flags, spec)};
        if (!result.bonus.empty()) {
            const auto award = slots::decodeAllSame(entry, result, spec, table());
            if (!award) return false;
            own.awarded = award->symbol;
        }
        zelminor::Columns onTop{}, covered{};
        for (const int column : own.covered) covered[std::size_t(column - 1)] = true;
        for (int column = 1; column <= spec.grid.columns; ++column)
            onTop[std::size_t(column - 1)] = result.at({column, 1}) == slots::wild;
        own.bursts = zelminor::signsBurst(onTop, covered, flags.is_array());
        for (slots::Column& column : result.window)
            if (own.bursts && column.count(slots::wild, spec.grid.rows) > 0) column = burst(column);
        result.own = std::move(own);
        return true;
    }

    static slots::Column burst(const slots::Column& column) {
        const std::string sign(slots::wild);
        return {std::make_shared<const std::vector<std::string>>(std::vector{column.at(1), sign, sign})};
    }

    // ---- the cells turn

    void reelsStart() override {
        effects->clear();
        wildReels->cover({});
    }

    void land(const slots::DrawResult& result, Done done) override {
        landing = &landingOf(result);
        lightColumns(landing->covered);
        CellSlot::land(result, [this, done = std::move(done)] {
            effects->clear();
            done();
        });
    }

    Stops stopPlan(const slots::DrawResult& result) const override {
        const Landing& own = landingOf(result);
        Stops plan = CellSlot::stopPlan({.window = own.window, .wins = {}});
        for (ReelBoard::Stop& stop : plan) stop.covered = covers(own, stop.column);
        return plan;
    }

    static bool covers(const Landing& own, int column) { return std::ranges::count(own.covered, column) > 0; }

    void lightColumns(const std::vector<int>& columns) {
        if (columns.empty()) return;
        playEffect(zelminor::lights);
        for (const int column : columns) {
            const Area at = playfield().reels.column(column);
            const auto [width, height] = zelminor::light.size;
            put(*effects, zelminor::light, {at.x + zelminor::lightFrom.x, at.y + zelminor::lightFrom.y, width, height},
                scope().motion())
                .loops(false);
        }
        round.queue.motion().after(1, [this, columns] { wildReels->cover(columns); });
    }

    void cellRests(slots::Cell cell) {
        if (cell.row == spec.grid.rows) playEffect(zelminor::drops);
        const std::string& code = landing->window[std::size_t(cell.column - 1)].at(cell.row);
        if (covers(*landing, cell.column) || (code != slots::wild && code != slots::scatter)) return;
        const auto symbol = std::ranges::find(spec.symbols, code, &slots::Symbol::code);
        ReelBoard& board = playfield().reels;
        board.hide(cell, true);
        putOnce(*effects, {symbol->clip, Media::Game, 20}, board.cell(cell), scope().motion(),
                [&board, cell] { board.hide(cell, false); });
    }

    // ---- the signs burst

    void beforeWins(Done done) override {
        const Landing& own = landingOf(*round.shown);
        if (!own.bursts) return done();
        const double before = own.awarded == slots::wild ? 2 : 0;
        const double after = !own.awarded.empty() ? 3 : round.shown->wins.empty() ? 2.5 : 2;
        const auto shown = [this, after, done = std::move(done)] { round.queue.motion().after(after, done); };
        round.queue.motion().after(before, [this, shown] { explode(shown); });
    }

    std::vector<slots::Cell> signs() const {
        std::vector<slots::Cell> signs = cells();
        std::erase_if(signs, [this](slots::Cell cell) {
            return covers(*landing, cell.column) ||
                   landing->window[std::size_t(cell.column - 1)].at(cell.row) != slots::wild;
        });
        return signs;
    }

    void explode(Done done) {
        playEffect(zelminor::explodes);
        const auto rain = round.queue.once([this, done = std::move(done)] { rainGold(done); });
        for (const slots::Cell cell : signs())
            putOnce(*effects, zelminor::explosion, playfield().reels.cell(cell), scope().motion(), rain);
    }

    void rainGold(Done done) {
        for (const slots::Cell cell : signs()) {
            const Area at = playfield().reels.cell(cell);
            const auto [width, height] = zelminor::goldRain.size;
            put(*effects, zelminor::goldRain, {at.x + zelminor::rainFrom.x, at.y + zelminor::rainFrom.y, width, height},
                scope().motion());
        }
        round.queue.motion().after(3.5, [this, done = std::move(done)] {
            effects->clear();
            for (const slots::Cell cell : cells()) {
                if (landing->window[std::size_t(cell.column - 1)].at(cell.row) == round.shown->at(cell)) continue;
                playfield().reels.turnInto(cell, round.shown->column(cell.column));
                putOnce(*effects, zelminor::explosion, playfield().reels.cell(cell), scope().motion());
            }
            done();
        });
    }

    // ---- one symbol in all cells

    void bonus(Done done) override {
        const std::string& symbol = landingOf(*round.shown).awarded;
        auto& marks = make<AllSame>(playfield(), inFree() ? spec.winFrame.freePlate : spec.winFrame.plate);
        for (const slots::Cell cell : cells())
            marks.mark(cell, covers(*landing, cell.column) ? slots::wild : slots::Text(round.shown->at(cell)));
        for (const slots::WinSound& call : spec.winSounds)
            if (call.symbols.front() == symbol) playWinSound(call);
        round.queue.motion().after(3, [this, &marks, symbol, done = std::move(done)] {
            assets.soundManager.stopAllSfx();
            playEffect(zelminor::awardFanfare);
            playWinSound({.also = zelminor::congratulation, .then = zelminor::voiceOf(symbol)});
            make<AwardSign>(playfield(), *freeGames, zelminor::award, symbol, round.shown->bonusAmount)
                .pay([&marks, done] {
                    marks.dispose();
                    done();
                });
        });
    }

    void payBonus(Done done) override { done(); }  // its sign has

    void wins(Done done) override {
        wildReels->showWon();
        CellSlot::wins(std::move(done));
    }

    // ---- the gate opens for free games, and golden bats fly in

    void shutGate(Done shut) {
        constexpr double seconds = 0.6, middle = 480;
        gate = &make<Gate>(
            std::vector<Gate::Part>{{zelminor::doorLeft, {-middle, playArea.y}, {0, playArea.y}, seconds},
                                    {zelminor::doorRight, {2 * middle, playArea.y}, {middle, playArea.y}, seconds}});
        gate->close(std::move(shut));
    }

    void intro(Done done) override {
        if (round.shown->freeSpins == 0 || round.replayed()) return done();
        playfield().wins.halt();
        cues.cue(slots::Event::intro);
        shutGate([this, done = std::move(done)] {
            freeGames->look(true);
            gate->open(1, [] {});
            dropBats(done);
        });
    }

    void dropBats(Done done) {
        constexpr double seconds = 1.5, above = -80, foot = 523, starsAt = 140;
        playEffect(zelminor::batsDrop);
        bats = &add(std::make_unique<Node>(), &playfield().bar);
        bats->touchable(false);
        for (int column = 1; column <= spec.grid.columns; ++column) {
            const double x = playfield().reels.column(column).x + 15;
            Clock& clock = bats->scope().motion();
            putOnce(*bats, zelminor::star, {x, starsAt, zelminor::star.size.width, zelminor::star.size.height}, clock);
            Clip& bat =
                put(*bats, zelminor::bat, {x, above, zelminor::bat.size.width, zelminor::bat.size.height}, clock);
            bat.loops(false);
            bat.scope().motion().tween(bat, seconds, {{Property::y, foot}}, {.ease = quadOut});
        }
        round.queue.motion().after(seconds, std::move(done));
    }

    void closeFree(Done done) override {
        if (round.replayed() || !freeGames->opened()) return done();
        CellSlot::closeFree([this, done = std::move(done)] {
            bats->dispose();
            gate->open(1, [] {});
            round.queue.motion().after(2, done);
        });
    }

    std::optional<WildReels> wildReels;
    Node *effects = nullptr, *bats = nullptr;  // effects: between the cells and their frames
    Gate* gate = nullptr;
    const Landing* landing = nullptr;
};

extern const SlotMaker slot_zelminor = slotOf<slot_zelminorScreen>;

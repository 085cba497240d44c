// Golden signs burst and turn the two lower cells of their reels wild, and a gate opens for free games.
#include "records/slots/games/slot_zelminor.h"

#include "client/assets.h"
#include "client/screens/slot/WildCellSlot.h"
#include "client/widget/slot/TotalWin.h"

#include <algorithm>

namespace zelminor = slots::zelminor;

class slot_zelminorScreen : public WildCellSlot {
public:
    explicit slot_zelminorScreen(const slots::SlotSpec& spec)
        : WildCellSlot(spec, zelminor::tally, zelminor::wildReels, zelminor::award) {}

private:
    void furnish() override {
        WildCellSlot::furnish();
        playfield().reels.rests.connect(scope(), [this](slots::Cell cell) { cellRests(cell); });
        freeGames->leadIn = [this](Done done) { openGate(std::move(done)); };
        freeGames->beforeOver = [this](Done shut) {
            playEffect(zelminor::gateSound);
            shutGate(doors, [this, shut = std::move(shut)] {
                shut();
                bats->dispose();
                gate->open(1, [] {});
            });
        };
        addMusic(zelminor::music);
    }

    void readSpread(const Json& entry, Drawn& own, slots::DrawResult& result) const override {
        zelminor::Columns onTop{}, covered{};
        for (const int column : own.covered) covered[std::size_t(column - 1)] = true;
        for (int column = 1; column <= spec.grid.columns; ++column)
            onTop[std::size_t(column - 1)] = own.at({column, 1}) == slots::wild;
        const bool inFree = !blank(field(entry, "bonusdata", "wild_reel"));  // only free games name wild reels
        own.spreads = zelminor::signsBurst(onTop, covered, inFree);
        for (slots::Column& column : result.window)
            if (own.spreads && column.count(slots::wild, spec.grid.rows) > 0) column = burst(column);
    }

    static slots::Column burst(const slots::Column& column) {
        auto codes = *column.ring;  // the other symbols stay on the ring for the next spin
        codes[1] = codes[2] = slots::wild;
        return {std::make_shared<const std::vector<std::string>>(std::move(codes))};
    }

    // ---- the cells turn

    void land(const slots::DrawResult& result, Done done) override {
        currentDraw = &drawn(result);
        lightColumns(currentDraw->covered);
        WildCellSlot::land(result, [this, done = std::move(done)] {
            if (lights) std::exchange(lights, nullptr)->dispose();  // the lights may still be moving
            done();
        });
    }

    void lightColumns(const std::vector<int>& columns) {
        if (columns.empty()) return;
        playEffect(zelminor::lightSound);
        lights = &effects->make<Node>();
        for (const int column : columns) {
            const Area at = playfield().reels.column(column);
            const auto [width, height] = zelminor::light.size;
            put(*lights, zelminor::light, {at.x + zelminor::lightFrom.x, at.y + zelminor::lightFrom.y, width, height},
                scope().clock())
                .loops(false);
        }
        after(1, [this, columns] { wildReels->cover(columns); });
    }

    void cellRests(slots::Cell cell) {
        if (cell.row == spec.grid.rows) playEffect(zelminor::dropSound);
        const auto lands =
            std::ranges::find(zelminor::landingClips, currentDraw->at(cell), &zelminor::LandingClip::symbol);
        if (currentDraw->covers(cell.column) || lands == std::end(zelminor::landingClips)) return;
        ReelBoard& board = playfield().reels;
        board.hide(cell, true);
        const Area at = board.cell(cell);
        const auto [width, height] = lands->clip.size;
        putOnce(*effects, lands->clip, {at.x + (at.width - width) / 2, at.y + (at.height - height) / 2, width, height},
                scope().clock(), [&board, cell] { board.hide(cell, false); });
    }

    // ---- the signs burst

    void beforeWins(Done done) override {
        if (!currentDraw->spreads) return done();
        const double before = currentDraw->awarded == slots::wild ? 2 : 0;
        const double rest = !currentDraw->awarded.empty() ? 3 : round.shown->wins.empty() ? 2.5 : 2;
        const auto shown = [this, rest, done = std::move(done)] { after(rest, done); };
        after(before, [this, shown] { explode(shown); });
    }

    std::vector<slots::Cell> signs() const {
        std::vector<slots::Cell> signs = cells();
        std::erase_if(signs, [this](slots::Cell cell) {
            return currentDraw->covers(cell.column) || currentDraw->at(cell) != slots::wild;
        });
        return signs;
    }

    void explode(Done done) {
        if (signs().empty()) return rainGold(std::move(done));  // all signs lie on covered columns
        playEffect(zelminor::explosionSound);
        const auto rain = round.stepScope.once([this, done = std::move(done)] { rainGold(done); });
        for (const slots::Cell cell : signs())
            putOnce(*effects, zelminor::explosion, playfield().reels.cell(cell), scope().clock(), rain);
    }

    void rainGold(Done done) {
        for (const slots::Cell cell : signs()) {
            const Area at = playfield().reels.cell(cell);
            const auto [width, height] = zelminor::goldRain.size;
            put(*effects, zelminor::goldRain, {at.x + zelminor::rainFrom.x, at.y + zelminor::rainFrom.y, width, height},
                scope().clock());
        }
        after(3.5, [this, done = std::move(done)] {
            effects->clear();
            for (const slots::Cell cell : cells()) {
                if (currentDraw->at(cell) == round.shown->at(cell)) continue;
                playfield().reels.replaceSymbol(cell, round.shown->column(cell.column));
                putOnce(*effects, zelminor::explosion, playfield().reels.cell(cell), scope().clock());
            }
            done();
        });
    }

    // ---- one symbol in all cells

    bool showsLinesAfterAward() const override { return !inFree() || !currentDraw->covered.empty(); }

    void awardMarked(const std::string& symbol) override {
        for (const slots::WinSound& call : spec.winSounds)
            if (call.symbols.front() == symbol) playWinSound(call);
    }

    void awardShown(const std::string& symbol) override {
        assets.soundManager.stopAllSfx();
        playEffect(zelminor::awardFanfare);
        playWinSound({.also = zelminor::congratulation, .then = zelminor::voiceOf(symbol)});
    }

    // ---- the gate opens for free games, and golden bats fly in

    void openGate(Done done) {
        cues.cue(slots::Event::intro);
        shutGate(doors, [this, done = std::move(done)] {
            freeGames->showScenery(true);
            gate->open(1, [] {});
            dropBats(done);
        });
    }

    void dropBats(Done done) {
        constexpr double seconds = 1.5, above = -80, bottom = 523, starsAt = 140;
        playEffect(zelminor::batsSound);
        bats = &add(std::make_unique<Node>(), &playfield().bar);
        bats->touchable(false);
        for (int column = 1; column <= spec.grid.columns; ++column) {
            const double x = playfield().reels.column(column).x + 15;
            Clock& clock = bats->scope().clock();
            putOnce(*bats, zelminor::star, {x, starsAt, zelminor::star.size.width, zelminor::star.size.height}, clock);
            Clip& bat =
                put(*bats, zelminor::bat, {x, above, zelminor::bat.size.width, zelminor::bat.size.height}, clock);
            bat.loops(false);
            bat.scope().clock().tween(bat, seconds, {{Property::y, bottom}}, {.ease = quadOut});
        }
        after(seconds, std::move(done));
    }

    // A drum stands behind the total.
    void closeFree(Done done) override {
        WildCellSlot::closeFree(std::move(done));
        if (auto* total = dynamic_cast<TotalWin*>(children().back().get()))
            putArt(*total->behind, zelminor::totalBack, zelminor::totalBackAt);
    }

    inline static const std::vector<Gate::Part> doors{{zelminor::doorLeft, {-480, playArea.y}, {0, playArea.y}, 0.6},
                                                      {zelminor::doorRight, {960, playArea.y}, {480, playArea.y}, 0.6}};
    const Drawn* currentDraw = nullptr;
    Node* lights = nullptr;  // lights over the columns that wilds will cover
    Node* bats = nullptr;
};

extern const SlotMaker slot_zelminor = slotOf<slot_zelminorScreen>;

// A slot about divers in a bay. If a spin wins a fever (see `FeverSlot`), the cells with its symbol land first, and
// sharks come to watch. During the fever, each further cell with the symbol gets a number.
#include "records/slots/games/slot_quillomar2.h"

#include "client/assets.h"
#include "client/screens/slot/FeverSlot.h"
#include "client/widget/slot/games/slot_quillomar2_bubble.h"
#include "client/widget/slot/games/slot_quillomar2_gamble.h"
#include "client/widget/slot/games/slot_quillomar2_sharks.h"

#include <algorithm>

namespace quillomar2 = slots::quillomar2;

class slot_quillomar2Screen : public FeverSlot {
public:
    explicit slot_quillomar2Screen(const slots::SlotSpec& spec)
        : FeverSlot(spec, quillomar2::tally, quillomar2::fever) {}

private:
    using Cells = std::vector<slots::Cell>;
    struct Extras {
        Bonus bonus;
        Cells missed;  // the cells that land first in a near miss: a plain result that lands like an award
    };
    const Bonus& bonusOf(const slots::DrawResult& result) const override { return result.own.as<Extras>().bonus; }
    static const Cells& missedIn(const slots::DrawResult& result) { return result.own.as<Extras>().missed; }

    void furnish() override {
        FeverSlot::furnish();
        numberLayer = &playfield().frames.make<Node>();
        playfield().bar.button(slots::Role::spin).tapped.connect(scope(), [this] {
            hurried = phase() == Phase::landing;
        });
        addMusic(quillomar2::music);
    }

    static void changeMusic(Name name) {
        assets.soundManager.stopAllBgMusic();
        addMusic(name);
    }

    std::unique_ptr<DoubleUpPanel> doubleUpPanel(DoubleUpPanel::Host host) const override {
        return std::make_unique<slot_quillomar2_gamble>(std::move(host));
    }

    // ---- a paid spin

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        Extras extras;
        if (result.bonus == quillomar2::nearMiss) {
            result.bonus.clear();
            const std::string map = textOf(field(entry, "bonusdata", "map"));
            for (const slots::Cell cell : cells()) {
                const auto place = std::size_t(cell.column - 1 + spec.grid.columns * (cell.row - 1));
                if (place < map.size() && map[place] > '0' && map[place] <= '9') extras.missed.push_back(cell);
            }
        }
        const bool read = FeverSlot::decodeOwn(entry, result);
        extras.bonus = FeverSlot::bonusOf(result);
        result.own = std::move(extras);
        return read;
    }

    Stops stopPlan(const slots::DrawResult& result) const override {
        const Cells& missed = missedIn(result);
        const auto& won = bonusOf(result).award;
        if (missed.empty() && !won) return FeverSlot::stopPlan(result);
        Cells all = cells();
        const auto others = std::ranges::stable_partition(all, [&](slots::Cell cell) {
            return won ? result.at(cell) == won->symbol : std::ranges::count(missed, cell) > 0;
        });
        const Cells first(all.begin(), others.begin());
        const double othersFrom = quillomar2::firstGap * double(first.size()) + quillomar2::restAfter;
        Stops plan;
        stopCells(plan, result, first, quillomar2::firstGap, quillomar2::firstGap);
        if (won) {
            stopCells(plan, result, {others.begin(), others.end()}, othersFrom, spec.reel.step);
            return plan;
        }
        // In a near miss, the other cells keep their places in the usual order, with gaps for the cells that have
        // landed already.
        for (int place = 0; const slots::Cell cell : cells()) {
            const double due = othersFrom + spec.reel.step * place++;
            if (std::ranges::count(first, cell) == 0) stopCells(plan, result, {cell}, due, 0);
        }
        return plan;
    }

    void land(const slots::DrawResult& result, Done done) override {
        if (&result == &round.draw && feverAward()) {
            playEffect(quillomar2::feverStart);
            if (result.wins.empty()) callSharks();
        }
        const double late = secondsToWait(result);
        FeverSlot::land(result,
                        [this, late, done = std::move(done)] { late > 0 && !hurried ? after(late, done) : done(); });
    }

    // The last cells of a near miss may have landed early, with the first ones. The result still waits until the time
    // of their usual turn.
    double secondsToWait(const slots::DrawResult& result) const {
        int landed = 0;
        for (const slots::Cell cell : cells()) landed = std::ranges::count(missedIn(result), cell) > 0 ? landed + 1 : 0;
        return landed * spec.reel.step;
    }

    void beforeWins(Done done) override {
        const bool missed = !missedIn(*round.shown).empty(), won = !round.shown->wins.empty();
        if (!missed || hurried) assets.soundManager.stopAllSfx();
        if (!missed) return FeverSlot::beforeWins(std::move(done));
        if (!won) {
            after(quillomar2::missLost, [] { assets.soundManager.stopAllSfx(); });
            return done();
        }
        after(hurried ? quillomar2::missStopped : quillomar2::missStays, [done = std::move(done)] {
            assets.soundManager.stopAllSfx();
            done();
        });
    }

    // ---- after either bonus

    // Shows the words "you win", before the panel with the amount appears.
    void showTitle(Done done) {
        const auto [width, height] = quillomar2::youWin.size;
        putOnce(*this, quillomar2::youWin, {quillomar2::youWinAt.x, playArea.y + quillomar2::youWinAt.y, width, height},
                round.clock, std::move(done));
    }

    void payBonus(Done done) override {  // the bonus's own panel has paid it
        changeMusic(quillomar2::music);
        playfield().wins.sweep(false);
        freeGames->showScenery(false);
        if (sharks) std::exchange(sharks, nullptr)->dispose();
        done();
    }

    // ---- the running light

    void otherBonus(Done done) override {
        playEffect(quillomar2::bonusStart);
        after(quillomar2::introWaits, [this, done = std::move(done)] {
            make<slot_quillomar2_bubble>();
            after(quillomar2::logoRises, [this, done] { openLight(done); });
        });
    }

    void openLight(Done done) {
        auto& light = make<RunningLight>(playfield(), quillomar2::runningLight, bonusOf(round.draw).lightRuns);
        light.over.connect(round.stepScope, [this, &light, done = std::move(done)] {
            addMusic(quillomar2::bonusWin);
            const auto leave = [&light, done] { light.leave(done); };
            showTitle([this, leave] {
                const Money amount = round.draw.bonusAmount, step = spec.counts.total.step(amount + round.draw.amount);
                payFromPanel(playfield(), quillomar2::bonusWinDisplay, amount, step, leave);
            });
        });
        Image& logo = putArt(*this, quillomar2::bonusLogo, {quillomar2::logoX, quillomar2::logoFrom});
        logo.scope().clock().tween(logo, quillomar2::logoSeconds, {{Property::y, quillomar2::logoTo}},
                                   {.ease = linear});
        logo.scope().clock().after(quillomar2::logoSeconds + quillomar2::logoRests, [&logo] { logo.dispose(); });
    }

    // ---- the fever

    void callSharks() { sharks = &make<slot_quillomar2_sharks>(); }

    void announce(Done done) override {
        if (!feverAward()) return done();
        const bool counted = !round.draw.wins.empty();
        if (counted) after(quillomar2::sharksAfterLines, [this] { callSharks(); });
        after(counted ? quillomar2::readyAfterLines : quillomar2::readyAfterStop, [this, done = std::move(done)] {
            playEffect(quillomar2::feverReady);
            markAward();
            done();
        });
    }

    void feverBegins(Done done) override {
        after(quillomar2::logoAfter, [this, done = std::move(done)] {
            swimUp();
            Node& logo =
                putCentred(*this, quillomar2::feverLogo, {quillomar2::feverLogoAt.x, quillomar2::feverLogoAt.y});
            popIn(logo, quillomar2::logoPops);
            after(quillomar2::logoStays, [this, done, &logo] {
                logo.dispose();
                after(quillomar2::spinsAfterLogo, done);
            });
        });
    }

    void swimUp() {
        markAward();  // all cells are marked again, so that their clips start together
        changeMusic(quillomar2::feverMusic);
        sharks->rise();
        playfield().wins.sweep(false);
        playfield().reels.undim();
        freeGames->showScenery(true);
    }

    void reelsStart() override {
        if (phase() != Phase::busy) shines.clear(), hurried = false;
        FeverSlot::reelsStart();
    }

    void feverSpinStarts(int number) override {
        if (number < std::ssize(feverAward()->spins)) return;
        changeMusic(quillomar2::lastSpinMusic);
    }

    void feverSpinLands(Done done) override {
        const bool last = round.shown == &feverAward()->spins.back();
        assets.soundManager.stopAllSfx();
        if (last) assets.soundManager.stopAllBgMusic();
        FeverSlot::feverSpinLands([this, last, done = std::move(done)] {
            numbers.clear();
            numberLayer->clear();
            last ? done() : after(quillomar2::nextSpinAfter, done);
        });
    }

    void marked(slots::Cell cell, Node& mark) override {
        const auto [width, height] = quillomar2::feverShine.size;
        shines.push_back(&put(mark, quillomar2::feverShine, {0, 0, width, height}, mark.scope().clock()));
        if (shines.size() <= feverAward()->cells.size()) return;
        playEffect(quillomar2::feverHeld);
        for (Clip* shine : shines) shine->frame(0);
        addNumber(cell);
    }

    // All numbers move in step, beginning when the newest one has grown.
    void addNumber(slots::Cell cell) {
        auto& number = numberLayer->make<Node>();
        const Area at = playfield().reels.cell(cell);
        number.at(at.x + at.width / 2, at.y + at.height / 2);
        number.scale(quillomar2::numberAtFirst);
        const std::string clip = numbered(quillomar2::feverNumber.prefix, int(shines.size()));
        numbers.push_back(&putCentred(
            number, ClipArt{clip, Media::Game, quillomar2::feverNumber.rate, quillomar2::feverNumber.size}, {}));
        numbers.back()->frameSeconds(numbers.back()->frames() - 1, quillomar2::numberRests);
        const auto inStep = [this] {
            for (Clip* each : numbers) each->frame(0);
        };
        number.scope().clock().tween(
            number, quillomar2::numberGrows,
            {{Property::scaleX, quillomar2::numberGrown}, {Property::scaleY, quillomar2::numberGrown}},
            {.done = inStep});
    }

    void feverLinesOver(Done done) override {
        changeMusic(quillomar2::feverWin);
        sharks->cross([this, done = std::move(done)] { showTitle(done); });
    }

    slot_quillomar2_sharks* sharks = nullptr;
    std::vector<Clip*> shines;  // these lie on the fever's cells
    Node* numberLayer = nullptr;
    std::vector<Clip*> numbers;
    bool hurried = false;  // the player has stopped the reels
};

extern const SlotMaker slot_quillomar2 = slotOf<slot_quillomar2Screen>;

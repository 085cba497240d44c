// Divers in the bay. Before a fever the award's cells land first, and sharks come to watch; each cell that joins them
// gets its number.
#include "records/slots/games/slot_quillomar2.h"

#include "client/assets.h"
#include "client/screens/slot/FeverSlot.h"
#include "client/widget/slot/games/slot_quillomar2_bubble.h"
#include "client/widget/slot/games/slot_quillomar2_gamble.h"
#include "client/widget/slot/games/slot_quillomar2_sharks.h"

#include <algorithm>

namespace sea = slots::quillomar2;

class slot_quillomar2Screen : public FeverSlot {
public:
    explicit slot_quillomar2Screen(const slots::SlotSpec& spec) : FeverSlot(spec, sea::tally, sea::fever) {}

private:
    using Cells = std::vector<slots::Cell>;
    struct Told {
        Bonus bonus;
        Cells missed;  // the cells of a near miss: a plain result that lands like an award
    };
    const Bonus& bonusOf(const slots::DrawResult& result) const override { return result.own.as<Told>().bonus; }
    static const Cells& missedIn(const slots::DrawResult& result) { return result.own.as<Told>().missed; }

    void furnish() override {
        FeverSlot::furnish();
        numberLayer = &playfield().frames.make<Node>();
        playfield().bar.button(slots::Role::spin).tapped.connect(scope(), [this] {
            hurried = phase() == Phase::landing;
        });
        addMusic(sea::music);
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
        Told told;
        if (result.bonus == sea::nearMiss) {
            result.bonus.clear();
            const std::string map = textOf(field(entry, "bonusdata", "map"));
            for (const slots::Cell cell : cells()) {
                const auto place = std::size_t(cell.column - 1 + spec.grid.columns * (cell.row - 1));
                if (place < map.size() && map[place] > '0' && map[place] <= '9') told.missed.push_back(cell);
            }
        }
        const bool read = FeverSlot::decodeOwn(entry, result);
        told.bonus = FeverSlot::bonusOf(result);
        result.own = std::move(told);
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
        const double rest = sea::firstGap * double(first.size()) + sea::restAfter;
        Stops plan;
        stopCells(plan, result, first, sea::firstGap, sea::firstGap);
        if (won) {
            stopCells(plan, result, {others.begin(), others.end()}, rest, spec.reel.step);
            return plan;
        }
        // The other cells of a near miss land when they would if all cells followed each other.
        for (int place = 0; const slots::Cell cell : cells()) {
            const double due = rest + spec.reel.step * place++;
            if (std::ranges::count(first, cell) == 0) stopCells(plan, result, {cell}, due, 0);
        }
        return plan;
    }

    void land(const slots::DrawResult& result, Done done) override {
        if (&result == &round.draw && award()) {
            playEffect(sea::feverStart);
            if (result.wins.empty()) callSharks();
        }
        const double late = awaited(result);
        FeverSlot::land(result,
                        [this, late, done = std::move(done)] { late > 0 && !hurried ? after(late, done) : done(); });
    }

    // The last cells of a near miss may have landed with the first ones. The result comes when they would have landed
    // in their turn.
    double awaited(const slots::DrawResult& result) const {
        int landed = 0;
        for (const slots::Cell cell : cells()) landed = std::ranges::count(missedIn(result), cell) > 0 ? landed + 1 : 0;
        return landed * spec.reel.step;
    }

    void beforeWins(Done done) override {
        if (round.replayed()) return feverSpinRests(std::move(done));
        const bool missed = !missedIn(*round.shown).empty(), won = !round.shown->wins.empty();
        if (!missed || hurried) assets.soundManager.stopAllSfx();
        if (!missed) return FeverSlot::beforeWins(std::move(done));
        if (!won) {
            after(sea::missLost, [] { assets.soundManager.stopAllSfx(); });
            return done();
        }
        after(hurried ? sea::missStopped : sea::missStays, [done = std::move(done)] {
            assets.soundManager.stopAllSfx();
            done();
        });
    }

    // ---- after either bonus

    // The title comes once before the amount is shown, and once more above it.
    void showTitle(Done done) {
        const auto [width, height] = sea::youWin.size;
        putOnce(*this, sea::youWin, {sea::youWinAt.x, playArea.y + sea::youWinAt.y, width, height},
                round.queue.motion(), std::move(done));
    }

    void payBonus(Done done) override {  // the bonus's own panel has paid it
        changeMusic(sea::music);
        playfield().wins.sweep(false);
        freeGames->look(false);
        if (sharks) std::exchange(sharks, nullptr)->dispose();
        done();
    }

    // ---- the running light

    void otherBonus(Done done) override {
        playEffect(sea::bonusStart);
        after(sea::introWaits, [this, done = std::move(done)] {
            make<slot_quillomar2_bubble>();
            after(sea::logoRises, [this, done] { openLight(done); });
        });
    }

    void openLight(Done done) {
        auto& light = make<RunningLight>(playfield(), slots::slot_quillomar2_bonusGame, bonusOf(round.draw).light);
        light.over.connect(round.queue, [this, &light, done = std::move(done)] {
            addMusic(sea::bonusWin);
            const auto leave = [&light, done] { light.leave(done); };
            showTitle([this, leave] {
                const Money amount = round.draw.bonusAmount, step = spec.counts.total.step(amount + round.draw.amount);
                payFromPanel(playfield(), sea::bonusWinDisplay, amount, step, leave);
            });
        });
        Image& logo = putArt(*this, sea::bonusLogo, {sea::logoX, sea::logoFrom});
        logo.scope().motion().tween(logo, sea::logoSeconds, {{Property::y, sea::logoTo}}, {.ease = linear});
        logo.scope().motion().after(sea::logoSeconds + sea::logoRests, [&logo] { logo.dispose(); });
    }

    // ---- the fever

    void callSharks() { sharks = &make<slot_quillomar2_sharks>(); }

    void announce(Done done) override {
        if (!award()) return done();
        const bool counted = !round.draw.wins.empty();
        if (counted) after(sea::sharksAfterLines, [this] { callSharks(); });
        after(counted ? sea::readyAfterLines : sea::readyAfterStop, [this, done = std::move(done)] {
            playEffect(sea::feverReady);
            markAward();
            done();
        });
    }

    void feverBegins(Done done) override {
        after(sea::logoAfter, [this, done = std::move(done)] {
            swimUp();
            Node& logo = putAround(*this, sea::feverLogo, {sea::feverLogoAt.x, sea::feverLogoAt.y});
            popIn(logo, sea::logoPops);
            after(sea::logoStays, [this, done, &logo] {
                logo.dispose();
                after(sea::spinsAfterLogo, done);
            });
        });
    }

    void swimUp() {
        markAward();  // marked anew, all cells move from their first picture
        changeMusic(sea::feverMusic);
        sharks->rise();
        playfield().wins.sweep(false);
        playfield().reels.undim();
        freeGames->look(true);
    }

    void reelsStart() override {
        if (phase() != Phase::busy) shines.clear(), hurried = false;
        FeverSlot::reelsStart();
    }

    void feverSpinStarts(int number) override {
        if (number < std::ssize(award()->spins)) return;
        changeMusic(sea::lastSpinMusic);
    }

    void feverSpinRests(Done done) {
        const bool last = round.shown == &award()->spins.back();
        assets.soundManager.stopAllSfx();
        if (last) assets.soundManager.stopAllBgMusic();
        FeverSlot::beforeWins([this, last, done = std::move(done)] {
            numbers.clear();
            numberLayer->clear();
            last ? done() : after(sea::nextSpinAfter, done);
        });
    }

    void marked(slots::Cell cell, Node& mark) override {
        const auto [width, height] = sea::feverShine.size;
        shines.push_back(&put(mark, sea::feverShine, {0, 0, width, height}, mark.scope().motion()));
        if (shines.size() <= award()->cells.size()) return;
        playEffect(sea::feverHeld);
        for (Clip* shine : shines) shine->frame(0);
        addNumber(cell);
    }

    // All numbers move in step, from when the newest has grown.
    void addNumber(slots::Cell cell) {
        auto& number = numberLayer->make<Node>();
        const Area at = playfield().reels.cell(cell);
        number.at(at.x + at.width / 2, at.y + at.height / 2);
        number.scale(sea::numberAtFirst);
        const std::string clip = numbered(sea::feverNumber.prefix, int(shines.size()));
        numbers.push_back(
            &putAround(number, ClipArt{clip, Media::Game, sea::feverNumber.rate, sea::feverNumber.size}, {}));
        numbers.back()->frameSeconds(numbers.back()->frames() - 1, sea::numberRests);
        const auto inStep = [this] {
            for (Clip* each : numbers) each->frame(0);
        };
        number.scope().motion().tween(number, sea::numberGrows,
                                      {{Property::scaleX, sea::numberGrown}, {Property::scaleY, sea::numberGrown}},
                                      {.done = inStep});
    }

    void feverLinesOver(Done done) override {
        changeMusic(sea::feverWin);
        sharks->cross([this, done = std::move(done)] { showTitle(done); });
    }

    slot_quillomar2_sharks* sharks = nullptr;
    std::vector<Clip*> shines;  // on the fever's cells
    Node* numberLayer = nullptr;
    std::vector<Clip*> numbers;
    bool hurried = false;  // the player has stopped the reels
};

extern const SlotMaker slot_quillomar2 = slotOf<slot_quillomar2Screen>;

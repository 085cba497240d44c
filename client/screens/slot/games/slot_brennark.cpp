// Soldiers march above the reels, and run while the reels turn. A fever (see `FeverSlot`) begins with fire and a board
// that shows its symbol, and takes place at night.
#include "records/slots/games/slot_brennark.h"

#include "client/assets.h"
#include "client/screens/slot/FeverSlot.h"
#include "client/widget/slot/games/slot_brennark_gamble.h"

#include <algorithm>

namespace brennark = slots::brennark;

class slot_brennarkScreen : public FeverSlot {
public:
    explicit slot_brennarkScreen(const slots::SlotSpec& spec) : FeverSlot(spec, brennark::tally, brennark::fever) {}

private:
    // The order matters: the marchers are put on `above`, and `march` can set their clips only
    // once they are in the list. They are added in the order of `brennark::marchers`, because
    // `march` uses one index for both lists.
    void furnish() override {
        FeverSlot::furnish();
        above = &add(std::make_unique<Node>(), &playfield().bar);
        above->touchable(false);
        for (const brennark::Marcher& marcher : brennark::marchers)
            marchers.push_back(&put(*above, ClipArt{marcher.clips[0][0], Media::Game}, marcher.at, scope().clock()));
        march(false);
        show(*above, brennark::logo);
        fires = &add(std::make_unique<Node>(), &playfield().reels);
        playfield().frames.frameAdded.connect(scope(), [](Node& frame) { putArt(frame, brennark::shade, {}); });
    }

    void march(bool running) {
        for (std::size_t i = 0; i < marchers.size(); ++i) {
            // The two flags serve as indexes, with false as 0 and true as 1. Soldiers who stand at
            // night take `clips[1][0]` and the rate `marchRates[0]`.
            marchers[i]->frames(assets.gameAssetsManager.frames(brennark::marchers[i].clips[night][running]));
            marchers[i]->rate(brennark::marchRates[running]);
        }
    }

    static Area placeOf(const brennark::Scenery& scenery) {
        return {scenery.at.x, scenery.at.y, scenery.clip.size.width, scenery.clip.size.height};
    }
    // Scenery runs on the screen's clock and not on the round's, since the logo and the side fires
    // belong to no single step of a round.
    void show(Node& into, const brennark::Scenery& scenery) {
        put(into, scenery.clip, placeOf(scenery), scope().clock());
    }

    void reelsStart() override {
        removeFrom(circles);
        removeFrom(frames);
        FeverSlot::reelsStart();
        march(true);
    }

    void showWins(Done done) override {
        march(false);
        FeverSlot::showWins([this, done = std::move(done)] {
            if (round.bonusOwed) playfield().wins.halt();  // the boxes of the won lines stay lit
            done();
        });
    }

    // A win that comes with a bonus has no sound.
    const slots::WinSound* winSound() const override { return round.bonusOwed ? nullptr : FeverSlot::winSound(); }

    std::unique_ptr<DoubleUpPanel> doubleUpPanel(DoubleUpPanel::Host host) const override {
        return std::make_unique<slot_brennark_gamble>(std::move(host));
    }

    // ---- the running light

    // Plays a sound for each scatter, one after another. For the last one, the gong sounds.
    void soundScatters(Done done) {
        // Only the last win of the draw is searched for scatters, and a draw without wins counts
        // none. With three scatters, the first sound comes at once, the cues 1 and 2 follow after
        // one and two gaps, and the gong after three. The trigger sound then waits for the gong,
        // and `done` for the trigger sound.
        const slots::DrawResult& draw = round.draw;
        int scatters = 0;
        if (!draw.wins.empty())
            for (const slots::Cell cell : draw.wins.back().cells) scatters += draw.at(cell) == slots::scatter;
        playEffect(brennark::shing);
        for (int number = 1; number < scatters; ++number)
            after(number * brennark::scatterGap, [this, number] { cues.cue(slots::Event::lineLit, number); });
        after(scatters * brennark::scatterGap, [this, done = std::move(done)] {
            playEffect(brennark::gong);
            after(brennark::gongSeconds, [this, done] {
                playEffect(brennark::trigger);
                after(brennark::triggerSeconds, done);
            });
        });
    }

    // A draw without light runs passes straight on. Otherwise `done` is handed to `leave`, so the
    // light takes its leave before the round continues.
    void otherBonus(Done done) override {
        const auto& runs = bonusOf(round.draw).lightRuns;
        if (runs.empty()) return done();
        auto& light = make<RunningLight>(playfield(), brennark::runningLight, runs);
        light.over.connect(round.stepScope, [&light, done = std::move(done)] { light.leave(done); });
    }

    // A fever is paid by the base class. Any other bonus first stands in the win field for
    // `bonusStays`, and is then counted out while `show` writes what remains.
    void payBonus(Done done) override {
        if (feverAward()) return FeverSlot::payBonus(std::move(done));
        const Money amount = round.draw.bonusAmount;
        playfield().bar.win(amount);
        after(brennark::bonusStays, [this, amount, done = std::move(done)] {
            const auto show = [this](Money remaining) { playfield().bar.win(remaining); };
            playfield().moneyCounter.pay(amount, brennark::bonusCount.step(amount), show, done);
        });
    }

    // ---- the fever

    // Null for a wild or a scatter, which have no board.
    const brennark::FeverSymbol* feverSymbol() const {
        // Needs a fever award, because the pointer is dereferenced unchecked. `announce` makes
        // sure of this before it starts the night.
        const auto found =
            std::ranges::find(brennark::feverSymbols, feverAward()->symbol, &brennark::FeverSymbol::code);
        return found == std::end(brennark::feverSymbols) ? nullptr : &*found;
    }

    // The award's symbol is called as for a won line.
    void playCall() {
        // Effects that still sound are stopped first, so that the call is heard alone. Each call
        // in the spec must name at least one symbol, since `front` is read.
        assets.soundManager.stopAllSfx();
        for (const slots::WinSound& call : spec.winSounds)
            if (call.symbols.front() == feverAward()->symbol) playWinSound(call, 1);
    }

    void announce(Done done) override {
        if (!feverAward()) return soundScatters(std::move(done));
        // The night waits only if there are won lines to look at. Without them the delay is 0.
        const double lines = round.draw.wins.empty() ? 0 : brennark::feverAfterLines;
        after(lines, [this, done = std::move(done)] { beginNight(done); });
    }

    void beginNight(Done done) {
        markAward();
        // Night falls in the callback of the logo's fire, whereas the board is timed by
        // `boardAfter` from the start of that fire. The two don't wait for each other. An award
        // for a wild or a scatter ends here without a board.
        putOnce(*above, brennark::logoFire.clip, placeOf(brennark::logoFire), round.clock, [this] { setNight(true); });
        playCall();
        after(brennark::boardAfter, [this, done = std::move(done)] { feverSymbol() ? showBoard(done) : done(); });
    }

    void setNight(bool toNight) {
        // `night` has to be set before `march`, which picks the clips by it. The fires are cleared
        // for day and night alike, so a repeated call can't pile them up.
        night = toNight;
        freeGames->showScenery(night);
        march(false);
        fires->clear();
        if (night)
            for (const brennark::Scenery& fire : brennark::sideFires) show(*fires, fire);
    }

    // The steps are defined from last to first, because each captures the one that follows it.
    // They play as drop, open, stay for `boardStays`, close and fly away, and `done` is called
    // only after the flight.
    void showBoard(Done done) {
        Clock& motion = round.clock;
        const auto board = [this, &motion](Name move) -> Clip& {
            const std::string clip = brennark::boardOf(move, feverSymbol()->name);
            const auto [x, y] = brennark::boardAt;
            Clip& shown = put(*above, ClipArt{clip, Media::Game},
                              {x, y, brennark::boardSize.width, brennark::boardSize.height}, motion);
            // The closing board must play once only, as its `complete` signal leads on to the
            // flight.
            shown.loops(false);
            return shown;
        };
        const auto fly = [this, &motion, done] {
            putOnce(*above, brennark::boardFlies.clip, placeOf(brennark::boardFlies), motion, done);
        };
        const auto open = [=, this] {
            Clip& opened = board(brennark::boardMoves[0]);
            playEffect(brennark::boardSound);
            after(brennark::boardStays, [=, &opened] {
                opened.dispose();
                Clip& closing = board(brennark::boardMoves[1]);
                closing.complete.connect(closing.scope(), [&closing, fly] {
                    closing.dispose();
                    fly();
                });
            });
        };
        putOnce(*above, brennark::boardDrops.clip, placeOf(brennark::boardDrops), motion, open);
    }

    void marked(slots::Cell, Node& mark) override {
        putArt(mark, brennark::shade, {});
        const auto [width, height] = brennark::circle.size;
        Clip& circle = put(mark, brennark::circle, {3, 2, width, height}, mark.scope().clock());
        circle.loops(false);
        // The circle is remembered so that `reelsStart` or the first framed line can take it away
        // again.
        circles.push_back(&circle);
    }

    void feverSpinLands(Done done) override {
        FeverSlot::feverSpinLands(std::move(done));
        // Comes after the base class, because `playCall` stops every effect that is sounding at
        // that moment.
        playCall();
    }

    // Disposing and clearing belong together. Pointers left in the list would be disposed again by
    // the next call.
    static void removeFrom(std::vector<Node*>& marks) {
        for (Node* each : marks) each->dispose();
        marks.clear();
    }

    // Frames take the place of the circles and of the frames of the line before, so one line at a
    // time stands out. A cell that has no mark is passed over.
    void frameMarks(const std::vector<slots::Cell>& won) {
        removeFrom(circles);
        removeFrom(frames);
        const auto [x, y] = brennark::frameAt;
        for (const slots::Cell cell : won)
            if (Node* mark = marks().markOf(cell))
                frames.push_back(&put(*mark, brennark::frame,
                                      {x, y, brennark::frame.size.width, brennark::frame.size.height},
                                      mark->scope().clock()));
    }

    void feverLine(const slots::Win& win) override { frameMarks(win.cells); }

    void feverLinesOver(Done done) override {
        // After the single lines, all cells of the award are framed together. If no line has won,
        // nothing is framed and the circles stay.
        if (!feverAward()->wins.empty()) frameMarks(cells());
        playCall();
        march(false);
        done();
    }

    void feverOver() override {
        assets.soundManager.stopAllBgMusic();
        // This also brings back the day clips of the soldiers, makes them stand and removes the
        // side fires.
        setNight(false);
    }

    std::vector<Clip*> marchers;
    std::vector<Node*> circles, frames;  // these lie on the marks of the award's cells
    Node *above = nullptr, *fires = nullptr;
    bool night = false;
};

extern const SlotMaker slot_brennark = slotOf<slot_brennarkScreen>;

// Undravel dances above the reels. Golden plaques may fall over the middle columns, row by row, and turn them wild.
#include "records/slots/games/slot_undravelplus.h"

#include "client/assets.h"
#include "client/screens/slot/WildCellSlot.h"

#include <algorithm>

namespace undravelplus = slots::undravelplus;

// Adds a dancer, a curtain and falling plaques to the slot with wild cells. readSpread() notes for
// each draw whether plaques fall and which columns they cover; mayStop(), stopPlan() and land()
// later act on that note.
class slot_undravelplusScreen : public WildCellSlot {
public:
    explicit slot_undravelplusScreen(const slots::SlotSpec& spec)
        : WildCellSlot(spec, undravelplus::tally, undravelplus::wildReels, undravelplus::award) {}

private:
    void furnish() override {
        WildCellSlot::furnish();
        Node& above = add(std::make_unique<Node>(), &playfield().bar);
        above.touchable(false);
        const auto at = [](Spot corner, Extent size) { return Area{corner.x, corner.y, size.width, size.height}; };
        const ClipArt& lamps = undravelplus::signLights;
        put(*freeGames->logo(), lamps, at({}, lamps.size), scope().clock());
        const ClipArt& beam = undravelplus::dances[0].light;
        light = &put(above, beam, at(undravelplus::lightAt, beam.size), scope().clock());
        light->visible(false);
        dancer = &put(above, ClipArt{undravelplus::dances[0].idle, Media::Game},
                      at(undravelplus::dancerAt, undravelplus::dancer), scope().clock());
        // dance() uses the dancer at once, so it can be called only after the clip exists.
        dance(false);
        freeGames->leadIn = [this](Done done) { openCurtain(std::move(done)); };
        // The scenery of the paid game returns before the gate opens, so the curtain that
        // closeFree() has shut hides the change.
        freeGames->beforeOver = [this](Done over) {
            over();
            hangCurtain(false);
            gate->open(1, [] {});
            // After ten games the last one has index 9. With no game played there is no such
            // index, hence the condition.
            if (round.played > 0)  // the last game's wilds stay in sight
                wildReels->cover(drawn(round.draw.freeGames[std::size_t(round.played - 1)]).covered);
        };
    }

    // ---- the dancer, who wears another costume in free games

    void dance(bool feature) {
        // The flag serves as the index: entry 0 is the costume of the paid game, entry 1 that of
        // free games.
        const undravelplus::Dance& now = undravelplus::dances[curtainHangs];
        dancer->frames(assets.gameAssetsManager.frames(feature ? now.feature : now.idle));
        dancer->rate(feature ? now.featureRate : now.idleRate);
        // Going back to the idle dance leaves the light as it is. hangCurtain() hides it at once,
        // awardShown() after a fade.
        if (!feature) return;
        light->frames(assets.gameAssetsManager.frames(now.light.prefix));
        light->rate(now.light.rate);
        light->visible(true);
    }

    void hangCurtain(bool curtain) {
        // This must come before dance(), which picks the costume by the flag.
        curtainHangs = curtain;
        freeGames->showScenery(curtain);
        light->visible(false);
        dance(false);
    }

    // ---- wild columns

    void readSpread(const Json& entry, Drawn& own, slots::DrawResult&) const override {
        own.spreads = flagOf(field(entry, "bonusdata", "wild_features"));
        // The block is fixed and doesn't come from the draw. Without the flag the list stays
        // empty, which land() takes to mean that no plaques fall.
        if (own.spreads) own.covered.assign(std::begin(undravelplus::block), std::end(undravelplus::block));
    }

    bool mayStop(const slots::DrawResult& result) const override { return !drawn(result).spreads; }

    // The block of wild columns lands first.
    Stops stopPlan(const slots::DrawResult& result) const override {
        const Drawn& own = drawn(result);
        if (!own.spreads) return WildCellSlot::stopPlan(result);
        Stops plan;
        // `outer` is copied before the next line thins out `middle`, so it still holds all cells.
        std::vector<slots::Cell> middle = cells(), outer = middle;
        std::erase_if(middle, [&](slots::Cell cell) { return !own.covers(cell.column); });
        stopCells(plan, result, middle, spec.reel.first, spec.reel.step);
        // Only the first and last columns are added here. Every column between them must belong to
        // the block, or its cells would get no stop.
        for (const int column : {1, spec.grid.columns}) {
            std::vector<slots::Cell> one = outer;
            std::erase_if(one, [&](slots::Cell cell) { return cell.column != column; });
            // The outer columns wait for the block: if it has nine cells, column 1 starts nine
            // steps after the first stop.
            const double before = spec.reel.step * double(middle.size() + std::size_t((column - 1) * spec.grid.rows));
            stopCells(plan, result, one, spec.reel.first + before, spec.reel.step);
        }
        return plan;
    }

    void land(const slots::DrawResult& result, Done done) override {
        // The delayed calls below keep a reference to this list, so the result must live until the
        // last row of plaques has fallen.
        const std::vector<int>& columns = drawn(result).covered;
        if (!columns.empty()) {
            dance(true);
            if (inFree()) playEffect(undravelplus::openSound);
            after(undravelplus::coverAfter, [this, &columns] {
                wildReels->cover(columns, [this] { dance(false); });
                // Row 1 opens as soon as the cover starts, row 3 two intervals later.
                for (int row = 1; row <= spec.grid.rows; ++row)
                    after((row - 1) * undravelplus::wildReels.rowAfter,
                          [this, &columns, row] { openFlowers(columns, row); });
            });
        }
        WildCellSlot::land(result, [this, done = std::move(done)] {
            // The flowers and column frames go before `done` is called, so they don't lie over
            // what comes next.
            effects->clear();
            done();
        });
    }

    void openFlowers(const std::vector<int>& columns, int row) {
        // The sounds are played once for each row, however many columns open.
        playEffect(undravelplus::flowerSound);
        playEffect(undravelplus::plaqueSound);
        for (const int column : columns) {
            const Area at = playfield().reels.cell({column, row});
            const auto [width, height] = undravelplus::flower.size;
            // Half the difference in size centres the flower on its cell: one that is 40 wider
            // starts 20 further left.
            putOnce(*effects, undravelplus::flower,
                    {at.x + (at.width - width) / 2, at.y + (at.height - height) / 2, width, height}, scope().clock());
            // One frame serves the whole column, so it is put only with the first row. It stays
            // until land() clears the effects.
            if (row > 1) continue;
            const auto [wide, high] = undravelplus::columnFrame.size;
            put(*effects, undravelplus::columnFrame, {at.x - 5, at.y, wide, high}, scope().clock());
        }
    }

    // ---- wins

    // Only the symbol of the last won line decides which sound is played, even when an item prize was won.
    const slots::WinSound* winSound() const override {
        // The caller must make sure that the draw has a won line, since the last one is read
        // without a check.
        const bool wild = round.shown->wins.back().symbol == slots::wild;
        const Name sound = wild ? undravelplus::wildWinSound : undravelplus::otherWinSound;
        // Both sounds must be in the slot's list of win sounds, as the entry found is used
        // directly.
        return &*std::ranges::find(spec.winSounds, sound, &slots::WinSound::sound);
    }

    void beforeWins(Done done) override {
        // Free games that come without a won line get no sound here.
        if (round.shown->freeSpins > 0 && !round.shown->wins.empty())
            playEffect(inFree() ? undravelplus::moreGamesSound : undravelplus::triggerSound);
        done();
    }

    void awardMarked(const std::string&) override { addMusic(undravelplus::awardMusic); }

    void awardShown(const std::string&) override {
        // Everything is silenced first; in another order these calls would also cut off the two
        // new effects.
        assets.soundManager.stopAllBgMusic();
        assets.soundManager.stopAllSfx();
        playEffect(undravelplus::awardWinSound);
        playEffect(undravelplus::congratulation);
        light->scope().clock().tween(*light, 1, {{Property::alpha, 0}}, {.done = [this] {
            light->visible(false);
            // Full alpha is restored while the light is hidden. dance() only makes it visible, so
            // it would otherwise stay transparent.
            light->alpha(1);
        }});
    }

    // ---- the curtain

    void openCurtain(Done done) {
        // The steps follow each other through callbacks: the gate shuts, the title grows and
        // stands, the scenery changes behind the shut gate, and the gate opens. `done` is called
        // only after that.
        cues.cue(slots::Event::intro);
        shutGate(curtains, [this, done = std::move(done)] {
            Node& title = make<Node>();
            title.touchable(false);
            // Pivot and position are the same point, so the title grows around its centre and
            // doesn't move.
            title.pivot(undravelplus::titleAt.x, undravelplus::titleAt.y);
            title.at(undravelplus::titleAt.x, undravelplus::titleAt.y);
            putCentred(title, undravelplus::title, {undravelplus::titleAt.x, undravelplus::titleAt.y});
            put(title, undravelplus::titleNumber, std::to_string(round.awarded));
            title.scale(0.01);
            title.alpha(0);
            Clock& motion = title.scope().clock();
            motion.tween(title, 0.5, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
            motion.tween(title, 0.5, {{Property::alpha, 1}});
            after(2, [this, &title, done] {
                title.dispose();
                hangCurtain(true);
                gate->open(1, done);
            });
        });
    }

    // The total is shown in front of the closed curtain.
    void closeFree(Done done) override {
        shutGate(curtains, [this, done = std::move(done)] { WildCellSlot::closeFree(done); });
    }

    // Both halves travel 520: the left one from -520 to 0, the right one from 960 to 440.
    inline static const std::vector<Gate::Part> curtains{
        {undravelplus::curtains[0], {-520, playArea.y}, {0, playArea.y}, 1},
        {undravelplus::curtains[1], {960, playArea.y}, {440, playArea.y}, 1}};
    // Both are null until furnish() has run. The node above the reels holds the clips.
    Clip *dancer = nullptr, *light = nullptr;
    bool curtainHangs = false;  // the painted curtain hangs behind the dancer, as in free games
};

extern const SlotMaker slot_undravelplus = slotOf<slot_undravelplusScreen>;

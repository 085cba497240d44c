/*
 * Turns whole reels wild before the wins are shown, and decorates winning scatters afterwards.
 * `decodeOwn` puts the wild columns of a free game into the draw, and `beforeWins` covers them,
 * either at once or by whirlwinds that bring them, and decides how long the wins must wait.
 * `showWins` relies on the covers being placed by then, since a scatter beneath one gets no frame.
 * The whirlwinds and the uncovered frames are reset when the reels start again.
 */
#include "client/screens/slot/FiftyLineSlot.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace {

constexpr double landedWildSeconds = 0.8;  // the least time between a whirlwind's arrival and the next free game

// Lets a frame grow a little and shrink again, without end.
void pulseFrame(Node& frame, bool grows = true) {
    // Each change takes 0.1 seconds after a delay of 0.1, so growing and shrinking repeat every
    // 0.4 seconds. The tween runs on the frame's own clock because its callback refers to the
    // frame.
    constexpr double seconds = 0.1;
    const double scale = grows ? 1.02 : 1;
    frame.scope().clock().tween(frame, seconds, {{Property::scaleX, scale}, {Property::scaleY, scale}},
                                {.delay = seconds, .done = [&frame, grows] { pulseFrame(frame, !grows); }});
}

}  // namespace

void FiftyLineSlot::furnish() {
    paidWilds.emplace(playfield(), features.paid);
    freeWilds.emplace(playfield(), features.free);
    cueLandedEarly();
}

void FiftyLineSlot::reelsStart() {
    // The pointer is emptied before the node is disposed of, so `showWins` can't reach whirlwinds
    // of an earlier game.
    if (twisters) std::exchange(twisters, nullptr)->dispose();
    playfield().frames.uncover();
}

// Reads which columns a free game turns wild. If the flags can't be read, no column turns wild: the draw is shown all
// the same, since the server has paid it already.
bool FiftyLineSlot::decodeOwn(const Json& entry, slots::DrawResult& result) {
    result.own = slots::flaggedColumns(field(entry, "bonusdata", "wild_reel"), spec);
    return true;
}

void FiftyLineSlot::beforeWins(Done done) {
    const slots::DrawResult& result = *round.shown;
    // A free game goes by its bonus, a paid spin by a wild among the visible rows of the middle
    // reel.
    const bool turnsWild =
        inFree() ? !result.bonus.empty() : result.column(slots::middleReel).count(slots::wild, spec.grid.rows) > 0;
    if (!turnsWild) return done();

    double wait = result.wins.empty() ? features.pause : 0;
    if (inFree()) {
        const double flight = turnWildInFree(result.own.as<std::vector<int>>());
        // Without wins the next game mustn't start before the last wilds have been seen: a pause
        // of 1 second and a flight of 2 give a wait of 2.8.
        if (result.wins.empty() && flight > 0) wait = std::max(wait, flight + landedWildSeconds);
        // A few wins wait for `winsAfter` seconds; with more wins than `fewWins` the wait stays 0,
        // and they are shown while the whirlwinds still move.
        if (features.twisters.clip && !result.wins.empty() && result.wins.size() <= features.twisters.fewWins)
            wait = features.twisters.winsAfter;
    } else {
        paidWilds->coverAlso(slots::middleReel);
        playEffect(features.paidSound);
    }
    if (wait == 0) return done();
    after(wait, std::move(done));
}

double FiftyLineSlot::turnWildInFree(const std::vector<int>& columns) {
    // The columns are copied, so the callback can still run after this method has returned.
    const auto coverAll = [this, columns] {
        for (const int column : columns) freeWilds->coverAlso(column);
    };
    if (columns.empty()) return 0;
    playEffect(features.freeSound);
    if (!features.twisters.clip) {
        coverAll();
        return 0;
    }
    // The middle reel turns wild at once, ahead of the callback that covers all the columns.
    freeWilds->coverAlso(slots::middleReel);
    Node* below = features.twisters.overAll ? nullptr : &playfield().frames;
    twisters = &add(std::make_unique<Twisters>(features.twisters, columns, coverAll), below);
    return twisters->seconds();
}

// A wild that fills its reel still counts as a wild. Only the scatter that it hides doesn't count.
bool FiftyLineSlot::fits(const slots::WinSound& sound) const {
    const bool ofWilds = std::ranges::count(sound.symbols, slots::wild) > 0;
    return ofWilds ? cues.fits(sound, round, [](int) { return false; }) : Slot::fits(sound);
}

void FiftyLineSlot::showWins(Done done) {
    const slots::DrawResult& result = *round.shown;
    if (!result.wins.empty()) assets.soundManager.stopAllSfx();
    if (twisters && !result.wins.empty()) twisters->alpha(0.4);  // the wins are seen through the twisters
    Slot::showWins([this, &result, done = std::move(done)] {
        for (const slots::Win& win : result.wins)
            if (win.line == 0)
                for (const slots::Cell cell : win.cells) adornScatter(cell);
        done();
    });
}

void FiftyLineSlot::adornScatter(slots::Cell cell) {
    const Art& art = features.scatter.frame;
    WinFrames& frames = playfield().frames;
    // The scatter must be the first symbol in the slot's list.
    const slots::Symbol& scatter = spec.symbols.front();
    if (art.key.empty() || frames.covers(cell.column)) return;
    Node* frame = frames.replaceClip(cell, scatter.clip, scatter.rate);
    if (!frame) return;
    pulseFrame(putCentred(*frame, art, {art.width / 2.0, art.height / 2.0}));
    if (features.scatter.then.empty()) return;
    // The opening clip plays through once before the next one replaces it: 24 frames at a rate of
    // 12 take 2 seconds.
    const double opening = double(assets.gameAssetsManager.frames(scatter.clip).size()) / scatter.rate;
    frame->scope().clock().after(
        opening, [this, &frames, cell] { frames.replaceClip(cell, features.scatter.then, features.scatter.rate); });
}

void FiftyLineSlot::openFree(Done done) {
    if (features.barAfter == 0) return Slot::openFree(std::move(done));
    after(features.barAfter, [this, done = std::move(done)] { Slot::openFree(done); });
}

void FiftyLineSlot::closeFree(Done done) {
    const auto& [x, y, width, height] = features.end.figure;
    // The figure at the end uses the picture of the free games' wild, at the size that `figure`
    // gives; its position isn't needed for the clip.
    const ClipArt hero{features.free.cell.key, Media::Game, features.free.rate, {width, height}};
    freeGames->countEndAmount(features.end, hero, [this, done = std::move(done)] { Slot::closeFree(done); });
}

/*
 * Builds the columns with their backs and a shared glow, and runs a spin. `spinReels` starts the
 * chosen columns and the timer that turns them; `spinStop` then hands each column its result and
 * counts in `landing` how many are still moving. When the last one rests, the timer stops and the
 * caller hears of it after a pause. `stopReels` ends a spin without results.
 */
#include "client/widget/slot/ReelBoard.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace {

constexpr double pauseAfterLanding = 0.5;
constexpr int glowLine = 2;  // whose colour a column glows in

}  // namespace

int scattersIn(const slots::Column& column) {
    int found = 0;
    for (int row = 1; row <= 3; ++row) found += column.at(row) == slots::scatter;
    return found;
}

ReelBoard::ReelBoard(const slots::SlotSpec& spec, const std::vector<slots::Column>& window)
    : spec(spec), turning(scope(), everyTick, 0, [this] {
          for (StripReel* reel : reels) reel->spinning();
      }) {
    for (const auto& symbol : spec.symbols)
        pictures.emplace(symbol.code, assets.gameAssetsManager.texture(symbol.picture));

    const Art arts[] = {spec.reel.back, spec.reel.freeBack};
    for (int free = 0; free < 2; ++free) {
        backs[free] = &make<Node>();
        for (int number = 1; number <= int(window.size()) && !arts[free].key.empty(); ++number)
            putArt(*backs[free], arts[free], {column(number).x, column(number).y});
    }
    freeLook(false);

    for (const slots::Column& first : window) {
        auto& reel = make<StripReel>(spec.reel, pictures, first);
        reels.push_back(&reel);
        const Area place = column(int(reels.size()));
        reel.at(place.x, place.y);
    }

    const Area first = column(1);
    glow = &make<Clip>(assets.gameAssetsManager.frames(spec.winFrame.lineOf(glowLine)), spec.winFrame.lineRate);
    glow->size(first.width - 2 * spec.winFrame.lineX, first.height);
    glow->y(first.y);
    glow->visible(false);
    scope().motion().add(*glow);
}

Area ReelBoard::column(int number) const {
    const auto& reel = spec.reel;
    // Columns and rows count from 1. Example: with the first column at x 100 and a pitch of 150,
    // column 3 begins at 400.
    return {reel.at.x + (number - 1) * reel.pitch.x, reel.at.y, reel.cell.width, 3 * reel.pitch.y};
}

Area ReelBoard::cell(slots::Cell cell) const {
    const Area place = column(cell.column);
    return {place.x, place.y + (cell.row - 1) * spec.reel.pitch.y, spec.reel.cell.width, spec.reel.cell.height};
}

void ReelBoard::freeLook(bool free) {
    if (spec.reel.freeBack.key.empty()) free = false;
    backs[0]->visible(!free);
    backs[1]->visible(free);
}

void ReelBoard::spinReels(const std::vector<int>& columns) {
    for (const int number : columns) reels[std::size_t(number - 1)]->spinReel();
    turning.start();
}

void ReelBoard::spinStop(std::vector<Stop> stops, Done done) {
    // The callbacks below keep references to the stops, so the list must live in the member and
    // stay unchanged until all columns rest.
    plan = std::move(stops);
    landing = int(plan.size());
    const auto rested = [this, done = std::move(done)] {
        // The glow goes to the next column by count, so the stops must rest in the order of the
        // plan. Example: after the first of 5 rests, `landing` is 4 and the next is plan[5 - 4].
        glowOn(--landing > 0 ? &plan[plan.size() - std::size_t(landing)] : nullptr);
        if (landing > 0) return;
        turning.stop();
        scope().motion().after(pauseAfterLanding, done);
    };
    for (const Stop& stop : plan) {
        StripReel& reel = *reels[std::size_t(stop.column - 1)];
        reel.spinStop(
            stop.result, stop.due, [this, &stop] { sound(stop); }, rested);
    }
}

void ReelBoard::glowOn(const Stop* stop) {
    glow->visible(stop && stop->suspense && !stop->covered);
    if (stop) glow->x(column(stop->column).x + spec.winFrame.lineX);
}

void ReelBoard::instanceSpinStop() {
    for (StripReel* reel : reels) reel->instanceSpinStop();
}

void ReelBoard::stopReels() {
    turning.stop();
    for (StripReel* reel : reels) reel->stopReel();
}

void ReelBoard::sound(const Stop& stop) const {
    if (stop.covered) return;
    const auto play = [](std::string_view name) {
        if (!name.empty()) assets.soundManager.playSfx(assets.gameAssetsManager, name);
    };
    const bool last = stop.column == int(reels.size());
    // A scatter's sound replaces the landing sound and rises with the count: after two earlier
    // scatters, number 3 is played.
    if (!spec.reel.scatterSound.empty() && scattersIn(stop.result) > 0)
        return play(numbered(spec.reel.scatterSound, stop.scattersBefore + 1));
    play(spec.reel.landSound);
    if (last && stop.scattersBefore < 3) play(spec.reel.lastSound);
}

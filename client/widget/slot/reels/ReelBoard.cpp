/*
 * Owns the reels with their backgrounds and lights, and leads them through a spin. spinReels()
 * starts the reels and a timer that calls them every tick; spinStop() then sorts the stops into
 * `plan` and gives each reel its result with two callbacks. As reels come to rest, the callbacks
 * count them in `landed`, move the glow to the next stop and, after the last one, stop the timer
 * and schedule `done`. The callbacks point into `plan`, so it must stay as it is until the last
 * reel rests.
 */
#include "client/widget/slot/reels/ReelBoard.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"
#include "client/widget/slot/reels/ClipReel.h"
#include "client/widget/slot/SlotCues.h"

#include <algorithm>

ReelBoard::ReelBoard(const slots::SlotSpec& spec, const std::vector<slots::Column>& window)
    : spec(spec), turning(scope(), everyTick, 0, [this] {
          // Resting and held reels are called too, so a reel must ignore the call while it doesn't
          // turn.
          for (Reel* reel : reels) reel->spinning();
      }) {
    // The reels keep a reference to `pictures`, so a later updatePicture() or mark() reaches them
    // without a further call.
    for (const slots::Symbol& symbol : spec.symbols) updatePicture(symbol);

    const Art arts[] = {spec.reel.back, spec.reel.freeBack};
    for (int free = 0; free < 2; ++free) {
        backs[free] = &make<Node>();
        for (int number = 1; number <= int(window.size()) && !arts[free].key.empty(); ++number)
            putArt(*backs[free], arts[free], {column(number).x, column(number).y});
    }
    showFreeBacks(false);
    lights = &make<Node>();

    // The reels must be added column by column and, within a column, row by row, because reel()
    // computes the index from that order.
    for (int number = 1; number <= int(window.size()); ++number)
        for (int row = 1; row <= (spec.grid.cells ? spec.grid.rows : 1); ++row)
            addReel({number, row}, window[std::size_t(number - 1)].from(row));

    // Slots that never slow a reel have no glow; glowOn() checks for the null pointer.
    if (spec.reel.slowedBy.empty()) return;
    const Area first = column(1);
    glow = &make<Clip>(assets.gameAssetsManager.frames(spec.winFrame.glow()), spec.winFrame.lineRate);
    glow->size(first.width - 2 * spec.winFrame.lineX, first.height);
    glow->y(first.y);
    glow->visible(false);
    scope().clock().add(*glow);
}

void ReelBoard::addReel(slots::Cell from, const slots::Column& first) {
    const int rows = spec.grid.cells ? 1 : spec.grid.rows, number = int(reels.size());
    // The last argument shifts the start of the clip: the cell in column 3, row 2 skips 3 + 2 * 2
    // = 7 pictures.
    if (spec.reel.spin)
        reels.push_back(&make<ClipReel>(spec.reel, rows, pictures, first, from.column + 2 * from.row));
    else
        reels.push_back(&make<StripReel>(spec.reel, rows, pictures, first, spec.grid.cells ? 5 * number : 0));
    const Area place = cell(from);
    reels.back()->at(place.x, place.y);
}

Reel& ReelBoard::reel(slots::Cell cell) const {
    // With cells and three rows, column 2, row 3 is reel (2 - 1) * 3 + 3 = 6, at index 5. Row 0
    // stands for a whole column and is treated as row 1 here.
    const int number = spec.grid.cells ? (cell.column - 1) * spec.grid.rows + std::max(1, cell.row) : cell.column;
    return *reels[std::size_t(number - 1)];
}

Area ReelBoard::column(int number) const {
    const auto& grid = spec.reel;
    return {grid.at.x + (number - 1) * grid.pitch.x, grid.at.y, grid.cell.width, spec.grid.rows * grid.pitch.y};
}

Area ReelBoard::cell(slots::Cell cell) const {
    const Area place = column(cell.column);
    // Rows are one pitch apart, but the height is that of the cell itself, which may differ from
    // the pitch.
    return {place.x, place.y + (cell.row - 1) * spec.reel.pitch.y, spec.reel.cell.width, spec.reel.cell.height};
}

std::vector<std::vector<std::string>> ReelBoard::window() const {
    std::vector<std::vector<std::string>> columns;
    for (int column = 1; column <= spec.grid.columns; ++column) {
        auto& codes = columns.emplace_back();
        for (int row = 1; row <= spec.grid.rows; ++row) codes.push_back(shownAt({column, row}));
    }
    return columns;
}

void ReelBoard::updatePicture(const slots::Symbol& symbol) {
    const AssetManager& pack = assets.gameAssetsManager;
    // Creates the entry or reuses it; an existing mark stays.
    Reel::SymbolTextures& textures = pictures[std::string(symbol.code)];
    textures.still = pack.texture(symbol.picture);
    if (!spec.reel.spin) textures.turning = pack.texture(symbol.turning());
}

void ReelBoard::showFreeBacks(bool free) {
    // Without pictures for free games, the backgrounds for paid spins stay visible.
    if (spec.reel.freeBack.key.empty()) free = false;
    backs[0]->visible(!free);
    backs[1]->visible(free);
}

void ReelBoard::spinReels(const std::vector<int>& columns) {
    // Dimming lasts until the next spin, and it ends for held cells as well.
    undim();
    for (const int column : columns)
        for (int row = 1; row <= (spec.grid.cells ? spec.grid.rows : 1); ++row)
            if (!holds({column, row})) reel({column, row}).spinReel();
    turning.start();
}

void ReelBoard::light(std::span<const slots::Cell> cells) {
    lights->clear();
    for (const slots::Cell won : cells) put(*lights, {slots::wonCell, Media::Game}, cell(won));
}

void ReelBoard::dimAllBut(const std::vector<slots::Cell>& lit) {
    // Starts from undimmed reels, so cells from an earlier call don't stay dark.
    undim();
    for (int column = 1; column <= spec.grid.columns; ++column)
        for (int row = 1; row <= spec.grid.rows; ++row)
            if (std::ranges::count(lit, slots::Cell{column, row}) == 0) reel({column, row}).dim(true);
}

void ReelBoard::undim() {
    for (Reel* reel : reels) reel->dim(false);
}

void ReelBoard::spinStop(std::vector<Stop> stops, Done done) {
    plan = std::move(stops);
    // Stops that are due at the same time keep the order in which they were given.
    std::ranges::stable_sort(plan, {}, &Stop::due);
    landed = 0;
    const auto rested = [this, done = std::move(done)](const Stop* stop) {
        const bool last = ++landed >= plan.size();
        // The timer stops before `rests` is sent, so for the last reel its receivers already see
        // turns() as false.
        if (last) turning.stop();
        if (stop) rests(stop->cell());
        // After the first of three stops, `landed` is 1 and plan[1] is the next to land; it glows
        // if it is marked for suspense.
        glowOn(last ? nullptr : &plan[landed]);
        if (last) scope().clock().after(spec.reel.resultAfter, done);
    };
    // An empty plan counts as finished at once: the timer stops and `done` still follows after the
    // usual delay.
    if (plan.empty()) return rested(nullptr);
    for (std::size_t i = 0; i < plan.size(); ++i) {
        const Stop &stop = plan[i], *next = i + 1 < plan.size() ? &plan[i + 1] : nullptr;
        Reel& each = reel(stop.cell());
        each.landBy(stop.runIn ? *stop.runIn : spec.reel.runIn);
        each.spinStop(
            stop.result, stop.due, [this, &stop, next] { playLandingSound(stop, next); },
            [rested, &stop] { rested(&stop); });
    }
}

void ReelBoard::glowOn(const Stop* stop) {
    if (!glow) return;
    // A null stop hides the glow and leaves it where it was.
    glow->visible(stop && stop->suspense && !stop->covered);
    if (stop) glow->x(column(stop->column).x + spec.winFrame.lineX);
}

void ReelBoard::instanceSpinStop() {
    // The callbacks read the stops through pointers, so this change also reaches reels that have
    // their stop already.
    for (Stop& stop : plan) stop.suspense = false;  // no reel turns longer now, so nothing may announce it
    for (Reel* reel : reels) reel->instanceSpinStop();
}

void ReelBoard::abandonSpin() {
    turning.stop();
    for (Reel* reel : reels) reel->stopReel();
}

void ReelBoard::playLandingSound(const Stop& stop, const Stop* next) const {
    // A covered stop also doesn't announce the suspense of the next one.
    if (stop.covered) return;
    const slots::ReelSpec& sounds = spec.reel;
    // The announcement comes in addition to the landing sound chosen below.
    if (next && next->suspense) {
        suspenseBegins();
        if (!sounds.slowSound.empty()) assets.soundManager.playLoopSfx(assets.gameAssetsManager, sounds.slowSound);
    }

    if (!stop.sound.empty()) return playEffect(stop.sound);
    // With two scatters before, this reel would be the third; the cap keeps the number within the
    // count of columns.
    const int scatters = std::min(stop.scattersBefore + 1, spec.grid.columns);
    // The result of a single cell begins at its own row, so only its first symbol counts.
    const int rows = stop.row > 0 ? 1 : spec.grid.rows;
    const bool rings = stop.result.count(spec.scatterCode, rows) > 0 && !sounds.scatterSound.empty();
    // The last reel has a threshold of its own; below it, the usual landing sound is played.
    if (rings && scatters >= (next ? sounds.scatterFrom : sounds.lastScatterFrom))
        return playEffect(numbered(sounds.scatterSound, scatters));
    // Each column lands with a slightly higher sound than the one before, and the last one with a loud one.
    playEffect(sounds.landSound, 1, next ? SoundVariation{.8, 1 + .04 * (stop.column - 1)} : SoundVariation{1, .94});
}

void ReelBoard::mark(Name code, std::optional<Texture> mark) {
    // Walks through all symbols, so the mark of an earlier call is removed. An empty `mark` clears
    // the symbol itself too.
    for (auto& [own, textures] : pictures) textures.mark = own == code ? mark : std::nullopt;
}

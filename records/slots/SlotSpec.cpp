/*
 * Works out from a slot's record where its lines and cells lie, which names the server and the
 * pack use, and which assets the screen needs; it also builds the usual bars and totals.
 * `linePlace` joins a line's shape, its shift and its numbered boxes into one area. The asset list
 * takes the size of the line's picture from that area, so a change to the layout also changes the
 * size listed for the pack. Lines, rows and columns count from 1, but the numbers in `lineCells`
 * count from 0.
 */
#include "records/slots/SlotSpec.h"

#include "records/slots/celebration.h"
#include "records/slots/lineBoxes.h"
#include "records/slots/payLines.h"

namespace slots {

namespace {

constexpr double thickness = 12;  // the thickness of a line in units of the stage

// With the reels at y = 20, a pitch of 130 and cells 120 high, the middle of row 2 is 20 + 130 +
// 60 = 210.
double middleOf(const SlotSpec& spec, int row) {
    return spec.reel.at.y + (row - 1) * spec.reel.pitch.y + spec.reel.cell.height / 2;
}

}  // namespace

FreeBar freeBar(Name font) {
    return {.picture = {"bar_freegames", 960, 80},
            .games = {.at = {210, 12, 100, 56}, .size = {45}, .side = Side::Centre, .font = font},
            .win = {.at = {560, 12, 240, 56}, .size = {45}, .side = Side::Right, .font = font}};
}

// The multiplier reaches from x = 330 to 430, between the count of games, which ends at 310, and
// the win, which begins at 560.
FreeBar freeBarWithMultiplier(Name font) {
    FreeBar bar = freeBar(font);
    bar.multiplier = {.at = {330, 12, 100, 56}, .size = {45}, .font = font};
    return bar;
}

TotalWinSpec totalWin(Name font, Name frame) {
    return {.frame = {frame, 640, 420},
            .button = {"btn_continue", 200, 70},
            .buttonAt = {220, 325},
            .game = {.at = {40, 120, 260, 60}, .size = {50}, .side = Side::Centre, .font = font},
            .feature = {.at = {340, 120, 260, 60}, .size = {50}, .side = Side::Centre, .font = font},
            .total = {.at = {70, 215, 500, 90}, .size = {80}, .side = Side::Centre, .font = font}};
}

// There is no button here, so `seconds` must be set for the count to start.
TotalWinSpec totalOnly(Name font, Name frame) {
    return {.frame = {frame, 640, 260},
            .total = {.at = {70, 112, 500, 90}, .size = {80}, .side = Side::Centre, .font = font},
            .seconds = 3,
            .pops = false};
}

std::string largerWinSound(Name win, int bets) { return std::string(win).append("_x") + std::to_string(bets); }

std::string withoutTune(Name spin) { return std::string(spin).append("_reels"); }

// Only a rule for any win gets all three sizes. A rule with symbols or an upper limit gets none,
// and facts such as `scatters` end in `last(0)`, which is empty, too. The array is static because
// the returned span points into it.
std::span<const int> WinSound::largerFrom() const {
    static constexpr int sizes[] = {5, 15, 50};
    if (sound.empty() || !symbols.empty() || below > 0) return {};
    if (fact == Fact::any) return sizes;
    // Wins that `times` and `stakes` choose are large already, so only those of the largest size sound different.
    return std::span(sizes).last(fact == Fact::times || fact == Fact::stakes ? 1 : 0);
}

Name Meter::amount() const {
    if (role == Role::grand) return "progjp.b";
    return role == Role::major ? "random.m" : role == Role::minor ? "random.s" : "random.b";
}

bool has(const SlotSpec& spec, Role role) { return std::ranges::count(spec.scene, role, &Element::role) > 0; }

bool hasSymbol(const SlotSpec& spec, Name code) { return std::ranges::count(spec.symbols, code, &Symbol::code) > 0; }

// Free games count as present if their number has a place, in the bar or in the counter. A record
// that sets only `award` doesn't pass.
bool hasFreeGames(const SlotSpec& spec) {
    return spec.free.bar.games.at.width > 0 || spec.free.counter.games.number.at.width > 0;
}

Name windowField(const Grid& grid) {
    return grid.window == WindowFormat::indexes || grid.window == WindowFormat::displayedCodes ? "reelsdisplay" : "reels";
}

// The search for the bonus begins at the intro, so a bonus that comes earlier doesn't count.
// Without an intro, the searched range is empty and the result is false.
bool introducesBonus(const SlotSpec& spec) {
    const auto intro = std::ranges::find(spec.steps, Step::intro);
    return std::find(intro, spec.steps.end(), Step::bonus) != spec.steps.end();
}

// `line` must be at least 1, since 0 would wrap around to a huge index. The result may point into
// the record, so it must not outlive `spec`.
std::span<const int> shapeOf(const SlotSpec& spec, int line) {
    const auto index = static_cast<std::size_t>(line - 1);
    if (spec.lines.shapes.empty()) return payLines[index];
    return spec.lines.shapes[index];
}

// In a grid of 5 columns, number 7 is column 7 % 5 + 1 = 3 and row 7 / 5 + 1 = 2.
Cell cellOf(const Grid& grid, int number) { return {number % grid.columns + 1, number / grid.columns + 1}; }

// A shape holds only rows. The column follows from the number of cells gathered so far, so the
// rows must be listed from left to right.
std::vector<Cell> lineCellsOf(const SlotSpec& spec, int line) {
    std::vector<Cell> way;
    if (spec.lines.lineCells.empty())
        for (const int row : shapeOf(spec, line)) way.push_back({static_cast<int>(way.size()) + 1, row});
    else
        for (const int number : spec.lines.lineCells[static_cast<std::size_t>(line - 1)]) way.push_back(cellOf(spec.grid, number));
    return way;
}

double lineShift(const SlotSpec& spec, int line) {
    return spec.lines.y.empty() && spec.lines.count > 5 ? (line * 7 % 15 - 7) * 5 : 0;
}

// Example without given tops: a flat line at 200 gets top 194 and height 12. If its box has its
// middle at 150, the top becomes 144 and the height 200 + 6 - 144 = 62.
Area linePlace(const SlotSpec& spec, int line) {
    const auto& lines = spec.lines;
    const auto& reel = spec.reel;
    const auto [highest, lowest] = std::ranges::minmax(shapeOf(spec, line));
    double top = middleOf(spec, highest) + lineShift(spec, line), bottom = middleOf(spec, lowest) + lineShift(spec, line);
    double left = reel.at.x, right = left + (spec.grid.columns - 1) * reel.pitch.x + reel.cell.width;

    // The first column of boxes belongs to the left end, and a later one to the right end. A line
    // without a box on a side keeps the edge of the reels there, unless `wide` is set.
    for (std::size_t side = 0; side < lines.boxes.size(); ++side) {
        const auto box = std::ranges::find(lines.boxes[side], line);
        const bool boxed = box != lines.boxes[side].end();
        if (boxed || lines.wide) (side == 0 ? left : right) = side == 0 ? lines.left : lines.right;
        if (!boxed) continue;
        const double middle = lines.boxTop(side, box - lines.boxes[side].begin()) + lines.boxSize.height / 2;
        top = std::min(top, middle);
        bottom = std::max(bottom, middle);
    }
    // A given top replaces only the upper edge; the lower one still comes from the shape and the
    // boxes. The minimum keeps the height from falling below the line's thickness, or even below
    // zero, if that top lies low.
    top = lines.y.empty() ? top - thickness / 2 : lines.y[static_cast<std::size_t>(line - 1)];
    return {left, top, right - left, std::max(thickness, bottom + thickness / 2 - top)};
}

namespace {

void addSymbols(AssetList& assets, const SlotSpec& spec) {
    const Extent cell = spec.reel.cell;
    for (const auto& symbol : spec.symbols) {
        assets.add(Asset::picture, symbol.picture, cell);
        // Blurred pictures are needed only if the symbols themselves run. With a `spin` clip, that
        // clip takes their place while the column turns.
        if (!spec.reel.spin) assets.add(Asset::picture, symbol.turning(), {cell.width, cell.height + blurOverhang});
        assets.add(Asset::clip, symbol.clip, {cell.width, cell.height + symbol.rise});
    }
    // This clip covers a whole column, so its height is that of all rows, measured by the pitch.
    assets.add(Asset::clip, spec.winFrame.tall, {cell.width, spec.grid.rows * spec.reel.pitch.y});
    assets.add(spec.winFrame.plate);
    assets.add(Asset::picture, wonCell, cell);
    // The numbers stay distinct up to row 10. Row 11 of column 1 would give 21, the same as row 1
    // of column 2.
    for (int column = 1; column <= spec.grid.columns; ++column)
        for (int row = 1; row <= spec.grid.rows; ++row)
            assets.add(Asset::picture, numbered(spec.winFrame.freePlate.key, 10 * column + row), cell);
    assets.add(Asset::clip, spec.reel.spin.prefix, spec.reel.spin.size);
}

void addLines(AssetList& assets, const SlotSpec& spec) {
    const Area outline = spec.winFrame.lineAround(spec.reel.cell);
    for (int line = 1; line <= spec.lines.count; ++line) {
        const auto place = linePlace(spec, line);
        assets.add(Asset::picture, numbered(spec.lines.picture, line), {place.width, place.height});
        assets.add(Asset::clip, numbered(spec.lines.box, line), lineBoxPictureSize(spec.lines));
        if (spec.winFrame.outlined) assets.add(Asset::clip, spec.winFrame.lineOf(line), {outline.width, outline.height});
    }
    // The glow is wanted even if won cells have no outline, because it marks columns that turn
    // longer.
    if (!spec.reel.slowedBy.empty()) assets.add(Asset::clip, spec.winFrame.glow(), {outline.width, outline.height});
}

void addFreeGames(AssetList& assets, const SlotSpec& spec) {
    const FreeSpec& free = spec.free;
    for (const auto& art : {free.bar.picture, free.counter.games.caption, free.counter.multiplier.caption,
                            free.banner, free.more, spec.total.frame}) {
        assets.add(art);
    }
    assets.add(free.counter.won.caption);
    assets.add(free.counter.games.plate);
    for (const auto& title : spec.total.titles) assets.add(title.art);
    assets.add(Asset::clip, spec.total.heading.prefix, spec.total.heading.size);
    assets.addButton(spec.total.button);
    assets.add(Asset::clip, free.intro, free.introSize);
    for (const auto& caption : {free.bar.games, free.counter.games.number, spec.total.total}) {
        assets.add(Asset::font, caption.font);
    }
}

void addSounds(AssetList& assets, const SlotSpec& spec) {
    assets.add(Asset::sound, "click");  // played when an item prize is closed
    assets.addNumbered(Asset::sound, spec.reel.scatterSound, spec.grid.columns);
    assets.add(Asset::sound, spec.reel.landSound);
    assets.add(Asset::sound, spec.reel.slowSound);
    assets.add(Asset::sound, spec.guide.music);
    for (const auto& win : spec.winSounds)
        for (const Name sound : {win.sound, win.also, win.then}) assets.add(Asset::sound, sound);
    // The names of the larger sounds are derived, for instance "win_x15" from "win", and don't
    // stand in the record.
    for (const auto& win : spec.winSounds)
        for (const int bets : win.largerFrom()) assets.add(Asset::sound, largerWinSound(win.sound, bets));
    for (const auto& cue : spec.cues) {
        // Cues whose sound comes from elsewhere are left out, as this list is for the game's own
        // pack.
        if (cue.from != Media::Game) continue;
        // Numbers up to the count of lines are listed, since `#` in a cue can stand for a number
        // of lines.
        assets.addNumbered(Asset::sound, cue.sound, spec.lines.count);
        assets.add(Asset::sound, cue.then);
        if (!cue.turnsReels()) continue;
        for (const Name sound : {cue.sound, cue.then})
            if (!sound.empty()) assets.add(Asset::sound, withoutTune(sound));
    }
}

// Decides between `addButton` and a single picture in `assetsOf`. `lineCount`, `bet` and `win`
// only show values. A new role for a button must be added here, or it falls under `default` and is
// listed as a plain picture.
bool isButton(Role role) {
    switch (role) {
        case Role::lineMinus:
        case Role::linePlus:
        case Role::level:
        case Role::betMinus:
        case Role::betPlus:
        case Role::betMax:
        case Role::automatic:
        case Role::spin: return true;
        default: return false;
    }
}

}  // namespace

std::vector<Asset> assetsOf(const SlotSpec& spec) {
    AssetList assets;
    addSymbols(assets, spec);
    addLines(assets, spec);
    for (const auto& [role, art, at] : spec.scene) isButton(role) ? assets.addButton(art) : assets.add(art);
    for (const auto& art : {spec.reel.back, spec.reel.freeBack}) assets.add(art);
    for (const auto& meter : spec.meters) assets.add(meter.plate);
    for (const auto& art : {spec.gambleButton, spec.stopButton, spec.collectButton, spec.guide.back, spec.guide.backward,
                            spec.guide.forward}) {
        assets.addButton(art);
    }
    assets.addNumbered(Asset::picture, spec.guide.page, spec.guide.pages, {960, 570});
    // The record names no font for the meters, so this one is listed as soon as there is a meter.
    if (!spec.meters.empty()) assets.add(Asset::font, "bonusFont");
    addFreeGames(assets, spec);
    addAssets(assets, spec.doubleUp);
    addCelebration(assets, spec);
    addSounds(assets, spec);
    // These come from the record as they are, with kind, name and size, since they can't be
    // derived from the other fields.
    for (const auto& [kind, key, size] : spec.moreAssets) assets.add(kind, key, size);
    return assets.list;
}

}  // namespace slots

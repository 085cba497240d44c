// A steam train in autumn hills. Before free games, another train crosses the reels and leaves prizes on them.
#include "records/slots/games/slot_quenmarel.h"

#include "records/slots/bottomBar.h"
#include "records/slots/usual.h"

namespace slots {

// Fixes the centring and the font for the figures of this game, so callers give only place, size
// and colour. The grand total below needs another font and therefore changes the finished caption
// through copyWith.
constexpr Caption quenmarelFigures(Area at, int size, std::uint32_t colour = 0xffffff) {
    return {.at = at, .size = {size}, .colour = colour, .side = Side::Centre, .font = "chineseFont"};
}

// Builds a whole new LineSpec, so whatever the base game had set for its lines is lost unless it
// is handed in. Only the frames are kept in this way, through the parameter.
static LineSpec quenmarelLines(const LineBoxFrames& frames) {
    LineSpec lines{.count = 25, .picture = "line_#", .left = 140, .right = 819,
                   .y = {366, 251, 481, 194, 276, 295, 393, 221, 405, 265, 308, 414, 280,
                         381, 192, 220, 339, 301, 389, 345, 251, 260, 280, 295, 355},
                   .box = "no#_", .boxSize = {54, 28}, .boxX = {88, 816}, .boxY = 182, .boxPitch = 29, .boxes = halvedBoxes,
                   .frames = frames, .shapes = halvedShapes};
    // Each entry pairs a line's number, counted from 1, with its row in each of the five columns.
    // Only rows 2 and 3 occur here.
    const std::pair<std::size_t, std::vector<int>> belowTheTopRow[] = {{9, {3, 3, 2, 3, 3}},  {11, {2, 2, 3, 2, 2}}, {17, {3, 2, 2, 3, 3}},
                                                                       {19, {2, 3, 2, 3, 2}}, {20, {2, 2, 3, 3, 3}}, {25, {3, 3, 2, 2, 2}}};
    for (const auto& [line, shape] : belowTheTopRow) lines.shapes[line - 1] = shape;
    return lines;
}

extern const SlotSpec slot_quenmarelScreen = copyWith(bottomBarSlot("slot_quenmarel"), [](SlotSpec& game) {
    game.versions = {"5001003"};
    game.symbols = flashingSymbols;
    for (Symbol& symbol : game.symbols) symbol.showing = stays;
    game.payback = {.payoutPercent = 124};
    game.reel.at = {160, 190};
    game.reel.pitch = {130, 120};
    game.reel.cell = {120, 120};
    game.reel.resultAfter = 0.7;
    // The old frames are read while the new lines are built, before the assignment replaces them.
    game.lines = quenmarelLines(game.lines.frames);
    game.winFrame = {.line = "frame#_", .hues = 10, .lit = false};
    soundNamed(game, "scatterTrigger").also = named(game, "scatterWin");
    soundNamed(game, "wildWin").times = forever;
    // Both cues answer the same event. The first silences everything; the second stops nothing, so
    // the repeating sound of the reels does not cut off the start sound.
    replaceCues(game, {{Event::spin, named(game, "startSpin"), Stop::everything}, {Event::spin, named(game, "spinning"), Stop::nothing, forever}});
    game.free.award = 8;
    game.free.bar = {.picture = {"free_banner", 960, 108}, .games = quenmarelFigures({72, 35, 120, 50}, 40, bottomBarYellow),
                     .multiplier = quenmarelFigures({504, 46, 56, 50}, 35, bottomBarYellow),
                     .win = quenmarelFigures({715, 35, 175, 50}, 40, bottomBarYellow), .times = "#", .comesFrom = -67, .leavesTo = -67};
    game.total = {.frame = {"total_win", 500, 470}, .button = {"btn_continue", 200, 66, "_active"}, .buttonAt = {155, 238},
                  .game = quenmarelFigures({37, 35, 156, 100}, 42), .feature = quenmarelFigures({307, 35, 156, 100}, 42),
                  .total = copyWith(quenmarelFigures({25, 45, 450, 300}, 80), [](Caption& total) { total.font = "quenmarelTxt"; }), .middle = {480, 320}, .onlyWithBonus = true, .stays = 1};
    twoPageGuide(game, "btn_prev", "btn_return", "btn_forw", "_active");
    game.guide.foot = 8;
    // The first place is centred on the screen: 345 plus half of 270 is 480. The size and the
    // plates set next belong to these meters, so both steps must come after this one.
    game.meters = metersAt({345, 109, 270, 45}, {738, 119, 167, 45}, {55, 119, 167, 45});
    game.meters.front().fontSize = 35;
    plateMeters(game, {"box_random", "box_major", "box_minor"}, {29, 29, 29});
    game.payLineY = 153;
    furnish(game, {.freeBack = "bg2", .logo = {"gameicon", 320, 42}, .logoTop = 152, .barTop = 564});

    // Gathers what the train with the prizes needs. The prize pictures take the size of a cell, so
    // this must run after game.reel.cell is set to 120 by 120.
    AssetList own;
    for (const ClipArt& clip : {quenmarel::cashTrain, quenmarel::trainSmoke}) own.add(Asset::clip, clip.prefix, clip.size);
    for (const quenmarel::Freight& freight : quenmarel::freights) own.add(Asset::picture, freight.picture(), game.reel.cell);
    for (const Name sound : {quenmarel::trainMusic, quenmarel::trainDropSound, quenmarel::totalSound}) own.add(Asset::sound, sound);
    game.moreAssets = own.list;
});

}  // namespace slots

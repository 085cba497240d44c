/*
 * Builds slots with 25 selectable lines on top of the record from selectorSlot. withHalvedLines
 * changes lines, meters and free games; largeCellSlot and smallCellSlot then place the reels and
 * boxes, and let setScene and setDigitSizes fill in the scene and the bar. The other functions
 * either change a finished record, as twentyLines and letSoundsEnd do, or compute a caption's or
 * total's place from its middle. Later assignments replace whole groups, so a game's own changes
 * belong after the call of the model.
 */
#include "records/slots/twentyFiveLines.h"

namespace slots {

namespace {

constexpr double logoHeight = 44, captionY = 155;
constexpr int    barHeight = 64;

// The caller's layers keep their order between the line boxes and the meters. The logo alone gets
// a picture and a place: 240 + 480 / 2 = 480, the middle of the stage. Bar and stop button share
// barHeight.
void setScene(SlotSpec& game, const SceneKeys& keys, double logoY) {
    std::vector<Element> scene{{Role::back, {keys.back, 960, 570}}, {Role::freeBack, {keys.freeBack, 960, 570}}, {Role::reels}, {Role::boxes}};
    for (const Role role : keys.layers)
        scene.push_back(role == Role::logo ? Element{role, {keys.logo, 480, int(logoHeight)}, {240, logoY}} : Element{role});
    scene.insert(scene.end(), {{Role::grand}, {Role::major}, {Role::minor}});
    game.scene = withBar(std::move(scene), keys.bar, barHeight);
    game.stopButton = {keys.stop, 182, barHeight};
}

SlotSpec withHalvedLines(Name id) {
    SlotSpec game = selectorSlot(id);
    game.lines.count = 25;
    game.lines.boxes = halvedBoxes;
    game.lines.oneBoxBlinks = true;
    game.lines.shapes = halvedShapes;
    // The pictures of these lines begin below the top row, so the lines must not touch that row.
    const std::pair<int, std::vector<int>> lower[] = {
        {9, {3, 3, 2, 3, 3}}, {11, {2, 2, 2, 3, 2}}, {17, {2, 2, 3, 3, 3}}, {20, {2, 3, 2, 3, 3}}, {25, {2, 3, 2, 3, 2}}};
    for (const auto& [line, shape] : lower) game.lines.shapes[std::size_t(line - 1)] = shape;
    game.reel.lastScatterFrom = 1;
    // There is no room for the meters' plates right below the header.
    game.meters = {{Role::grand, {330, 70, 300, 50}}, {Role::major, {674, 74, 170, 45}},
                   {Role::minor, {116, 74, 170, 45}}};
    // The whole group is replaced, which drops the counter and the kept logo of selectorSlot.
    // Award and sweeps are repeated because they would be lost too.
    game.free = {.award = 10, .sweeps = false};
    return game;
}

}  // namespace

SlotSpec largeCellSlot(Name id, double reelsY, const SceneKeys& keys) {
    SlotSpec game = withHalvedLines(id);
    game.reel.at = {130, reelsY};
    game.lines.picture = "line#";
    game.lines.y = {352, 225, 480, 160, 280, 280, 385, 190, 410, 258, 288, 410, 260, 383, 160, 191, 342, 279, 386, 345, 223, 253, 257, 280, 346};
    game.lines.boxSize = {60, 30};
    game.lines.boxY = 152;
    game.lines.boxPitch = 32;
    // The logo's lower edge reaches 8 into the reels' area. With reelsY = 166 it starts at 130 and
    // ends at 174, and the pay line's text is set to 142.
    setScene(game, keys, reelsY - logoHeight + 8);
    setDigitSizes(game, 23, 30);
    game.payLineY = reelsY - 24;
    return game;
}

SlotSpec smallCellSlot(Name id, Name back, Name freeBack, std::vector<Role> layers) {
    SlotSpec game = withHalvedLines(id);
    game.reel.at = {160, 190};
    game.reel.pitch = {130, 120};
    game.reel.cell = {120, 120};
    game.lines.boxSize = {62, 28};
    game.lines.boxX = {84, 814};
    game.lines.boxY = 185;
    game.lines.boxPitch = 29;
    const BarKeys bar{"btn_minus", "btn_plus", "bar_lines", "bar_linebet", "bar_score", "btn_auto", "btn_spin"};
    // The logo ends exactly where the reels begin: 146 + 44 = 190. If reel.at moves, this number
    // has to follow.
    setScene(game, {back, freeBack, "logo", bar, "btn_stop", std::move(layers)}, 146);
    setDigitSizes(game, 23, 28);
    game.payLineY = 160;
    game.free.bar = freeBarWithMultiplier(named(game, "figures"));
    game.total = totalWin(named(game, "figures"));
    replaceCues(game, {{Event::freeSpin, "", Stop::effects}, commonCount(Stop::effects)});
    return game;
}

// Starts again from lowBar, so any earlier change to the bar is lost; call it before adjusting
// single readouts.
void setDigitSizes(SlotSpec& game, int total, int win) {
    game.bar = lowBar;
    game.bar.lines.size = game.bar.bet.size = {30};
    game.bar.total.at = {60, 2, 120, 28};
    game.bar.total.size = {total};
    game.bar.win.at = {60, 24, 120, 41};
    game.bar.win.size = {win};
}

void twentyLines(SlotSpec& game, double leftBoxes, std::vector<int> y) {
    game.lines.count = 20;
    game.lines.y = std::move(y);
    game.lines.boxes = sidedBoxes;
    game.lines.shapes = sidedShapes;
    game.lines.boxSize = {65, 34};
    game.lines.boxX = {leftBoxes, 850};
    game.lines.boxY = 160;
    game.lines.boxPitch = 41;
}

// The words are centred on `middle`, and the number ends where they begin. Words of 300 by 60
// around (480, 155) start at (330, 125); a numberWidth of 100 puts the number from 230 to 330. Its
// height comes from captionY, not from `middle`. Without a font there is no number.
FreeCounterSpec::Sign captionAt(Spot middle, Art words, Name font, double numberWidth, int size) {
    const Spot at{middle.x - words.width / 2.0, middle.y - words.height / 2.0};
    if (font.empty()) return {words, at};
    return {words, at, {.at = {at.x - numberWidth, captionY - 30, numberWidth, 60}, .size = {size}, .side = Side::Centre, .font = font},
            {"freeGameNumber_bg", 72, 56}};
}

TotalWinSpec totalIn(Art frame, Spot middle, Name font) {
    // The offsets are half of the area's 500 by 96, so change them along with its size.
    return {.frame = frame,
            .total = {.at = {middle.x - 250, middle.y - 48, 500, 96}, .size = {90}, .side = Side::Centre, .font = font},
            .seconds = 3};
}

// Landing now stops loops and the slow reel's sound instead of all effects. That sound's name is
// read at the time of the call, so set reel.slowSound before. The cues that carry nothing but an
// event are there to displace the ones that stopped effects.
void letSoundsEnd(SlotSpec& game) {
    replaceCues(game, {{Event::landed, "", Stop::loops},
                       {Event::landed, game.reel.slowSound, Stop::itself},
                       {Event::freeTotal},
                       {.event = Event::cashCounted, .sound = "jackpotSfx", .stop = Stop::itself, .from = Media::Default},
                       {Event::totalCounted}});
}

}  // namespace slots

/*
 * Builds the common record of slots with a bottom bar, and offers helpers that adapt a copy of it.
 * `bottomBarSlot` comes first, because the helpers change or read what it has set: `furnish` reads
 * the stop button's height, `twoPageGuide` the guide's page, and `plateMeters` the meters' places.
 * A game that changes one of these values must do so before it calls the helper.
 */
#include "records/slots/bottomBar.h"

#include "records/slots/usual.h"

namespace slots {

namespace {

std::vector<Cue> bottomBarCues(const SlotSpec& game) {
    const Name click = named(game, "btn_click"), turning = named(game, "spinning");
    // The second cue for `spin` stops nothing, as it would otherwise cut off the start sound of
    // the first. Sounds marked `forever` need a later cue that stops effects: `landed` or
    // `drawFailed` for the turning reels, `counted` for the money.
    return {{Event::click, click}, {Event::lineUp, click}, {Event::lineDown, click},
            {Event::spin, named(game, "startSpin"), Stop::effects},
            {Event::spin, turning, Stop::nothing, forever},
            {Event::landed, "", Stop::effects},
            {Event::drawFailed, "", Stop::effects},
            {Event::count, named(game, "moneyloop"), Stop::effects, forever},
            {Event::counted, "", Stop::effects},
            jackpotFanfare,
            musicOf(Event::freeMusic, named(game, "freeSpinbgMusic")),
            {Event::freeSpin, turning, Stop::effects, forever},
            {Event::freeOver, "", Stop::music}};
}

constexpr Caption onBottomBarStrip(Area at) {
    return {.at = at, .size = {40}, .colour = bottomBarYellow, .side = Side::Centre, .font = "chineseFont"};
}

}  // namespace

SlotSpec bottomBarSlot(Name id) {
    // The id is set first, since `named` and `bottomBarCues` are given the unfinished record
    // below.
    SlotSpec game{.id = id};
    game.lines = {.count = 20, .picture = "line_#", .left = 108, .right = 849,
                  .box = "no#_", .boxSize = {64, 36}, .boxX = {45, 848}, .boxY = 155, .boxPitch = 41, .boxes = sidedBoxes,
                  .frames = {.won = 2, .between = 0}, .shapes = sidedShapes};
    // Columns are 142 apart and cells 132 wide, which leaves gaps of 10. Rows have no gap.
    game.reel = {.at = {130, 161}, .pitch = {142, 132}, .cell = {132, 132},
                 .scatterSound = named(game, "scatter"), .landSound = named(game, "stopSpin"), .resultAfter = 1};
    game.winFrame = {.outlined = false, .lit = false};
    game.show.firstBeats = 1;
    game.show.unpaid = false;
    game.winSounds = {{.fact = Fact::games, .sound = named(game, "scatterTrigger"), .also = named(game, "wildWin")},
                      {.fact = Fact::won, .symbols = {scatter}, .sound = named(game, "scatterWin")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin")},
                      {.sound = named(game, "smallWin")}};
    game.cues = bottomBarCues(game);
    game.free = {.award = 10,
                 .bar = {.picture = {"bgFreeGames", 960, 92}, .games = onBottomBarStrip({60, 30, 120, 50}),
                         .win = onBottomBarStrip({752.5, 30, 175, 50}), .comesFrom = -67, .leavesTo = -67},
                 .moreAtOnce = false};
    game.total = totalWin(named(game, "txt"), "total-win");
    // `totalWin` fills the whole total, so the changes to its height, button and time have to
    // follow it.
    game.total.frame.height = 350;
    game.total.button = {};
    game.total.seconds = 2;
    game.guide = {.page = named(game, "gameGuide#"), .pages = 4};
    // The order is grand, major, minor. The next line and `plateMeters` pick the meters by
    // position.
    game.meters = metersAt({345, 98, 270, 45}, {650.5, 111, 167, 45}, {133.5, 111, 167, 45});
    game.meters.front().fontSize = 35;
    game.bar = lowBar;
    game.stopButton = {"btnStop", 182, 62};
    game.payLineY = 149;
    game.steps = {Step::awards, Step::beforeWins, Step::wins, Step::firstPass, Step::collect, Step::payJackpot,
                  Step::intro, Step::openFree, Step::fillTotal};
    game.controls = {.idleAfterPrize = false, .autoWhileTurning = false};
    return game;
}

// Replaces the whole scene, so a game must add its own elements afterwards. The backgrounds come
// first because the rest lies over them.
void furnish(SlotSpec& game, const BottomBarScene& own) {
    std::vector<Element> scene{{Role::back, {named(game, "bg"), 960, 570}}};
    if (!own.freeBack.empty()) scene.push_back({Role::freeBack, {named(game, own.freeBack), 960, 570}});
    scene.insert(scene.end(), {{Role::reels}, {Role::frames}, {Role::boxes}, {Role::lines}, {Role::grand}, {Role::major}, {Role::minor}});
    // Centres the logo on the 960 wide stage: one of 300 begins at 330. The `2.` keeps the half of
    // an odd width.
    if (!own.logo.key.empty()) scene.push_back({Role::logo, own.logo, {480 - own.logo.width / 2., own.logoTop}});
    game.scene = withBar(scene, {"btnMinus", "btnPlus", "lineBox", "betBox", "winBox", "btnAuto", "btnSpin"}, game.stopButton.height);
    // Also applies when `barTop` was left at 0, so each game has to give it.
    game.bar.at.y = own.barTop;
}

// The pay table test expects dearer symbols first, so A must pay at least as much as B, and so on
// to E.
std::vector<Symbol> twoClipsAndFive(Name scatterClip, Name wildClip) {
    return withLetters({{"S1", "S1", scatterClip, 10_fps, stays}, {"W1", "W1", wildClip, 10_fps, stays},
                        blinking("A", "A"), blinking("B", "B"), blinking("C", "C"), blinking("D", "D"),
                        blinking("E", "E")}, "FGHIJK");
}

void twoPageGuide(SlotSpec& game, Name previous, Name back, Name forward, Name pressedEnding) {
    constexpr int width = 160, height = 60, gap = 10;
    // Only the page's name survives from the old guide. The margin is (960 - 480 - 20) / 2 = 230,
    // so the buttons begin at 230, 400 and 570, and the middle one is centred at 480.
    game.guide = {.page = game.guide.page, .pages = 2, .back = {back, width, height, pressedEnding},
                  .backward = {previous, width, height, pressedEnding}, .forward = {forward, width, height, pressedEnding},
                  .backInMiddle = true, .margin = (960 - 3 * width - 2 * gap) / 2.};
    // Adds to the cues that are there, so it has to come after any replacement of `cues`, and a
    // second call would add it twice.
    game.cues.push_back({Event::guideClosed, "", Stop::music});
}

// Needs at least three meters, with their final places and plate widths. For an amount 45 high and
// 20 above it, the plate becomes 65 + 9 = 74 high and ends 9 below the amount.
void plateMeters(SlotSpec& game, const std::array<Name, 3>& plates, const std::array<double, 3>& above) {
    for (std::size_t i = 0; i < plates.size(); ++i) {
        Meter& meter = game.meters[i];
        meter.plate = {plates[i], meter.plate.width, int(above[i] + meter.at.height) + 9};
        meter.plateAt.y = meter.at.y - above[i];
    }
}

}  // namespace slots

/*
 * Builds the records of slots with nine fixed lines. A base record holds the lines, free games,
 * total and steps that both models share; nineOnClips and nineOnStrips start from it, set their
 * own reels and sounds, and append their cues to the base's. A game's scene and bar are completed
 * separately: withTallBar extends a list of elements, and barOfNine returns the places of the
 * numbers. The sounds' names are derived from the id, so the base must have set it before the
 * models call named.
 */
#include "records/slots/nineLines.h"

namespace slots {

namespace {

SlotSpec nineLines(Name id) {
    // The list holds line numbers in the order of their boxes, each from 1 to 9 once. Both sides
    // get the same list, so a line has a box at either end.
    const std::vector<int> boxes{4, 6, 2, 8, 1, 9, 3, 7, 5};
    // Designated initializers must follow the order in which SlotSpec declares its members. Since
    // cash is false, paysJackpot returns false for these records unless a game changes that, even
    // with Step::payJackpot among the steps.
    return {.id = id,
            .lines = {.count = 9, .picture = "line_#", .box = "no#_", .boxes = {boxes, boxes}, .frames = {.allAtEntry = false},
                      .shapes = nineShapes},
            .winFrame = {.lit = false},
            .cues = {commonClick(Event::click), commonCount(Stop::nothing), {Event::counted, "", Stop::effects}},
            .free = {.counter = selectorCounter(), .sweeps = false, .keepsLogo = true},
            .total = selectorTotal(),
            .steps = {Step::awards, Step::wins, Step::openFree, Step::firstPass, Step::collect, Step::payJackpot, Step::fillTotal},
            .cash = false};
}

}  // namespace

SlotSpec nineOnClips(Name id) {
    SlotSpec s = nineLines(id);
    const Name start = named(s, "startSpin"), running = named(s, "spinning"), stop = named(s, "stopSpin");
    s.grid = {.window = WindowFormat::paddedCodes, .sets = {}};
    s.lines.left = 85;
    s.lines.right = 873;
    s.lines.y = {350, 267, 435, 182, 225, 225, 358, 225, 392};
    s.lines.boxSize = {54, 40};
    s.lines.boxX = {34, 870};
    s.lines.boxY = 172;
    s.lines.boxPitch = 42;
    // This replaces the whole group, so allAtEntry has to be repeated; left out, it would fall
    // back to its default and undo the base's choice.
    s.lines.frames = {.played = 1, .unplayed = 1, .won = 0, .allAtEntry = false};
    // The column's back and its clip are 366 high, which is three cells of 122, so they cover the
    // three rows. Change them together with the cell.
    s.reel = {.at = {101, 170}, .pitch = {155, 122}, .cell = {136, 122}, .back = {"reel", 136, 366}, .landSound = stop,
              .first = 0.5, .step = 0.3, .spin = {"reelSpin_", Media::Game, 6_fps, {136, 366}}};
    s.winFrame.line = "frame#_";
    s.winFrame.lineRate = 12;
    s.winFrame.lineX = 0;
    s.show = {.firstBeats = 1, .beats = 1};
    s.cues.insert(s.cues.end(), {spinOf(Event::spin, start, running, Stop::everything),
                                 spinOf(Event::freeSpin, start, running, Stop::everything),
                                 {Event::landed, "", Stop::loops},
                                 {Event::drawFailed, "", Stop::loops}});
    s.winSounds = {{.fact = Fact::stakes, .least = 20, .sound = named(s, "bigWin")},
                   {.sound = named(s, "smallWin")}};
    s.free.showsFirstWin = true;
    s.guide = {.page = named(s, "gameGuide#"), .pages = 3};
    // These places fit the pictures of withTallBar: 5 + 70 / 2 = 40 is the middle of the 80 wide
    // line box, and 0 + 120 / 2 = 60 that of the 120 wide bet box.
    s.bar = {.lines = barDigits({5, 23, 70, 52}, 50, Side::Centre), .bet = barDigits({0, 26, 120, 45}, 35, Side::Centre),
             .total = barDigits({50, 0, 140, 40}, 30, Side::Right), .win = barDigits({50, 30, 140, 50}, 35, Side::Right, 0xffea00)};
    s.stopButton = {"btn_stop", 200, 80};
    s.payLineY = 135;
    return s;
}

SlotSpec nineOnStrips(Name id) {
    SlotSpec s = nineLines(id);
    s.reel = {.landSound = named(s, "stopSpin"), .runIn = longGlide};
    s.lines.boxPitch = 43;
    s.winFrame.outlined = false;
    // The music that starts when the double-up opens needs a stop on both ways out, taking the win
    // and losing it.
    s.cues.insert(s.cues.end(), {musicOf(Event::doubleUpOpened, named(s, "gambleBgmusic")),
                                 {Event::cardTurns, named(s, "moveCoin")},
                                 {Event::guessWon, named(s, "gamble_win")},
                                 {Event::guessLost, named(s, "gamble_lose")},
                                 {Event::take, "", Stop::music},
                                 {Event::taken, "", Stop::effects},
                                 {Event::doubleUpLost, "", Stop::music}});
    s.doubleUp = {.panel = coinToss(named(s, "gamble_stage")),
                  .background = {named(s, "gamble_scoreTable"), 960, 570}};
    s.guide = {.page = named(s, "gameGuide#"), .pages = 3, .back = {"btn_return", 160, 56}, .backward = {"btn_previous", 160, 56},
               .forward = {"btn_forward", 160, 56}, .backInMiddle = true, .margin = 160};
    s.payLineY = 120;
    return s;
}

// The scene is taken by value, extended and returned, so a caller must use the result. There are
// no buttons for lines, as their number is fixed. The last picture ends at 750 + 200 = 950.
std::vector<Element> withTallBar(std::vector<Element> scene, Name lines, Name bet, Name total) {
    scene.insert(scene.end(), {{Role::lineCount, {lines, 80, 80}, {5, 550}}, {Role::betMinus, {"btn_minus", 80, 80}, {90, 550}},
                               {Role::bet, {bet, 120, 80}, {170, 550}}, {Role::betPlus, {"btn_plus", 80, 80}, {290, 550}},
                               {Role::win, {total, 200, 80}, {380, 550}}, {Role::automatic, {"btn_auto", 150, 80}, {590, 550}},
                               {Role::spin, {"btn_spin", 200, 80}, {750, 550}}});
    return scene;
}

BarSpec barOfNine(Area lines, Area bet, Area total, Area win, int winSize) {
    return {.lines = barDigits(lines, 30, Side::Centre), .bet = barDigits(bet, 30, Side::Centre),
            .total = barDigits(total, 25, Side::Right), .win = barDigits(win, winSize, Side::Right, 0xffea00)};
}

}  // namespace slots

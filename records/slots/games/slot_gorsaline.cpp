// Night races in a harbour city. Three traffic lights open a stage with the teams' garages, which contain free games
// and money.
#include "records/slots/games/slot_gorsaline.h"

#include "records/slots/usual.h"

namespace slots {

// Five columns reach from 160 to 160 + 4 * 130 + 120 = 800, with gaps of 10, and rows touch. The
// pay lines run from 144 to 816, which are the inner edges of the line boxes (96 + 48 on the
// left), so a move of the reels must keep within these limits.
const ReelSpec slot_gorsaline_reel{
    .at = {160, 186}, .pitch = {130, 120}, .cell = {120, 120},
    .scatterSound = "slot_gorsaline_scatter#", .landSound = "slot_gorsaline_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}, .slowSound = "slot_gorsaline_scatterLoop"};

// Ten hues serve 20 lines, so hues repeat. No tall frame is set, unlike in a game whose wild fills
// a reel.
const FrameSpec slot_gorsaline_winFrame{.line = "frame#_", .hues = 10};

// The bar shows the multiplier and doesn't cover the logo. Its numbers stand high enough that the box with the name of
// the won line doesn't cover them.
const FreeBar slot_gorsaline_freeGameBar = copyWith(freeBarWithMultiplier("slot_gorsalineTxt"), [](FreeBar& bar) {
    // The lambda adjusts the bar that freeBarWithMultiplier has built, so what isn't set here,
    // such as the horizontal places of the figures, stays as built.
    bar.picture.height = 62;
    // The list holds pointers so that the changes reach the bar's own captions and not copies. The
    // commas make the three assignments one statement; with semicolons only the first would belong
    // to the loop. The figures take up 4 to 38 of the picture's height of 62, which leaves 24 free
    // below them.
    for (Caption* figures : {&bar.games, &bar.multiplier, &bar.win}) figures->at.y = 4, figures->at.height = 34, figures->size = {32};
});

// Garages are 250 apart across and 212 down, which leaves gaps of 50 and 33 around covers of 200
// by 179. The lambda and its loop both work by reference, otherwise the prize positions would be
// set on copies and lost. This must stay above slot_gorsalineScreen, whose moreAssets are read
// from it during initialisation.
const RevealSpec gorsaline::bonusGame = usualStage(
    "slot_gorsalineTxt", 3,
    copyWith(coversAt({200, 179}, {{230, 230}, {480, 230}, {730, 230}, {230, 442}, {480, 442}, {730, 442}}, 6), [](auto& garages) {
        // The prize stands above the car.
        for (Cover& garage : garages) garage.prizeAt = {0, -54}, garage.prizeScale = 0.8;
    }),
    {{.kind = winsGames, .values = {1, 2, 3, 5}, .from = 5}, {winsMoney, {1, 2, 3, 8}}});

// The free games have no award here, since their number comes from the garages of bonusGame. A
// normal spin stops everything, but the free spin cue doesn't ask for that, so the free music can
// play on until freeOver stops it. Win sounds put the higher limit first: a win of 25 stakes
// reaches bigWin and one of 12 mediumWin, while the other order would give both mediumWin. The 20
// heights in lines.y must match the line count.
extern const SlotSpec slot_gorsalineScreen{
    .id = "slot_gorsaline",
    .versions = {"3001003", "3001003", "3001003", "5001001"},
    .symbols = {{"S1", "icon_light", "light_", 10_fps, stays}, {"W1", "icon_man", "man_", 10_fps, stays},
                {"A", "icon_car", "car_", 24_fps, glimpsed}, {"B", "icon_girl", "girl_", 24_fps, glimpsed},
                {"C", "icon_goldcar", "goldcar_", 24_fps, glimpsed}, {"D", "icon_beer", "mug_", 24_fps, glimpsed},
                {"E", "icon_A", {}, 8_fps, glimpsed}, {"F", "icon_K", {}, 8_fps, glimpsed},
                {"G", "icon_Q", {}, 8_fps, glimpsed}, {"H", "icon_J", {}, 8_fps, glimpsed},
                {"I", "icon_10", {}, 8_fps, glimpsed}, {"J", "icon_9", {}, 8_fps, glimpsed}},
    .payback = {.payoutPercent = 110, .added = 10},
    .lines = {.count = 20, .picture = "line_#", .left = 144, .right = 816,
              .y = {377, 225, 492, 187, 295, 288, 411, 263, 415, 266, 302, 415, 265, 380, 226, 189, 378, 297, 340, 365},
              .box = "no#_", .boxSize = {48, 32}, .boxX = {96, 816}, .boxY = 176, .boxPitch = 38, .boxes = sidedBoxes,
              .shapes = sidedShapes},
    .reel = slot_gorsaline_reel,
    .winFrame = slot_gorsaline_winFrame,
    .winSounds = {{.fact = Fact::won, .symbols = {wild}, .sound = "slot_gorsaline_wildWin", .times = 2},
                  {.fact = Fact::scatters, .least = 3, .sound = "slot_gorsaline_scatterTrigger", .heard = Heard::withBonus},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_gorsaline_scatterWin"},
                  {.fact = Fact::stakes, .least = 20, .sound = "slot_gorsaline_bigWin"},
                  {.fact = Fact::stakes, .least = 10, .sound = "slot_gorsaline_mediumWin"},
                  {.sound = "slot_gorsaline_smallWin"}},
    .cues = {{Event::click, "slot_gorsaline_click"},
             {Event::lineUp, "slot_gorsaline_click"},
             {Event::lineDown, "slot_gorsaline_click"},
             spinOf(Event::spin, "slot_gorsaline_startSpin", "slot_gorsaline_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::everything},
             {Event::count, "slot_gorsaline_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             musicOf(Event::freeMusic, "slot_gorsaline_freeGame_bgMusic"),
             spinOf(Event::freeSpin, "slot_gorsaline_startSpin", "slot_gorsaline_spinning"),
             {Event::freeOver, "", Stop::music}},
    .free = {.multiplier = 2, .bar = slot_gorsaline_freeGameBar, .moreAtOnce = false, .afterAnyBonus = true},
    .total = copyWith(totalWin("slot_gorsalineTxt", "totalwinBox"), [](auto& box) { box.middle.y = 320, box.buttonStaysLit = true; }),
    .guide = {.page = "slot_gorsaline_guide#", .pages = 4},
    .scene = withBar({{Role::back, {"slot_gorsaline_bg", 960, 570}}, {Role::freeBack, {"slot_gorsaline_freeSpinBg", 960, 570}},
                      {Role::reels}, {Role::lines}, {Role::boxes}, {Role::frames},
                      // The logo is also shown in free games.
                      {Role::picture, {"slot_gorsaline_logo", 328, 62}, {316, 128}},
                      {Role::grand}, {Role::major}, {Role::minor}},
                     {"btn_minus", "btn_plus", "lineBox", "linebetBox", "scoreBox", "btn_auto", "btn_spin"}),
    .meters = {{Role::grand, {390, 75, 240, 48}, {"random_jackpot", 300, 50}, {330, 74}},
               {Role::major, {706, 133, 160, 40}, {"major_jackpot", 220, 44}, {650, 131}},
               {Role::minor, {150, 133, 160, 40}, {"minor_jackpot", 220, 44}, {94, 131}}},
    .bar = usualBar,
    .stopButton = {"btn_stop", 182, 76},
    .payLineY = 105,
    .moreAssets = assetsOf(gorsaline::bonusGame),
};

}  // namespace slots

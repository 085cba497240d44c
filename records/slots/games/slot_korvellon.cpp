// A festival on a river. Three orchids open a large orchid across the reels, in which the mystery symbol appears.
#include "records/slots/games/slot_korvellon.h"

#include "records/slots/usual.h"

namespace slots {

namespace korvellon {

// This list serves the slot's record and `assetsOf` alike, so it must stay above the screen, which
// reads it while being built.
const std::vector<Symbol> symbols = {
    {"W1", "icon_Orchid", "flower_", 8_fps, stays}, {"A", "icon_Lady", "lady_"}, {"B", "icon_Elephant", "elephant_"},
    {"C", "icon_Temple"}, {"D", "icon_Boat"}, {"E", "icon_A"}, {"F", "icon_K"}, {"G", "icon_Q"}, {"H", "icon_J"}, {"I", "icon_10"}};

constexpr Name font = "slot_korvellon_thaiFonts";

// Starts from the panel of `colourOnly()` and relies on parts set there, such as the signs that
// are changed by index.
GuessPanelSpec gamble() {
    GuessPanelSpec t = colourOnly();
    // The assignment replaces the choices as a whole. The two buttons mirror each other about x
    // 480, from 190 to 334 and from 626 to 770, and both have a factor of 2.
    t.choices = {
        {.response = "R", .factor = 2, .button = panelButton("btn_Red", "btn_Red_down", {190, 188, 144, 145})},
        {.response = "B", .factor = 2, .button = panelButton("btn_Black", "btn_Black_down", {626, 188, 144, 145})},
    };
    t.take = panelButton("btn_Collect", "btn_Collect_down", {390, 480, 180, 62});
    // This point is the middle between the two buttons, and 260 is also about the middle of their
    // height, 188 + 145 / 2.
    t.card = {480, 260};
    // Six pictures fit the box from 384 to 575: the first begins at 390, and the sixth begins at
    // 390 + 5 * 30 = 540 and ends at 569, which leaves 6 at either end.
    t.history.first = {390, 110, 29, 40};
    t.history.pitch = 30;
    t.history.pictures.size = {29, 40};
    // The indexes take for granted that `colourOnly()` supplies at least two signs. The first is
    // only moved, the second is replaced.
    t.labels.signs[0].place.at.y = 74;
    t.labels.signs[1] = panelSign(Sign::box, "boxBg", {384, 105, 191, 50});
    t.backClip = {"cardBg_", Media::Game, 4_fps, {148, 210}};
    t.verdict.rise = 10;
    t.glowSteps = 6;
    t.amountsChangeWithCard = true;
    t.greysChoices = false;
    t.click = "click";
    t.clickFrom = Media::Game;
    for (PanelAmount& amount : t.amounts) amount.text.size = {25}, amount.text.colour = 0xebebeb;
    return t;
}

}  // namespace korvellon

// Five columns are 4 * 150 + 141 = 741 wide and three rows of 135 are 405 high. The mystery draws
// its orchid over exactly this area, so change both together.
const ReelSpec slot_korvellon_reel{
    .at = {110, 168}, .pitch = {150, 135}, .cell = {141, 135},
    .scatterSound = "scatter", .scatterFrom = 4, .lastScatterFrom = 6, .slowedBy = {"W1"}, .slowSound = "scatterLoop"};

// The orchid picture of 494 by 270 is drawn 1.5 times as large, 741 by 405, to cover the reels.
// The first text starts at 0.8, waits 1 and moves in 1.5 from y 320 to 180. That ends at 3.3, when
// the second text and the scrolling begin, so a change to one of these times must reach the
// others. The scrolling cell is as large as a reel cell and stands at the x of the third column,
// 110 + 2 * 150 = 410.
const MysterySpec korvellon::mystery{
    .parts = {{.art = {"orchid_", 494, 270}, .place = {110, 168, 741, 405}, .sound = "flowerOut", .rate = 10},
              {.art = {"txt_10FreeGames", 440, 60}, .place = {260, 320, 440, 60}, .from = 0.8, .waits = 1, .seconds = 1.5, .by = {0, -140}},
              {.art = {"slot_korvellon_freegameTxt2", 400, 50}, .place = {280, 235, 400, 50}, .from = 3.3}},
    .scroll = {.from = 3.3, .at = {410, 300}, .cell = {141, 135}, .back = {"bonusQuad", 141, 135},
               .loopSound = "bonusGameSpin", .restSound = "bonusSymbol"},
    .pays = {"symbol_", 96, 94},
    .paysAt = {515, 5},
    .symbolAt = {430, 15, 70, 67},
    .trigger = {"flowerScatter_", 8_fps},
    .lineSound = "win0"};

extern const SlotSpec slot_korvellonScreen{
    .id = "slot_korvellon",
    .versions = {"3001003", "3001003", "3001004", "5001001"},
    .symbols = korvellon::symbols,
    .scatterCode = "W1",
    .payback = {.payoutPercent = 104},
    .lines = {.count = 15, .picture = "line_#", .left = 100, .right = 860,
              .y = {365, 228, 498, 181, 228, 180, 410, 271, 273, 255, 258, 270, 317, 181, 390},
              .box = "no#_", .boxSize = {32, 34}, .boxX = {70, 860}, .boxY = 172, .boxPitch = 45,
              .boxes = {{4, 2, 12, 10, 1, 11, 13, 3, 5}, {14, 2, 9, 6, 1, 7, 8, 3, 15}}},
    .reel = slot_korvellon_reel,
    .winFrame = {.line = "frame#_", .hues = 10, .lineRate = 12, .lineX = 0, .freePlate = {"freeBg_#", 141, 135}},
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "scatterTrigger", .also = "win_scatter", .then = "win_scatter2"},
                  {.fact = Fact::row, .least = 5, .sound = "win5"},
                  {.fact = Fact::row, .least = 4, .sound = "win4"},
                  {.fact = Fact::row, .symbols = {"A"}, .least = 3, .sound = "win_lady"},
                  {.fact = Fact::row, .symbols = {"B"}, .least = 3, .sound = "win_elephant"},
                  {.fact = Fact::row, .symbols = {"C", "D"}, .least = 3, .sound = "win3"},
                  {.sound = "win0"}},
    .cues = mysteryCues({spinOf(Event::freeSpin, "startSpin", "freeGameSpinning"),
                         {Event::doubleUp, "", Stop::music},
                         {Event::guideClosed, "", Stop::music},
                         {Event::guessWon, "slot_lissoma_gamble_win_sound"},
                         {Event::guessLost, "slot_lissoma_gamble_lose_sound"},
                         {Event::taken, "", Stop::music}}),
    .free = {.award = mysteryGames,
             .bar = {.picture = {"bgFreeGameBanner", 960, 101},
                     .games = {.at = {95, 24, 120, 50}, .size = {40}, .side = Side::Centre, .font = korvellon::font},
                     .win = {.at = {715, 24, 175, 50}, .size = {40}, .side = Side::Centre, .font = korvellon::font},
                     .comesFrom = -67, .leavesTo = -67},
             .moreAtOnce = false},
    .total = copyWith(totalWin(korvellon::font, "result_Bg"), [](auto& box) {
        box.button = {"btn_Continue", 168, 68};
        box.buttonAt.x = 236;
        box.game.size = box.feature.size = {40};
        box.total.size = {60};
    }),
    .doubleUp = {.panel = korvellon::gamble(), .background = {"slot_korvellon_gambleBg", 960, 570}},
    .guide = {.page = "slot_korvellon_guide0#", .pages = 3, .music = "guideMusic"},
    .scene = {{Role::back, {"slot_korvellon_bg", 960, 570}}, {Role::freeBack, {"slot_korvellon_freeGame_bg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor}, {Role::frames},
              {Role::logo, {"slot_korvellon_logo", 340, 50}, {310, 123}},
              {Role::lineMinus, {"btn_minus", 64, 64}, {5, 575}}, {Role::lineCount, {"bgLines", 90, 64}, {68, 575}},
              {Role::linePlus, {"btn_plus", 64, 64}, {159, 575}}, {Role::betMinus, {"btn_minus", 64, 64}, {227, 575}},
              {Role::bet, {"bgBet", 90, 64}, {290, 575}}, {Role::betPlus, {"btn_plus", 64, 64}, {381, 575}},
              {Role::win, {"bgTotal", 183, 64}, {446, 575}}, {Role::automatic, {"btn_Auto", 165, 64}, {629, 575}},
              {Role::spin, {"btn_Spin", 165, 64}, {794, 575}}},
    .meters = {{Role::grand, {330, 74, 300, 50}},
               {Role::major, {648, 92, 166, 45}},
               {Role::minor, {145, 92, 166, 45}}},
    .bar = narrowBar,
    .gambleButton = {"btn_Gamble", 165, 64},
    .stopButton = {"btn_Stop", 165, 64},
    .payLineY = 150,
    .steps = stepsWithoutBonus,
    .moreAssets = assetsOf(korvellon::mystery, korvellon::symbols, slot_korvellon_reel.cell),
};

}  // namespace slots

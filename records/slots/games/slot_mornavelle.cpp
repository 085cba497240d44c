// A royal court with sun and moon. Eclipses bring free games. The queen's symbol opens a gallery where masks hide
// money.
#include "records/slots/games/slot_mornavelle.h"

#include "records/slots/usual.h"

#include <algorithm>

namespace slots {

// Numbers are always centred in their area, so they stay in place as they gain digits. White is
// the default, and only the count of free games asks for a slightly darker shade.
constexpr Caption mornavelleFigures(Area at, int size, std::uint32_t colour = 0xffffff) {
    return {.at = at, .size = {size}, .colour = colour, .side = Side::Centre, .font = "slot_mornavelle_numTxt"};
}

// The five reels end at 85 + 4 * 159 + 154 = 875, which leaves 85 on either side of the scene.
// Three rows of 148 reach from 124 down to 568, almost the full height of 570.
const ReelSpec slot_mornavelle_reel{
    .at = {85, 124}, .pitch = {159, 148}, .cell = {154, 148}, .landSound = "mornavelle_spinStop", .slowedBy = {scatter}};

// Only the outline is switched off; the other settings keep the defaults of FrameSpec.
const FrameSpec slot_mornavelle_winFrame{.line = "frame#_", .outlined = false};

// Has to be defined before the screen's spec, which reads it for `.moreAssets`. The spots are the
// centres of the masks: they form pairs around the middle of the scene, such as 200 + 760 = 960,
// and the last one stands at 480. There are seven spots and seven values, so check both lists when
// adding a mask.
const RevealSpec mornavelle::bonusGame = usualStage(
    "slot_mornavelle_numTxt", 3,
    coversAt({160, 143}, {{200, 196}, {760, 196}, {176, 366}, {784, 366}, {324, 446}, {636, 446}, {480, 470}}, 3),
    {{winsMoney, {1, 2, 2, 3, 3, 5, 10}}});

extern const SlotSpec slot_mornavelleScreen{
    .id = "slot_mornavelle",
    .versions = {"3001001", "3001001", "3001001", "5001002"},
    .symbols = {{"S1", "iconLogo", "logo_", 10_fps, stays}, {"W1", "iconWild", "wild_", 6_fps, stays}, mornavelle::maskSymbol,
                {mornavelle::queen, "iconQueen", "queen_", 15_fps, stays}, {"A", "iconKing", "king_", 9_fps, stays},
                {"B", "iconSun", "sun_", 9_fps, stays}, {"C", "iconMoon", "moon_", 14_fps, stays},
                {"D", "iconPurple", "purple_", 8_fps, stays}, {"E", "iconBlue", "blue_", 15_fps, stays},
                {"F", "iconRed", "red_", 13_fps, stays}, {"G", "iconGold", "gold_", 8_fps, stays}},
    .payback = {.payoutPercent = 47},
    .lines = {.count = 9, .picture = "Line_#", .left = 80, .right = 880, .y = {140, 145, 140, 130, 155, 150, 145, 230, 230},
              .box = "no#_", .boxSize = {54, 44}, .boxX = {30, 870}, .boxY = 100, .boxPitch = 54,
              .boxes = {{4, 2, 8, 6, 1, 7, 9, 3, 5}, {4, 2, 9, 7, 1, 6, 8, 3, 5}},
              .frames = {.played = 0, .unplayed = 2, .won = 1, .between = 0, .unplayedInFree = 2},
              .shapes = {{2, 2, 2, 2, 2}, {1, 1, 1, 1, 1}, {3, 3, 3, 3, 3}, {1, 2, 3, 2, 1}, {3, 2, 1, 2, 3},
                         {2, 1, 2, 3, 2}, {2, 3, 2, 1, 2}, {1, 1, 2, 3, 3}, {3, 3, 2, 1, 1}}},
    .reel = slot_mornavelle_reel,
    .winFrame = slot_mornavelle_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "mornavelle_mornavellelogo", .times = 2},
                  {.sound = "mornavelle_reelsound", .heard = Heard::inFree},
                  {.fact = Fact::won, .symbols = {mornavelle::mask}, .sound = "mornavelle_wild2"},
                  {.sound = "mornavelle_reelsound"}},
    .cues = {commonClick(Event::click),
             spinOf(Event::spin, "mornavelle_spinStart", "mornavelle_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::everything},
             {Event::lineOver, "mornavelle_reelsound"},
             {Event::count, "mornavelle_moneyloop", Stop::nothing, forever},
             copyWith(commonCount(Stop::effects), [](Cue& cue) { cue.event = Event::bonusCount; }),
             {Event::counted, "mornavelle_moneyloop", Stop::itself},
             countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects},
             jackpotFanfare,
             {Event::bonus, "mornavelle_opendoorsound", Stop::everything},
             musicOf(Event::freeMusic, "mornavelle_freebg"),
             {Event::freeSpin, "", Stop::effects},
             {Event::totalCount, "", Stop::effects},
             {Event::freeOver, "", Stop::music},
             {Event::guideOpened, "", Stop::music},
             {Event::guideClosed, "", Stop::music},
             {Event::doubleUp, "", Stop::effects},
             {Event::guessWon, "mornavelle_gamble_win"},
             {Event::guessLost, "mornavelle_gamble_lose"},
             {Event::taken, "", Stop::effects},
             {Event::doubleUpLost, "", Stop::music}},
    .free = {.award = 10,
             .bar = {.picture = {"bgFreeGames", 960, 76}, .games = mornavelleFigures({55, 14, 120, 20}, 28, 0xebebeb),
                     .win = mornavelleFigures({750, 14, 175, 20}, 28), .comesFrom = -101, .leavesTo = -67}},
    .total = {.frame = {"bgResult", 1120, 380}, .button = {"btnTake", 200, 70}, .buttonAt = {360, 256},
              .total = mornavelleFigures({210, 132, 500, 90}, 80), .middle = {580, 270}},
    .doubleUp = {.panel = colourOrSuit(), .background = {"slot_mornavelle_gambleBg", 960, 570}},
    .guide = {.page = "slot_mornavelle_guide#", .pages = 5},
    .scene = copyWith(withBar({{Role::back, {"slot_mornavelle_bg", 960, 570}}, {Role::freeBack, {"slot_mornavelleFree", 960, 570}},
                               {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes},
                               {Role::logo, {"Mornavelle_logo", 560, 66}, {200, 66}}},
                              {.minus = "btnDown", .plus = "btnUp", .lines = "bgLines", .bet = "bgBet", .win = "bgBetWin",
                               .automatic = "btnAuto", .spin = "btnStart", .fixedLines = true}, 64),
                      [](auto& scene) {  // the plate for the number of lines already contains that number
                          // The result is used without a test for the end, so `withBar` must have
                          // supplied an element with this role. The reference stays valid because
                          // the lambda neither adds nor removes elements.
                          auto& plate = *std::ranges::find(scene, Role::lineCount, &Element::role);
                          // As a plain picture the plate no longer gets a number written over the
                          // one in its art. The role may change only after the search, which
                          // relies on it.
                          plate.role = Role::picture;
                          // The plate now needs a place of its own. Its height comes from
                          // `lowBar`, which keeps it level with the bar, and it stands to the left
                          // of the bar's start at x = 172.
                          plate.at = {69, lowBar.at.y};
                      }),
    .bar = copyWith(lowBar, [](BarSpec& bar) { bar.at.x = 172; }),
    .gambleButton = {"btnDouble", 143, 64},
    .stopButton = {"btnStop", 182, 64},
    .payLineY = 105,
    .steps = {Step::awards, Step::wins, Step::openFree, Step::firstPass, Step::collect, Step::payJackpot,
              Step::bonus, Step::payJackpot, Step::openFree, Step::fillTotal},
    .moreAssets = assetsOf(mornavelle::bonusGame),
};

}  // namespace slots

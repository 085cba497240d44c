// Gelvanor sails to the northern lights. A won wild fills its reel, and each free game has a reel that is completely
// wild.
#include "records/slots/games/slot_gelvanor.h"

#include "records/slots/usual.h"

namespace slots {

// The column pitch exceeds the cell by 8, so reels stand apart, while row pitch and cell height
// are both 135, so a wild that fills its reel shows no seams. Five columns end at 114 + 4 * 148 +
// 140 = 846. The line boxes stand just outside, the left ones ending at 56 + 46 = 102 and the
// right ones starting at 854, so a wider cell or pitch soon runs into them.
const ReelSpec slot_gelvanor_reel{
    .at = {114, 160}, .pitch = {148, 135}, .cell = {140, 135}, .landSound = "btn_click", .slowedBy = {scatter}};

// Ten hues serve 30 lines, so several lines share a hue. The tall frame is for a reel filled by a
// wild, which is higher than one cell.
const FrameSpec slot_gelvanor_winFrame{
    .line = "frame#_", .hues = 10, .tall = "wildReel_"};

// The background is as large as both backgrounds of the scene below, 960 by 570, so it can cover
// either one fully. The sounds of this part are not set here but in the cues of
// slot_gelvanorScreen, from doubleUp to doubleUpLost.
const DoubleUpSpec slot_gelvanor_gamble{
    .panel = higherCard(), .background = {"slot_gelvanor_gamblebg", 960, 570}};

// slot_gelvanorScreen doesn't refer to this object, which is reached through the header. The
// header must stay included, because a qualified name can be defined only after its declaration.
// The lists name the reels 3, 2, 4, 1 and 5, each once, counted from 1.
const WildReelsSpec gelvanor::wildReels{.columns = {{3}, {2}, {4}, {1}, {5}}, .ahead = 0.4};

// The constants above come first because objects in one file are initialised from top to bottom.
// Win sounds run from narrow to broad, and the last has no condition, so with the first match
// taken four swords play the sword sound, four queens win4 and three queens win0. A broad rule
// moved up would hide those after it. The two box lists hold 15 numbers each and name all 30 lines
// once. Their last box ends at 160 + 14 * 27 + 26 = 564, just above the buttons at 565. The stop
// and gamble buttons match the spin and automatic buttons in size.
extern const SlotSpec slot_gelvanorScreen{
    .id = "slot_gelvanor",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .symbols = {{"S1", "iconScatter", "scatter_", 10_fps, stays}, {"W1", "iconWild", "wild_", 10_fps},
                {"A", "iconShip", "ship_", 9_fps}, {"B", "iconBow", "bow_", 9_fps}, {"C", "iconPot", "pot_", 9_fps},
                {"D", "iconShield", "shield_", 9_fps}, {"E", "iconSword", "sword_", 9_fps}, {"F", "iconA", "A_"},
                {"G", "iconK", "K_"}, {"H", "iconQ", "Q_"}, {"I", "iconJ", "J_"}, {"J", "icon10", "10_"},
                {"K", "icon9", "9_"}},
    .payback = {.payoutPercent = 112},
    .lines = {.count = 30, .picture = "line#", .left = 106, .right = 852, .wide = true,
              .box = "no#_", .boxSize = {46, 26}, .boxX = {56, 854}, .boxY = 160, .boxPitch = 27,
              .boxes = {{4, 2, 24, 26, 20, 16, 10, 1, 11, 17, 13, 27, 21, 3, 5},
                        {14, 18, 29, 12, 9, 22, 6, 30, 7, 23, 8, 19, 28, 25, 15}},
              .frames = {.played = 0, .unplayed = 2, .won = 1, .between = 0, .unplayedInFree = 2}},
    .reel = slot_gelvanor_reel,
    .winFrame = slot_gelvanor_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_gelvanor_scatterTrigger",
                   .also = "slot_gelvanor_scatter"},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_gelvanor_scatter"},
                  {.fact = Fact::won, .symbols = {"A"}, .least = 2, .sound = "slot_gelvanor_ship"},
                  {.fact = Fact::won, .symbols = {"B"}, .least = 2, .sound = "slot_gelvanor_arrow"},
                  {.fact = Fact::won, .symbols = {"C"}, .least = 3, .sound = "slot_gelvanor_pot"},
                  {.fact = Fact::won, .symbols = {"D"}, .least = 3, .sound = "slot_gelvanor_shield"},
                  {.fact = Fact::won, .symbols = {"E"}, .least = 3, .sound = "slot_gelvanor_sword"},
                  {.fact = Fact::row, .least = 5, .sound = "slot_gelvanor_win5"},
                  {.fact = Fact::row, .least = 4, .sound = "slot_gelvanor_win4"},
                  {.sound = "slot_gelvanor_win0"}},
    .cues = {{Event::click, "slot_gelvanor_btn_click"},
             {Event::lineUp, "slot_gelvanor_line#"},
             {Event::lineDown, "slot_gelvanor_line#"},
             spinOf(Event::spin, "slot_gelvanor_startspin", "slot_gelvanor_reelspining"),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::loops},
             {Event::wildReel, "slot_gelvanor_wild"},
             {Event::lineOver, "slot_gelvanor_win0"},
             {Event::count, "slot_gelvanor_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             musicOf(Event::freeMusic, "slot_gelvanor_freegameBg"),
             spinOf(Event::freeSpin, "slot_gelvanor_startspin", "slot_gelvanor_reelspining"),
             {Event::freeTotal, "slot_gelvanor_win5"},
             {Event::freeOver, "", Stop::music},
             {Event::doubleUp, "", Stop::effects},
             musicOf(Event::doubleUpOpened, "slot_gelvanor_gambleBg"),
             {Event::guessWon, "slot_gelvanor_gamblewin"},
             {Event::guessLost, "slot_gelvanor_gamblelose"},
             {Event::take, "", Stop::music},
             {.event = Event::doubleUpLost, .sound = "slot_gelvanor_gambleBg", .stop = Stop::itself, .music = true}},
    .free = {.award = 10, .bar = freeBar("slot_gelvanorTxt"),
             .banner = {"bgFGStart", 620, 300}},
    .total = totalWin("slot_gelvanorTxt"),
    .doubleUp = slot_gelvanor_gamble,
    .guide = {.page = "slot_gelvanor_guide0#", .pages = 4, .music = "slot_gelvanor_gameguideBg"},
    .scene = {{Role::back, {"slot_gelvanor_bg", 960, 570}}, {Role::freeBack, {"slot_gelvanor_freebg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor}, {Role::frames},
              {Role::logo, {"logo", 480, 48}, {242, 122}},
              {Role::lineMinus, {"btnDown", 66, 66}, {6, 565}}, {Role::lineCount, {"bgLines", 76, 56}, {82, 572}},
              {Role::linePlus, {"btnUp", 66, 66}, {160, 565}}, {Role::betMinus, {"btnDown", 66, 66}, {228, 565}},
              {Role::bet, {"bgBet", 74, 56}, {301, 572}}, {Role::betPlus, {"btnUp", 66, 66}, {376, 565}},
              {Role::win, {"bgTotal", 172, 56}, {452, 572}}, {Role::automatic, {"btnAuto", 154, 66}, {630, 565}},
              {Role::spin, {"btnSpin", 164, 66}, {790, 565}}},
    .meters = {{Role::grand, {330, 70, 300, 50}},
               {Role::major, {114, 74, 166, 45}},
               {Role::minor, {680, 74, 166, 45}}},
    .bar = {.lines = barDigits({4, 12, 68, 42}, 29),
            .bet = barDigits({2, 12, 70, 42}, 27),
            .total = barDigits({50, 2, 114, 20}, 20, Side::Right),
            .win = barDigits({50, 20, 114, 34}, 30, Side::Right, 0xffea00)},
    .gambleButton = {"btnGamble", 154, 66},
    .stopButton = {"btnStop", 164, 66},
    .payLineY = 140,
    .steps = {Step::awards, Step::beforeWins, Step::wins, Step::openFree, Step::intro, Step::firstPass,
              Step::collect, Step::payJackpot, Step::fillTotal},
    .controls = {.idleAfterPrize = false},
};

}  // namespace slots

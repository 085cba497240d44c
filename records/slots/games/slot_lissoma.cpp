// Love letters at a masked ball. A won wild fills its reel, and each free game has a reel that is completely wild.
#include "records/slots/games/slot_lissoma.h"

#include "records/slots/usual.h"

namespace slots {

// Each back is the size of one whole reel, 140 wide and 3 * 135 = 405 high, so it has to change
// with the cell size. Both backs are equally large, and the switch to free games moves nothing.
// The five reels end at 100 + 4 * 155 + 140 = 860, which leaves 100 on either side of the scene.
const ReelSpec slot_lissoma_reel{
    .at = {100, 150}, .pitch = {155, 135}, .cell = {140, 135},
    .back = {"frameBg1", 140, 405}, .freeBack = {"frameBg2", 140, 405},
    .landSound = "btn_click", .slowedBy = {scatter}};

// `tall` names a separate clip beside the frame for single cells, because in this game a wild can
// take up a whole reel.
const FrameSpec slot_lissoma_winFrame{
    .line = "frame#_", .hues = 10, .tall = "wildReel_"};

// The music is not set here. The cues in the screen's spec start it at `doubleUpOpened` and end it
// at `take` or `doubleUpLost`.
const DoubleUpSpec slot_lissoma_gamble{
    .panel = higherCard(), .background = {"slot_lissoma_gamblebg", 960, 570}};

// Reels are numbered from 1. Each inner list is one choice of wild reels and holds a single reel
// here, in keeping with one wild reel for each free game. Together the five lists name every reel
// once, from the middle outwards: 3, 2, 4, 1, 5.
const WildReelsSpec lissoma::wildReels{.columns = {{3}, {2}, {4}, {1}, {5}}, .ahead = 0.4};

// The elements of the bar have no places of their own. Their widths add up to 923, which from x =
// 18 ends at 941 and leaves 19 at the right, so a wider button upsets this balance. The stop and
// gamble buttons have the sizes of the spin and automatic buttons. The win sounds go from narrow
// to wide conditions: a row of five also meets the entry for four, while a row of three F meets
// only the last one. Music that a cue ends with Stop::itself must have the same name in the cue
// that starts it.
extern const SlotSpec slot_lissomaScreen{
    .id = "slot_lissoma",
    .versions = {"3001001", "3001001", "3001002", "5001001"},
    .symbols = {{"S1", "S1", "S1_", 10_fps, stays}, {"W1", "W1", "W1_", 10_fps}, {"A", "A", "A_", 9_fps},
                {"B", "B", "B_", 9_fps}, {"C", "C", "C_", 9_fps}, {"D", "D", "D_", 9_fps}, {"E", "E", "E_", 9_fps},
                {"F", "F", "F_"}, {"G", "G", "G_"}, {"H", "H", "H_"}, {"I", "I", "I_"}, {"J", "J", "J_"},
                {"K", "K", "K_"}},
    .payback = {.payoutPercent = 112},
    .lines = {.count = 30, .picture = "line_#", .left = 82, .right = 878, .wide = true,
              .box = "purpleHeart#_", .boxSize = {30, 26}, .boxX = {50, 881}, .boxY = 150, .boxPitch = 27,
              .boxes = {{4, 2, 24, 26, 20, 16, 10, 1, 11, 17, 13, 27, 21, 3, 5},
                        {14, 18, 29, 12, 9, 22, 6, 30, 7, 23, 8, 19, 28, 25, 15}},
              .frames = {.played = 0, .unplayed = 1, .won = 2, .between = 0, .unplayedInFree = 2}},
    .reel = slot_lissoma_reel,
    .winFrame = slot_lissoma_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_lissoma_scatterTrigger",
                   .also = "slot_lissoma_scatterWin"},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_lissoma_scatterWin"},
                  {.fact = Fact::row, .least = 5, .sound = "slot_lissoma_win5"},
                  {.fact = Fact::row, .least = 4, .sound = "slot_lissoma_win4"},
                  {.fact = Fact::row, .symbols = {"A", "B", "C", "D", "E"}, .least = 3, .sound = "slot_lissoma_win3"},
                  {.sound = "slot_lissoma_win0"}},
    .cues = {{Event::click, "slot_lissoma_btn_click"},
             {Event::lineUp, "slot_lissoma_line#"},
             {Event::lineDown, "slot_lissoma_line#"},
             spinOf(Event::spin, "slot_lissoma_startspin", "slot_lissoma_spinning"),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::loops},
             {Event::wildReel, "slot_lissoma_wildWin"},
             {Event::lineLit, "slot_lissoma_winLine_sound"},
             {Event::lineOver, "slot_lissoma_win0"},
             {Event::count, "slot_lissoma_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             musicOf(Event::freeMusic, "slot_lissoma_freeSpin_bgMusic"),
             spinOf(Event::freeSpin, "slot_lissoma_startspin", "slot_lissoma_freegame_spinning"),
             {Event::freeTotal, "slot_lissoma_win5"},
             {.event = Event::freeOver, .sound = "slot_lissoma_freeSpin_bgMusic", .stop = Stop::itself, .music = true},
             {Event::doubleUp, "", Stop::effects},
             {Event::doubleUpOpened, "", Stop::effects},
             musicOf(Event::doubleUpOpened, "slot_lissoma_gambleSound"),
             {Event::guessWon, "slot_lissoma_gamblewin"},
             {Event::guessLost, "slot_lissoma_gamblelose"},
             {Event::take, "", Stop::music},
             {.event = Event::doubleUpLost, .sound = "slot_lissoma_gambleSound", .stop = Stop::itself, .music = true}},
    .free = {.award = 10, .bar = freeBar("slot_lissomaTxt")},
    .total = totalWin("slot_lissomaTxt"),
    .doubleUp = slot_lissoma_gamble,
    .guide = {.page = "slot_lissoma_guide0#", .pages = 4, .music = "slot_lissoma_guideMusic"},
    .scene = {{Role::back, {"slot_lissoma_bg", 960, 570}}, {Role::reels}, {Role::lines}, {Role::boxes}, {Role::grand},
              {Role::major}, {Role::minor}, {Role::frames}, {Role::logo, {"logo", 480, 42}, {240, 118}},
              {Role::lineMinus, {"btn_minus", 51, 76}}, {Role::lineCount, {"lineBg", 103, 76}},
              {Role::linePlus, {"btn_plus", 50, 76}}, {Role::betMinus, {"btn_minus", 51, 76}},
              {Role::bet, {"betBg", 103, 76}}, {Role::betPlus, {"btn_plus", 50, 76}}, {Role::win, {"scoreBg", 190, 76}},
              {Role::automatic, {"btn_auto", 143, 76}}, {Role::spin, {"btn_spin", 182, 76}}},
    .meters = {{Role::grand, {390, 74, 240, 48}, {"grandBg", 300, 50}, {340, 73}},
               {Role::major, {164, 78, 160, 40}, {"majorBg", 220, 44}, {110, 76}},
               {Role::minor, {684, 78, 160, 40}, {"minorBg", 220, 44}, {630, 76}}},
    .bar = {.at = {18, 560}},
    .gambleButton = {"btn_gamble", 143, 76},
    .stopButton = {"btn_stop", 182, 76},
    .payLineY = 135,
    .steps = {Step::awards, Step::beforeWins, Step::wins, Step::openFree, Step::intro, Step::firstPass,
              Step::collect, Step::payJackpot, Step::fillTotal},
    .controls = {.idleAfterPrize = false},
};

}  // namespace slots

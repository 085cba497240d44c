// A meadow in all four seasons. Three sundials open a stage with burrows. The hares in them bring free games and their
// multiplier.
#include "records/slots/games/slot_yennavor.h"

#include "records/slots/usual.h"

namespace slots {

// The pitch of 150 leaves 10 between cells 140 wide, while the rows touch, as pitch and cell are
// both 134 high. The screen below takes its reel from here, so this object must be initialised
// before it.
const ReelSpec slot_yennavor_reel{
    .at = {110, 168}, .pitch = {150, 134}, .cell = {140, 134},
    .scatterSound = "slot_yennavor_scatter#", .landSound = "slot_yennavor_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}};

const FrameSpec slot_yennavor_winFrame{.line = "frame#_", .hues = 10};

// Works on its own copy of the colourOnly panel. Whatever isn't assigned here keeps the value from
// there, so a change to colourOnly also reaches this slot.
static GuessPanelSpec yennavorPanel() {
    GuessPanelSpec t = colourOnly();
    t.take = panelButton("btnCollect", "btnCollect_down", {390, 500, 180, 62});
    t.tremble = 1;
    t.greysChoices = false;
    // The first card lies in the upper box of the signs below, which begins at {393, 115}: 7 to
    // the right and 6 down. With 6 above, 36 for the card and 6 below, it fills the box's height
    // of 48, so card and box have to move together.
    t.history.first = {400, 121, 26, 36};
    // The assignment replaces the whole list of signs. The three captions each stand next to the
    // box they belong to, and the lower two boxes are the ones that the amounts are laid over.
    t.labels.signs = {panelSign(Sign::lastCards, "txt_cardHistory", {363, 84, 240, 26}), panelSign(Sign::box, "boxBg", {393, 115, 180, 48}),
                      panelSign(Sign::bank, "txt_bank", {295, 406, 180, 28}), panelSign(Sign::box, "boxBg", {295, 438, 180, 50}),
                      panelSign(Sign::twice, "txt_doubleTo", {482, 406, 180, 28}), panelSign(Sign::box, "boxBg", {482, 438, 180, 50})};
    // Both amounts are 20 wider than their boxes but keep the same middle: 285 + 100 = 295 + 90 =
    // 385 for the bank, 472 + 100 = 482 + 90 = 572 for the doubled amount. Only the places change,
    // so colourOnly must already supply both entries.
    t.amounts[0].text.at = {285, 438, 200, 50};
    t.amounts[1].text.at = {472, 438, 200, 50};
    return t;
}

const DoubleUpSpec slot_yennavor_gamble{
    .panel = yennavorPanel(), .background = {"slot_yennavor_gambleBg", 960, 570}};

// The inner copyWith changes the covers before usualStage receives them, so all eight burrows get
// the same offset and scale for their prizes. The comma in the loop keeps both assignments in one
// statement; without braces, a semicolon there would end the loop after the first. The screen
// reads this stage for its assets, so it must stay above it.
const RevealSpec yennavor::bonusGame = usualStage(
    "yennavor_bonusNum", 3,
    copyWith(coversAt({180, 161}, {{140, 276}, {372, 270}, {588, 270}, {820, 276}, {110, 462}, {350, 456}, {610, 456}, {850, 462}}, 4),
             [](auto& burrows) {
                 // The prize stands below the hare.
                 for (Cover& burrow : burrows) burrow.prizeAt = {0, 68}, burrow.prizeScale = 0.8;
             }),
    {{.kind = winsGames, .values = {1, 2, 2, 3, 3, 5}, .from = 4},
     {.kind = winsTimes, .values = {1, 1, 2}, .from = 1}});

// No ready-made slot serves as a base here, so a field left out has the default of SlotSpec.
// Designated initialisers must keep the order in which SlotSpec declares its members; a new field
// can't go just anywhere. The reel, the frame, the gamble and the bonus stage are read from the
// objects above. y needs 20 heights to match the count of lines. A fifth wild would have to join
// both the symbols and the list for the wildwin sound. freeOver names the same music as freeMusic,
// so that Stop::itself refers to that piece.
extern const SlotSpec slot_yennavorScreen{
    .id = "slot_yennavor",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .symbols = {{"S1", "S1", "S1_", 10_fps, stays}, {"W1", "W1", "W1_", 10_fps, stays},
                {"W2", "W2", "W2_", 10_fps, stays}, {"W3", "W3", "W3_", 10_fps, stays},
                {"W4", "W4", "W4_", 10_fps, stays}, {"A", "A", "A_", 10_fps}, {"B", "B", "B_", 10_fps},
                {"C", "C", "C_", 10_fps}, {"D", "D", "D_", 24_fps, restarts}, {"E", "E", "E_", 24_fps, restarts},
                {"F", "F"}, {"G", "G"}, {"H", "H"}, {"I", "I"}, {"J", "J"}, {"K", "K"}},
    .payback = {.payoutPercent = 42, .added = 10},
    .lines = {.count = 20, .picture = "line_#", .left = 100, .right = 858, .wide = true,
              .y = {386, 222, 510, 181, 214, 241, 387, 262, 264, 225, 267, 222, 406, 182, 389, 222, 386, 241, 234, 262},
              .box = "no#_", .boxSize = {32, 32}, .boxX = {69, 862}, .boxY = 169, .boxPitch = 41,
              .boxes = boxesOf20},
    .reel = slot_yennavor_reel,
    .winFrame = slot_yennavor_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_yennavor_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {"W1", "W2", "W3", "W4"}, .least = 2,
                   .sound = "slot_yennavor_wildwin"},
                  {.sound = "slot_yennavor_winLine"}},
    .cues = {{Event::click, "slot_yennavor_click"},
             {Event::lineUp, "slot_yennavor_lineSound_#"},
             {Event::lineDown, "slot_yennavor_lineSound_#"},
             spinOf(Event::spin, "slot_yennavor_StartSpin", "slot_yennavor_spinning"),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::loops},
             {Event::count, "slot_yennavor_moneyloop", Stop::effects, forever},
             copyWith(commonCount(Stop::effects), [](Cue& cue) { cue.event = Event::takenCount; }),
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::bonus, "", Stop::effects},
             musicOf(Event::freeMusic, "slot_yennavor_freespinBg"),
             {Event::freeSpin, "", Stop::effects},
             musicOf(Event::freeOver, "slot_yennavor_freespinBg", Stop::itself),
             {Event::doubleUp, "", Stop::effects},
             musicOf(Event::doubleUpOpened, "slot_yennavor_gamebleMusic"),
             {Event::cardTurns, "", Stop::effects},
             {Event::guessWon, "slot_yennavor_gamble_win"},
             {Event::guessLost, "slot_yennavor_gamble_lose"},
             {Event::take, "", Stop::music},
             {Event::doubleUpLost, "", Stop::music}},
    // The bar covers the meters.
    .free = {.award = 5, .bar = copyWith(freeBarWithMultiplier("yennavor_bonusNum"), [](FreeBar& bar) {
        // The base bar keeps its other measures; only its height and the height of the numbers
        // change.
        bar.picture.height = 104;
        // The chain hands 22 from right to left to all three, which keeps the numbers on one line.
        bar.games.at.y = bar.multiplier.at.y = bar.win.at.y = 22;
    })},
    .total = copyWith(totalWin("yennavor_bonusNum", "bgResultFree"), [](auto& box) { box.button.key = "btnContinue", box.buttonStaysLit = true; }),
    .doubleUp = slot_yennavor_gamble,
    .guide = {.page = "slot_yennavorGuide#", .pages = 3, .music = "slot_yennavor_infoMusic", .back = {"btnReturn", 180, 56},
              .backward = {"btnPrevious", 175, 56}, .forward = {"btnForward", 175, 56}, .backInMiddle = true, .margin = 105},
    .scene = {{Role::back, {"slot_yennavor_bg", 960, 570}}, {Role::freeBack, {"slot_yennavor_freegameBg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::frames}, {Role::logo, {"Yennavor", 326, 42}, {317, 140}},
              {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btnDown", 60, 60}}, {Role::lineCount, {"bgLines", 90, 60}}, {Role::linePlus, {"btnUp", 60, 60}},
              {Role::betMinus, {"btnDown", 60, 60}}, {Role::bet, {"bgBet", 90, 60}}, {Role::betPlus, {"btnUp", 60, 60}},
              {Role::win, {"bgBetnWin", 184, 60}}, {Role::automatic, {"btnAuto", 160, 60}}, {Role::spin, {"btnSpin", 160, 60}}},
    .meters = {{Role::grand, {330, 100, 300, 50}}, {Role::major, {648, 123, 166, 45}, {"major", 186, 79}, {638, 98}},
               {Role::minor, {145, 123, 166, 45}, {"minor", 186, 79}, {135, 98}}},
    .bar = {.at = {18, 575},
            .lines = barDigits({8, 15, 74, 37}, 30),
            .bet = barDigits({8, 15, 74, 37}, 30),
            .total = barDigits({56, 1, 118, 24}, 25, Side::Right),
            .win = barDigits({56, 23, 118, 35}, 35, Side::Right, 0xffea00)},
    .gambleButton = {"btnGamble", 160, 60},
    .stopButton = {"btnStop", 160, 60},
    .payLineY = 155,
    .steps = introBeforeBonus,
    .moreAssets = assetsOf(yennavor::bonusGame),
};

}  // namespace slots

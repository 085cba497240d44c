// The giant manta Quillomar in a moonlit sea. In free games she covers two reels while the others turn.
#include "records/slots/games/slot_quillomar.h"

#include "records/slots/usual.h"

namespace slots {

// Columns stand 146 apart and cells are 132 wide, which leaves gaps of 14: the first column begins
// at 115 and the second at 261. Rows stand exactly one cell height apart, so the cells touch, and
// the strip behind a reel is 396 high, the height of three cells. A new cell size needs all these
// numbers changed together.
const ReelSpec slot_quillomar_reel{
    .at = {115, 150}, .pitch = {146, 132}, .cell = {132, 132}, .back = {"reelBg", 132, 396},
    .scatterSound = "slot_quillomar_scatter#", .landSound = "slot_quillomar_StopSpin", .first = 0};

const FrameSpec slot_quillomar_winFrame{.line = "frame#_", .hues = 10};

// Differs from the usual choice of colour or suit only in that the choices are not greyed.
const DoubleUpSpec slot_quillomar_gamble{
    .panel = copyWith(colourOrSuit(), [](GuessPanelSpec& panel) { panel.greysChoices = false; }),
    .background = {"slot_quillomar_gambleBg", 960, 570}};

// The picture has the size of a cell in slot_quillomar_reel and must follow it. This definition
// has to stand above the screen, whose list of assets is made from it during initialisation.
const WildReelsSpec quillomar::wildReels{
    .columns = {{2, 4}}, .entrance = WildReelsSpec::rowByRow, .cell = {"quillomar_0001", 132, 132}, .turn = false};

// Designated initialisers must keep the order in which SlotSpec declares its fields, so a new
// field cannot simply be added at the end. The sounds of wins go from special to general: a win of
// 12 times meets both the limit of 10 and that of 5, so the larger limit stands first, and the
// entry without a condition comes last. The loops of a spin are stopped on landing and also when
// the draw fails, since otherwise they could run on after a failed draw.
extern const SlotSpec slot_quillomarScreen{
    .id = "slot_quillomar",
    .versions = {"3001003", "3001003", "3001004", "5001001"},
    .symbols = {{"S1", "S1", "S1_", 10_fps}, {"W1", "W1", "W1_", 10_fps}, {"A", "A", "A_", 9_fps},
                {"B", "B", "B_", 9_fps}, {"C", "C", "C_", 9_fps}, {"D", "D", "D_", 9_fps}, {"E", "E", "E_", 9_fps},
                {"F", "F", "F_"}, {"G", "G", "G_"}, {"H", "H", "H_"}, {"I", "I", "I_"}, {"J", "J", "J_"},
                {"K", "K", "K_"}},
    .payback = {.payoutPercent = 84},
    .lines = {.count = 20, .picture = "line_#", .left = 110, .right = 860, .wide = true,
              .y = {363, 200, 480, 168, 200, 215, 348, 215, 240, 196, 199, 205, 340, 169, 320, 198, 341, 214, 227, 240},
              .box = "circle#_", .boxSize = {36, 36}, .boxX = {74, 856}, .boxY = 155, .boxPitch = 39,
              .boxes = boxesOf20},
    .reel = slot_quillomar_reel,
    .winFrame = slot_quillomar_winFrame,
    .winSounds = {{.sound = "slot_quillomar_wildWin", .heard = Heard::inFree},
                  {.fact = Fact::won, .symbols = {wild}, .least = 2, .sound = "slot_quillomar_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_quillomar_wildWin"},
                  {.fact = Fact::scatters, .least = 3, .sound = "slot_quillomar_scatterWin"},
                  {.fact = Fact::times, .least = 10, .sound = "slot_quillomar_bigWin"},
                  {.fact = Fact::times, .least = 5, .sound = "slot_quillomar_mediumWin"},
                  {.sound = "slot_quillomar_smallWin"}},
    .cues = {{Event::click, "slot_quillomar_click"},
             {Event::lineUp, "slot_quillomar_line#"},
             {Event::lineDown, "slot_quillomar_line#"},
             spinOf(Event::spin, "slot_quillomar_startSpin", "slot_quillomar_spinning"),
             {Event::landed, "", Stop::loops},
             {Event::drawFailed, "", Stop::loops},
             commonCount(Stop::effects),
             {Event::counted, "", Stop::effects},
             musicOf(Event::freeMusic, "slot_quillomar_freeSpin_bgMusic"),
             spinOf(Event::freeSpin, "slot_quillomar_startSpin", "slot_quillomar_spinning"),
             {Event::freeTotal, "slot_quillomar_bigWin"},
             {Event::freeOver, "", Stop::music}},
    .free = {.award = 5, .bar = freeBar("slot_quillomarTxt")},
    .total = totalWin("slot_quillomarTxt"),
    .doubleUp = slot_quillomar_gamble,
    .guide = {.page = "slot_quillomar_guide0#", .pages = 4},
    .scene = {{Role::back, {"slot_quillomar_bg", 960, 570}}, {Role::reels}, {Role::lines}, {Role::boxes},
              {Role::logo, {"logo", 600, 84}, {180, 72}}, {Role::frames},
              {Role::lineMinus, {"btn_minus", 50, 76}}, {Role::lineCount, {"lineBg", 103, 76}},
              {Role::linePlus, {"btn_plus", 50, 76}}, {Role::betMinus, {"btn_minus", 50, 76}},
              {Role::bet, {"betBg", 103, 76}}, {Role::betPlus, {"btn_plus", 50, 76}}, {Role::win, {"scoreBg", 190, 76}},
              {Role::automatic, {"btn_auto", 143, 76}}, {Role::spin, {"btn_spin", 190, 76}}},
    .bar = {.at = {15, 560},
            .lines = barDigits({13, 22, 77, 50}, 30),
            .bet = barDigits({9, 22, 85, 50}, 30),
            .total = barDigits({60, 4, 120, 26}, 20, Side::Right),
            .win = barDigits({60, 26, 120, 50}, 35, Side::Right, 0xffea00)},
    .gambleButton = {"btn_gamble", 143, 76},
    .stopButton = {"btn_stop", 190, 76},
    .steps = {Step::awards, Step::beforeWins, Step::wins, Step::intro, Step::openFree, Step::firstPass, Step::fillTotal},
    .cash = false,
    .moreAssets = assetsOf(quillomar::wildReels),
};

}  // namespace slots

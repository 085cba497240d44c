// An empire of marble and amber. Three ambers close the emperor's curtains, and the mystery symbol appears in front of
// them.
#include "records/slots/games/slot_amberquist.h"

#include "records/slots/usual.h"

namespace slots {

namespace amberquist {

// A constant of its own, because the record needs the list twice: as its symbols and to find the
// assets of the mystery. "W1" is the scatter here, as `scatterCode` says. "E" to "I" have a
// picture but no clip.
const std::vector<Symbol> symbols = {
    {"W1", "iconScatter", "wild_", 10_fps, stays}, {"A", "iconKing", "king_", 14_fps},
    {"B", "iconQueen", "queen_", 11_fps}, {"C", "iconHawk", "hawk_", 11_fps}, {"D", "iconChariot", "chariot_", 13_fps},
    {"E", "iconHorn"}, {"F", "iconGrape"}, {"G", "iconPouch"}, {"H", "iconGoblet"}, {"I", "iconScroll"}};

// Shared by the bar of the free games and the total, which therefore change together.
constexpr Name font = "slot_amberquistTxt";

HigherPanelSpec gamble() {
    HigherPanelSpec t = higherCard();
    t.firstCard = {202, 216};
    t.pitch = 139;
    t.back.key = "card";
    t.verdict = {.size = fontSize(40, 1, 2), .won = 0x24e105, .lost = 0xffffff, .rise = 111};
    // Relies on `higherCard` to supply at least one sign, whose place alone is changed. The sign
    // added next is centred in the scene: 230 + 500 / 2 = 480.
    t.labels.signs[0].place.at = {137, 92};
    t.labels.signs.push_back(panelSign(Sign::pick, "gamblePick", {230, 310, 500, 36}));
    t.beforePick = t.afterWin = {};
    // The comma joins both assignments into the body of the loop; a semicolon in its place would
    // leave the second one outside, where `amount` does not exist.
    for (PanelAmount& amount : t.amounts) amount.text.size = {30}, amount.text.colour = 0xebebeb;
    return t;
}

}  // namespace amberquist

// Kept apart from the record, which uses it as its reels and takes the size of a cell from it for
// the assets. The five columns reach from 116 to 116 + 4 * 148 + 136 = 844, which leaves 16 on
// each side to the lines' `left` of 100 and `right` of 860. Rows touch, since their pitch equals
// the height of a cell.
const ReelSpec slot_amberquist_reel{
    .at = {116, 157}, .pitch = {148, 136}, .cell = {136, 136},
    .scatterSound = "scatter", .scatterFrom = 4, .lastScatterFrom = 6, .slowedBy = {"W1"}, .slowSound = "scatterLoop"};

// The times fit together: "wonFreeGame" appears at 0.8 and lasts 3 seconds, so it ends at 3.8,
// just when the scroll starts. Whoever lengthens it must move `scroll.from` as well. "msScatter"
// starts with it but ends a second earlier, at 2.8.
const MysterySpec amberquist::mystery{
    .parts = {{.art = {"mysteryScatter_", 480, 285}, .place = {0, 70, 960, 570}, .sound = "bonusOut", .rate = 10},
              {.art = {"wonFreeGame", 560, 84}, .place = {200, 133, 560, 84}, .from = 0.8, .seconds = 3, .fades = true},
              {.art = {"msScatter", 500, 64}, .place = {230, 549, 500, 64}, .from = 0.8, .seconds = 2, .fades = true}},
    .scroll = {.from = 3.8, .at = {402, 332}, .cell = {152, 144}, .back = {"bonusQuad", 152, 144},
               .loopSound = "bonusGameSpin", .restSound = "bonusSymbol"},
    .pays = {"symbol_", 300, 55},
    .paysAt = {320, 10},
    .trigger = {"scatter_", 10_fps, "scatterLoop_", 9_fps},
    .lineSound = "win0"};

// Written out in full instead of copied from a model, so fields left out have the defaults of
// `SlotSpec`. The fields must keep the order of their declaration, which C++ demands of designated
// initialisers. In `winSounds` the order counts too: a row of five stands before one of four,
// whose condition it also meets, and the general entry for free games stands before those for
// single symbols. Symbols, reels and mystery are defined above because they are read here during
// initialisation.
extern const SlotSpec slot_amberquistScreen{
    .id = "slot_amberquist",
    .versions = {"3001001", "3001001", "3001001", "5001002"},
    .symbols = amberquist::symbols,
    .scatterCode = "W1",
    .payback = {.payoutPercent = 100},
    .lines = {.count = 20, .picture = "line_#", .left = 100, .right = 860,
              .y = {370, 199, 500, 181, 233, 198, 386, 175, 242, 204, 251, 217, 351, 187, 374, 236, 386, 284, 181, 256},
              .box = "no#_", .boxSize = {58, 38}, .boxX = {42, 860}, .boxY = 140, .boxPitch = 43, .boxes = boxesOf20},
    .reel = slot_amberquist_reel,
    .winFrame = {.line = "F#_", .hues = 10, .lineRate = 12, .lineX = -2},
    .show = {.period = 0.5},
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "win_scatter", .also = "scatterTrigger",
                   .times = forever},
                  {.fact = Fact::row, .least = 5, .sound = "win5"},
                  {.fact = Fact::row, .least = 4, .sound = "win4"},
                  {.sound = "win0", .heard = Heard::inFree},
                  {.fact = Fact::row, .symbols = {"A"}, .least = 3, .sound = "win_king"},
                  {.fact = Fact::row, .symbols = {"B"}, .least = 3, .sound = "win_queen"},
                  {.fact = Fact::row, .symbols = {"C"}, .least = 3, .sound = "win_hawk"},
                  {.fact = Fact::row, .symbols = {"D"}, .least = 3, .sound = "win_chariot"},
                  {.sound = "win0"}},
    .cues = mysteryCues({spinOf(Event::freeSpin, "startSpin", "spinning"),
                         {Event::freeTotal, "totalwin", Stop::music},
                         musicOf(Event::guideOpened, "guideMusic", Stop::music),
                         musicOf(Event::guideClosed, "BGmusic", Stop::music),
                         {Event::doubleUp, "", Stop::effects},
                         {Event::guessWon, "gambleWin"},
                         {Event::guessLost, "gambleLose"},
                         {Event::take, "", Stop::music}}),
    .free = {.award = mysteryGames,
             .bar = {.picture = {"freeGameBar", 960, 80},
                     .games = {.at = {105, 12, 120, 50}, .size = {40}, .side = Side::Centre, .font = amberquist::font},
                     .win = {.at = {715, 12, 175, 50}, .size = {40}, .side = Side::Centre, .font = amberquist::font},
                     .comesFrom = -67, .leavesTo = -67},
             .moreAtOnce = false},
    .total = copyWith(totalWin(amberquist::font, "bgResult"), [](auto& box) {
        // Changes the key alone, so the button keeps the size and place that `totalWin` gave it.
        box.button.key = "btnContinue";
        box.game.size = box.feature.size = {40};
        box.total.size = {60};
    }),
    .doubleUp = {.panel = amberquist::gamble(), .background = {"slot_amberquist_gamble_bg", 960, 570}},
    .guide = {.page = "slot_amberquist_guide0#", .pages = 3},
    .scene = {{Role::back, {"slot_amberquist_bg", 960, 570}}, {Role::freeBack, {"slot_amberquist_freeGame_bg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::major}, {Role::minor}, {Role::frames},
              {Role::logo, {"logo2", 330, 76}, {315, 84}},
              {Role::lineMinus, {"btnDown", 62, 60}, {6, 577}}, {Role::lineCount, {"bgLines", 86, 64}, {70, 575}},
              {Role::linePlus, {"btnUp", 62, 60}, {158, 577}}, {Role::betMinus, {"btnDown", 62, 60}, {228, 577}},
              {Role::bet, {"bgBet", 86, 64}, {292, 575}}, {Role::betPlus, {"btnUp", 62, 60}, {380, 577}},
              {Role::win, {"bgTotal", 190, 64}, {450, 575}}, {Role::automatic, {"btnAuto", 152, 60}, {644, 577}},
              {Role::spin, {"btnPlay", 152, 60}, {804, 577}}},
    .meters = {{Role::major, {648, 80, 166, 45}}, {Role::minor, {145, 80, 166, 45}}},
    .bar = narrowBar,
    .gambleButton = {"btnGamble", 152, 60},
    .stopButton = {"btnStop", 152, 60},
    .payLineY = 150,
    .steps = stepsWithoutBonus,
    .moreAssets = assetsOf(amberquist::mystery, amberquist::symbols, slot_amberquist_reel.cell),
};

}  // namespace slots

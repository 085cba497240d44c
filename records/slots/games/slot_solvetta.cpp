// Lemon gardens above a bay. Suns bring free games, each with a multiplier. Wilds open a bonus stage at a lemon tree.
#include "records/slots/games/slot_solvetta.h"

#include "records/slots/usual.h"

namespace slots {

// Columns 143 apart with cells 132 wide leave a gap of 11, while the rows touch. Both symbols are
// named in `slowedBy` because both can open something here: scatters the free games, wilds the
// bonus stage.
const ReelSpec slot_solvetta_reel{
    .at = {127, 156}, .pitch = {143, 132}, .cell = {132, 132},
    .scatterSound = "slot_solvetta_scatter#", .landSound = "slot_solvetta_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter, wild}};

const FrameSpec slot_solvetta_winFrame{
    .line = "frame#_", .hues = 10, .lit = false, .scatterInFree = false};

// BLACK stands at the left and RED at the right, each below its two suits.
static GuessPanelSpec solvettaPanel() {
    // Holds the look that the panel's fixed texts share, so that the calls differ only in key and
    // area.
    const auto words = [](Name key, Area at) { return Caption{.key = key, .at = at, .size = fontSize(22, 1, 2), .side = Side::Centre, .outlined = true}; };
    GuessPanelSpec t;
    // A colour covers two of the four suits and pays 2, a single suit pays 4. If all suits are
    // equally likely, each choice returns the stake on average: 1/2 × 2 = 1/4 × 4 = 1. Changing
    // one factor alone upsets this balance and also makes the captions below untrue.
    t.choices = {
        {.response = "B", .factor = 2, .button = panelButton("btnBlack", "btnBlack_down", {80, 268, 230, 106})},
        {.response = "R", .factor = 2, .button = panelButton("btnRed", "btnRed_down", {650, 268, 230, 106})},
        {.response = "S", .factor = 4, .button = panelButton("btnSpade", "btnSpade_down", {80, 112, 110, 110})},
        {.response = "C", .factor = 4, .button = panelButton("btnClub", "btnClub_down", {200, 112, 110, 110})},
        {.response = "H", .factor = 4, .button = panelButton("btnHearth", "btnHearth_down", {650, 112, 110, 110})},
        {.response = "D", .factor = 4, .button = panelButton("btnDiamond", "btnDiamond_down", {770, 112, 110, 110})},
    };
    t.greysChoices = false;
    t.take = panelButton("btnTakeWin", "btnTakeWin_down", {370, 478, 220, 62});
    t.card = {480, 252};
    t.back = {"solvetta_poker_card", Media::Game, {202, 270}};
    // Has the size of the back, 202 by 270, so the card keeps its size when the face replaces it.
    t.faces = {.before = "card_", .size = {202, 270}};
    // Uses the same card pictures, drawn at 36 by 50. A pitch of 40 leaves 4 between them; six
    // cards would span 5 × 40 + 36 = 236, from 362 to 598, centred on 480.
    t.history = {.pictures = {.before = "card_"}, .first = {362, 60, 36, 50}, .pitch = 40, .border = {"icon_border", Media::Game, {36, 50}}};
    // This assignment must come before the loop and the calls of `amount`, which append to the
    // same list; placed after them, it would throw their captions away.
    t.labels.captions = {words("historyresult", {330, 30, 300, 28})};
    // The left edges of the black and the red side. With a width of 230 the red side ends at 880,
    // which leaves 80 at the right as at the left. Each caption starts 32 above the buttons it
    // explains: 80 for the suits at 112, 236 for the colours at 268.
    for (const double x : {80, 650}) {
        t.labels.captions.push_back(words("1 pays 4", {x, 80, 230, 30}));
        t.labels.captions.push_back(words("1 pays 2", {x, 236, 230, 30}));
    }
    // Adds three things that belong together: a heading, a box and the number in it. The number
    // uses the box's own area and so stays centred in it. The number carries its factor, so a bank
    // of 50 goes with 100, 50 and 200 in the three boxes. Only the bank, with factor 1, gets true
    // as its last value.
    const auto amount = [&](Name key, double x, int factor) {
        const Area box{x, 422, 230, 48};
        t.labels.captions.push_back(words(key, {x, 391, 230, 30}));
        t.labels.signs.push_back(panelSign(Sign::box, "boxBg", box));
        t.amounts.push_back({{.at = box, .size = {35}, .side = Side::Centre, .font = "chineseFont"}, factor, factor == 1});
    };
    amount("multiply 2 to", 80, 2);
    amount("bank", 365, 1);
    amount("multiply 4 to", 650, 4);
    return t;
}

const DoubleUpSpec slot_solvettaGamble{
    .panel = solvettaPanel(), .background = {"bgGamble", 960, 570}};

// Has to be defined before slot_solvettaScreen, whose initialiser passes it to assetsOf. The
// header declares it extern, so it is visible to other sources without repeating the word here. In
// the list of money prizes 2 and 3 stand twice among seven entries, so an even draw would find
// each of them twice as often as 1, 5 or 10.
const RevealSpec solvetta::bonusGame = usualStage(
    "slot_solvetta_bonusNum", 3,
    coversAt({132, 126}, {{330, 170}, {490, 156}, {650, 176}, {200, 280}, {390, 306}, {580, 312}, {766, 290}, {280, 430},
                          {690, 436}}, 3),
    {{winsGames, {1, 2, 3}}, {winsMoney, {1, 2, 2, 3, 3, 5, 10}}});

extern const SlotSpec slot_solvettaScreen{
    .id = "slot_solvetta",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .symbols = {{"S1", "S1", "S1_", 12_fps, stays}, {"W1", "W1", "W1_", 12_fps, stays}, blinking("A", "A"),
                blinking("B", "B"), blinking("C", "C"), blinking("D", "D"), blinking("E", "E"), blinking("F", "F"),
                blinking("G", "G"), blinking("H", "H"), blinking("I", "I"), blinking("J", "J"), blinking("K", "K")},
    .payback = {.payoutPercent = 185},
    .lines = {.count = 25, .picture = "line#", .left = 115, .right = 843,
              .box = "box#_", .boxSize = {38, 30}, .boxX = {77, 843}, .boxY = 156, .boxPitch = 30.5, .boxes = halvedBoxes,
              .frames = {.allAtEntry = false}, .shapes = halvedShapes},
    .reel = slot_solvetta_reel,
    .winFrame = slot_solvetta_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_solvetta_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_solvetta_wild"},
                  {.fact = Fact::won, .symbols = {scatter}, .sound = "slot_solvetta_scatter"},
                  {.fact = Fact::stakes, .least = 20, .sound = "slot_solvetta_bigWin"},
                  {.sound = "slot_solvetta_win"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             {Event::spin, "slot_solvetta_spinning", Stop::effects, forever},
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "slot_solvetta_spinning", Stop::itself},
             commonCount(Stop::effects),
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::bonus, "", Stop::everything},
             musicOf(Event::freeMusic, "slot_solvetta_freebg"),
             {Event::freeSpin, "slot_solvetta_spinning", Stop::effects, forever},
             musicOf(Event::freeTotal, "slot_solvetta_freebg"),
             {Event::totalCount, "", Stop::music},
             {Event::freeOver, "", Stop::effects}},
    .free = {.award = 8,
             .counter = {counterSign("slot_solvettafreespinTxt", "slot_solvettafreespinNum"),
                         counterSign("slot_solvettaprizeTxt", "slot_solvettafreespinNum")},
             .afterAnyBonus = true, .sweeps = false, .multipliers = {1, 2, 2, 2, 3, 3, 5}},
    .total = totalOnly("slot_solvetta_bonusNum", "bgtotalwin"),
    .doubleUp = slot_solvettaGamble,
    .guide = {.page = "solvetta_guide#", .pages = 5, .back = {"btnReturn", 162, 69}, .backward = {"btnPrevious", 110, 69},
              .forward = {"btnForward", 110, 69}, .backInMiddle = true},
    .scene = withBar({{Role::back, {"solvetta_bg", 960, 570}}, {Role::freeBack, {"solvetta_freeSpin_bg", 960, 570}},
                      {Role::logo, {"solvetta_logo", 380, 84}, {290, 76}}, {Role::reels}, {Role::boxes}, {Role::lines},
                      {Role::frames}, {Role::minor}, {Role::major}},
                     {"btnMinus", "btnPlus", "bgLines", "bgBet", "BetnWin", "btnAutoplay", "btnSpin"}),
    .meters = {{Role::minor, {112, 76, 176, 45}}, {Role::major, {672, 76, 176, 45}}},
    .bar = usualBar,
    .gambleButton = {"btnGamble", 143, 76},
    .stopButton = {"btnStop", 182, 76},
    .payLineY = 136,
    .steps = gatheringSteps,
    .moreAssets = assetsOf(solvetta::bonusGame),
};

}  // namespace slots

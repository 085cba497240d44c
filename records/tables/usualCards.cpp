// Baccarat and dragon tiger. Most tables of the same game differ only in the contents of their packs.
#include "records/tables/usualCards.h"

#include "records/skins/styles.h"

namespace tables {

namespace {

// ---- Common parts of both games

BarSpec barWith(Name grey, Name green) {
    // "clear" and "next" lie on the same spot, so they share one box and can't drift apart. The
    // slice is shared as well, by both pictures of the "auto" button.
    constexpr Area slice{10, 10, 40, 40}, clearOrNext{631, 570, 125, 65};
    // The pictures of the "deal" button are parameters because the packs name them differently:
    // "grey btn" for baccarat, "grey_btn" for dragon tiger.
    return {
        .buttons = {{.act = ButtonAct::automatic, .label = "auto", .style = styles::VIOLET_BUTTON, .box = {493, 570, 130, 65},
                     .off = {"violetBg", Media::Default, {}, slice}, .on = {"litBg", Media::Default, {}, slice}},
                    {.act = ButtonAct::clear, .label = "clear", .style = styles::RED_BUTTON, .box = clearOrNext},
                    {.act = ButtonAct::next, .label = "next", .style = styles::DEAL_BUTTON, .box = clearOrNext},
                    {.act = ButtonAct::commit, .label = "deal", .style = styles::DEAL_BUTTON, .box = {764, 568, 190, 70},
                     .off = {grey, Media::Game, {190, 70}}, .on = {green, Media::Game, {190, 70}}}},
        .chip = {413, 565},
        .total = {{6, 571, 200, 65}, "totalbets"}, .win = {{212, 571, 192, 65}, "win"},
        .ground = {cardBar, {0, 565}},
        .tray = {.rise = 110, .lastPitch = 70, .style = styles::CHIP_BUTTON2},
        .oddChip = "chip_green",
        .inlay = {{"bar_inlay", Media::Game, {960, 72}}, {0, 568}}};
}

// The two games differ only in the sounds here. The stake stands 52.5 below the chips, level with
// the amount of the win in `winBeside`, so change both together.
ChipStyle chipsWith(ChipSounds sounds) {
    return {.size = 70, .pitch = 10, .flight = 2, .offTable = {440, -100}, .winBox = {250, 640}, .holdTakesBack = false,
            .stake = {0, 52.5}, .flightIn = 1, .roomForWin = -40, .stakeOnEach = true, .amountColour = 0xffea00,
            .sounds = sounds};
}

constexpr AreaStyle winBeside{.win = {50, 0}, .winAmount = {0, 52.5}};

// Both lists hold the same nine layers; only `show` moves, from behind the tray to before the
// areas. A new layer has to be entered in both.
Layers layers() {
    using enum Layer;
    return {.atRest = {marks, areas, stake, tray, show, bar, history, extraButtons, header},
            .paying = {marks, show, areas, stake, tray, bar, history, extraButtons, header}};
}

// The order matters: the chips are raised before the winners show and lowered after the win is
// counted, and the game is reset last. Steps without a kind belong to every round, and their waits
// make 0.2 + 1.7 + 1.2 = 3.1 seconds. A paid round adds 2 + 1 + 0.2 and so waits 6.3.
std::vector<Step> settlementWith(Name youWin, Name applause) {
    using enum StepAct;
    // Each step: its act, the seconds to wait after it, the kinds of rounds that have the step, and a sound.
    return {{raiseChips},
            {showWinners, 0.2},
            {play, 0, won, youWin},
            {sound, 0, won, applause},
            {addRefundChips},
            {addWinChips, 2, paid},
            {collectChips},
            {removeLostChips, 1.7},
            {resetTable},
            {showWin},
            {pause, 1, paid},
            {countWin, 0.2, paid},
            {lowerChips},
            {updateHistory},
            {removeCards, 1.2},
            {resetGame}};
}

// ---- Baccarat

AreaRow baccaratArea(std::string id, Name key, Name litKey, Area box, Spot chips) {
    // Both pictures fill the box, so they need no offset. The place of the chips is given on the
    // table but kept relative to the box: for "player" 93.5 - 14 = 79.5 and 403 - 332 = 71.
    // Whoever moves a box has to move its chips along with it.
    const int width = int(box.width), height = int(box.height);
    return {.ids = {std::move(id)}, .box = box, .style = winBeside, .anchor = Spot{chips.x - box.x, chips.y - box.y},
            .light = {{litKey, width, height}}, .ground = {{key, width, height}}};
}

// The sides mirror each other about the middle at 480: the places of the player's and the banker's
// cards add up to 960, as in 170 + 790, 320 + 640 and, for the third card, 400 + 560.
// `roomForThird` has opposite signs for the same reason. A card moved on one side needs the
// opposite move on the other.
const CardSpec baccaratCards{
    .game = CardSpec::baccarat,
    .sides = {{{.id = "player", .first = {{{170, 220}, {260, 320}}, {{320, 220}, {700, 320}}}, .third = {{400, 220}},
                .roomForThird = -70},
               {.id = "banker", .first = {{{790, 220}, {700, 320}}, {{640, 220}, {260, 320}}}, .third = {{560, 220}},
                .roomForThird = 70, .afterThird = 1}}},
    .winners = {{"player", "baccarat_player_win", {}, {480, 178}}, {"banker", "baccarat_banker_win", {}, {480, 178}},
                {"tie", "baccarat_tie_win", {}, {480, 178}}},
    .moveSound = "baccarat_move_card", .flipSound = "baccarat_card_flip1",
    .emblems = {{pictureOf({"table_icon", 170, 130}), {395, 194}}},
    .showsPoints = true, .showsShoe = true,
    .onlookers = {{{pictureOf({"dealer", 220, 160}), {370, 70}}}}};

// Each colour serves two counters, that of the side and that of its pair, so they always match.
constexpr std::uint32_t bankerRed = 0xa70808, playerBlue = 0x083ca7;

// Window and columns belong together: 158 / 5 and 733 / 23 both give a little under 32 for each
// column, just enough for the pictures of 30. More columns need a wider window or smaller
// pictures.
const RoadSpec baccarat_history{
    .board = {"Board", 960, 254}, .list = "last_match", .rows = 6,
    .beads = {.window = {46, 0, 158, 200}, .columns = 5}, .big = {.window = {214, 0, 733, 200}, .columns = 23},
    .winners = {{"player", {"Blue", 30, 30}, {"Blue_circle", 30, 30}, "P"},
                {"banker", {"Red", 30, 30}, {"Red_circle", 30, 30}, "B"},
                {"tie", {"Green", 30, 30}, {}, "T"}},
    .pairs = {{.name = "player_pair", .bead = {"blue-mini", 11, 11}, .by = {19, 18}}, {"banker_pair", {"red-mini", 11, 11}}},
    .counters = {{.label = "B", .field = "B", .outcome = "banker", .colour = bankerRed, .number = 42},
                 {.label = "P", .field = "P", .outcome = "player", .colour = playerBlue, .number = 42},
                 {.label = "T", .field = "T", .outcome = "tie", .colour = 0x079111, .number = 42},
                 {.label = "B.P", .field = "BP", .outcome = "banker_pair", .colour = bankerRed, .number = 75},
                 {.label = "P.P", .field = "PP", .outcome = "player_pair", .colour = playerBlue, .number = 75},
                 {.label = "Total", .field = "Total", .outcome = "", .colour = 0x000000, .number = 85}}};

// ---- Dragon tiger

const CardSpec dragonTigerCards{
    .game = CardSpec::dragonTiger,
    .sides = {{{.id = "dragon", .first = {{{200, 220}}}}, {.id = "tiger", .first = {{{760, 220}}}}}},
    .winners = {{"dragon", "dragon_win", {"dragon-win", 400, 210}, {360, 200}}, {"tiger", "tiger_win", {"tiger-win", 400, 210}, {600, 200}},
                {"tie", "tie_win", {"tie-win", 400, 210}, {480, 200}}},
    .moveSound = "move_card", .flipSound = "card_flip1",
    .ruleLine = {.key = "dragontigerrules", .at = {0, 505, 960, 70}, .size = fontSize(23), .side = Side::Centre, .outlined = true},
    .redeals = true,
    .onlookers = {{{pictureOf({"dragon", 210, 210}), {270, 100}}, "dragon"}, {{pictureOf({"tiger", 210, 210}), {480, 100}}, "tiger"}}};

// Seven rows here instead of six, in a window of 234 instead of 200, which keeps the rows about 33
// high. The columns stay just under 32 wide: 222 / 7 and 669 / 21. A tie has no circle, only its
// token.
const RoadSpec dragontiger_history{
    .board = {"board", 960, 248}, .list = "lastmatch", .rows = 7,
    .beads = {.window = {46, 0, 222, 234}, .columns = 7}, .big = {.window = {278, 0, 669, 234}, .columns = 21},
    .winners = {{"dragon", {"dragon-token", 30, 30}, {"Red_circle", 30, 30}},
                {"tiger", {"tiger-token", 30, 30}, {"Orange_circle", 30, 30}},
                {"tie", {"tie-token", 30, 30}}},
    .onFelt = true};

// With a single page there is nothing to turn, so `previous` and `next` are left empty and only
// the way back remains.
const GuideSpec dragontiger_guide{
    .pages = 1, .page = "guide#", .previous = {},
    .back = {{"normal-back", Media::Game, {182, 67}}, "active-back", {389, 565}}, .next = {},
    .sheet = {0, 70, 960, 580}};

}  // namespace

// Only the id varies from table to table; everything else is the same for all that are made here.
// The ids of the areas are also used by the cards and the history, where "player", "banker" and
// "tie" name the outcomes, so rename them in all three places.
TableSpec baccaratTable(Name id) {
    return {
        .id = id, .module = "casino", .init = "initbaccarat", .draw = "drawbaccarat",
        .background = {"baccarat_bg", 960, 570},
        // Each area lists its id, its plain and its lit picture, its box, and the place of its chips.
        .areas = {baccaratArea("player", "table_player", "table_player2", {14, 332, 228, 226}, {93.5, 403}),
                  baccaratArea("tie", "table_tie", "table_tie2", {252, 332, 456, 112}, {445, 344}),
                  baccaratArea("banker", "table_banker", "table_banker2", {718, 332, 228, 226}, {796.5, 403}),
                  baccaratArea("player_pair", "table_p-pair", "table_p-pair2", {252, 452, 224, 106}, {328.5, 460}),
                  baccaratArea("banker_pair", "table_b-pair", "table_b-pair2", {484, 452, 224, 106}, {561.5, 460})},
        .bar = barWith("grey btn", "green btn"),
        .chipSounds = {"baccarat_chip_call"},
        .guide = {.pages = 5},
        .show = baccaratCards,
        .history = baccarat_history,
        .settlement = settlementWith("baccarat_you_win", "baccarat_applause"),
        .count = {.percent = 10, .rounding = CountRule::roundsToNearest},
        .chipStyle = chipsWith({.lost = "baccarat_move_chip", .won = "baccarat_move_chip_long",
                                .collected = "baccarat_move_chip", .spread = 0}),
        .winMark = {.light = WinMark::blinking},
        .layers = layers(),
        .betSound = "baccarat_place_your_bets",
        .countsRefund = true};
}

// One row holds all three areas, since they differ only in their ids. Boxes of 285 at a pitch of
// 300 start at 37.5, 337.5 and 637.5 and leave gaps of 15; the last ends at 922.5, so both margins
// are 37.5. The label is 24 higher than the box and starts 12 above it, so it stands out equally
// at top and bottom.
TableSpec dragonTigerTable(Name id) {
    return {
        .id = id, .module = "casino", .init = "initdragontiger", .draw = "drawdragontiger",
        .background = {"dragontiger_bg", 960, 570},
        .areas = {{.ids = {"dragon", "tie", "tiger"}, .box = {37.5, 330, 285, 175}, .pitch = 300, .style = winBeside,
                   .anchor = Spot{107.5, 62}, .light = {{"frame_glow", 285, 175}}, .ground = {{"frame", 285, 175}},
                   .label = {{"#_bet", 285, 199}, {0, -12}}}},
        .bar = barWith("grey_btn", "green_btn"),
        .chipSounds = {"chip_call"},
        .guide = dragontiger_guide,
        .show = dragonTigerCards,
        .history = dragontiger_history,
        .settlement = settlementWith("you_win", "applause"),
        .count = {.percent = 10, .least = 0, .rounding = CountRule::roundsUp},
        .chipStyle = chipsWith({.lost = "move_chip", .won = "move_chip_long", .collected = "move_chip", .spread = 0}),
        .winMark = {.light = WinMark::blinking},
        .layers = layers(),
        .betSound = "place_your_bets",
        .countsRefund = true};
}

}  // namespace tables

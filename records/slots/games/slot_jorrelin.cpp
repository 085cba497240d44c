// Pirates at sunset. When three chests appear, a wall of planks comes down. A cannonball breaks the wall, and the
// mystery symbol appears in the hole.
#include "records/slots/games/slot_jorrelin.h"

#include "records/slots/usual.h"

#include <utility>

namespace slots {

namespace jorrelin {

// The slot's record and `assetsOf` both take this list, so a new symbol reaches both by one entry.
// The code W1 is also named by `.scatterCode` and by the reel's `.slowedBy`, so a new code for the
// chest must go into all three places.
const std::vector<Symbol> symbols = {
    {"W1", "icon_chest", "chest_", 10_fps, stays}, {"A", "icon_captain", "captain_", 12_fps},
    {"B", "icon_bird", "bird_", 12_fps}, {"C", "icon_ship", "ship_", 12_fps}, {"D", "icon_canon", "canon_", 12_fps},
    {"E", "icon_A", "A_"}, {"F", "icon_K", "K_"}, {"G", "icon_Q", "Q_"}, {"H", "icon_J", "J_"},
    {"I", "icon_10", "10_"}};

constexpr Name font = "slot_jorrelinpro_thaiFonts";

// Starts from the panel of `higherCard()` and changes places, pictures and colours. What is not
// set here keeps its value from there.
HigherPanelSpec gamble() {
    HigherPanelSpec t = higherCard();
    t.firstCard = {148, 203};
    // The cards are 148 wide, so a pitch of 167 leaves 19 between neighbours.
    t.pitch = 167;
    t.back = {"cardBack", Media::Game, {148, 210}};
    t.faces = {.size = {148, 210}};
    t.verdict = {.won = 0x330099, .lost = 0x330099, .rise = -17};
    // The two buttons mirror each other about the middle of a background 960 wide: this one runs
    // from 210 to 410, the other from 550 to 750.
    t.take = panelButton("btn_collect", "btn_collect_clicked", {210, 470, 200, 70});
    t.againButton = panelButton("btn_double", "btn_double_clicked", {550, 470, 200, 70});
    t.ornaments = {{{"barrelStar_", Media::Game, 3_fps, {880, 22}}, {40, 28}},
                   {{"logoStar_", Media::Game, 3_fps, {240, 40}}, {360, 50}}};
    // The bank and the doubled amount stand in mirrored columns, 180 to 440 and 520 to 780. Each
    // caption at 378 has a bar under it at 410, over which the loop below places an amount.
    t.labels.signs = {panelSign(Sign::dealer, "txt_dealer", {83, 66, 130, 28}), panelSign(Sign::box, "showBar", {204, 322, 551, 37}),
                      panelSign(Sign::bank, "txt_bank", {180, 378, 260, 28}), panelSign(Sign::box, "longbar", {180, 410, 260, 37}),
                      panelSign(Sign::twice, "txt_doubleTo", {520, 378, 260, 28}), panelSign(Sign::box, "longbar", {520, 410, 260, 37})};
    // This sign and the one for `afterWin` share one place within the `showBar` box, which runs
    // from 204 to 755. They can do so because one belongs before the pick and the other after a
    // win.
    t.beforePick = {{panelSign(Sign::pick, "txt_pickcard", {220, 322, 520, 37})}};
    t.afterWin = {{panelSign(Sign::choose, "txt_choose_double", {220, 322, 520, 37})}};
    // `std::exchange` hands out the old x and stores 550, so the first amount stands at 210 and
    // the next at 550, the same x as the buttons below them. A third amount would also land on
    // 550. The areas are 50 high from 403, so their middle, 428, is about that of the bars, which
    // are 37 high from 410.
    for (double x = 210; PanelAmount& amount : t.amounts) {
        amount.text.at = {std::exchange(x, 550), 403, 200, 50};
        amount.text.colour = 0xebebeb;
    }
    return t;
}

}  // namespace jorrelin

// The reel is kept apart from the screen because the mystery reads its background and the assets
// need its cell. It must stay above both, so that it is initialised before they read it. The
// backgrounds are 402 high, three cells of 134, so a new cell height changes them too.
const ReelSpec slot_jorrelin_reel{
    .at = {107, 141}, .pitch = {152, 134}, .cell = {140, 134}, .back = {"slotImg", 140, 402}, .freeBack = {"slotImgFreespin", 140, 402},
    .slowedBy = {"W1"}, .slowSound = "slot_jorrelin_scatterLoop"};

// The times depend on each other. The board falls by 140 in half a second and rests at y 140,
// where `boardShot` replaces it at 4. The text about the games starts at 0.5, and its wait of 1
// and move of 2 end at 3.5, when the ball starts. The ball goes from (500, 110) to (428, 314) and
// shrinks to 150 * 0.7 = 105. Measured from that corner, its middle reaches about (480, 367), the
// middle of the scrolling cell. The break ends at 4.5, when the scrolling and the last text begin.
const MysterySpec jorrelin::mystery{
    .parts = {{.art = {"board", 772, 424}, .place = {94, 0, 772, 424}, .until = 4, .sound = "slot_jorrelin_boardFallDown",
               .seconds = 0.5, .by = {0, 140}},
              {.art = {"boardShot", 772, 424}, .place = {94, 140, 772, 424}, .from = 4},
              {.art = {"break_", 386, 212}, .place = {94, 140, 772, 424}, .from = 4, .until = 4.5, .rate = 5},
              {.art = {"ballShot", 150, 150}, .place = {500, 110, 150, 150}, .from = 3.5, .until = 4, .sound = "slot_jorrelin_ballShot",
               .seconds = 0.5, .by = {-72, 204}, .scale = 0.7},
              {.art = {"txt_10FreeGames", 520, 76}, .place = {220, 282, 520, 76}, .from = 0.5, .waits = 1, .seconds = 2, .by = {0, -130}},
              {.art = {"txt_winsymbols", 460, 56}, .place = {250, 472, 460, 56}, .from = 4.5}},
    .scroll = {.from = 4.5, .at = {410, 300}, .cell = {140, 134}, .rows = 3, .back = slot_jorrelin_reel.back, .behind = true,
               .loopSound = "slot_jorrelin_iconLoop", .restSound = "slot_jorrelin_mysScatterLoopComplete"},
    .pays = {"mysScatter_", 300, 55},
    .paysAt = {320, 5},
    .lineSound = "slot_jorrelin_win0"};

// The win sounds go from narrow conditions to wide ones: a row of five captains fits the entries
// for five, for four and for the captain, and the last entry has no condition at all. Keep that
// order when adding a sound. `.y` needs one height for each of the 20 lines, in the order of the
// lines.
extern const SlotSpec slot_jorrelinScreen{
    .id = "slot_jorrelin",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .symbols = jorrelin::symbols,
    .scatterCode = "W1",
    .payback = {.payoutPercent = 102},
    .lines = {.count = 20, .picture = "line_#", .left = 95, .right = 865,
              .y = {361, 198, 484, 158, 213, 245, 348, 240, 237, 215, 208, 200, 390, 158, 345, 196, 390, 198, 178, 238},
              .box = "no#_", .boxSize = {56, 36}, .boxX = {38, 868}, .boxY = 140, .boxPitch = 41, .boxes = boxesOf20,
              .frames = {.between = 2}},
    .reel = slot_jorrelin_reel,
    .winFrame = {.line = "frame#_", .hues = 10},
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_jorrelin_scatterTrigger",
                   .also = "slot_jorrelin_scatterBonus", .then = "slot_jorrelin_scatterBonus2"},
                  {.fact = Fact::row, .least = 5, .sound = "slot_jorrelin_win5"},
                  {.fact = Fact::row, .least = 4, .sound = "slot_jorrelin_win4"},
                  {.fact = Fact::row, .symbols = {"A"}, .least = 3, .sound = "slot_jorrelin_captain"},
                  {.fact = Fact::row, .symbols = {"B"}, .least = 3, .sound = "slot_jorrelin_bird"},
                  {.fact = Fact::row, .symbols = {"C"}, .least = 3, .sound = "slot_jorrelin_ship"},
                  {.fact = Fact::row, .symbols = {"D"}, .least = 3, .sound = "slot_jorrelin_canon"},
                  {.fact = Fact::row, .symbols = {"E", "F"}, .least = 3, .sound = "slot_jorrelin_win3"},
                  {.sound = "slot_jorrelin_win0"}},
    .cues = {{Event::click, "slot_jorrelin_btnClick"}, {Event::lineUp, "slot_jorrelin_btnClick"}, {Event::lineDown, "slot_jorrelin_btnClick"},
             spinOf(Event::spin, "slot_jorrelin_startSpin", "slot_jorrelin_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::effects},
             {Event::guideClosed, "", Stop::music},
             {Event::lineOver, "slot_jorrelin_win0"},
             {Event::nextWin, "slot_jorrelin_winline"},
             {Event::count, "slot_jorrelin_moneyloop", Stop::effects, forever},
             {Event::takenCount, "slot_jorrelin_moneyloop", Stop::effects},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::intro, "", Stop::effects},
             spinOf(Event::freeSpin, "slot_jorrelin_startSpin", "slot_jorrelin_spinning", Stop::everything),
             {Event::freeOver, "", Stop::music},
             musicOf(Event::doubleUpOpened, "slot_jorrelin_gambleBgmusic"),
             {Event::guessWon, "slot_jorrelin_gambleWin"},
             {Event::guessLost, "slot_jorrelin_gambleLose"},
             {Event::take, "", Stop::music},
             {Event::doubleUpLost, "", Stop::everything}},
    .free = {.award = mysteryGames,
             .bar = {.picture = {"freeGameBar", 960, 70},
                     .games = {.at = {105, 8, 120, 50}, .size = {40}, .side = Side::Centre, .font = jorrelin::font},
                     .win = {.at = {715, 8, 175, 50}, .size = {40}, .side = Side::Centre, .font = jorrelin::font},
                     .comesFrom = -67, .leavesTo = -67},
             .moreAtOnce = false},
    .total = copyWith(totalWin(jorrelin::font, "bonusResult"), [](auto& box) { box.button = {"btn_continue", 182, 76, "_clicked"}; box.buttonAt = {229, 322}; box.total.size = {70}; }),
    .doubleUp = {.panel = jorrelin::gamble(), .background = {"slot_jorrelin_gambleBg", 960, 570}},
    .guide = {.page = "slot_jorrelin_guide0#", .pages = 3, .music = "slot_jorrelin_gameGuide_bgmusic"},
    .scene = {{Role::back, {"slot_jorrelin_bg", 960, 570}}, {Role::freeBack, {"slot_jorrelin_freeGame_bg", 960, 570}},
              {Role::reels}, {Role::lines}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor}, {Role::frames},
              {Role::logo, {"slot_jorrelin_logo", 420, 36}, {270, 121}},
              {Role::lineMinus, {"btn_minus", 50, 76, "_clicked"}, {5, 560}}, {Role::lineCount, {"table_line", 104, 76}, {55, 560}},
              {Role::linePlus, {"btn_add", 50, 76, "_clicked"}, {159, 560}}, {Role::betMinus, {"btn_minus", 50, 76, "_clicked"}, {216, 560}},
              {Role::bet, {"table_linebet", 104, 76}, {267, 560}}, {Role::betPlus, {"btn_add", 50, 76, "_clicked"}, {371, 560}},
              {Role::win, {"betswin_table", 190, 76}, {427, 560}}, {Role::automatic, {"btn_autostart", 143, 76, "_clicked"}, {623, 560}},
              {Role::spin, {"btn_spin", 182, 76, "_clicked"}, {772, 560}}},
    .meters = {{Role::grand, {330, 70, 300, 50}},
               {Role::major, {645, 73, 166, 45}},
               {Role::minor, {145, 73, 166, 45}}},
    .bar = barWithDigits({5, 560}, 30, 25, 30),
    .gambleButton = {"btn_gamble", 143, 76, "_clicked"},
    .stopButton = {"btn_stop", 182, 76, "_clicked"},
    .payLineY = 125,
    .steps = stepsWithoutBonus,
    .moreAssets = copyWith(assetsOf(jorrelin::mystery, jorrelin::symbols, slot_jorrelin_reel.cell), [](auto& assets) {
        // `assetsOf` is given the mystery, the symbols and the cell, none of which names these
        // stars, so their clip is added by hand.
        assets.push_back({Asset::clip, std::string(jorrelin::barrelStar.prefix), jorrelin::barrelStar.size});
    }),
};

}  // namespace slots

// Pearl divers in Quillomar's bay. When one symbol fills seven cells, these cells stand still while the others turn
// again.
#include "records/slots/games/slot_quillomar2.h"

namespace slots {

// The running light on shells on the sea floor.
const RunningLightSpec quillomar2::runningLight{
    .back = {"slot_quillomar2_bonusBg", 960, 570},
    // Clockwise from the top: a symbol, and its payout as a multiple of the whole bet.
    .ring = {{"W1", 30}, {"H", 2}, {"E", 5}, {"G", 3}, {"D", 8}, {"H", 2}, {"C", 10}, {"G", 3}, {"B", 12},
             {"H", 2}, {"F", 5}, {"G", 3}, {"B", 15}, {"H", 2}, {"D", 8}, {"F", 3}, {"A", 20}, {"H", 2}},
    .lamp = {"pearlLight_", Media::Game, 10_fps, {130, 130}},
    .won = {.at = {330, 366, 300, 70}, .size = {56}, .side = Side::Centre, .font = "slot_quillomar2Txt"},
    .run = {"pearlLeft", 40, 40}, .runsAt = {480, 138},
    .begins = 4.2,
    .turnSound = "slot_quillomar2_bonus_turns", .restSound = "slot_quillomar2_bonus_rests"};

// Places are counted from the corner of the frame, which is 640 wide. Both parts are centred in
// it: the button begins at (640 - 220) / 2 = 210 and the total at (640 - 500) / 2 = 70. A new
// width for any of them needs a new left edge. The screen's list of assets reads this object, so
// it must be defined above the screen.
const TotalWinSpec quillomar2::bonusWinDisplay{
    .frame = {"slot_quillomar2_bonusWinDisplay", 640, 330},
    .button = {"btn_collect", 220, 74},
    .buttonAt = {210, 232},
    .total = {.at = {70, 100, 500, 90}, .size = {80}, .side = Side::Centre, .font = "slot_quillomar2Txt"},
    .stays = 1};

// Builds the panel on which the player guesses left or right. Small helpers turn a few numbers
// into buttons, captions and pictures, and the finished panel is stored in the screen's doubleUp.
static GuessPanelSpec clams() {
    // Here x is the middle of the button, which is 190 wide: 305 gives a button from 210 to 400,
    // and 655 one from 560 to 750.
    const auto choice = [](Name side, Name picture, double x, Name past) {
        return GuessPanelSpec::Choice{.response = side, .factor = 2,
                                      .button = panelButton(picture, "", {x - 95, 296, 190, 110}), .past = past};
    };
    const auto figures = [](double x) { return Caption{.at = {x, 473, 206, 50}, .size = {40}, .side = Side::Centre, .font = "chineseFont"}; };
    // One area supplies both the size of the picture and its corner, so the two cannot disagree.
    const auto picture = [](Name key, Area at) { return Sign{Sign::total, {{key, Media::Game, {at.width, at.height}}, {at.x, at.y}}}; };
    GuessPanelSpec t;
    t.choices = {choice("L", "gamble_Lx2", 305, "gamble_L"), choice("R", "gamble_Rx2", 655, "gamble_R")};
    t.take = panelButton("gamble_take_normal", "gamble_take_down", {738, 442, 196, 100});
    t.click = "slot_quillomar2_click";
    t.clickFrom = Media::Game;
    // Pictures 60 wide at a pitch of 64 leave gaps of 4. The tenth begins at 164 + 9 * 64 = 740
    // and ends at 800.
    t.history = {.pictures = {.size = {60, 60}}, .first = {164, 24, 60, 60}, .pitch = 64, .length = 10};
    t.amounts = {{.text = figures(92), .staked = true}, {.text = figures(328), .counted = true}};
    t.labels.signs = {picture("gamble_above_banner", {101, 0, 758, 104}), picture("gamble_below_banner", {0, 412, 960, 158})};
    return t;
}

// Begins with the assets of the running light and adds those of the fever, the bonus and the
// clams. It reads runningLight and bonusWinDisplay, so it may be called only after both have been
// initialised.
static std::vector<Asset> seaAssets() {
    using namespace quillomar2;
    AssetList assets{assetsOf(quillomar2::runningLight)};
    const auto clip = [&](const ClipArt& art) { assets.add(Asset::clip, art.prefix, art.size); };
    for (const ClipArt& art : {sharkShakes, sharkSwims, sharkMoves, feverShine, clam}) clip(art);
    // The prefix holds a # for the number of cells, so each count from 1 to 15 has a clip of its
    // own and must be listed separately.
    for (int cell = 1; cell <= 15; ++cell) assets.add(Asset::clip, numbered(feverNumber.prefix, cell), feverNumber.size);
    for (const Art& art : {feverLogo, bonusLogo, bubbles, pearl, shine, bonusWinDisplay.frame}) assets.add(art);
    assets.addButton(bonusWinDisplay.button);
    for (const Name sound : {music, feverStart, feverReady, feverHeld, feverMusic, lastSpinMusic, feverWin, bonusStart, bonusWin, chooseSound, rightSound, wrongSound})
        assets.add(Asset::sound, sound);
    return assets.list;
}

extern const SlotSpec slot_quillomar2Screen = copyWith(cellSlot("slot_quillomar2"), [](SlotSpec& s) {
    using namespace quillomar2;
    // Three groups of three boxes. Within a group the tops are 38 apart, which leaves 2 between
    // boxes 36 high; each group begins 144 below the one before.
    const std::vector<int> tops{148, 186, 224, 292, 330, 368, 436, 474, 512};
    const auto figures = [](Area at, int size, std::uint32_t colour = 0x90d508, Side side = Side::Centre) {
        return Caption{.at = at, .size = {size}, .colour = colour, .side = side, .font = "chineseFont"};
    };
    s.symbols = {{"S1", "lamps", "lamps_", 10_fps}, {"W1", "goldPearl", "goldPearl_", 10_fps},
                 {"A", "manta", "manta_", 10_fps}, {"B", "diver", "diver_", 10_fps}, {"C", "clam", "clam_", 10_fps},
                 {"D", "moray", "moray_", 10_fps}, {"E", "urchin", "urchin_", 10_fps},
                 {"F", "sponge", "sponge_", 10_fps}, {"G", "netBag", "netBag_", 10_fps},
                 {"H", "oldCoin", "oldCoin_", 10_fps}};
    s.payback = {.payoutPercent = 45, .added = 10};
    s.lines.left = 62;
    s.lines.right = 898;
    s.lines.wide = true;
    s.lines.y = {170, 168, 173, 168, 173, 170, 171, 169, 166};
    s.lines.box = "num_#_";
    s.lines.boxSize = {80, 36};
    s.lines.boxX = {-12, 892};
    s.lines.boxes = {{4, 2, 6, 8, 1, 9, 7, 3, 5}, {4, 2, 7, 9, 1, 8, 6, 3, 5}};
    s.lines.boxTops = {tops, tops};
    s.lines.frames.beside = 1;
    s.reel = {.at = {75, 144}, .pitch = {168.5, 139}, .cell = {134, 136}, .step = 0.2, .resultAfter = 0,
              .spin = {"animation_roll_", Media::Game, 12_fps, {134, 136}}};
    s.winFrame.plate = plate;
    s.winSounds = {{.fact = Fact::won, .symbols = {"A"}, .sound = "slot_quillomar2_A"},
                   {.fact = Fact::won, .symbols = {wild}, .sound = "slot_quillomar2_W1"}};
    // After a double-up is taken or lost, two cues answer the same event: the first stops the
    // music and the second starts the game's own. In the opposite order the new music would be
    // silenced at once.
    s.cues = {{Event::click, "slot_quillomar2_click"},
              spinOf(Event::spin, "slot_quillomar2_spinning", "slot_quillomar2_spinning", Stop::everything),
              {Event::spinPressed, "slot_quillomar2_spin"},
              {Event::drawFailed, "", Stop::effects},
              {Event::lineLit, "slot_quillomar2_line"},
              commonCount(Stop::effects),
              {Event::counted, "", Stop::effects},
              {Event::freeSpin, "", Stop::effects},
              {Event::doubleUp, "", Stop::effects},
              musicOf(Event::doubleUpOpened, "slot_quillomar2_gamble_bgm", Stop::music),
              {Event::taken, "", Stop::music},
              musicOf(Event::taken, music),
              {Event::doubleUpLost, "", Stop::music},
              musicOf(Event::doubleUpLost, music)};
    s.counts.collect = Collect::beforeBonus;
    // The parts share the middle of the screen, 480: the figures run from 280 to 680, and the
    // heading, 560 wide, begins at 200.
    s.total = {.frame = {"", 960, 570},
               .total = {.at = {280, 230, 400, 130}, .size = {90}, .side = Side::Centre, .font = "slot_quillomar2Txt"},
               .seconds = 5,
               .titles = {{{"total_plate", 400, 116}, {480, 295}}},
               .heading = youWin,
               .headingAt = youWinAt};
    s.guide = {.page = "slot_quillomar2_guide#", .pages = 4};
    // The pieces of the bar stand side by side, so widening one means moving its neighbours. The
    // minus button ends at 166 + 56 = 222, where the bet begins, and the plus button ends at 356 +
    // 56 = 412, where the win begins.
    s.scene = {{Role::back, {"slot_quillomar2_bg", 960, 570}}, {Role::freeBack, {"slot_quillomar2_feverBg", 960, 570}},
               {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes}, {Role::logo, {"title", 600, 76}, {180, 70}},
               {Role::lineCount, {"betLineBg", 132, 80}, {28, 556}}, {Role::betMinus, {"betMinus_normal", 56, 72}, {166, 566}},
               {Role::bet, {"betBg", 132, 76}, {222, 564}}, {Role::betPlus, {"betPlus_normal", 56, 72}, {356, 566}},
               {Role::win, {"betWinBg", 240, 82}, {412, 559}}, {Role::automatic, {"auto_normal", 140, 81}, {660, 558}}, {Role::spin, {"spin_normal", 134, 81}, {801, 558}}};
    s.bar = {.lines = figures({38, 46, 66, 30}, 30), .bet = figures({24, 38, 88, 30}, 30), .total = figures({68, 12, 126, 30}, 24, 0x90d508, Side::Right),
             .win = figures({68, 37, 126, 50}, 30, 0xffea00, Side::Right)};
    // This button has the size of the automatic button in the scene, and the stop button below has
    // that of the spin button.
    s.gambleButton = {"double_normal", 140, 81};
    s.stopButton = {"stop_normal", 134, 81};
    s.doubleUp = {.panel = clams(), .background = {"slot_quillomar2_gambleBg", 960, 570}, .locksBack = true};
    s.moreAssets = seaAssets();
});

}  // namespace slots

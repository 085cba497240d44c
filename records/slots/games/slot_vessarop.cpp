// A fruit stand lit by bulbs. The player cuts two fruits open, which decide the number of free games and their
// multiplier.
#include "records/slots/games/slot_vessarop.h"

#include "records/slots/usual.h"

namespace slots {

// Describes the game as constant data, including the stage where fruits are cut. The specs for
// reels, win frame, double-up and bonus stage come first, because the screen copies the first
// three and reads bonusGame through assetsOf while it is being initialised. Moving the stage below
// the screen would have its assets read before it is filled. Three scatters lead through the intro
// to the bonus, an order that introBeforeBonus sets.
const ReelSpec slot_vessarop_reel{
    .at = {126, 152}, .pitch = {143, 132}, .cell = {132, 132},
    .scatterSound = "slot_vessarop_scatter#", .landSound = "slot_vessarop_StopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}, .slowSound = "slot_vessarop_scatterLoop"};

// The # in the key is there for the hue, of which there are ten, so each needs its own set of
// pictures.
const FrameSpec slot_vessarop_winFrame{.line = "frame#_", .hues = 10, .lineRate = 12};

// Only panel and background are set; the count keeps its defaults, unlike a double-up that limits
// it with its own numbers.
const DoubleUpSpec slot_vessarop_gamble{
    .panel = colourOnly(), .background = {"slot_vessarop_gambleBg", 960, 570}};

// Both rows are centred on 480: the upper fruits are 220 apart and the lower ones 260. The lists
// hold five values for games and three for the multiplier, eight for six covers, so they aren't
// one value per fruit. The games start from 7, the same number as free.award in the screen; change
// both together.
const RevealSpec vessarop::bonusGame = usualStage(
    "slot_vessaropNumTxt", 2,
    coversAt({180, 172}, {{260, 226}, {480, 226}, {700, 226}, {220, 432}, {480, 432}, {740, 432}}, 6),
    {{.kind = winsGames, .values = {2, 3, 3, 5, 8}, .from = 7}, {.kind = winsTimes, .values = {1, 1, 2}, .from = 2}});

// The number boxes touch the lines: 76 + 38 = 114 is left, and 842 is right. The spin cue
// continues with a spinning sound, so drawFailed has two cues, one that stops music and one that
// stops loops; without the second, a failed draw could leave that sound running. The money loop
// repeats forever until counted stops the effects. In winSounds the entry for three scatters
// precedes that for two, which three would satisfy as well. The box for the total is moved to the
// height of the intro, 320.
extern const SlotSpec slot_vessaropScreen{
    .id = "slot_vessarop",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .symbols = {{"S1", "icon_scatter", "scatter_", 12_fps, stays}, {"W1", "icon_wild", "wild_", 12_fps, stays},
                {"A", "icon_banana", "banana_", 12_fps}, {"B", "icon_watermeleon", "watermeleon_", 12_fps},
                {"C", "icon_sead", "sead_", 12_fps}, {"D", "icon_kiwi", "kiwi_", 12_fps},
                {"E", "icon_grape", "grape_", 12_fps}, {"F", "icon_A", "A_"}, {"G", "icon_K", "K_"},
                {"H", "icon_Q", "Q_"}, {"I", "icon_J", "J_"}, {"J", "icon_10", "10_"}, {"K", "icon_9", "9_"}},
    .payback = {.payoutPercent = 122},
    .lines = {.count = 25, .picture = "line_#", .left = 114, .right = 842, .wide = true,
              .box = "no#_", .boxSize = {38, 30}, .boxX = {76, 842}, .boxY = 152, .boxPitch = 30.5, .boxes = boxesOf25},
    .reel = slot_vessarop_reel,
    .winFrame = slot_vessarop_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_vessarop_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_vessarop_wildWin"},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_vessarop_scatterWin"},
                  {.sound = "slot_vessarop_winLine"}},
    .cues = {{Event::click, "slot_vessarop_click"},
             {Event::lineUp, "slot_vessarop_lineSound_#"},
             {Event::lineDown, "slot_vessarop_lineSound_#"},
             {.event = Event::spin, .sound = "slot_vessarop_StartSpin", .stop = Stop::everything, .then = "slot_vessarop_spinning"},
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::music},
             {Event::drawFailed, "", Stop::loops},
             {Event::lineOver, "slot_vessarop_win0"},
             {Event::count, "slot_vessarop_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::intro, "slot_vessarop_bonusTxtAppear"},
             {Event::bonus, "", Stop::effects},
             musicOf(Event::freeMusic, "slot_vessarop_freegame_bgMusic"),
             {Event::freeSpin, "slot_vessarop_StartSpin", Stop::effects},
             {Event::totalCounted, "slot_vessarop_freegame_winLoopComplete", Stop::everything},
             {Event::doubleUpLost, "", Stop::music}},
    .free = {.award = 7, .bar = freeBarWithMultiplier("slot_vessaropNumTxt"),
             .intro = "bonusReveal_", .introRate = 5, .introSize = {700, 320}, .introAt = {480, 320}},
    .total = copyWith(totalWin("slot_vessaropNumTxt", "resultBox"), [](auto& box) { box.middle.y = 320; }),
    .doubleUp = slot_vessarop_gamble,
    .guide = {.page = "slot_vessarop_guide0#", .pages = 4},
    .scene = withBar({{Role::back, {"slot_vessarop_bg", 960, 570}}, {Role::freeBack, {"slot_vessarop_freegameBg", 960, 570}},
                      {Role::reels}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor}, {Role::frames}, {Role::lines},
                      {Role::logo, {"slot_vessarop_gamelogo", 480, 42}, {240, 118}}},
                     {"btn_minus", "btn_plus", "linesBox", "linebet", "scoreBox", "btn_auto", "btn_spin"}),
    .meters = {{Role::grand, {394, 74, 236, 48}, {"random_jackpot", 300, 50}, {330, 73}},
               {Role::major, {156, 78, 160, 40}, {"major_jackpot", 224, 44}, {96, 76}},
               {Role::minor, {704, 78, 160, 40}, {"minor_jackpot", 224, 44}, {644, 76}}},
    .bar = usualBar,
    .gambleButton = {"btn_gamble", 143, 76},
    .stopButton = {"btn_stop", 182, 76},
    .payLineY = 130,
    .steps = introBeforeBonus,
    .controls = {.autoShines = false},
    .moreAssets = assetsOf(vessarop::bonusGame),
};

}  // namespace slots

// Green hills after rain. The player picks two of five pots, which decide the number of free games and their
// multiplier.
#include "records/slots/games/slot_lantrevis.h"

#include "records/slots/usual.h"

namespace slots {

// Puts every number of this game into one numeral font, so the callers give only place, size and
// side. The default side, Left, suits short numbers in a fixed spot; amounts that can grow pass
// Side::Centre and stay in the middle of their area.
constexpr Caption lantrevisFigures(Area at, int size, Side side = Side::Left) {
    return {.at = at, .size = {size}, .side = side, .font = "slot_lantrevis_numTxt"};
}

// Five reels of 140 at a pitch of 147 span 116 to 116 + 4 * 147 + 140 = 844, which leaves 116 on
// either side of the 960 wide scene. The vertical pitch equals the cell height, so the cells of a
// reel touch. A change of pitch or cell also affects the line boxes in the screen's spec, which
// are laid out to the same height.
const ReelSpec slot_lantrevis_reel{
    .at = {116, 152}, .pitch = {147, 135}, .cell = {140, 135},
    .scatterSound = "slot_lantrevis_scatter#", .landSound = "slot_lantrevis_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}};

// Both effects are switched off explicitly, because leaving a field out would give it the default
// of FrameSpec instead.
const FrameSpec slot_lantrevis_winFrame{.line = "frame#_", .outlined = false, .lit = false};

// The areas of the captions lie within the picture of 960 by 70, so a new picture needs new areas.
// The multiplier is shown as a bare number here, whereas the tally of the bonus game puts an "x"
// before it.
const FreeBar slot_lantrevis_freeGameBar{
    .picture = {"bgFreeGames", 960, 70},
    .games = lantrevisFigures({190, 10, 56, 40}, 24), .multiplier = lantrevisFigures({460, 10, 56, 40}, 24),
    .win = lantrevisFigures({680, 12, 170, 36}, 24, Side::Centre), .times = "#", .comesFrom = -101, .leavesTo = -67};

// The background has the size of the whole scene, 960 by 570, and so replaces the view of the
// reels completely.
const DoubleUpSpec slot_lantrevis_gamble{
    .panel = colourOrSuit(), .background = {"slot_lantrevis_gambleBg", 960, 570}};

// Must stay above the screen's spec, which reads it for `.moreAssets`: objects in one source file
// are initialised in the order of their definitions. The covers begin with the front row, in
// agreement with `frontPots` = 3, and end with the two pots at the back. Those measure 188 by 172
// against 235 by 215, a ratio of 0.8, hence their `prizeScale`. The bare `{}` fills the field
// between `look` and `prizeAt`. The area of `.number` is centred on its origin, as -60 + 120 / 2 =
// 0. The button is centred on the panel: 140 + 200 / 2 = 240, half of 480.
const RevealSpec lantrevis::bonusGame{
    .back = {"slot_lantrevis_bonus_bg", 960, 570},
    .picks = 2,
    .covers = {{{62, 332, 235, 215}, "animation_pot_", {}, {0, 20}}, {{362, 342, 235, 215}, "animation_pot_", {}, {0, 20}},
               {{662, 332, 235, 215}, "animation_pot_", {}, {0, 20}},
               {.at = {238, 160, 188, 172}, .look = "animation_pot_", .prizeAt = {0, 10}, .prizeScale = 0.8},
               {.at = {534, 160, 188, 172}, .look = "animation_pot_", .prizeAt = {0, 10}, .prizeScale = 0.8}},
    .hints = {{.art = {"bonus_tips_1", 500, 90}, .at = {230, 72}, .seconds = 1},
              {.art = {"bonus_tips_2", 500, 90}, .at = {230, 72}, .seconds = 1}},
    .prizes = {{.kind = winsGames, .values = {2, 2, 3, 3, 5, 7}, .from = 8, .picture = {"freegame_#", 170, 118},
                .sound = "slot_lantrevis_bonusReward",
                .tally = lantrevisFigures({660, 36, 110, 42}, 32, Side::Centre),
                .result = lantrevisFigures({330, 88, 42, 50}, 32)},
               {.kind = winsTimes, .values = {1, 1, 2, 3}, .from = 2, .picture = {"multiplier_#", 170, 118},
                .sound = "slot_lantrevis_bonusReward",
                .tally = lantrevisFigures({820, 36, 110, 42}, 32, Side::Centre),
                .result = lantrevisFigures({330, 148, 42, 50}, 32), .tallyForm = "x#"}},
    .number = lantrevisFigures({-60, -30, 120, 60}, 56, Side::Centre),
    .result = {.panel = {"bgResultBonus", 480, 300}, .button = {"btn_Continue", 200, 70}, .buttonAt = {140, 212},
               .sound = "slot_lantrevis_bonusEnd"},
};

extern const SlotSpec slot_lantrevisScreen{
    .id = "slot_lantrevis",
    .versions = {""},
    .symbols = {{.code = "S1", .picture = "icon_Scatter", .clip = "animation_Scatter_", .rate = 16, .showing = stays,
                 .rise = 63},
                {"W1", "icon_Wild", "animation_Wild_", 17_fps, stays},
                {"A", "icon_Ring", "animation_Ring_", 16_fps}, {"B", "icon_Hoof", "animation_Hoof_", 15_fps},
                {"C", "icon_Clover", "animation_Clover_", 15_fps}, {"D", "icon_Harp", "animation_Harp_", 14_fps},
                {"E", "icon_Trinity", "animation_Trinity_", 15_fps}, {"F", "icon_A", "animation_A_", 16_fps},
                {"G", "icon_K", "animation_K_", 15_fps}, {"H", "icon_Q", "animation_Q_", 15_fps},
                {"I", "icon_J", "animation_J_", 16_fps}, {"J", "icon_10", "animation_10_", 15_fps},
                {"K", "icon_9", "animation_9_", 14_fps}},
    .payback = {.payoutPercent = 118},
    .lines = {.count = 30, .picture = "line_#", .left = 104, .right = 856, .wide = true,
              .box = "no#_", .boxSize = {40, 26}, .boxX = {64, 856}, .boxY = 152, .boxPitch = 27,
              .boxes = {{4, 2, 24, 26, 20, 16, 10, 1, 11, 17, 13, 27, 21, 3, 5},
                        {14, 18, 29, 12, 9, 22, 6, 30, 7, 23, 8, 19, 28, 25, 15}}},
    .reel = slot_lantrevis_reel,
    .winFrame = slot_lantrevis_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_lantrevis_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_lantrevis_wildWin"},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_lantrevis_scatterWin"},
                  {.fact = Fact::won, .symbols = {"A"}, .least = 2, .sound = "slot_lantrevis_clover"},
                  {.fact = Fact::won, .symbols = {"B"}, .least = 2, .sound = "slot_lantrevis_clover"},
                  {.fact = Fact::won, .symbols = {"C"}, .least = 2, .sound = "slot_lantrevis_clover"},
                  {.fact = Fact::won, .symbols = {"D"}, .least = 2, .sound = "slot_lantrevis_trinity"},
                  {.fact = Fact::won, .symbols = {"E"}, .least = 2, .sound = "slot_lantrevis_trinity"}},
    .cues = {{Event::click, "slot_lantrevis_click"},
             {Event::lineUp, "slot_lantrevis_lineSound"},
             {Event::lineDown, "slot_lantrevis_lineSound"},
             spinOf(Event::spin, "slot_lantrevis_startSpin", "slot_lantrevis_spinning"),
             {Event::landed, "", Stop::loops},
             {Event::drawFailed, "", Stop::loops},
             {Event::count, "slot_lantrevis_moneyloop", Stop::nothing, forever},
             {Event::counted, "slot_lantrevis_moneyloop", Stop::itself},
             jackpotFanfare,
             {Event::cashCounted, "", Stop::effects},
             {Event::intro, "slot_lantrevis_bonusAppear"},
             musicOf(Event::bonus, "slot_lantrevis_bonusgame_bgMusic", Stop::music),
             {Event::bonusOver, "", Stop::music},
             musicOf(Event::freeMusic, "slot_lantrevis_freegame_bgMusic"),
             spinOf(Event::freeSpin, "slot_lantrevis_startSpin", "slot_lantrevis_spinning"),
             {Event::freeTotal, "slot_lantrevis_totalWin"},
             {Event::freeOver, "", Stop::music},
             {Event::doubleUpLost, "", Stop::music}},
    .free = {.award = 15, .bar = slot_lantrevis_freeGameBar,
             .intro = "animation_bonusStart_", .introRate = 8, .introSize = {700, 320}, .introAt = {480, 350},
             .more = {"bg15FG", 440, 220}},
    .total = copyWith(totalWin("slot_lantrevis_numTxt"), [](auto& box) { box.middle.y = 320; }),
    .doubleUp = slot_lantrevis_gamble,
    .guide = {.page = "slot_lantrevis_guide0#", .pages = 4},
    .scene = withBar({{Role::back, {"slot_lantrevis_bg", 960, 570}}, {Role::freeBack, {"slot_lantrevis_freegame_bg", 960, 570}},
                      {Role::reels}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor}, {Role::frames}, {Role::lines},
                      {Role::logo, {"title", 480, 44}, {240, 117}}},
                     {"btn_minus", "btn_plus", "bgLines", "bgBet", "bgTotal", "btn_Auto", "btn_Spin"}),
    .meters = threeMeters,
    .bar = usualBar,
    .gambleButton = {"btn_Gamble", 143, 76},
    .stopButton = {"btn_Stop", 182, 76},
    .collectButton = {"btn_Collect", 182, 76},
    .payLineY = 134,
    .steps = introBeforeBonus,
    .counts = {.collect = Collect::always},
    .controls = copyWith(collectOrGamble, [](ControlRules& rules) { rules.autoShines = false; }),
    .pause = 0,
    .moreAssets = assetsOf(lantrevis::bonusGame, {lantrevis::potRainbow, lantrevis::smallPotRainbow, lantrevis::potUp}),
};

}  // namespace slots

// A city of felt with a knitted giant. Balls of wool win respins, in which the giant covers one reel or three.
#include "records/slots/games/slot_ivrendal.h"

#include "records/slots/payLines.h"
#include "records/slots/selector.h"

namespace slots {

namespace ivrendal {

// Both win panels and the bar of the free games write their amounts in this font.
constexpr Name figures = "slot_ivrendalTxt";

constexpr Caption woollyAmount(Area at, int size) { return {.at = at, .size = {size}, .side = Side::Centre, .font = figures}; }

// The layout suits a frame of 640 by 330. The upper areas run from 40 to 300 and from 340 to 600,
// which leaves 40 at either edge and between them. The total runs from 90 to 550 below. A change
// here moves the amounts of the respin panel and of the slot's own total panel together.
static TotalWinSpec threeAmounts(Name frame) {
    TotalWinSpec panel{.frame = {frame, 640, 330},
                       .game = woollyAmount({40, 116, 260, 54}, 44),
                       .feature = woollyAmount({340, 116, 260, 54}, 44),
                       .total = woollyAmount({90, 212, 460, 84}, 74),
                       .seconds = 2};
    return panel;
}

// The header declares this object extern, so other sources can read it. It must stay above
// `slot_ivrendalScreen`: objects of one source are initialised in the order of their definitions,
// and `moreAssets()` reads `respinTotal.frame` while the screen is being built.
const TotalWinSpec respinTotal = threeAmounts("respin_total");

// The left boxes stand beside the rows in which their lines begin, the right boxes beside the rows in which their lines
// end. Many boxes share a place, since the box of a played line is visible only while the line is lit.
static LineSpec lines() {
    // The parentheses in `std::vector(50, 208)` matter: they make 50 entries of 208, while braces
    // would make a list of just the two numbers. The two box lists hold 25 lines each and together
    // name every line from 1 to 50 once, so a line added to one side must leave the other.
    LineSpec spec{.count = 50, .picture = "line_#", .left = 183, .right = 789, .wide = true, .y = std::vector(50, 208),
                  .box = "lineno_#", .boxSize = {70, 40}, .boxX = {45, 860},
                  .boxes = {{1, 2, 3, 4, 5, 10, 11, 13, 16, 17, 20, 21, 24, 26, 27, 31, 32, 36, 38, 39, 41, 42, 43, 44, 48},
                            {6, 7, 8, 9, 12, 14, 15, 18, 19, 22, 23, 25, 28, 29, 30, 33, 34, 35, 37, 40, 45, 46, 47, 49, 50}},
                  .frames = {.played = LineBoxFrames::hidden, .unplayed = 1, .won = 0, .between = LineBoxFrames::hidden, .unplayedInFree = LineBoxFrames::hidden, .allAtEntry = false}};
    for (const PayLine& line : std::span(payLines).first(31)) spec.shapes.emplace_back(line.begin(), line.end());
    spec.shapes.insert(spec.shapes.end(), {{2, 2, 2, 1, 1}, {2, 3, 2, 2, 2}, {1, 2, 2, 2, 3}, {2, 2, 1, 1, 1}, {3, 2, 2, 2, 1},
                                           {2, 3, 3, 2, 1}, {1, 2, 3, 2, 3}, {3, 2, 1, 2, 1}, {2, 2, 2, 3, 3}, {3, 2, 3, 3, 3},
                                           {2, 2, 3, 3, 3}, {2, 1, 1, 2, 3}, {1, 2, 1, 1, 1}, {2, 1, 2, 2, 2}, {3, 3, 2, 2, 2},
                                           {1, 1, 2, 2, 2}, {3, 3, 2, 3, 3}, {1, 3, 2, 3, 1}, {3, 2, 2, 1, 2}});
    // This loop reads the shapes, so it must come after both steps that fill them. Each side gets
    // a list of tops in the order of its boxes.
    for (std::size_t side = 0; side < spec.boxes.size(); ++side) {
        auto& tops = spec.boxTops.emplace_back();
        for (const int line : spec.boxes[side]) {
            // Lines count from 1, shapes from 0.
            const auto& shape = spec.shapes[std::size_t(line - 1)];
            tops.push_back(80 + 135 * (side == 0 ? shape.front() : shape.back()));
        }
    }
    return spec;
}

// Gathers what the other fields of the slot's record do not name. A further entry in `growths` is
// picked up by itself, but a new picture or sound must be added to its loop.
static std::vector<Asset> moreAssets() {
    AssetList assets;
    for (const Growth& growth : growths) assets.add(Asset::clip, growth.clip.prefix, growth.clip.size);
    for (const Art& art : {moreRespins, freeIntro, respinTotal.frame}) assets.add(art);
    for (const Name sound : {respinSound, respinTotalSound, freeGameSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace ivrendal

// Without `extern` a const object would be visible in this source only. The sets `respin1` and
// `respin2` bear the same names as those in `growths`, so rename them in both places. Of the two
// intro cues only the first names a `Stop`.
extern const SlotSpec slot_ivrendalScreen{
    .id = "slot_ivrendal",
    .versions = {"5001002"},
    .grid = {.sets = {"normal", "freespin", "respin1", "respin2"}},
    .symbols = {{"S1", "icon_hi", "hi_", 10_fps, restarts}, {"W1", "icon_ivrendal", "ivrendal_", 10_fps, restarts},
                {ivrendal::wool, "icon_bonus", "bonus_", 10_fps, restarts},
                {"A", "icon_virus", "virus_", 10_fps, restarts}, {"B", "icon_cup", "cup_", 10_fps, restarts},
                {"C", "icon_car", "car_", 10_fps, restarts}, {"D", "icon_helicopter", "helicopter_", 10_fps, restarts},
                {"E", "icon_a", "a_", 10_fps, restarts}, {"F", "icon_k", "k_", 10_fps, restarts},
                {"G", "icon_q", "q_", 10_fps, restarts}, {"H", "icon_j", "j_", 10_fps, restarts},
                {"I", "icon_10", "10_", 10_fps, restarts}, {"J", "icon_9", "9_", 10_fps, restarts}},
    .payback = {.payoutPercent = 81},
    .lines = ivrendal::lines(),
    .reel = {.at = {124, 168}, .pitch = {146, 134}, .cell = {140, 134}, .scatterSound = "slot_ivrendal_scatter#",
             .landSound = "slot_ivrendal_StopSpin", .lastScatterFrom = 3, .slowedBy = {scatter}},
    .winFrame = {.line = "frame#_", .hues = 10},
    .show = {.period = 0.5, .others = ""},
    .winSounds = {{.fact = Fact::won, .symbols = {wild}, .sound = "slot_ivrendal_hong"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             {.event = Event::spin, .sound = "slot_ivrendal_bg", .stop = Stop::everything, .music = true},
             {Event::landed, "", Stop::everything},
             {Event::drawFailed, "", Stop::everything},
             {Event::lineLit, "slot_ivrendal_winLine"},
             {Event::scatterLit, "slot_ivrendal_winLine"},
             commonCount(Stop::nothing), countEnds, jackpotFanfare, {Event::cashCounted, "", Stop::effects},
             // The sound continues during the next spin.
             {.event = Event::bonus, .sound = "slot_ivrendal_respin_win", .stop = Stop::effects, .music = true},
             {Event::intro, "slot_ivrendal_freegame_win", Stop::effects},
             {Event::intro, "slot_ivrendal_freegame_change"},
             {Event::freeSpin, "", Stop::effects},
             {Event::freeTotal, "slot_ivrendal_respin_end", Stop::effects}},
    .free = {.award = 8, .bar = copyWith(freeBar(ivrendal::figures), [](FreeBar& bar) { bar.picture.height = 90; }),
             .moreAtOnce = false, .afterAnyBonus = true},
    .total = ivrendal::threeAmounts("totalwin_frame"),
    .guide = {.page = "slot_ivrendal_guide#", .pages = 4},
    .scene = {{Role::back, {"slot_ivrendal_bg", 960, 570}}, {Role::freeBack, {"slot_ivrendal_freegame_bg", 960, 570}},
              {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes}, {Role::picture, {"rule", 226, 64}, {338, 74}},
              {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btn_minus", 60, 60, "3"}, {6, 575}}, {Role::lineCount, {"line", 90, 60}, {66, 575}},
              {Role::linePlus, {"btn_plus", 60, 60, "3"}, {156, 575}}, {Role::betMinus, {"btn_minus", 60, 60, "3"}, {222, 575}},
              {Role::bet, {"bet", 90, 60}, {282, 575}}, {Role::betPlus, {"btn_plus", 60, 60, "3"}, {372, 575}},
              {Role::win, {"win", 186, 68}, {438, 571}}, {Role::automatic, {"autoplay", 160, 60, "3"}, {630, 575}},
              {Role::spin, {"spin", 160, 60, "3"}, {794, 575}}},
    .meters = {{Role::grand, {22, 98, 296, 50}, {"jrandom", 316, 76}, {12, 73}},
               {.role = Role::minor, .at = {583, 98, 166, 45}, .plate = {"jminor", 188, 72}, .plateAt = {572, 73},
                .fontSize = 24},
               {.role = Role::major, .at = {777, 98, 166, 45}, .plate = {"jmajor", 188, 72}, .plateAt = {766, 73},
                .fontSize = 24}},
    .bar = {.lines = barDigits({5, 19, 80, 38}, 24),
            .bet = barDigits({5, 19, 80, 38}, 24),
            .total = barDigits({64, 5, 111, 28}, 25, Side::Right),
            .win = barDigits({64, 29, 111, 38}, 35, Side::Right, 0xffea00)},
    .stopButton = {"stop", 160, 60, "3"},
    .payLineY = 155,
    .counts = {.win = {.percent = 10, .from = 100, .small = 5}, .collect = Collect::always},
    .controls = {.spinInPass = false, .stopInAuto = false, .spinInPause = false},
    .pause = 0,
    .moreAssets = ivrendal::moreAssets(),
};

}  // namespace slots

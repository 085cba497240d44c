// A harbour on the clouds. Three evening stars win free games, for which the player chooses one of three pilots. Two
// stars win a respin.
#include "records/slots/games/slot_marrovex.h"

#include "records/slots/selector.h"

namespace slots {

namespace marrovex {

// The caption `multiplier` in the header spells out the same font name, so a new font has to be
// entered in both places.
constexpr Name figures = "slot_marrovexTxt";

// Gathers the pictures, clips and sounds that the screen's spec does not name in its other fields.
// The result goes into `.moreAssets`. It reads only constexpr tables from the header, so it does
// not depend on the order in which source files are initialised.
static std::vector<Asset> moreAssets() {
    AssetList assets;
    // Clips go in by prefix and size alone; their rate plays no part in the list.
    const auto addClip = [&](const ClipArt& clip) { assets.add(Asset::clip, clip.prefix, clip.size); };
    // A pilot added to the table is covered here without further work, but his name must also be
    // added to `.grid.sets` below. The three pilots give 12 clips, 12 pictures and 3 cards.
    for (const Pilot& pilot : pilots) {
        // A new clip field in Pilot has to be added to this list by hand, and a new picture to the
        // next one.
        for (const ClipArt& clip : {pilot.coming, pilot.leaving, pilot.shooting, pilot.wild}) addClip(clip);
        for (const Art& art : {pilot.back, pilot.gateFoot, pilot.gateHead, pilot.gateBolt}) assets.add(art);
        // The card is something the player presses, so it is added as a button and not with the
        // plain pictures above.
        assets.addButton(pilot.card);
    }
    // These belong to no single pilot and are therefore added once, outside the loop.
    for (const ClipArt& clip : {spark, lamps, wonLamps}) addClip(clip);
    for (const Art& art : {glow, choose, respinBanner}) assets.add(art);
    // The beam is a Picture with margins for stretching, neither Art nor ClipArt, so it fits into
    // neither loop.
    assets.add(beam);
    // None of these sounds occurs in the cues of the spec, so this is where they enter the list of
    // assets.
    for (const Name sound : {shotSound, doorSound, doorOpenSound, flyDownSound, respinSound, respinGoSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace marrovex

extern const SlotSpec slot_marrovexScreen{
    .id = "slot_marrovex",
    .versions = {"5001002"},
    .grid = {.sets = {"normal", marrovex::respin, "brastel", "corrindane", "dessavell"}},
    .symbols = {{"S1", "S1", "S1_", 10_fps}, {"W1", "W1", "W1_", 10_fps}, {"A", "A", "A_", 10_fps},
                {"B", "B", "B_", 10_fps}, {"C", "C", "C_", 10_fps}, {"D", "D", "D_", 10_fps}, {"E", "E", "E_", 10_fps},
                {"F", "F", "F_", 10_fps}, {"G", "G", "G_", 10_fps}, {"H", "H", "H_", 10_fps},
                {"I", "I", "I_", 10_fps}, {"J", "J", "J_", 10_fps}, {"K", "K", "K_", 10_fps}},
    .payback = {.payoutPercent = 74},
    .lines = {.count = 25, .picture = "line_#", .left = 209, .right = 871, .wide = true,
              .y = {342, 212, 481, 215, 191, 199, 344, 210, 211, 188, 197, 213, 337, 214, 325, 200, 341, 212, 202, 214, 203, 196, 199, 207, 200},
              .box = "number_#", .boxSize = {30, 36}, .boxX = {140, 883},
              .boxes = {{1, 2, 3, 4, 5, 10, 11, 13, 17, 20, 21, 24}, {6, 7, 8, 9, 12, 14, 15, 16, 18, 19, 22, 23, 25}},
              .frames = {.played = LineBoxFrames::hidden, .unplayed = LineBoxFrames::hidden, .won = 0, .between = LineBoxFrames::hidden,
                         .unplayedInFree = LineBoxFrames::hidden, .allAtEntry = false},
              .boxTops = {{332, 204, 472, 204, 472, 332, 332, 472, 332, 204, 472, 204}, {332, 332, 472, 204, 204, 204, 472, 332, 204, 472, 332, 332, 472}}},
    .reel = {.at = {170, 140}, .pitch = {150, 140}, .cell = {140, 140}, .scatterSound = "slot_marrovex_scatter#",
             .landSound = "slot_marrovex_stop", .lastScatterFrom = 3, .slowedBy = {scatter}},
    .winFrame = {.line = "frame#_", .hues = 10},
    .show = {.period = 0.5, .lit = ~0U},
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_sound_timer", .also = "slot_sound_scatter"},
                  {.sound = "slot_sound_timer"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             {.event = Event::spin, .sound = "slot_sound_spin", .stop = Stop::everything, .music = true},
             {.event = Event::freeMusic, .sound = "slot_sound_spin", .stop = Stop::everything, .music = true},
             {Event::landed, "", Stop::everything},
             {Event::drawFailed, "", Stop::everything},
             {Event::count, "slot_sound_timerend"}, commonCount(Stop::nothing), countEnds,
             jackpotFanfare, {Event::cashCounted, "", Stop::effects}},
    .free = {.award = 8,
             .counter = {.games = {{"free_count", 376, 52}, {352, 70}, {.at = {596, 72, 116, 44}, .size = {33}, .side = Side::Centre, .font = marrovex::figures}}},
             .moreAtOnce = false, .afterAnyBonus = true, .keepsLogo = true, .turnSeconds = 3},
    .total = copyWith(totalOnly(marrovex::figures, "totalwin"), [](TotalWinSpec& total) { total.seconds = 1; }),
    .guide = {.page = "slot_marrovex_guide#", .pages = 4},
    .scene = {{Role::back, {"slot_marrovex_bg", 960, 570}}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes},
              {Role::logo, {"slot_marrovex_logo", 376, 28}, {352, 116}},
              {Role::picture, {"25lines", 42, 46}, {128, 133}}, {Role::picture, {"25lines", 42, 46}, {912, 133}},
              {Role::picture, {"line_select", 44, 40}, {126, 513}}, {Role::picture, {"line_select", 44, 40}, {910, 513}},
              {Role::grand}, {Role::major}, {Role::minor},
              {Role::lineMinus, {"btn_Minus", 52, 72}, {8, 563}}, {Role::lineCount, {"line_table", 92, 72}, {60, 563}}, {Role::linePlus, {"btn_Plus", 52, 72}, {152, 563}},
              {Role::betMinus, {"btn_Minus", 52, 72}, {212, 563}}, {Role::bet, {"bet_table", 92, 72}, {264, 563}}, {Role::betPlus, {"btn_Plus", 52, 72}, {356, 563}},
              {Role::win, {"win_score", 192, 72}, {416, 563}}, {Role::automatic, {"btn_Auto", 160, 72}, {614, 563}}, {Role::spin, {"btn_Spin", 176, 72}, {778, 563}}},
    .meters = {{Role::grand, {436, 71, 290, 46}, {"jrandom", 376, 48}, {352, 70}},
               {.role = Role::major, .at = {200, 73, 138, 40}, .plate = {"jmajor", 206, 44}, .plateAt = {134, 72},
                .fontSize = 24},
               {.role = Role::minor, .at = {808, 73, 138, 40}, .plate = {"jminor", 206, 44}, .plateAt = {742, 72},
                .fontSize = 24}},
    .bar = {.lines = barDigits({5, 22, 82, 46}, 32),
            .bet = barDigits({5, 22, 82, 46}, 27),
            .total = barDigits({62, 5, 120, 28}, 23, Side::Right),
            .win = barDigits({62, 28, 120, 40}, 32, Side::Right, 0xffea00)},
    .stopButton = {"btn_Stop", 176, 72},
    .payLineY = 140,
    .steps = {Step::awards, Step::beforeWins, Step::wins, Step::firstPass, Step::collect, Step::payJackpot,
              Step::bonus, Step::openFree, Step::fillTotal},
    .counts = {.win = {.percent = 10, .from = 100, .small = 5}, .collect = Collect::always},
    .controls = {.spinInPass = false, .stopInAuto = false, .spinInPause = false},
    .pause = 0,
    .moreAssets = marrovex::moreAssets(),
};

}  // namespace slots

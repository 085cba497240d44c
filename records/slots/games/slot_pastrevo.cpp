// A caravan between oases. Three tents win free games. Three doors open the thief's hideout, a bonus stage where camels
// carry money.
#include "records/slots/games/slot_pastrevo.h"

namespace slots {

// Must be defined above the screen, whose initialiser reads the stage for its assets. Seven covers
// stand against six values, so the values are not tied to covers one to one. The covers' positions
// mirror each other about x 480, the middle of the screen.
const RevealSpec pastrevo::bonusGame = chainedStage(
    "slot_pastrevoTxt", coversAt({170, 152}, {{130, 300}, {330, 262}, {630, 262}, {830, 300}, {250, 456}, {480, 440}, {710, 456}}, 3),
    {{winsMoney, {1, 2, 2, 3, 5, 10}}});

// Builds the list in two parts: a fixed table first, then the music cues that the loop at the end
// adds. An event can thus have several entries, as click has its click sound and the music.
static std::vector<Cue> pastrevoCues() {
    constexpr Name freeMusic = "slot_pastrevo_freespin_bgm", start = "slot_pastrevo_startRoll";
    // Only the plain click is changed so that it also stops the effects. The clicks for lineUp and
    // lineDown stay as they are. In a paid spin the old effects stop at `spin` and the start sound
    // follows at `started`, while a free spin does both in one cue.
    std::vector<Cue> cues{copyWith(commonClick(Event::click), [](Cue& click) { click.stop = Stop::effects; }),
                          commonClick(Event::lineUp), commonClick(Event::lineDown),
                          {Event::spin, "", Stop::effects}, {Event::started, start}, {Event::freeSpin, start, Stop::effects},
                          {Event::landed, "", Stop::effects},
                          {Event::lineOver, "slot_pastrevo_line"},
                          commonCount(Stop::nothing), countEnds, jackpotFanfare, {Event::cashCounted, "", Stop::effects},
                          {Event::intro, "slot_pastrevo_freespin_win"},
                          musicOf(Event::bonus, "slot_pastrevo_bonus_bgm", Stop::music), {Event::bonusOver, "", Stop::music},
                          musicOf(Event::freeMusic, freeMusic)};
    // Adds one cue for each pair of event and track, so two tracks would give six cues. A track
    // added to `pastrevo::music` is taken up here without further changes.
    for (const Event event : {Event::click, Event::lineUp, Event::lineDown})
        for (const Name track : pastrevo::music) cues.push_back(musicOf(event, track));
    return cues;
}

extern const SlotSpec slot_pastrevoScreen = copyWith(chainedSlot("slot_pastrevo", 5), [](SlotSpec& s) {
    s.versions = {"5001002"};
    // Assigns the whole grid, so members that are not named return to their defaults, and `sets`
    // is left empty.
    s.grid = {.window = WindowFormat::paddedCodes, .sets = {}};
    s.symbols = {{"S1", "icon_scatter", "animation_scatter_", 6_fps, restarts},
                 {"W1", "icon_wild", "animation_wild_", 9_fps, restarts},
                 {"B1", "icon_bonus", "animation_bonus_", 9_fps, restarts},
                 {"A", "icon_forest", "animation_forest_", 7_fps, restarts},
                 {"B", "icon_camel", "animation_camel_", 7_fps, restarts},
                 {"C", "icon_robber", "animation_robber_", 7_fps, restarts},
                 {"D", "icon_a", "animation_a_", 7_fps, restarts},
                 {"E", "icon_k", "animation_k_", 7_fps, restarts}, {"F", "icon_q", "animation_q_", 7_fps, restarts},
                 {"G", "icon_j", "animation_j_", 7_fps, restarts}, {"H", "icon_10", "animation_10_", 7_fps, restarts}};
    s.payback = {.payoutPercent = 97, .added = 5};
    s.lines = {.count = 20, .picture = "line_#", .left = 108, .right = 850, .wide = true,
               .y = {358, 206, 511, 168, 217, 222, 403, 214, 283, 220, 214, 202, 354, 168, 354, 204, 375, 204, 212, 208},
               .box = "num#_", .boxSize = {58, 36}, .boxX = {53, 846},
               .boxes = {{4, 2, 20, 16, 10, 1, 11, 17, 13, 3, 5}, {14, 18, 12, 9, 6, 1, 7, 8, 19, 15}},
               .boxTops = {{154, 192, 230, 268, 306, 344, 382, 420, 458, 496, 534}, {154, 192, 230, 268, 306, 344, 390, 438, 486, 534}}};
    // The spin clip covers one reel: its height of 408 is three cells of 136. A pitch of 145
    // leaves 9 between reels.
    s.reel = {.at = {123, 158}, .pitch = {145, 136}, .cell = {136, 136}, .first = 0.2, .step = 0.3,
              .spin = {"animation_roll_", Media::Game, 10_fps, {136, 408}}};
    // The list has no entry without a condition, so a win that falls short of one stake finds no
    // sound in it.
    s.winSounds = {{.fact = Fact::stakes, .least = 1, .sound = "slot_pastrevo_win"}};
    s.cues = pastrevoCues();

    s.free = {.award = 10, .multiplier = 2, .bar = spinsLeftBar({100, 28, 110, 50}, {718, 28, 160, 50}, 0xffcc33), .banner = {"bonus", 560, 280}};
    // Comes after the assignment of `free`, which would otherwise replace the bar together with
    // this height.
    s.free.bar.picture.height = 88;  // the bar ends where the reels begin
    // Goes with the steps below, where collect comes before the bonus. Moving one without the
    // other would set them at odds.
    s.counts.collect = Collect::beforeBonus;
    // A win in a free game is added to the bar before the game's bonus begins.
    s.steps = {Step::awards, Step::beforeWins, Step::wins, Step::firstPass, Step::collect, Step::payJackpot, Step::fillTotal,
               Step::bonus, Step::intro, Step::openFree, Step::fillTotal};
    s.guide = {.page = "slot_pastrevo_guide#", .pages = 4};

    // The controls for lines and for the bet share these two pictures, so a change of size affects
    // both pairs.
    const Art minus = chainedButton("btn_minus", 50, 66), plus = chainedButton("btn_add", 50, 66);
    // Gaps of 6 separate the first six controls: lineMinus ends at 12 + 50 = 62 and lineCount
    // begins at 68, then that ends at 162 and linePlus begins at 168. A wider box means moving
    // what stands to its right.
    s.scene = {{Role::back, {"slot_pastrevo_bg", 960, 570}}, {Role::freeBack, {"slot_pastrevo_free_bg", 960, 570}},
               {Role::grand}, {Role::major}, {Role::minor}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes},
               {Role::lineMinus, minus, {12, 574}}, {Role::lineCount, {"box_lines", 94, 66}, {68, 572}}, {Role::linePlus, plus, {168, 574}},
               {Role::betMinus, minus, {224, 574}}, {Role::bet, {"box_bet", 94, 66}, {280, 572}}, {Role::betPlus, plus, {380, 574}},
               {Role::win, {"bar_score", 184, 66}, {442, 572}},
               {Role::automatic, chainedButton("btn_auto", 158, 56), {631, 580}},
               {Role::spin, chainedButton("btn_spin", 158, 56), {796, 580}}};
    // The figures sit centred on their plate: the grand area runs from 341 to 607 on a plate from
    // 302 to 646, which leaves 39 on either side.
    s.meters = {{.role = Role::grand, .at = {341, 98, 266, 50}, .plate = {"jpt_random", 344, 80}, .plateAt = {302, 76},
                 .fontSize = 30},
                {.role = Role::major, .at = {738, 104, 158, 45}, .plate = {"jpt_major", 220, 74}, .plateAt = {707, 82},
                 .fontSize = 26},
                {.role = Role::minor, .at = {60, 104, 158, 45}, .plate = {"jpt_minor", 220, 74}, .plateAt = {28, 82},
                 .fontSize = 26}};
    // These areas count from the corner of each box. Total and win are both aligned to the right
    // and end at 58 + 116 = 174, so their last digits stand under each other in the box of 184.
    s.bar = {.lines = barDigits({6, 22, 79, 42}, 30), .bet = barDigits({8, 22, 79, 42}, 30),
             .total = barDigits({58, 4, 116, 30}, 24, Side::Right), .win = barDigits({58, 24, 116, 42}, 30, Side::Right, 0xffea00)};
    s.stopButton = chainedButton("btn_stop", 158, 56);

    // Starts with the assets of the bonus stage and adds sounds that the spec does not name.
    AssetList more{assetsOf(pastrevo::bonusGame)};
    more.add(Asset::sound, pastrevo::stopSound);
    // Only the call is used, but a structured binding has to name both parts of the pair.
    for (const auto& [code, call] : pastrevo::calls) more.add(Asset::sound, call);
    s.moreAssets = more.list;
});

}  // namespace slots

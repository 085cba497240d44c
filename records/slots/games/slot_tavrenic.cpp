// Two drummers make the weather. Each weather symbol on the reels (a "sign") spins three small reels of its own, and
// wins money or a fever. In a fever, one symbol stays where it is while the other cells turn again.
#include "records/slots/games/slot_tavrenic.h"

namespace slots::tavrenic {

// Lists the pictures in the order of `rewards`: the sign's own wild first, then the other wilds
// from the last sign back to the first. For sign 2 this gives B3, B1, B2, B4, B5, which pay 25,
// 12, 8, 5 and 3. `sign` must be 0 to 4: then exactly four others fill places 1 to 4, while any
// other value reads outside `signs` and writes past the row.
std::array<Name, 5> rewardedBy(int sign) {
    std::array<Name, 5> row{signs[sign].wild};
    int next = 1;
    for (int other = signCount - 1; other >= 0; --other)
        if (other != sign) row[static_cast<std::size_t>(next++)] = signs[other].wild;
    return row;
}

// Takes the sign's index from 0, not its code: signSound with sign 0 becomes
// slot_tavrenic_bonus_S1. The index is not checked.
std::string ofSign(Name name, int sign) { return std::string(name).append(signs[sign].code); }

// moreAssets() reads the frame from here while the screen below is being initialised. In another
// source file this object might not be ready by then.
const TotalWinSpec feverWin{
    .frame = {"youwin", 800, 390},
    .total = {.at = {292, 90, 236, 70}, .size = {47}, .side = Side::Centre, .font = figures},
    .seconds = 2, .middle = {470, 365}, .pops = false, .veil = 0, .fades = 0.5};

static void addGamble(AssetList&);

// Gathers the files of the storm, the signs, the fever and the gamble from the constants in the
// header. A constant that is added there must be entered here as well.
static std::vector<Asset> moreAssets() {
    AssetList more;
    const auto clip = [&](const ClipArt& art) { more.add(Asset::clip, art.prefix, art.size); };
    // Only the right drummer's `returns` is listed. The left one has none, since his `acts` clip
    // is played backwards.
    for (const ClipArt& art : {storm, flash, leftDrummer.acts, rightDrummer.acts, rightDrummer.returns, spark, blow, smoke, again, rowMark, lightning, lightningBack}) clip(art);
    for (const Art& art : {hills, reelGround, redLine, turningLight, feverWin.frame, plate}) more.add(art);
    // Each sign has its own set of seven files: four clips, two pictures and a sound, 35 in all
    // for the five signs. Their names differ only in the code that ofSign appends.
    for (int sign = 0; sign < signCount; ++sign) {
        for (const ClipArt& art : {signClip, circle, focus}) more.add(Asset::clip, ofSign(art.prefix, sign), art.size);
        // Kept out of the loop above because it is entered with the smaller size burstDrawn, not
        // with its own 200 by 200.
        more.add(Asset::clip, ofSign(burst.prefix, sign), burstDrawn);
        for (const Art& art : {reelFrame, rewardTable}) more.add(Asset::picture, ofSign(art.key, sign), {double(art.width), double(art.height)});
        more.add(Asset::sound, ofSign(signSound, sign));
    }
    // The pictures on the small reels: five wilds and eight fever symbols, all entered at 120 by
    // 120. The code completes the name, as in bonus_symbol_B5.
    const auto roll = [&](Name code) { more.add(Asset::picture, std::string(rolledPicture).append(code), rolled); };
    for (const Weather& sign : signs) roll(sign.wild);
    for (const Name code : feverSymbols) roll(code);
    more.add(Asset::font, figures);
    for (const Name sound : {listenUp, listenAgain, rollSound, focusSound, flightSound, rewardSound, lightningSound, electricSound}) more.add(Asset::sound, sound);
    addGamble(more);
    return more.list;
}

// Builds the panel of the gamble. It is called twice, for the screen itself and by addGamble,
// which reads the prizes from it, so both work from one list.
static MultiplierPanelSpec multiplier() {
    // Insets the number by 8 at each side of the box it stands in: 8 + 188 + 8 = 204. Inside this
    // function the name hides the font `figures` of the namespace.
    const auto figures = [](double x) { return Caption{.at = {x + 8, 524, 188, 44}, .size = {36}, .colour = 0xffffff, .side = Side::Centre, .font = "chineseFont"}; };
    // The panel is counted from below the header, the scene from the top of the screen. That is
    // why 567 in the scene is 497 here, and why both must be moved together.
    const Area left{620, 497, 162, 70}, right{790, 497, 162, 70};  // the buttons cover AUTO and SPIN
    MultiplierPanelSpec t;
    t.prizes = {{.factor = 2, .icon = "D"}, {.factor = 3, .icon = "C"}, {.factor = 4, .icon = "B"},
                {.factor = 5, .icon = "A"}};
    t.staked = figures(102);
    t.amounts = {{.text = figures(336), .counted = true}};
    t.labels.signs = {panelSign(Sign::bank, "gamble_bet_bg", {102, 497, 204, 27}), panelSign(Sign::lastWon, "gamble_win_bg", {336, 497, 204, 27}),
                      panelSign(Sign::box, "gamble_box", {102, 524, 204, 42}), panelSign(Sign::box, "gamble_box", {336, 524, 204, 42})};
    // Collect and stop occupy the same place, so only one of them can be on view at a time.
    t.take = panelButton("collect", "collect_down", right);
    t.stop = panelButton("gamble_stop", "gamble_stop_down", right);
    t.againButton = panelButton("gamble_double", "gamble_double_down", left);
    return t;
}

// Adds the files of the gamble to the list that moreAssets() is building.
static void addGamble(AssetList& more) {
    const auto clip = [&](const ClipArt& art, const std::string& end = "") { more.add(Asset::clip, std::string(art.prefix) + end, art.size); };
    for (const ClipArt& art : {rollers[0], rollers[1], scroll}) clip(art);
    // The loop may run over a member of the returned temporary because binding to a data member
    // keeps the whole panel alive until the loop ends. The two names are bound by position, so a
    // prize must have exactly these two members, factor first. The first prize yields animation_x2
    // and animation_gamble_D.
    for (const auto& [factor, icon] : multiplier().prizes) {
        clip(multiplierSign, std::to_string(factor));
        clip(wonIcon, std::string(icon));
    }
    more.add(gambleFoot);
    for (const Name sound : {rollsOn, rollStops, gambleLost, gambleWon, gambleMusic}) more.add(Asset::sound, sound);
}

// The sounds of won symbols. If a line of wilds alone has won, the wild's sound is played instead of all others.
static std::vector<WinSound> calls() {
    // Every entry gets the same main sound, and the loop below adds a voice of its own.
    std::vector<WinSound> sounds;
    for (const Name code : {"W1", "A", "B", "C", "D", "E", "F", "G", "H"})
        sounds.push_back({.fact = Fact::row, .symbols = {code}, .sound = winSound});
    static constexpr Name voices[] = {"slot_tavrenic_stick", "slot_tavrenic_drum", "slot_tavrenic_cymbals", "slot_tavrenic_flute", "slot_tavrenic_kite",
                                      "slot_tavrenic_cape", "slot_tavrenic_jar", "slot_tavrenic_rooster", "slot_tavrenic_bowl"};
    // Pairs codes and voices by position: W1 gets the stick, A the drum, H the bowl. The loop is
    // bounded by the number of codes, so a code added without a voice would read past the end of
    // `voices`.
    for (std::size_t i = 0; i < sounds.size(); ++i) sounds[i].also = voices[i];
    return sounds;
}

}  // namespace slots::tavrenic

namespace slots {

extern const SlotSpec slot_tavrenicScreen = copyWith(cellSlot("slot_tavrenic"), [](SlotSpec& s) {
    s.versions = {"5001002"};
    // The codes S1 to S5 must agree with those in tavrenic::signs, from which the names of the
    // signs' files are made.
    s.symbols = {{"S1", "S1", "S1_"}, {"S2", "S2", "S2_"}, {"S3", "S3", "S3_"}, {"S4", "S4", "S4_"}, {"S5", "S5", "S5_"},
                 {"W1", "W1", "W1_"}, {"A", "A", "A_"}, {"B", "B", "B_"}, {"C", "C", "C_"}, {"D", "D", "D_"},
                 {"E", "E", "E_"}, {"F", "F", "F_"}, {"G", "G", "G_"}, {"H", "H", "H_"}};
    s.scatterCode = "";
    s.payback = {.payoutPercent = 109};
    s.lines.left = 140;
    s.lines.right = 820;
    s.lines.wide = true;
    s.lines.y = {358, 226, 484, 187, 228, 266, 358, 226, 394};
    s.lines.box = "num#_";
    s.lines.boxSize = {34, 34};
    s.lines.boxX = {106, 819};
    // Both sides use the same nine heights, three for each row of cells. Boxes are 39 apart within
    // a row and 51 from one row to the next, so 174 to 286 lies within the first row, 169 to 300.
    s.lines.boxTops = {{174, 213, 252, 303, 342, 381, 432, 471, 510}, {174, 213, 252, 303, 342, 381, 432, 471, 510}};
    s.lines.frames.beside = 1;
    s.reel.at = {160, 169};
    // The column distance of 130 also stands in signAt, which places the signs above the columns,
    // and the size of a cell is that of the fever's plate. Change them together.
    s.reel.pitch = {130, 131};
    s.reel.cell = {130, 131};
    s.reel.resultAfter = 0;
    s.winFrame.line = "lineFrame#_";
    s.winFrame.outlined = true;
    s.winSounds = tavrenic::calls();
    // Spin has two entries: one stops the effects, the other names the background music. The bonus
    // and the gamble stop that music, so it is named again for each way back: bonusOver,
    // takenCounted and doubleUpLost.
    s.cues = {commonClick(Event::click),
              {Event::spin, "", Stop::effects},
              musicOf(Event::spin, tavrenic::music),
              {Event::spinPressed, "slot_tavrenic_spin"},
              {Event::landed, "", Stop::effects},
              {Event::drawFailed, "", Stop::effects},
              {Event::lineLit, "slot_tavrenic_linewin#"},
              commonCount(Stop::effects),
              countEnds,
              musicOf(Event::bonus, "slot_tavrenic_bonus_bgm", Stop::music),
              musicOf(Event::bonusOver, tavrenic::music, Stop::music),
              {Event::doubleUp, "", Stop::effects},
              {Event::doubleUpOpened, "", Stop::everything},
              {Event::take, "", Stop::everything},
              musicOf(Event::takenCounted, tavrenic::music, Stop::everything),
              musicOf(Event::doubleUpLost, tavrenic::music, Stop::music)};
    // The same counting rule is repeated for the gamble in `doubleUp`, so a change here has to be
    // made there too if both are to count alike.
    s.counts = {.win = {.percent = 2, .from = 200, .small = 10}, .collect = Collect::beforeBonus};
    s.guide = {.page = "slot_tavrenic_guide#", .pages = 4};
    s.scene = {{Role::back, {"bg_sky", 960, 570}}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes},
               {Role::lineCount, {"betLineBg", 104, 72}, {17, 567}}, {Role::betMinus, {"betMinus", 76, 72}, {138, 566}},
               {Role::bet, {"betBg", 104, 72}, {218, 567}}, {Role::betPlus, {"betPlus", 76, 72}, {328, 566}},
               {Role::win, {"betWinBg", 190, 72}, {420, 566}}, {Role::automatic, {"auto", 162, 70}, {620, 567}},
               {Role::spin, {"spin", 162, 70}, {790, 567}}};
    // Digits are placed relative to the part they belong to: this area is as wide as the picture
    // betLineBg, 104, so the number is centred in it.
    s.bar.lines = barDigits({0, 25, 104, 42}, 30, Side::Centre, 0xffffff);
    s.bar.bet = barDigits({-1, 25, 104, 42}, 30, Side::Centre, 0xffffff);
    // Total and win share the picture betWinBg, one above the other. Both areas end at 68 + 104 =
    // 172, so the right-aligned numbers line up.
    s.bar.total = barDigits({68, 7, 104, 30}, 24, Side::Right, 0xffffff);
    s.bar.win = barDigits({68, 34, 104, 30}, 24, Side::Right, 0xffffff);
    // Has the size of the spin picture, 162 by 70, and so covers it exactly when shown in its
    // place.
    s.stopButton = {"stop", 162, 70};
    s.gambleButton = {"double", 162, 70};
    s.doubleUp = {.panel = tavrenic::multiplier(), .background = {"slot_tavrenic_gambleBg", 960, 570},
                  .count = {.percent = 2, .from = 200, .small = 10}, .locksBack = true};
    // Replaces the list instead of appending to it, so anything that cellSlot had entered there is
    // dropped.
    s.moreAssets = tavrenic::moreAssets();
});

}  // namespace slots

// Drums before a city's gate at New Year. If at least two golden signs land in the top row, all golden signs burst, and
// the lower cells of their reels turn wild. The gate opens for free games. If every cell shows the same symbol, there
// is a special award.
#include "records/slots/games/slot_zelminor.h"

#include "records/slots/selector.h"

#include <algorithm>

namespace slots {

namespace zelminor {

// The clip and its rate are those of W1 in the symbol table, and the frame is the freePlate of the
// win frame. The 130 by 130 is the size of the reel's cell; change them together.
const WildReelsSpec wildReels{.columns = {}, .entrance = WildReelsSpec::rowByRow, .cell = {"animation_Fa_", 130, 130}, .rate = 15, .back = {"redframe", 130, 130}, .rests = true, .rowAfter = 0};

bool signsBurst(const Columns& onTop, const Columns& covered, bool inFree) {
    // Signs on covered columns count too. That is how two of them can set off a burst elsewhere.
    const auto signs = std::ranges::count(onTop, true);
    // A paid spin is decided by the number alone; covered isn't looked at.
    if (!inFree) return signs >= 2;
    // In a free game a burst needs a column that is still open. One sign is enough if it stands on
    // top of such a column. With two or more, any open column will do, even without a sign on top,
    // since it may hold one lower down. Two signs on covered columns 0 and 1 give signs = 2, and
    // column 2 then returns true.
    for (std::size_t column = 0; column < onTop.size(); ++column)
        if (!covered[column] && (signs >= 2 || onTop[column])) return true;
    // The loop ends here if every column is covered, if there is no sign on top, or if the only
    // one stands on a covered column.
    return false;
}

// W1 and W2 share a picture, as do C and D. The scatter has no entry. The amount is centred under
// the picture's middle: 280 + 400 / 2 = 480.
const AwardSpec award{.lights = {{{"allsame_", Media::Game, 10_fps, {640, 420}}, {480, 320}}},
                      .pictures = {{"W1", "ofk_fafafa"}, {"W2", "ofk_fafafa"}, {"A", "ofk_ovarune"}, {"B", "ofk_pelristh"}, {"C", "ofk_shouwa"}, {"D", "ofk_shouwa"},
                                   {"E", "ofk_dagu"}, {"F", "ofk_yupai"}, {"G", "ofk_bianpao"}, {"H", "ofk_tongqian"}},
                      .size = {714, 460},
                      .middle = {480, 346},
                      .amount = {.at = {280, 424, 400, 68}, .size = {70}, .side = Side::Centre, .font = "zelminorFont"}};

// Both voiceOf and the list of assets below read this table, so a sound entered here is also added
// to the assets. Each code may stand only once, because the search stops at the first match.
constexpr std::pair<Name, Name> cheers[] = {{"W1", "zelminor_fafafa_zp"},  {"W2", "zelminor_fafafa_zp"}, {"A", "zelminor_ovarune_zp"}, {"B", "zelminor_pelristh_zp"},
                                            {"C", "zelminor_fuwa_zp"},     {"D", "zelminor_shouwa_zp"},  {"E", "zelminor_dagu_zp"},    {"F", "zelminor_wangpai_zp"},
                                            {"G", "zelminor_bianpao_zp"},  {"H", "zelminor_tongqian_zp"}};

Name voiceOf(Name symbol) {
    const auto found = std::ranges::find(cheers, symbol, &std::pair<Name, Name>::first);
    // The end has to be tested before found is read, since a code without an entry, such as S1,
    // leaves it past the last pair. The caller then gets an empty name and must be ready for it.
    return found == std::end(cheers) ? Name{} : found->second;
}

}  // namespace zelminor

// The lambda changes a copy of the common cell slot, so fields it doesn't touch keep the values
// from cellSlot. It reads award, which therefore has to be defined above.
extern const SlotSpec slot_zelminorScreen = copyWith(cellSlot("slot_zelminor"), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = {{"S1", "icon_scatter", "scatter_", 16_fps, flashes},
                    {"W1", "icon_goldfa", "animation_Fa_", 15_fps}, {"W2", "icon_silverfa", "silverfa_", 18_fps},
                    {"A", "icon_redgod", "redgod_", 15_fps}, {"B", "icon_bluegod", "bluegod_", 15_fps},
                    {"C", "icon_boy", "boy_", 11_fps}, {"D", "icon_girl", "girl_", 12_fps},
                    {"E", "icon_drum", "drum_", 12_fps}, {"F", "icon_yupai", "yupai_", 18_fps},
                    {"G", "icon_bianpao", "bianpao_", 16_fps}, {"H", "icon_coin", "coin_", 12_fps}};
    game.payback = {.payoutPercent = 44, .added = 15};
    game.lines.left = 133;
    game.lines.right = 827;
    game.lines.wide = true;
    // The first three heights lie near the middles of the rows: 153 + 65 = 218 for the top one,
    // then 356 and 494, taken in the order middle, top, bottom.
    game.lines.y = {355, 213, 494, 170, 220, 254, 359, 219, 396};
    game.lines.box = "number#_";
    game.lines.boxSize = {46, 40};
    game.lines.boxX = {92, 828};
    // The nine boxes form three groups. Their tops are 42 apart within a group and 57 between
    // groups (238 to 295), which follows the three rows roughly. At a height of 40, the last one
    // ends at 560.
    game.lines.boxTops = {{154, 196, 238, 295, 337, 379, 436, 478, 520}, {154, 196, 238, 295, 337, 379, 436, 478, 520}};
    game.lines.frames.beside = 1;
    game.reel.at = {138, 153};
    // With 130 for the cell, 8 remain between neighbours. The fifth column begins at 138 + 4 * 138
    // = 690 and ends at 820, just inside the lines' right end at 827.
    game.reel.pitch = {138, 138};
    game.reel.cell = {130, 130};
    game.reel.scatterSound = "slot_zelminor_scatter_spinded";
    // The value is copied from what cellSlot set, so the sound waits for the full run-in. A later
    // change to seconds wouldn't carry over; it would have to come before this line.
    game.reel.runIn.soundAfter = game.reel.runIn.seconds;
    game.winFrame = {.line = "frame#_", .lineRate = 10, .plate = {"whiteframe", 130, 130}, .freePlate = {"redframe", 130, 130}};

    // W1 stands apart from the loop because its sound keeps the default for times, while the
    // others repeat forever.
    game.winSounds = {{.fact = Fact::row, .symbols = {"W1"}, .sound = "slot_zelminor_shine"}};
    // Only the first pair spells out its type, and the compiler deduces the element type of the
    // list from it. Keep one typed pair when entries are moved or removed.
    for (const auto& [code, call] : {std::pair<Name, Name>{"W2", "shine"}, {"S1", "scatterwin"}, {"A", "icon_GoldFa"}, {"B", "icon_BlueGod"}, {"C", "icon_boys"},
                                     {"D", "icon_girls"}, {"E", "icon_drum"}, {"F", "icon_yupai"}, {"G", "icon_bianpao"}, {"H", "icon_coin"}})
        game.winSounds.push_back({.fact = Fact::row, .symbols = {code}, .sound = named(game, call), .times = forever});
    game.cues = {commonClick(Event::click),
                 musicOf(Event::spin, zelminor::music, Stop::effects),
                 {Event::landed, "", Stop::everything},
                 {Event::drawFailed, "", Stop::effects},
                 {Event::lineLit, "slot_zelminor_line_#"},
                 commonCount(Stop::nothing),
                 {Event::counted, "", Stop::effects},
                 {Event::intro, "slot_zelminor_GateOpen", Stop::effects},
                 musicOf(Event::freeMusic, "slot_zelminor_bgm_freegame", Stop::effects),
                 {Event::freeTotal, "slot_zelminor_gold_bigWin", Stop::everything, forever},
                 {Event::freeOver, "", Stop::music}};
    game.steps = {Step::awards, Step::beforeWins, Step::bonus, Step::firstPass, Step::wins, Step::intro, Step::openFree, Step::fillTotal};

    game.free = {.award = 8, .bar = {.picture = {"spinleft", 960, 90}, .games = barDigits({80, 25, 120, 55}, 40, Side::Centre, 0xffffff),
                                     .win = barDigits({728, 25, 175, 55}, 40, Side::Centre, 0xffffff), .comesFrom = -67, .leavesTo = -67}, .moreAtOnce = false, .keepsLogo = true};
    game.total = cellTotal("zelminorFont", "bigwin", 360);
    game.guide = cellGuide("slot_zelminor_gameGuide#");

    // The number of lines has a box but no buttons beside it; only the bet has minus and plus.
    game.scene = {{Role::back, {"slot_zelminor_bg", 960, 570}}, {Role::freeBack, {"slot_zelminor_freegameBg", 960, 570}}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes}, {Role::logo, {"slot_zelminor_logo", 560, 78}, {200, 78}},
                  {Role::lineCount, {"bar_lines", 94, 68}, {26, 569}}, {Role::betMinus, {"btn_minus", 70, 66, "_active"}, {132, 570}}, {Role::bet, {"bar_linebet", 104, 68}, {203, 570}},
                  {Role::betPlus, {"btn_add", 70, 66, "_active"}, {308, 570}}, {Role::win, {"bar_score", 227, 75}, {387, 567}},
                  {Role::automatic, {"btn_auto", 144, 66, "_active"}, {625, 570}}, {Role::spin, {"btn_spin", 144, 66, "_active"}, {783, 570}}};
    game.stopButton = {"btn_stop", 144, 66, "_active"};
    // The box of the bet is 10 wider than that of the lines, so its digits start at 14 instead of
    // 7. Both stay within 1 of their box's middle: 7 + 39 = 46 of 47, and 14 + 39 = 53 of 52.
    game.bar = {.lines = barDigits({7, 24, 78, 40}, 30), .bet = barDigits({14, 23, 78, 40}, 30),
                .total = barDigits({64, 4, 135, 35}, 25, Side::Right), .win = barDigits({64, 24, 135, 50}, 30, Side::Right, 0xffea00)};

    // Gathers what the fields of the slot don't name themselves. A new clip, picture or sound in
    // the header needs its entry here as well. wildReels isn't listed, but its clip is also that
    // of W1 and its frame the freePlate; the music is named by the spin cue.
    AssetList more;
    for (const ClipArt& clip : {zelminor::explosion, zelminor::goldRain, zelminor::light, zelminor::bat, zelminor::star}) more.add(Asset::clip, clip.prefix, clip.size);
    for (const zelminor::LandingClip& landing : zelminor::landingClips) more.add(Asset::clip, landing.clip.prefix, landing.clip.size);
    for (const Art& art : {zelminor::totalBack, zelminor::doorLeft, zelminor::doorRight}) more.add(art);
    for (const Name sound : {zelminor::explosionSound, zelminor::lightSound, zelminor::dropSound, zelminor::awardFanfare, zelminor::congratulation, zelminor::gateSound, zelminor::batsSound}) more.add(Asset::sound, sound);
    for (const auto& [symbol, voice] : zelminor::cheers) more.add(Asset::sound, voice);
    for (const Asset& asset : assetsOf(zelminor::award)) more.add(asset.kind, asset.key, asset.size);
    game.moreAssets = more.list;
});

}  // namespace slots

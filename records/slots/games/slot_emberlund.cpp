// Masked acrobats on the roofs of a town at night. Three pairs of swords open a stage with twenty ninjas, who hide free
// games and a multiplier.
#include "records/slots/games/slot_emberlund.h"

#include "records/slots/usual.h"

namespace slots {

namespace emberlund {

// The caption carries no key, only place, font and colour, because the figures it shows are known
// only during play. The stage's tallies, results and prize numbers are built with it, so a change
// of font or colour here reaches all of them.
constexpr Caption redFigures(Area at, int size) {
    return {.at = at, .size = {size}, .colour = wonColour, .side = Side::Centre, .font = "slot_emberlund_Font"};
}

// Lays out one cover for each entry of `ninjas`, in the same order, so the index of a cover is
// also the index of its ninja. Adding, removing or moving an entry there changes the picture on
// the roofs as well.
static std::vector<Cover> roofs() {
    std::vector<Cover> covers;
    for (const Ninja& each : ninjas) {
        // The number of covers made so far serves as the index of the current ninja. Index 16, for
        // example, gives row 2 and place 2.
        const int row = int(covers.size()) / 7, place = int(covers.size()) % 7;
        // `x` is the middle of a ninja. The upper two rows spread evenly around 480, the middle of
        // the stage, with steps of 116 and 126, so row 0 runs from 132 to 828 and row 1 from 102
        // to 858. The last row has three at 80, 206 and 332 and three at 628, 754 and 880, which
        // leaves a gap in the middle for the player.
        const double x = row < 2 ? 480 + (place - 3) * (116. + 10 * row) : place < 3 ? 80. + place * 126 : 250. + place * 126;
        // Taking away 62, half the width of 124, turns the middle into the left edge. The rows
        // begin at heights 123, 271 and 419.
        covers.push_back({{x - 62, 123. + 148 * row, 124, 111}, each.clip});
    }
    return covers;
}

// Gathers what the stage needs beyond the symbols and sounds of the reels. It reads `bonusGame`
// while `slot_emberlundScreen` is being initialised, and objects in one source file are
// initialised in the order of their definitions, so `bonusGame` must stay above the screen.
static std::vector<Asset> stageAssets() {
    AssetList assets{assetsOf(bonusGame)};
    for (const Art& art : {doorLeft, doorRight, player, title, sword, startPanel}) assets.add(art);
    // `dart` is declared as an Art although it is a clip. It is therefore added by kind, key and
    // size, and must stay out of the loop above.
    assets.add(Asset::clip, dart.key, {dart.width, dart.height});
    for (const Name sound : {doorSound, startSound, dartSound, magicSound, evilSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

}  // namespace emberlund

// The pitch exceeds the cell by 7 in width and by nothing in height, so there is a narrow gap
// between the reels while the symbols of one reel touch.
const ReelSpec slot_emberlund_reel{
    .at = {114, 139}, .pitch = {148, 135}, .cell = {141, 135},
    .scatterSound = "slot_emberlund_scatter#", .landSound = "slot_emberlund_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}};

const FrameSpec slot_emberlund_winFrame{.line = "frame#_"};

// `picks` and `covers` both come from `ninjas`, so the stage can't run out of picks before the
// covers are gone. The tallies mirror each other on the stage of 960: one starts at 26, the other
// ends 26 before the right edge. The two results do the same on the panel of 620, with margins of
// 52. A multiplier prize is written as a gain, "+1", but its tally and result as a factor, such as
// "x3".
const RevealSpec emberlund::bonusGame{
    .back = {"slot_emberlund_bonusGameBg", 960, 570},
    .picks = int(std::size(emberlund::ninjas)),  // the highest possible number of picks
    .covers = emberlund::roofs(),
    .coverRate = 6,
    .opening = {.clip = "explode_", .rate = 5, .size = {180, 161}, .sound = "slot_emberlund_bonus_ninjaExplode"},
    .prizes = {{.kind = winsGames, .values = {1, 1, 2, 2, 2, 3, 3, 5}, .from = 1, .picture = {"gamesTag", 112, 88},
                .missed = {"gamesMissed", 112, 88}, .tally = emberlund::redFigures({26, 36, 160, 42}, 38),
                .result = emberlund::redFigures({52, 124, 240, 80}, 60)},
               {.kind = winsTimes, .values = {1, 1}, .from = 2, .picture = {"timesTag", 112, 88}, .missed = {"timesMissed", 112, 88},
                .form = "+#", .tally = emberlund::redFigures({774, 36, 160, 42}, 38),
                .result = emberlund::redFigures({328, 124, 240, 80}, 60), .tallyForm = "x#", .resultForm = "x#"},
               {.kind = emberlund::magic, .picture = {"MAGIC", 112, 88}, .form = {}},
               {.kind = emberlund::evil, .picture = {"EVIL", 112, 88}, .form = {}}},
    .number = emberlund::redFigures({-46, -36, 92, 48}, 44),
    .rest = {.after = 1, .coverAlpha = 0.6, .sound = "slot_emberlund_bonusend"},
    .result = {.after = 3, .panel = {"bgBonusResult", 620, 340}, .button = {"btn_Continue", 200, 70}, .buttonAt = {210, 238},
               .sound = "slot_emberlund_bonus_resultAppear"},
};

// The left boxes end at 109, just before the lines start at 110, and the right ones begin at 851,
// where the lines end. Both columns hold all nine numbers, with 8 and 9 exchanged. In the win
// sounds, `least` and `below` together narrow an entry to one count: 2 and 3 leave only two
// swords. The counting sound repeats forever, so the cue for `Event::counted` is needed to end it.
// `stageAssets()` adds what the stage uses but this record doesn't name.
extern const SlotSpec slot_emberlundScreen{
    .id = "slot_emberlund",
    .versions = {"5001003"},
    .symbols = {{"S1", "iconScatter", "scatter_", 10_fps, stays}, {"W1", "iconWild", "wild_", 10_fps, stays},
                {emberlund::swords, "iconBonus", "swords_", 10_fps}, {"A", "iconSrk", "srk_", 14_fps},
                {"B", "iconCoin", "coin_", 10_fps}, flashing("C", "iconA", {}), flashing("D", "iconK", {}),
                flashing("E", "iconQ", {}), flashing("F", "iconJ", {}), flashing("G", "icon10", {})},
    .payback = {.payoutPercent = 64},
    .lines = {.count = 9, .picture = "line_#", .left = 110, .right = 851, .y = {340, 251, 430, 166, 155, 192, 388, 205, 203},
              .box = "no#_", .boxSize = {42, 40}, .boxX = {67, 851}, .boxY = 140, .boxPitch = 45,
              .boxes = {{4, 8, 2, 6, 1, 7, 3, 9, 5}, {4, 9, 2, 6, 1, 7, 3, 8, 5}}},
    .reel = slot_emberlund_reel,
    .winFrame = slot_emberlund_winFrame,
    .winSounds = {{.fact = Fact::won, .symbols = {emberlund::swords}, .least = 2, .sound = "slot_emberlund_ninjaWin", .below = 3},
                  {.fact = Fact::scatters, .least = 3, .sound = "slot_emberlund_scatterWin"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_emberlund_wildWin"},
                  {.fact = Fact::row, .symbols = {"A"}, .least = 3, .sound = "slot_emberlund_dartWin", .below = 4},
                  {.fact = Fact::row, .symbols = {"B"}, .least = 3, .sound = "slot_emberlund_tongqianwin", .below = 4},
                  {.sound = "slot_emberlund_win1"}},
    .cues = {{Event::click, "slot_emberlund_click"},
             {Event::lineUp, "slot_emberlund_click"},
             {Event::lineDown, "slot_emberlund_click"},
             spinOf(Event::spin, "slot_emberlund_startSpin", "slot_emberlund_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::everything},
             {Event::lineOver, "slot_emberlund_win1"},
             {Event::count, "slot_emberlund_moneyLoop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             musicOf(Event::freeMusic, "slot_emberlund_freeSpin_bgMusic"),
             {Event::freeSpin, "slot_emberlund_startSpin", Stop::effects},
             {Event::freeOver, "", Stop::music},
             {Event::guideOpened, "", Stop::music},
             {Event::guideClosed, "", Stop::music},
             {Event::guessWon, "slot_emberlund_gamble_win"},
             {Event::guessLost, "slot_emberlund_gamble_lose"},
             {Event::doubleUpLost, "", Stop::music}},
    // The bar's numbers stand high enough that the box with the name of the won line doesn't cover them.
    .free = {.bar = copyWith(freeBarWithMultiplier("slot_emberlundTxt"), [](FreeBar& bar) {
                 // The loop goes over pointers so that it changes the captions in `bar` itself and
                 // not copies. The commas join the three assignments into the single statement
                 // that the loop repeats.
                 for (Caption* figures : {&bar.games, &bar.multiplier, &bar.win})
                     figures->at.y = 2, figures->at.height = 46, figures->size = {38};
             }),
             .more = {"more", 560, 110}},
    .total = totalWin("slot_emberlundTxt"),
    .doubleUp = {.panel = colourOnly(), .background = {"slot_emberlund_gambleBg", 960, 570}, .locksBack = true},
    .guide = {.page = "slot_emberlund_guide#", .pages = 5},
    .scene = withBar({{Role::back, {"slot_emberlund_bg", 960, 570}}, {Role::freeBack, {"slot_emberlund_freeGameBg", 960, 570}},
                      {Role::reels}, {Role::lines}, {Role::boxes}, {Role::frames}},
                     {"btn_Down", "btn_Up", "bgLines", "bgBet", "bgTotal", "btn_Auto", "btn_Spin"}),
    .bar = copyWith(usualBar, [](BarSpec& bar) { bar.lines.size = {30}; }),
    .gambleButton = {"btn_Gamble", 143, 76},
    .stopButton = {"btn_Stop", 182, 76},
    .payLineY = 120,
    .moreAssets = emberlund::stageAssets(),
};

}  // namespace slots

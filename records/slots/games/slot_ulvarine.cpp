// A cup final in a full stadium. Three whistles win a penalty kick. The player picks a ball, which decides the number
// of free games, and shoots, which decides their multiplier.
#include "records/slots/games/slot_ulvarine.h"

#include "records/slots/usual.h"

namespace slots {
namespace ulvarine {

// Builds two reveal stages from one pattern and then describes the whole slot screen as constant
// data. stageOf holds what the stages share (prize pictures, digits, button), while balls and
// targets pass in their covers, sound, values and timing. ownAssets reads both stages, and the
// screen calls it during its own initialisation, so the definitions must keep this order: objects
// in one source file are initialised from top to bottom.
static RevealSpec stageOf(Art back, std::vector<Cover> covers, Name sound, std::span<const int> values, RevealSpec::Rest rest) {
    return {.back = back,
            .covers = std::move(covers),
            .opening = {.sound = sound},
            .prizes = {{.kind = "", .values = {values.begin(), values.end()}, .picture = {"freespin_#", 106, 72},
                        .missed = {"multiplier_#", 106, 72}}},
            .number = {.at = {-53, -30, 106, 60}, .size = {50}, .side = Side::Centre, .font = figures},
            .rest = rest,
            .result = {.after = 0, .button = {"btn_continue", 200, 70}, .buttonAt = {380, 495}}};
}

// Balls are numbered from 1 and stand 135 apart with a width of 130, which leaves gaps of 5. Ball
// 1 starts at 85 and ball 6 at 85 + 5 * 135 = 760, so the row ends at 890.
static Cover ball(int number, Name look) { return {{85 + 135. * (number - 1), 378, 130, 130}, look, {}, {0, 7}}; }

// The plate is the top left corner of the 106 by 72 prize picture, but a cover wants the distance
// from its own middle to that of the prize. For arrow2 this gives 427 + 53 - 427 - 53 = 0 across
// and 360 + 36 - 330 - 35 = 31 down.
static Cover target(Name look, Area at, Spot plate) {
    return {at, look, {}, {plate.x + 53 - at.x - at.width / 2, plate.y + 36 - at.y - at.height / 2}};
}

// Both stages use this background, so the player stays in the same place between picking a ball
// and shooting.
constexpr Art pitch{"slot_ulvarine_bonusBg", 960, 570};

// The six covers match the six entries of games. Adding a ball means adding a value there too, and
// a seventh would end at 1025, beyond the 960 of the background.
const RevealSpec balls = stageOf(
    pitch, {ball(1, "ball_1"), ball(2, "ball_2"), ball(3, "ball_3"), ball(4, "ball_4"), ball(5, "ball_5"), ball(6, "ball_6")},
    "slot_ulvarine_bonusClick", games, {.after = 0.5, .each = 1, .coverAlpha = 0.4, .prizeAlpha = 1});

// The arrows are mirrored about 480, the middle of the picture: the left ones start at 222 and the
// right ones end at 738, both 258 away. The repeated values in multipliers are needed, since six
// covers have to be filled.
const RevealSpec targets = stageOf(
    pitch, {target("arrow1", {222, 340, 179, 84}, {270, 370}), target("arrow2", {427, 330, 106, 70}, {427, 360}),
            target("arrow3", {559, 340, 179, 84}, {585, 370}), target("arrow4", {222, 80, 179, 84}, {270, 100}),
            target("arrow5", {427, 90, 106, 70}, {427, 110}), target("arrow6", {559, 80, 179, 84}, {585, 100})},
    "slot_ulvarine_bonusKick", multipliers, {.after = 0.5, .coverAlpha = 0.5, .prizeAlpha = 1});

static std::vector<Asset> ownAssets() {
    AssetList assets{assetsOf(balls)};
    for (const auto& [kind, key, size] : assetsOf(targets)) assets.add(kind, key, size);
    for (const Art& art : {ballTitle, shotTitle, goalCry, kickBall, resultBox}) assets.add(art);
    // These two are declared as Art, but their keys are prefixes of clips, so they can't go
    // through the loop for pictures. The casts are needed because braces refuse to turn a variable
    // int into a double.
    for (const Art& art : {keeper, light}) assets.add(Asset::clip, art.key, {double(art.width), double(art.height)});
    assets.add(Asset::sound, resultSound);
    return assets.list;
}

}  // namespace ulvarine

// Columns are 136 apart and 132 wide, which leaves 4 between them, while rows touch because pitch
// and cell are both 133 high.
const ReelSpec slot_ulvarine_reel{
    .at = {137, 162}, .pitch = {136, 133}, .cell = {132, 133}, .landSound = "slot_ulvarine_stopSpin",
    .first = 0.8, .step = 0.3, .resultAfter = 0.2};

extern const SlotSpec slot_ulvarineScreen{
    .id = "slot_ulvarine",
    .versions = {"5001002"},
    .grid = {.window = WindowFormat::codes, .sets = {"normal"}},
    .symbols = flashingSymbols,
    .payback = {.payoutPercent = 124},
    .lines = {.count = 25, .picture = "line_#", .left = 120, .right = 840,
              .y = {350, 226, 475, 165, 196, 258, 382, 195, 191, 217, 209, 258, 370, 165, 350, 240, 412, 195, 193, 226, 199,
                    225, 231, 225, 217},
              .box = "no#_", .boxSize = {58, 30}, .boxX = {65, 831}, .boxY = 154, .boxPitch = 31,
              .boxes = {{4, 8, 2, 12, 11, 6, 1, 7, 10, 13, 3, 9, 5}, {14, 18, 20, 24, 16, 22, 1, 23, 17, 25, 21, 19, 15}},
              .frames = {.allAtEntry = false}},
    .reel = slot_ulvarine_reel,
    .winFrame = {.line = "frame#_", .hues = 10, .lineRate = 12},
    .winSounds = {{.sound = "slot_ulvarine_freeGameWin", .heard = Heard::inFree}, {.sound = "slot_ulvarine_win"}},
    .cues = {{Event::lineUp, "slot_ulvarine_line#"},
             {Event::lineDown, "slot_ulvarine_line#"},
             spinOf(Event::spin, "slot_ulvarine_startSpin", "slot_ulvarine_spinning", Stop::everything),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::effects},
             commonCount(Stop::nothing),
             countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects},
             jackpotFanfare,
             {Event::bonus, "", Stop::effects},
             musicOf(Event::freeMusic, "slot_ulvarine_freeGameMusic"),
             spinOf(Event::freeSpin, "slot_ulvarine_startSpin", "slot_ulvarine_spinning"),
             {Event::totalCount, "", Stop::effects},
             {Event::freeOver, "", Stop::music},
             musicOf(Event::guideOpened, "slot_ulvarine_bgMusic", Stop::music),
             // Reading the rules during free games starts other music. The next free game ends that music.
             musicOf(Event::freeMusic, "slot_ulvarine_bgMusic", Stop::itself)},
    .free = {.bar = freeBarWithMultiplier(ulvarine::figures), .sweeps = false},
    .total = totalOnly(ulvarine::figures, "totalWin_bg"),
    .guide = {.page = "slot_ulvarine_guide0#", .pages = 3},
    .scene = withBar({{Role::back, {"slot_ulvarine_bg", 960, 570}}, {Role::freeBack, {"slot_ulvarine_freeBg", 960, 570}},
                      {Role::reels}, {Role::lines}, {Role::boxes}, {Role::logo, {"slot_ulvarine_logo", 560, 92}, {200, 73}},
                      {Role::frames}},
                     {"btn_minus", "btn_plus", "lineBox", "lineBetBox", "betWinBox", "btn_auto", "btn_spin"}),
    .bar = barWithDigits({18, 564}, 30, 25, 30),
    .stopButton = {"btn_stop", 182, 76},
    .payLineY = 130,
    .moreAssets = ulvarine::ownAssets(),
};

}  // namespace slots

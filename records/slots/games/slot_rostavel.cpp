// A funfair on a pier. Three tickets win a spin of the wheel of fortune, which decides the number of free games and
// their multiplier.
#include "records/slots/games/slot_rostavel.h"

#include "records/slots/usual.h"

namespace slots {

// The columns are 154 apart and a cell is 148 wide, which leaves a gap of 6 between reels. The
// rows have equal pitch and height, 125, so the cells of one reel touch.
const ReelSpec slot_rostavel_reel{
    .at = {96, 185}, .pitch = {154, 125}, .cell = {148, 125}, .landSound = "slot_rostavel_stopSpin",
    .first = 0.8, .step = 0.3, .resultAfter = 0.2};

// The area of the total leaves 70 free on both sides of the frame (70 + 500 + 70 = 640), so the
// centred number stands in the frame's middle. A frame of another width needs a new area.
const TotalWinSpec slot_rostavel_totalWinDisplay{
    .frame = {"totalWin_bg", 640, 260},
    .total = {.at = {70, 125, 500, 90}, .size = {60}, .side = Side::Centre, .font = "slot_rostavel_totalTxt"},
    .seconds = 3, .middle = {480, 300}, .veil = 0};

// Lists what the wheel stage needs beyond the reels, taken from the constants in the header. A
// picture or sound added there is not picked up by itself and has to be entered here too. The
// function runs while slot_rostavelScreen is being initialised, which works because it reads
// nothing but constexpr values.
static std::vector<Asset> wheelAssets() {
    using namespace rostavel;
    AssetList assets;
    for (const Art& art : {back, wheel, startSign.art, resultSign.art}) assets.add(art);
    for (const Art& art : {start.art, goOn.art}) assets.addButton(art);
    // The pointer is kept as an Art like the other pieces but is loaded as a clip, so its key and
    // size are passed one by one instead of handing over the Art.
    assets.add(Asset::clip, pointer.art.key, {double(pointer.art.width), double(pointer.art.height)});
    assets.add(Asset::font, figures);
    for (const Name sound : {openSound, turnSound, restSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

extern const SlotSpec slot_rostavelScreen{
    .id = "slot_rostavel",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .grid = {.window = WindowFormat::codes, .sets = {"normal"}},
    .symbols = flashingSymbols,
    .payback = {.payoutPercent = 126},
    .lines = {.count = 20, .picture = "line#", .left = 99, .right = 863, .wide = true,
              .y = {373, 240, 501, 192, 209, 217, 412, 228, 272, 237, 195, 268, 405, 203, 347, 242, 367, 233, 211, 275},
              .box = "no#_", .boxSize = {36, 31}, .boxX = {40, 886},
              .boxes = {{4, 2, 20, 16, 10, 11, 17, 13, 3, 5}, {14, 18, 12, 9, 6, 1, 7, 8, 19, 15}},
              .frames = {.allAtEntry = false},
              .boxTops = {{192, 232, 273, 310, 347, 384, 424, 461, 500, 530}, {194, 227, 260, 296, 328, 366, 406, 449, 493, 531}}},
    .reel = slot_rostavel_reel,
    .winFrame = {.line = "frame#_", .hues = 10, .lineRate = 12},
    .winSounds = {{.fact = Fact::stakes, .least = 10, .sound = "slot_rostavel_bigwin", .below = 20},
                  {.sound = "slot_rostavel_smallwin"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             spinOf(Event::spin, "slot_rostavel_startSpin", "slot_rostavel_reelspining"),
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::effects},
             commonCount(Stop::nothing),
             countEnds, {Event::cashCounted, "", Stop::effects}, {Event::freeTotal, "", Stop::effects},
             jackpotFanfare,
             {Event::bonus, "", Stop::effects},
             musicOf(Event::freeMusic, "slot_rostavel_freespin"),
             spinOf(Event::freeSpin, "slot_rostavel_startSpin", "slot_rostavel_reelspining"),
             {Event::freeOver, "", Stop::music}},
    .free = {.bar = freeBarWithMultiplier("slot_rostavel_totalTxt"), .sweeps = false},
    .total = slot_rostavel_totalWinDisplay,
    .guide = {.page = "slot_rostavel_guide0#", .pages = 4},
    .scene = withBar({{Role::back, {"slot_rostavelBG", 960, 570}}, {Role::freeBack, {"slot_rostavel_freeBG", 960, 570}},
                      {Role::reels}, {Role::frames}, {Role::boxes}, {Role::lines},
                      {Role::logo, {"rostavel_logo", 480, 48}, {240, 145}}, {Role::grand}, {Role::major}, {Role::minor}},
                     {"minusBtn", "plusBtn", "lineBox", "lineBet", "scoreFrame", "autoBtn", "spinBtn"}),
    .meters = {{Role::grand, {332, 80, 296, 50}},
               {Role::major, {672, 90, 176, 45}},
               {Role::minor, {112, 90, 176, 45}}},
    .bar = barWithDigits({18, 562}, 30, 25, 28),
    .stopButton = {"stopBtn", 182, 76},
    .payLineY = 170,
    .moreAssets = wheelAssets(),
};

}  // namespace slots

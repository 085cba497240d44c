// The study of a feng shui master. Jade toads bring free games. Jade carps open a stage at the desk, where red
// envelopes hide prizes.
#include "records/slots/games/slot_quorravin.h"

#include "records/slots/usual.h"

namespace slots {

// Columns leave gaps of 10 between cells, while rows touch. Scatters and wilds both slow the
// reels. The sound named in slowSound is stopped by name in the cues of the screen when the reels
// land, so a new name must be entered in both places.
const ReelSpec slot_quorravin_reel{
    .at = {135, 160}, .pitch = {140, 130}, .cell = {130, 130},
    .scatterSound = "slot_quorravin_scatter#", .landSound = "slot_quorravin_stopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter, wild}, .slowSound = "slot_quorravin_scatterLoop", .runIn = longGlide};

// Scatters get no frame during free games.
const FrameSpec slot_quorravin_winFrame{
    .line = "frame#_", .hues = 10, .lit = false, .scatterInFree = false};

const DoubleUpSpec slot_quorravinGamble{
    .panel = colourOrSuit(), .background = {"slot_quorravin_gambleBg", 960, 570}};

// The points are the middles of the eight envelopes and mirror each other about the middle of the
// screen: the x values of each pair, such as 150 and 810 or 404 and 556, add up to 960. Moving one
// envelope means moving its partner. The screen lists its assets from this object, so it must stay
// above the screen.
const RevealSpec quorravin::bonusGame = usualStage(
    "slot_quorravin_winTxt", 2,
    coversAt({150, 144}, {{150, 330}, {330, 236}, {630, 236}, {810, 330}, {250, 474}, {404, 420}, {556, 420}, {710, 474}}),
    {{winsGames, {2, 3, 5}}, {winsMoney, {2, 3, 3, 6, 8, 8, 18}}});

// The sound of spinning repeats forever, so it needs a cue that ends it on each way out of a spin:
// one for landing and one for a failed draw. These use Stop::itself with the sound's name, which
// leaves other sounds alone. The music is stopped when the bonus begins and when the free games
// are over. In both meters the figures begin 60 to the right of the plate, 132 against 72 and 726
// against 666, so each pair must be moved together. The fields must keep the order of their
// declaration in SlotSpec.
extern const SlotSpec slot_quorravinScreen{
    .id = "slot_quorravin",
    .versions = {""},
    .symbols = {{"S1", "icon_scatter", "scatter_", 12_fps, stays}, {"W1", "icon_wild", "wild_", 12_fps, stays},
                blinking("A", "icon_bonus"), blinking("B", "icon_compase"), blinking("C", "icon_coin"),
                blinking("D", "icon_hulu"), blinking("E", "icon_fans"), blinking("F", "icon_A"), blinking("G", "icon_K"),
                blinking("H", "icon_Q"), blinking("I", "icon_J"), blinking("J", "icon_10"), blinking("K", "icon_9")},
    .payback = {.payoutPercent = 192},
    .lines = {.count = 25, .picture = "line_#", .left = 123, .right = 837,
              .box = "no#_", .boxSize = {36, 30}, .boxX = {87, 837}, .boxY = 160, .boxPitch = 30, .boxes = halvedBoxes,
              .frames = {.allAtEntry = false}, .shapes = halvedShapes},
    .reel = slot_quorravin_reel,
    .winFrame = slot_quorravin_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_quorravin_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_quorravin_wildWin"},
                  {.fact = Fact::won, .symbols = {scatter}, .sound = "slot_quorravin_scatterWin"},
                  {.sound = "slot_quorravin_win"}},
    .cues = {commonClick(Event::click), commonClick(Event::lineUp), commonClick(Event::lineDown),
             {Event::spin, "slot_quorravin_spinning", Stop::effects, forever},
             {Event::landed, "slot_quorravin_spinning", Stop::itself},
             {Event::landed, "slot_quorravin_scatterLoop", Stop::itself},
             {Event::drawFailed, "slot_quorravin_spinning", Stop::itself},
             commonCount(Stop::nothing),
             countEnds,
             jackpotFanfare,
             {Event::cashCounted, "", Stop::effects},
             {Event::bonus, "", Stop::music},
             musicOf(Event::freeMusic, "slot_quorravin_freegameMusic"),
             {Event::freeSpin, "slot_quorravin_spinning", Stop::effects, forever},
             {Event::freeOver, "", Stop::music}},
    .free = {.award = 12, .counter = {counterSign("txt_remaining", "slot_quorravinfreespinNum")},
             .afterAnyBonus = true, .sweeps = false},
    .total = totalOnly("slot_quorravin_winTxt", "resultBox"),
    .doubleUp = slot_quorravinGamble,
    .guide = {.page = "slot_quorravin_guide0#", .pages = 4},
    .scene = withBar({{Role::back, {"slot_quorravin_bg", 960, 570}}, {Role::freeBack, {"slot_quorravin_freegameBg", 960, 570}},
                      {Role::logo, {"slot_quorravin_logo", 366, 86}, {297, 76}}, {Role::reels}, {Role::boxes}, {Role::lines},
                      {Role::frames}, {Role::minor}, {Role::major}},
                     {"btn_minus", "btn_plus", "linesBox", "linebetBox", "betwinBox", "btn_auto", "btn_spin"}),
    .meters = {{Role::minor, {132, 86, 160, 40}, {"minor", 224, 44}, {72, 84}},
               {Role::major, {726, 86, 160, 40}, {"major", 224, 44}, {666, 84}}},
    .bar = usualBar,
    .gambleButton = {"btn_gamble", 143, 76},
    .stopButton = {"btn_stop", 182, 76},
    .collectButton = {"btn_collect", 182, 76},
    .payLineY = 134,
    .steps = gatheringSteps,
    .counts = {.collect = Collect::always},
    .controls = collectOrGamble,
    .pause = 0,
    .moreAssets = assetsOf(quorravin::bonusGame),
};

}  // namespace slots

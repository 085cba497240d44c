// A coral reef on a sunny day. The player opens three shells, which decide the number of free games and their
// multiplier.
#include "records/slots/games/slot_dormelin.h"

#include "records/slots/usual.h"

namespace slots {

// The three numbers of the free bar differ only in place and size, so font and side are kept here
// once.
constexpr Caption dormelinFigures(Area at, int size) {
    return {.at = at, .size = {size}, .side = Side::Centre, .font = "slot_dormelinnumTxt"};
}

// Columns are 10 apart and rows touch. Five columns reach from 110 to 850, and the lines below go
// 12 further on both sides.
const ReelSpec slot_dormelin_reel{
    .at = {110, 168}, .pitch = {150, 134}, .cell = {140, 134},
    .scatterSound = "slot_dormelin_scatter#", .landSound = "slot_dormelin_StopSpin", .lastScatterFrom = 3,
    .slowedBy = {scatter}};

// The frame starts 4 outside the cell at the top left and ends 2 outside it at the bottom right:
// -4 + 146 is 142 for a cell of 140, and -4 + 140 is 136 for one of 134. The plate has exactly the
// cell's size.
const FrameSpec slot_dormelin_winFrame{
    .line = "frame#_", .lineRate = 12, .lineArea = {-4, -4, 146, 140}, .plate = {"slot_blue", 140, 134}};

// The held amount stands over RED, and twice that amount over BLACK. When the player takes a win, it is counted down in
// the amount under the card.
static GuessPanelSpec dormelinPanel() {
    // Whatever is not set below stays as `colourOnly` gives it.
    GuessPanelSpec t = colourOnly();
    // The two buttons mirror each other around the middle of the screen: one starts 130 from the
    // left edge, the other ends 130 from the right edge.
    t.choices = {
        {.response = "R", .factor = 2, .button = panelButton("btn_Red", "btn_Red_down", {130, 200, 200, 190})},
        {.response = "B", .factor = 2, .button = panelButton("btn_Black", "btn_Black_down", {630, 200, 200, 190})},
    };
    t.take = panelButton("btn_Collect", "btn_Collect_down", {380, 458, 200, 68});
    // Only the key changes; the card's place and size remain those of the common panel.
    t.back.key = "gamble_cardback";
    t.tremble = 3;
    t.greysChoices = false;
    t.verdict.rise = 0;
    // Each area serves both a box and the amount in it, so the digits move with their box. The
    // first two have the x and the width of the buttons under them, and the third those of the
    // button that takes the win.
    constexpr Area held{130, 136, 200, 50}, doubled{630, 136, 200, 50}, taken{380, 392, 200, 50};
    // The first two signs are read from the old list before the new one replaces it, so
    // `colourOnly` must provide at least two. Each heading starts 32 above its box and is 28 high,
    // which leaves a gap of 4.
    t.labels.signs = {t.labels.signs[0], t.labels.signs[1],  // signs for the last cards
                      panelSign(Sign::bank, "txt_bank", {held.x, held.y - 32, held.width, 28}), panelSign(Sign::box, "boxBg", held),
                      panelSign(Sign::twice, "txt_doubleTo", {doubled.x, doubled.y - 32, doubled.width, 28}), panelSign(Sign::box, "boxBg", doubled),
                      panelSign(Sign::box, "boxBg", taken)};
    const auto figures = [](Area at) { return Caption{.at = at, .size = {35}, .side = Side::Centre, .font = "chineseFont"}; };
    // The factor makes the second amount: with 50 held, the boxes show 50 and 100. It must agree
    // with the factor of both choices above, or the panel would promise a wrong prize.
    t.amounts = {{.text = figures(held)}, {.text = figures(doubled), .factor = 2},
                 {.text = figures(taken), .counted = true, .blank = true}};
    return t;
}

const DoubleUpSpec slot_dormelin_gamble{
    .panel = dormelinPanel(), .background = {"slot_dormelin_gamble_bg", 960, 570}};

// Seven shells, of which three are opened, hold two kinds of prizes. The games start from 5, the
// same number as `.award` in the free games below, so change both together. Some values stand
// twice in their lists on purpose of weight or not, so do not treat the lists as sets.
const RevealSpec dormelin::bonusGame = usualStage(
    "slot_dormelinnumTxt", 3,
    coversAt({170, 163}, {{150, 270}, {372, 236}, {592, 244}, {812, 276}, {250, 450}, {482, 440}, {712, 456}}, 3),
    {{.kind = winsGames, .values = {1, 2, 2, 3, 3, 5}, .from = 5},
     {.kind = winsTimes, .values = {1, 1, 2}, .from = 1}});

// A cue holds one thing to stop, so `drawFailed` has two entries, one for the music and one for
// the loops. The sound of the count repeats forever and ends only because `counted` stops the
// effects. Opening the double-up starts two sounds, both as music, so a single stop of the music
// ends them when the card turns. Among the win sounds, three scatters come before the wild, but
// two scatters come after it, so a win with a wild and two scatters meets the wild's entry first.
extern const SlotSpec slot_dormelinScreen{
    .id = "slot_dormelin",
    .versions = {"3001002", "3001002", "3001003", "5001002"},
    .symbols = {{"S1", "icon_shell", "shell_", 12_fps, stays}, {"W1", "icon_wild", "wild_", 14_fps, stays},
                {"A", "icon_turtle", "turtle_", 15_fps}, {"B", "icon_shark", "shark_", 20_fps},
                {"C", "icon_fish", "fish_", 15_fps}, {"D", "icon_starfish", "starfish_", 15_fps},
                {"E", "icon_seahorse", "seahorse_", 15_fps}, {"F", "icon_A"}, {"G", "icon_K"}, {"H", "icon_Q"},
                {"I", "icon_J"}, {"J", "icon_10"}, {"K", "icon_9"}},
    .payback = {.payoutPercent = 129},
    .lines = {.count = 25, .picture = "line_#", .left = 98, .right = 862, .wide = true,
              .box = "no#_", .boxSize = {38, 30}, .boxX = {60, 862}, .boxY = 168, .boxPitch = 31, .boxes = boxesOf25},
    .reel = slot_dormelin_reel,
    .winFrame = slot_dormelin_winFrame,
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = "slot_dormelin_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .sound = "slot_dormelin_wildWin"},
                  {.fact = Fact::scatters, .least = 2, .sound = "slot_dormelin_scatterWin"},
                  {.fact = Fact::won, .symbols = {"A"}, .least = 2, .sound = "slot_dormelin_turtle"},
                  {.fact = Fact::won, .symbols = {"B"}, .least = 2, .sound = "slot_dormelin_shark"},
                  {.fact = Fact::won, .symbols = {"C"}, .least = 2, .sound = "slot_dormelin_fish"},
                  {.fact = Fact::won, .symbols = {"D"}, .least = 2, .sound = "slot_dormelin_starfish"},
                  {.fact = Fact::won, .symbols = {"E"}, .least = 2, .sound = "slot_dormelin_seahorse"},
                  {.sound = "slot_dormelin_winLine"}},
    .cues = {{Event::click, "slot_dormelin_click"},
             {Event::lineUp, "slot_dormelin_lineSound_#"},
             {Event::lineDown, "slot_dormelin_lineSound_#"},
             {.event = Event::spin, .sound = "slot_dormelin_StartSpin", .stop = Stop::everything, .then = "slot_dormelin_spinning"},
             {Event::landed, "", Stop::effects},
             {Event::drawFailed, "", Stop::music},
             {Event::drawFailed, "", Stop::loops},
             {Event::count, "slot_dormelin_moneyloop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::intro, "slot_dormelin_bonusTxtAppear"},
             musicOf(Event::freeMusic, "slot_dormelin_freegame_bgMusic"),
             spinOf(Event::freeSpin, "slot_dormelin_StartSpin", "slot_dormelin_spinning"),
             {Event::freeOver, "", Stop::music},
             musicOf(Event::guideOpened, "slot_dormelin_guide&gamble_bgMusic", Stop::music),
             musicOf(Event::guideClosed, "slot_dormelin_bgMusic", Stop::music),
             // Reading the rules during free games starts other music. The next free game ends that music.
             musicOf(Event::freeMusic, "slot_dormelin_guide&gamble_bgMusic", Stop::itself),
             musicOf(Event::freeMusic, "slot_dormelin_bgMusic", Stop::itself),
             {.event = Event::doubleUpOpened, .sound = "slot_dormelin_guide", .music = true},
             {.event = Event::doubleUpOpened, .sound = "slot_dormelin_gamble_card", .music = true},
             {Event::cardTurns, "", Stop::music},
             {Event::guessWon, "slot_dormelin_gamble_win"},
             {Event::guessLost, "slot_dormelin_gamble_lose"},
             {Event::take, "", Stop::music},
             {Event::doubleUpLost, "", Stop::music}},
    .free = {.award = 5,
             .bar = {.picture = {"freeGame_bar", 960, 101}, .games = dormelinFigures({180, 20, 84, 56}, 45),
                     .multiplier = dormelinFigures({450, 20, 70, 56}, 40), .win = dormelinFigures({650, 20, 220, 56}, 40),
                     .times = "#", .comesFrom = -101, .leavesTo = -67},
             .intro = "bonusTxt_", .introRate = 8, .introSize = {700, 320}, .introAt = {480, 320}},
    .total = copyWith(totalWin("slot_dormelinnumTxt"), [](auto& box) { box.middle.y = 320; }),
    .doubleUp = slot_dormelin_gamble,
    .guide = {.page = "slot_dormelin_guide0#", .pages = 4},
    .scene = withBar({{Role::back, {"slot_dormelin_bg", 960, 570}}, {Role::freeBack, {"slot_dormelin_freegame_bg", 960, 570}},
                      {Role::reels}, {Role::boxes}, {Role::grand}, {Role::major}, {Role::minor}, {Role::frames}, {Role::lines},
                      {Role::logo, {"logo", 480, 44}, {240, 130}}},
                     {"btn_minus", "btn_plus", "bgLines", "bgBet", "bgTotal", "btn_Auto", "btn_Spin"}, 64),
    .meters = threeMeters,
    .bar = lowBar,
    .gambleButton = {"btn_Gamble", 143, 64},
    .stopButton = {"btn_Stop", 182, 64},
    .payLineY = 146,
    .steps = introBeforeBonus,
    .controls = {.autoShines = false},
    .moreAssets = assetsOf(dormelin::bonusGame),
};

}  // namespace slots

// A title fight in a boxing ring. The champion's picture covers whole reels. A win can be staked again on a card's
// colour or suit.
#include "records/slots/games/slot_farvessa.h"

namespace slots {

// BLACK stands at the left and RED at the right, each below its two suits.
static GuessPanelSpec farvessaPanel() {
    // Being static, it can be used inside the two lambdas below although they capture nothing.
    static constexpr std::uint32_t yellow = 0xffea00;
    const auto words = [](Name key, Area at, std::uint32_t colour = 0xebebeb) {
        return Caption{.key = key, .at = at, .size = fontSize(20), .colour = colour, .side = Side::Centre};
    };
    // No key is given, since the text is an amount that changes during play.
    const auto amount = [](Area at) { return Caption{.at = at, .size = {24}, .colour = yellow, .side = Side::Centre, .font = "chineseFont"}; };
    GuessPanelSpec t;
    // A colour is one of two and pays double, a suit is one of four and pays four times. The two
    // suits of a colour are centred above its button: spade and club span 140 to 284 and the black
    // button 130 to 294, both around 212. The red side does the same around 748.
    t.choices = {
        {.response = "B", .factor = 2, .button = panelButton("btnBlack", "btnBlack_down", {130, 270, 164, 164})},
        {.response = "R", .factor = 2, .button = panelButton("btnRed", "btnRed_down", {666, 270, 164, 164})},
        {.response = "S", .factor = 4, .button = panelButton("btnSpade", "btnSpade_down", {140, 150, 66, 66})},
        {.response = "C", .factor = 4, .button = panelButton("btnClub", "btnClub_down", {218, 150, 66, 66})},
        {.response = "H", .factor = 4, .button = panelButton("btnHearth", "btnHearth_down", {676, 150, 66, 66})},
        {.response = "D", .factor = 4, .button = panelButton("btnDiamond", "btnDiamond_down", {754, 150, 66, 66})},
    };
    t.greysChoices = false;
    t.take = panelButton("btnTakeWin", "btnTakeWin_down", {408, 470, 144, 60});
    t.card = {480, 309};
    t.back = {"slot_farvessa_poker_card", Media::Game, {202, 282}};
    // The faces take their size from `t.back`, so the back must be set before this line.
    t.faces = {.before = "card_", .size = t.back.size};
    // The border is 4 larger than a card in both directions, which leaves a rim of 2 on each side.
    // With a pitch of 44 neighbouring borders stay 4 apart.
    t.history = {.pictures = {.before = "card_"}, .first = {352, 109, 36, 50}, .pitch = 44, .border = {"icon_border", Media::Game, {40, 54}}};
    t.labels.captions = {words("historyresult", {390, 72, 180, 30}, yellow), words("multiply 2 to", {590, 464, 154, 30}),
                         words("multiply 4 to", {590, 500, 154, 30}),
                         copyWith(words("bank", {100, 482, 80, 34}), [](Caption& bank) { bank.size = fontSize(24, 3); })};
    // These are the left edges of captions 90 wide, so their middles fall on 212 and 748, the
    // middles of the black and the red side. `x` is a double because a braced Area would reject an
    // int variable as narrowing.
    for (const double x : {167, 703}) {
        t.labels.captions.push_back(words("1 pays 4", {x, 116, 90, 30}));
        t.labels.captions.push_back(words("1 pays 2", {x, 236, 90, 30}));
    }
    // The first amount stands beside the word for the bank, the other two beside the words for
    // doubling and quadrupling. For a bank of 50 their factors give 100 and 200.
    t.amounts = {{.text = amount({188, 482, 160, 34}), .counted = true},
                 {.text = amount({750, 463, 150, 32}), .factor = 2},
                 {.text = amount({750, 499, 150, 32}), .factor = 4}};
    // Puts a box of the same area behind each amount. It must run after `t.amounts` is filled, or
    // no boxes are made.
    for (const PanelAmount& each : t.amounts) t.labels.signs.push_back(panelSign(Sign::box, "boxBg", each.text.at));
    return t;
}

const FiftySpec farvessa::features = copyWith(fiftyWilds("slot_farvessa"), [](FiftySpec& wilds) {
    wilds.paid = tallWild("boxing_", 6_fps);
    wilds.free = tallWild("boxingFree_", 8_fps);
    wilds.paidSound = {};
    wilds.scatter.frame = {"gold_frame", 132, 132};
});

extern const SlotSpec slot_farvessaScreen = copyWith(fiftyLineSlot("slot_farvessa", farvessa::features), [](SlotSpec& game) {
    game.versions = {"5001002"};
    game.symbols = fiftySymbols(blinks);
    game.payback = {.payoutPercent = 92};
    // Replaces the first symbol, so it must follow the assignment of the whole list above and
    // relies on that list beginning with the scatter. With another order a different symbol would
    // be lost.
    game.symbols.front() = {scatter, "S1", "tiger_", 5_fps, stays};
    game.lines.left = 107;
    game.lines.right = 845;
    game.lines.boxX = {60, 845};
    // Only the sound of the last entry changes; its condition stays as `fiftyLineSlot` set it. The
    // list must not be empty here.
    game.winSounds.back().sound = "slot_farvessa_wildWin";
    replaceCues(game, {musicOf(Event::freeMusic, "slot_farvessa_freegameMusic", Stop::effects),
                       {.event = Event::doubleUpOpened, .sound = "slot_farvessa_gmableMusic", .music = true}});
    game.doubleUp.panel = farvessaPanel();
    // Only the key is replaced, so the new picture has to fit the size that the background already
    // has.
    game.doubleUp.background.key = "slot_farvessa_gamblebg";
    setScene(game, {.freeBack = "slot_farvessa_freegamebg", .logo = {470, 81}, .win = "betwinBox"});
    placeBar(game, {{53, 570, 138, 72}, {198, 570, 54, 72}, {249, 570, 102, 72}, {348, 570, 54, 72}, {410, 570, 196, 72}, {615, 570, 146, 72}, {767, 570, 138, 72}},
             {.lines = {89, 598, 67, 40}, .bet = {263, 598, 75, 40}, .total = {469, 577, 120, 30},
              .win = {469, 592, 120, 50}, .selectedSize = 30, .totalSize = 24, .winSize = 29});
    game.meters = {meterOn(Role::grand, {15, 162}, {10, 117}), meterOn(Role::minor, {585, 158}, {583, 118}), meterOn(Role::major, {765, 158}, {766, 118})};
});

}  // namespace slots

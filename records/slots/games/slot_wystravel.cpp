// A gold diggers' camp in the mountains. When signs win free games, the player touches one to see which of three kinds
// of free games they are.
#include "records/slots/games/slot_wystravel.h"

#include "records/slots/twentyFiveLines.h"

namespace slots::wystravel {

// The prize stage, the bar of the free games and the total all use this name, so the three change
// their figures together.
constexpr Name figures = "slot_wystravel_figures";

// The sign stands on the cell's lower edge. When it has come to rest, a frame lights up around the cell.
static CellClips signOf(Name clip) {
    // The frame's 132 by 132 is the size of the cell. The sign is 176 wide and starts at -22, so
    // it overhangs by 22 on both sides (-22 + 176 = 154). It starts 14 above the cell and ends at
    // -14 + 147 = 133, about the lower edge.
    return {{clip, 12_fps, {-22, -14, 176, 147}, CellClip::stays}, {"frame_", 6_fps, {0, 0, 132, 132}}};
}

// The order has to follow KindNumber, whose values serve as indices: kinds[strikeLucky] reads
// entry 2, sil_free. Swapping two rows alone would give each kind the other's strips.
const std::array<Kind, 3> kinds{{{"gr_free", "freespin_gold_rush", signOf("sign1_"), "slot_wystravel_goldRush", {"bar_goldRush", 314, 68}},
                                 {"gf_free", "freespin_gold_fever", signOf("sign2_"), "slot_wystravel_goldFever", {"bar_goldFever", 314, 68}},
                                 {"sil_free", "freespin", signOf("sign3_"), "slot_wystravel_strikeitLucky", {"bar_strikeLucky", 314, 68}}}};

const CellClips signWins = signOf("sign_");

const ReelPickSpec signPick{.symbol = scatter, .hint = {"pick_me", 132, 132}, .sound = "slot_wystravel_dingselect", .after = 3};

// W1 in the symbol table has the same clip and rate, so change both together if a held wild is to
// match a single one.
const WildReelsSpec feverWilds = heldMiddleReel("gold_", 15_fps);

const RevealSpec luckyStrike = copyWith(
    usualStage(figures, 2, coversAt({190, 170}, {{100, 440}, {290, 310}, {480, 390}, {670, 310}, {860, 440}}, 5), {}), [](RevealSpec& stage) {
        stage.rest = {};
        // The right side is built completely before it is assigned, so button and sound can still
        // be read from the old result. Fields not named here fall back to their defaults.
        stage.result = {.after = 1, .button = stage.result.button, .buttonAt = {380, 492}, .sound = stage.result.sound};
    });

static std::vector<Asset> ownAssets() {
    AssetList assets{assetsOf(luckyStrike)};
    for (const auto& more : {assetsOf(signPick, {}), assetsOf(feverWilds)})
        for (const auto& [kind, key, size] : more) assets.add(kind, key, size);
    addAssets(assets, signWins);
    for (const Kind& kind : kinds) {
        addAssets(assets, kind.sign);
        assets.add(Asset::sound, kind.sound);
        assets.add(kind.plate);
    }
    return assets.list;
}

}  // namespace slots::wystravel

namespace slots {

// The objects of a file are initialised from top to bottom. This one reads kinds and, through
// ownAssets, the other specs, so it must stay below them. A const object is private to its file by
// default; extern makes it visible to others.
extern const SlotSpec slot_wystravelScreen = copyWith(
    largeCellSlot("slot_wystravel", 162, {"slot_wystravel_bg", "slot_wystravel_freespinbg", "slot_wystravellogo",
                                          {"btnDown", "btnUp", "bgLines", "bgBet", "betWin_bg", "btnAuto", "btnSpin"}, "btnStop",
                                          {Role::frames, Role::lines, Role::logo}}), [](SlotSpec& game) {
    game.versions = {"3001001", "3001001", "3001001", "5001001"};
    using namespace wystravel;
    // This gives normal, freespin, freespin_gold_rush, freespin_gold_fever. The order differs from
    // that of kinds, so each set is picked by its enumerator.
    game.grid.sets = {"normal", kinds[strikeLucky].set, kinds[goldRush].set, kinds[goldFever].set};
    game.symbols = withLetters({{.code = "S1", .picture = "S1", .showing = stays},
                                {"W1", "W1", "gold_", 15_fps, stays}, blinking("A", "A"), blinking("B", "B"),
                                blinking("C", "C"), blinking("D", "D"), blinking("E", "E")},
                               "FGHIJK", {"F", "G", "H", "I", "J", "K"});
    game.payback = {.payoutPercent = 112};
    game.lines.picture = "line_#";
    game.reel.lastScatterFrom = 3;
    setDigitSizes(game, 23, 35);
    game.winSounds = {{.fact = Fact::scatters, .least = 3, .sound = named(game, "scatterTrigger")},
                      {.fact = Fact::won, .symbols = {wild}, .sound = named(game, "wildWin")},
                      {.fact = Fact::won, .symbols = {scatter}, .sound = named(game, "pickasign")},
                      mediumWin(game),
                      {.sound = named(game, "smallWin")}};
    replaceCues(game, {spinOf(Event::spin, named(game, "startSpin"), named(game, "spinning")),
                       musicOf(Event::freeMusic, named(game, "freeGame_bgmusic")),
                       {Event::freeOver, "", Stop::everything}});
    game.free = {.award = 8, .bar = freeBar(figures)};
    // This line and the next must follow the assignment to free, which replaces the bar as a
    // whole.
    game.free.bar.games.at.width = 80;
    game.free.bar.win.at = {410, 12, 210, 56};
    game.total = totalIn({"totalWin_bg", 640, 260}, {320, 158}, figures);
    game.guide.page = "wystravel_paytable#";
    game.guide.pages = 3;
    game.guide.back.key = "btnReturn";
    game.guide.backward.key = "btnPrevious";
    game.guide.forward.key = "btnForward";
    game.steps = {Step::awards, Step::beforeWins, Step::wins, Step::firstPass, Step::collect, Step::payJackpot,
                  Step::bonus, Step::openFree, Step::intro, Step::fillTotal};
    game.moreAssets = ownAssets();
});

}  // namespace slots

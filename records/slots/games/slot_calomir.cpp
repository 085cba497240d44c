// Lucky bats fill a bowl. The game has no lines. At each level of the bet, one more treasure is of gold instead of
// jade, and the reels are different. Before a jackpot is paid, the player turns coins, which show which jackpot it is.
#include "records/slots/games/slot_calomir.h"

#include "records/slots/selector.h"

namespace slots {

// The plate's key is the key of the gold picture with its last character exchanged for a 2, so
// `icon_FengB_001` leads to `icon_FengB_002`. A new treasure needs a gold key that ends in the
// same way, and a picture for the result.
std::string calomir::goldPlate(const Treasure& treasure) { return std::string(treasure.gold.substr(0, treasure.gold.size() - 1)) + "2"; }

// At level 3, C (gold from 3) and D (gold from 2) are found, while A and B give null. At level 1
// all four give null, as the lowest `goldFrom` is 2. The pointer leads into the constant table, so
// the caller must not free it.
const calomir::Treasure* calomir::goldAt(int level, Name code) {
    const auto found = std::ranges::find(treasures, code, &Treasure::code);
    // The test for the end comes first, because `found` may be read only if the code belongs to a
    // treasure.
    return found != std::end(treasures) && level >= found->goldFrom ? found : nullptr;
}

// The lists of coins have a letter for each jackpot: G, O, N and I, from the grand to the mini jackpot.
const std::vector<calomir::Jackpot>& calomir::jackpots() {
    // The table is built at the first call and kept, so the reference stays valid. In each list
    // the jackpot's own letter stands three times, the third time at the end, and no other letter
    // stands more than twice: `IOGNGG` has three G and one each of I, O and N. This gives lists of
    // three to nine letters, which twelve coins can hold. New lists must keep the rule, or the
    // coins would show three of another jackpot too.
    static const std::vector<Jackpot> four{
        {Role::grand, 'G', "mGrandTurn_", "mGrandOpen_", "mGrand_", "slot_calomir_grandJPT", {"txt_grandjpt", 720, 360},
         {"GGNNIOG", "IOGNGG", "NGNGG", "OGINGONIG", "GGG", "GGIG"}},
        {Role::major, 'O', "mMajorTurn_", "mMajorOpen_", "mMajor_", "slot_calomir_majorJPT", {"txt_majorjpt", 720, 360},
         {"NOGINOO", "IGOOGO", "GOIOO", "OIGGNIONO", "OOO", "OOGO"}},
        {Role::minor, 'N', "mMinorTurn_", "mMinorOpen_", "mMinor_", "slot_calomir_minorJPT", {"txt_minorjpt", 720, 360},
         {"GONNION", "GONNGN", "NGNGN", "IGINGONON", "NNN", "NNON"}},
        {Role::mini, 'I', "mMiniTurn_", "mMiniOpen_", "mMini_", "slot_calomir_miniJPT", {"txt_minijpt", 720, 360},
         {"IOGINOI", "OGIIGI", "NIGII", "GNIGOIONI", "III", "IIGI"}}};
    return four;
}

static std::vector<Cover> twelveCoins() {
    std::vector<Cover> coins;
    // Four columns and three rows: coin 5 is in column 1 of row 1, counted from 0, and so stands
    // at 320, 235. The points after 175 and 80 make the sums floating, as braces do not take a
    // computed int for a double.
    for (int coin = 0; coin < 12; ++coin) coins.push_back({{175. + 145 * (coin % 4), 80. + 155 * (coin / 4), 150, 150}, "coin"});
    return coins;
}

// This stands above the screen, because `calomirAssets` reads it while the screen is built at
// startup, and the objects of one file are built from top to bottom.
const RevealSpec calomir::bonusGame{
    .back = {"slot_calomir_bonusBg", 960, 570}, .covers = twelveCoins(), .result = {.after = 4, .middle = {480, 325}}};

static std::vector<Asset> calomirAssets(const SlotSpec& game) {
    using namespace calomir;
    AssetList assets{assetsOf(calomir::bonusGame)};
    const Extent bowlSize{bowlPlace.width, bowlPlace.height}, coin{150, 150};
    for (const Art& art : {wonPlate, freeBanner, coinsTitle}) assets.add(art);
    const Extent cell = game.reel.cell;
    for (const Treasure& treasure : treasures) {
        assets.add(Asset::picture, treasure.gold, cell);
        // No `goldFrom` is above 5, so at the top level every treasure gives its gold picture, and
        // `turning()` starts from that one.
        assets.add(Asset::picture, treasure.at(levels).turning(), {cell.width, cell.height + blurOverhang});
        assets.add(Asset::picture, goldPlate(treasure), cell);
    }
    for (const Flourish& flourish : flourishes) assets.add(Asset::clip, flourish.clip, {flourish.at.width, flourish.at.height});
    assets.addNumbered(Asset::picture, levelIcon.key, levels, {32, 32});
    assets.addNumbered(Asset::picture, bowl.key, 3, bowlSize);
    // These clips have no size of their own and take the bowl's, so that they fit over its
    // picture. The bat has its own size.
    for (const ClipArt& clip : {bowlCloses, bowlShakes}) assets.add(Asset::clip, clip.prefix, bowlSize);
    assets.add(Asset::clip, bat.prefix, bat.size);
    assets.add(Asset::clip, coinFlips, coin);
    for (const Name sound : {batSound, bowlSound, coinMusic, coinsSound, coinTouchSound, coinFlipSound}) assets.add(Asset::sound, sound);
    for (const Jackpot& jackpot : jackpots()) {
        for (const Name clip : {jackpot.turns, jackpot.lies, jackpot.wins}) assets.add(Asset::clip, clip, coin);
        assets.add(jackpot.board);
        assets.add(Asset::sound, jackpot.sound);
    }
    return assets.list;
}

extern const SlotSpec slot_calomirScreen = copyWith(selectorSlot("slot_calomir"), [](SlotSpec& game) {
    // The names are bound by position and follow the order A, B, C, D of the table. A fifth
    // treasure would not compile here.
    const auto& [phoenix, ship, turtle, ingot] = calomir::treasures;
    // Five sets for the normal games and five for the free games, as there are five levels. The
    // free set with the same number stands five places further on.
    game.grid.sets = {"normal1", "normal2", "normal3", "normal4", "normal5", "freespin1", "freespin2", "freespin3", "freespin4", "freespin5"};
    // The treasures start at level 1, where all of them are jade. The letters F to K go on after
    // the codes A to E, so no code comes twice.
    game.symbols = withLetters({{.code = "S1", .picture = "icon_scatter", .showing = stays}, {.code = "W1", .picture = "icon_wild", .showing = stays},
                                phoenix.at(1), ship.at(1), turtle.at(1), ingot.at(1), blinking("E", "icon_Coin")}, "FGHIJK");
    game.payback = {.payoutPercent = 112};
    game.lines = {};
    game.reel.at = {128, 172};
    game.reel.pitch.x = 143;
    // Empty values clear whatever the selector's spec has here, so no symbol slows the reels.
    game.reel.slowedBy = {};
    game.reel.slowSound = {};
    game.show.scatters = game.show.others = {};
    game.winSounds = {{.fact = Fact::games, .sound = "slot_calomir_freegameTrigger"},
                      {.fact = Fact::times, .least = 1, .sound = "slot_calomir_bigwin"},
                      {.sound = "slot_calomir_win"}};
    replaceCues(game, {{Event::click}, {Event::lineUp, "slot_calomir_activeBet"}, {Event::lineDown},
                       {Event::spin, "slot_calomir_startSpin", Stop::effects}, {Event::landed}, {Event::freeSpin, "", Stop::effects},
                       {Event::bonus, "", Stop::effects}, {Event::bonusOver, "", Stop::music},
                       musicOf(Event::freeMusic, "slot_calomir_freeGameBgMusic"),
                       {Event::freeTotal, "slot_calomir_freegameEnd"}, {Event::totalCounted}, {Event::freeOver, "", Stop::everything}});
    game.free.counter = {.games = {{"bgFreeGameRemaining", 250, 42}, {4, 70},
                                   {.at = {186, 77, 48, 26}, .size = {25}, .colour = 0xffea00, .side = Side::Centre, .font = "chineseFont"}}};
    game.free.sweeps = true;
    game.total = copyWith(totalOnly("slot_calomir_Txt", "bgTotal"), [](TotalWinSpec& total) {
        total.total.at.y = 130;
        total.total.size = {70};
        total.pops = true;
        total.veil = 0;
    });
    game.scene = {{Role::back, {"slot_calomir_bg", 960, 570}}, {Role::freeBack, {"slot_calomir_freegameBg", 960, 570}},
                  {Role::picture, {"bgActiveSymbols", 255, 40}, {705, 70}}, {Role::grand}, {Role::major}, {Role::minor}, {Role::mini},
                  {Role::reels}, {Role::frames},
                  {Role::level, {"btnActive", 164, 64}, {5, 575}}, {Role::bet, {"bgBet", 180, 60}, {212, 578}},
                  {Role::betMinus, {"btnDown", 64, 64}, {182, 575}}, {Role::betPlus, {"btnUp", 64, 64}, {357, 575}},
                  {Role::win, {"bgWin", 180, 60}, {430, 578}}, {Role::automatic, {"btnAuto", 164, 64}, {619, 575}},
                  {Role::spin, {"btnSpin", 164, 64}, {790, 575}}};
    game.stopButton = {"btnStop", 164, 64};
    placeReadouts(game, {.bet = {239, 593, 122, 50}, .total = {485, 578, 114, 34}, .win = {485, 601, 114, 38}, .selectedSize = 25});
    // The plates stand 5 to the left of the reels' columns: 123 and 266 go with the columns at 128
    // and 271, 552 and 695 with those at 557 and 700. The middle column stays free for the bowl.
    const auto meter = [](Role role, double x, Name plate) {
        return Meter{.role = role, .at = {x, 135, 140, 45}, .plate = {plate, 140, 58}, .plateAt = {x, 116},
                     .fontSize = 22};
    };
    game.meters = {meter(Role::grand, 123, "grand"), meter(Role::major, 266, "major"),
                   meter(Role::minor, 552, "minor"), meter(Role::mini, 695, "mini")};
    game.payLineY = 175;
    game.guide.pages = 5;
    // `Step::openFree` stands here twice, before the first pass and again after the jackpot is
    // paid.
    game.steps = {Step::awards, Step::wins, Step::openFree, Step::firstPass, Step::bonus, Step::collect,
                  Step::payJackpot, Step::openFree, Step::fillTotal};
    // This comes last, since the list takes its picture sizes from `game.reel.cell`, which must be
    // final by then.
    game.moreAssets = calomirAssets(game);
});

}  // namespace slots

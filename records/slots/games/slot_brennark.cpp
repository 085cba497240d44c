// Two armies on the march. When one symbol fills seven cells, night falls, and this symbol stays wherever it appears
// again.
#include "records/slots/games/slot_brennark.h"

namespace slots {

// The running light around the camp fire.
const RunningLightSpec brennark::runningLight{
    .back = {"slot_brennark_camp", 960, 570},
    // Clockwise from the top: a symbol, and its payout as a multiple of the whole bet.
    .ring = {{"W1", 30}, {"H", 2}, {"F", 5}, {"G", 3}, {"E", 8}, {"H", 2}, {"D", 10}, {"G", 3}, {"C", 12},
             {"H", 2}, {"F", 5}, {"G", 3}, {"B", 15}, {"H", 2}, {"E", 8}, {"G", 3}, {"A", 20}, {"H", 2}},
    .lamp = {"torchlight_", Media::Game, 10_fps, {130, 130}},
    .won = {.at = {330, 366, 300, 70}, .size = {56}, .side = Side::Centre, .font = "slot_brennarkTxt"},
    .run = {"torchLeft", 40, 52}, .runsAt = {480, 132},
    .openSound = "slot_brennark_camp", .turnSound = "slot_brennark_torchRuns", .restSound = "slot_brennark_torchRests"};

// Builds the panel on which the player bets on a fighter or a draw. The two lambdas hold what the
// choices and the amounts have in common, so that their layout is changed in one place.
static GuessPanelSpec duel() {
    // x is the middle of the button, not its left edge. The button is 176 wide, so half of it, 88,
    // is taken off: 480 gives a button from 392 to 568, in the middle of a screen 960 wide.
    const auto choice = [](Name side, int factor, Name picture, Name pressed, double x, Name past) {
        return GuessPanelSpec::Choice{side, factor, panelButton(picture, pressed, {x - 88, 352, 176, 78}), past};
    };
    const auto figures = [](Area at) { return Caption{.at = at, .size = {25}, .side = Side::Right, .font = "chineseFont"}; };
    GuessPanelSpec t;
    // "B" and "P" must equal the side of the matching entry in fighters. "T" is the draw and has
    // no fighter; its factor is 8 instead of 2.
    t.choices = {choice("B", 2, "btn_Tessalin_down", "btn_Tessalin", 210, "circle_tessa"), choice("T", 8, "btn_Draw_down", "btn_Draw", 480, "circle_draw"),
                 choice("P", 2, "btn_Corbaxe_down", "btn_Corbaxe", 750, "circle_corb")};
    t.take = panelButton("btn_collect2", "btn_collect2_down", {700, 496, 230, 64});
    // Pictures 56 wide at a distance of 60 leave gaps of 4. The eighth starts at 240 + 7 * 60 =
    // 660 and ends at 716, still within the history bar, which ends at 226 + 508 = 734. A longer
    // history needs a wider bar.
    t.history = {.pictures = {.size = {56, 56}}, .first = {240, 5, 56, 56}, .pitch = 60, .length = 8};
    // Right-aligned figures end 10 before the edge of their frame: 225 + 165 = 390 in the frame
    // that ends at 400, and 485 + 185 = 670 in the one that ends at 680.
    t.amounts = {{.text = figures({225, 513, 165, 40}), .staked = true}, {.text = figures({485, 513, 185, 40}), .counted = true}};
    t.labels.signs = {panelSign(Sign::box, "bgBtm", {0, 469, 960, 101}), panelSign(Sign::box, "frame2", {130, 513, 270, 40}),
                      panelSign(Sign::box, "frame2", {410, 513, 270, 40}), panelSign(Sign::total, "txt_totalBet", {138, 517, 100, 32}),
                      panelSign(Sign::lastWon, "txt_win", {418, 517, 80, 32}), panelSign(Sign::lastCards, "historybar", {226, 0, 508, 68})};
    return t;
}

// Walks through the constants of the duel in the header, so another entry in fighters gets its
// clips, plates and sounds listed without a change here. A new banner or single sound has to be
// added to the lists below.
static std::vector<Asset> duelAssets() {
    using namespace brennark;
    AssetList assets;
    for (const Fighter& fighter : fighters) {
        // All clips of a fighter share the size of his area, so their frames must be drawn to that
        // size.
        for (const Name clip : fighter.clips) assets.add(Asset::clip, clip, {fighter.at.width, fighter.at.height});
        for (const Art& plate : fighter.plates) assets.add(plate);
        for (const Name sound : {fighter.wonAsPicked, fighter.wonUnpicked}) assets.add(Asset::sound, sound);
    }
    for (const Art& art : {versus, wordBanner, fightWord, winWord, drawWord}) assets.add(art);
    for (const Name sound : {chooseSound, fightSound, drawSound}) assets.add(Asset::sound, sound);
    return assets.list;
}

static std::vector<WinSound> brennarkSounds() {
    std::vector<WinSound> sounds{{.fact = Fact::row, .symbols = {wild}}, {.fact = Fact::row, .symbols = {scatter}, .sound = "slot_brennark_bonusgame"}};
    // The names bind to the members of FeverSymbol by position. All three are of type Name, so
    // reordering the members would still compile but use the wrong text as code or sound. The
    // sounds repeat without end until something stops them.
    for (const auto& [code, name, call] : brennark::feverSymbols) sounds.push_back({.fact = Fact::row, .symbols = {code}, .sound = call, .times = forever});
    return sounds;
}

extern const SlotSpec slot_brennarkScreen = copyWith(cellSlot("slot_brennark"), [](SlotSpec& s) {
    s.versions = {"3001002", "3001002", "3001003", "5001002"};
    using namespace brennark;
    // The codes A to H also appear in feverSymbols and in the ring of runningLight, and W1 in the
    // ring as well. A code changed here has to be changed there.
    s.symbols = {{"S1", "Blade", "Blade_", 6_fps, flashes}, {"W1", "Flag", "Flag_", 8_fps},
                 {"A", "Yusai", "Yusai_", 8_fps}, {"B", "Swordman", "Swordman_", 8_fps},
                 {"C", "Vellister", "Vellister_", 8_fps}, {"D", "Tessalin", "Tessalin_", 8_fps},
                 {"E", "Girl", "Girl_", 8_fps}, {"F", "Horse", "Horse_", 8_fps}, {"G", "Fan", "Fan_", 8_fps},
                 {"H", "Bow", "Bow_", 9_fps}};
    s.payback = {.payoutPercent = 40, .added = 5};
    s.lines.picture = "line#";
    s.lines.left = 65;
    s.lines.right = 895;
    s.lines.wide = true;
    s.lines.y = {338, 222, 454, 189, 233, 254, 342, 226, 371};
    s.lines.box = "no#_";
    s.lines.boxSize = {40, 32};
    s.lines.boxX = {28, 892};
    // Three boxes stand beside each row, 33 apart, and the groups start 116 apart at 176, 292 and
    // 408. That is the distance between the rows of the reels, so these numbers depend on
    // reel.pitch.
    s.lines.boxTops = {{176, 209, 242, 292, 325, 358, 408, 441, 474}, {176, 209, 242, 292, 325, 358, 408, 441, 474}};
    s.reel.at = {78, 170};
    // With cells of 150 by 116 this leaves 13 between columns and nothing between rows.
    s.reel.pitch = {163, 116};
    s.reel.cell = {150, 116};
    // The frame is 164 by 122 around a cell of 150 by 116. Shifted by -7 and -3, it stands out
    // equally on opposite sides: 7 left and right, 3 above and below.
    s.winFrame = {.line = frame.prefix, .lineRate = frame.rate, .lineArea = {frameAt.x, frameAt.y, frame.size.width, frame.size.height}, .plate = plate};
    s.winSounds = brennarkSounds();
    // Replaces the whole list of the base instead of single cues. Event::freeSpin stands here
    // twice: the first entry stops everything and has the spinning sound, the second brings the
    // music. In the reverse order the stop would come after the music.
    s.cues = {commonClick(Event::click),
              {Event::spin, "slot_brennark_spinning", Stop::effects},
              {Event::landed, "", Stop::everything},
              {Event::drawFailed, "", Stop::effects},
              {Event::lineLit, "slot_brennark_linewin#"},
              commonCount(Stop::nothing),
              countEnds,
              {Event::freeSpin, "slot_brennark_spinning", Stop::everything},
              musicOf(Event::freeSpin, "slot_brennark_fullpic_bgmusic"),
              {Event::doubleUp, "", Stop::effects},
              musicOf(Event::doubleUpOpened, "slot_brennark_gamble_bgloop"),
              {Event::take, "", Stop::music},
              {Event::doubleUpLost, "", Stop::music}};
    s.doubleUp = {.panel = duel(), .background = {"slot_brennark_gamble_bg", 960, 570}};
    s.gambleButton = {"btn_double", 143, 76};
    s.counts.collect = Collect::beforeBonus;
    // Everything is centred on 480: the amount's area has its middle at 280 + 200, and the heading
    // at 200 + 280. The plate's place, 480 and 295, is also the middle of the amount's area.
    s.total = {.frame = {"total_board", 960, 570},
               .total = {.at = {280, 230, 400, 130}, .size = {90}, .side = Side::Centre, .font = "slot_brennarkTxt"},
               .seconds = 5,
               .veil = 0,
               .titles = {{{"total_plate", 400, 116}, {480, 295}}},
               .heading = {"winText_", Media::Game, 10_fps, {560, 150}},
               .headingAt = {200, 80}};
    s.guide = {.page = "slot_brennark_guide#", .pages = 4};
    s.scene = withBar({{Role::back, {"slot_brennark_day_bg", 960, 570}}, {Role::freeBack, {"fire_bg", 960, 570}}, {Role::reels}, {Role::frames}, {Role::lines}, {Role::boxes}},
                      {.minus = "btn_minus", .plus = "btn_plus", .lines = "line_table", .bet = "linebetsBox", .win = "bets_win_table", .automatic = "btn_auto", .spin = "btn_spin", .fixedLines = true});
    s.bar = barWithDigits({69, 562}, 34, 24, 30);
    s.stopButton = {"btn_stop", 182, 76};

    // Reads runningLight while globals are initialised, so that record has to stay defined above
    // this one.
    AssetList more{assetsOf(brennark::runningLight)};
    more.add(shade);
    const auto clip = [&](const ClipArt& art) { more.add(Asset::clip, art.prefix, art.size); };
    for (const ClipArt& art : {logo.clip, circle, logoFire.clip, sideFires[0].clip, sideFires[1].clip, boardDrops.clip, boardFlies.clip}) clip(art);
    // Adds an opening and a closing clip for each fever symbol, sixteen in all, with prefixes such
    // as woodOpen_yusai_.
    for (const FeverSymbol& voice : feverSymbols)
        for (const Name move : boardMoves) more.add(Asset::clip, boardOf(move, voice.name), boardSize);
    for (const Name sound : {boardSound, shing, gong, trigger}) more.add(Asset::sound, sound);
    // Four clips for each marcher: walking and running, by day and by night.
    for (const Marcher& marcher : marchers)
        for (const auto& day : marcher.clips)
            for (const Name march : day) more.add(Asset::clip, march, {marcher.at.width, marcher.at.height});
    for (const auto& [kind, key, size] : duelAssets()) more.add(kind, key, size);
    s.moreAssets = more.list;
});

}  // namespace slots

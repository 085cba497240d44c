// Heroes of other games defend a harbour against the fog. Three keys open a stage where the player turns tiles. If a
// hero appears on three tiles, the next free games follow this hero's rules. Then the player turns tiles again, until
// the fog thief appears.
#include "records/slots/games/slot_galdrift.h"

#include "records/slots/usual.h"

namespace slots {

namespace galdrift {

// Returns a pointer into the constant array `heroes`, so the caller owns nothing and the pointer
// stays valid. The end of the array, which means that nothing was found, is turned into null.
const Hero* heroNamed(Name id) {
    const auto found = std::ranges::find(heroes, id, &Hero::id);
    return found == std::end(heroes) ? nullptr : found;
}

// The thief isn't in `heroes`, so he is compared first. For other names the result of `heroNamed`
// is converted to its base, and null stays null. Callers who need a hero's power or music must use
// `heroNamed`, because a Face doesn't tell whether it belongs to a hero.
const Face* faceNamed(Name id) { return id == gessomir.id ? &gessomir : heroNamed(id); }

static std::vector<Cover> twentyTiles() {
    std::vector<Cover> tiles;
    // Four rows of five, counted from the top left. Tile 7 is in column 2 and row 1, at 395 and
    // 150. The tiles are 135 wide but only 120 apart, so neighbours overlap by 15.
    for (int tile = 0; tile < 20; ++tile) tiles.push_back({{155. + 120 * (tile % 5), 30. + 120 * (tile / 5), 135, 135}, "btnA"});
    return tiles;
}

// Collects the pictures, clips and sounds of the bonus stage and of the heroes' free games. It
// runs while the screen below is initialised and reads `bonusGame`, which must therefore be
// defined before the screen.
static std::vector<Asset> heroAssets() {
    AssetList assets{assetsOf(bonusGame)};
    // A ScaledClip passed here is cut down to its ClipArt part and loses `zoom`. That is intended
    // to be harmless for the list, which needs the size inside the pack and not the size on the
    // screen: `bonusTitle` is registered with 540 by 150 although it is shown with 720 by 200.
    const auto clips = [&](std::initializer_list<ClipArt> all) {
        for (const ClipArt& clip : all) assets.add(Asset::clip, clip.prefix, clip.size);
    };
    const auto sounds = [&](std::initializer_list<Name> all) {
        for (const Name sound : all) assets.add(Asset::sound, sound);
    };
    // A new entry in `heroes` gets its assets through this loop, with no further change here.
    for (const Hero& hero : heroes) {
        clips({hero.appears, hero.shines});
        sounds({hero.wins, hero.called, hero.music});
        for (const Art& art : {hero.title, hero.back, hero.emblem}) assets.add(art);
    }
    for (const Press& press : presses) sounds({press.sound});
    // `turnThree` isn't in this list because it belongs to the hints of `bonusGame`. Any other new
    // picture for the stage or the free games has to be added by hand.
    for (const Art& art : {doorLeft, doorRight, matchThree, notDone, thiefComes, congratulation, thiefEnds, featureWin, struckWild, giantBack})
        assets.add(art);
    assets.addButton(goOn);
    clips({gessomir.appears, gessomir.shines, sealBreaks, bonusTitle, vortex, shieldBreaks, lamplighter, starLights, drummer, bolt,
           wallCracks, wallBreaks, dustSettles, giantLight, giant, giantSign, assembleTitle});
    // `flyingWild` is a Symbol and has no size of its own, so the size of a reel's cell is given
    // here. Keep it equal to `.cell` in the screen below.
    assets.add(Asset::clip, flyingWild.clip, {164, 140});
    sounds({lastScatterSound, gateSound, openSound, matchSound, endsSound, appearSound, pickMusic, chooseSound, turnSound, movedSound, thiefSound, vortexSound,
            thiefEndsSound, riseSound, wallSound, breakSound, assembleSound, totalSound, totalVoice});
    return assets.list;
}

}  // namespace galdrift

// `picks` equals the number of tiles from `twentyTiles()`, so even the longest draw finds a
// covered tile for each pick. Change both together.
const RevealSpec galdrift::bonusGame{
    .back = {"slot_galdrift_bonusGame_bg", 960, 570},
    .picks = 20,  // the highest possible number of picks
    .covers = galdrift::twentyTiles(),
    .hints = {{galdrift::turnThree, {170, 516}}},
    .result = {.after = 0},
};

// The sets after "normal" repeat the ids in `heroes`, since a hero's free games use the strips
// with his name. Each of the twenty lines has one box, ten on either side. The spin sound is
// started as music, so landing needs two cues: one stops the effects, the other names that sound
// and stops it. The counting sound repeats forever until `Event::counted` stops the effects. The
// reel's pitch of 168 and three rows of 140 match `giantBack`, which has to cover a whole column.
extern const SlotSpec slot_galdriftScreen{
    .id = "slot_galdrift",
    .versions = {"3001002", "3001002", "3001002", "5001002"},
    .grid = {.sets = {"normal", "jorrelin", "marrovex", "brandeval", "ivrendal"}},
    .symbols = {{"S1", "scatter", "key_", 8_fps, stays}, {"W1", "icon_Wild", "lantern_", 8_fps, stays},
                {"A", "icon_Solmere", "solmere_"}, {"B", "icon_Marrovex", "marrovex_"},
                {"C", "icon_Brandeval", "brandeval_"}, {"D", "icon_Ivrendal", "giantWaves_"},
                {"E", "icon_Orbel", "orbel_"}, {"F", "icon_Ketrisse", "ketrisse_"}, {"G", "icon_Saldrane", "saldrane_"},
                {"H", "icon_A", "A_"}, {"I", "icon_K", "K_"}, {"J", "icon_Q", "Q_"}},
    .payback = {.payoutPercent = 80},
    .lines = {.count = 20, .picture = "LINE_#", .left = 100, .right = 900, .wide = true,
              .y = {360, 193, 445, 160, 215, 205, 360, 205, 193, 180, 198, 195, 363, 190, 343, 190, 370, 195, 200, 195},
              .box = "no#_", .boxSize = {57, 40}, .boxX = {3, 900}, .boxY = 142, .boxPitch = 42,
              .boxes = {{4, 2, 20, 16, 10, 1, 11, 3, 13, 5}, {14, 18, 12, 9, 6, 7, 17, 8, 19, 15}},
              .frames = {.won = 2, .between = 2}},
    .reel = {.at = {62, 142}, .pitch = {168, 140}, .cell = {164, 140}, .scatterSound = "slot_galdrift_scatter#",
             .landSound = "slot_galdrift_StopSpin1", .slowedBy = {scatter}},
    .winFrame = {.line = "frame#_", .hues = 10},
    .show = {.period = 0.5, .lit = ~0u},
    .winSounds = {{.fact = Fact::scatters, .least = 3, .sound = galdrift::appearSound, .also = "slot_galdrift_scatterTrigger", .heard = Heard::inPaid},
                  {.fact = Fact::scatters, .least = 4, .sound = "slot_galdrift_scatterTrigger"},
                  {.fact = Fact::won, .symbols = {wild}, .least = 2, .sound = "slot_galdrift_wildWin", .heard = Heard::inPaid},
                  {.fact = Fact::row, .symbols = {galdrift::assembled}, .sound = galdrift::assembleFallSound, .heard = Heard::inPaid},
                  {.fact = Fact::row, .symbols = {"A"}, .least = 3, .sound = "slot_galdrift_jorrelinWin", .below = 4},
                  {.fact = Fact::row, .symbols = {"B"}, .least = 3, .sound = "slot_galdrift_marrovexWin", .below = 4},
                  {.fact = Fact::row, .symbols = {"C"}, .least = 3, .sound = "slot_galdrift_brandevalWin", .below = 4},
                  {.fact = Fact::row, .symbols = {"D"}, .least = 3, .sound = "slot_galdrift_ivrendalWin", .below = 4},
                  {.sound = "slot_galdrift_win0"}},
    .cues = {{.event = Event::spin, .sound = "slot_galdrift_StartSpin", .stop = Stop::everything, .music = true},
             {Event::landed, "", Stop::effects},
             {.event = Event::landed, .sound = "slot_galdrift_StartSpin", .stop = Stop::itself, .music = true},
             {Event::lineOver, "slot_galdrift_win0"},
             {Event::count, "slot_galdrift_moneyLoop", Stop::effects, forever},
             {Event::counted, "", Stop::effects},
             jackpotFanfare,
             {Event::freeMusic, "", Stop::effects},
             // This sound is played together with the hero's music.
             {.event = Event::freeSpin, .sound = "slot_galdrift_StartSpin_reels", .music = true},
             {Event::freeOver, "", Stop::music},
             musicOf(Event::guideOpened, "slot_galdrift_gameGuideBGmusic", Stop::music),
             musicOf(Event::guideClosed, "slot_galdrift_bgMusic", Stop::music),
             // Reading the rules during free games starts other music. The next free game ends that music.
             musicOf(Event::freeMusic, "slot_galdrift_gameGuideBGmusic", Stop::itself),
             musicOf(Event::freeMusic, "slot_galdrift_bgMusic", Stop::itself)},
    .free = {.bar = {.picture = {"slot_galdrift_freeGame", 960, 72},
                     .games = {.at = {552, 10, 70, 50}, .size = {42}, .side = Side::Centre, .font = "slot_galdrift_numFont"},
                     .win = {.at = {716, 10, 226, 50}, .size = {42}, .side = Side::Centre, .font = "slot_galdrift_numFont"}}},
    .total = totalWin("slot_galdrift_numFont", "slot_galdrift_totalWin"),
    .guide = {.page = "slot_galdrift_gameGuide#", .pages = 5},
    .scene = withBar({{Role::back, {"slot_galdrift_bg", 960, 570}}, {Role::reels}, {Role::lines}, {Role::boxes}, {Role::frames},
                      {Role::logo, {"slot_galdrift_logo", 328, 78}, {316, 70}}, {Role::grand}, {Role::major}, {Role::minor}},
                     {.minus = "btn_minus", .plus = "btn_plus", .lines = "bgLines", .bet = "bgBet", .win = "bgWin",
                      .automatic = "btn_Auto", .spin = "btn_Spin", .fixedLines = true}, 64),
    .meters = {{Role::grand, {30, 76, 280, 50}},
               {.role = Role::major, .at = {648, 80, 140, 42}, .fontSize = 30},
               {.role = Role::minor, .at = {800, 80, 140, 42}, .fontSize = 30}},
    .bar = copyWith(lowBar, [](BarSpec& bar) { bar.at = {69, 571}; }),
    .stopButton = {"btn_Stop", 182, 64},
    .payLineY = 125,
    .counts = {.win = {.percent = 10, .from = 100, .small = 5}},
    .moreAssets = galdrift::heroAssets(),
};

}  // namespace slots

// Four Foes of the Monkey King: a running light of 24 lamps, through which the king rides. If three small reels stop on
// the same foe, the king fights this foe.
#include "records/boards/usualLights.h"

namespace boards::runlight_tarquessel {

using namespace cue;
using enum Who;

// The places of the lamps. Their upper edges are turned to the ring's middle.
static std::vector<LampPlace> lamps() {
    // The order matters, because LightSpec::ring gives out symbols by position. The list goes
    // clockwise from the lamp right of the upper left corner, which itself comes last and closes
    // the ring: 7 lamps and a corner, 3 and a corner, 7 and a corner, 3 and a corner make 24.
    std::vector<LampPlace> places;
    for (int x = 162; x <= 798; x += 106) places.push_back({{double(x), 58}, 180});
    places.push_back({{904, 58}, -135});
    for (const double y : {188, 318, 448}) places.push_back({{904, y}, -90});
    places.push_back({{904, 578}, -45});
    // The lower edge runs from right to left, to go on clockwise.
    for (int x = 798; x >= 162; x -= 106) places.push_back({{double(x), 578}, 0});
    places.push_back({{56, 578}, 45});
    for (const double y : {448, 318, 188}) places.push_back({{56, y}, 90});
    places.push_back({{56, 58}, 135});
    return places;
}

// ---------------------------------------------------------------- parts of moves
//
// Each cue begins with the second at which it happens. A `Glide` names a property, its final value, the duration and
// the delay.

using Cues = std::vector<Cue>;
// Hits land 30 behind the middle of the fighter, seen from the foe: at x = 230 on the boss and at
// x = 730 on the hero.
constexpr Spot   onBoss{bossAt.x - 30, bossAt.y}, onHero{heroAt.x + 30, heroAt.y}, middle{480, 320};
// Three strikes in a row land on three different points, so that their effects do not cover each
// other exactly.
constexpr Spot   blows[] = {onHero, {onHero.x + 35, onHero.y + 35}, {onHero.x + 50, onHero.y - 35}};

// Joins the parts in the order given and does not sort them by time, so a later cue in the list
// may have an earlier second. `seconds` is not derived from the cues either; the caller must
// choose it long enough for them.
static Move move(double seconds, std::initializer_list<Cues> parts) {
    Move whole{seconds, {}};
    for (const Cues& part : parts) whole.cues.insert(whole.cues.end(), part.begin(), part.end());
    return whole;
}

// The fighter gathers strength for `windUp` seconds. The times in `attack` count from the end of these seconds.
static Move cast(Who who, Name sound, Move attack, double windUp = .5) {
    // `attack` is a copy, so its cues can be shifted in place. With a wind-up of .5, a hit at .4
    // happens at .9, and a move of 1 second takes 1.5.
    for (Cue& one : attack.cues) one.second += windUp;
    return move(attack.seconds + windUp, {{{0, Pose{who, "cast"}}, {windUp, Sound{sound}}}, attack.cues});
}

// The fighter rushes at the foe, strikes at the given seconds, and returns.
static Cues rush(Who who, std::initializer_list<double> strikes, double y = 320) {
    // The attacker stops 170 before the foe's middle: the hero at 430, a boss at 530.
    const double home = who == hero ? heroAt.x : bossAt.x, near = who == hero ? bossAt.x + 170 : heroAt.x - 170;
    Cues cues{{0, Pose{who, "dash"}}, {0, Sound{"swing"}}, {0, Go{who, near, .3, y}}};
    // The arm goes up .15 seconds before each blow. The ride takes .3 seconds, so a first strike
    // at .45 is the earliest that lets the fighter arrive before the arm rises.
    for (const double at : strikes) cues.insert(cues.end(), {{at - .15, Pose{who, "cast"}}, {at, Pose{who, "strike"}}});
    // Reads the last strike, so the list must not be empty and its times must rise. After a last
    // strike at .45 the fighter leaves at .8 and is home at 1.15, which is why such a move lasts
    // 1.2 seconds.
    const double leaves = *(strikes.end() - 1) + .35;
    // This `Go` names no height, so the default of 320 brings the fighter down again after a rush
    // at another height.
    cues.insert(cues.end(), {{leaves, Pose{who, "idle"}}, {leaves, Go{who, home, .35}}});
    return cues;
}

static Cues normalHit(double at) { return {{at, Spray{"wukongHit", onBoss, .5}}, {at, Hit{boss}}}; }
static Cues heavyHit(double at) { return {{at, Spray{"wukongWinAttack", onBoss, .5}}, {at, Hit{boss}}}; }
// Takes the place of a hit in the last blow of an ultimate: the boss goes to "lose" instead of
// flinching.
static Cues knockOut(double at) { return {{at, Spray{"wukongWinAttack", onBoss, .5}}, {at, Pose{boss, "lose"}}, {at, Sound{"knockOut"}}}; }
// Also ends the shaking, for moves that have not stopped it before.
static Cues heroWins(double at) { return {{at, Shake{false}}, {at, Pose{hero, "win"}}}; }

// `calm` and `triumph` both count from `at`: with .4, .5 and 1, the stage shakes from .4 to .9 and
// the boss cheers at 1.4.
static Cues bossWins(double at, double calm, double triumph, Name heroPose = "lose") {
    return {{at, Shake{true}}, {at, Pose{hero, heroPose}}, {at + calm, Shake{false}}, {at + triumph, Pose{boss, "win"}}};
}

// ---------------------------------------------------------------- the fighters

static Fighter monkey() {
    // The staff fades in and shrinks from double size until .2 + .5 = .7, the second of the
    // knock-out in the move that uses it. From then on the second pair of glides reverses this
    // until 1.2, when the piece ends.
    const Piece staff{.name = "wukong_stickBump", .size = {560, 640}, .at = {280, 320}, .lasts = 1.2, .scale = 2, .alpha = 0,
                      .glides = {{Glide::alpha, 1, .5, .2}, {Glide::scale, 1, .5, .2}, {Glide::alpha, 0, .5, .7}, {Glide::scale, 2, .5, .7}}};
    // The times passed to `rush` are repeated in the hits beside it and must be changed together.
    // Attacks leave the boss standing, while each ultimate ends with `knockOut` and `heroWins`.
    return {"WK", "vs_wk", {"monkey_opening1", "monkey_opening2"},
        {move(1.2, {rush(hero, {.45}), normalHit(.45)}),
         move(1.6, {rush(hero, {.45, .85}), normalHit(.45), normalHit(.85)}),
         move(1.2, {rush(hero, {.5}, 230), normalHit(.5)}),
         cast(hero, "stones", move(2.5, {{{0, Spray{"stoneAttack", {960, bossAt.y}, 1.5}}, {0, Spray{"stoneSmoke", middle, 1.5}}},
                                         normalHit(.5), normalHit(1), normalHit(1.5)}))},
        {move(2.2, {rush(hero, {.45, .85, 1.3}), {{.45, Shake{true}}}, normalHit(.45), normalHit(.85), {{1.3, Shake{false}}},
                    knockOut(1.3), heroWins(2.1)}),
         move(2.4, {rush(hero, {.5, 1, 1.5}, 240), {{.5, Shake{true}}}, heavyHit(.5), heavyHit(1), {{1.5, Shake{false}}},
                    knockOut(1.5), heroWins(2.3)}),
         cast(hero, "stones", move(2.5, {{{0, Shake{true}}, {0, Spray{"ultiStoneAttack", onBoss, 1.5}},
                                          {0, Spray{"ultiStoneSmoke", onBoss, 1}}, {0, Spray{"hitSmoke", onBoss, 1.5}}},
                                         heavyHit(.5), heavyHit(1), knockOut(1.5), heroWins(2.5)})),
         cast(hero, "swing", move(2.2, {{{0, Shake{true}}, {0, staff}}, knockOut(.7), heroWins(2.2)}))},
        "monkey_getHit"};
}

static Fighter seaDragon() {
    const auto thunder = [](double at) { return Cues{{at, Spray{"hlw_thunderLight", onHero, .2}}, {at, Hit{hero}}}; };
    // Both clips hang from the upper edge by their left corner and are centred on the hero: 358 +
    // 684 / 2 and 408 + 584 / 2 are both 700.
    const Piece ice{.name = "icefall_", .size = {684, 560}, .at = {358, 0}, .lasts = 1, .rate = 10, .pivot = {0, 0}},
        bolts{.name = "thunder_", .size = {584, 440}, .at = {408, 0}, .lasts = 1, .rate = 10, .pivot = {0, 0}};
    const Piece orb{.name = "hlw_ulti", .size = {300, 200}, .at = bossAt, .lasts = .6, .glides = {{Glide::x, heroAt.x - 30, .6}}};
    // The ultimate has no `Hit`, since `bossWins` puts the hero into the pose "lose" at the same
    // second as the explosion.
    return {"HLW", "vs_hlw", {"dragon_opening"},
        {cast(boss, "ice", move(1, {{{0, ice}, {.4, Hit{hero}}, {.7, Hit{hero}}}})),
         cast(boss, "thunder", move(1, {{{0, bolts}}, thunder(.4), thunder(.8)}))},
        {cast(boss, "dragon_ulti1", move(1.9, {{{0, orb}, {.4, Sound{"monkey_getHit"}}, {.4, Sound{"dragon_ulti2"}},
                                                {.4, Spray{"explore", onHero, .5}}}, bossWins(.4, .5, 1)}), .9)},
        "boss_getHit", "bgmusic_hailong", "bg_hailong"};
}

static Fighter spider() {
    // The mark grows from 40 to 200 wide, is fully visible after .2 seconds and has faded when it
    // ends at .7.
    const auto sting = [](double at, Spot on) {
        return Cues{{at, Hit{hero}},
                    {at, Piece{.name = "strikeEffect_", .size = {400, 400}, .at = on, .lasts = .7, .rate = 4, .scale = .1, .alpha = .5,
                               .glides = {{Glide::alpha, 1, .2}, {Glide::alpha, 0, .5, .2}, {Glide::scale, .5, .7}}, .playsAfter = 1}}};
    };
    const auto fist = [](bool upsideDown) {
        // The pivot lies at half the height, 165 of 330, so the fist and its upside-down twin meet
        // at the same point on the hero. The clip waits for the .2 seconds of the fade-in.
        return Piece{.name = "fist", .size = {860, 330}, .at = onHero, .lasts = .8, .rate = 8, .pivot = {750, 165},
                     .alpha = 0, .glides = {{Glide::alpha, 1, .2}}, .playsAfter = .2, .upsideDown = upsideDown};
    };
    // The pivot is the middle of the left edge, so the shot starts at the boss and reaches to 260
    // + 500 = 760, past the hero's middle.
    const Piece shot{.name = "shot_poison", .size = {500, 270}, .at = bossAt, .lasts = .5, .rate = 8,
                     .pivot = {0, 135}};
    const Piece smoke{.name = "zzjSmoke_", .size = {300, 300}, .at = onHero, .lasts = .3, .rate = 4, .scale = .5, .alpha = .5,
                      .glides = {{Glide::alpha, 1, .2}, {Glide::scale, 1.5, .3}}};
    const Piece focus{.name = "spiderFocus_4_", .size = {424, 424}, .at = onBoss, .lasts = 1, .rate = 8,
                      .glides = {{Glide::scale, 2.5, .5, .5}, {Glide::alpha, 0, .5, .5}}};
    // Spreads from the boss to 260 + 700 = 960, the right edge of the stage, and fades during its
    // last half second.
    const Piece cloud{.name = "poison_4_", .size = {700, 480}, .at = bossAt, .lasts = 1.25, .rate = 8, .pivot = {0, 240},
                      .glides = {{Glide::alpha, 0, .5, .75}}};
    // The hero first only flinches, at .6, and falls at 1.2. With the wind-up of 1 second these
    // become 1.6 and 2.2.
    Move spread = cast(boss, "poison", move(2.1, {{{0, cloud}}, bossWins(.6, .5, 1, "hit"), {{1.2, Pose{hero, "lose"}}}}), 1);
    // Added after `cast`, which would have shifted it too. This way the focus fills exactly the
    // second of the wind-up.
    spread.cues.push_back({0, focus});
    return {"ZZJ", "vs_zzj", {"spider_opening"},
        {cast(boss, "poison", move(1.5, {{{0, shot}, {.5, Spray{"zzj_poisonEffect", onHero, .5}}, {.5, Spray{"zzj_poisonEffect1", onHero, 1}},
                                          {.5, Spray{"zzj_poisonEffect2", onHero, 1}}, {.5, Hit{hero}}}})),
         cast(boss, "swing", move(1.1, {{{0, fist(true)}, {0, fist(false)}, {.8, Hit{hero}}, {.8, smoke}}})),
         move(1.8, {rush(boss, {.45, .75, 1.05}), sting(.45, blows[0]), sting(.75, blows[1]), sting(1.05, blows[2])})},
        {spread}, "boss_getHit", "bgmusic_zhizhu", "bg_zizhu"};
}

static Fighter fanPrincess() {
    constexpr Extent whirl{240, 240};
    // Each whirl swerves to the height `out` in .2 seconds and then drifts to `in`. The second
    // glide of `y` is delayed by .2, so that the two do not overlap. At the end it is 96 wide at x
    // = 1100, beyond the stage's edge at 960.
    const auto tornado = [=](double out, double in) {
        return Cue{0, Piece{.name = "tsgz_tornado", .size = whirl, .at = bossAt, .lasts = 1.5, .alpha = 0,
                            .glides = {{Glide::x, 1100, 1.5}, {Glide::turn, 1, 1.5}, {Glide::alpha, 1, .2}, {Glide::y, out, .2},
                                       {Glide::y, in, 1.3, .2}, {Glide::scale, .4, 1.3, .2}}}};
    };
    const auto slap = [](double at, Spot on) { return Cues{{at, Spray{"tsgz_att3", on, .2}}, {at, Hit{hero}}}; };
    const Piece wind{.name = "tsgz_wind_", .size = {300, 380}, .at = bossAt, .lasts = 1, .rate = 9,
                     .glides = {{Glide::x, 1300, .7}, {Glide::scale, 1.2, .7}}};
    // Ends at x = 1440. At triple size the whirl is 720 wide, so its left edge is then at 1080,
    // out of sight.
    const Piece storm{.name = "tsgz_tornado", .size = whirl, .at = bossAt, .lasts = 1.5, .scale = 2,
                      .glides = {{Glide::scale, 3, 1.5}, {Glide::x, 960 + 2 * whirl.width, 1.5}, {Glide::turn, 1, 1.5}}};
    // In the ultimate the storm carries the hero to x = 1200, off the stage, while `bossWins`
    // runs.
    return {"TSGZ", "vs_tsgz", {"princess_opening"},
        {cast(boss, "wind", move(1.5, {{tornado(120, 240), tornado(320, 320), tornado(520, 400), {.5, Hit{hero}}}})),
         cast(boss, "wind", move(1, {{{0, wind}, {.1, Hit{hero}}}})),
         move(1.8, {rush(boss, {.45, .75, 1.05}), slap(.45, blows[0]), slap(.75, blows[1]), slap(1.05, blows[2])})},
        {cast(boss, "wind", move(2.5, {{{0, storm}, {0, Spray{"tsgz_winStrike", bossAt, 1.5}}, {0, Hit{hero}},
                                        {.5, Sound{"monkey_getHit"}}, {.5, Go{hero, 1200, 1}}}, bossWins(.5, 1, 1.5)}), .9)},
        "boss_getHit", "bgmusic_tieshan", "bg_tieshan"};
}

static Fighter general() {
    // `k` staggers the throws: the pictures of 0, 1 and 2 start .1 seconds apart, so after the
    // wind-up they appear at .5, .6 and .7.
    const auto splash = [](int k) {
        return Cues{{.1 * k, Piece{.name = "els_splash", .size = {220, 220}, .at = bossAt, .lasts = .5, .scale = .75,
                                   .glides = {{Glide::x, 1200, .5}, {Glide::turn, 1, .5}}}},
                    {.05 * k, Spray{"els_splashEffect", {heroAt.x + 50, heroAt.y}, .5, 50}}, {.05 * k, Hit{hero}}};
    };
    // Covers the whole stage from its upper left corner; 1.2 seconds at a rate of 10 leave time
    // for 12 pictures.
    const Piece phoenix{.name = "phoenix_", .size = {960, 640}, .at = {0, 0}, .lasts = 1.2, .rate = 10,
                        .pivot = {0, 0}};
    return {"ELS", "vs_els", {"erlang_opening"},
        {cast(boss, "swing", move(1.5, {splash(0), splash(1), splash(2)})),
         move(1.2, {rush(boss, {.45}), {{.45, Spray{"els_strikeEffect1", onHero, .2}}, {.45, Spray{"els_strikeEffect2", onHero, .2}}, {.45, Hit{hero}}}}),
         move(1.2, {rush(boss, {.5}, 230), {{.5, Spray{"els_splashEffect", onHero, .5}}, {.5, Hit{hero}}}})},
        {cast(boss, "thunder", move(2.5, {{{0, phoenix}, {1, Spray{"explore", onHero, .5}}}, bossWins(1, .5, 1)}), .9)},
        "boss_getHit", "bgmusic_erlang", "bg_erlang"};
}

static JourneySpec scene() {
    // The reels choose bosses by position, so a new order here changes which symbol calls which
    // foe. Strips overlap by one unit: the first scenery is 2539 - 790 + 1 = 1750 wide. Idle moves
    // that lead the hero away also bring him back before they end. The announcements cover the
    // kinds that `LightSpec::kinds` returns, "jackpot" included, so a new special round needs an
    // entry here, too.
    return {
        .sceneries = {{.strips = {{"bg1_1", -790}, {"bg1_2", -2539}}, .wrap = 3497},
                      {.strips = {{"bg2_1", -84}, {"bg2_2", -1127}}, .wrap = 2085},
                      {.strips = {{"bg3", -879}, {"bg3", -2717}}, .wrap = 3677}},
        .hero = monkey(),
        .bosses = {seaDragon(), spider(), fanPrincess(), general()},
        .idling = {{1.4, {{0, Pose{hero, "win"}}, {0, Go{hero, heroAt.x, .4, 220}}, {.7, Go{hero, heroAt.x, .5}}}},
                   {1.2, {{0, Pose{hero, "cast"}}, {.4, Pose{hero, "strike"}}, {.7, Pose{hero, "cast"}}}},
                   {2.4, {{0, Pose{hero, "dash"}}, {0, Go{hero, 300, 1, 230}}, {1.2, Pose{hero, "idle"}}, {1.2, Go{hero, heroAt.x, 1.2}}}}},
        .announcements = {{"highest", "qseb_", "highest"},       {"samesymbol_1", "fs_", "samesymbol_1"},
                          {"twowin", "erl_", "twowin"},          {"threewin", "sal_", "threewin"},
                          {"fourwin", "sil_", "fourwin"},        {"random123", "xnsh_", "random123"},
                          {"random4", "zh_", "random4"},         {"random_color", "sd_", "random_color"},
                          {"all_1", "wkqz_", "all_1"},           {"all_2", "hheqz_", "all_2"},
                          {"all_3", "swjqz_", "all_3"},          {"all_4", "nmwqz_", "all_4"},
                          {"all_r", "hdqz_", "all_r"},           {"all_g", "ldqz_", "all_g"},
                          {"all_y", "wdqz_", "all_y"},           {"all_light", "sh_", "all_light"},
                          {"jackpot", "jackpot_", "jackpotS"}}};
}

BoardSpec spec() {
    // Three colours and four figures make 12 symbols, so on 24 lamps each appears twice: R-1 is on
    // the first and the thirteenth lamp. The odds hold one list for each figure with one number
    // for each colour, and must grow with them.
    BoardSpec game = lightGame("runlight_tarquessel", {
        .colours = "RGY",
        .odds = {{32, 28, 24}, {18, 16, 14}, {10, 9, 8}, {7, 6, 4}},
        .lamps = lamps(),
        .lampSize = 96,
        .run = gathering,
        .stops = LightSpec::list,
        // The special rounds. The number says how often a round is drawn in comparison with the others; without a
        // number it is 1.
        .specials = {{"highest"}, {"samesymbol_1", 2}, {"twowin", 4}, {"threewin", 2}, {"fourwin"}, {"random123"}, {"random4", 2},
                     {"random_color"}, {"all_1", .3}, {"all_2", .5}, {"all_3", .7}, {"all_4"}, {"all_r", .4}, {"all_g", .4},
                     {"all_y", .4}, {"all_light", .1}},
        .openingSeconds = 2.5,
        .background = {},
        .scene = scene()});
    game.versions = {"5001002"};
    game.guide.pages = 3;
    game.barColour = 0x6a1410;
    return game;
}

}  // namespace boards::runlight_tarquessel

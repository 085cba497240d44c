#include "media/sound/packs/SlotSounds.h"

#include "media/sound/kit/Mix.h"

namespace sound::slot_zelminor {

// Music before midnight, while the town gate is shut: drums answer each other from its towers, in E minor.
static Clip beforeTheGate() {
    Song song(hall, .5, 4, "Em | Em | G | A | Em | D | G | Em");
    song.notes(flute, {-19, .1, -8}, "E5:1.5 G5:.5 A5:1 G5 | B5:2 A5:1 G5 | D5:1 E5 G5 A5 | E5:3 -:1 | B5:1.5 A5:.5 G5:1 E5 | D5:1 E5 G5:2 | A5:1 G5 E5 D5 | E5:3 -:1");
    song.pattern(santur, {-25, -.4, -9}, "0.2.3.2.", 2, "E4");
    song.pattern(bass, {-23, 0, -22}, "r.f.", 1, "E2");
    song.pattern(bigDrum, {-23, -.3, -10}, "X..xX...", 2, "G2");
    song.pattern(bigDrum, {-27, .35, -8}, "..x...xx", 2, "D3");
    return music(song.loop(), -18);
}

// Music behind the open gate, where the whole town drums, in G.
static Clip behindTheGate() {
    Song song(hall, .36, 4, "G | Em | C | D | G | Em | Am | D | C | G | Am | Em | C | D | G | G");
    song.extend(flute);
    song.notes(clarinet, {-18, .1, -9},
               "G5:.5 A5 B5 D6 B5:1 G5 | E5:.5 G5 B5 G5 E5:2 | G5:.5 E5 G5 A5 C6:1 A5 | A5:1 D5 D5:2 |"
               "G5:.5 A5 B5 D6 G6:1 D6 | B5:.5 G5 E5 G5 B5:2 | C6:.5 A5 E5 A5 C6:1 A5 | D6:3 -:1 |"
               "E6:.5 E6 C6 C6 G5:1 E5 | D6:.5 D6 B5 B5 G5:2 | C6:1 E6:1.5 D6:.5 C6:1 | B5:1 G5 E5 - |"
               "E5:.5 G5 A5 C6 E6:1 C6 | D6:.5 A5 D6 E6 F#6:1 A5 | G6:1 D6:.5 B5 G5:1 D5 | G5:2 -:2");
    song.pattern(santur, {-24, -.4, -9}, "01230321", 2, "G4");
    song.pattern(koto, {-25, .3, -9}, "s.s.", 1, "D4");
    song.pattern(bass, {-22, 0, -22}, "r.f.", 1, "E2");
    song.pattern(bigDrum, {-23, 0, -12}, "X.xxX.x.X.xxXxxx", 4, "G2");
    song.pattern(woodBlock, {-31, .35, -10}, "..x...x.", 2, "D5");
    return music(song.loop());
}

// An instrument: two small cymbals in a child's hands.
static Clip cymbals(const Note& note) {
    return woodBlock(note).gain(.7).add(crash(note).cut(.3).fade(.25), 0, .8);
}

// A winning symbol's call over the drum of the game's world. The client repeats it until the next spin.
static Recipe repeatedDance(const Instrument& player, const std::vector<int>& tones) {
    return [=](const World& world) {
        constexpr int steps = 16;
        Mix mix(world.room);
        for (int i = 0; i < steps; ++i) {
            const double at = i * world.step;
            if (world.rhythm[std::size_t(i) % world.rhythm.size()] != '.')
                mix.add(world.drum({hertzOf(world.drumKey), .3, i % 4 ? .4 : .7, unsigned(i)}), at, {-12, 0, -14});
            if (i % 2 || std::size_t(i / 2) >= tones.size()) continue;
            const int tone = tones[std::size_t(i / 2)];
            const double force = i ? .55 : .9;
            mix.add(player({world.tone(tone), 2 * world.step, force, unsigned(i)}), at, {-1, i % 4 ? .2 : -.2, -10});
            mix.add(glassBell({world.tone(tone + 5), 2 * world.step, force, unsigned(i)}), at, {-7, i % 4 ? -.2 : .2, -10});
        }
        return loop(balanced(mix.all().wrap(steps * world.step)), -19);
    };
}

static Clip gate(const World& world, bool opens) {
    Mix mix(hall);
    mix.add(whoosh({1, 1.1, .7, 3}), opens ? .5 : 0, {-5, 0, -10});
    for (const double at : {.55, .6}) mix.add(bigDrum({hertzOf(38), .8, 1, unsigned(at * 100)}), at, {0, 0, -8});
    for (int i = 0; i < 4; ++i)
        mix.add(chime({world.tone(opens ? 5 + i * 2 : 11 - i * 2), 1, .6, unsigned(i)}), .9 + i * .16, {-5, 0, -8});
    return effect(mix.all(), -16, 2.4);
}

static Clip explosion(const World& world) {
    Mix mix(hall);
    mix.add(bigDrum({hertzOf(36), .8, 1, 1}), 0, {2, 0, -8}).add(crash({1, 1, .8, 2}), 0, {-3, 0, -8});
    mix.add(markTree({1, .9, .9, 5}), .1, {-6, 0, -8});
    for (int i = 0; i < 10; ++i) mix.add(coin({world.tone(18 + i % 6), 1, .6, unsigned(i)}), .3 + i * .11, {-8, i % 2 ? .4 : -.4, -10});
    return effect(mix.all(), -16, 2.2);
}

void add(Packs& packs) {
    const World world{"city gate", 64, {0, 3, 5, 7, 10}, clarinet, santur, koto, bigDrum, 43, .13, "X.x.X.xx", hall, "Em | G | A | Em"};
    addSlot(packs, "slot_zelminor", {
        .world = world,
        .own = {{"bgm_mainpage", always(beforeTheGate)}, {"bgm_freegame", always(behindTheGate)},
                {"shine", repeatedDance(glassBell, {5, 8, 10, 13})}, {"scatterwin", repeatedDance(chime, {5, 8, 10, 8, 5})},
                {"icon_GoldFa", repeatedDance(horns, {5, 5, 8, 10})}, {"icon_BlueGod", repeatedDance(clarinet, {10, 8, 7, 5})},
                {"icon_boys", repeatedDance(cymbals, {5, 7, 5, 7, 8, 8})}, {"icon_girls", repeatedDance(flute, {10, 12, 13, 12, 10})},
                {"icon_drum", repeatedDance(bigDrum, {0, 0, 2, 0, 3, 3})}, {"icon_yupai", repeatedDance(celesta, {8, 10, 13, 10})},
                {"icon_bianpao", repeatedDance(rim, {5, 5, 5, 5, 5, 5, 5})}, {"icon_coin", repeatedDance(musicBox, {5, 8, 7, 10})},
                {"GateOpen", [](const World& of) { return gate(of, true); }}, {"GateClose", [](const World& of) { return gate(of, false); }},
                {"gold_batdrop", calls(santur, {13, 12, 10, 8, 7, 5}, .2)}, {"gold_bat", winWild}, {"gold_explo", explosion},
                {"icon_dropped", reelStop}, {"scatter_spinded", calls(chime, {5, 8}, .12)}, {"gold_bigWin", repeatedDance(trumpets, {5, 8, 10, 13, 10, 13})},
                {"allofakind", winBig}, {"zelminor_gongxizhongjiang_zp", calls(choir, {5, 8, 10}, .3)},
                {"zelminor_fafafa_zp", calls(choir, {5, 5, 5}, .25)}, {"zelminor_ovarune_zp", calls(horns, {5, 8, 10}, .25)},
                {"zelminor_pelristh_zp", calls(clarinet, {10, 8, 5}, .25)}, {"zelminor_fuwa_zp", calls(woodBlock, {5, 7, 8, 8}, .2)},
                {"zelminor_shouwa_zp", calls(flute, {10, 12, 13}, .25)}, {"zelminor_dagu_zp", calls(bigDrum, {0, 0, 3}, .25)},
                {"zelminor_wangpai_zp", calls(celesta, {8, 10, 13}, .25)}, {"zelminor_bianpao_zp", calls(rim, {5, 5, 5, 5, 5, 5}, .09)},
                {"zelminor_tongqian_zp", calls(musicBox, {5, 8, 7, 10}, .2)}}});
}

}  // namespace sound::slot_zelminor

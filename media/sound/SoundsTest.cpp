#include "media/sound/Sounds.h"

#include "media/sound/kit/Song.h"
#include "media/sound/recipes/World.h"

#include <gtest/gtest.h>
#include <unistd.h>
#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <filesystem>

namespace {
double secondsOf(const std::string& pack, const std::string& name) {
    const auto file = std::filesystem::temp_directory_path() / ("sound" + std::to_string(getpid()) + ".ogg");
    OggVorbis_File ogg;
    if (!renderSound(pack, name, file) || ov_fopen(file.c_str(), &ogg) != 0) return 0;
    const double seconds = ov_time_total(&ogg, -1);
    ov_clear(&ogg);
    std::filesystem::remove(file);
    return seconds;
}

// Sounds whose length matters, since a round waits for their end, or something else starts while they play.
struct Length {
    const char *pack, *name;
    double from, to;
};
const Length lengths[] = {
    {"market_treasurebox", "treasureBox_open", 1.8, 6},  // the lid opens at 1.7 s
    {"roulette_36", "sound 0", .5, 1.3},
    {"roulette_36", "sound 36", .5, 1.3},
    {"roulette_36", "sound red", .5, 1.3},
    {"roulette_36", "roulette_win", .8, 1.6},
    {"roulette_36", "player_wins", .8, 1.6},
    {"slot_hollomere", "slot_hollomere_scatterLoop", .5, 6},  // must be a loop, not a reel's stop, which lasts 0.25 s
    {"slot_gelvanor", "slot_gelvanor_startspin", .4, 1},
    {"slot_velmoriad", "slot_velmoriad_StartSpin", 15, 18},  // after two scatters, reels may turn for 12 s
    {"slot_delvarosk", "slot_delvarosk_freeSpin_bgMusic", 45, 65},
    {"runlight_tarquessel", "bgmusic_erlang", 40, 65},  // music that must outlast a battle
    {"slot_lissoma", "slot_lissoma_wildWin", 1.5, 3.5},  // the win display comes 3.5 s later
};

TEST(Sounds, LastAsLongAsRoundsExpect) {
    for (const auto& [pack, name, from, to] : lengths) {
        SCOPED_TRACE(name);
        const double seconds = secondsOf(pack, name);
        EXPECT_GE(seconds, from);
        EXPECT_LE(seconds, to);
    }
}

TEST(Sounds, EveryPackHoldsItsNumberedSounds) {
    const struct {
        const char *pack, *name;
    } cases[] = {
        {"slot_velmoriad", "slot_velmoriad_lineSound_15"},
        {"slot_gelvanor", "slot_gelvanor_line30"},
        {"default", "slot_cadrivex_lineSound_1"},
        {"roulette_12", "sound 12"},
        {"roulette_36b", "sound hit 4"},
        {"roulette_36", "chip_place3"},
    };
    for (const auto& [pack, name] : cases) {
        const auto held = soundsOf(pack);
        EXPECT_TRUE(std::count(held.begin(), held.end(), name) == 1) << pack << " lacks " << name;
    }
    EXPECT_TRUE(soundsOf("nobody").empty());
    EXPECT_FALSE(renderSound("lobby", "nobody", "unused.ogg"));
    EXPECT_FALSE(renderSound("default", "btn_click", "/no/such/folder/click.ogg"));
}

TEST(Sounds, OfOneNameAreKeptApartByGame) {
    EXPECT_EQ(packOfSound("slot_lissoma", "click"), "slot_lissoma");
    EXPECT_EQ(packOfSound("roulette_12", "click"), "roulette_12");
    EXPECT_EQ(packOfSound("roulette_12", "moneyLoop"), "default");
    EXPECT_EQ(packOfSound("roulette_12", "slot_lissoma_wildWin"), "");
}

TEST(Sounds, EveryWorldHasFourBarsOfChords) {  // the chords are written as text, and a slip throws
    for (const sound::World& world : sound::worlds())
        EXPECT_NO_THROW(EXPECT_EQ(sound::Song(world.room, 1, 4, world.chords).seconds(), 16)) << world.name;
}
}  // namespace

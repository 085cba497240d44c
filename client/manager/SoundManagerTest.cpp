/*
 * Tests the sound manager by what comes out of the mixer, and by which music plays in each tick.
 * The fixture writes small sound files of constant level into a temporary folder, loads them
 * through an `AssetManager` and starts the manager with an empty store. Loudness is read from a
 * mixed sample, where simultaneous sounds simply add up; playlists are followed as a string with
 * one letter a tick.
 */
#include "client/manager/SoundManager.h"

#include "engine/display/Stage.h"
#include "engine/sound/Mixer.h"
#include "engine/storage/Store.h"

#include <gtest/gtest.h>
#include <unistd.h>
#include <array>
#include <cmath>
#include <fstream>

namespace fs = std::filesystem;

namespace {

constexpr double level = 1. / 32;  // of every sample
constexpr int ticksLong = 6;

// A sound that lasts a tenth of a second, and whose samples all have the same level. So the level of the mix shows how
// many sounds play, and how loud.
std::string wav() {
    constexpr int frames = Mixer::rate / 10;
    // Writes the lowest byte first, as the format demands: the sample value 32768 / 32 = 1024
    // becomes the bytes 0 and 4.
    const auto number = [](unsigned value, int bytes) {
        std::string text;
        for (; bytes > 0; --bytes, value >>= 8) text += char(value);
        return text;
    };
    std::string samples;
    for (int i = 0; i < frames; ++i) samples += number(unsigned(level * 32768), 2);
    // The 36 counts the header bytes after the first size field. The numbers after "fmt " are its
    // length of 16, PCM, one channel, the rate, the bytes per second, 2 bytes per frame and 16
    // bits per sample.
    return "RIFF" + number(36 + unsigned(samples.size()), 4) + "WAVEfmt " + number(16, 4) + number(1, 2) +
           number(1, 2) + number(Mixer::rate, 4) + number(Mixer::rate * 2, 4) + number(2, 2) + number(16, 2) + "data" +
           number(unsigned(samples.size()), 4) + samples;
}

class SoundManagerTest : public testing::Test {
protected:
    SoundManagerTest() {
        // The folders must be set and emptied before `sounds.start`, which then finds no saved
        // volumes and takes the defaults .5 and 1.
        folders::set({}, folder / "storage");
        fs::remove_all(folder);
        load(media, {"a", "b"});
        sounds.start(stage.scope());
        std::vector<float> second(2 * Mixer::rate);
        Mixer::ofDevice().mix(second);  // ends the sounds of other tests
    }
    ~SoundManagerTest() override { fs::remove_all(folder); }

    void load(AssetManager& into, const std::vector<std::string>& names) {
        fs::create_directories(folder / "pack");
        for (const std::string& name : names)
            std::ofstream(folder / "pack" / (name + ".wav"), std::ios::binary) << wav();
        into.enqueue(folder / "pack");
        into.load(stage.scope(), [](double) {});
        while (into.isLoading()) stage.tick();
    }

    // How loud the mix is; 1 is one sound at full volume.
    double heard() {
        std::array<float, 4096> out;
        Mixer::ofDevice().mix(out);  // long enough for a new volume to be reached
        // The last sample is taken because a changed volume is reached only in the course of the
        // mix. Music at .5 and at .25 together gives .75.
        return out.back() / level;
    }

    // The names of the music that plays, tick by tick.
    std::string run(int ticks) {
        std::string names;
        for (; ticks > 0; --ticks) {
            // Looks before it ticks, so the first letter shows the state right after the call
            // under test. If both play, only `a` is named.
            names += sounds.isBgSndPlaying("a") ? 'a' : sounds.isBgSndPlaying("b") ? 'b' : '-';
            stage.tick();
        }
        return names;
    }

    // Plays endlessly, so that a sound of a tenth of a second doesn't run out between two
    // measurements. This also keeps effects free of the variation for short sounds, which would
    // change the level.
    void play(SoundKind kind, std::string_view name, SoundOf of = SoundOf::game, double volume = 0) {
        if (kind == SoundKind::bg)
            sounds.playBgMusic(media, name, of, volume, 0, endless);
        else
            sounds.playSfx(media, name, of, volume, 0, endless);
    }

    // The test's name and the process id keep tests that run at the same time out of each other's
    // files.
    const fs::path folder = fs::temp_directory_path() /
                            (testing::UnitTest::GetInstance()->current_test_info()->name() + std::to_string(getpid()));
    // The stage is declared before the manager, so its scope outlives the sounds.
    Stage stage;
    AssetManager media;
    SoundManager sounds;
};

constexpr auto bg = SoundKind::bg, sfx = SoundKind::sfx;

TEST_F(SoundManagerTest, PlaysMusicAndEffectsAtTheirOwnVolumes) {
    EXPECT_EQ(sounds.volume(bg), 0.5);
    EXPECT_EQ(sounds.volume(sfx), 1);
    // The steps build on each other, so their order matters. The knob sets both pieces of music to
    // .125, which makes .25, and an effect adds 1. After `stopSfx` the earlier start of "a" still
    // sounds, and turning effects off doesn't reach it, so 1.25 remains.
    const struct {
        const char* name;
        std::function<void()> act;
        double loudness;
    } cases[] = {
        {"music", [&] { play(bg, "a"); }, 0.5},
        {"the same music again changes nothing", [&] { play(bg, "a", SoundOf::game, 1); }, 0.5},
        {"music with a volume of its own", [&] { play(bg, "b", SoundOf::game, 0.25); }, 0.75},
        {"the knob moves all music", [&] { sounds.setSoundVolume(bg, 0.125); }, 0.25},
        {"an effect", [&] { play(sfx, "a"); }, 1.25},
        {"once more in the same moment: it is heard once", [&] { play(sfx, "a"); }, 1.25},
        {"effects overlap", [&] { stage.runTicks(2), play(sfx, "a"); }, 2.25},
        {"the newest of them is stopped", [&] { sounds.stopSfx("a"); }, 1.25},
        {"effects off: the next one is silent", [&] { sounds.setSoundVolume(sfx, 0), play(sfx, "b"); }, 1.25},
        {"music stops", [&] { sounds.stopAllBgMusic(); }, 1},
    };
    for (const auto& c : cases) {
        c.act();
        EXPECT_NEAR(heard(), c.loudness, 0.01) << c.name;
    }
    // A second manager reads what the first one has saved.
    SoundManager next;
    next.start(stage.scope());
    EXPECT_EQ(next.volume(bg), 0.125);
    EXPECT_EQ(next.volume(sfx), 0);
}

TEST_F(SoundManagerTest, PlaysAListInTurn) {
    const auto start = [&](bool repeat) {
        sounds.loopDiffSound(media, bg, {{"a", "b"}, {1, 2}, repeat}, repeat ? "tunes" : "fanfare", SoundOf::lobby);
    };
    start(false);
    // "a" plays once for 6 ticks and "b" twice for 12; the last 6 ticks show that the list doesn't
    // repeat.
    EXPECT_EQ(run(4 * ticksLong), "aaaaaabbbbbbbbbbbb------");
    sounds.loopDiffSound(media, bg, {{"b", "a"}, {1, 1}}, "fanfare", SoundOf::lobby);
    EXPECT_EQ(run(2 * ticksLong), "bbbbbbaaaaaa") << "the list of this call";
    start(true);
    EXPECT_EQ(run(4 * ticksLong), "aaaaaabbbbbbbbbbbbaaaaaa");
    // These 6 ticks lead into the second "b", which is stopped halfway. The 12 silent ticks after
    // that go past the point where it would have ended and "a" begun.
    run(ticksLong);
    sounds.stoploopDiffSound("tunes");
    EXPECT_EQ(run(2 * ticksLong), "------------") << "what was stopped doesn't go on";
    start(true);
    EXPECT_EQ(run(ticksLong), "aaaaaa") << "it begins anew";
}

TEST_F(SoundManagerTest, ForgetsAGameButNotTheLobby) {
    play(bg, "a", SoundOf::lobby);
    play(bg, "b");
    play(sfx, "b");
    play(sfx, "late");
    play(sfx, "a");
    sounds.stopSfx("a");
    play(sfx, "a", SoundOf::lobby);  // the game has played this sound, too
    sounds.removeGameSound();
    // The lobby's music at .5 and its effect at 1 are left. "a" began as a sound of the game, but
    // its last start made it the lobby's.
    EXPECT_NEAR(heard(), 1.5, 0.01);
    EXPECT_TRUE(sounds.isBgSndPlaying("a"));
}

TEST_F(SoundManagerTest, FindsASoundThatALaterPackBrings) {
    // Registers a track without a sound. The second call has to look the name up again, or the mix
    // would stay silent.
    play(sfx, "late");
    run(2);
    EXPECT_FALSE(sounds.isSfxPlaying("late"));
    load(media, {"late"});
    play(sfx, "late");
    EXPECT_NEAR(heard(), 1, 0.01);
}

}  // namespace

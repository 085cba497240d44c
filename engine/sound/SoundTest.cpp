/*
 * Tests sounds at three levels. The first tests decode intact and broken files, and check on a
 * Stage's clock when `ended` is called. The `Heard` tests then mix a few frames of a tiny
 * staircase sound and compare them as digits, so that offsets, passes, rates and volumes can be
 * read off a string. The last ones measure the loudness of many tones, and compare music decoded
 * during play with the same music decoded beforehand.
 */
#include "engine/display/Stage.h"
#include "engine/sound/Mixer.h"
#include "engine/sound/Sound.h"
#include "engine/testing/exampleWav.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <fstream>
#include <iterator>
#include <string>

namespace {

Sound sound(int milliseconds) { return Sound::decode(exampleWav(milliseconds), "test.wav"); }

std::string ogg() {
    std::ifstream file(HALF_SECOND, std::ios::binary);
    return {std::istreambuf_iterator(file), {}};
}

TEST(Sound, DecodesGoodFilesAndRefusesDamagedOnes) {
    const std::string whole = ogg(), riff = exampleWav(100);
    std::string hole = whole;
    // The length stays the same, but an ogg page carries a checksum, so the library drops the page
    // that these bytes hit.
    hole.replace(whole.size() - 60, 20, 20, 'x');
    std::string boast = riff;
    // Read as little-endian, the length is now 4,043,309,040 bytes, so `isWhole` refuses the file
    // before SDL allocates them. None of the four bytes is zero, since the literal would end
    // there.
    boast.replace(40, 4, "\xf0\xff\xff\xf0");
    // A length of 0 means that the file must be refused. The wav of 2 minutes has 5,292,000
    // frames, twice the limit of 2,646,000, and 1 sample a second is below the lowest plausible
    // rate of 4000.
    const struct {
        const char* name;
        std::string file;
        int lengthMs;
    } cases[] = {
        {"an ogg of another rate, with one channel", whole, 500},
        {"a wav", riff, 100},
        {"an ogg that was cut off", whole.substr(0, whole.size() - 100), 0},
        {"an ogg cut off within its headers", whole.substr(0, 300), 0},
        {"a damaged ogg", hole, 0},
        {"a wav that was cut off", riff.substr(0, riff.size() - 1), 0},
        {"a wav that claims 4 GB of samples", boast, 0},
        {"a wav of 1 sample a second", exampleWav(100000, 1), 0},
        {"a wav of 2 minutes", exampleWav(120000, 44100), 0},
        {"a picture", "\x89PNG", 0},
        {"nothing", "", 0},
    };
    for (const auto& c : cases) {
        const Sound decoded = Sound::decode(c.file, c.name);
        EXPECT_NEAR(decoded.lengthMs(), c.lengthMs, 1) << c.name;
        EXPECT_EQ(bool(decoded), c.lengthMs > 0) << c.name;
    }
}

TEST(Sound, EndsByTheLogicalClock) {
    // 0 ticks means that `ended` must not be called. With the start offset, two passes of 100 ms
    // each make 200 ms, or 12 ticks.
    const struct {
        const char* name;
        int lengthMs;
        PlayOptions options;
        int ticks;
    } cases[] = {
        {"half a second is 30 ticks", 500, {}, 30},
        {"silent sounds take their time", 500, {.volume = 0}, 30},
        {"0 times is once", 500, {.times = 0}, 30},
        {"three times", 500, {.times = 3}, 90},
        {"every pass begins at the start offset", 500, {.startMs = 400, .times = 2}, 12},
        {"an offset behind the end", 500, {.startMs = 501}, 1},
        {"a missing sound ends at once", 0, {}, 1},
        {"a missing sound can't go on without end", 0, {.times = endless}, 1},
        {"no end", 500, {.times = endless}, 0},
    };
    // Copies each case, since `options` gets its callback below and the table is const.
    for (auto [name, lengthMs, options, ticks] : cases) {
        Stage stage;
        std::int64_t ended = 0;
        options.ended = [&] { ended = stage.ticker().now(); };
        // Starts at tick 3, so that an end counted from tick 0 instead of from `play` would be
        // noticed, and `ended == 0` can only mean that it wasn't called.
        stage.runTicks(3);
        const Voice voice = play(stage.scope(), lengthMs ? sound(lengthMs) : Sound(), options);
        // Holds for a missing sound too, since its end waits for the next tick.
        EXPECT_TRUE(voice.playing()) << name;
        stage.runTicks(200);
        EXPECT_EQ(ended, ticks ? ticks + 3 : 0) << name;
        EXPECT_EQ(voice.playing(), ticks == 0) << name;
    }
}

TEST(Sound, NeverReportsTheEndOfAStoppedSound) {
    Stage stage;
    // A scope of its own can be closed while the stage keeps running.
    Scope game(stage.scope());
    std::string ended;
    const auto start = [&](const char* name) {
        // `name` is captured by value, because the parameter is gone when the callback runs.
        return play(game, sound(100), {.ended = [&ended, name] { ended += name; }});
    };
    Voice first = start("first"), second = start("second");
    first.stop();
    EXPECT_FALSE(first.playing());
    EXPECT_TRUE(second.playing()) << "plays of one sound overlap";
    // 100 ms are 6 ticks, so 10 are enough for the second sound to end.
    stage.runTicks(10);
    EXPECT_EQ(ended, "second");
    const Voice third = start("third");
    game.close();
    EXPECT_FALSE(third.playing());
    EXPECT_FALSE(start("fourth").playing()) << "a closed scope drops new work";
    stage.runTicks(10);
    EXPECT_EQ(ended, "second");
}

// ---- what the mixer plays

struct Heard : testing::Test {
    Mixer mixer;
    // 1/8, 2/8, 3/8 and 4/8 of full scale
    std::shared_ptr<Pcm> steps =
        std::make_shared<Pcm>(Pcm{.samples = {4096, 4096, 8192, 8192, 12288, 12288, 16384, 16384}});

    std::string next(int frames) {  // the next frames of the left side, in eighths of full scale
        // Filled with 7, so that a frame which the mixer leaves untouched shows up as 56 among the
        // digits.
        std::vector<float> out(std::size_t(frames) * 2, 7);
        mixer.mix(out);
        std::string eighths;
        for (std::size_t i = 0; i < out.size(); i += 2) eighths += std::to_string(std::lround(out[i] * 8));
        return eighths;
    }
};

TEST_F(Heard, PlaysPassesOffsetsAndOverlaps) {
    mixer.add(std::make_shared<Channel>(Channel{.pcm = steps, .from = 2, .times = 2}));
    // Two passes over the frames 3 and 4, then silence.
    EXPECT_EQ(next(6), "343400");
    mixer.add(std::make_shared<Channel>(Channel{.pcm = steps}));
    EXPECT_EQ(next(1), "1");
    mixer.add(std::make_shared<Channel>(Channel{.pcm = steps}));
    // The second sound starts one frame after the first: 2+1, 3+2, 4+3, then its own 4 alone, then
    // silence.
    EXPECT_EQ(next(5), "35740") << "a sum near full scale is softened";
}

TEST_F(Heard, OtherRatesKeepTheirPitch) {
    steps->rate = 22050;
    mixer.add(std::make_shared<Channel>(Channel{.pcm = steps, .from = 1}));
    // At half the rate, each second value lies between two frames: 2, 2.5, 3, 3.5, 4. The last
    // frame has no successor and is held once more.
    EXPECT_EQ(next(8), "23344400") << "halves are rounded up";
    steps->rate = 192000;
    mixer.add(std::make_shared<Channel>(Channel{.pcm = steps, .from = 3, .times = 10}));
    // One output frame advances about 4.35 source frames, while a pass has just one. The ten
    // passes are used up after three output frames.
    EXPECT_EQ(next(4), "4440") << "passes shorter than a step";
}

TEST_F(Heard, VolumesChangeWhileItPlays) {
    // Repeats the last frame alone, a constant 4, so any change in the digits comes from a volume.
    const auto loop = std::make_shared<Channel>(Channel{.pcm = steps, .from = 3, .times = endless});
    mixer.add(loop);
    EXPECT_EQ(next(2), "44");
    mixer.volume(*loop, .5);
    next(8);  // a new volume is reached gradually
    EXPECT_EQ(next(2), "22");
    mixer.volume(.5);
    mixer.pause();
    mixer.pause();
    next(8);
    EXPECT_EQ(next(2), "00");
    EXPECT_EQ(mixer.volume(), 0);
    mixer.resume();
    // Both volumes apply: 4 * .5 * .5 = 1.
    next(8);
    EXPECT_EQ(next(2), "11") << "pausing twice kept the first volume";
    EXPECT_EQ(mixer.volume(), .5);
    mixer.stop(*loop);
    next(8);
    // Full volume shows that the silence comes from the stopped channel and not from the settings.
    mixer.volume(1);
    EXPECT_EQ(next(2), "00");
}

TEST(Mix, OfManySoundsIsNotTooLoud) {
    // A tone of 1 kHz on both sides, 4 s long; -12 LUFS is an amplitude of 0.25.
    const struct {
        const char* name;
        int sounds;
        double each, least, most;  // amplitudes, after the leveller has adapted
    } cases[] = {
        {"one is as loud as it was made", 1, .2, .199, .201},
        {"two soft ones add up", 2, .1, .199, .201},
        {"two loud ones step back", 2, .2, .2, .25},
        {"so do twenty", 20, .04, .2, .25},
    };
    // Added up plainly, two tones of .2 would reach .4 and twenty of .04 would reach .8, yet both
    // must stay within .2 and .25.
    for (const auto& [name, sounds, each, least, most] : cases) {
        SCOPED_TRACE(name);
        auto tone = std::make_shared<Pcm>();
        for (int i = 0; i < 4 * Mixer::rate; ++i) {
            const auto x = std::int16_t(32767 * each * std::sin(6.2831853 * 1000 * i / Mixer::rate));
            tone->samples.insert(tone->samples.end(), {x, x});
        }
        Mixer mixer;
        for (int i = 0; i < sounds; ++i) mixer.add(std::make_shared<Channel>(Channel{.pcm = tone}));
        std::vector<float> out(2 * Mixer::rate);
        // Each call mixes one second. The first gives the leveller time to adapt and is
        // overwritten by the second, which is measured.
        mixer.mix(out);
        mixer.mix(out);
        const float loudest = *std::ranges::max_element(out);
        EXPECT_GE(loudest, least);
        EXPECT_LE(loudest, most);
    }
}

TEST(Music, SoundsTheSameIfItIsDecodedWhilePlaying) {
    const std::string file = ogg();
    const auto decoded = Sound::decode(file, "music.ogg").samples();
    // Built by hand, since `decode` would unpack a file this short. With `ogg` filled, `frames()`
    // relies on the given count.
    const auto packed = std::make_shared<Pcm>(Pcm{decoded->rate, {}, file, decoded->frames()});
    const auto heard = [](const std::shared_ptr<const Pcm>& pcm, double pitch) {
        Mixer mixer;
        // The second pass needs frame 500 again, although an Ogg decodes forwards only.
        mixer.add(std::make_shared<Channel>(Channel{.pcm = pcm, .from = 500, .times = 2, .pitch = pitch}));
        std::vector<float> out(4 * Mixer::rate);
        // The buffer's length must be a multiple of 4410, since `subspan` doesn't shorten a count
        // that reaches past the end.
        for (std::size_t from = 0; from < out.size(); from += 4410) mixer.mix(std::span(out).subspan(from, 4410));
        return out;
    };
    // Compares floats exactly: both ways must yield the same samples at each pitch, also across
    // the borders of pieces and blocks.
    for (const double pitch : {1., .3, 2.7}) EXPECT_EQ(heard(packed, pitch), heard(decoded, pitch)) << pitch;
}

}  // namespace

/*
 * Adds up the playing channels into stereo float samples for SDL. SDL's audio thread calls `mix`,
 * which resamples each channel with `play`, drops those that have ended, and then levels and
 * softens the sum. The other methods change channels or settings under the same mutex, so a change
 * is heard with the next mix. Compressed music is decoded on the way, with a decoder for each
 * channel.
 */
#include "engine/sound/Mixer.h"

#include "engine/log.h"
#include "engine/sound/Ogg.h"

#include <SDL.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <optional>
#include <string>
#include <utility>

using Frame = std::array<std::int16_t, 2>;

// Decodes music piece by piece while it plays.
class MusicDecoder {
public:
    // Works forwards: a frame before the piece, as when a loop starts again, restarts decoding
    // from the beginning. Returns silence if the data ends early.
    Frame at(const Pcm& pcm, std::size_t frame) {
        if (!ogg || frame < first) {
            ogg.emplace(pcm.ogg);
            piece.clear(), first = 0;
        }
        // With 1000 frames held from 0, a request for frame 1000 drops 999 of them, and `first`
        // becomes 999. An empty piece drops 1 - 1 = 0 frames.
        while (frame >= first + piece.size() / 2) {
            // Keeps the last frame that was played, since a channel interpolates between two frames.
            const std::size_t heard = std::max<std::size_t>(piece.size() / 2, 1) - 1;
            piece.erase(piece.begin(), piece.begin() + std::ptrdiff_t(2 * heard));
            first += heard;
            if (!ogg->readMore(piece)) return {};
        }
        const std::size_t i = 2 * (frame - first);
        return {piece[i], piece[i + 1]};
    }

private:
    std::optional<Ogg> ogg;
    std::vector<std::int16_t> piece;
    std::size_t first = 0;  // the frame at which the piece begins
};

namespace {
constexpr std::size_t mostChannels = 48;

Frame frameOf(Channel& channel, std::size_t frame) {
    const Pcm& pcm = *channel.pcm;
    if (pcm.ogg.empty()) return {pcm.samples[2 * frame], pcm.samples[2 * frame + 1]};
    if (!channel.music) channel.music = std::make_shared<MusicDecoder>();
    return channel.music->at(pcm, frame);
}

// Adds a channel to `out`. Its loudness changes gradually, since a sudden change would click. Returns false when the
// channel has ended.
bool play(Channel& channel, float loudness, std::span<float> out) {
    // The first mix starts at full loudness, so the attack of a sound isn't faded.
    if (channel.gain < 0) channel.gain = loudness;
    const Pcm& pcm = *channel.pcm;
    // Source frames for each output frame: a sound at 22050 Hz with pitch 1 advances by 0.5.
    const double frames = double(pcm.frames()), step = channel.pitch * double(pcm.rate) / Mixer::rate;
    const float change = (loudness - channel.gain) / float(out.size() / 2);
    for (std::size_t i = 0; i < out.size(); i += 2) {
        while (channel.at >= frames) {  // a pass may be shorter than one step, hence a loop
            if (--channel.times <= 0) return false;
            // Keeps the part beyond the end, so that a loop stays in time: with 100 frames and
            // `from` 20, 100.5 becomes 20.5.
            channel.at += double(channel.from) - frames;
        }
        // The last frame is blended with itself, since there is none after it.
        const auto frame = std::size_t(channel.at), next = frame + 1 < pcm.frames() ? frame + 1 : frame;
        const float share = float(channel.at - double(frame));
        const Frame before = frameOf(channel, frame), behind = frameOf(channel, next);
        channel.gain += change;
        for (std::size_t side : {0, 1}) {
            const float here = before[side], there = behind[side];
            out[i + side] += channel.gain * (here + share * (there - here)) / 32768;
        }
        channel.at += step;
    }
    channel.gain = loudness;
    return true;
}

// Compresses loud samples, so that many sounds at once don't crackle.
float soften(float x) {
    // Samples up to the knee stay as they are, and louder ones approach 1 without exceeding it:
    // 1.0 becomes about 0.95.
    constexpr float knee = .8f;
    const float over = std::abs(x) - knee;
    return over <= 0 ? x : std::copysign(knee + (1 - knee) * std::tanh(over / (1 - knee)), x);
}
}  // namespace

Mixer& Mixer::ofDevice() {
    static Mixer mixer;
    if (std::exchange(opensDevice, false)) mixer.open();
    return mixer;
}

Mixer::~Mixer() {
    if (opened) SDL_CloseAudioDevice(*opened);
}

void Mixer::open() {
    SDL_AudioSpec wanted{};
    wanted.freq = rate;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = 1024;
    wanted.userdata = this;
    wanted.callback = [](void* mixer, Uint8* out, int bytes) {
        static_cast<Mixer*>(mixer)->mix({reinterpret_cast<float*>(out), std::size_t(bytes) / sizeof(float)});
    };
    // 0 stands for a failure of either step. No changes to the format are allowed, so the callback
    // can rely on stereo floats.
    opened = SDL_InitSubSystem(SDL_INIT_AUDIO) == 0 ? SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0) : 0;
    if (*opened)
        SDL_PauseAudioDevice(*opened, 0);
    else
        logLine(std::string("Silent, without an audio device: ") + SDL_GetError());
}

void Mixer::add(std::shared_ptr<Channel> channel) {
    const std::lock_guard lock(mutex);
    // Compares the whole length of the sounds, not what is left of them.
    if (channels.size() >= mostChannels)
        channels.erase(std::ranges::min_element(channels, {}, [](const auto& c) { return c->pcm->frames(); }));
    channels.push_back(std::move(channel));
}

void Mixer::stop(Channel& channel) {
    const std::lock_guard lock(mutex);
    // The channel stays in the list, so that the next mix can fade it out and then remove it.
    channel.times = 0;
}

void Mixer::volume(Channel& channel, double volume) {
    const std::lock_guard lock(mutex);
    channel.volume = volume;
}

void Mixer::volume(double volume) {
    const std::lock_guard lock(mutex);
    all = volume;
}

double Mixer::volume() {
    const std::lock_guard lock(mutex);
    return paused ? 0 : all;
}

void Mixer::pause() {
    const std::lock_guard lock(mutex);
    paused = true;
}

void Mixer::resume() {
    // A device that was unplugged stays silent, even when it is back.
    if (opened && SDL_GetAudioDeviceStatus(*opened) == SDL_AUDIO_STOPPED) {
        SDL_CloseAudioDevice(*opened);
        open();
    }
    // Locked only now, since closing a device waits for its callback, which needs this mutex in
    // `mix`.
    const std::lock_guard lock(mutex);
    paused = false;
}

std::vector<std::shared_ptr<const Channel>> Mixer::playing() {
    const std::lock_guard lock(mutex);
    return {channels.begin(), channels.end()};
}

void Mixer::mix(std::span<float> out) {
    const std::lock_guard lock(mutex);
    std::ranges::fill(out, 0.f);
    std::erase_if(channels, [&](const auto& channel) {
        // Noted before `play`, which may lower `times` itself. A stopped channel is played once
        // more, fading to 0, and then removed. While paused, channels advance silently.
        const bool stopped = channel->times <= 0;
        const double loudness = paused || stopped ? 0 : channel->volume * all;
        return !play(*channel, float(loudness), out) || stopped;
    });
    // Levels first, so that `soften` only has to catch the peaks that remain.
    leveller.level(out);
    std::ranges::transform(out, out.begin(), soften);
}

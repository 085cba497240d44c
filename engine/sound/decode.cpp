#include "engine/log.h"
#include "engine/sound/Ogg.h"
#include "engine/sound/Pcm.h"
#include "engine/sound/Sound.h"

#include <SDL.h>

#include <algorithm>
#include <cstring>
#include <filesystem>
#include <memory>
#include <mutex>
#include <string>

namespace {
constexpr std::size_t mostFrames = 15'000'000;      // more than 5 minutes at the usual rate
constexpr std::size_t mostWavFrames = 60 * 44'100;  // 10 MB, since WAV files are kept decoded

bool plausible(long rate) { return rate >= 4000 && rate <= 192000; }

// Longer sounds are decoded while they play, since a decoded minute takes 10 MB and a long time to decode.
constexpr std::size_t longestDecoded = 2 * 44100;

bool readOgg(std::span<const char> file, Pcm& pcm) {
    Ogg ogg(file);
    pcm.rate = ogg.rate();
    if (!plausible(pcm.rate)) return false;
    const auto frames = std::size_t(Ogg::framesOf(file));
    if (frames > mostFrames) return false;
    if (frames > longestDecoded) {
        pcm.ogg.assign(file.data(), file.size());
        pcm.oggFrames = frames;
        return true;
    }
    while (ogg.readMore(pcm.samples))
        if (pcm.frames() > longestDecoded) return false;
    return ogg.whole() && !pcm.samples.empty();
}

// Whether the file contains every part that its headers announce: SDL allocates the announced size before it reads a
// part.
bool isWhole(std::span<const char> riff) {
    for (std::size_t at = 12; at + 8 <= riff.size();) {
        std::uint32_t length = 0;
        std::memcpy(&length, riff.data() + at + 4, 4);
        length = SDL_SwapLE32(length);
        if (length > riff.size() - at - 8) return false;
        at += 8 + std::size_t(length) + length % 2;
    }
    return true;
}

// SDL sets its converters up at first use. A second thread would find none while the first still does that, so a lock
// is needed.
bool planChange(SDL_AudioCVT& change, const SDL_AudioSpec& from) {
    static std::mutex mutex;
    const std::lock_guard lock(mutex);
    return SDL_BuildAudioCVT(&change, from.format, from.channels, from.freq, AUDIO_S16SYS, 2, from.freq) >= 0;
}

bool readWav(std::span<const char> file, Pcm& pcm) {
    if (!isWhole(file)) return false;
    SDL_AudioSpec spec;
    Uint8* data = nullptr;
    Uint32 length = 0;
    if (!SDL_LoadWAV_RW(SDL_RWFromConstMem(file.data(), int(file.size())), 1, &spec, &data, &length)) return false;
    const std::unique_ptr<Uint8, decltype(&SDL_FreeWAV)> closing(data, SDL_FreeWAV);
    const std::size_t frames = length / (SDL_AUDIO_BITSIZE(spec.format) / 8u * spec.channels);
    SDL_AudioCVT change;
    if (!plausible(spec.freq) || frames == 0 || frames > mostWavFrames || !planChange(change, spec)) return false;
    std::vector<Uint8> room(std::size_t(length) * std::size_t(change.len_mult));
    std::copy_n(data, length, room.data());
    change.buf = room.data();
    change.len = int(length);
    if (change.needed && SDL_ConvertAudio(&change) != 0) return false;
    pcm.rate = spec.freq;
    pcm.samples.resize(2 * frames);
    std::memcpy(pcm.samples.data(), room.data(), 4 * frames);
    return true;
}
}  // namespace

Sound Sound::decode(std::span<const char> file, std::string_view name) {
    const std::string_view begin(file.data(), std::min<std::size_t>(file.size(), 4));
    const auto pcm = std::make_shared<Pcm>();
    Sound sound;
    if ((begin == "OggS" && readOgg(file, *pcm)) || (begin == "RIFF" && readWav(file, *pcm)))
        pcm->name = std::filesystem::path(name).stem().string(), sound.pcm = pcm;
    else
        logLine(std::string(name) + " is damaged, too long or no sound");
    return sound;
}

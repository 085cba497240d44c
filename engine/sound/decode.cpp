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
constexpr std::size_t mostFrames = 15'000'000;      // 5 minutes at the usual rate
constexpr std::size_t mostWavFrames = 60 * 44'100;  // 10 MB: it is kept decoded

bool plausible(long rate) { return rate >= 4000 && rate <= 192000; }

// Longer sounds stay packed until they play: a minute takes 10 MB, and long to decode.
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
    while (ogg.readOn(pcm.samples))
        if (pcm.frames() > longestDecoded) return false;
    return ogg.whole() && !pcm.samples.empty();
}

// Whether every part that the file names is there. Memory for it is taken before it is read.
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

// SDL looks for its converters at first use, and finds none while another thread is at it.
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

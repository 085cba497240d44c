/*
 * Decodes Vorbis data from memory into 16-bit stereo, piece by piece. The constructor gives the
 * library a view of the file, which `copyOn` shortens with each read, so decoding can't go back.
 * `readMore` marks the object as damaged at the first error, gap or second stream, and `whole` is
 * meant to be asked once `readMore` has returned false. `framesOf` needs no decoder, just the last
 * page.
 */
#include "engine/sound/Ogg.h"

#include <SDL_endian.h>
#include <vorbis/vorbisfile.h>

#include <algorithm>
#include <string_view>

namespace {

std::size_t copyOn(void* to, std::size_t size, std::size_t count, void* source) {
    auto& rest = *static_cast<std::span<const char>*>(source);
    const std::size_t bytes = std::min(size * count, rest.size());
    std::copy_n(rest.data(), bytes, static_cast<char*>(to));
    rest = rest.subspan(bytes);
    return bytes;
}

}  // namespace

struct Ogg::State {
    std::span<const char> rest;
    OggVorbis_File file{};
    bool opened = false, damaged = false;

    ~State() {
        if (opened) ov_clear(&file);
    }
};

// Offers no functions for seeking, so that the library relies on nothing that the file claims about parts it hasn't
// read.
Ogg::Ogg(std::span<const char> file) : state(std::make_unique<State>(file)) {
    state->opened = ov_open_callbacks(&state->rest, &state->file, nullptr, 0, {copyOn, nullptr, nullptr, nullptr}) == 0;
}

Ogg::~Ogg() = default;

int Ogg::rate() const {
    const vorbis_info* info = state->opened ? ov_info(&state->file, -1) : nullptr;
    return info && info->channels <= 2 ? int(info->rate) : 0;
}

bool Ogg::readMore(std::vector<std::int16_t>& onto) {
    if (state->damaged) return false;  // otherwise every frame to be played would decode a piece again, and drop it
    std::int16_t piece[2048];
    int part = 0;
    const long bytes = ov_read(&state->file, reinterpret_cast<char*>(piece), sizeof piece,
                               SDL_BYTEORDER == SDL_BIG_ENDIAN, 2, 1, &part);
    // A `part` other than 0 is a further stream in the same file, which may have another rate or
    // channel count.
    state->damaged = state->damaged || bytes < 0 || part != 0;
    if (bytes <= 0 || state->damaged) return false;
    const int channels = ov_info(&state->file, -1)->channels;
    // With one channel, `i + channels - 1` is `i`, so the sample goes to both sides; with two, it
    // is the right sample.
    for (int i = 0; i < bytes / 2; i += channels) onto.insert(onto.end(), {piece[i], piece[i + channels - 1]});
    return true;
}

bool Ogg::whole() const { return !state->damaged && state->file.os.e_o_s; }

std::int64_t Ogg::framesOf(std::span<const char> file) {
    constexpr std::size_t kind = 5, frames = 6, head = 27;
    const std::string_view bytes(file.data(), file.size());
    const std::size_t page = bytes.rfind("OggS");
    if (page == bytes.npos || page + head > bytes.size() || !(bytes[page + kind] & 4)) return 0;
    std::int64_t count = 0;
    // The count is little-endian, so the highest byte comes first here: 22 56 00... in hexadecimal
    // gives 0x5622 = 22050 frames.
    for (int i = 7; i >= 0; --i) count = count << 8 | std::uint8_t(bytes[page + frames + std::size_t(i)]);
    return count;
}

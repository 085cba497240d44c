#pragma once

#include "media/sound/kit/Clip.h"

#include <memory>
#include <span>
#include <string>

namespace sound {

// An OGG Vorbis file that grows piece by piece.
class OggFile {
public:
    explicit OggFile(const std::string& path, float quality = .4f);
    ~OggFile();

    void add(std::span<const float> left, std::span<const float> right);
    bool end();  // false: the file couldn't be written

private:
    struct State;
    std::unique_ptr<State> state;
};

bool writeOgg(const std::string& path, const Clip& clip);

}  // namespace sound

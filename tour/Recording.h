// Records the sounds of a screen. It mixes them tick by tick instead of in real time, so that every machine records the
// same.
#pragma once

#include "engine/display/Stage.h"
#include "engine/motion/Timer.h"
#include "media/sound/kit/Ogg.h"

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <string_view>
#include <vector>

struct Channel;

class Recording {
public:
    // Must be made before anything plays. Writes the sound to START.ogg, and to START.txt when each sound started and
    // ended, in seconds from the beginning. With an empty `start` no file is written.
    //
    //     12.350 fanfare volume 0.80 stopped 13.100
    Recording(Stage&, std::string start);
    ~Recording();

    // The sounds that have started since the last moment.
    std::vector<std::string> startedBefore(std::string_view moment);

private:
    void listen();
    std::string now() const;

    const std::string start;
    std::unique_ptr<sound::OggFile> file;
    std::vector<std::string> lines, started;
    std::map<const Channel*, std::size_t> playing;  // for each channel the index of its line in `lines`
    std::int64_t ticks = 0;
    Timer ticking;
};

// What is heard on a screen, mixed with each tick instead of in real time: the same on every machine.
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
    // To be made before anything plays. Writes what is heard to START.ogg, and to START.txt what was started when, in
    // seconds from the beginning; with an empty `start` it writes nothing.
    //
    //     12.350 fanfare volume 0.80 stopped 13.100
    Recording(Stage&, std::string start);
    ~Recording();

    std::vector<std::string> startedBefore(std::string_view moment);  // the sounds since the last moment

private:
    void listen();
    std::string now() const;

    const std::string start;
    std::unique_ptr<sound::OggFile> file;
    std::vector<std::string> lines, started;
    std::map<const Channel*, std::size_t> playing;  // the line that tells of each channel
    std::int64_t ticks = 0;
    Timer ticking;
};

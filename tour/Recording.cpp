#include "tour/Recording.h"

#include "engine/sound/Mixer.h"
#include "media/sound/kit/Ogg.h"

#include <array>
#include <cstdio>
#include <fstream>
#include <utility>

static std::string written(const char* format, double number) {
    char text[32];
    std::snprintf(text, sizeof text, format, number);
    return text;
}

Recording::Recording(Stage& stage, std::string start)
    : start(std::move(start)), ticking(stage.scope(), everyTick, 0, [this] { listen(); }) {
    Mixer::opens = false;
    ticking.start();
}

Recording::~Recording() {
    if (start.empty()) return;
    sound::writeOgg(start + ".ogg", mix);
    std::ofstream out(start + ".txt");
    for (const std::string& line : lines) out << line << "\n";
}

std::string Recording::now() const { return written("%.3f", double(ticks) / ticksPerSecond); }

void Recording::listen() {
    Mixer& mixer = Mixer::device();
    for (const auto& channel : mixer.playing()) {
        if (channel->gain < 0) {  // not heard yet
            const std::string& name = started.emplace_back(channel->pcm->name);
            playing[channel.get()] = lines.size();
            lines.push_back(now() + " " + name + written(" volume %.2f", channel->volume * mixer.volume()));
        }
        if (channel->times <= 0) lines[playing[channel.get()]] += " stopped " + now();
    }
    ++ticks;
    std::array<float, 2 * Mixer::rate / ticksPerSecond> heard;
    mixer.mix(heard);
    if (start.empty()) return;
    for (std::size_t i = 0; i < heard.size(); i += 2) {
        mix.left.push_back(heard[i]);
        mix.right.push_back(heard[i + 1]);
    }
}

std::vector<std::string> Recording::startedBefore(std::string_view moment) {
    lines.push_back(now() + " -- " + std::string(moment));
    return std::exchange(started, {});
}

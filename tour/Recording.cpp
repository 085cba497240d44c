/*
 * Listens to the mixer once per tick of the stage and keeps a log of what started and stopped.
 * Each tick first looks through the channels and then mixes one tick's worth of sound, because
 * mixing is what makes a new channel look old. The log gathers in memory and is written when the
 * recording is destroyed.
 */
#include "tour/Recording.h"

#include "engine/sound/Mixer.h"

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
    if (!this->start.empty()) file = std::make_unique<sound::OggFile>(this->start + ".ogg");
    Mixer::opensDevice = false;
    ticking.start();
}

Recording::~Recording() {
    if (!file) return;
    file->end();
    std::ofstream out(start + ".txt");
    for (const std::string& line : lines) out << line << "\n";
}

std::string Recording::now() const { return written("%.3f", double(ticks) / ticksPerSecond); }

void Recording::listen() {
    Mixer& mixer = Mixer::ofDevice();
    for (const auto& channel : mixer.playing()) {
        if (channel->gain < 0) {  // nothing of this sound was mixed yet
            const std::string& name = started.emplace_back(channel->pcm->name);
            // A later channel at the same address overwrites this entry, so its end is noted on
            // its own line.
            playing[channel.get()] = lines.size();
            lines.push_back(now() + " " + name + written(" volume %.2f", channel->volume * mixer.volume()));
        }
        if (channel->times <= 0) lines[playing[channel.get()]] += " stopped " + now();
    }
    constexpr std::size_t frames = Mixer::rate / ticksPerSecond;
    std::array<float, 2 * frames> heard;
    std::array<float, frames> left, right;
    mixer.mix(heard);
    // The mixer delivers left and right in turn, while the file takes them apart.
    for (std::size_t i = 0; i < frames; ++i) left[i] = heard[2 * i], right[i] = heard[2 * i + 1];
    if (file) file->add(left, right);
    ++ticks;
}

std::vector<std::string> Recording::startedBefore(std::string_view moment) {
    // The moment goes into the log as well, between the sounds before and after it.
    lines.push_back(now() + " -- " + std::string(moment));
    return std::exchange(started, {});
}

// Sounds and the voices that play them. Rounds wait for a sound's end, so `ended` is called after as many ticks as the
// sound is long, even if the sound is muted, or there is no audio device or free channel. If the sound is missing,
// `ended` is called in the next tick.
#pragma once

#include "engine/motion/Scope.h"

#include <cstdint>
#include <memory>
#include <span>
#include <string_view>

struct Pcm;  // the samples of a sound

class Sound {  // a handle; copies share the samples
public:
    Sound() = default;  // a missing sound, 0 ms long
    // Reads ogg or wav; logs an unreadable file, and returns a missing sound.
    static Sound decode(std::span<const char> file, std::string_view name);

    int lengthMs() const;
    std::int64_t bytes() const;  // the memory that the sound takes
    explicit operator bool() const { return pcm != nullptr; }
    const std::shared_ptr<const Pcm>& samples() const { return pcm; }

private:
    std::shared_ptr<const Pcm> pcm;
};

constexpr int endless = 2147483647;

struct PlayOptions {
    int startMs = 0;  // where each pass begins
    int times = 1;    // 0 counts as 1
    double volume = 1;
    double pitch = 1;  // also changes the speed, but not the time until `ended` is called
    Fn ended = {};     // called when the sound has played to its end, never after stop()
};

class Voice {  // a handle to a playing sound; dropping it doesn't stop it
public:
    void stop();
    void volume(double);
    bool playing() const;

private:
    friend Voice play(Scope&, const Sound&, PlayOptions);
    struct State;
    std::shared_ptr<State> state;
};

Voice play(Scope&, const Sound&, PlayOptions = {});  // stops when the scope closes

namespace mixer {  // settings for all voices together
void volume(double);
double volume();
void pause();  // silent until `resume`; pausing twice does no harm
void resume();
}  // namespace mixer

// Sounds and the voices that play them. Their lengths steer rounds, so an end is computed from the logical clock: it
// comes when muted, without a device or a free channel, and at once for what is missing.
#pragma once

#include "engine/motion/Scope.h"

#include <cstdint>
#include <memory>
#include <span>
#include <string_view>

struct Pcm;  // decoded samples

class Sound {  // a handle; copies share the samples
public:
    Sound() = default;                                                       // missing: 0 ms
    static Sound decode(std::span<const char> file, std::string_view name);  // ogg or wav; unreadable: logged, missing

    int lengthMs() const;
    std::int64_t bytes() const;  // of memory that it takes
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
    double pitch = 1;  // changes what is heard, not when it ends
    Fn ended = {};     // at the natural end only, never after stop()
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

Voice play(Scope&, const Sound&, PlayOptions = {});  // stops with the scope

namespace mixer {  // settings for all voices together
void volume(double);
double volume();
void pause();  // silent until `resume`; pausing twice does no harm
void resume();
}  // namespace mixer

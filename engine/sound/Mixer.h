// What is heard: all channels, mixed on the audio device's own thread.
#pragma once

#include "engine/sound/Leveller.h"
#include "engine/sound/Pcm.h"

#include <cstdint>
#include <memory>
#include <mutex>
#include <span>
#include <vector>

class Unpacking;

struct Channel {
    std::shared_ptr<const Pcm> pcm;
    std::size_t from = 0;  // frame at which each pass begins
    std::int64_t times = 1;
    double volume = 1;
    double pitch = 1;

    double at = double(from);
    float gain = -1;  // as last heard; below 0: not yet
    std::shared_ptr<Unpacking> music = {};
};

class Mixer {
public:
    static constexpr int rate = 44100;

    static Mixer& device();           // plays on the default device; silent where there is none
    static inline bool opens = true;  // false: device() opens none, and is heard by calling `mix`

    Mixer() = default;
    ~Mixer();

    void add(std::shared_ptr<Channel>);  // where dozens play already, the shortest of them makes room
    void stop(Channel&);
    void volume(Channel&, double);

    void volume(double);
    double volume();
    void pause();
    void resume();

    void mix(std::span<float> out);                         // left and right in turn
    std::vector<std::shared_ptr<const Channel>> playing();  // also what starts or stops with the next mix

private:
    void open();

    std::mutex mutex;
    std::vector<std::shared_ptr<Channel>> channels;
    Leveller leveller;
    double all = 1;
    bool paused = false;
    unsigned opened = 0;  // the audio device's number; 0: none
};

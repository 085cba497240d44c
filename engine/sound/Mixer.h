// Mixes all channels, on the audio device's own thread.
#pragma once

#include "engine/sound/Leveller.h"
#include "engine/sound/Pcm.h"

#include <cstdint>
#include <memory>
#include <mutex>
#include <optional>
#include <span>
#include <vector>

class MusicDecoder;

struct Channel {
    std::shared_ptr<const Pcm> pcm;
    std::size_t from = 0;  // the frame at which each pass begins
    std::int64_t times = 1;
    double volume = 1;
    double pitch = 1;

    double at = double(from);
    float gain = -1;  // the loudness in the last mix; below 0: not played yet
    std::shared_ptr<MusicDecoder> music = {};
};

class Mixer {
public:
    static constexpr int rate = 44100;

    static Mixer& ofDevice();  // plays on the default audio device; silent if there is none
    // If a test sets this to false first, `ofDevice` opens no audio device. The test gets the sound from `mix`.
    static inline bool opensDevice = true;

    Mixer() = default;
    ~Mixer();

    void add(std::shared_ptr<Channel>);  // if dozens of channels play already, the shortest of them is stopped
    void stop(Channel&);
    void volume(Channel&, double);

    void volume(double);
    double volume();
    void pause();
    void resume();  // also looks for an audio device, if there is none any more

    void mix(std::span<float> out);                         // alternating left and right samples
    std::vector<std::shared_ptr<const Channel>> playing();  // includes channels that start or stop with the next mix

private:
    void open();

    std::mutex mutex;
    std::vector<std::shared_ptr<Channel>> channels;
    Leveller leveller;
    double all = 1;
    bool paused = false;
    std::optional<unsigned> opened;  // the number of the audio device; 0: there was none
};

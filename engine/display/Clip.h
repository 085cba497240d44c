// A frame animation. It plays while it is on a clock (`Clock::add`); without a clock, the frame can be set by hand.
#pragma once

#include "engine/display/Image.h"
#include "engine/motion/Signal.h"

#include <vector>

class Clip : public Image {
public:
    explicit Clip(std::vector<Texture> frames, double framesPerSecond = 12);

    Signal<> complete;  // sent at the end of every pass, also if the clip loops; without frames, in the next tick

    int frame() const { return frame_; }
    int frames() const { return int(pictures.size()); }
    void frame(int);  // counted from 0
    void frames(std::vector<Texture>);
    void rate(double framesPerSecond);             // may change while it runs
    void frameSeconds(int frame, double seconds);  // gives one frame a duration of its own
    // True by default; with false, the clip plays once, and rests on its last frame.
    void loops(bool);
    // Continues from the current frame, or begins again after the last one.
    void play();
    void pause();
    void stop();  // back to frame 0
    bool playing() const { return playing_ && !resting; }

private:
    friend class Clock;
    void advance(double seconds);

    std::vector<Texture> pictures;
    std::vector<double> seconds;  // the duration of each frame; 0: as given by the rate
    double rate_, passed = 0;
    int frame_ = 0;
    bool loops_ = true, playing_ = true;
    bool resting = false;  // the clip plays only once, and has reached its end
};
